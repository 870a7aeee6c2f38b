using Engine;

namespace Brambleway;

/// <summary>An animation that plays automatically while its object is active.</summary>
public abstract class Playable : Component
{
    public bool AutoPlay { get; init; } = true;

    public abstract void Play();

    public abstract void Pause();

    public abstract void Stop();

    protected override void Enabled()
    {
        if (AutoPlay)
            Play();
    }

    protected override void Disabled()
    {
        if (AutoPlay)
            Stop();
    }
}
