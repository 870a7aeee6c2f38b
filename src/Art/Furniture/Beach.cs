/*
 * Builds the items for lying and sitting by the water, each from callbacks that paint solid parts
 * in item units. The first callback paints what is behind the guest and Front what must cover
 * them, such as a near arm, the canopy of a parasol or the near edge of a hammock. Within a
 * callback later parts cover earlier ones, so the order of the calls matters. Parasol and Hammock
 * hold what their variants share and take the differences as delegates; PalmHammock reuses only
 * the cloth, the edge and the seat.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Beach furniture.</summary>
public static class Beach
{
    /// <summary>Where the mast of a parasol stands: behind the middle, to leave room for a guest.</summary>
    private const float Mast = 1.65f;

    /// <summary>Where the ropes of a hammock are tied: to the posts, and to palms, which lean outwards.</summary>
    private static readonly (Point3 Left, Point3 Right) Posts = ((.4f, 1, 2.1f), (5.6f, 1, 2.1f)), Palms = ((.3f, 1.12f, 2.1f), (5.8f, .8f, 2.1f));

    private static readonly SKColor LakeBlue = Hex("58A9E8");

    public static readonly Item Bed = new(2, 4, iso =>
    {
        iso.Legs(.3f, .9f, 1.4f, 2.7f, .45f, .15f, Wood);
        iso.SideBoard(
            1.85f, 0, 0, 1.7f, Paths.Poly(5, 18, -150, 132, -52, 392, -52, 392, -38, 124, -38, 8, -140), Wood);
        iso.SideBoard(
            1.75f, 0, 0, 1.5f, Paths.Poly(9, 26, -172, 140, -74, 384, -74, 384, -50, 130, -50, 14, -150),
            Hex("63CDB8"));
        // Four stripes .3 deep with gaps of .32: y runs 1.5 to 1.8, 2.12 to 2.42, 2.74 to 3.04 and
        // 3.36 to 3.66. They lie at z .75, a hair above the mattress, whose flat part is at .74
        // (-74 in its outline).
        for (var i = 0; i < 4; i++)
        {
            iso.Cloth(
                (.25f, 1.5f + i * .62f, .75f), (1.75f, 1.5f + i * .62f, .75f), (1.75f, 1.8f + i * .62f, .75f),
                (.25f, 1.8f + i * .62f, .75f), 0, 1, 0, White);
        }
        // The backrest falls from z 1.72 at y .26 to .74 at y 1.4, so under the pillow's middle, y
        // .8, it is at about 1.26; the pillow starts just above that.
        iso.Prism(Foot.Rect(.4f, .55f, 1.2f, .5f, .2f), 1.28f, .25f, White, taper: .94f, soft: .25f);
    })
    { Seats = [new((1.15f, 1.75f, 1.05f), Pose.Sun, LooksRight: true, Turn: -26)] };

    /// <summary>Striped cloth in a wooden frame.</summary>
    public static readonly Item DeckChair = new(2, 3, iso =>
    {
        foreach (var x in new[] { .2f, 1.8f })
        {
            iso.Bar((x, .3f, 2.3f), (x, 2.8f, .05f), .12f, Wood);
            iso.Bar((x, .5f, .05f), (x, 2.6f, .85f), .12f, Wood);
        }
        iso.Bar((.2f, .3f, 2.3f), (1.8f, .3f, 2.3f), .13f, Wood);
        iso.Cloth(
            (.3f, .3f, 2.25f), (1.7f, .3f, 2.25f), (1.7f, 2.6f, .85f), (.3f, 2.6f, .85f), .42f, 7, 0, Orange, White);
        iso.Bar((.2f, 2.6f, .85f), (1.8f, 2.6f, .85f), .13f, Wood);
        iso.Prism(Foot.Rect(.45f, .42f, 1.1f, .35f, .17f), 1.78f, .22f, White, taper: .9f, soft: .2f);
    })
    {
        Seats = [new((1.05f, 1.95f, .72f))],

        // None on the legs, of which two are almost level
        SnowFrom = .4f,
    };

    /// <summary>Wide boards, spread like a fan.</summary>
    public static readonly Item LakeChair = new(2, 3, iso =>
    {
        iso.Legs(.25f, .8f, 1.5f, 1.5f, .95f, .17f, LakeBlue);
        // The slats stand .35 apart round x = 1, and each outline shifts by another 2 per step
        // from the middle one: its left edge is -20 for i = 0, -16 for i = 2 and -12 for i = 4.
        // That opens the fan evenly to both sides.
        foreach (var (i, height) in new[] { 150, 178, 190, 178, 150 }.Index())
        {
            iso.Board(
                .3f + i * .35f, .62f, .5f, .12f, Paths.Rect(-16 + (i - 2) * 2, -height, 31, height, 15),
                i % 2 == 0 ? LakeBlue : White);
        }
        iso.Planks(.22f, .7f, 1.56f, 1.75f, .48f, .12f, LakeBlue, count: 5);
        LakeArm(iso, .2f);
    })
    {
        Front = iso =>
        {
            LakeArm(iso, 1.8f);
            iso.Drum(1.8f, 2, .15f, 1.1f, .32f, Sun, taper: 1.2f);
            iso.Bar((1.8f, 2, 1.35f), (1.95f, 2, 1.7f), .05f, Coral);
        },
        Seats = [new((1, 1.65f, .62f))],
    };

    /// <summary>Canvas in two layers on a wooden mast.</summary>
    public static readonly Item WoodParasol = Parasol(
        iso =>
        {
            iso.Planks(.3f, .3f, 3.4f, 3.4f, 0, .12f, Wood, count: 6);
            iso.Drum(Mast, Mast, .42f, .12f, .24f, White, taper: .85f);
            Pillows.Soft(iso, Foot.Rect(1.95f, 1.95f, 1.6f, 1.6f, .45f), .12f, Hex("8CD3B8"), White);
            iso.Bar((Mast, Mast, .3f), (Mast, Mast, 4.6f), .17f, DarkWood);
        },
        iso =>
        {
            var canvas = Hex("FFB48E");
            // Knobs at the eight corners, 45 degrees apart, just outside the canopy's radius of 2.
            // They come before it so that its hem hangs over them.
            for (var i = 0; i < 8; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
                iso.Ball(Mast + 2.04f * cos, Mast + 2.04f * sin, 3.9f, .1f, DarkWood);
            }
            iso.Canopy(Mast, Mast, 3.95f, 2, .8f, segments: 8, hem: .2f, canvas, canvas.Light(.2f));
            // The upper layer starts at 4.54, below the lower one's peak at 3.95 + .8 = 4.75, so
            // no gap shows. The mast ends at 4.6 and is hidden by the canopy as well.
            iso.Canopy(Mast, Mast, 4.54f, .8f, .4f, segments: 8, hem: .12f, Cream, White);
            iso.Ball(Mast, Mast, 5.04f, .12f, DarkWood);
        }, Seat.Soft((2.8f, 2.8f, .53f)));

    public static readonly Item BallParasol = Parasol(
        iso =>
        {
            iso.Drum(2, 2, 1.85f, 0, .06f, Sand);
            iso.Box(1.5f, 2.15f, 1.4f, 1.4f, .06f, .05f, Coral, round: .1f);
            iso.OnTop(1.5f, 2.15f, .11f, 1.4f, () =>
            {
                for (var i = 0; i < 3; i++)
                    iso.Rect(18 + 42 * i, 0, 20, 140, 0, White);
            });
            iso.Drum(Mast, Mast, .38f, .06f, .2f, White);
            iso.Bar((Mast, Mast, .2f), (Mast, Mast, 4.6f), .1f, Blue);
            iso.Ball(3.3f, 1.1f, .4f, .4f, White);
            iso.At((3.3f, 1.1f, .4f), () =>
            {
                using var ball = Paths.Oval(0, 0, 22.5f, 22.5f);
                // The patches reach beyond the ball and are cut to its outline here. They share
                // the corner (-4, -8), which the white dot then covers.
                iso.Inside(ball, () =>
                {
                    iso.Fill(Paths.Poly(1, -4, -8, -34, -20, -26, 16), Coral);
                    iso.Fill(Paths.Poly(1, -4, -8, 10, -34, 30, -14), Blue);
                    iso.Fill(Paths.Poly(1, -4, -8, 26, 14, 0, 34), Sun);
                });
                iso.Oval(-4, -8, 4, 3.4f, White);
            });
        },
        iso => iso.Canopy(Mast, Mast, 4, 2, .95f, segments: 12, hem: .2f, Hex("FFD24F"), Blue), new((2.4f, 3.05f, .12f)));

    public static readonly Item StrawParasol = Parasol(
        iso =>
        {
            iso.Drum(2, 2, 1.8f, 0, .1f, Hex("EFC98A"));
            Wicker.Around(iso, 2, 2, 1.8f, -.03f, .13f, Hex("EFC98A"));
            iso.Bar((Mast, Mast, .05f), (Mast, Mast, 4.6f), .15f, Hex("C8935A"));
            Pillows.Soft(iso, Foot.Circle(2.7f, 2.7f, .85f), .1f, Leaf, Cream);
            iso.Ball(1.05f, 2.6f, .3f, .3f, Choco.Light(.1f));
            iso.Bar((1.05f, 2.6f, .45f), (1.2f, 2.6f, 1), .05f, Coral);
            iso.At((1, 2.6f, .62f), () => Flowers.Blossom(iso, -3, 0, 7, Rose));
        },
        iso =>
        {
            // From the bottom up, each tier starting below the peak of the last: 3.95 + .95 = 4.9
            // lies above 4.5, and 4.5 + .75 = 5.25 above 5.
            foreach (var (z, radius, height) in new[] { (3.95f, 2f, .95f), (4.5f, 1.35f, .75f), (5, .7f, .6f) })
                Thatch(iso, z, radius, height);
        }, Seat.Soft((2.8f, 2.8f, .51f)));

    public static readonly Item BlueHammock = Hammock(Blue, Wood, Pillow);
    public static readonly Item PinkHammock = Hammock(Rose, White, Garland);

    public static readonly Item PalmHammock = new(6, 2, iso =>
    {
        // Palms holds the ties for these two trunks, so a change of place, height or lean here
        // needs new ties there.
        Trees.Palm(iso, .5f, 1, 3.4f, lean: -.25f, seed: 3);
        HangingCloth(iso, Palms, Coral, Cream, Sun);
        Trees.Palm(iso, 5.5f, 1, 3.1f, lean: .3f, seed: 8);
    })
    {
        Front = iso => Edge(iso, Coral),
        Seats = InHammock,
    };

    /// <summary>
    /// A property, not a field: the hammocks above read it while the static fields are still being
    /// set, when a field declared down here would be null.
    /// </summary>
    private static IReadOnlyList<Seat> InHammock => [new((3.05f, 1.25f, .85f), Pose.Hammock, Turn: 14)];

    /// <summary>Between two posts of the given colour.</summary>
    private static Item Hammock(SKColor cloth, SKColor post, Action<Iso> decorate) => new(6, 2, iso =>
    {
        Post(iso, .4f, -.1f, post);
        Post(iso, 5.6f, .1f, post);
        iso.Box(.5f, .88f, 5, .24f, .02f, .12f, post, round: .1f);
        HangingCloth(iso, Posts, cloth, White, cloth.Light(.45f));
        decorate(iso);
    })
    {
        Front = iso => Edge(iso, cloth),
        Seats = InHammock,
    };

    /// <summary>
    /// The ropes end in the four corners given to Cloth below, so both sets of numbers must change
    /// together. Each tie holds a far corner at y .5 and a near one at y 1.6.
    /// </summary>
    private static void HangingCloth(Iso iso, (Point3 Left, Point3 Right) ties, params SKColor[] colors)
    {
        foreach (var (tie, end) in new[] { (ties.Left, 1.2f), (ties.Right, 4.8f) })
        {
            iso.Rope(tie, (end, .5f, 1.6f), 0, 2.2f, Cream);
            iso.Rope(tie, (end, 1.6f, 1.5f), 0, 2.2f, Cream);
        }
        iso.Cloth((1.2f, .5f, 1.6f), (1.2f, 1.6f, 1.5f), (4.8f, 1.6f, 1.5f), (4.8f, .5f, 1.6f), .8f, 7, 0, colors);
    }

    private static void Post(Iso iso, float x, float lean, SKColor color)
    {
        iso.Box(x - .25f, .3f, .5f, 1.4f, 0, .14f, color, round: .2f);
        iso.Bar((x, 1, .1f), (x + lean, 1, 2.3f), .17f, color);
    }

    /// <summary>The near side of the cloth, which rises in front of the sleeper.</summary>
    private static void Edge(Iso iso, SKColor color) =>
        iso.Cloth(
            (1.2f, 1.5f, 1.52f), (1.2f, 1.75f, 1.62f), (4.8f, 1.75f, 1.62f), (4.8f, 1.5f, 1.52f), .74f, 2, 0, color,
            White);

    private static Item Parasol(Action<Iso> below, Action<Iso> canopy, Seat seat) => new(4, 4, below)
    {
        Front = canopy,
        Seats = [seat],
    };

    private static void LakeArm(Iso iso, float x) =>
        iso.Prism(Foot.Rect(x - .18f, .6f, .36f, 1.9f, .15f), .95f, .1f, LakeBlue);

    private static void Thatch(Iso iso, float z, float radius, float height)
    {
        var straw = Hex("EDBE6C");
        iso.Canopy(Mast, Mast, z, radius, height, segments: 18, hem: .24f, straw, straw.Light(.3f), straw.Shade(.1f));
    }

    private static void Pillow(Iso iso) =>
        iso.Prism(Foot.Rect(1.55f, .62f, .6f, .85f, .25f), 1.05f, .2f, White, taper: .94f, soft: .25f);

    private static void Garland(Iso iso)
    {
        // The first three blossoms go on the left post and the rest on the right, at z 2, 1.68 and
        // 1.36. For i = 4 that is x 5.7, z 1.68, shifted by -3, in Rose.
        for (var i = 0; i < 6; i++)
        {
            iso.At((i < 3 ? .3f : 5.7f, 1, 2 - i % 3 * .32f), () =>
                Flowers.Blossom(iso, i % 2 * 6 - 3, 0, 8, i % 2 == 0 ? Rose : Sun));
        }
    }
}
