/*
 * Draws large pieces in two passes: the main lambda paints what lies behind the seated friends,
 * and Front paints what has to cover them, such as tent flaps, the near side of a cart or a
 * basket. Seats give the places between those passes, so a seat must move together with the parts
 * around it. Small helpers draw repeated parts like wheels, apples and slats around a local
 * origin. The cats' tree is a method and not a field because its lights and baubles depend on
 * arguments.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Large pieces with several seats.</summary>
public static class Shelters
{
    /// <summary>
    /// Shared by the skirts, trim and crown, which must agree to line up. The nest, its ropes and
    /// the seats have fixed coordinates and do not follow this number.
    /// </summary>
    private const float CatsTreeSize = 1.6f;

    /// <summary>
    /// Must stay above Wagon: static fields are initialised in textual order, and Wagon calls
    /// SeatAt while it is being initialised. Its inside, front and seat come from this one box, so
    /// they stay aligned.
    /// </summary>
    private static readonly OpenBox Cart = new(.35f, .3f, 2.6f, 1.5f, .75f, Wood, Z: .45f);

    /// <summary>Round, with its door tied open.</summary>
    public static readonly Item Tent = new(4, 4, iso =>
    {
        var canvas = Hex("7FD3C0");
        iso.Cast(Foot.Circle(2, 2, 2).At(0));
        iso.Drum(2, 2, 1.8f, 0, .07f, Hex("D98A5E"));
        iso.Drum(2, 2, 1.72f, .07f, 1.25f, Cream, taper: 1.02f);
        // The roof reaches 1.9, past the wall's 1.72 * 1.02 = 1.75, and starts .07 below the
        // wall's upper edge. It ends at 1.25 + 2.1 = 3.35, where the pole begins.
        iso.Canopy(2, 2, 1.25f, 1.9f, 2.1f, segments: 14, hem: .22f, canvas, Cream);
        iso.Bar((2, 2, 3.35f), (2, 2, 3.95f), .07f, DarkWood);
        iso.At((2, 2, 3.9f), () => iso.Shape(Paths.Poly(2, 1, -2, 27, 6, 1, 15), Coral, 1));
        // The door is a flat picture standing on the wall: (3.2, 3.2) is 1.2 * 1.41 = 1.7 from the
        // centre, close to the wall's radius of 1.72.
        iso.At((3.2f, 3.2f, 0), () =>
        {
            using var door = Paths.Blob(0, -146, 36, -122, 58, -60, 62, 0, 0, 12, -62, 0, -58, -60, -36, -122);
            // The enlarged shape lies under the door, so a coral border 5 units wide remains
            // visible.
            iso.Shape(Paths.Grow(door, 5), Coral, 1.2f);
            iso.Fill(door, Hex("7A5568"), Hex("A8756F"));
            iso.Inside(door, () =>
            {
                iso.Shape(Paths.Blob(-60, -8, -20, -18, 30, -17, 60, -6, 60, 20, -60, 20), Pink, 1.2f);
                iso.Stroke(DarkWood, 2, 0, -150, 0, -132);
                iso.Oval(0, -127, 5, 6, Sun);
            });
            // Shine gets the door's own point plus the offset of -127, which is the height of the
            // lamp drawn above. Move both together.
            iso.Shine(iso.Point(3.2f, 3.2f).X, iso.Point(3.2f, 3.2f).Y - 127, 28, Sun, .6f);
        });
    })
    {
        SnowTo = 3.3f,
        Seats = [new((3.05f, 3.05f, .05f))],
        Front = iso => iso.At((3.2f, 3.2f, 0), () =>
        {
            foreach (var side in Paths.Sides)
            {
                using var flap = Paths.Blob(
                    38 * side, -124, 66 * side, -70, 60 * side, -52, 77 * side, -4, 64 * side, 3, 54 * side, -50);
                iso.Shape(flap, Cream, 1.2f);
                // Subtracting half the width of 16 centres the tie on 59 * side. Multiplying the
                // left edge alone would not mirror a rectangle.
                iso.Shape(Paths.Rect(59 * side - 8, -57, 16, 7, 3), Coral, 1);
            }
        }),
    };

    /// <summary>Filled with hay as a seat.</summary>
    public static readonly Item Wagon = new(4, 2, iso =>
    {
        // The far wheels come before the cart, which covers them in part. The near ones are in
        // Front, since they lie before the cart's side.
        Wheel(iso, .85f, .22f);
        Wheel(iso, 2.45f, .22f);
        Cart.DrawInside(iso, Hex("F3CF73"), below: .15f);
        // Turning by 53 degrees per index scatters the directions of the straws, and i % 3 * .2
        // cycles through shades of 0, .2 and .4.
        iso.Strew((1.6f, 1, 1.12f), 64, 24, 36, i =>
            iso.At(0, 0, i * 53, 1, () => iso.Stroke(Hex("FFE39A").Shade(i % 3 * .2f), 2.2f, -7, 0, 7, -2)));
    })
    {
        Seats = [Cart.SeatAt(1.65f, 1.1f)],
        Front = iso =>
        {
            // The widths are those of the cart's sides in picture units: 2.6 gives 260 and 1.5
            // gives 150.
            Cart.DrawFront(iso, () => Slats(iso, 260), () => Slats(iso, 150));
            Wheel(iso, .85f, 1.86f);
            Wheel(iso, 2.45f, 1.86f);
            iso.Bar((2.95f, 1.05f, .62f), (3.8f, 1.05f, .95f), .1f, DarkWood);
            iso.Bar((3.8f, .75f, .95f), (3.8f, 1.35f, .95f), .12f, Coral);
        },
    };

    public static readonly Item AppleTree = new(4, 4, iso =>
    {
        iso.Strew((2.1f, 2.1f, 0), 120, 62, 5, _ => Apple(iso));
        iso.Branch((1.4f, 1.4f, 1.7f), (2.5f, .6f, 2.9f), .24f, DarkWood);
        iso.Branch((1.4f, 1.4f, 1.6f), (.5f, 2.2f, 2.8f), .24f, DarkWood);
        // Painted after the branches to hide where they join, and before the foliage, which hides
        // its top.
        iso.Trunk((1.4f, 1.4f, 0), (1.4f, 1.4f, 2.6f), .5f, DarkWood);
        iso.Foliage(2.4f, .7f, 3.3f, 1.1f, Hex("69B94E"), seed: 2);
        iso.Foliage(.7f, 2.2f, 3.3f, 1.1f, Hex("69B94E"), seed: 3);
        iso.Foliage(1.4f, 1.4f, 3.95f, 1.5f, Hex("7CC857"), seed: 5, squash: .85f);
        iso.Strew((1.4f, 1.4f, 3.5f), 92, 52, 14, _ => Apple(iso));
        Ladder(iso, (2.9f, .9f, 0), (2, 1.1f, 2.9f));
    })
    {
        // The general places; Layouts holds others for particular numbers of cats. The entry for
        // one cat lists the same place twice, once for each direction.
        Seats = [new((3.15f, 1.75f, 0)), new((1.7f, 3.1f, 0), LooksRight: true)],
        Layouts = new Dictionary<int, Seat[]>
        {
            // One cat alone has the basket for a stool.
            [1] = [new((3, 3, .5f)) { IsMasked = false }, new((3, 3, .5f), LooksRight: true) { IsMasked = false }],
            [2] = [new((3.4f, 1.85f, 0)), new((1.7f, 3.3f, 0), LooksRight: true)],
        },
        Front = iso =>
        {
            iso.Drum(3, 3, .4f, 0, .42f, Wood, taper: 1.2f);
            iso.Strew((3, 3, .5f), 18, 7, 7, _ => Apple(iso));
        },
    };

    /// <summary>
    /// A Christmas tree with a basket in its branches. The cat in it turns the lights on, the one below pulls baubles off.
    /// </summary>
    public static Item CatsTree(bool isLit, bool hasLostBaubles) => new(4, 4, iso =>
    {
        const float size = CatsTreeSize;
        SKColor[] colors = [Coral, Sun, Sky, Pink];
        iso.Prism(Foot.Circle(2, 2, 1.85f), 0, .08f, Red, taper: .98f, soft: .1f);
        iso.Lying(2, 2, .08f, () => iso.Line(Paths.Petals(0, 0, 166, 22, .06f), White, 9));
        iso.Trunk((1.6f, 1.6f, .05f), (1.6f, 1.6f, 1.2f), .42f, DarkWood);
        // The drawing depends on IsWinter here, which is why ChangesInWinter is set below.
        Firs.Skirts(iso, 1.6f, 1.6f, size, Hex("4FA46B"), snow: iso.IsWinter ? Firs.Snow : null);
        Firs.Trim(iso, 1.6f, 1.6f, size, i =>
        {
            // Leaves out indexes 0, 3, 6 and so on, so a third of the places are bare. Three
            // baubles lie on the rug instead.
            if (hasLostBaubles && i % 3 == 0)
                return;
            iso.At(0, 0, 0, i < 12 ? 1 : .7f, () =>
            {
                iso.Shape(Paths.Oval(0, 0, 7, 7), colors[i % 4], .9f);
                iso.At(0, 0, 0, .1f, () => Motifs.Paw(iso, White));
            });
        }, isLit ? Sun : null);
        Firs.Crown(iso, 1.6f, 1.6f, size, Firs.Star);
        Nest(iso);
        if (!hasLostBaubles)
            return;
        // A centre at .24 with a radius of .16 puts the underside at .08, exactly the top of the
        // rug.
        foreach (var (x, y, color) in new[] { (3.3f, 1.4f, Coral), (3.45f, 2, Sky), (3.1f, 2.75f, Sun) })
            iso.Ball(x, y, .24f, .16f, color);
    })
    {
        Seats = [new((2.75f, 2.75f, 1.52f), Pose.Lean), new((1.5f, 3.6f, .1f), Pose.Curl, LooksRight: true)],
        ChangesInWinter = true,

        // Only on the rug
        SnowTo = .9f,
    };

    private static void Nest(Iso iso)
    {
        var willow = Hex("E5B06F");
        // Both ropes hang from one point and are painted first, so the rim of the basket covers
        // their lower ends.
        foreach (var (x, y) in new[] { (1.75f, 2.7f), (2.7f, 1.75f) })
            iso.Rope((2.2f, 2.2f, 2.9f), (x, y, 1.5f), 0, 2.4f, DarkWood);
        // Widens to .56 * 1.3 = .73, just under the rim's .76. The red cushion ends at 1.54, so
        // the seat at 1.52 lies slightly within it.
        iso.Drum(2.25f, 2.25f, .56f, .88f, .6f, willow, taper: 1.3f);
        Wicker.Around(iso, 2.25f, 2.25f, .66f, .92f, .55f, willow);
        iso.Drum(2.25f, 2.25f, .76f, 1.45f, .08f, willow.Light(.3f));
        iso.Drum(2.25f, 2.25f, .62f, 1.53f, .01f, Red);
        iso.At((2.8f, 2.8f, 1.35f), () => Icons.Bow(iso, Red, 2), scale: .6f);
    }

    private static void Ladder(Iso iso, Point3 foot, Point3 top)
    {
        // What x gains, y loses, so the second rail stands beside the first at the same depth.
        Point3 across = (.32f, -.32f, 0);
        iso.Bar(foot, top, .08f, Wood);
        iso.Bar(foot.Plus(across), top.Plus(across), .08f, Wood);
        // Six rungs at 1/7 to 6/7 of the length divide it evenly and leave both ends free.
        for (var i = 1; i < 7; i++)
            iso.Bar(foot.Toward(top, i / 7f), foot.Toward(top, i / 7f).Plus(across), .06f, Wood);
    }

    private static void Apple(Pen pen)
    {
        pen.Stroke(DarkWood, 1.8f, 0, -5, 2, -10);
        pen.Shape(Paths.Blob(0, -5, 6, -7, 8, 0, 3, 7, -3, 7, -8, 0, -6, -7), Hex("F2555A"), .9f);
        pen.Oval(-3, -2, 1.8f, 1.5f, SKColors.White.Opacity(.9f));
    }

    /// <summary>
    /// Takes the point where the wheel touches the ground. The face starts .45 to its left and is
    /// .9 wide, which puts the hub at (45, 45). A thin triangle serves as the outline for the
    /// shadow.
    /// </summary>
    private static void Wheel(Iso iso, float x, float y)
    {
        iso.Cast([(x - .4f, y, 0), (x + .4f, y, 0), (x + .4f, y + .1f, 0)]);
        iso.OnLeft(x - .45f, y, .9f, .9f, () =>
        {
            // The wider dark ring leaves an outline of 2 units on both sides of the coral one, as
            // (15 - 11) / 2 = 2.
            iso.Line(Paths.Oval(45, 45, 38, 38), Coral.Line(), 15);
            iso.Line(Paths.Oval(45, 45, 38, 38), Coral, 11);
            // Four bars through the hub, 45 degrees apart, make eight spokes.
            for (var i = 0; i < 4; i++)
                iso.At(45, 45, i * 45 + 10, 1, () => iso.Stroke(Wood.Light(.2f), 6, -33, 0, 33, 0));
            iso.Shape(Paths.Oval(45, 45, 10, 10), Sun, 1.6f);
        });
    }

    private static void Slats(Pen pen, float width)
    {
        foreach (var y in new[] { 24, 50 })
            pen.Rect(0, y, width, 4, 0, DarkWood.Opacity(.75f));
        // Two posts 8 units from the ends and one in the middle: a width of 260 gives 8, 125 and
        // 242.
        foreach (var x in new[] { 8, width / 2 - 5, width - 18 })
            pen.Rect(x, 2, 10, 72, 2, DarkWood.Opacity(.5f));
    }
}
