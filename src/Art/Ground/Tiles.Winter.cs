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

    /// <summary>Tufts and daisies in small hollows of the snow, a few on every tile. None is cut off by the next tile.</summary>
    private static void WinterDaisies(Pen pen, Random random)
    {
        const int margin = 34, most = 4;
        for (var i = 0; i < 16 * most; i++)
        {
            var (tile, place) = (i / most, i % most);
            var x = tile % 4 * 200 + place % 2 * 66 + random.Next(margin, 100);
            var y = tile / 4 * 200 + place / 2 * 66 + random.Next(margin, 100);
            if ((place + tile * 3) % 5 > 0)
                Upright(pen, x, y, () => pen.At(0, 0, 0, .8f + random.NextSingle() * .45f, () => DrawHollow(pen, random, (place + tile) % 3 > 0)));
        }
    }

    private static void DrawHollow(Pen pen, Random random, bool hasDaisy)
    {
        using var edge = Paths.Oval(0, 0, 21, 10);
        using var grass = Paths.Oval(0, 1, 15, 7);
        pen.Soft(edge, GroundSnow.Edge.Opacity(.55f), 4);
        pen.Soft(grass, Summer.Shade(.12f).Opacity(.9f), 3);
        foreach (var (x, y) in new[] { (-8, 1), (7, 0), (0, 4) })
            pen.At(x + random.Next(-2, 3), y, 0, 1.15f, () => Tuft(pen, Summer.Shade(.3f), 1.1f));
        if (hasDaisy)
            Flowers.Blossom(pen, random.Next(-5, 6), -7, 8.5f, random.Next(4) switch { 0 => Hex("FFC9D8"), 1 => Hex("FFE792"), _ => White });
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
