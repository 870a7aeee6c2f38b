namespace Engine;

/// <summary>
/// An animation drawn by hand: curves for what moves, and calls at fixed times. It holds no state, so that many animators
/// may share one.
/// </summary>
public sealed class Animation(float seconds)
{
    public float Seconds { get; } = seconds;

    /// <summary>Begins anew at its end; otherwise it stays there.</summary>
    public bool Loops { get; init; }

    public IReadOnlyList<Track> Tracks { get; init; } = [];

    /// <summary>Calls in the order of their times; they are given the animator's object.</summary>
    public IReadOnlyList<(float At, Action<SceneObject> Call)> Calls { get; init; } = [];
}
