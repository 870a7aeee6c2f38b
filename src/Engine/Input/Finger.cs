using System.Numerics;

namespace Engine;

/// <summary>A touch, or the mouse with its button down. Positions are in window pixels.</summary>
public sealed class Finger(int id, Vector2 position, float time)
{
    public int Id { get; } = id;

    public Vector2 Start { get; } = position;

    public Vector2 Position { get; internal set; } = position;

    /// <summary>Where it was in the frame before.</summary>
    public Vector2 Previous { get; internal set; } = position;

    /// <summary>Seconds of real time at which it came down.</summary>
    public float StartTime { get; } = time;

    /// <summary>Whether it was pressed on a <see cref="Canvas"/>; the world then ignores it.</summary>
    public bool IsOverInterface { get; internal set; }

    /// <summary>The number of consecutive taps at this position; set on release.</summary>
    public int TapCount { get; internal set; }

    /// <summary>Whether the touch ended without the player lifting the finger, as when the window lost the focus.</summary>
    public bool IsCancelled { get; internal set; }

    /// <summary>Whether it has gone too far for a tap.</summary>
    public bool HasMoved { get; internal set; }

    /// <summary>The pressed area, until an ancestor takes over the drag.</summary>
    internal HitArea? Pressed { get; set; }

    internal HitArea? Dragged { get; set; }
}
