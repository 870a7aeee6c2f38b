using System.Collections.Immutable;
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Land that nobody has bought yet: its ground, and what grows on it.</summary>
public static partial class Lots
{
    public const int Side = 26;

    /// <summary>Half the width of a path: the other half belongs to the next lot.</summary>
    public const float HalfPath = 1.4f;

    /// <summary>The ground of the paths around the yards.</summary>
    public static readonly Floor Gravel = new(Hex("F2D5A0"), Tiles.Gravel);

    private static readonly SKRect Bounds = new(
        -Side * Grid.CellWidth / 2 - 16, -40, Side * Grid.CellWidth / 2 + 16, Side * Grid.CellHeight + 16);

    /// <summary>Both are darker than the grass of a yard.</summary>
    private static readonly SKColor GardenGreen = Hex("98D370");
    private static readonly SKColor WoodsGreen = Hex("96CE7C");

    /// <summary>Dark, so that woods can be told from meadows from afar.</summary>
    private static readonly SKColor ForestFloor = Hex("3E8F62");

    private static readonly SKSamplingOptions Sharp = new(SKCubicResampler.CatmullRom);

    /// <summary>The land around the yards has less colour, so that what the player owns stands out.</summary>
    private static readonly SKPaint Muted = new() { ColorFilter = Finish.Muted };

    /// <summary>The crowns of a wood, which is dark from afar.</summary>
    private static readonly SKPaint Shaded = new()
    {
        ColorFilter = SKColorFilter.CreateCompose(Finish.Muted, SKColorFilter.CreateBlendMode(Hex("B4D6CC"), SKBlendMode.Modulate)),
    };

    /// <summary>
    /// Gardens between paths lie around the first yard; beyond them, woods run on from one lot into the next. A stream runs through a
    /// row of lots, from their upper right side to the lower left one.
    /// </summary>
    public enum Zone
    {
        Garden,
        Woods,
        Stream,
    }

    /// <summary>Where the gardens lie, in yards from the first one: anticlockwise from the lot in front of it.</summary>
    public static ImmutableArray<(int X, int Y)> Gardens { get; } =
        [(-1, -1), (0, -1), (1, -1), (1, 0), (1, 1), (0, 1), (-1, 1), (-1, 0)];

    /// <summary>What a yard without tiles looks like.</summary>
    public static Item Soil { get; } = new(Side, Side, iso =>
    {
        for (var i = 0; i < Side * Side / 4; i++)
            Tiles.Draw(iso.Canvas, "Dirt", i % (Side / 2) * 2, i / (Side / 2) * 2);
    }, Flat: true);

    /// <summary>How many lots of a zone differ from each other.</summary>
    public static int CountOf(Zone zone) => Plantings[zone].Length;

    /// <summary>What stands on a lot, from back to front.</summary>
    public static IEnumerable<LotProp> Props(Zone zone, int lot) => zone == Zone.Garden
        ? Plantings[zone][lot].Plant(new(SeedOf(zone, lot)), margin: HalfPath + .5f, crownMargin: .3f, lowCount: 11)
            .Where(prop => !SaleSign.IsOver(prop, SaleSign.PlaceOn(Gardens[lot], ring: 1), Plantings[zone][lot].IsTree(prop)))
        : Plantings[zone][lot].Plant(new(SeedOf(zone, lot)), margin: BorderWidth + .3f, crownMargin: BorderWidth, lowCount: Plantings[zone][lot].LowCount);

    /// <summary>A lot with everything on it as one picture; the pivot is its back corner.</summary>
    public static (SKImage Image, SKPoint Pivot) Render(Zone zone, int lot, float scale) => Finish.RenderRecorded(Bounds, scale, canvas =>
    {
        LotProp[] props = [.. Props(zone, lot)];
        canvas.SaveLayer(Muted);
        DrawGround(canvas, zone, lot, props);
        canvas.Restore();
        canvas.SaveLayer(PaintOf(zone, lot));
        Draw(canvas, props);
        canvas.Restore();
    });

    /// <summary>Only what stands on the lot, to be laid over something on its ground.</summary>
    public static (SKImage Image, SKPoint Pivot) RenderProps(Zone zone, int lot, float scale) =>
        Finish.RenderRecorded(Bounds, scale, canvas =>
        {
            canvas.SaveLayer(PaintOf(zone, lot));
            Draw(canvas, [.. Props(zone, lot)], hasShadows: false);
            canvas.Restore();
        });

