using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <content>Snow, with and without tracks.</content>
public static partial class Tiles
{
    /// <summary>What looks out of the snow on a tile: how many flowers, and where, in pixels from its middle.</summary>
    private static readonly (int Snowdrops, SKPoint Drops, int Crocuses, SKPoint Cups, SKColor Color)[] Clumps =
    [
        (6, new(-14, -4), 0, default, default),
        (0, default, 5, new(16, 6), Lilac),
        (3, new(20, -10), 4, new(-20, 8), Sun),
        (0, default, 3, new(-26, -4), White),
        (2, new(26, 8), 3, new(4, -12), Hex("A98FEA")),
        (4, new(8, 12), 2, new(-24, 2), Lilac),
    ];

    /// <summary>Low drifts, and a few crystals that glitter.</summary>
    private static void Drifts(Pen pen, Random random)
    {
        Scatter(random, 3, (x, y, i) => Upright(pen, x, y, () => GroundSnow.Drift(pen, 24 + i % 4 * 22, GroundSnow.InYard)));
        Scatter(random, 2, (x, y, _) => Upright(pen, x, y, () => GroundSnow.Sparkle(pen)));
    }

    /// <summary>For the picture of a single tile.</summary>
    private static void LargeDrifts(Pen pen, Random random)
    {
        foreach (var (x, y, half) in new[] { (60, 80, 42), (150, 60, 30), (120, 150, 50) })
            Upright(pen, x, y, () => GroundSnow.Drift(pen, half, GroundSnow.InPark));
        Upright(pen, 60, 130, () => GroundSnow.Sparkle(pen));
    }

    /// <summary>Which clump of flowers looks out of the snow on a tile: about one in four has one.</summary>
    public static int? WinterFlowersAt(string name, int x, int y)
    {
        // One tile in each square of four, chosen by a number that looks random: the clumps stand in no rows
        var (column, row) = (x >> 1, y >> 1);
        var number = unchecked(((uint)(column >> 1) * 0x9E3779B1 ^ (uint)(row >> 1) * 0x85EBCA6B) * 0xC2B2AE35) >> 20;
        var blooms = Floors[name].BloomsInSnow && number % 4 == (column & 1) + 2 * (row & 1) && !Turf.IsMarked(x, y);
        return blooms ? (int)(number / 4 % Clumps.Length) : null;
    }

    /// <summary>The flowers on the tile whose back corner lies at a cell, if there are any, to be laid over the snow.</summary>
    public static void DrawWinterFlowers(SKCanvas canvas, string name, int x, int y)
    {
        if (WinterFlowersAt(name, x, y) is not { } clump)
            return;
        var corner = Grid.Point(x, y);
        new Pen(canvas).At(corner.X, corner.Y, 0, 1, () => DrawWinterFlowers(canvas, clump));
    }

    /// <summary>One of the clumps; the pivot is the tile's back corner.</summary>
    public static void DrawWinterFlowers(SKCanvas canvas, int clump)
    {
        var (snowdrops, drops, crocuses, cups, color) = Clumps[clump];
        var brush = new Brush(canvas, clump * 131 + 7);
        var middle = Grid.Point(Size / 2f, Size / 2f);
        using var frost = new SKPaint { ColorFilter = Frost.Of(Frost.Light) };
        canvas.SaveLayer(frost);
        Plant(drops, snowdrops, () => Flowers.Snowdrop(brush, brush.Between(20, 29), brush.OneOf(-4, 4)));
        canvas.Restore();
        Plant(cups, crocuses, () => Flowers.Crocus(brush, brush.Between(15, 23), color));

        void Plant(SKPoint place, int count, Action draw)
        {
            if (count == 0)
                return;
            var at = middle + place;
            brush.Wash(at.X, at.Y + 3, 20 + 5 * count, 8 + 2 * count, GroundSnow.Edge, .6f);
            brush.Scatter(at.X, at.Y, 6 + 4 * count, 2 + 2 * count, count, (px, py) => brush.At(px, py, 0, 1.25f, draw));
        }
    }

