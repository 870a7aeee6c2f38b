using Engine;

namespace Brambleway;

/// <summary>Reports changes in the number of its object's particles, at most once a frame, and the end of emission.</summary>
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

    /// <summary>The particles also restart on activation.</summary>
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
