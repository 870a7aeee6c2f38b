using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Petals on the wind. There are always a few before the camera, wherever it is, unless it snows.</summary>
/// <param name="count">On a phone; a wide window shows more.</param>
public sealed class Petals(int count) : Component
{
    /// <summary>They leave and come back out of sight.</summary>
    private const float Margin = 1;

    private static readonly Vector2 Wind = new(1.2f, -.8f);

    [Inject] private readonly MainCamera mainCamera = null!;
    [Inject] private readonly SnowingPlayer snow = null!;

    private float time;

    protected override void Updated(float seconds)
    {
        time += seconds;
        var sight = mainCamera.Camera.Sight.Grow(Margin);
        var shown = snow.HasSnow ? 0 : (int)(count * mainCamera.PhonesWide);
        for (var i = 0; i < Object.Children.Count; i++)
        {
            var petal = Object.Children[i];
            var phase = i * 2.4f;
            petal.Active = i < shown;
            var sway = MathF.Sin(phase + time * 1.4f);
            var place = petal.Position + seconds * (Wind * (1 + phase % 1 / 2) + new Vector2(sway * .8f, 0));
            petal.Position = new(Wrap(place.X, sight.Left, sight.Right), Wrap(place.Y, sight.Bottom, sight.Top));
            petal.Rotation = phase * 60 + sway * 50;
            petal.Scale = new(.35f + .65f * MathF.Abs(MathF.Cos(phase + time * 1.9f)), 1);
        }
    }

    /// <summary>What has left on one side comes in from the other.</summary>
    private static float Wrap(float place, float from, float to)
    {
        if (place >= from && place <= to)
            return place;
        var beyond = (place - from) % (to - from);
        return beyond < 0 ? to + beyond : from + beyond;
    }
}
