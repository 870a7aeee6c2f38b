/*
 * Draws the rug under a parcel and the flags above it. The rug is painted as a circle and
 * flattened to .46 of its height, while each string of flags takes both its flags and its cord
 * from one curve, so that they can't drift apart.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>What surrounds a parcel while it is opened.</summary>
public static class ParcelScenery
{
    private static readonly SKColor[] Colors = [Coral, Sun, Mint, Sky, Pink, Cream];

    /// <summary>A round rug with a lace edge, around (0, 0).</summary>
    public static void Rug(Pen pen) => pen.At(0, 0, 0, 1, .46f, () =>
    {
        using var lace = Paths.Petals(0, 0, 520, 36, .06f);
        pen.At(0, 34, 0, 1, () => pen.Soft(lace, Night.Opacity(.35f), 16));
        pen.Fill(lace, Cream, White);
        pen.Line(lace, Cream.Line(), 7);
        // 36 steps of 10 degrees close the circle.
        for (var i = 0; i < 36; i++)
            pen.At(0, 0, i * 10, 1, () => pen.Oval(478, 0, 10, 10, Rose.Opacity(.6f)));
        pen.Oval(0, 0, 446, 446, Pink);
        pen.Oval(0, 0, 420, 420, Pink.Light(.6f));
        pen.Line(Paths.Oval(0, 0, 392, 392), White, 9);
    });

    /// <summary>Two strings of flags along the upper edge, from x = 0 over a width.</summary>
    public static void Bunting(Pen pen, float width)
    {
        Flags(pen, width, new(0, 40), 170, sag: 130, flags: 10, size: .8f);
        Flags(pen, width, new(0, 210), 10, sag: 170, flags: 8, size: 1);
    }

    private static void Flags(Pen pen, float width, SKPoint left, float rightY, float sag, int flags, float size)
    {
        // A straight line between the ends plus a parabola that is 0 at both and the full sag in
        // the middle: the first string hangs at 105 + 130 = 235 there.
        float HeightAt(float share) => float.Lerp(left.Y, rightY, share) + sag * 4 * share * (1 - share);

        for (var i = 0; i < flags; i++)
        {
            var share = (i + .5f) / flags;
            var slope = float.RadiansToDegrees(MathF.Atan2(HeightAt(share + .01f) - HeightAt(share), width * .01f));
            // Adding the number of flags lets the strings start with different colours, 10 % 6 = 4
            // and 8 % 6 = 2. The smaller string is mixed with .32 of lilac, the full-sized one
            // with none.
            var color = Colors[(i + flags) % Colors.Length].Mix(Lilac, (1 - size) * 1.6f);
            pen.At(width * share, HeightAt(share), slope, size, () =>
            {
                pen.Shape(Paths.Poly(6, -56, 0, 56, 0, 0, 128), color, 4);
                pen.At(0, 42, 0, .4f, () => Motifs.Paw(pen, White.Opacity(.8f)));
            });
        }
        pen.Stroke(Cream, 6, [.. Enumerable.Range(0, 11).SelectMany(i => new[] { width * i / 10, HeightAt(i / 10f) })]);
    }
}
