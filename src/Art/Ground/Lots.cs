using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Land that nobody has bought yet: a lawn between paths, and what grows on it.</summary>
public static partial class Lots
{
    public const int Side = 26;

    /// <summary>Half the width of a path: the other half belongs to the next lot.</summary>
    public const float Path = 1.4f;

    private const int LowPlants = 11;

    private static readonly SKRect Bounds = new(
        -Side * Grid.CellWidth / 2 - 4, -40, Side * Grid.CellWidth / 2 + 4, Side * Grid.CellHeight + 4);

    /// <summary>Darker than the grass of a yard, and darker still farther out.</summary>
    private static readonly Dictionary<Zone, SKColor> Greens = new()
    {
        [Zone.Garden] = Hex("98D370"),
        [Zone.Meadow] = Hex("93CF72"),
        [Zone.Forest] = Hex("86C674"),
    };

    /// <summary>Gardens lie around the first yard, meadows around them, and the forest beyond the last yards.</summary>
    public enum Zone
    {
        Garden,
        Meadow,
        Forest,
    }

    /// <summary>What a yard without tiles looks like.</summary>
    public static Item Soil { get; } = new(Side, Side, iso =>
    {
        for (var i = 0; i < Side * Side / 4; i++)
            Tiles.Draw(iso.Canvas, "Dirt", i % (Side / 2) * 2, i / (Side / 2) * 2);
    }, Flat: true);

    /// <summary>How many lots of a zone differ from each other.</summary>
    public static int CountOf(Zone zone) => Plantings[zone].Length;

    /// <summary>What stands on a lot, from back to front.</summary>
    public static IEnumerable<LotProp> Props(Zone zone, int lot) =>
        Plantings[zone][lot].Plant(new(SeedOf(zone, lot)), margin: zone == Zone.Forest ? .6f : Path + .5f, LowPlants);

    /// <summary>A lot with everything on it as one picture; the pivot is its back corner.</summary>
    public static (SKImage Image, SKPoint Pivot) Render(Zone zone, int lot, float scale) => Finish.Render(Bounds, scale, canvas =>
    {
        LotProp[] props = [.. Props(zone, lot)];
        DrawGround(canvas, zone, lot, props);
        Draw(canvas, props);
    });

    /// <summary>A new yard with its fences, amid paths and trees; its middle lies at the origin of the canvas.</summary>
    public static void DrawNewYard(SKCanvas canvas, IEnumerable<(float X, float Y, bool IsFlipped)> fences)
    {
        canvas.Clear(Greens[Zone.Garden]);
        new Growth(canvas, seed: 1).Tufts(0, 0, radius: 27, count: 420);
        canvas.Translate(Grid.Point(-Side / 2f, -Side / 2f));
        using var around = Outline(-Path - .4f, round: 2);
        new Pen(canvas).Inside(around, () => Paving.Path.Fill(canvas, -3, -3, Side + 6, Side + 6));
        DrawKerb(new(canvas), around);
        var ground = new Ground(canvas);
        ground.Pave("SummerGrass", 0, 0, Side, Side);
        foreach (var (x, y, isFlipped) in fences)
            ground.Put(isFlipped ? Fences.All["WoodBasic"] : Fences.All["WoodBasic"].Flip(), x, y);
        ground.Draw();
        Draw(canvas,
        [
            new("Oak", -5, 11), new("Lime", 11, -5), new("Roses", -3.4f, 7), new("Elder", 7, -3.4f), new("Blossom", -4.5f, 16),
            new("Apple", 16, -4.5f), new("Birch", -4.5f, 21), new("Blossom", 21, -4.5f), new("Hydrangea", -3.4f, 24.5f),
            new("Roses", 24.5f, -3.4f), new("Elder", 4, 29.6f), new("Shrub", 29.6f, 4), new("Tulips", 6.5f, 29.6f, 1.3f),
            new("Hydrangea", 29.6f, 6.5f), new("Roses", 20, 29.6f), new("Sunflowers", 29.6f, 19, 1.3f), new("Elder", 29.6f, 22),
            new("Blossom", 13, 35), new("Maple", 35, 13), new("Lime", 19, 37), new("Oak", 37, 18), new("Oak", 16, 39),
        ]);
    }

    private static int SeedOf(Zone zone, int lot) => (int)zone * 10 + lot;

