using System.Numerics;

namespace Engine;

/// <summary>A finger on the window, or the mouse with its button down. Places are pixels of the window.</summary>
public sealed class Finger(int id, Vector2 position, float time)
{
    public int Id { get; } = id;

    public Vector2 Start { get; } = position;

    public Vector2 Position { get; internal set; } = position;

    /// <summary>Where it was in the frame before.</summary>
    public Vector2 Previous { get; internal set; } = position;

    /// <summary>Seconds of real time at which it came down.</summary>
    public float StartTime { get; } = time;

    /// <summary>Whether it came down on something of a <see cref="Canvas"/>: then the world behind takes no notice.</summary>
    public bool IsOverInterface { get; internal set; }

    /// <summary>How many taps followed each other at this place, when it was lifted as a tap.</summary>
    public int TapCount { get; internal set; }

    /// <summary>The area it came down on, until something around that takes the drag.</summary>
    internal HitArea? Pressed { get; set; }

    internal HitArea? Dragged { get; set; }

    internal bool HasMoved { get; set; }
}
