/*
 * Draws sofas and benches from back to front, with seats at heights matched to their cushions or
 * planks. Parts that must overlap the friends, such as the right arm or a table, are painted by
 * Front. The upholstered sofas share one builder, which takes colours and a lambda for the
 * trimming. Two and SittingAndLying supply the places for most of the benches and sofas, so a
 * change there moves friends on several pieces.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Sofas and benches, on which friends sit side by side.</summary>
public static class Sofas
{
    private static readonly SKColor Rattan = Hex("DDA468");

    /// <summary>Park bench with iron legs.</summary>
    public static readonly Item Park = new(4, 2, iso =>
    {
        IronLegs(iso, .4f);
        IronLegs(iso, 3.6f);
        // Slats start at .82, 1.12 and 1.42. Being .24 high, they leave gaps of .06 through which
        // the background shows.
        for (var i = 0; i < 3; i++)
            iso.Box(.1f, .4f, 3.8f, .1f, .82f + .3f * i, .24f, Wood.Shade(.05f * i), round: .03f);
        // The planks end at .5 + .1 = .6, while the friends sit at .57, so they sink in a little
        // and do not seem to float.
        iso.Planks(.1f, .55f, 3.8f, 1.05f, .5f, .1f, Wood, count: 4);
    })
    { Seats = Two(.57f) };

    /// <summary>White, with a heart sawn out of its back and roses at its side.</summary>
    public static readonly Item Romantic = new(4, 2, iso =>
    {
        iso.Legs(.3f, .5f, 3.4f, 1, .5f, .15f, White);
        using var back = Paths.Build(path =>
        {
            // With the even-odd rule, shapes inside the outline become holes whichever way they
            // are wound. Thus the heart and both circles are cut out of the back.
            path.FillType = SKPathFillType.EvenOdd;
            path.AddPath(Paths.Poly(
                26, -190, 78, -190, -18, -150, -42, -80, -42, -30, -76, 30, -76, 80, -42, 150, -42, 190, -18, 190, 78));
            path.AddPath(Motifs.HeartPath);
            path.AddCircle(-115, 18, 17);
            path.AddCircle(115, 18, 17);
        });
        // The path is centred on x 2 and spans -190 to 190, a width of 3.8. Its lower edge at 1.35
        // - .78 = .57 disappears behind the planks, which end at .6.
        iso.Board(2, .42f, 1.35f, .13f, back, White);
        // The face starts at x 0, so moving by 200 brings the heart to x 2, exactly over the hole
        // in the board.
        iso.OnLeft(0, .42f, 1.35f, 4, () => iso.At(200, 0, 0, 1, () => iso.KeepSnowOff(Motifs.HeartPath)));
        iso.Planks(.12f, .5f, 3.76f, 1.15f, .48f, .12f, Hex("FFC3CF"), count: 3);
        foreach (var (x, z) in new[] { (.25f, 1.5f), (.45f, 1.7f), (.2f, 1.25f) })
            iso.At((x, .45f, z), () => Flowers.Blossom(iso, 0, 0, 9, Rose));
    })
    { Seats = Two(.57f) };

    public static readonly Item Stone = new(4, 2, iso =>
    {
        var stone = Hex("F1DFCB");
        iso.Box(.45f, .5f, .6f, 1, 0, .5f, stone.Shade(.1f), round: .15f);
        iso.Box(2.95f, .5f, .6f, 1, 0, .5f, stone.Shade(.1f), round: .15f);
        // Overlaps the feet by .02 and ends at .74. The seats at .71 are again .03 lower.
        iso.Box(.1f, .3f, 3.8f, 1.4f, .48f, .26f, stone, round: .25f);
        iso.OnTop(.1f, .3f, .74f, 3.8f, () =>
        {
            // A dark line and a light copy moved by 2 and 3 units look like a groove. The margin
            // is 18 on opposite sides: 380 - 18 - 344 = 18 and 140 - 18 - 104 = 18.
            iso.Line(Paths.Rect(18, 18, 344, 104, 16), stone.Shade(.35f), 4);
            iso.Line(Paths.Rect(20, 21, 344, 104, 16), White.Opacity(.7f), 2.4f);
        });
        foreach (var (x, y, size) in new[]
        {
            (.4f, 1.62f, .2f), (.75f, 1.7f, .14f), (3.6f, .45f, .18f), (3.45f, 1.2f, .1f),
        })
        {
            // The centre at .72 lies just below the surface at .74, so the flattened ball shows as
            // a low cushion of moss.
            iso.Ball(x, y, .72f, size, Grass, squash: .45f);
        }
        foreach (var x in new[] { .3f, 1.5f, 3.7f })
        {
            iso.At((x, 1.75f, 0), () =>
            {
                iso.Stroke(Leaf, 3, -7, -8, -2, 0, 0, -13, 3, 0, 8, -9);
                Flowers.Blossom(iso, 7, -9, 4.5f, Rose);
            });
        }
    })
    { Seats = Two(.71f) };

    /// <summary>
    /// The pillow is trimming, painted after the seat cushions but before the right arm in Front.
    /// At x 3.05 it is thus tucked behind the arm, which starts at 3.35.
    /// </summary>
    public static readonly Item Yellow = Sofa(Hex("FFCF55"), Hex("FFE68C"), iso =>
        iso.At((3.05f, .72f, 1.02f), () => Cushion(iso, White, () => Toppings.Star(iso, Coral)), turn: 8, scale: .9f));

    /// <summary>Trimmed with the fur of Santa's coat.</summary>
    public static readonly Item Christmas = Sofa(Hex("E8555C"), Hex("F2777A"), iso =>
    {
        // Sits over the upper edge of the back, which ends at .18 + 1.45 = 1.63, and sticks out
        // .05 at both ends.
        iso.Prism(Foot.Rect(.05f, .05f, 3.9f, .75f, .3f), 1.5f, .2f, White, taper: .95f, soft: .3f);
        iso.At(
            (2, .95f, 1.2f),
            () => Cushion(iso, Leaf, () => iso.At(0, 0, 0, .26f, () => Motifs.Snowflake(iso, White))), turn: 8);
    }, fur: true);

    public static readonly Item Patio = new(4, 2, iso =>
    {
        Wicker.Box(iso, .1f, .1f, 3.8f, .4f, .1f, 1.35f, Rattan);
        Wicker.Box(iso, .1f, .3f, .4f, 1.6f, .1f, .85f, Rattan);
        Wicker.Box(iso, .4f, .4f, 3.2f, 1.5f, .1f, .38f, Rattan);
        // Cushions of 1.46 starting at .52 and 2.02 leave a gap of .04 between them and end at
        // 3.48, just before the right arm at 3.5.
        foreach (var x in new[] { .52f, 2.02f })
        {
            iso.Cushion(x, .48f, 1.46f, .4f, .5f, .85f, White, round: .2f);
            iso.Cushion(x, .75f, 1.46f, 1.15f, .47f, .26f, White);
        }
        iso.At(
            (.95f, 1, 1.05f), () => Cushion(iso, Mint, () => iso.At(0, 0, 0, .24f, () => Motifs.Leaf(iso, Pine))),
            turn: -14);
    })
    {
        // The near arm has to cover the friend beside it, so it is not painted with the rest.
        Front = iso => Wicker.Box(iso, 3.5f, .3f, .4f, 1.6f, .1f, .85f, Rattan),
        Seats = SittingAndLying(.75f),
    };

    /// <summary>A nest for two under half a roof.</summary>
    public static readonly Item PatioBed = new(4, 4, iso =>
    {
        iso.Drum(2, 2, 1.88f, .05f, .5f, Rattan);
        Wicker.Around(iso, 2, 2, 1.9f, .05f, .5f, Rattan);
        // Comes before the mattress, which then covers the hood's lower edge.
        Hood(iso);
        iso.Prism(Foot.Circle(2, 2, 1.8f), .55f, .28f, White, taper: .95f, soft: .4f);
        foreach (var (x, y, color) in new[] { (1.1f, 1.95f, Sky), (1.95f, 1.1f, Sky), (1.45f, 1.45f, Sun) })
        {
            // The turn follows from the place: (1.1 - 1.95) * 14 is about -12 degrees, the
            // mirrored cushion gets +12, and the middle one stays straight.
            iso.At(
                (x, y, 1.15f), () => Cushion(iso, color, () => iso.Oval(0, 0, 4, 4, White)), turn: (x - y) * 14,
                scale: 1.15f);
        }
    })
    { Seats = [Seat.Soft((3.08f, 1.83f, .85f)), Seat.Soft((1.92f, 3.02f, .85f), Pose.Curl)] };

    /// <summary>For a picnic: the guests on the far bench look over the table.</summary>
    public static readonly Item Picnic = new(4, 4, iso => iso.Planks(.1f, .15f, 3.8f, .75f, .5f, .1f, Wood, count: 2))
    {
        Front = iso =>
        {
            // Only the far bench is painted before the friends. The table comes afterwards and
            // hides their laps. The legs lean inward from .5 and 3.5 to 1.6 and 2.4, and a bar at
            // .45 runs under both benches.
            foreach (var x in new[] { .6f, 3.4f })
            {
                iso.Bar((x, .5f, 0), (x, 1.6f, 1.1f), .13f, DarkWood);
                iso.Bar((x, 3.5f, 0), (x, 2.4f, 1.1f), .13f, DarkWood);
                iso.Bar((x, .5f, .45f), (x, 3.5f, .45f), .13f, DarkWood);
            }
            iso.Planks(.05f, 1.15f, 3.9f, 1.7f, 1.1f, .1f, Wood, count: 4);
            // The tabletop spans y 1.15 to 2.85. The cloth goes .02 beyond it on both sides, so
            // that its ends can hang free of the wood.
            iso.Cloth(
                (1.4f, 1.13f, 1.22f), (2.6f, 1.13f, 1.22f), (2.6f, 2.87f, 1.22f), (1.4f, 2.87f, 1.22f), 0, 5, .2f,
                Coral, White);
            iso.Drum(2, 1.9f, .38f, 1.22f, .06f, White);
            iso.Drum(2, 1.9f, .28f, 1.28f, .16f, Hex("F5C27A"));
            iso.Ball(2, 1.9f, 1.48f, .1f, Red);
            // The cups stand at 1.2, on bare wood, because the cloth covers only x 1.4 to 2.6. The
            // plate stands on the cloth at 1.22.
            iso.Drum(.8f, 2.2f, .14f, 1.2f, .28f, Sky, taper: 1.15f);
            iso.Drum(3.2f, 1.7f, .14f, 1.2f, .28f, Mint, taper: 1.15f);
            iso.Planks(.1f, 3.1f, 3.8f, .75f, .5f, .1f, Wood, count: 2);
        },
        Seats = [new((.9f, .65f, .57f), LooksRight: true), new((3.15f, .65f, .57f))],
    };

    /// <summary>The bench of a beach bar.</summary>
    public static readonly Item Shaded = new(4, 3, iso =>
    {
        iso.Drum(2, .5f, .42f, 0, .2f, Hex("E6D9D2"));
        iso.Bar((2, .5f, .1f), (2, .5f, 4.4f), .1f, White);
        iso.Legs(.35f, 1.35f, 3.3f, 1, .5f, .15f, White);
        foreach (var x in new[] { .4f, 3.6f })
            iso.Bar((x, 1.25f, .5f), (x, 1.1f, 1.6f), .12f, White);
        iso.Box(.1f, 1.1f, 3.8f, .1f, .85f, .26f, Mint, round: .04f);
        iso.Box(.1f, 1.05f, 3.8f, .1f, 1.22f, .26f, White, round: .04f);
        iso.Planks(.1f, 1.2f, 3.8f, 1.3f, .48f, .12f, Mint, count: 4);
    })
    {
        // The parasol is above the friends and so comes last. It starts at 4, and the pole reaches
        // 4.4 to end inside it.
        Front = iso => iso.Canopy(2, .5f, 4, 1.75f, .8f, segments: 10, hem: .2f, Mint, White),
        Seats = [new((1, 2, .57f), LooksRight: true), new((3.05f, 2, .57f))],
    };

    private static Item Sofa(SKColor color, SKColor seat, Action<Iso> trim, bool fur = false) => new(4, 2, iso =>
    {
        // The order matters: back, left arm, base, cushions and trimming, then the right arm in
        // Front. The cushions overlap the left arm by .03, and the right arm overlaps them by .02,
        // so no gaps appear.
        iso.Legs(.3f, .3f, 3.4f, 1.4f, .2f, .13f, DarkWood);
        iso.Prism(Foot.Rect(.1f, .1f, 3.8f, .65f, .2f), .18f, 1.45f, color, taper: .97f, soft: .25f);
        Arm(iso, .1f, color, fur);
        iso.Box(.4f, .7f, 3.2f, 1.15f, .18f, .35f, color.Shade(.12f), round: .1f);
        iso.Cushion(.62f, .7f, 1.37f, 1.22f, .5f, .24f, seat);
        iso.Cushion(2, .7f, 1.37f, 1.22f, .5f, .24f, seat);
        trim(iso);
    })
    {
        Front = iso => Arm(iso, 3.35f, color, fur),
        Seats = SittingAndLying(.74f),
    };

    /// <summary>
    /// Both arms come from here, so they differ only in x. The fur exceeds the arm by .04 on its
    /// four sides and spans 1 to 1.2, enclosing the arm's end at 1.1.
    /// </summary>
    private static void Arm(Iso iso, float x, SKColor color, bool fur)
    {
        iso.Prism(Foot.Rect(x, .3f, .55f, 1.6f, .2f), .18f, .92f, color, taper: .97f, soft: .25f);
        if (fur)
            iso.Prism(Foot.Rect(x - .04f, .26f, .63f, 1.68f, .25f), 1, .2f, White, taper: .94f, soft: .25f);
    }

    /// <summary>
    /// The print is painted over the cushion around the same centre. It has to fit within about 38
    /// by 34 units, so callers scale their motifs down.
    /// </summary>
    private static void Cushion(Pen pen, SKColor color, Action print)
    {
        pen.Shape(Paths.Poly(8, -19, -17, 19, -17, 21, 18, -21, 18), color, 1);
        print();
    }

    /// <summary>
    /// The rear post goes up to 1.7 to carry the back. The front one stops at .5 under the planks,
    /// and a separate piece links it to the armrest at .9.
    /// </summary>
    private static void IronLegs(Iso iso, float x)
    {
        iso.Bar((x, .45f, 0), (x, .4f, 1.7f), .11f, Pine);
        iso.Bar((x, 1.45f, 0), (x, 1.45f, .5f), .11f, Pine);
        iso.Bar((x, .45f, .9f), (x, 1.5f, .9f), .11f, Pine);
        iso.Bar((x, 1.5f, .9f), (x, 1.45f, .5f), .11f, Pine);
    }

    /// <summary>The inside of half a dome, striped from its top.</summary>
    private static void Hood(Iso iso)
    {
        iso.Cast(Foot.Circle(1.6f, 1.6f, 1.3f).At(1.6f));
        iso.At((1.8f, 1.8f, .6f), () =>
        {
            using var hood = Paths.Blob(-106, 14, -102, -44, -62, -102, 0, -124, 62, -102, 102, -44, 106, 14, 0, 30);
            iso.Shape(hood, Mint);
            iso.Inside(hood, () =>
            {
                // Gives -88, -44, 0, 44 and 88: five stripes 22 wide at the bottom with equal
                // gaps. They all start from one point just above the dome and curve outward, which
                // makes it look round.
                for (var x = -88; x < 100; x += 44)
                {
                    using var stripe = Paths.Build(path =>
                    {
                        path.MoveTo(0, -126);
                        path.QuadTo(x - 11, -96, x - 11, 30);
                        path.LineTo(x + 11, 30);
                        path.QuadTo(x + 11, -96, 0, -126);
                    });
                    iso.Fill(stripe, White, White.Shade(.2f));
                }
            });
            // The edge is drawn last, to cover the ends of the clipped stripes.
            iso.Line(hood, Wood, 5);
        });
    }

    /// <summary>The one further back turns to its neighbour.</summary>
    private static IReadOnlyList<Seat> Two(float height) =>
        [new((.85f, 1.3f, height), Pose.Chat, LooksRight: true), new((3.2f, 1.35f, height))];

    /// <summary>One sits, and one lies along the cushion.</summary>
    private static IReadOnlyList<Seat> SittingAndLying(float height) =>
        [Seat.Soft((1.05f, 1.2f, height), looksRight: true), Seat.Soft((2.85f, 1.4f, height), Pose.Loaf, turn: 8)];
}
