/*
 * Computes the place, turn and width of each child from the elapsed time and its index, then wraps
 * it into the camera's view. The same few petals therefore serve wherever the camera goes.
 */
using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Petals on the wind. There are always a few before the camera, wherever it is.</summary>
public sealed class Petals : Component
{
    /// <summary>They leave and come back out of sight.</summary>
    private const float Margin = 1;

    private static readonly Vector2 Wind = new(1.2f, -.8f);

    [Inject] private readonly MainCamera mainCamera = null!;

    private float time;

    protected override void Updated(float seconds)
    {
        time += seconds;
        var sight = mainCamera.Camera.Sight.Grow(Margin);
        for (var i = 0; i < Object.Children.Count; i++)
        {
            // The index stands in for chance. Petal 1 has phase 2.4, whose fraction .4 makes it
            // drift at 1.2 times the wind.
            var (petal, phase) = (Object.Children[i], i * 2.4f);
            var sway = MathF.Sin(phase + time * 1.4f);
            var place = Wind * (1 + phase % 1 / 2) * time + new Vector2(i * 5.3f + sway * .6f, i * 13.1f);
            petal.Position = new(Wrap(place.X, sight.Left, sight.Width), Wrap(place.Y, sight.Bottom, sight.Height));
            petal.Rotation = phase * 60 + sway * 50;
            petal.Scale = new(.35f + .65f * MathF.Abs(MathF.Cos(phase + time * 1.9f)), 1);
        }
    }

    private static float Wrap(float place, float from, float length)
    {
        // The remainder keeps the sign of the dividend: with a length of 10, -3 stays -3 and must
        // become 7.
        var beyond = (place - from) % length;
        return from + (beyond < 0 ? beyond + length : beyond);
    }
}
