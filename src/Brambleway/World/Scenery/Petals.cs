using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Petals on the wind. There are always a few before the camera, wherever it is, unless it snows.</summary>
/// <param name="count">On a phone; a wide window shows more.</param>
public sealed class Petals(int count) : Component
{
    /// <summary>They leave and come back out of sight.</summary>
    private const float Margin = 1;

    /// <summary>How far each sways around its place, so little that no two ever meet.</summary>
    private const float Sway = .35f;

    private static readonly Vector2 Wind = new(1.2f, -.8f);

    /// <summary>From one petal to the next, in shares of the view: multiples of it stay far from each other.</summary>
    private static readonly Vector2 Step = new(.7548777f, .5698403f);

    [Inject] private readonly MainCamera mainCamera = null!;
    [Inject] private readonly SnowingPlayer snow = null!;

    /// <summary>A float would stand still after some days.</summary>
    private double time;
    private Vector2 view;

    /// <summary>Of the first petal, in shares of the view.</summary>
    private Vector2 start;

    protected override void Updated(float seconds)
    {
        time += seconds;
        var sight = mainCamera.Camera.Sight.Grow(Margin);
        start = Wrap(start + (seconds * Wind + view - sight.Middle) / sight.Size);
        view = sight.Middle;
        var shown = snow.HasSnow ? 0 : (int)(count * mainCamera.PhonesWide);
        for (var i = 0; i < Object.Children.Count; i++)
        {
            var petal = Object.Children[i];
            var phase = i * 2.4f;
            petal.Active = i < shown;
            var sway = new Vector2((float)Math.Sin(phase + time * 1.4), (float)Math.Sin(phase * 2 + time * 1.1));
            petal.Position = new Vector2(sight.Left, sight.Bottom) + Wrap(start + i * Step) * sight.Size + Sway * sway;
            petal.Rotation = phase * 60 + sway.X * 50;
            petal.Scale = new(.35f + .65f * MathF.Abs((float)Math.Cos(phase + time * 1.9)), 1);
        }
    }

    /// <summary>What has left on one side comes in from the other.</summary>
    private static Vector2 Wrap(Vector2 share) => share - new Vector2(MathF.Floor(share.X), MathF.Floor(share.Y));
}
