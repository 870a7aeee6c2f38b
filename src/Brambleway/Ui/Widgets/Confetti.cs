/*
 * Draws random flakes whose place and turn are computed from the stage's real-time clock in every
 * draw, so no flake is moved or stored between frames. A flake holds its start as shares of the
 * area's width and height, and takes one of the papers by its index. The sprites are made in the
 * first draw, because they need the scene's sprite cache.
 */
using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>Coloured paper that falls and turns, over and over.</summary>
public sealed class Confetti(int count, int seed = 1) : Layers("Confetti")
{
    private static readonly SKColor[] Colors = [Tone.Coral, Tone.Sun, Tone.Sky, Tone.Mint, Tone.Lilac, Tone.Pink];

    /// <summary>Each around the origin, some 30 units wide.</summary>
    public static readonly Action<Pen>[] Papers = [.. Colors.Select((color, i) => (Action<Pen>)(pen => Paint(pen, i, color)))];

    /// <summary>
    /// The same count and seed give the same flakes.
    /// </summary>
    private readonly Flake[] flakes = Flake.Draw(count, new Random(seed));
    private Sprite[]? pieces;

    protected override void Draw(Painter painter)
    {
        var stage = Scene!.Stage;
        var area = Area;
        var space = painter.Space;
        pieces ??= [.. Papers.Select((paper, i) => Surface.Picture(
            stage.SpriteCache, $"Confetti {i}", new(44, 44), (pen, box) => pen.At(box.MidX, box.MidY, 0, 1, () => paper(pen))))];
        var now = (float)stage.Clocks.Real.Seconds;
        for (var i = 0; i < flakes.Length; i++)
        {
            var flake = flakes[i];
            // Wraps from the bottom back to the top: with Y .9 and speed .1, after 2 seconds 1.1
            // becomes .1.
            var fallen = (flake.Y + now * flake.Speed) % 1;
            var place = new Vector2(
                area.Left + flake.X * area.Width + MathF.Sin(now * 2 + i) * 20, area.Top - fallen * area.Height);
            // Applied in this order: the cosine squeezes and mirrors the paper about its own
            // middle, so that it seems to tumble, before it is turned and placed.
            painter.Space = Matrix3x2.CreateScale(flake.Size, flake.Size * MathF.Cos(now * 3 + i))
                * Matrix3x2.CreateRotation(i + now)
                * Matrix3x2.CreateTranslation(place)
                * space;
            painter.Draw(pieces[i % pieces.Length], Tint);
        }
        // Later drawing would otherwise inherit the last flake's matrix.
        painter.Space = space;
    }

    private static void Paint(Pen pen, int kind, SKColor color)
    {
        if (kind % 3 == 0)
            pen.Stroke(color, 8, -16, 0, -6, -8, 6, 8, 16, 0);
        else if (kind % 3 == 1)
            pen.Panel(-10, -7, 20, 14, 4, color, 0, .6f);
        else
            pen.Oval(0, 0, 8, 8, color);
    }

    private readonly record struct Flake(float X, float Y, float Speed, float Size)
    {
        public static Flake[] Draw(int count, Random random) =>
        [
            .. Enumerable.Range(0, count).Select(_ => new Flake(
                random.NextSingle(),
                random.NextSingle(),
                .08f + random.NextSingle() * .08f,
                .7f + random.NextSingle() * .7f)),
        ];
    }
}
