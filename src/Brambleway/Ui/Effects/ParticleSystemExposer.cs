using Engine;

namespace Brambleway;

/// <summary>
/// Tells what becomes of the particles beside it: at most once in a frame, whether there are more or fewer than before, and
/// when no more will come.
/// </summary>
public sealed class ParticleSystemExposer : Component
{
    private Particles system = null!;
    private int lastParticleCount;

    /// <summary>Called when the last one is gone.</summary>
    public Action? OnParticleSystemStopped { get; set; }

    public Action? OnParticleBirth { get; set; }

    public Action? OnParticleDeath { get; set; }

    protected override void Created()
    {
        system = Object.Get<Particles>();
        Own(system.Stopped.Subscribe(_ => OnParticleSystemStopped?.Invoke()));
    }

    /// <summary>The particles begin anew, too.</summary>
    protected override void Enabled() => lastParticleCount = 0;

    protected override void LateUpdated(float seconds)
    {
        var change = system.Count - lastParticleCount;
        lastParticleCount = system.Count;
        if (change < 0)
            OnParticleDeath?.Invoke();
        else if (change > 0)
            OnParticleBirth?.Invoke();
    }
}
