using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <content>Snow, with and without tracks.</content>
public static partial class Tiles
{
    /// <summary>Lies on the lawns that snow does not cover.</summary>
    private static readonly SKColor Hoarfrost = GroundSnow.InYard.Lit.Opacity(.42f);

    /// <summary>Low drifts, and a few crystals that glitter.</summary>
    private static void Drifts(Pen pen, Random random)
    {
        Scatter(random, 2, (x, y, i) => Upright(pen, x, y, () => GroundSnow.Drift(pen, 40 + i % 3 * 16, GroundSnow.InYard)));
        Scatter(random, 3, (x, y, _) => Upright(pen, x, y, () => GroundSnow.Sparkle(pen)));
    }

    /// <summary>Lumps of snow along the edges of the lawns that it does not cover.</summary>
    private static void DrawRims(Pen pen, IEnumerable<(string Name, (int X, int Y) Place)> tiles)
    {
        const int lumps = 9;
        var thawed = FindThawed(tiles);
        var brush = new Brush(pen.Canvas, seed: 9);
        foreach (var (_, from, to) in thawed.Order().SelectMany(SidesOf).Where(side => !thawed.Contains(side.Beyond)))
        {
            for (var i = 0; i <= lumps; i++)
            {
                var share = (float)i / lumps;
                var at = Grid.Point(from.X + (to.X - from.X) * share + brush.Between(-.06f, .06f), from.Y + (to.Y - from.Y) * share + brush.Between(-.06f, .06f));

                // Rounds the corners
                var size = brush.Between(8, 17) + 11 * MathF.Abs(2 * share - 1);
                brush.Oval(at.X, at.Y, size, size * Grid.Flatness, GroundSnow.InYard.Snow);
            }
        }
    }

    /// <summary>Where tracks can lead. A single tile with daisies is only a gap in the snow, but a lawn ends them.</summary>
    private static HashSet<(int X, int Y)> FindTrackable(IReadOnlyList<(string Name, (int X, int Y) Place)> tiles)
    {
        var thawed = FindThawed(tiles);
        return [.. tiles.Where(static tile => Floors[tile.Name].HasTurf).Select(static tile => tile.Place)
            .Where(place => !thawed.Contains(place) || !SidesOf(place).Any(side => thawed.Contains(side.Beyond)))];
    }

    private static HashSet<(int X, int Y)> FindThawed(IEnumerable<(string Name, (int X, int Y) Place)> tiles) =>
        [.. tiles.Where(static tile => IsThawed(tile.Name)).Select(static tile => tile.Place)];

    /// <summary>The sides of a tile, each with the place of the tile beyond it.</summary>
    private static IEnumerable<((int X, int Y) Beyond, SKPoint From, SKPoint To)> SidesOf((int X, int Y) place)
    {
        var (x, y) = place;
        yield return ((x, y - Size), new(x, y), new(x + Size, y));
        yield return ((x, y + Size), new(x, y + Size), new(x + Size, y + Size));
        yield return ((x - Size, y), new(x, y), new(x, y + Size));
        yield return ((x + Size, y), new(x + Size, y), new(x + Size, y + Size));
    }

    private static bool IsThawed(string name) => Floors[name] is { HasTurf: true, HoldsSnow: false };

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

    private static void SmallPawPrints(Pen pen, Random random)
    {
        for (var i = 0; i < 8; i++)
            pen.At(i % 4 * 200 + 100, i / 4 * 400 + 120 + i % 4 * 60, 90 + random.Next(-14, 14), 1, () => SmallSteps(pen, Hex("BCCFEC")));
    }

    /// <summary>Four steps of a kitten.</summary>
    private static void SmallSteps(Pen pen, SKColor color)
    {
        for (var step = 0; step < 4; step++)
            pen.At(step % 2 == 0 ? -19 : 19, 66 - step * 44, 0, .42f, () => Motifs.Paw(pen, color));
    }
}
