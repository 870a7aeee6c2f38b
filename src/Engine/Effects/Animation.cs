namespace Engine;

/// <summary>
/// A keyframe animation: curves for properties, and callbacks at fixed times. It is stateless, so animators can share it.
/// </summary>
public sealed class Animation(float seconds)
{
    public float Seconds { get; } = seconds;

    /// <summary>Restarts at its end; otherwise it holds the last frame.</summary>
    public bool Loops { get; init; }

    public IReadOnlyList<Track> Tracks { get; init; } = [];

    /// <summary>Callbacks sorted by time; they receive the animator's object.</summary>
    public IReadOnlyList<(float At, Action<SceneObject> Call)> Calls { get; init; } = [];
}
