using Vesk.Serializable;
using Vesk.Util;

namespace Brambleway;

/// <summary>One thing that the player owns or has owned. The names of the fields are stored.</summary>
public abstract class ItemData<TId>
    where TId : struct, Enum
{
    public TId id;

    /// <summary>The record's permanent storage index.</summary>
    public int instanceId;

    /// <summary>Where the thing stands, or stood last.</summary>
    [StoredLast] public Vector2Int worldCellIndex;

    /// <summary>Each kind stores it under a name of its own.</summary>
    public abstract ItemStatus Status { get; set; }

    /// <summary>Tiles have only one side.</summary>
    public virtual bool IsFlipped { get => false; set { } }

    /// <summary>Clears the placement.</summary>
    public void Reset()
    {
        worldCellIndex = default;
        IsFlipped = false;
    }
}
