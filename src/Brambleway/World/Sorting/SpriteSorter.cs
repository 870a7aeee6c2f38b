using Engine;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>Computes the draw order of an item in the park.</summary>
public abstract class SpriteSorter : Component
{
    /// <summary>Freezes the draw order until the item moves to another cell.</summary>
    public bool IsLock { get; set; }

    protected Editable Editable => field ??= Object.Get<Editable>();

    protected override void Created() => Object.Get<EditableTranslator>().OnTranslate += Move;

    /// <summary>The thing has come to another cell.</summary>
    protected abstract void OnTranslate(Vector2Int worldCell);

    private void Move(Vector2Int worldCell)
    {
        IsLock = false;
        OnTranslate(worldCell);
    }
}
