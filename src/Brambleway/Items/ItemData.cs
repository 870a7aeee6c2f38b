using Vesk.Persistence;
using Vesk.Serializable;
using Vesk.Util;

namespace Brambleway;

/// <summary>One thing that the player owns or has owned.</summary>
public abstract class ItemData<TId> : IRecord
    where TId : struct, Enum
{
    /// <summary>Far beyond the last yard.</summary>
    private const int FarthestCell = 1000;

    [field: Stored("id")] public TId Id { get; init; }

    /// <summary>The record's permanent storage index.</summary>
    [field: Stored("instanceId")] public int InstanceId { get; init; }

    /// <summary>Where the thing stands, or stood last.</summary>
    [field: Stored("worldCellIndex", isLast: true)] public Vector2Int WorldCellIndex { get; set; }

    /// <summary>Each kind stores it under a name of its own.</summary>
    public abstract ItemStatus Status { get; set; }

    /// <summary>Tiles have only one side.</summary>
    public virtual bool IsFlipped { get => false; set { } }

    public bool IsSoundAt(int index) => InstanceId == index && Enum.IsDefined(Id) && Enum.IsDefined(Status)
        && Math.Abs((long)WorldCellIndex.x) < FarthestCell && Math.Abs((long)WorldCellIndex.y) < FarthestCell;

    /// <summary>Clears the placement.</summary>
    public void Reset()
    {
        WorldCellIndex = default;
        IsFlipped = false;
    }
}
