using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <content>The same lots under snow.</content>
public static partial class Lots
{
    private const float SnowmanSize = 1.15f;

    /// <summary>The size of the banks towards the woods, where the paths are narrow.</summary>
    private const float OuterBank = .65f;

    /// <summary>Of the patch without snow below a tree.</summary>
    private const float MeltedSize = 46;

    private static readonly SKRect SnowmanBounds = new(-130, -230, 170, 80);

    /// <summary>They sleep under the snow, and nobody has a picnic on it.</summary>
    private static readonly HashSet<string> Annuals =
    [
        "Tulips", "Lavender", "Daisies", "Sunflowers", "Ferns", "LavenderField", "WheatField", "TulipField", "SunflowerField", "HayField", "Knoll",
        "FarmYard", "Picnic",
    ];

    /// <summary>Draws a path under the thin snow on which animals walk. In one step: over two, the edge of the gravel would show.</summary>
    private static readonly SKPaint Trodden = new() { ColorFilter = Finish.Towards(Hex("E0D8CF"), .74f) };

    /// <summary>The middle of a path where it runs along a yard.</summary>
    private static SKColor TroddenGravel => Gravel.Ground.Mix(Hex("E0D8CF"), .74f);

    /// <summary>A lot with snow on its ground and hoarfrost on its plants, to be laid over <see cref="Render"/>.</summary>
    public static (SKImage Image, SKPoint Pivot) RenderWinter(Zone zone, int lot, float scale) => Finish.RenderRecorded(Bounds, scale, canvas =>
    {
        var trees = Props(zone, lot).Where(Plantings[zone][lot].IsTree);
        DrawWinterGround(canvas, zone, lot, trees);
        DrawWinterProps(canvas, WinterProps(zone, lot), scale);
    });

    /// <summary>Only what stands on the lot, as <see cref="RenderProps"/>.</summary>
    public static (SKImage Image, SKPoint Pivot) RenderWinterProps(Zone zone, int lot, float scale) =>
        Finish.RenderRecorded(Bounds, scale, canvas => DrawWinterProps(canvas, WinterProps(zone, lot), scale, hasShadows: false));

    /// <summary>What stands on the lot in winter, from back to front.</summary>
    public static LotProp[] WinterProps(Zone zone, int lot) =>
        [.. Props(zone, lot).Where(prop => !Annuals.Contains(prop.Name)).Select(InWinter).Concat(RobinsOn(zone, lot)).OrderBy(prop => prop.X + prop.Y)];

    /// <summary>A snowman without a hat as it looks on a lot; the pivot is its foot.</summary>
    public static (SKImage Image, SKPoint Pivot) RenderSnowman(float scale) => Finish.Render(SnowmanBounds, scale, canvas =>
        DrawWinterProps(canvas, [new("Snowman", 0, 0, SnowmanSize)], scale));

    /// <summary>Its hat, with the same pivot.</summary>
    public static (SKImage Image, SKPoint Pivot) RenderSnowmansHat(float scale) => Finish.Render(SnowmanBounds, scale, canvas =>
    {
        using var recording = new Recording(Statues.SnowmansHat);
        var corner = Grid.Point(-SnowmanSize, -SnowmanSize);
        new Pen(canvas).At(corner.X, corner.Y, 0, SnowmanSize, () => recording.DrawBody(canvas));
    });

    /// <summary>In the open snow beside a bench or the burrow.</summary>
    private static IEnumerable<LotProp> RobinsOn(Zone zone, int lot) => (zone, lot) switch
    {
        (Zone.Garden, 1) => [new("Robin", 10.6f, 10.4f, 1.4f)],
        (Zone.Garden, 3) => [new("Robin", 18, 23.6f, 1.4f)],
        (Zone.Garden, 7) => [new("Robin", 13.8f, 5, 1.4f)],
        _ => [],
    };

    private static LotProp InWinter(LotProp prop) => prop.Name switch
    {
        "Roses" or "Elder" => prop with { Name = "Holly" },
        "Maple" => prop with { Name = "Oak" },
        _ => prop,
    };

