using Engine;

namespace Vesk.Particle;

/// <summary>Starts and stops particle emission; particles that are alive at the stop finish their lifetime.</summary>
public sealed class ParticlePlayer(Particles particle, ParticlePlayer.ShapeRadiusMatch shapeRadiusMatch = default) : Component
{
    [Inject("UICamera")] private readonly Camera uiCamera = null!;

    private readonly float savedRateOverTime = particle.Rate;

    /// <summary>Whether they come from the whole width or height of the screen.</summary>
    public enum ShapeRadiusMatch
    {
        None,
        UIWidth,
        UIHeight,
    }

    public void StartSimulation()
    {
        CancelCall(DeactivateParticle);
        particle.Object.Active = true;
        particle.Rate = savedRateOverTime;
    }

    public void StopSimulation()
    {
        particle.Rate = 0;
        CallLater(DeactivateParticle, particle.Lifetime);
    }

    public void DeactivateParticle() => particle.Object.Active = false;

    public void MatchShapeRadius() => particle.Radius = shapeRadiusMatch switch
    {
        ShapeRadiusMatch.UIWidth => uiCamera.Size * uiCamera.Aspect,
        ShapeRadiusMatch.UIHeight => uiCamera.Size,
        _ => particle.Radius,
    };

    protected override void FirstFrame()
    {
        MatchShapeRadius();
        Own(Stage.View.Resized.Subscribe(_ => MatchShapeRadius()));
    }
}
