/*
 * Paints a windmill, a farm with its yard, a pasture and a lake, each as an item that pairs a
 * footprint in cells with a lambda drawing on the Iso it is handed. Within a lambda the order of
 * calls decides what covers what, so parts go from back to front. The windmill, farm and lake read
 * the season from the Iso while they draw, so one item serves summer and winter. Houses, rails,
 * sails and the island have helpers, which keep no state between calls.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Buildings and animals of the country beyond the gardens, and the lake there. They can be told apart from far away.</summary>
public static class Farmland
{
    private static readonly SKColor Plaster = Hex("FBF0DC");
    private static readonly SKColor Tiles = Hex("DE8268");
    private static readonly SKColor Barn = Hex("CB6A5C");

    public static readonly Item Windmill = new(6, 6, iso =>
    {
        iso.Drum(3, 3, 2.2f, 0, .45f, Wilds.Rock);
        // Each part starts a little below the top of the last, so that no gap shows: the tower
        // ends at .45 + 5.2 = 5.65, the ring spans 5.6 to 5.82 and the roof starts at 5.8.
        iso.Drum(3, 3, 1.75f, .45f, 5.2f, iso.IsWinter ? White : Plaster, taper: .66f);
        iso.Drum(3, 3, 1.34f, 5.6f, .22f, DarkWood);
        iso.Cone(3, 3, 1.42f, 5.8f, 1.7f, Snowy(iso, Tiles));
        iso.At((4.2f, 4.2f, .45f), () =>
        {
            iso.Panel(-20, -66, 40, 68, 18, DarkWood, 1.4f);
            foreach (var y in new[] { -128, -196 })
                iso.Panel(-12, y, 24, 32, 10, iso.IsWinter ? Hex("FFD98A") : Hex("8FB9CF"), 1.4f);
        });
        // Last, because the sails turn in front of both tower and roof.
        iso.At((4, 4, 5.7f), () => Sails(iso), turn: 20);
    });

    public static readonly Item Farm = new(14, 11, iso =>
    {
        House(iso, (1, 1, 6.4f, 4.6f), 2.9f, 2.4f, Barn, Hex("8E6A62"));
        // The front wall of the barn lies at y = 1 + 4.6 = 5.6; whoever moves or resizes the house
        // must move this plane, too. The same holds for the smaller house, at 5.2 + 4.2 = 9.4.
        iso.OnLeft(2.6f, 5.6f, 0, 3, () =>
        {
            iso.Panel(-2, -180, 164, 182, 4, Cream, 0);
            iso.Rect(8, -170, 144, 172, 2, Barn.Shade(.35f));
            iso.Stroke(Cream, 9, 8, -170, 152, 0);
            iso.Stroke(Cream, 9, 152, -170, 8, 0);
        });
        iso.Drum(9.4f, 2.2f, 1.15f, 0, 4.6f, Hex("D8DDE0"));
        iso.Ball(9.4f, 2.2f, 4.6f, 1.12f, Snowy(iso, Hex("A9C6D2")), squash: .8f);
        House(iso, (9.6f, 5.2f, 3.4f, 4.2f), 2, 1.7f, Plaster, Tiles);
        iso.OnLeft(9.6f, 9.4f, 0, 3.4f, () =>
        {
            iso.Panel(76, -98, 44, 98, 4, Hex("5E9C8C"), 0);
            iso.Panel(18, -94, 38, 44, 4, iso.IsWinter ? Hex("FFD98A") : Hex("9CC4D6"), 1.4f);
            iso.Panel(138, -94, 38, 44, 4, iso.IsWinter ? Hex("FFD98A") : Hex("9CC4D6"), 1.4f);
        });
        foreach (var (x, y) in new[] { (2, 8.2f), (3.7f, 8.6f), (2.7f, 9.7f) })
            iso.Drum(x, y, .72f, 0, 1, Hex("EFCB74"));
    });

    /// <summary>The trodden ground before the farm.</summary>
    public static readonly Item FarmYard = new(12, 9, iso => iso.Lying(6, 4.5f, 0, () =>
        iso.Soft(Paths.Oval(0, 0, 520, 340), Hex("E3CB96").Opacity(.8f), 16)), Flat: true);

    /// <summary>Sheep in a meadow behind a fence of rails.</summary>
    public static readonly Item Pasture = new(15, 12, iso =>
    {
        const float near = .3f, right = 14.5f, front = 11.5f;
        // The two rear runs come before the sheep and the two front ones after them, so that the
        // animals stand inside the fence.
        Rails(iso, (near, near), (right, near));
        Rails(iso, (near, near), (near, front));
        foreach (var (x, y, turn) in new[]
            { (4f, 3f, 1), (9.4f, 2.6f, -1), (6.6f, 5.2f, 1), (11.6f, 5.6f, 1), (3.4f, 7.2f, -1), (8.8f, 8.6f, -1), (5.8f, 9.6f, 1) })
        {
            iso.Cast(Foot.Circle(x, y, .5f).At(0));
            var at = iso.Point(x, y);
            // The turn is the sign of the horizontal scale only: -1 mirrors a sheep, so that it
            // faces the other way.
            iso.At(at.X, at.Y, 0, 1.15f * turn, 1.15f, () => BenchHill.Sheep.Draw(new(iso.Canvas)));
        }
        Rails(iso, (right, near), (right, front));
        Rails(iso, (near, front), (right, front));
    });

    /// <summary>Without a wall around it, with an island.</summary>
    public static readonly Item Lake = new(20, 17, iso => iso.At((10, 8.5f, 0), () =>
    {
        var brush = new Brush(iso.Canvas, seed: 5);
        using var shore = Paths.Blob(
            -660, 30, -560, -150, -330, -190, -170, -300, 90, -310, 250, -220, 470, -190, 640, -40, 560, 120, 330, 150, 190, 280, -60, 330,
            -240, 240, -480, 190);
        var (bank, deep, water) = iso.IsWinter
            ? (GroundSnow.InPark.Snow.Shade(.1f), Hex("A9CFE6"), Hex("D5EBF7"))
            : (Hex("E2D6A0"), Waters.Lake.Shade(.24f), Waters.Lake);
        // Both lines are centred on the shore and the fill then covers their inner halves, so 20
        // of the bank and 38 of the paler rim remain outside.
        brush.Line(shore, (iso.IsWinter ? GroundSnow.InPark.Snow : Growth.Sunny).Opacity(.35f), 76);
        brush.Line(shore, bank, 40);
        brush.Fill(shore, deep);
        brush.Inside(shore, () =>
        {
            // Shifted down by 12 and clipped to the shore, the lighter water leaves a strip of the
            // deep tone along the upper edge.
            brush.At(4, 12, 0, 1, () => brush.Fill(shore, water));
            brush.Wash(60, 60, 420, 170, White, iso.IsWinter ? .4f : .2f);
            brush.Scatter(0, 0, 560, 260, 46, (x, y) => brush.Dab(x, y, 0, brush.Between(30, 80), White.Opacity(.55f), .07f));
        });
        DrawIsland(brush, iso.IsWinter);
        if (!iso.IsWinter)
        {
            foreach (var (x, y) in new[] { (240f, 60f), (300, 84), (352, 66) })
                brush.Oval(x, y, 15, 10, White);
        }
        foreach (var (x, y) in new[] { (-600f, 70f), (-560, 104), (470, -170), (520, -140), (180, 270), (-220, -270) })
            iso.At(x, y, 0, 1, () => Waters.Reeds(iso));
    }), Flat: true);

    private static void DrawIsland(Brush brush, bool isWinter)
    {
        brush.Oval(-120, 80, 150, 62, isWinter ? GroundSnow.Edge : Hex("E2D6A0"));
        // Smaller and 10 higher than the oval below it: the rim is 20 wide in front, 14 at the
        // sides and nothing at the back.
        brush.Oval(-120, 70, 136, 52, isWinter ? GroundSnow.InPark.Snow : Hex("93CB72"));
    }

    /// <summary>Its ridge runs along x. Walls and roof are given by their heights.</summary>
    private static void House(Iso iso, (float X, float Y, float Width, float Depth) foot, float wall, float roof, SKColor paint, SKColor tiles)
    {
        const float eaves = .35f;
        var (x, y, width, depth) = foot;
        var right = x + width;
        var front = y + depth;
        var ridge = y + depth / 2;
        iso.Box(x, y, width, depth, 0, wall, paint, round: .02f);
        iso.Face(paint, (right, y, wall), (right, front, wall), (right, ridge, wall + roof));
        // How far the roof sinks over the width of the eaves, so that they continue its slope: for
        // the barn, 2.4 * .35 * 2 / 4.6 is about .37, and its lower edge lies at 2.53.
        var drop = roof * eaves * 2 / depth;
        // Only after the gable, which keeps the colour of the walls in winter.
        tiles = Snowy(iso, tiles);
        iso.Face(tiles, (x - eaves, y - eaves, wall - drop), (right + eaves, y - eaves, wall - drop),
            (right + eaves, ridge, wall + roof), (x - eaves, ridge, wall + roof));
        iso.Face(tiles, (x - eaves, front + eaves, wall - drop), (right + eaves, front + eaves, wall - drop),
            (right + eaves, ridge, wall + roof), (x - eaves, ridge, wall + roof));
    }

    private static SKColor Snowy(Iso iso, SKColor roof) => iso.IsWinter ? Hex("EEF2FC") : roof;

    private static void Sails(Pen pen)
    {
        for (var i = 0; i < 4; i++)
        {
            pen.At(0, 0, i * 90, 1, () =>
            {
                pen.Panel(6, -212, 46, 168, 4, White, 1.4f);
                // Five ribs, from -190 to -78; the spar and then the hub cover their inner ends
                // and the crossing.
                for (var y = -190; y < -50; y += 28)
                    pen.Stroke(Hex("CDBBA6"), 4, 8, y, 50, y);
                pen.Stroke(DarkWood, 11, 0, 0, 0, -216);
            });
        }
        pen.Oval(0, 0, 15, 15, DarkWood.Shade(.3f));
    }

    private static void Rails(Iso iso, (float X, float Y) from, (float X, float Y) to)
    {
        var color = Hex("D6B48A");
        foreach (var z in new[] { .45f, .85f })
            iso.Bar((from.X, from.Y, z), (to.X, to.Y, z), .13f, color);
        // The sum equals the length only because a run follows one axis. It must be at least 2.4
        // long, as the number of gaps is a divisor below.
        var length = MathF.Abs(to.X - from.X) + MathF.Abs(to.Y - from.Y);
        // Rounded down, so that gaps stretch rather than shrink: 14.2 / 2.4 gives 5 gaps of 2.84
        // and, with both ends, 6 posts.
        var posts = (int)(length / 2.4f);
        for (var i = 0; i <= posts; i++)
        {
            var (x, y) = (from.X + (to.X - from.X) * i / posts, from.Y + (to.Y - from.Y) * i / posts);
            iso.Bar((x, y, 0), (x, y, 1.1f), .2f, color);
        }
    }
}
