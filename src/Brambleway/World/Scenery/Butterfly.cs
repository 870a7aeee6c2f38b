using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Flutters around its place.</summary>
public sealed class Butterfly(float phase) : Component
{
    private const float Wings = 19;

    private readonly Vector2 reach = new(2.6f, 1.5f);
    private Vector2 home;
    private float time;

    protected override void Created() => home = Object.Position;

    protected override void Updated(float seconds)
    {
        time += seconds;
        var flight = new Vector2(Swing(.7f, 2.3f), Swing(.9f, 3.1f));
        var ahead = home + reach * flight;
        Object.Rotation = Math.Clamp((Object.Position.X - ahead.X) * 900, -35, 35);
        Object.Position = ahead;
        Object.Scale = new(.35f + .65f * MathF.Abs(MathF.Sin(time * Wings / 2)), 1);
    }

    /// <summary>A slow sway with a quick one on it.</summary>
    private float Swing(float slow, float quick) =>
        MathF.Sin(phase + time * slow) + .3f * MathF.Sin(phase + time * quick);
}
