using Engine;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>Finds the turn in which a thing of the park is drawn.</summary>
public abstract class SpriteSorter : Component
{
    /// <summary>Keeps the turn that the thing has, until it moves to another cell.</summary>
    public bool IsLock { get; set; }

    public bool UnlockOnTranslate { get; init; } = true;

    protected Editable Editable => field ??= Object.Get<Editable>();

    protected override void Created() => Object.Get<EditableTranslator>().OnTranslate += Move;

    /// <summary>The thing has come to another cell.</summary>
    protected abstract void OnTranslate(Vector2Int worldCell);

    private void Move(Vector2Int worldCell)
    {
        IsLock &= !UnlockOnTranslate;
        OnTranslate(worldCell);
    }
}
