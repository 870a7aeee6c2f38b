using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>Flutters around its place, unless there is snow.</summary>
public sealed class Butterfly(float phase) : Component
{
    /// <summary>Over all that stands in the park, below prices and timers.</summary>
    public const int Order = 9450;

    private const float Wings = 19;

    private static readonly SKColor[] Colors = [Tone.Sun, Tone.White, Tone.Rose, Tone.Sky];

    private const float FadeSeconds = 1;

    [Inject] private readonly SnowingPlayer snow = null!;

    private readonly Vector2 reach = new(2.6f, 1.5f);
    private Picture picture = null!;
    private float visible = 1;
    private Vector2 home;

    /// <summary>A float would stand still after some days.</summary>
    private double time;

    /// <summary>The index varies its colour and its flight.</summary>
    public static SceneObject Build(SpriteCache spriteCache, int index, Vector2 position)
    {
        var color = Colors[index % Colors.Length];
        var sprite = spriteCache.Get(
            $"Butterfly/{color}",
            scale => Finish.Render(new(-20, -20, 20, 20), scale, canvas =>
                Finish.Outlined(canvas, 1, new(-20, -20, 20, 20), () => Scenery.Butterfly(new Pen(canvas), color))),
            Land.Unit,
            Layer.World);
        return new("Butterfly")
        {
            Position = position,
            Components = [new Butterfly(phase: index * 1.7f), new Picture(sprite) { Order = Order }],
        };
    }

    protected override void Created()
    {
        home = Object.Position;
        picture = Object.Get<Picture>();
    }

    protected override void Updated(float seconds)
    {
        time += seconds;
        visible = snow.IsWinter ? 0 : Math.Clamp(visible + (snow.HasSnow ? -seconds : seconds) / FadeSeconds, 0, 1);
        picture.Alpha = visible;
        var flight = new Vector2(Swing(.7f, 2.3f), Swing(.9f, 3.1f));
        var ahead = home + reach * flight;
        Object.Rotation = Math.Clamp((Object.Position.X - ahead.X) * 900, -35, 35);
        Object.Position = ahead;
        Object.Scale = new(.35f + .65f * MathF.Abs((float)Math.Sin(time * Wings / 2)), 1);
    }

    /// <summary>A slow sway with a quick one on it.</summary>
    private float Swing(float slow, float quick) =>
        (float)(Math.Sin(phase + time * slow) + .3 * Math.Sin(phase + time * quick));
}
