using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <content>Snow, with and without tracks.</content>
public static partial class Tiles
{
    /// <summary>Low drifts along both directions of the tiles, and a few crystals that glitter.</summary>
    private static void Drifts(Pen pen, Random random)
    {
        Scatter(random, 2, (x, y, i) => pen.At(x, y, 0, 100, () => GroundSnow.Drift(pen, .8f + i % 3 * .3f, isAcross: i % 2 == 0, GroundSnow.InYard)));
        Scatter(random, 3, (x, y, _) => Upright(pen, x, y, () => GroundSnow.Sparkle(pen)));
    }

    private static void Flakes(Pen pen, Random random) =>
        Scatter(random, 4, (x, y, i) => pen.At(x, y, i * 20, 1, () => Flake(pen, Hex("B5CDF0"))));

    private static void Flake(Pen pen, SKColor color)
    {
        for (var arm = 0; arm < 3; arm++)
            pen.At(0, 0, arm * 60, 1, () => pen.Stroke(color, 5, -22, 0, 22, 0));
        pen.Oval(0, 0, 6, 6, White);
    }

    /// <summary>One trail goes up, the other down.</summary>
    private static void PawPrints(Pen pen, Random random)
    {
        for (var i = 0; i < 16; i++)
        {
            var (trail, step) = (i / 8, i % 8);
            var x = 200 + trail * 400 + (step % 2 == 0 ? -24 : 24) + MathF.Sin(step * MathF.PI / 4) * 50;
            pen.At(x, step * 100 + 50, trail * 180 + random.Next(-8, 8), .62f, () => Motifs.Paw(pen, Hex("BCCFEC")));
        }
    }

    private static void RabbitPrints(Pen pen, Random random)
    {
        for (var i = 0; i < 8; i++)
            pen.At(i % 4 * 200 + 100, i / 4 * 400 + 120 + i % 4 * 60, 90 + random.Next(-14, 14), 1, () => RabbitPrint(pen, Hex("BCCFEC")));
    }

    /// <summary>Long hind feet beside each other, short fore feet in a line.</summary>
    private static void RabbitPrint(Pen pen, SKColor color)
    {
        foreach (var (x, y, length) in new[] { (-13f, -20f, 17f), (13, -20, 17), (-3, 14, 9), (4, 36, 9) })
            pen.Oval(x, y, 8, length, color);
    }
}
