/*
 * Fills simple ornaments into whatever frame the caller has set on the pen, so place, turn and
 * size come from pen.At around the call. The drawing methods first call KeepFree, which keeps snow
 * off an oval of about the size of a motif, and then paint in the colour they are given.
 */
using SkiaSharp;

namespace Art;

/// <summary>Printed and embroidered ornaments in one colour, each about 100 wide around (0, 0).</summary>
public static class Motifs
{
    /// <summary>Deeply notched, so that it stays a heart when it is seen from the side.</summary>
    public static readonly SKPath HeartPath = Paths.Build(path =>
    {
        // The right half repeats the left with x negated. The path is built once and shared, so a
        // caller must not change or dispose it.
        path.MoveTo(0, -21);
        path.CubicTo(-7, -50, -52, -46, -50, -13);
        path.CubicTo(-47, 9, -16, 21, 0, 38);
        path.CubicTo(16, 21, 47, 9, 50, -13);
        path.CubicTo(52, -46, 7, -50, 0, -21);
        path.Close();
    });

    public static void Paw(Pen pen, SKColor color)
    {
        KeepFree(pen);
        pen.Fill(Icons.PawPad, color);
        foreach (var (x, y, turn) in new[] { (-36f, -2f, -24f), (-14, -28, -8), (14, -28, 8), (36, -2, 24) })
            pen.At(x, y, turn, 1, () => pen.Oval(0, 0, 11, 15, color));
    }

    public static void Heart(Pen pen, SKColor color)
    {
        KeepFree(pen);
        pen.Fill(HeartPath, color);
    }

    public static void Star(Pen pen, SKColor color)
    {
        KeepFree(pen);
        pen.Fill(Paths.Star(50, .52f), color);
    }

    public static void Moon(Pen pen, SKColor color)
    {
        KeepFree(pen);
        pen.Fill(Paths.Blob(10, -48, -28, -34, -42, 4, -22, 38, 18, 46, 38, 30, 6, 18, -10, -10), color);
    }

    public static void Snowflake(Pen pen, SKColor color)
    {
        KeepFree(pen);
        for (var i = 0; i < 6; i++)
        {
            // One arm points up and is repeated at steps of 60 degrees.
            pen.At(0, 0, i * 60, 1, () =>
            {
                pen.Stroke(color, 8, 0, 0, 0, -46);
                pen.Stroke(color, 7, -14, -40, 0, -25);
                pen.Stroke(color, 7, 14, -40, 0, -25);
            });
        }
    }

    public static void Leaf(Pen pen, SKColor color)
    {
        KeepFree(pen);
        pen.Fill(Paths.Blob(0, -48, 22, -14, 18, 22, 0, 42, -18, 22, -22, -14), color);
        pen.Stroke(color.Light(.6f), 4, 0, -26, 0, 46);
    }

    public static void Rose(Pen pen, SKColor color)
    {
        KeepFree(pen);
        pen.Fill(Paths.Petals(0, 0, 48, 6, .2f), color);
        // The swirl has a fixed colour. Tone must be named here, because Rose alone means this
        // method.
        pen.Stroke(Tone.Rose, 6, -24, 4, -8, 22, 16, 16, 22, -6, 4, -20, -10, -6, 2, 6);
    }

    private static void KeepFree(Pen pen) => pen.KeepSnowOff(Paths.Oval(0, -3, 50, 48));
}
