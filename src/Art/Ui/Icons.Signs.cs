/*
 * Turns short lists of points into action icons. Most go through Sign, which draws a wide dark
 * line and then a narrower white one over it, so that the dark remains as a rim. Left and Down are
 * turns of Right and change with it, while Restore repeats the two strokes in blue.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <content>Icons of actions: white strokes with a dark rim, which stand out from any background.</content>
public static partial class Icons
{
    /// <summary>
    /// The full width of the dark line under the white one: (21 - 13) / 2 leaves 4 to be seen on
    /// each side.
    /// </summary>
    private const float Rim = 21;
    private const float Stroke = 13;

    public static void Cross(Pen pen) => Sign(pen, [-23, -23, 23, 23], [23, -23, -23, 23]);

    public static void Check(Pen pen) => Sign(pen, [-28, 2, -8, 22, 29, -20]);

    public static void Plus(Pen pen) => Sign(pen, [-27, 0, 27, 0], [0, -27, 0, 27]);

    public static void Back(Pen pen) => Sign(pen, [10, -28, -18, 0, 10, 28]);

    public static void Next(Pen pen) => Sign(pen, [-10, -28, 18, 0, -10, 28]);

    public static void Left(Pen pen) => pen.At(0, 0, 180, 1, () => Right(pen));

    public static void Right(Pen pen) => Sign(pen, [-30, 0, 30, 0], [6, -25, 31, 0, 6, 25]);

    /// <summary>
    /// A positive turn is clockwise, as y grows downward: the arrow's end at (30, 0) comes to (0,
    /// 30).
    /// </summary>
    public static void Down(Pen pen) => pen.At(0, 0, 90, 1, () => Right(pen));

    public static void Play(Pen pen) => Sign(pen, Paths.Poly(4, -18, -27, 28, 0, -18, 27));

    /// <summary>A circular arrow. It is coloured, since it stands on pale buttons.</summary>
    public static void Restore(Pen pen)
    {
        // Runs clockwise from just right of the top and leaves a gap of 80 degrees at the upper
        // left, into which the head points.
        using var arc = Paths.Build(path => path.AddArc(new(-29, -25, 29, 33), -75, 280));
        using var head = Paths.Poly(3, 4, -46, 4, -4, -30, -25);
        // Half of this width is covered by the fill, so 4 remain, as on the arc. Both dark lines
        // come before both light ones, or a rim would cut the head from the arc.
        pen.Line(head, Blue.Line(), Rim - Stroke);
        pen.Line(arc, Blue.Line(), Rim);
        pen.Line(arc, Blue.Light(.15f), Stroke);
        pen.Fill(head, Blue.Light(.15f));
    }

    /// <summary>A frame around all, with a check.</summary>
    public static void Select(Pen pen) => Sign(pen,
        [-36, -18, -36, -36, -18, -36], [18, -36, 36, -36, 36, -18],
        [36, 18, 36, 36, 18, 36], [-18, 36, -36, 36, -36, 18],
        [-14, 1, -3, 12, 15, -9]);

    public static void Flip(Pen pen)
    {
        pen.Shape(Paths.Poly(7, -12, -30, -12, 30, -44, 30), SKColors.White, Line, .2f);
        pen.Shape(Paths.Poly(7, 12, -30, 12, 30, 44, 30), Sky, Line);
        for (var y = -36; y < 40; y += 18)
            pen.Stroke(Ink, Line, 0, y, 0, y + 7);
    }

    /// <summary>Strokes, each given by its points: x, y, x, y.</summary>
    private static void Sign(Pen pen, params float[][] strokes) => Sign(pen, Paths.Build(path =>
    {
        // Two numbers make a point, so the six of Check give three. An odd count leaves a last
        // chunk of one number, and point[1] throws. All strokes share one path, so no rim crosses
        // another stroke.
        foreach (var stroke in strokes)
            path.AddPoly([.. stroke.Chunk(2).Select(point => new SKPoint(point[0], point[1]))], close: false);
    }), filled: false);

    private static void Sign(Pen pen, SKPath path, bool filled = true)
    {
        // Takes over the path and disposes it, so callers must hand in a new one and never one
        // that is kept for reuse.
        using (path)
        {
            pen.Line(path, Ink.Opacity(.75f), Rim);
            pen.Line(path, White, Stroke);
            if (filled)
                pen.Fill(path, White);
        }
    }
}
