/*
 * Paints the water places out of shared parts, looking up the season at drawing time. The two
 * pools begin with Basin, which must come first because ladder, slide and rings are painted onto
 * it, and end with Mist, which veils what is below. A ring and its seat are separate entries that
 * have to name the same position. The tub animates its steam through Frames, while the lily pond
 * wraps the drawing of another item.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Water to bathe in: the guests float in rings, or lean over the rim. In winter the pools are hot springs.</summary>
public static class Pools
{
    private static readonly SKColor Blue = Hex("63D0EF");

    /// <summary>
    /// Each Ring has a Floating seat with the same x and y; move one without the other and the
    /// guest no longer sits in the ring.
    /// </summary>
    public static readonly Item Swimming = new(6, 6, iso =>
    {
        Basin(iso, 6, 6, Hex("FFF3E4"));
        Ladder(iso, 1.6f, 5.3f);
        Ring(iso, 1.9f, 3.1f, Rose, White);
        Ring(iso, 4.3f, 2.5f, Sun, Orange);
        Scenery.Duck(iso, 4.2f, 4.6f, .35f, Sun);
        Mist(iso, 6, 6);
    })
    { Seats = [Floating(1.9f, 3.1f), Floating(4.3f, 2.5f)] };

    /// <summary>With a slide.</summary>
    public static readonly Item Big = new(8, 6, iso =>
    {
        Basin(iso, 8, 6, Hex("FFE3C7"));
        Slide(iso);
        Ladder(iso, 3f, 5.3f);
        Ring(iso, 1.9f, 1.5f, Coral, White);
        Ring(iso, 1.45f, 3.9f, Leaf, Cream);
        Ring(iso, 5.2f, 4.45f, Lilac, White);
        Mist(iso, 8, 6);
    })
    { Seats = [Floating(1.9f, 1.5f), Floating(1.45f, 3.9f), Floating(5.2f, 4.45f)] };

    public static readonly Item HotTub = new(4, 4, iso =>
    {
        Washing.Barrel(iso, 2, 2, 1.85f, 1.18f);
        Scenery.Duck(iso, 1.8f, 1.6f, 1.15f, Sun);
        // Layers are .13 thick at steps of .14, which leaves a thin gap between them; the fourth
        // ends at .42 + .13 = .55.
        foreach (var (i, color) in new[] { White, Rose, White, Mint }.Index())
            iso.Box(3.3f, .12f, .6f, .6f, i * .14f, .13f, color, round: .12f);
        iso.Drum(.42f, 3.58f, .3f, 0, .4f, Wood, taper: 1.15f);
        iso.Water(Foot.Circle(.42f, 3.58f, .28f), .4f, .06f, Wood, Blue);
        iso.Bar((.42f, 3.58f, .4f), (.2f, 3.3f, .95f), .07f, DarkWood);
    })
    {
        Frames = Item.Loop(4, Steam),
        Seats =
        [
            new((3.52f, 2.15f, 1.17f), Pose.Soak, LooksRight: true, Turn: -13),
            new((2.15f, 3.52f, 1.17f), Pose.Soak, Turn: 13),
        ],
    };

    /// <summary>The largest leaf carries a guest.</summary>
    public static readonly Item Pond = Waters.Pond with
    {
        Draw = iso =>
        {
            // The drawing called here is that of Waters.Pond, from which this item was copied.
            // Calling this item's own Draw instead would recurse without end.
            if (!iso.IsWinter)
            {
                Waters.Pond.Draw(iso);
                Lily(iso, 4.3f, 2.5f, .88f, Hex("7FCB6B"));
                iso.At((5f, 2.1f, .05f), () => Flowers.Blossom(iso, 0, -5, 11, Rose.Light(.2f)));
                return;
            }
            // What is painted into the layer passes through the frost filter when Restore merges
            // it. The lily and its snow come after Restore, so they keep their own colours, and
            // SaveLayer and Restore must stay paired.
            using var frost = new SKPaint { ColorFilter = Frost.Of(Frost.Thick) };
            iso.Canvas.SaveLayer(frost);
            Waters.Pond.Draw(iso);
            iso.Canvas.Restore();
            Lily(iso, 4.3f, 2.5f, .88f, Hex("A9C9BE"));
            iso.Lying(4.3f, 2.5f, .06f, () =>
                iso.Fill(Paths.Blob(-64, 6, -48, -48, 10, -66, 60, -36, 56, 14, 10, 22, -24, 44), GroundSnow.Snow));
        },
        Seats = [new((4.4f, 2.6f, .08f))],
    };

    /// <summary>Ice between banks of snow, with a hole for fishing.</summary>
    public static readonly Item Frozen = new(6, 4, iso =>
    {
        var ice = Hex("BDE9F7");
        iso.Plate(0, 0, 0, .22f, Paths.Fluffy(Paths.Rect(25, 25, 550, 350, 170), 80, .16f), White);
        iso.Prism(Foot.Rect(.55f, .5f, 4.9f, 3, 1.4f), .2f, .03f, ice);
        // The ice ends at .2 + .03 = .23, the height at which marks, hole and guests are placed.
        // Offsets in this block count from the middle, 100 to a cell.
        iso.Lying(3, 2, .23f, () =>
        {
            foreach (var (x, y, length) in new[]
            {
                (-150f, -10f, 70f), (-60, 60, 90), (60, -80, 80), (130, 20, 60), (20, 0, 50),
            })
            {
                iso.Stroke(White, 7, x, y, x + length * .5f, y - 16, x + length, y - 14);
            }
            iso.At(-30, -60, 0, .8f, () => Motifs.Snowflake(iso, White.Opacity(.8f)));
        });
        iso.Lying(3.7f, 2.1f, .23f, () =>
        {
            // Two ovals of half width 62, centred 62 to either side, touch in the middle and form
            // a skated figure eight.
            foreach (var side in Paths.Sides)
                iso.Line(Paths.Oval(62 * side, 0, 62, 40), White.Opacity(.8f), 5);
        });
        // The snow collar ends at .23 + .06 = .29, which is the water level, and its radius of .5
        // leaves a .12 rim around the hole.
        iso.Drum(1.5f, 2.6f, .5f, .23f, .06f, White);
        iso.Water(Foot.Circle(1.5f, 2.6f, .38f), .29f, .08f, ice, Blue);
        iso.Bar((1.1f, 3.1f, .25f), (1.5f, 2.75f, 1.15f), .06f, DarkWood);
        // Starts at the rod's tip and ends inside the hole, so it has to follow both when they
        // move.
        iso.Rope((1.5f, 2.75f, 1.15f), (1.55f, 2.62f, .25f), 0, 1.2f, White);
        foreach (var (x, y, z, size) in new[]
        {
            (.45f, 1.1f, .3f, .34f), (.75f, .7f, .26f, .24f), (5.45f, 2.9f, .3f, .36f), (5.1f, 3.3f, .25f, .24f),
        })
        {
            iso.Ball(x, y, z, size, White, squash: .8f);
        }
        Firs.Skirts(iso, 1.25f, .55f, .62f, Hex("5BA98A"), snow: Firs.Snow);
        iso.Drum(.75f, 1.6f, .2f, .2f, .32f, Coral, taper: 1.2f, gloss: true);
        iso.At((.75f, 1.6f, .55f), () => iso.Shape(Paths.Poly(3, -3, 3, -8, -12, -1, -9, 5, -14, 4, 3), Sky, 1));
    })
    { Seats = [new((3.6f, 1.3f, .24f), LooksRight: true), new((3.5f, 2.9f, .24f), Pose.Stand)] };

    private static void Basin(Iso iso, float width, float depth, SKColor rim)
    {
        iso.Box(.1f, .1f, width - .2f, depth - .2f, 0, .3f, rim, round: 1.3f);
        // The water is inset by .55 and the basin by .1, leaving a rim .45 wide: for width 6 the
        // water runs from .55 to 5.45.
        var water = Foot.Rect(.55f, .55f, width - 1.1f, depth - 1.1f, round: 1);
        if (!iso.IsWinter)
        {
            iso.Water(water, .3f, .2f, Hex("8FCFE6"), Blue);
            return;
        }
        iso.Water(water, .3f, .2f, Hex("6FB9C4"), Hex("35B3BC"), isWarm: true);
        // Reached in winter only, and after the water, so that the snow on the rim can overlap its
        // edge.
        iso.SnowRim(Foot.Rect(.3f, .3f, width - .6f, depth - .6f, round: 1.15f), .3f, size: 11);
    }

    /// <summary>In winter, steam rises from the far half of the water: a guest bathes only in a hot spring then.</summary>
    private static void Mist(Iso iso, float width, float depth)
    {
        if (!iso.IsWinter)
            return;
        // Positions are shares of width and depth, so the steam fits either pool. In each pair the
        // shares add up to less than 1, which keeps the puffs in the far half.
        foreach (var (x, y, size) in new[] { (.5f, .14f, 25f), (.14f, .5f, 27), (.2f, .2f, 36), (.74f, .16f, 17), (.42f, .36f, 21) })
        {
            var foot = iso.Point(x * width, y * depth, .3f);
            // Each puff stacks three clouds that shrink and mostly fade as they climb. For size 36
            // the top one sits about 70 higher and is 36 * .42 * 1.5, or about 23, wide.
            foreach (var (right, up, share, opacity) in new[] { (0f, 0f, 1f, .85f), (.5f, 1.15f, .65f, .8f), (-.1f, 1.95f, .42f, .6f) })
                iso.Steam(foot.X + size * right, foot.Y - size * up, size * share * 1.5f, size * share * .7f, opacity);
        }
    }

    private static void Ladder(Iso iso, float x, float y)
    {
        // The loop moves the parameter x itself, to draw the second rail .9 further on. With y =
        // 5.3 in a pool 6 deep, a rail rises from the water, which ends at 5.45, and comes down on
        // the rim at 5.8.
        for (var i = 0; i < 2; i++, x += .9f)
        {
            iso.Bar((x, y, .2f), (x, y + .05f, 1.1f), .07f, White);
            iso.Bar((x, y + .05f, 1.1f), (x, y + .5f, 1), .07f, White);
            iso.Bar((x, y + .5f, 1), (x, y + .5f, .3f), .07f, White);
        }
    }

    private static void Slide(Iso iso)
    {
        iso.Legs(6.5f, .45f, 1, .6f, 2.1f, .13f, White);
        iso.Box(6.4f, .35f, 1.2f, .8f, 2.05f, .12f, White);
        // Gives rungs at .4, .8, 1.2 and 1.6; the next step reaches 2 and ends the loop below the
        // platform.
        for (var z = .4f; z < 2; z += .4f)
            iso.Bar((6.5f, .45f, z), (7.5f, .45f, z), .09f, White);
        // The chute drops from 2.2 to the water level of .3. The two ropes follow its long edges
        // .2 higher with the same sag, so a change to the corners or the sag must be made in all
        // three.
        iso.Cloth(
            (6.45f, 1.1f, 2.2f), (7.5f, 1.1f, 2.2f), (7.3f, 3.6f, .3f), (6.25f, 3.6f, .3f), .28f, 3, 0, Sun,
            Hex("FFE08A"));
        iso.Rope((7.5f, 1.1f, 2.4f), (7.3f, 3.6f, .5f), .28f, 6, Coral);
        iso.Rope((6.45f, 1.1f, 2.4f), (6.25f, 3.6f, .5f), .28f, 6, Coral);
    }

    /// <summary>
    /// The tube spans .14 to .4, and its markings lie on that top, the height Floating gives the
    /// seat. The stripes run from 68 to 86, inside the band between the radii 54 and 98.
    /// </summary>
    private static void Ring(Iso iso, float x, float y, SKColor color, SKColor stripe)
    {
        iso.Plate(x, y, .14f, .26f, Paths.Ring(0, 0, 98, 54), color);
        iso.Lying(x, y, .4f, () =>
        {
            iso.Line(Paths.Oval(0, 0, 77, 77), color.Light(.45f).Opacity(.8f), 16);
            for (var i = 0; i < 6; i++)
                iso.At(0, 0, i * 60 + 15, 1, () => iso.Stroke(stripe, 24, 0, -68, 0, -86));
        });
    }

    /// <summary>In a ring, with the paws over its near side.</summary>
    private static Seat Floating(float x, float y) => new((x + .36f, y + .36f, .4f), Pose.Soak, LooksRight: x > 3.5f);

    /// <summary>
    /// Converts the radius to 100 units a cell: .88 gives 88, with nine veins 40 degrees apart
    /// running from 17.6 to 70.4.
    /// </summary>
    private static void Lily(Iso iso, float x, float y, float radius, SKColor leaf) => iso.Lying(x, y, .06f, () =>
    {
        var size = radius * 100;
        iso.Shape(Paths.Oval(0, 0, size, size), leaf, 2);
        for (var i = 0; i < 9; i++)
            iso.At(0, 0, i * 40, 1, () => iso.Stroke(leaf.Light(.6f), 3.5f, 0, -size * .2f, 0, -size * .8f));
    });

    private static void Steam(Iso iso, float time)
    {
        foreach (var (i, x) in new[] { -58, -22, 12, 46 }.Index())
        {
            // Each puff cycles from 0 to 1, offset by .37 so that they don't rise together: at
            // time 0 they stand at 0, .37, .74 and .11. Opacity falls to zero at the end, which
            // hides the jump back to the bottom.
            var rise = (time + i * .37f) % 1;
            using var puff = Paths.Oval(x + 5 * MathF.Sin(rise * 5 + i), -6 - 40 * rise, 9 + 8 * rise, 7 + 7 * rise);
            iso.At((1.4f, 1.4f, 1.3f), () => iso.Soft(puff, SKColors.White.Opacity(.85f * (1 - rise)), 3.5f));
        }
    }
}
