using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Glasses for ice cream and toppings. The middle of the mouth is at (0, 0).</summary>
public static class Glassware
{
    /// <summary>So far below the mouth of a glass for ice cream.</summary>
    public const float Ground = 198;

    private const float LineWidth = 5;

    public static readonly SKColor Clear = Hex("DDF3FA");

    /// <summary>A round bowl on a stem.</summary>
    public static void Goblet(Pen pen, Swirl swirl, SKColor sauce)
    {
        pen.Shape(Paths.Oval(0, Ground - 18, 104, 20), Clear, LineWidth);
        pen.Shape(Paths.Poly(8, -26, 138, 26, 138, 16, 162, 38, Ground - 18, -38, Ground - 18, -16, 162), Clear, LineWidth);
        using var bowl = Paths.Mirror(0, -20, 168, -10, 162, 54, 128, 106, 58, 144, 0, 150);
        Fill(pen, bowl, swirl, sauce);
        pen.Stroke(White.Opacity(.85f), 14, -136, 34, -126, 66, -102, 96);
        pen.Stroke(White.Opacity(.5f), 8, 134, 40, 124, 70);
    }

    /// <summary>A tall glass that narrows down to its foot.</summary>
    public static void Parfait(Pen pen, Swirl swirl, SKColor sauce)
    {
        pen.Shape(Paths.Mirror(0, 136, 60, 142, 74, 162, 110, 178, 98, 194, 0, Ground), Clear, LineWidth);
        using var glass = Paths.Mirror(0, -20, 164, -14, 156, 30, 124, 90, 98, 134, 66, 160, 0, 166);
        Fill(pen, glass, swirl, sauce);
        pen.Stroke(White.Opacity(.85f), 13, -132, 34, -112, 80, -92, 116);
        pen.Stroke(White.Opacity(.5f), 8, 130, 40, 114, 80);
    }

    /// <summary>The long dish of a banana split.</summary>
    public static void Boat(Pen pen, Swirl swirl, SKColor sauce)
    {
        pen.Shape(Paths.Poly(10, -70, 150, 70, 150, 112, Ground, -112, Ground), Clear, LineWidth);
        using var boat = Paths.Blob(-290, 20, -180, 46, 0, 54, 180, 46, 290, 20, 246, 106, 140, 158, 0, 166, -140, 158, -246, 106);
        Fill(pen, boat, swirl, sauce);
        pen.Stroke(White.Opacity(.85f), 13, -244, 58, -204, 106, -154, 130);
    }

    /// <summary>The near side of a glass, over what shines through it.</summary>
    public static void Front(Pen pen, SKPath wall)
    {
        pen.Fill(wall, Clear.Opacity(.3f));
        pen.Line(wall, Clear.Line(), LineWidth);
    }

    /// <summary>Cream with two layers of sauce.</summary>
    private static void Fill(Pen pen, SKPath glass, Swirl swirl, SKColor sauce)
    {
        pen.Fill(glass, Clear);
        using var content = Paths.Shrink(glass, 14);
        pen.Fill(content, swirl.Color.Light(.3f), swirl.Color.Mix(swirl.Deep, .3f), 60);
        pen.Inside(content, () =>
        {
            pen.Fill(Paths.Blob(-300, 112, -100, 102, -30, 116, 40, 104, 110, 116, 300, 106, 300, 220, -300, 220), sauce);
            pen.Stroke(sauce, 18, -280, 76, -200, 62, -120, 56, -50, 74, 20, 58, 90, 74, 180, 58, 280, 74);
        });
        pen.Line(glass, Clear.Line(), LineWidth);
    }
}
