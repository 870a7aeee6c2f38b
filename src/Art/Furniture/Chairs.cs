/*
 * Builds the seats for one guest, each as an item whose callback stacks its parts mostly from the
 * floor up. Parts on the guest's near side go into Front, so that they cover the guest. A part's z
 * plus its height tells where the next one belongs, and the height in Seats follows the top of the
 * seat, so a change low down has to be carried upwards. BarStool, VintageStool and VintageChair
 * make families from colours and a delegate; CurvedLegs, Cross and the pole helpers paint the
 * pieces that repeat.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Chairs and stools for one.</summary>
public static class Chairs
{
    /// <summary>
    /// Must stay above YellowBarStool, which passes its value on while the static fields are set in
    /// the order of the text; further down it would still be the default, transparent colour.
    /// </summary>
    private static readonly SKColor Lemon = Hex("FFDE62");

    public static readonly Item GreenBarStool = BarStool(Leaf, iso => iso.Lying(.5f, .5f, 1.62f, () =>
        iso.At(0, 0, 20, .7f, () => Motifs.Leaf(iso, White))));

    /// <summary>With a low back.</summary>
    public static readonly Item YellowBarStool = BarStool(Lemon, iso =>
    {
        iso.Bar((.2f, .16f, 1.5f), (.2f, .12f, 2.05f), .09f, White);
        iso.Bar((.8f, .16f, 1.5f), (.8f, .12f, 2.05f), .09f, White);
        iso.Board(.5f, .16f, 2, .1f, Paths.Rect(-50, -20, 100, 40, 18), Lemon);
    });

    /// <summary>A milking stool with visible tree rings.</summary>
    public static readonly Item Wooden = new(2, 2, iso =>
    {
        // Each foot stands a quarter further from the middle than the top of its leg, which splays
        // the legs: x .55 gives .44 at the floor, x 1.55 gives 1.69.
        foreach (var (x, y) in new[] { (.55f, .55f), (1.55f, .7f), (.7f, 1.55f), (1.4f, 1.4f) })
            iso.Bar((x + (x - 1) * .25f, y + (y - 1) * .25f, 0), (x, y, .6f), .17f, DarkWood);
        iso.Drum(1, 1, .86f, .5f, .26f, Wood);
        iso.Lying(1, 1, .76f, () =>
        {
            // Drawn at 100 to the unit. The smaller the ring, the further right its centre: 68
            // gives about 0 and 12 gives 3.3, so the core lies off the middle.
            foreach (var radius in new[] { 68, 49, 30, 12 })
                iso.Line(Paths.Oval(4 - radius * .06f, 0, radius, radius * .97f), DarkWood.Opacity(.55f), 5);
            iso.Stroke(DarkWood.Opacity(.6f), 5, 20, 10, 84, 22);
        });
    })
    { Seats = OnStool };

    /// <summary>Slim in the middle, of crossed canes.</summary>
    public static readonly Item Rattan = new(2, 2, iso =>
    {
        var cane = Hex("EDBB78");
        iso.Drum(1, 1, .82f, 0, .46f, cane, taper: .74f);
        iso.Drum(1, 1, .61f, .46f, .24f, cane, taper: 1.34f);
        // The step of 19 must equal the turn in Cross, so that each cane ends where a neighbour's
        // begins on the next ring. The range overshoots the visible half on both sides, and OnRing
        // pulls the surplus back to its edges.
        for (var angle = -60f; angle < 150; angle += 19)
        {
            Cross(iso, angle, (.82f, 0), (.61f, .46f));
            Cross(iso, angle, (.61f, .46f), (.82f, .7f));
        }
        iso.Drum(1, 1, .64f, .42f, .07f, DarkWood);
        iso.Drum(1, 1, .84f, .66f, .07f, DarkWood);
        iso.Prism(Foot.Circle(1, 1, .8f), .73f, .15f, White, taper: .94f, soft: .25f);
        iso.Lying(1, 1, .88f, () => iso.At(0, 0, 25, .95f, () => Motifs.Leaf(iso, Pine)));
    })
    { Seats = OnCushion(.88f) };

    /// <summary>Low and long, with tassels.</summary>
    public static readonly Item FootRest = new(2, 2, iso =>
    {
        iso.Legs(.3f, .5f, 1.4f, 1, .3f, .13f, Wood);
        iso.Prism(Foot.Rect(.12f, .32f, 1.76f, 1.36f, .3f), .22f, .34f, Coral, taper: .97f, soft: .3f);
        // Three columns by two rows: i % 3 picks x and the whole-number i / 3 picks y, so i = 4
        // lands at (1, 1.25). The z of .57 is just over the cushion's top, .22 + .34.
        for (var i = 0; i < 6; i++)
            iso.At((.56f + i % 3 * .44f, .75f + i / 3 * .5f, .57f), () => iso.Oval(0, 0, 3.5f, 2.4f, White));
        for (var i = 0; i < 9; i++)
            iso.Bar((.28f + i * .18f, 1.68f, .3f), (.28f + i * .18f, 1.7f, .16f), .06f, Sun);
    })
    { Seats = OnCushion(.56f) };

    /// <summary>Cloth between crossed poles, with a place for the cup.</summary>
    public static readonly Item RedCamping = new(2, 2, iso =>
    {
        CrossedPoles(iso);
        iso.Cloth((.25f, .3f, 2.1f), (1.75f, .3f, 2.1f), (1.75f, .5f, .75f), (.25f, .5f, .75f), .05f, 1, 0, Red);
        // The back slopes from y .3 at z 2.1 to y .5 at z .75, which puts it at about .39 where
        // the star sits, so the star's plane stands at .38.
        iso.OnLeft(0, .38f, 1.5f, 2, () => iso.At(100, 0, 0, .62f, () => Motifs.Star(iso, White)));
        iso.Cloth((.25f, .5f, .75f), (1.75f, .5f, .75f), (1.75f, 1.75f, .85f), (.25f, 1.75f, .85f), .08f, 1, .1f, Red);
        Armrest(iso, .25f);
    })
    {
        Front = iso =>
        {
            Armrest(iso, 1.75f);
            iso.Drum(1.78f, 1.6f, .17f, 1.2f, .3f, White, taper: 1.1f);
            iso.Drum(1.78f, 1.6f, .14f, 1.49f, .02f, Choco);
        },
        Seats = OnStool,
    };

    /// <summary>Round as the moon.</summary>
    public static readonly Item YellowCamping = new(2, 2, iso =>
    {
        foreach (var (from, to) in new[] { (.3f, 1.6f), (1.7f, .4f) })
        {
            iso.Bar((from, .4f, 0), (to, 1.5f, .7f), .1f, Wood);
            iso.Bar((from, 1.7f, 0), (to, .5f, .7f), .1f, Wood);
        }
        iso.Board(1, .5f, 1.35f, .18f, Paths.Oval(0, 0, 98, 88), Lemon);
        iso.Board(1, .53f, 1.35f, .04f, Paths.Oval(0, 0, 82, 72), Hex("FFF0A8"));
        iso.Prism(Foot.Circle(1, 1.1f, .92f), .6f, .2f, Lemon, taper: 1.04f);
        iso.Prism(Foot.Circle(1, 1.1f, .84f), .8f, .1f, Hex("FFF0A8"), soft: .3f);
        iso.OnLeft(0, .57f, 2.25f, 2, () =>
        {
            foreach (var side in Paths.Sides)
            {
                iso.Stroke(Clay.Shade(.4f), 6, 100 + 18 * side, 58, 100 + 30 * side, 65, 100 + 42 * side, 58);
                iso.Oval(100 + 48 * side, 74, 10, 7, Rose.Opacity(.55f));
            }
            iso.Stroke(Clay.Shade(.4f), 5, 92, 74, 100, 79, 108, 74);
            iso.Oval(62, 34, 7, 6, Sun.Shade(.15f));
            iso.Oval(134, 28, 5, 4, Sun.Shade(.15f));
        });
    })
    { Seats = OnCushion(.9f) };

    public static readonly Item Rocking = new(2, 3, iso =>
    {
        // The near runner in Front repeats these points; change both, or the chair gets two
        // different runners.
        using var runner = Paths.Ribbon(13, 12, -26, 90, -4, 200, -6, 288, -34);
        iso.SideBoard(.35f, 0, 0, .12f, runner, DarkWood);
        foreach (var x in new[] { .3f, 1.7f })
        {
            iso.Bar((x, .9f, .1f), (x, .65f, 2.5f), .12f, Wood);
            iso.Bar((x, 2.15f, .1f), (x, 2.15f, 1.25f), .12f, Wood);
        }
        for (var i = 0; i < 6; i++)
            iso.Bar((.45f + i * .22f, .85f, .7f), (.45f + i * .22f, .66f, 2.25f), .09f, Wood);
        iso.Board(
            1, .7f, 2.3f, .12f, Paths.Blob(-86, 10, -80, -16, -40, -22, 0, -38, 40, -22, 80, -16, 86, 10, 0, 16), Wood);
        iso.Planks(.25f, .85f, 1.5f, 1.35f, .62f, .1f, Wood, 4, alongX: false);
        iso.Cushion(.35f, .9f, 1.3f, 1.25f, .72f, .22f, Mint);
        iso.Bar((.3f, .8f, 1.25f), (.3f, 2.25f, 1.25f), .14f, DarkWood);
    })
    {
        Front = iso =>
        {
            iso.Bar((1.7f, .8f, 1.25f), (1.7f, 2.25f, 1.25f), .14f, DarkWood);
            // The loop in the first callback has painted this post already. It comes again here to
            // stand in front of the guest.
            iso.Bar((1.7f, 2.15f, .1f), (1.7f, 2.15f, 1.25f), .12f, Wood);
            iso.SideBoard(1.77f, 0, 0, .12f, Paths.Ribbon(13, 12, -26, 90, -4, 200, -6, 288, -34), DarkWood);
        },
        Seats = [Seat.Soft((1, 1.75f, .94f))],
    };

    /// <summary>
    /// A property, so that the items above can read it while the static fields are being set; a
    /// field here would still be null.
    /// </summary>
    private static IReadOnlyList<Seat> OnStool => [new((1.12f, 1.2f, .78f))];

    /// <summary>One of a set with <see cref="VintageChair"/> and a table.</summary>
    public static Item VintageStool(SKColor velvet, SKColor wood, Action<Pen, SKColor> motif) => new(2, 2, iso =>
    {
        CurvedLegs(iso, wood, inset: .62f);
        iso.Drum(1, 1, .78f, .44f, .12f, wood);
        iso.Prism(Foot.Circle(1, 1, .76f), .56f, .26f, velvet, taper: .9f, soft: .35f);
        iso.Lying(1, 1, .82f, () =>
        {
            iso.Line(Paths.Oval(0, 0, 58, 58), White.Opacity(.9f), 5);
            iso.At(0, 0, 0, .72f, () => motif(iso, White));
        });
    })
    { Seats = OnCushion(.82f) };

    /// <summary>
    /// The item's callback holds on to back and uses it whenever it paints, so the caller must not
    /// dispose of it while the item is in use. Only the enlarged frame is made and disposed of
    /// here.
    /// </summary>
    public static Item VintageChair(SKColor velvet, SKColor wood, SKPath back, Action<Pen, SKColor> motif) => new(2, 2, iso =>
    {
        CurvedLegs(iso, wood, inset: .4f);
        iso.Bar((.55f, .35f, .5f), (.55f, .35f, 1.1f), .13f, wood);
        iso.Bar((1.45f, .35f, .5f), (1.45f, .35f, 1.1f), .13f, wood);
        using var frame = Paths.Scale(back, 1.2f);
        iso.Board(1, .42f, 1.65f, .14f, frame, wood);
        iso.Board(1, .47f, 1.65f, .06f, back, velvet);
        iso.OnLeft(0, .47f, 1.65f, 2, () => iso.At(100, 0, 0, .62f, () => motif(iso, White)));
        iso.Prism(Foot.Rect(.2f, .35f, 1.6f, 1.5f, .45f), .44f, .13f, wood);
        iso.Prism(Foot.Rect(.25f, .4f, 1.5f, 1.4f, .45f), .57f, .22f, velvet, taper: .94f, soft: .35f);
    })
    { Seats = OnCushion(.79f) };

    /// <summary>
    /// For items 2 by 2, as the opposite legs are placed at 2 - inset. The bend follows x - y: none
    /// for the two legs on the diagonal, and for an inset of .4 it is .144 at (1.6, .4) and -.144
    /// at (.4, 1.6).
    /// </summary>
    internal static void CurvedLegs(Iso iso, SKColor wood, float inset, float height = .5f)
    {
        foreach (var (x, y) in new[] { (inset, inset), (2 - inset, inset), (inset, 2 - inset), (2 - inset, 2 - inset) })
        {
            iso.Bar((x, y, 0), (x, y, height), .13f, wood, bend: (x - y) * .12f);
            iso.Ball(x, y, .06f, .1f, wood, squash: .8f);
        }
    }

    private static Item BarStool(SKColor color, Action<Iso> extra) => new(1, 1, iso =>
    {
        iso.Legs(.18f, .18f, .64f, .64f, 1.4f, .1f, White);
        iso.Plate(.5f, .5f, .45f, .06f, Paths.Ring(0, 0, 42, 34), Wood);
        iso.Prism(Foot.Circle(.5f, .5f, .5f), 1.36f, .1f, Wood);
        iso.Prism(Foot.Circle(.5f, .5f, .5f), 1.44f, .18f, color, taper: .94f, soft: .25f);
        extra(iso);
    })
    { Seats = [new((.6f, .6f, 1.6f), Pose.Chair)] };

    /// <summary>Two canes between two rings, each given by its radius and height.</summary>
    private static void Cross(Iso iso, float angle, (float Radius, float Z) from, (float Radius, float Z) to)
    {
        foreach (var turn in Paths.Sides)
        {
            var (start, end) = (OnRing(angle, from), OnRing(angle + 19 * turn, to));
            iso.Rope(start, end, 0, 2, DarkWood.Opacity(.6f));
        }

        static Point3 OnRing(float angle, (float Radius, float Z) ring)
        {
            // The half of a ring that faces the viewer is centred on 45 degrees; -42 and 132 lie
            // 87 degrees to either side. For angle = -60 and turn = -1 both ends of the cane come
            // to -42, and it runs straight up the edge.
            var (sin, cos) = MathF.SinCos(Math.Clamp(angle, -42, 132) * MathF.PI / 180);
            return (1 + ring.Radius * cos, 1 + ring.Radius * sin, ring.Z);
        }
    }

    private static void CrossedPoles(Iso iso)
    {
        iso.Bar((.25f, .3f, 0), (.25f, .3f, 2.1f), .09f, White);
        iso.Bar((1.75f, .3f, 0), (1.75f, .3f, 2.1f), .09f, White);
        foreach (var y in new[] { .4f, 1.7f })
        {
            iso.Bar((.25f, y, 0), (1.75f, y, .75f), .09f, White);
            iso.Bar((1.75f, y, 0), (.25f, y, .75f), .09f, White);
        }
    }

    private static void Armrest(Iso iso, float x)
    {
        iso.Bar((x, 1.7f, .1f), (x, 1.7f, 1.2f), .09f, White);
        iso.Bar((x, .35f, 1.25f), (x, 1.8f, 1.2f), .17f, Red.Shade(.15f));
    }

    private static IReadOnlyList<Seat> OnCushion(float height) => [Seat.Soft((1.12f, 1.2f, height))];
}
