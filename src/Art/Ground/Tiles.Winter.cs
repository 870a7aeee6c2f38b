using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <content>Snow, with and without tracks.</content>
public static partial class Tiles
{
    /// <summary>Where flowers look out of the snow, in pixels from the middle of a tile.</summary>
    private static readonly (SKPoint Snowdrops, SKPoint Crocuses)[] Clumps =
        [(new(-18, -4), new(28, 10)), (new(20, -6), new(-24, 8)), (new(10, 12), new(-12, -14)), (new(-8, 10), new(24, -10)), (new(24, 8), new(-30, -2))];

    /// <summary>Low drifts, and a few crystals that glitter.</summary>
    private static void Drifts(Pen pen, Random random)
    {
        Scatter(random, 2, (x, y, i) => Upright(pen, x, y, () => GroundSnow.Drift(pen, 40 + i % 3 * 16, GroundSnow.InYard)));
        Scatter(random, 3, (x, y, _) => Upright(pen, x, y, () => GroundSnow.Sparkle(pen)));
    }

    /// <summary>Which of the winter flowers grow on the tile at a cell.</summary>
    public static int WinterFlowersAt(int x, int y) => (x * 5 + y * 11 + x * y / 3 & int.MaxValue) / Size % Clumps.Length;

    /// <summary>Snowdrops and crocuses on the tile whose back corner lies at a cell, to be laid over the snow.</summary>
    public static void DrawWinterFlowers(SKCanvas canvas, int x, int y)
    {
        var variant = WinterFlowersAt(x, y);
        var brush = new Brush(canvas, variant * 131 + 7);
        var middle = Grid.Point(x + Size / 2f, y + Size / 2f);
        using var frost = new SKPaint { ColorFilter = Frost.Of(Frost.Light) };
        canvas.SaveLayer(frost);
        Plant(Clumps[variant].Snowdrops, 4, () => Flowers.Snowdrop(brush, brush.Between(21, 28), brush.OneOf(-4, 4)));
        canvas.Restore();
        Plant(Clumps[variant].Crocuses, 5, () => Flowers.Crocus(brush, brush.Between(17, 22), brush.OneOf(Lilac, Hex("A98FEA"), Sun)));

        void Plant(SKPoint place, int count, Action draw)
        {
            var at = middle + place;
            brush.Wash(at.X, at.Y + 3, 44, 18, GroundSnow.Edge, .6f);
            brush.Scatter(at.X, at.Y, 24, 10, count, (px, py) => brush.At(px, py, 0, 1.25f, draw));
        }
    }

    /// <summary>Where tracks can lead: between single clumps of flowers, but not over a lawn of them.</summary>
    private static HashSet<(int X, int Y)> FindTrackable(IReadOnlyList<(string Name, (int X, int Y) Place)> tiles)
    {
        HashSet<(int X, int Y)> flowering = [.. tiles.Where(static tile => BloomsInSnow(tile.Name)).Select(static tile => tile.Place)];
        return [.. tiles.Where(static tile => Floors[tile.Name].HasTurf).Select(static tile => tile.Place)
            .Where(place => !flowering.Contains(place) || !SidesOf(place).Any(side => flowering.Contains(side.Beyond)))];
    }

    /// <summary>The tiles that hold snow, and others around the yard, so that its sheet of snow has no edge there.</summary>
    private static IEnumerable<(string Name, (int X, int Y) Place)> WithSurroundings(IReadOnlyList<(string Name, (int X, int Y) Place)> tiles)
    {
        HashSet<(int X, int Y)> yard = [.. tiles.Select(static tile => tile.Place)];
        var snowy = tiles.Where(static tile => Floors[tile.Name].HoldsSnow).ToArray();
        return snowy.Concat(snowy.SelectMany(static tile => SidesOf(tile.Place), static (tile, side) => (tile.Name, side.Beyond))
            .Where(tile => !yard.Contains(tile.Beyond)));
    }

    /// <summary>Tongues of snow that the wind has laid over the edges of paving.</summary>
    private static SKPath BlownOver(IEnumerable<(string Name, (int X, int Y) Place)> tiles)
    {
        const int steps = 12;
        HashSet<(int X, int Y)> snowy = [.. tiles.Where(static tile => Floors[tile.Name].HoldsSnow).Select(static tile => tile.Place)];
        return Paths.Build(path =>
        {
            foreach (var (_, from, to) in tiles.Where(tile => !snowy.Contains(tile.Place)).SelectMany(static tile => SidesOf(tile.Place)).Where(side => snowy.Contains(side.Beyond)))
            {
                for (var i = 0; i <= steps; i++)
                {
                    var at = Grid.Point(from.X + (to.X - from.X) * i / steps, from.Y + (to.Y - from.Y) * i / steps);
                    var size = 15 + 2 * MathF.Sin(at.X * .037f + at.Y * .029f) + 3 * MathF.Sin(at.X * .097f - at.Y * .083f);
                    path.AddOval(new(at.X - size, at.Y - size * Grid.Flatness, at.X + size, at.Y + size * Grid.Flatness));
                }
            }
        });
    }

    /// <summary>A few blades of withered grass along the edges of paving.</summary>
    private static void DrawBlades(Pen pen, IEnumerable<(string Name, (int X, int Y) Place)> tiles)
    {
        var brush = new Brush(pen.Canvas, seed: 3);
        foreach (var (x, y, isAcross) in Fringe.SeamsOf(tiles))
        {
            if (brush.Between(0, 1) > .3f)
                continue;
            var along = brush.Between(.3f, Size - .3f);
            var at = isAcross ? Grid.Point(x + along, y) : Grid.Point(x, y + along);
            for (var blade = -1; blade < 2; blade++)
                brush.Stroke(GroundSnow.Withered, 2.6f, at.X + blade * 4, at.Y + 2, at.X + blade * 8 + brush.Between(-2, 2), at.Y - brush.Between(8, 15));
        }
    }

    /// <summary>The sides of a tile, each with the place of the tile beyond it.</summary>
    private static IEnumerable<((int X, int Y) Beyond, SKPoint From, SKPoint To)> SidesOf((int X, int Y) place)
    {
        var (x, y) = place;
        yield return ((x, y - Size), new(x, y), new(x + Size, y));
        yield return ((x, y + Size), new(x, y + Size), new(x + Size, y + Size));
        yield return ((x - Size, y), new(x, y), new(x, y + Size));
        yield return ((x + Size, y), new(x + Size, y), new(x + Size, y + Size));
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
