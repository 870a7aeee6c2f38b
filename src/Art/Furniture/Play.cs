/*
 * Builds play furniture as static items, each a footprint in cells, a lambda that paints it, and
 * optional seats, animated frames and a Front layer. Within a lambda the parts are painted in call
 * order, so the far and low ones come first and later ones cover them. Faces and flat surfaces use
 * local units of 100 to a cell. The wheel and the butterfly lawn split their picture between the
 * main drawing, Frames and Front, and the private helpers draw the shapes that these passes or
 * several items share. Season and time are read while drawing, not when the items are made.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Play equipment and hiding places.</summary>
public static class Play
{
    /// <summary>
    /// The sand's surface lies at .35, the height of the box, and the toys start at or just above
    /// it. The bucket, for example, stands from .38 to .78, which is why its handle is placed at
    /// .78.
    /// </summary>
    public static readonly Item SandBox = new(4, 4, iso =>
    {
        iso.Box(.05f, .05f, 3.9f, 3.9f, 0, .35f, Hex("6FC3E8"), round: .12f);
        iso.OnTop(.05f, .05f, .35f, 3.9f, () =>
        {
            // The top is 3.9 cells wide, so 390 units: an inset of 38 on both sides leaves 314,
            // and one of 48 leaves nearly the same margin for the lighter sand.
            iso.Rect(38, 38, 314, 314, 10, Hex("D9B36E"));
            iso.Rect(48, 48, 304, 304, 10, Hex("F9E2A9"));
        });
        foreach (var (x, y) in new[] { (.25f, .25f), (3.75f, .25f), (.25f, 3.75f), (3.75f, 3.75f) })
            iso.Drum(x, y, .2f, .35f, .04f, Sun);
        iso.Ball(1.2f, 1.2f, .4f, .72f, Hex("F6D892"), squash: .4f);
        Castle(iso, 1.1f, 1.1f);
        iso.Drum(2.3f, .7f, .24f, .38f, .4f, Coral, taper: 1.25f, gloss: true);
        iso.At((2.3f, .7f, .78f), () => iso.Line(Paths.Curve(false, -15, -3, -11, -18, 11, -18, 15, -3), White, 2.6f));
        iso.Bar((2.4f, 2.5f, .42f), (3, 2.1f, .5f), .08f, Wood);
        iso.Prism(Foot.Rect(2.1f, 2.45f, .4f, .32f, .1f), .38f, .08f, Leaf);
        // The inner transform squashes the star to .6 of its height, so that it seems to lie on
        // the sand instead of facing the viewer.
        foreach (var (x, y) in new[] { (3.1f, 3.4f), (.6f, 2.3f) })
            iso.At((x, y, .37f), () => iso.At(0, 0, 0, 1, .6f, () => iso.Fill(Paths.Star(8, .5f), Coral)));
    })
    { Seats = [new((3.4f, 1.85f, .37f), LooksRight: true), new((1.85f, 3.4f, .37f))] };

    /// <summary>A bale of hay with a hollow to sleep in.</summary>
    public static readonly Item Straw = new(3, 3, iso =>
    {
        const float height = .62f;
        var hay = Hex("F0C862");
        iso.Box(.12f, .12f, 2.76f, 2.76f, 0, height, hay, round: .22f);
        // The side planes begin at the box's near edges, .12 + 2.76 = 2.88, and hang down from its
        // top. Change the box and these numbers must follow.
        iso.OnLeft(.12f, 2.88f, height, 2.76f, () => Bale(iso, hay));
        iso.OnRight(2.88f, 2.88f, height, 2.76f, () => Bale(iso, hay.Shade(.2f)));
        // Made anew with a fixed seed for each drawing, so the blades fall in the same places on
        // each redraw. A generator kept between drawings would make the straw jump.
        var random = new Random(3);
        iso.Strew((1.5f, 1.5f, height), 88, 50, 90, _ => Blades(iso, random));
        iso.Prism(Foot.Rect(.62f, .62f, 1.8f, 1.8f, .6f), height, .1f, Hex("7FC4E8"), taper: .95f, soft: .3f);
        iso.Lying(1.52f, 1.52f, height + .1f, () =>
        {
            // The clip matches the cushion: its half width of .9 is 90 units, and its centre is
            // .62 + .9 = 1.52. The bands below run out to 95 and rely on being cut off here.
            using var blanket = Paths.Oval(0, 0, 90, 90);
            iso.Inside(blanket, () =>
            {
                // Five bands each way, centred on -68, -34, 0, 34 and 68. Where two cross, their
                // .45 opacities add up to about .70, which gives the checks their brighter
                // squares.
                for (var i = -2; i <= 2; i++)
                {
                    iso.Rect(-95, i * 34 - 7, 190, 14, 0, White.Opacity(.45f));
                    iso.Rect(i * 34 - 7, -95, 14, 190, 0, White.Opacity(.45f));
                }
            });
        });
    })
    {
        Seats = [Seat.Soft((1.75f, 1.75f, .7f), Pose.Curl)],
    };

    public static readonly Item Easel = new(4, 2, iso =>
    {
        // The rear leg comes first, so that the front legs, the ledge and the sheet cover it.
        iso.Bar((1, .1f, 0), (1, .5f, 2.9f), .12f, DarkWood);
        iso.Bar((.2f, .95f, 0), (.95f, .5f, 3), .12f, Wood);
        iso.Bar((1.8f, .95f, 0), (1.05f, .5f, 3), .12f, Wood);
        iso.Box(.05f, .72f, 1.9f, .22f, .88f, .1f, Wood, round: .04f);
        iso.Box(.1f, .68f, 1.8f, .12f, .98f, 1.6f, White, round: .03f);
        // The plane is the sheet's front: depth .68 + .12 = .8 and top .98 + 1.6 = 2.58. The hills
        // deliberately overrun the picture, down to 170 and out to 210, and the clip trims them to
        // a 10 unit border.
        iso.OnLeft(.1f, .8f, 2.58f, 1.8f, () => iso.Inside(Paths.Rect(10, 10, 160, 140, 6), () =>
        {
            iso.Rect(0, 0, 180, 160, 0, Sky.Light(.4f));
            iso.Oval(128, 44, 20, 20, Sun);
            iso.Fill(Paths.Blob(-20, 170, -10, 96, 50, 74, 110, 104, 150, 170), Leaf);
            iso.Fill(Paths.Blob(60, 170, 90, 112, 150, 92, 210, 120, 200, 170), Grass);
            iso.At(58, 96, 0, .5f, () => Motifs.Heart(iso, Coral));
        }));
        iso.Drum(1.75f, 1.5f, .18f, 0, .3f, Rose, taper: 1.1f);
        iso.Bar((1.75f, 1.5f, .25f), (1.6f, 1.45f, .75f), .06f, DarkWood);
        iso.Bar((1.78f, 1.5f, .25f), (1.95f, 1.5f, .7f), .06f, Sun);
        Pillows.Soft(iso, Foot.Circle(3.05f, .95f, .85f), 0, Lilac, White);
    })
    { Seats = [new((3.2f, 1.1f, .4f))] };

    /// <summary>
    /// The wheel turns about (1.5, 1.65) in width and height, and the body, Spin and Front repeat
    /// that centre; move all of them together. The body holds the still disc and ring, Spin the
    /// moving spokes and rungs, and Front the nearest ring with its two struts.
    /// </summary>
    public static readonly Item HamsterWheel = new(3, 2, iso =>
    {
        iso.Box(.2f, .25f, 2.6f, 1.5f, 0, .14f, Sun, round: .3f);
        iso.Board(1.5f, .45f, 1.65f, .06f, Paths.Oval(0, 0, 140, 140), Hex("FFE2C4"));
        iso.Board(1.5f, 1.45f, 1.65f, 1, Paths.Ring(0, 0, 150, 132), Coral);
    })
    {
        Front = iso =>
        {
            iso.Board(1.5f, 1.5f, 1.65f, .06f, Paths.Ring(0, 0, 152, 130), Coral);
            iso.Bar((.35f, 1.6f, .1f), (1.1f, 1.6f, .6f), .16f, Sun);
            iso.Bar((2.65f, 1.6f, .1f), (1.9f, 1.6f, .6f), .16f, Sun);
        },
        Frames = Item.Loop(4, Spin),
        Seats = [new((1.55f, 1.1f, .42f), Pose.Stand)],
    };

    /// <summary>A hollow tree with a window in its top.</summary>
    public static readonly Item Stump = new(3, 3, iso =>
    {
        var bark = Hex("BC8053");
        iso.Ball(2.6f, 1.2f, .2f, .4f, bark, squash: .5f);
        iso.Ball(1.2f, 2.6f, .2f, .4f, bark, squash: .5f);
        iso.Drum(1.5f, 1.5f, 1.4f, 0, .3f, bark, taper: .9f);
        iso.Drum(1.5f, 1.5f, 1.25f, .1f, 1.8f, bark, taper: .9f);
        // The grooves run from -40 to 128 degrees in steps of 21, centred close to 45, the
        // direction facing the viewer; the far side gets none. Their radius shrinks from 1.24 to
        // 1.14 to follow the trunk's taper, and the remainders of i stagger both ends.
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos((-40 + i * 21) * MathF.PI / 180);
            iso.Rope(
                (1.5f + 1.24f * cos, 1.5f + 1.24f * sin, .1f + i % 3 * .2f),
                (1.5f + 1.14f * cos, 1.5f + 1.14f * sin, 1.3f + i % 2 * .4f), 0, 2.4f, DarkWood.Opacity(.6f));
        }
        // The pale rim ends at 1.88 + .07 = 1.95, where the dark hollow is laid on it. The seat at
        // 1.97 sits just above, so these heights belong together.
        iso.Drum(1.5f, 1.5f, 1.16f, 1.88f, .07f, Hex("F0C78D"));
        iso.Drum(1.5f, 1.5f, .92f, 1.95f, .01f, Hex("8A5540"));
        iso.At((2.05f, 2.6f, .05f), () => Door(iso));
        iso.Drum(2.35f, 2.72f, .26f, 0, .08f, Stone);
        iso.At((2.65f, 1.7f, .95f), () =>
        {
            iso.Panel(-15, 13, 30, 8, 2, Wood, 1.4f);
            for (var i = -1; i < 2; i++)
                Flowers.Blossom(iso, i * 9, 11, 4.6f, i == 0 ? Sun : Rose);
            iso.Shape(Paths.Oval(0, 0, 10, 11), Hex("FFE58F"), 2.4f);
            iso.Stroke(DarkWood, 2, 0, -10, 0, 10);
            iso.Stroke(DarkWood, 2, -9, 0, 9, 0);
        });
        iso.Leaves(.75f, 2.15f, 2.1f, .34f, Leaf, seed: 4);
        iso.Leaves(2.45f, .7f, 2.1f, .42f, Leaf, seed: 6);
        Mushroom(iso, .5f, 2.5f, 1);
        Mushroom(iso, .85f, 2.8f, .7f);
    })
    { Seats = [new((2.15f, 2.15f, 1.97f), Pose.Lean)] };

    /// <summary>A round lawn with a place in the middle, full of flowers and butterflies.</summary>
    public static readonly Item Butterflies = new(4, 4, iso =>
    {
        // Two stacked plates: the earth is .16 high and the lawn .1 more, so plants and seat stand
        // at .26.
        iso.Plate(0, 0, 0, .16f, Paths.Petals(200, 200, 198, 9, .1f), Hex("E9B98C"));
        iso.Plate(0, 0, .16f, .1f, Paths.Petals(200, 200, 184, 9, .1f), iso.IsWinter ? GroundSnow.Snow : Hex("97D466"));
        Bloom(iso, near: false);
    })
    {
        Front = iso => Bloom(iso, near: true),
        Frames = Item.Loop(4, (iso, time) =>
        {
            foreach (var (x, y, z, color) in new[]
            {
                (.7f, 1.1f, 1.6f, Sun), (2.7f, .5f, 1.9f, Sky), (.6f, 2.9f, 1.3f, Rose), (3.5f, 1.6f, 1.4f, White),
            })
            {
                // The fraction of x shifts the phase, and a whole step of time is a full turn, so
                // the flight at time 1 joins the one at time 0.
                var (sin, cos) = MathF.SinCos((time + x) * MathF.Tau);
                // The outer transform places the butterfly and bobs it by .08; the inner one tilts
                // it up to 8 degrees and narrows it to between .7 and 1 of its width, which reads
                // as flapping.
                iso.At(
                    (x, y, z + sin * .08f),
                    () => iso.At(0, 0, cos * 8, .7f + .3f * Math.Abs(cos), 1, () => Scenery.Butterfly(iso, color)));
            }
        }),
        Seats = [new((2.2f, 2.2f, .26f))],
    };

    private static void Castle(Iso iso, float x, float y)
    {
        var sand = Hex("F3CE80");
        // Listed from far to near, since x + y grows from 0 through .35 to .76, so that each
        // nearer tower covers those behind it.
        foreach (var (dx, dy, height) in new[]
        {
            (0f, 0f, 1f), (.45f, -.1f, .65f), (-.1f, .45f, .65f), (.38f, .38f, .5f),
        })
        {
            iso.Drum(x + dx, y + dy, .24f, .45f, height, sand, taper: .9f);
            iso.Cone(x + dx, y + dy, .28f, .45f + height, .3f, sand.Light(.3f));
        }
        // The tallest cone starts at .45 + 1 and ends at 1.75; the pole begins at 1.7, inside its
        // tip, to leave no gap.
        iso.Bar((x, y, 1.7f), (x, y, 2.15f), .04f, White);
        iso.Face(Coral, (x, y, 2.15f), (x + .35f, y, 2.02f), (x, y, 1.9f));
        // Centres the snow-free oval on the middle of the flag, which is .35 long.
        iso.At((x + .17f, y, 2.02f), () => iso.KeepSnowOff(Paths.Oval(0, 0, 10, 9)));
    }

    /// <summary>One side of a bale, tied twice.</summary>
    private static void Bale(Pen pen, SKColor hay)
    {
        // Its own fixed seed gives both sides of the bale the same pattern on each redraw.
        var random = new Random(5);
        for (var i = 0; i < 46; i++)
        {
            // Next excludes its upper bound, so straws start at 239 by 55 at most and end at 268
            // by 57 at most, inside a side of 276 by 62.
            var (x, y) = (random.Next(12, 240), random.Next(7, 56));
            var straw = i % 3 == 0 ? hay.Light(.5f) : hay.Shade(.28f);
            pen.Stroke(straw, 3, x, y, x + random.Next(12, 30), y + random.Next(-3, 3));
        }
        foreach (var x in new[] { 74, 200 })
            pen.Stroke(Coral, 8, x, 3, x + 2, 58);
    }

    /// <summary>Three blades of straw.</summary>
    private static void Blades(Pen pen, Random random)
    {
        foreach (var color in new[] { Hex("D99F3A"), Hex("FFE9A3"), Hex("F0C35C") })
        {
            // Half a turn covers all directions, as a blade looks the same from either end. The
            // generator is shared by the whole scatter, so one more or one fewer draw here shifts
            // all the blades that follow.
            var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.PI);
            var (x, y) = (random.Next(-7, 7), random.Next(-4, 4));
            pen.Stroke(color, 2.6f, x - 15 * cos, y - 8 * sin, x, y - 2, x + 15 * cos, y + 8 * sin);
        }
    }

    /// <summary>The spokes lie behind the runner, at the far side of the wheel; its rungs show on both sides.</summary>
    private static void Spin(Iso iso, float time)
    {
        const float near = 1.45f;
        const float far = .47f;
        using var hole = Paths.Oval(0, 0, 130, 130);
        // Clips to the wheel's opening at both the near and the far depth, so a spoke shows only
        // where the two overlap. Spokes reach 140, past the opening's 130, and the clip hides
        // their ends.
        iso.Through(1.5f, near, 1.65f, hole, () => iso.Through(1.5f, far, 1.65f, hole, () =>
        {
            for (var i = 0; i < 6; i++)
            {
                // Time 1 turns the wheel by 60 degrees, putting each spoke where its neighbour
                // stood, so the loop closes after a sixth of a turn.
                var (sin, cos) = MathF.SinCos((i + time) * MathF.Tau / 6);
                using var spoke = Paths.Ribbon(10, 0, 0, 70 * cos, 70 * sin, 140 * cos, 140 * sin);
                iso.Board(1.5f, far, 1.65f, .02f, spoke, Orange);
            }
        }));
        for (var i = 0; i < 18; i++)
        {
            // Eighteen rungs stand 20 degrees apart, three to a spoke, and turn at the spokes'
            // speed.
            var (sin, cos) = MathF.SinCos((i / 3f + time) * MathF.Tau / 6);
            // Rungs at the upper right lie on the rim's outer edge, the others just inside its
            // inner edge. At 0 degrees the radius is 1.5, giving x = 3; at 90 it is 1.31, giving
            // the low point z = .34, since a positive sine points down.
            var radius = cos - sin > 0 ? 1.5f : 1.31f;
            var (x, z) = (1.5f + radius * cos, 1.65f - radius * sin);
            iso.Rope((x, far, z), (x, near, z), 0, 2.6f, Coral.Shade(.5f).Opacity(.55f));
        }
    }

    /// <summary>
    /// Its origin is the middle of the threshold; up is negative, so the door reaches 46 above it.
    /// </summary>
    private static void Door(Pen pen)
    {
        pen.Shape(Paths.Poly(13, -15, 0, -15, -46, 15, -46, 15, 0), Coral, 2.4f);
        pen.Stroke(Coral.Shade(.5f), 1.6f, 0, -42, 0, -2);
        pen.Oval(8, -20, 2.6f, 2.6f, Sun);
    }

    /// <summary>
    /// All measures scale with size, and the cap is set at the stem's top: for size .7 the stem is
    /// .21 high and the cap's radius .28.
    /// </summary>
    private static void Mushroom(Iso iso, float x, float y, float size)
    {
        iso.Drum(x, y, .12f * size, 0, .3f * size, Cream);
        iso.Ball(x, y, .4f * size, .3f * size, Red, squash: .62f);
        iso.At((x, y, .4f * size), () => iso.Oval(-4 * size, -4 * size, 3 * size, 2.4f * size, White));
    }

    /// <summary>
    /// Draws one part of the flower ring, and is called twice with opposite values of near: the
    /// main drawing takes the far plants, Front the near ones. Both calls compute the same ring, so
    /// together they draw each plant exactly once.
    /// </summary>
    private static void Bloom(Iso iso, bool near)
    {
        var colors = new[] { Rose, Sun, White, Coral, Lilac };
        // Thirty plants stand 12 degrees apart around (2, 2), alternately 1.6 and 1.28 from it.
        var ring = Enumerable.Range(0, 30).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 30);
            var reach = i % 2 == 0 ? 1.6f : 1.28f;
            return new Point3(2 + reach * cos, 2 + reach * sin, .26f);
        });
        // Numbers the plants before sorting them from far to near, so colour, height and winter
        // kind depend on the place in the ring, not on the drawing order.
        foreach (var (i, foot) in ring.Index().OrderBy(plant => plant.Item.X + plant.Item.Y))
        {
            // The comparison binds tighter than the inequality. Plant 0 at (3.6, 2) has the sum
            // 5.6 and is near; plant 15 at (.72, 2) has 2.72 and is far.
            if (foot.X + foot.Y > 4.9f != near)
                continue;
            // Near stems are 14, 18 or 22 high, far ones 22, 31 or 40, so the front row hides less
            // of the middle.
            var height = near ? 14 + i % 3 * 4 : 22 + i % 3 * 9;
            iso.At(foot, () =>
            {
                if (iso.IsWinter)
                {
                    BloomInSnow(iso, i);
                    return;
                }
                iso.Stroke(Pine, 2.6f, 0, 0, i % 2 * 4 - 2, -height);
                iso.Fill(Paths.Oval(5, -6, 5, 2.6f), Pine);
                Flowers.Blossom(iso, i % 2 * 4 - 2, -height, 7.5f, colors[i % colors.Length]);
            });
        }
    }

    /// <summary>
    /// The remainder by 3 picks the kind, and parity varies it: plant 2 is a pink hellebore, plant
    /// 5 a cream one.
    /// </summary>
    private static void BloomInSnow(Iso iso, int i)
    {
        if (i % 3 == 0)
            Flowers.SnowyTuft(iso, 13);
        else if (i % 3 == 1)
            Flowers.Snowdrop(iso, 22, i % 2 * 8 - 4);
        else
            Flowers.Hellebore(iso, 15, i % 2 == 0 ? Hex("F2B8CB") : Hex("FFF4E2"));
    }
}
