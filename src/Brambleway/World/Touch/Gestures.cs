namespace Brambleway;

/// <summary>What the player can do to the park with the mouse or a finger.</summary>
[Flags]
public enum Gestures
{
    None = 0,
    Select = 1,
    Pinch = 2,
    DoubleTap = 4,
    Swipe = 8,

    /// <summary>The cursor shows what can be tapped.</summary>
    Cursor = 16,

    All = Select | Pinch | DoubleTap | Swipe | Cursor,
}
