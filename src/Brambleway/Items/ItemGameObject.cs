using Engine;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>Shows one record in the park.</summary>
public abstract class ItemGameObject<TData> : Component
    where TData : class
{
    public TData Data { get; set; } = null!;

    /// <summary>The cell over which the object is now, while it is dragged as well.</summary>
    public Vector2Int TranslatorWorldCellIndex { get; set; }

    /// <summary>What the object shows now; its record follows when it is placed.</summary>
    public bool IsFlipped { get; set; }
}
