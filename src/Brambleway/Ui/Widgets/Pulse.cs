using Engine;

namespace Brambleway;

/// <summary>Scales its object up and down once a second, to draw attention.</summary>
public sealed class Pulse(float strength = .12f) : Component
{
    protected override void Enabled() =>
        Object.ScaleTo(1 + strength, .5f).By(Easing.InOutSine).Loop(swings: true).InRealTime();

    protected override void Disabled()
    {
        Object.StopTweens();
        Object.Scale = System.Numerics.Vector2.One;
    }
}