    private static void DrawWinterGround(SKCanvas canvas, Zone zone, int lot, IEnumerable<LotProp> trees)
    {
        var brush = new Brush(canvas, SeedOf(zone, lot));
        var growth = new Growth(canvas, SeedOf(zone, lot));
        var isGarden = zone == Zone.Garden;
        using var lawn = isGarden ? Outline(HalfPath, round: 2.2f) : Outline(-.2f, round: 0);
        if (isGarden)
        {
            canvas.SaveLayer(Trodden);

            // Over its edges, where a light seam would show to the next lot
            const float over = .08f;
            Gravel.Fill(canvas, -over, -over, Side + 2 * over, Side + 2 * over);
            DrawPath(brush, growth);
            canvas.Restore();
            DrawMouthOn(brush, lot, isWinter: true);
            Spill(brush, lawn, reach: 34, GroundSnow.InYard.Hollow);
            DrawWalks(brush);
        }
        brush.Fill(lawn, GroundSnow.Grass);
        brush.Inside(lawn, () =>
        {
            DrawFrozenGrass(brush, growth, trees);
            canvas.SaveLayer(Bounds, null);
            GroundSnow.Cover(brush, 1, 1, Side - 2, SeedOf(zone, lot), GroundSnow.InPark);
            if (Plantings[zone][lot].IsForest)
                DrawForestFloor(brush, trees, Hex("8FAACF"));
            foreach (var tree in trees)
                GroundSnow.Melt(brush, MeltedAt(tree), MeltedSize);
            canvas.Restore();
            for (var i = 0; i < 4; i++)
            {
                var (light, opacity) = i % 2 == 0 ? (Hex("E3EBF9"), .35f) : (Hex("A9C1DF"), .35f);
                growth.Wash(brush.Between(6, Side - 6), brush.Between(6, Side - 6), 5.8f, light, opacity);
            }
            GroundSnow.Sparkles(brush, 1, 1, Side - 2, SeedOf(zone, lot));
            GroundSnow.Traces(brush, Side, SeedOf(zone, lot));
            foreach (var lamp in Props(zone, lot).Where(prop => prop.Name == "LampPost"))
                GroundSnow.Light(brush, Grid.Point(lamp.X, lamp.Y), 230);
            if (zone == Zone.Stream)
                DrawStream(brush, isFrozen: true);
            if (Plantings[zone][lot].HasLane)
                DrawLane(brush, isWinter: true);
        });
        if (!isGarden)
            return;
        DrawBank(brush, lawn);
        DrawBank(brush, OuterEdge(lot), OuterBank, LaneAt(lot));
    }

    /// <summary>Only where it is seen, which is where the snow has melted: the filter is slow.</summary>
    private static void DrawFrozenGrass(Brush brush, Growth growth, IEnumerable<LotProp> trees)
    {
        using var frost = new SKPaint { ColorFilter = Frost.Of(Frost.Thick) };
        using var melted = Paths.Build(path =>
        {
            foreach (var tree in trees)
                path.AddRect(GroundSnow.ReachOfMelting(MeltedAt(tree), MeltedSize));
        });
        brush.Inside(melted, () =>
        {
            brush.Canvas.SaveLayer(frost);
            for (var i = 0; i < 36; i++)
                growth.Tufts(3 + i % 6 * 4, 3 + i / 6 * 4, 1.9f, 8);
            brush.Canvas.Restore();
        });
    }

    private static SKPoint MeltedAt(LotProp tree) => Grid.Point(tree.X + .3f, tree.Y);

    /// <summary>The prints of animals that have walked along a part of each path.</summary>
    private static void DrawWalks(Brush brush)
    {
        for (var side = 0; side < 4; side++)
        {
            var from = brush.Between(2.5f, 9);
            var steps = brush.Between(14, 26);
            for (var step = 0; step < steps; step++)
            {
                var along = from + step * .5f;
                var across = HalfPath * .5f + .14f * MathF.Sin(along * .8f) + (step % 2 == 0 ? -.11f : .11f);
                GroundSnow.Print(brush, side switch
                {
                    0 => Grid.Point(along, across),
                    1 => Grid.Point(across, along),
                    2 => Grid.Point(along, Side - across),
                    _ => Grid.Point(Side - across, along),
                });
            }
        }
    }

    /// <summary>Covers both sides of an edge with an uneven strip, about so many pixels wide on each.</summary>
    private static void Spill(Brush brush, SKPath edge, float reach, SKColor color)
    {
        using var snow = Paths.Build(path => brush.Seeded(5, () => Brush.Along(edge, reach * .7f, (x, y, _) =>
        {
            var radius = reach * brush.Between(.65f, 1.2f);
            path.AddOval(new(x - radius * 1.3f, y - radius * .75f, x + radius * 1.3f, y + radius * .75f));
        })));
        brush.Soft(snow, color, blur: 4);
    }

