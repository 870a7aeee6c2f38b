using Vesk.Serializable;
using Vesk.Util;

namespace Brambleway;

/// <summary>One thing that the player owns or has owned.</summary>
public abstract class ItemData<TId>
    where TId : struct, Enum
{
    [field: Stored("id")] public TId Id { get; init; }

    /// <summary>The record's permanent storage index.</summary>
    [field: Stored("instanceId")] public int InstanceId { get; init; }

    /// <summary>Where the thing stands, or stood last.</summary>
    [field: Stored("worldCellIndex", isLast: true)] public Vector2Int WorldCellIndex { get; set; }

    /// <summary>Each kind stores it under a name of its own.</summary>
    public abstract ItemStatus Status { get; set; }

    /// <summary>Tiles have only one side.</summary>
    public virtual bool IsFlipped { get => false; set { } }

    /// <summary>Clears the placement.</summary>
    public void Reset()
    {
        WorldCellIndex = default;
        IsFlipped = false;
    }
}