    /// <summary>One thing as it looks in a garden, without its shadow; the pivot is the middle of its footprint.</summary>
    public static (SKImage Image, SKPoint Pivot) RenderThing(LotProp thing, bool isWinter, float scale)
    {
        var middle = Grid.Point(thing.Item.Width / 2f, thing.Item.Depth / 2f);
        var bounds = thing.Item.Bounds;
        bounds.Offset(-middle.X, -middle.Y);
        LotProp[] alone = [thing with { X = 0, Y = 0, Size = 1 }];
        return Finish.Render(bounds, scale, canvas =>
        {
            if (isWinter)
            {
                DrawWinterProps(canvas, alone, scale, hasShadows: false);
                return;
            }
            canvas.SaveLayer(Muted);
            Draw(canvas, alone, hasShadows: false);
            canvas.Restore();
        });
    }

    /// <summary>Gives what stands on the lot its colours.</summary>
    private static SKPaint PaintOf(Zone zone, int lot) => Plantings[zone][lot].IsForest ? Shaded : Muted;

    private static int SeedOf(Zone zone, int lot) => (int)zone * 10 + lot;

    private static void DrawGround(SKCanvas canvas, Zone zone, int lot, LotProp[] props)
    {
        var brush = new Brush(canvas, SeedOf(zone, lot));
        var growth = new Growth(canvas, SeedOf(zone, lot));
        var isGarden = zone == Zone.Garden;

        // Woods overlap a little, so that no seam shows between them from afar either.
        using var lawn = isGarden ? Outline(HalfPath, round: 2.2f) : Outline(-.2f, round: 0);
        if (isGarden)
        {
            DrawPath(brush, growth);
            DrawMouthOn(brush, lot, isWinter: false);
            brush.Line(lawn, Hex("D9AE78").Opacity(.3f), 34);
        }
        brush.Fill(lawn, isGarden ? GardenGreen : WoodsGreen);
        brush.Inside(lawn, () =>
        {
            DrawGrass(brush, growth, Plantings[zone][lot], props, isGarden);
            if (zone == Zone.Stream)
                DrawStream(brush, isFrozen: false);
            if (Plantings[zone][lot].HasLane)
                DrawLane(brush, isWinter: false);
        });
        if (!isGarden)
            return;
        DrawKerb(brush, lawn);
        DrawKerb(brush, OuterEdge(lot), lane: LaneAt(lot));
    }