    /// <summary>The tiles that hold snow, and others around the yard, so that its sheet of snow has no edge there.</summary>
    private static IEnumerable<(string Name, (int X, int Y) Place)> WithSurroundings(IReadOnlyList<(string Name, (int X, int Y) Place)> tiles)
    {
        HashSet<(int X, int Y)> yard = [.. tiles.Select(static tile => tile.Place)];
        var snowy = tiles.Where(static tile => Floors[tile.Name].HoldsSnow).ToArray();
        return snowy.Concat(snowy.SelectMany(static tile => SidesOf(tile.Place), static (tile, side) => (tile.Name, side.Beyond))
            .Where(tile => !yard.Contains(tile.Beyond)));
    }

    /// <summary>
    /// Tongues of snow that the wind has laid over the edges of paving. They are wider where tufts of the grass before it reach over it.
    /// </summary>
    private static SKPath BlownOver(IEnumerable<(string Name, (int X, int Y) Place)> tiles)
    {
        const int steps = 12, overEdge = 5, overTufts = 15;
        HashSet<(int X, int Y)> snowy = [.. tiles.Where(static tile => Floors[tile.Name].HoldsSnow).Select(static tile => tile.Place)];
        var paving = tiles.Where(tile => !snowy.Contains(tile.Place));
        return Paths.Build(path =>
        {
            foreach (var (beyond, from, to) in paving.SelectMany(static tile => SidesOf(tile.Place)).Where(side => snowy.Contains(side.Beyond)))
            {
                var width = beyond.X < from.X || beyond.Y < from.Y ? overEdge : overTufts;
                for (var i = 0; i <= steps; i++)
                {
                    var at = Grid.Point(from.X + (to.X - from.X) * i / steps, from.Y + (to.Y - from.Y) * i / steps);
                    var size = width + MathF.Sin(at.X * .037f + at.Y * .029f) + 2 * MathF.Sin(at.X * .097f - at.Y * .083f);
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

    /// <summary>A crystal with six branched arms.</summary>
    private static void Flake(Pen pen, SKColor color)
    {
        for (var arm = 0; arm < 6; arm++)
        {
            pen.At(0, 0, arm * 60, 1, () =>
            {
                pen.Stroke(color, 3.6f, 0, 0, 30, 0);
                pen.Line(Paths.Poly(0, 24, -9, 15, 0, 24, 9, 15, 0), color, 3);
                pen.Line(Paths.Poly(0, 13, -6, 7, 0, 13, 6, 7, 0), color, 2.6f);
            });
        }
    }

    /// <summary>A trail for each row of tiles, so that one alone has prints, too. Every other one goes the other way.</summary>
    private static void PawPrints(Pen pen, Random random)
    {
        for (var i = 0; i < 32; i++)
        {
            var (trail, step) = (i / 8, i % 8);
            var x = 100 + trail * 200 + (step % 2 == 0 ? -26 : 26) + MathF.Sin((step + trail * 2) * MathF.PI / 4) * 18;
            pen.At(x, step * 100 + 50, trail * 180 + random.Next(-8, 8), .62f, () => Motifs.Paw(pen, Hex("B4C9EA")));
        }
    }

    private static void SmallPawPrints(Pen pen, Random random)
    {
        for (var i = 0; i < 16; i++)
            pen.At(i % 4 * 200 + 100, i / 4 * 200 + 100, 90 + random.Next(-24, 24), 1, () => SmallSteps(pen, Hex("B4C9EA")));
    }

    /// <summary>Four steps of a kitten.</summary>
    private static void SmallSteps(Pen pen, SKColor color)
    {
        for (var step = 0; step < 4; step++)
            pen.At(step % 2 == 0 ? -19 : 19, 66 - step * 44, 0, .42f, () => Motifs.Paw(pen, color));
    }
}
