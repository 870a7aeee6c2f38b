using Engine;
using Vesk.Event;
using Vesk.Isometric;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>Moves a thing of the park from cell to cell. Every move goes through it.</summary>
public sealed class EditableTranslator : Component
{
    [Inject] private readonly Isometric isometric = null!;
    [Inject] private readonly TranslateSubject translateSubject = null!;

    /// <summary>Where the thing was last moved to.</summary>
    public Vector2Int ToWorldCell { get; private set; }

    /// <summary>True from the moment a finger goes down on the selected thing until the next finger is lifted.</summary>
    public bool IsTranslating { get; internal set; }

    /// <summary>Called with the new cell, before the move is published.</summary>
    public Action<Vector2Int>? OnTranslate { get; set; }

    public void Translate(Vector2Int worldCell)
    {
        ToWorldCell = worldCell;
        Object.WorldPosition = isometric.GetWorldCellPosition(worldCell);
        OnTranslate?.Invoke(worldCell);
        Announce();
    }

    /// <summary>Publishes that the item's footprint has changed, even if it has not moved.</summary>
    public void Announce() => translateSubject.Publish(new(Object.Get<Editable>()));

    /// <summary>A thing of the park was moved.</summary>
    public sealed class TranslateSubject : Subject<TranslateSubject.Event>
    {
        public readonly record struct Event(Editable Obj);
    }
}