    private static void DrawPath(Brush brush, Growth growth)
    {
        Gravel.Fill(brush.Canvas, 0, 0, Side, Side);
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

    /// <summary>Washes stay clear of the edges: in the woods, the grass of one lot runs on into the next.</summary>
    private static void DrawGrass(Brush brush, Growth growth, Planting planting, LotProp[] props, bool isGarden)
    {
        var flowering = isGarden ? .42f : planting.IsFlowering ? .3f : .06f;
        if (planting.IsForest)
            DrawForestFloor(brush, props.Where(planting.IsTree), ForestFloor);
        for (var i = 0; i < 3; i++)
            growth.Wash(brush.Between(9, Side - 9), brush.Between(9, Side - 9), 9, Growth.Sunny, .2f);
        foreach (var tree in props.Where(planting.IsTree))
            growth.Wash(tree.X, tree.Y, MathF.Min(4.5f, Side - MathF.Max(tree.X, tree.Y)), Hex("3F9E68"), .42f);
        using var faint = new SKPaint { Color = White.Opacity(Turf.GrowthOpacity) };
        brush.Canvas.SaveLayer(faint);
        if (planting.Glade is var (gladeX, gladeY))
            DrawGlade(growth, gladeX, gladeY, planting.Blossoms);
        for (var i = 0; i < 36; i++)
        {
            var (x, y) = (3 + i % 6 * 4 + brush.Between(-1, 1), 3 + i / 6 * 4 + brush.Between(-1, 1));

            // Seen from afar, tufts all over the country would be dark specks
            if (isGarden || i % 3 == i / 6 % 3)
                growth.Tufts(x, y, 1.9f, 6);
            var kind = brush.Between(0, 1);
            if (kind < flowering)
                growth.Blossoms(x, y, brush.Between(.6f, 1.4f), planting.Blossoms);
            else if (kind < flowering + .1f)
                growth.Clover(x, y, brush.Between(.7f, 1.2f));
        }
        brush.Canvas.Restore();
    }

    /// <summary>A patch under all trees. It fades before the edges, beyond which a meadow may lie.</summary>
    private static void DrawForestFloor(Brush brush, IEnumerable<LotProp> trees, SKColor color)
    {
        using var floor = Paths.Build(path =>
        {
            foreach (var tree in trees)
            {
                var at = Grid.Point(tree.X, tree.Y);
                var edge = MathF.Min(MathF.Min(tree.X, tree.Y), Side - MathF.Max(tree.X, tree.Y));
                var reach = Grid.Radius * MathF.Min(3.6f, edge - 1.7f);
                path.AddOval(new(at.X - reach, at.Y - reach * Grid.Flatness, at.X + reach, at.Y + reach * Grid.Flatness));
            }
        });
        brush.Soft(floor, color.Opacity(.75f), blur: 45);
    }

    /// <summary>A sunny field of flowers, large enough to be seen from afar.</summary>
    private static void DrawGlade(Growth growth, float x, float y, SKColor[] blossoms)
    {
        growth.Wash(x, y, 9, Growth.Sunny, .5f);
        growth.Blossoms(x, y, 2.6f, blossoms);
        growth.Blossoms(x + 2.6f, y - 2, 1.6f, blossoms);
        growth.Blossoms(x - 1.5f, y + 3, 1.4f, blossoms);
    }

    /// <summary>
    /// Sandy stones, hardly lighter than the path, so that the kerbs draw no net over the park. Grass has grown over them here and there,
    /// and they are open where a lane comes in.
    /// </summary>
    private static void DrawKerb(Brush brush, SKPath edge, SKPoint? lane = null) => Brush.Along(edge, 25, (x, y, _) =>
    {
        if (IsInMouth(lane, x, y))
            return;
        var size = brush.Between(11, 14);
        var stone = Hex("E3C99E").Shade(brush.Between(0, .12f));
        if (MathF.Sin(x * .021f) + MathF.Sin(y * .047f + 1) > 1.1f)
        {
            brush.Soft(Paths.Oval(x, y, 17, 10), WoodsGreen, 2);
            brush.Tuft(x, y + 3, brush.Between(13, 19), Hex("7CC262"));
            return;
        }
        brush.Oval(x + 1, y + 3, size, size * .62f, Hex("BC9C70").Opacity(.8f));
        brush.Oval(x, y, size, size * .62f, stone);
        brush.Oval(x - 2, y - 2, size * .6f, size * .3f, stone.Light(.35f));
    });

    /// <summary>Where the path of a garden borders the woods: two sides for the gardens in the corners, one for the others.</summary>
    private static SKPath OuterEdge(int garden)
    {
        const float near = GardenKerb, far = Side - near;
        SKPoint[] corners = [Grid.Point(near, far), Grid.Point(far, far), Grid.Point(far, near), Grid.Point(near, near)];
        var first = (garden + 1) / 2;
        var count = 3 - garden % 2;
        return Paths.Build(path => path.AddPoly([.. Enumerable.Range(first, count).Select(i => corners[i % 4])], close: false));
    }

    private static SKPath Outline(float inset, float round) => Paths.Build(path => path.AddPoly(
        [.. Foot.Rect(inset, inset, Side - 2 * inset, Side - 2 * inset, round).Points.Select(p => Grid.Point(p.X, p.Y))], close: true));

    /// <summary>All shadows lie below all bodies.</summary>
    private static void Draw(SKCanvas canvas, LotProp[] props, bool hasShadows = true)
    {
        var recordings = props.DistinctBy(prop => prop.Name).ToDictionary(prop => prop.Name, prop => new Recording(prop.Item));
        foreach (var prop in hasShadows ? props : [])
            At(canvas, prop, () => recordings[prop.Name].DrawShadow(canvas));
        DrawBodies(canvas, props, (target, prop) =>
        {
            recordings[prop.Name].DrawBody(target);
            recordings[prop.Name].DrawFrame(target, 0);
        });
        foreach (var recording in recordings.Values)
            recording.Dispose();
    }

    /// <summary>
    /// A wood has some 25 trees of 5 kinds. Each kind is drawn once, as large as it is needed, and then copied: outlining a tree takes
    /// several times as long.
    /// </summary>
    private static void DrawBodies(SKCanvas canvas, LotProp[] props, Action<SKCanvas, LotProp> draw)
    {
        var scale = canvas.TotalMatrix.ScaleX;
        var copied = props.GroupBy(prop => prop.Name).Where(kind => kind.Skip(1).Any()).ToDictionary(kind => kind.Key, kind =>
        {
            var largest = scale * kind.Max(prop => prop.Size);
            var (image, pivot) = Finish.Render(kind.First().Item.Bounds, largest, target => draw(target, kind.First()));
            return (Image: image, Place: SKRect.Create(-pivot.X / largest, -pivot.Y / largest, image.Width / largest, image.Height / largest));
        });
        foreach (var prop in props)
        {
            At(canvas, prop, () =>
            {
                if (copied.TryGetValue(prop.Name, out var copy))
                    canvas.DrawImage(copy.Image, copy.Place, Sharp);
                else
                    draw(canvas, prop);
            });
        }
        foreach (var (image, _) in copied.Values)
            image.Dispose();
    }

    private static void At(SKCanvas canvas, LotProp prop, Action draw)
    {
        var corner = Grid.Point(prop.X - prop.Item.Width * prop.Size / 2, prop.Y - prop.Item.Depth * prop.Size / 2);
        new Pen(canvas).At(corner.X, corner.Y, 0, prop.Size, draw);
    }
}