    /// <summary>The bank of snow under which a kerb lies: from afar a calm line, hardly lighter than the land.</summary>
    private static void DrawBank(Brush brush, SKPath edge, float size = 1, SKPoint? lane = null)
    {
        using var foot = Roll(thickness: 22, swing: .2f);
        using var bank = Roll(thickness: 19, swing: .2f);
        using var crest = Roll(thickness: 7, swing: .6f);
        brush.At(4, 8 * size, 0, 1, () => brush.Soft(foot, GroundSnow.InPark.Shade.Opacity(.75f), blur: 6));
        brush.Soft(bank, Hex("DBE6F4"), blur: 4);
        brush.At(-2, -6 * size, 0, 1, () => brush.Soft(crest, Hex("F6F9FD"), blur: 5 * size));
        Brush.Along(edge, 90, (x, y, _) =>
        {
            if (!IsInMouth(lane, x, y) && brush.Between(0, 1) < .14f)
                DrawOnBank(brush, x + brush.Between(-8, 8), y - brush.Between(0, 8));
        });

        // Its width changes slowly with the place, so that two pictures of the same bank fit together.
        SKPath Roll(float thickness, float swing) => Paths.Build(path => Brush.Along(edge, 9, (x, y, _) =>
        {
            if (IsInMouth(lane, x, y))
                return;
            var half = size * thickness * (1 + swing * MathF.Sin(x * .013f + y * .009f) + swing * .7f * MathF.Sin(x * .031f - y * .043f));
            if (half > 0)
                path.AddOval(new(x - half, y - half * Grid.Flatness, x + half, y + half * Grid.Flatness));
        }));
    }

    /// <summary>A stone of the kerb or withered grass that looks out of the snow here and there.</summary>
    private static void DrawOnBank(Brush brush, float x, float y)
    {
        if (brush.Between(0, 1) < .6f)
        {
            var size = brush.Between(9, 14);
            brush.Oval(x + 3, y + size * .45f, size * 1.2f, size * .55f, GroundSnow.Edge.Opacity(.55f));
            brush.Fill(Paths.Blob(x - size, y + size * .4f, x - size * .75f, y - size * .5f, x, y - size * .85f, x + size * .8f, y - size * .45f,
                x + size, y + size * .4f, x, y + size * .62f), Hex("D9D2D8"), Hex("AFAAC0"));
            brush.Fill(Paths.Blob(x - size * .85f, y - size * .2f, x - size * .5f, y - size * .8f, x, y - size * .98f, x + size * .6f, y - size * .75f,
                x + size * .85f, y - size * .25f, x + size * .2f, y - size * .38f, x - size * .3f, y - size * .2f), GroundSnow.Snow);
            return;
        }
        for (var blade = -1; blade <= 1; blade++)
            brush.Stroke(GroundSnow.Withered, 2.6f, x + blade * 4, y, x + blade * 8, y - brush.Between(11, 17));
    }

    private static void DrawWinterProps(SKCanvas canvas, LotProp[] props, float scale, bool hasShadows = true)
    {
        var recordings = props.DistinctBy(prop => prop.Name).ToDictionary(prop => prop.Name, prop => new Recording(prop.Item.InWinter));
        using (var blue = SKColorFilter.CreateBlendMode(Hex("4A6CC4"), SKBlendMode.SrcIn))
        using (var shade = new SKPaint { ColorFilter = blue })
        {
            canvas.SaveLayer(shade);
            foreach (var prop in hasShadows ? props : [])
                At(canvas, prop, () => recordings[prop.Name].DrawShadow(canvas));
            canvas.Restore();
        }
        using var frost = new SKPaint();
        var covers = props.DistinctBy(prop => prop.Name).ToDictionary(prop => prop.Name, prop => ItemSnow.Of(prop.Item.InWinter, scale * .5f));
        DrawBodies(canvas, props, (target, prop) =>
        {
            frost.ColorFilter = Frost.Of(prop.Item.Frost);

            // The filter is slow, also where nothing is drawn. Moving parts may reach beyond the body.
            var reach = prop.Item.Frames.Count > 0 ? prop.Item.Bounds : SKRect.Inflate(covers[prop.Name].Place, 4, 4);
            target.SaveLayer(reach, frost);
            recordings[prop.Name].DrawBody(target);
            recordings[prop.Name].DrawFrame(target, 0);
            target.Restore();
            if (!prop.Item.Freezes && !prop.Item.Flat && prop.Item.HasSnow != false)
                covers[prop.Name].Draw(target);
        });
        foreach (var each in recordings.Values.Concat<IDisposable>(covers.Values))
            each.Dispose();
    }
}
