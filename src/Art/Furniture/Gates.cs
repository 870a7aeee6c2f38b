/*
 * Paints gates and arches one tile deep as static items. Each delegate works from the back to the
 * front, since later strokes cover earlier ones: far posts or bows, then doors and lattice, then
 * near leaves, flowers and bows. Arch and the fir arch share Curve, which turns a share from 0 to
 * 1 into a point on the bow; Bow, Rungs and Climb place everything by such shares, so a change to
 * Curve moves them together. Flat details are drawn with OnLeft, where 100 units make one tile.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Gates and arches. Animals pass below them.</summary>
public static class Gates
{
    /// <summary>Low doors, and a lattice on which white roses grow.</summary>
    public static readonly Item WhiteGarden = new(4, 1, iso =>
    {
        Post(iso, .3f, 2.7f, White);
        Doors(iso, White);
        // Six laths lean one way and the next loop mirrors them, which gives six crosses from .3
        // to 3.7. Their ends at 2.5 and 3.05 vanish in the two beams, which are drawn afterwards.
        for (var i = 0; i < 6; i++)
            iso.Bar((.3f + .62f * i, .5f, 2.5f), (.6f + .62f * i, .5f, 3.05f), .05f, White);
        for (var i = 0; i < 6; i++)
            iso.Bar((.6f + .62f * i, .5f, 2.5f), (.3f + .62f * i, .5f, 3.05f), .05f, White);
        iso.Box(.1f, .42f, 3.8f, .16f, 2.42f, .12f, White, round: .03f);
        iso.Box(-.05f, .36f, 4.1f, .28f, 3.02f, .13f, White, round: .03f);
        Post(iso, 3.7f, 2.7f, White);
        foreach (var (x, z) in new[]
            { (.2f, 2.3f), (.3f, 2.75f), (.75f, 3.1f), (3.75f, 1.9f), (3.7f, 2.4f), (3.5f, 2.95f) })
        {
            // The seed comes from the place, cut to a whole number: x = .2 gives 1 and x = 3.5
            // gives 31.
            iso.Leaves(x, .55f, z, .24f, Hex("7CC86A"), seed: (int)(x * 9));
        }

        // Nearly the places of the leaves above, at most .1 away and slightly further forward, so
        // each rose has leaves behind it. Move both lists together.
        foreach (var (x, z) in new[]
            { (.22f, 2.35f), (.35f, 2.85f), (.8f, 3.15f), (3.8f, 1.95f), (3.65f, 2.45f), (3.5f, 3) })
        {
            iso.At((x, .6f, z), () => Pots.RoseBloom(iso, 7, Hex("FFF1E4")));
        }
    });

    /// <summary>One door of boards, with a clematis.</summary>
    public static readonly Item WoodenSide = new(3, 1, iso =>
    {
        Post(iso, .3f, 2.2f, DarkWood);
        for (var i = 0; i < 5; i++)
        {
            // Samples half a sine wave at the middle of each board for a rounded top: about 1.81
            // at the sides and 2.02 in the centre.
            var height = 1.72f + .3f * MathF.Sin((i + .5f) * MathF.PI / 5);
            // Boards .38 wide at steps of .4 leave narrow gaps. The remainder i * 37 % 5 runs 0,
            // 2, 4, 1, 3, so no two boards share a shade.
            iso.Box(.5f + .4f * i, .42f, .38f, .12f, .12f, height, Wood.Shade(i * 37 % 5 * .05f), round: .03f);
        }
        iso.OnLeft(.5f, .54f, 2, 2, () =>
        {
            // The slanting brace ends at 46 and 150, inside the two crossbars that are drawn over
            // it.
            iso.Fill(Paths.Poly(0, 8, 150, 24, 150, 192, 46, 176, 46), DarkWood);
            iso.Rect(2, 30, 196, 20, 3, DarkWood);
            iso.Rect(2, 146, 196, 20, 3, DarkWood);
            using var heart = Paths.Blob(100, 108, 78, 84, 84, 70, 100, 78, 116, 70, 122, 84);
            iso.Fill(heart, Choco);
            iso.Oval(184, 100, 8, 9, Sun);
        });
        Post(iso, 2.7f, 2.2f, DarkWood);
        iso.Ball(.3f, .5f, 2.42f, .2f, Sun);
        iso.Ball(2.7f, .5f, 2.42f, .2f, Sun);
        for (var i = 0; i < 12; i++)
            iso.Leaves(Vine(i).X, Vine(i).Y, Vine(i).Z, .2f, Hex("7CC86A"), seed: i);
        // Every second leaf carries a blossom: 0, 4 and 8 lilac, 2, 6 and 10 white.
        for (var i = 0; i < 12; i += 2)
            iso.At(Vine(i), () => Flowers.Blossom(iso, 2, -2, 5.4f, i % 4 == 0 ? Lilac : White));

        // Climbs the left post up to i = 8 at a height of 2.01, then stays level while x grows by
        // .27 a step; i = 11 gives x = 1.52. Leaves and blossoms both call it and so stay
        // together.
        static Point3 Vine(int i) =>
            new(.2f + i % 3 * .12f + MathF.Max(0, i - 7) * .27f, .72f, .25f + MathF.Min(i, 8) * .22f);
    });

    /// <summary>A white lattice with climbing roses.</summary>
    public static readonly Item Arch = new(4, 1, iso =>
    {
        var leaves = new Ramp("2F8256", "6DBD62", "C2E88A");
        // The far bow is shaded more than the rungs, and the near one not at all, which gives the
        // arch its depth. The order must follow that depth.
        Bow(iso, .18f, White.Shade(.25f));
        Rungs(iso, White.Shade(.12f));
        Climb(iso, leaves.Behind(Hex("1F4F50"), .3f), y: .3f, count: 110, from: .04f, to: .96f, seed: 3);
        Bow(iso, .82f, White);
        Climb(iso, leaves, y: .82f, count: 170, from: .1f, to: .9f, seed: 7);
        foreach (var (i, share) in new[] { .13f, .25f, .36f, .47f, .59f, .7f, .8f, .9f }.Index())
        {
            var (x, z) = Curve(share);
            // Odd clusters sit 7 units lower than even ones. The turn is also passed to Roses,
            // which undoes it for the single blooms.
            iso.At((x, .84f, z), () => iso.At(0, i % 2 * 7 - 2, i * 110, 1, () => Roses(iso, i * 110)));
        }
    });

    /// <summary>Logs, a cloth of red squares and a sign with a basket.</summary>
    public static readonly Item Picnic = new(4, 1, iso =>
    {
        iso.Bar((.35f, .5f, 0), (.35f, .5f, 3), .26f, Wood);
        iso.Bar((3.65f, .5f, 0), (3.65f, .5f, 3), .26f, Wood);
        iso.Bar((-.05f, .5f, 2.95f), (4.05f, .5f, 2.95f), .24f, Wood);
        iso.OnLeft(.55f, .62f, 2.8f, 2.9f, () =>
        {
            for (var i = 0; i < 5; i++)
            {
                // Five flags of 56 at steps of 58 fill the 290 units of this face.
                using var flag = Paths.Poly(3, 58 * i, 0, 58 * i + 56, 0, 58 * i + 28, 58);
                iso.Fill(flag, White);
                // The squares are clipped to the flag; where two half-clear stripes cross, the red
                // gets deeper. The outline follows outside the clip, so it keeps its full width.
                iso.Inside(flag, () =>
                {
                    for (var k = 0; k < 3; k++)
                    {
                        iso.Rect(58 * i + 4 + 20 * k, 0, 10, 60, 0, Red.Opacity(.6f));
                        iso.Rect(58 * i, 4 + 20 * k, 58, 10, 0, Red.Opacity(.6f));
                    }
                });
                iso.Line(flag, Red.Shade(.4f), 1.6f);
            }
        });
        iso.Bar((1.2f, .5f, 3), (1.2f, .5f, 3.3f), .07f, DarkWood);
        iso.Bar((2.8f, .5f, 3), (2.8f, .5f, 3.3f), .07f, DarkWood);
        iso.Box(.9f, .42f, 2.2f, .16f, 3.2f, 1.05f, Hex("FFE7BD"), round: .06f);
        // Starts at the sign's front, .42 + .16, and its top, 3.2 + 1.05. The origin (110, 56) is
        // about the middle of a board of 220 by 105, and the basket fits at 1.45 times its size.
        iso.OnLeft(.9f, .58f, 4.25f, 2.2f, () => iso.At(110, 56, 0, 1.45f, () => Basket(iso)));
    });

    /// <summary>A fir arch with lights.</summary>
    public static readonly Item Christmas = new(4, 1, iso =>
    {
        // The same x as the feet in Curve. The candy ends at 1.5, just below the greenery: a share
        // of .2 lies at about 1.62.
        foreach (var x in new[] { .8f, 3.2f })
        {
            iso.Prism(Foot.Circle(x, .5f, .38f), 0, .2f, Firs.Snow, taper: .75f, soft: .3f);
            Lamps.Striped(iso, (x, .5f, .1f), (x, .5f, 1.5f), .24f);
        }
        var needles = new Ramp("1F6152", "3E9A68", "9BD58C");
        Climb(iso, needles.Behind(Hex("173F4A"), .3f), y: .3f, count: 130, from: .2f, to: .8f, seed: 4, isFir: true);
        // Seventeen points, flattened to x, y, x, y, form a thick band that closes the gaps
        // between the two layers of needles.
        using (var garland = Paths.Curve(false, [.. Enumerable.Range(0, 17).SelectMany(i => Garland(i / 16f))]))
            iso.Line(garland, needles[.16f], 25);
        Climb(iso, needles, y: .7f, count: 230, from: .19f, to: .81f, seed: 5, isFir: true);
        SKColor[] colors = [Red, Sun, Cream];
        for (var i = 0; i < 13; i++)
        {
            // Leaves out 4 to 7, shares of about .40 to .55, where the large bow goes; nine bulbs
            // remain.
            if (i is > 3 and < 8)
                continue;
            var (x, z) = Curve(.21f + i / 12f * .58f);
            var bulb = iso.Point(x, .7f, z);
            var color = colors[i % 3];
            var y = bulb.Y + (i % 2 == 0 ? -7 : 8);
            iso.Shine(bulb.X, y, 17, Sun, .6f);
            iso.KeepSnowOff(Paths.Oval(bulb.X, y, 6, 6));
            iso.Shape(Paths.Oval(bulb.X, y, 5.5f, 5.5f), color, .9f);
            iso.Oval(bulb.X - 1.8f, y - 2, 1.6f, 1.4f, White);
        }
        float[] Garland(float share)
        {
            var (x, z) = Curve(.2f + .6f * share);
            return [iso.Point(x, .7f, z).X, iso.Point(x, .7f, z).Y];
        }

        iso.At((2, .5f, 3.2f), () => iso.At(0, 30, 0, 1.15f, () => Icons.Bow(iso, Red, 2)));
        foreach (var x in new[] { .8f, 3.2f })
            iso.At((x, .5f, 1.35f), () => iso.At(0, 16, 0, .62f, () => Icons.Bow(iso, Sun, 2)));
    });

    /// <summary>
    /// Draws around the origin. The handle comes first so that the body hides its ends, and the
    /// cloth last so that it hangs over the rim.
    /// </summary>
    internal static void Basket(Pen pen)
    {
        pen.KeepSnowOff(Paths.Rect(-36, -32, 72, 60, 16));
        pen.Stroke(DarkWood, 5, -24, -4, -16, -30, 16, -30, 24, -4);
        pen.Shape(Paths.Poly(7, -34, -6, 34, -6, 27, 28, -27, 28), Wood, 2);
        for (var y = 3; y < 26; y += 8)
            pen.Stroke(DarkWood.Opacity(.7f), 3, -27, y, 27, y);
        pen.Shape(Paths.Poly(3, -36, -12, 36, -12, 30, 2, 12, -2, 0, 6, -12, -2, -30, 2), Red, 1.4f);
    }

    /// <summary>
    /// Centred on x and on the gate's middle line at .5; the cap juts out .06 on each side and adds
    /// .12 to the height.
    /// </summary>
    private static void Post(Iso iso, float x, float height, SKColor color)
    {
        iso.Box(x - .17f, .33f, .34f, .34f, 0, height, color, round: .05f);
        iso.Box(x - .23f, .27f, .46f, .46f, height, .12f, color.Light(.2f), round: .05f);
    }

    /// <summary>Two wings of pickets, lower towards the middle, with a heart where they meet.</summary>
    private static void Doors(Iso iso, SKColor color)
    {
        foreach (var z in new[] { .25f, .75f })
            iso.Box(.45f, .47f, 3.1f, .06f, z, .1f, color, round: .02f);
        for (var i = 0; i < 8; i++)
        {
            // Measures the distance from the middle between pickets 3 and 4: the outer ones are
            // about 1.34 high, the inner two about 1.0.
            var height = .95f + .11f * MathF.Abs(i - 3.5f);
            iso.Box(.5f + .385f * i, .46f, .27f, .1f, .08f, height, color, round: .04f);
        }
        iso.OnLeft(1.6f, .57f, .95f, .8f, () =>
        {
            iso.KeepSnowOff(Paths.Oval(40, 22, 34, 30));
            iso.Shape(Paths.Blob(40, 46, 14, 20, 20, 4, 40, 13, 60, 4, 66, 20), Rose, 2);
        });
    }

    /// <summary>Leaves in two sizes, or sprigs of fir, around the bow. The lower ones of each layer lie in the shade.</summary>
    private static void Climb(Iso iso, Ramp ramp, float y, int count, float from, float to, int seed, bool isFir = false)
    {
        // The fixed seed repeats the same plant at each painting. An added, removed or reordered
        // call to random changes the leaves after it.
        var random = new Random(seed);
        for (var i = 0; i < count; i++)
        {
            // Steps of .618034 modulo 1 spread the leaves evenly for any count: 0, .618, .236,
            // .854 and so on. Neighbours in the sequence lie far apart, so the overlaps look
            // mixed.
            var (x, z) = Curve(from + (to - from) * (i * .618034f % 1));
            var (across, up) = (random.NextSingle() * 2 - 1, random.NextSingle() * 2 - 1);
            var size = i % 3 == 0 ? 15 : 10.5f;
            // Leaves further up get a lighter place on the ramp. The sum runs from .08 to nearly
            // 1.08, hence the clamp.
            var color = ramp[Math.Clamp(.5f + up * .3f - across * .12f + random.NextSingle() * .16f, 0, 1)];
            iso.At((x, y, z), () => iso.At(across * 11.5f, -up * 12, random.Next(360), size, () =>
            {
                // Both outlines are one unit long and grow by size, and so do the strokes: .07
                // becomes about 1 at size 15.
                using var leaf = isFir
                    ? Paths.Poly(.06f, 0, -.1f, .5f, -.3f, .55f, -.12f, 1, 0, .55f, .12f, .5f, .3f, 0, .1f)
                    : Paths.Blob(0, 0, .35f, -.32f, .75f, -.2f, 1, 0, .75f, .2f, .35f, .32f);
                iso.Fill(leaf, color.Light(.12f), color.Shade(.16f));
                iso.Stroke(color.Shade(.3f).Opacity(.6f), .07f, .1f, 0, .8f, 0);
            }));
        }
    }

    /// <summary>
    /// The cluster arrives turned, so each bloom is turned back by the same angle and stays
    /// upright.
    /// </summary>
    private static void Roses(Iso iso, float turn)
    {
        foreach (var (x, y, size, color) in new[] { (-7f, 3f, 7.2f, "FFD3DC"), (7, 4, 6.4f, "F3627F"), (0, -6, 8.4f, "F3627F") })
            iso.At(x, y, -turn, 1, () => Pots.RoseBloom(iso, size, Hex(color)));
    }

    /// <summary>Crossed laths between the two bows.</summary>
    private static void Rungs(Iso iso, SKColor color)
    {
        const int count = 15;
        for (var i = 0; i < count; i++)
        {
            // Joins neighbouring points crosswise between depths .18 and .82, the depths of the
            // two bows in Arch.
            var ((x, z), (nextX, nextZ)) = (Curve((float)i / count), Curve((i + 1f) / count));
            iso.Bar((x, .18f, z), (nextX, .82f, nextZ), .05f, color);
            iso.Bar((nextX, .18f, nextZ), (x, .82f, z), .05f, color);
        }
    }

    /// <summary>A point on a bow, from the foot on the left to the one on the right. Beside the feet there is room for fences.</summary>
    private static (float X, float Z) Curve(float share)
    {
        // The first and last 26 percent are the upright legs, .8 from either end of the four
        // tiles.
        const float straight = .26f, margin = .8f;
        if (share < straight)
            return (margin, share / straight * 2.1f);
        if (share > 1 - straight)
            return (4 - margin, (1 - share) / straight * 2.1f);
        // Maps the middle part to 0 to 180 degrees. At .26 it gives (.8, 2.1), where the leg ends,
        // so the line has no step; .5 gives the top, (2, 3.35).
        var (sin, cos) = MathF.SinCos((share - straight) / (1 - 2 * straight) * MathF.PI);
        return (2 - (2 - margin) * cos, 2.1f + 1.25f * sin);
    }

    private static void Bow(Iso iso, float y, SKColor color)
    {
        for (var i = 0; i < 24; i++)
        {
            var ((x, z), (nextX, nextZ)) = (Curve(i / 24f), Curve((i + 1) / 24f));
            iso.Bar((x, y, z), (nextX, y, nextZ), .1f, color);
        }
    }
}