    private static void DrawGround(SKCanvas canvas, Zone zone, int lot, LotProp[] props)
    {
        var (brush, growth) = (new Brush(canvas, SeedOf(zone, lot)), new Growth(canvas, SeedOf(zone, lot)));
        using var lawn = zone switch
        {
            Zone.Garden => Outline(Path, round: 2.2f),
            Zone.Meadow => Overgrown(brush),
            _ => Outline(-.04f, round: 0),
        };
        if (zone != Zone.Forest)
        {
            DrawPath(brush, growth);
            brush.Line(lawn, Hex("D9AE78").Opacity(.3f), 34);
            brush.At(0, 5, 0, 1, () => brush.Fill(lawn, Greens[zone].Shade(.4f)));
        }
        brush.Fill(lawn, Greens[zone]);
        brush.Inside(lawn, () => DrawGrass(brush, growth, Plantings[zone][lot], props));
        if (zone == Zone.Garden)
            DrawKerb(brush, lawn);
    }

    private static void DrawPath(Brush brush, Growth growth)
    {
        Paving.Path.Fill(brush.Canvas, 0, 0, Side, Side);
        for (var along = .6f; along < Side - .5f; along += .95f)
        {
            var across = brush.Between(.42f, .8f);
            foreach (var (x, y) in new[] { (along, across), (across, along), (along, Side - across), (Side - across, along) })
            {
                if (brush.Between(0, 1) < .4f)
                    growth.Flagstone(x, y, brush.Between(.2f, .36f), Hex("FBE8C6"));
            }
        }
    }

    /// <summary>Washes stay clear of the edges: in the forest, the grass of one lot runs on into the next.</summary>
    private static void DrawGrass(Brush brush, Growth growth, Planting planting, LotProp[] props)
    {
        for (var i = 0; i < 5; i++)
            growth.Wash(brush.Between(5, Side - 5), brush.Between(5, Side - 5), 5, Growth.Sunny, .34f);
        foreach (var tree in props.Where(planting.IsTree))
            growth.Wash(tree.X, tree.Y, MathF.Min(4.5f, Side - MathF.Max(tree.X, tree.Y)), Hex("3F9E68"), .42f);
        for (var i = 0; i < 36; i++)
        {
            var (x, y) = (3 + i % 6 * 4 + brush.Between(-1, 1), 3 + i / 6 * 4 + brush.Between(-1, 1));
            growth.Tufts(x, y, 1.9f, 6);
            var kind = brush.Between(0, 1);
            if (kind < .42f)
                growth.Blossoms(x, y, brush.Between(.6f, 1.4f), planting.Blossoms);
            else if (kind < .52f)
                growth.Clover(x, y, brush.Between(.7f, 1.2f));
        }
    }

    private static void DrawKerb(Brush brush, SKPath edge) => Brush.Along(edge, 25, (x, y, _) =>
    {
        var (size, stone) = (brush.Between(11, 14), Hex("F8EBD8").Shade(brush.Between(0, .16f)));
        brush.Oval(x + 1, y + 3.5f, size + 1, size * .66f, Hex("B8917A"));
        brush.Oval(x, y, size, size * .62f, stone);
        brush.Oval(x - 2, y - 2, size * .6f, size * .3f, stone.Light(.7f));
    });

    private static SKPath Outline(float inset, float round) => Paths.Build(path => path.AddPoly(
        [.. Foot.Rect(inset, inset, Side - 2 * inset, Side - 2 * inset, round).Points.Select(p => Grid.Point(p.X, p.Y))], close: true));

    /// <summary>A lawn whose edge wanders in and out.</summary>
    private static SKPath Overgrown(Brush brush)
    {
        var points = new List<float>();
        for (var side = 0; side < 4; side++)
        {
            foreach (var along in (float[])[3, 8, 13, 18, 23])
            {
                var (x, y) = (along, brush.Between(.6f, Path + .2f));
                for (var turn = 0; turn < side; turn++)
                    (x, y) = (Side - y, x);
                points.AddRange([Grid.Point(x, y).X, Grid.Point(x, y).Y]);
            }
        }
        using var smooth = Paths.Blob([.. points]);
        return Paths.Fluffy(smooth, 46, .14f, .5f);
    }

    /// <summary>All shadows lie below all bodies.</summary>
    private static void Draw(SKCanvas canvas, LotProp[] props)
    {
        var recordings = props.DistinctBy(prop => prop.Name).ToDictionary(prop => prop.Name, prop => new Recording(prop.Item));
        foreach (var prop in props)
            At(prop, recordings[prop.Name].DrawShadow);
        foreach (var prop in props)
        {
            At(prop, recordings[prop.Name].DrawBody);
            At(prop, _ => recordings[prop.Name].DrawFrame(canvas, 0));
        }
        foreach (var recording in recordings.Values)
            recording.Dispose();

        void At(LotProp prop, Action<SKCanvas> draw)
        {
            var corner = Grid.Point(prop.X - prop.Item.Width * prop.Size / 2, prop.Y - prop.Item.Depth * prop.Size / 2);
            new Pen(canvas).At(corner.X, corner.Y, 0, prop.Size, () => draw(canvas));
        }
    }
}
