using Engine;

namespace Brambleway;

/// <summary>Scales its object up and down once a second, to draw attention.</summary>
public sealed class Pulse(float strength = .12f) : Component
{
    private System.Numerics.Vector2 size;

    protected override void Enabled()
    {
        size = Object.Scale;
        Object.ScaleTo(size * (1 + strength), .5f).By(Easing.InOutSine).Loop(swings: true).InRealTime();
    }

    protected override void Disabled()
    {
        Object.StopTweens();
        Object.Scale = size;
    }
}
