using System.Numerics;
using SkiaSharp;
using static Art.ParcelShape;
using static Art.Tone;

namespace Art;

/// <summary>The flat parts of a paper parcel, each drawn from (0, 0) to the right and down, and the whole closed parcel.</summary>
public static class Parcels
{
    /// <summary>The length of tape that carries one paw print.</summary>
    public const float TapePeriod = 112;

    private const float FlapRadius = 30;
    private const float Line = 7;

    /// <summary>Closed and taped, about 100 wide around (0, 0).</summary>
    public static void Closed(Pen pen, ParcelStyle style) => pen.At(0, 28, 0, .14f, () =>
    {
        Shadow(pen);
        On(pen, ParcelShape.Side, () => Side(pen, style));
        On(pen, ParcelShape.Front, () => Front(pen, style));
        On(pen, BackFlap(0), () => Flap(pen, style, Width, isOutside: true));
        On(pen, FrontFlap(0), () => Flap(pen, style, Width, isOutside: true));
        On(pen, Top, () => pen.At(0, (Breadth - TapeWidth) / 2, 0, 1, () => Tape(pen, style, 0, Width, isOutside: true)));
        On(pen, ParcelShape.Side, () => pen.At((Breadth + TapeWidth) / 2, 0, 90, 1, () => TapeEnd(pen, style)));
    });

    /// <summary>Around the middle of the base.</summary>
    public static void Shadow(Pen pen) => pen.At(0, Height + 14, 0, 1, () => On(pen, Top, () =>
        pen.Soft(Paths.Rect(-26, -10, Width + 90, Breadth + 50, 60), Hex("4A2850").Opacity(.36f), 20)));

    public static void Front(Pen pen, ParcelStyle style)
    {
        using var face = Paths.Rect(0, 0, Width, Height, 5);
        pen.Fill(face, style.Paper.Light(.16f), style.Paper.Shade(.12f), 80);
        pen.Inside(face, () =>
        {
            Print(pen, style, Width, Height, style.Paper.Light(.6f).Opacity(.75f));
            pen.Rect(0, Height - 46, Width, 46, 0, style.Tape.Shade(.06f));
            for (var x = 20f; x < Width; x += 40)
                pen.Oval(x, Height - 46, 20, 14, style.Tape.Shade(.06f));
            pen.Stroke(White.Opacity(.6f), 8, 16, 13, Width - 16, 13);
        });
        pen.At(Width / 2, Height / 2 - 20, -5, 1, () => Sticker(pen, style));
        Outline(pen, style.Paper, Width, Height, 1, 1);
    }

    public static void Side(Pen pen, ParcelStyle style)
    {
        using var face = Paths.Rect(0, 0, Breadth, Height, 5);
        pen.Fill(face, style.Paper.Shade(.28f), style.Paper.Shade(.45f));
        pen.Inside(face, () =>
        {
            Print(pen, style, Breadth, Height, style.Paper.Light(.3f).Opacity(.45f));
            pen.Rect(0, Height - 46, Breadth, 46, 0, style.Tape.Shade(.4f));
            for (var x = 25f; x < Breadth; x += 50)
                pen.Oval(x, Height - 46, 25, 14, style.Tape.Shade(.4f));
        });
        Outline(pen, style.Paper, Breadth, Height, .4f, .7f);
    }

    /// <summary>What shows through the open top: the back wall and the left wall.</summary>
    public static void Inside(Pen pen, ParcelStyle style)
    {
        pen.Fill(Paths.Rect(0, 0, Width, Breadth, 5), style.Paper.Shade(.55f), style.Paper.Shade(1).Shade(.4f));
        pen.Fill(Paths.Poly(1, 0, 0, 0, Breadth, 150, Breadth), style.Paper.Shade(1).Opacity(.45f));
        Outline(pen, style.Paper, Width, Breadth, .9f, .55f);
    }

    public static void Flap(Pen pen, ParcelStyle style, float length, bool isOutside)
    {
        using var face = Paths.Rect(0, 0, length, FlapLength, FlapRadius);
        var color = isOutside ? style.Paper.Light(.42f) : style.Paper.Mix(Cream, .62f);
        pen.Fill(face, isOutside ? color : color.Shade(.22f), color.Light(.15f));
        pen.Inside(face, () =>
        {
            if (isOutside)
            {
                Print(pen, style, length, FlapLength, White.Opacity(.6f));
                return;
            }
            for (var x = 20f; x < length; x += 26)
                pen.Rect(x, 14, 5, FlapLength - 28, 2, color.Shade(.5f).Opacity(.18f));
        });
        Outline(pen, style.Paper, length, FlapLength, length < Width ? .6f : .9f, .65f, FlapRadius * .7f);
    }

    /// <summary>The stretch of the tape between two distances from its start.</summary>
    public static void Tape(Pen pen, ParcelStyle style, float from, float to, bool isOutside)
    {
        var color = isOutside ? style.Tape : style.Tape.Light(.4f);
        pen.Canvas.Save();
        pen.Canvas.ClipRect(new(0, -10, to - from, TapeWidth + 10));
        pen.Rect(-10, -4, to - from + 20, TapeWidth + 8, 0, style.Tape.Line());
        pen.Rect(-10, 4, to - from + 20, TapeWidth - 8, 0, color);
        pen.Rect(-10, 12, to - from + 20, 7, 0, White.Opacity(.5f));
        for (var x = TapePeriod / 2; x < to + TapePeriod; x += TapePeriod)
            pen.At(x - from, TapeWidth / 2 + 3, -90, .9f, .7f, () => Motifs.Paw(pen, White.Opacity(isOutside ? .95f : .6f)));
        pen.Canvas.Restore();
    }

    /// <summary>The serrated end of the tape.</summary>
    public static void TapeEnd(Pen pen, ParcelStyle style)
    {
        const float length = 62;
        const int teeth = 8;
        var edge = Enumerable.Range(0, teeth + 1).SelectMany(i => new[] { length + i % 2 * 14, TapeWidth * i / teeth });
        using var end = Paths.Poly(1, [0, 0, .. edge, 0, TapeWidth]);
        pen.Fill(end, style.Tape.Shade(.12f));
        pen.Line(end, style.Tape.Line(), 6);
    }

    /// <summary>A stretch of torn paper where the tape was, with the gap between the flaps glowing.</summary>
    public static void Torn(Pen pen, ParcelStyle style, float length, int seed)
    {
        var (upper, lower) = (22 + seed * 7 % 4 * 5, TapeWidth - 22 - seed * 5 % 4 * 6);
        using var strip = Paths.Poly(1, 0, 18, length / 2, upper, length, 18, length, TapeWidth - 18, length / 2, lower, 0, TapeWidth - 18);
        pen.Fill(strip, style.Paper.Mix(White, .8f));
        pen.Rect(0, TapeWidth / 2 - 15, length, 30, 0, Sun);
        pen.Rect(0, TapeWidth / 2 - 8, length, 16, 0, SKColors.White);
    }

    /// <summary>Crumpled sheets that stand in the parcel, as wide as it is and 300 high.</summary>
    public static void Tissue(Pen pen, ParcelStyle style, bool isFront)
    {
        var count = isFront ? 5 : 4;
        foreach (var i in Enumerable.Range(0, count).OrderBy(i => i % 2))
        {
            var side = i / (count - 1f) * 2 - 1;
            var color = (i % 2 == 0 ? style.Tissue : White).Shade(isFront ? 0 : .1f);
            pen.At(Width / 2 + side * 150, 270 + i * 37 % 3 * 10, side * 11, isFront ? .85f : 1, 1, () => Sheet(pen, color));
        }
    }

    /// <summary>A white shaft of light that rises from (0, 0); it is tinted where it is used.</summary>
    public static void Beam(Pen pen)
    {
        using var shaft = Paths.Poly(1, -12, 0, -44, -360, 44, -360, 12, 0);
        pen.Fill(shaft, SKColors.White.Opacity(0), SKColors.White.Opacity(.85f));
    }

    private static void Sheet(Pen pen, SKColor color)
    {
        using var sheet = Paths.Build(path =>
        {
            path.MoveTo(-50, 0);
            path.CubicTo(-60, -70, -124, -150, -92, -192);
            path.QuadTo(-78, -208, -56, -198);
            path.CubicTo(-56, -250, -10, -252, 2, -220);
            path.CubicTo(22, -262, 68, -246, 62, -204);
            path.CubicTo(132, -206, 70, -90, 50, 0);
            path.Close();
        });
        pen.Fill(sheet, color.Light(.45f), color.Shade(.3f));
        pen.Fill(Paths.Poly(1, 2, -212, -8, 0, -34, -150), color.Shade(.45f).Opacity(.3f));
        pen.Fill(Paths.Poly(1, 62, -200, 24, 0, 36, -170), color.Shade(.45f).Opacity(.3f));
        pen.Line(sheet, color.Line().Opacity(.8f), 4.5f);
    }

    private static void Sticker(Pen pen, ParcelStyle style)
    {
        using var sticker = Paths.Petals(0, 0, 122, 16, .09f);
        pen.At(3, 7, 0, 1, () => pen.Soft(sticker, style.Paper.Shade(1).Opacity(.5f), 5));
        pen.Fill(sticker, White, Cream);
        pen.Line(sticker, style.Paper.Line(), 5);
        for (var i = 0; i < 24; i++)
            pen.At(0, 0, i * 15, 1, () => pen.Rect(-6, -97, 12, 5, 2.5f, style.Tape));
        pen.At(0, 0, 0, 1.5f, () => style.Emblem(pen));
    }

    private static void Print(Pen pen, ParcelStyle style, float width, float height, SKColor color)
    {
        for (var row = 0; row * 78 < height; row++)
        {
            for (var x = 52f + row % 2 * 57; x < width + 20; x += 114)
            {
                pen.At(x, 58 + row * 78, (x + row * 47) % 60 - 30, .42f, () => style.Motif(pen, color));
                pen.Oval(x - 57, 58 + row * 78, 5, 5, color);
            }
        }
    }

    /// <summary>The projection squeezes a face by these factors; its line is widened to make up for that.</summary>
    private static void Outline(Pen pen, SKColor paper, float width, float height, float squeezeX, float squeezeY, float radius = 3) =>
        pen.At(0, 0, 0, 1 / squeezeX, 1 / squeezeY, () =>
            pen.Line(Paths.Rect(0, 0, width * squeezeX, height * squeezeY, radius), paper.Line(), Line));

    private static void On(Pen pen, Matrix3x2 face, Action draw)
    {
        pen.Canvas.Save();
        pen.Canvas.Concat(new SKMatrix(face.M11, face.M21, face.M31, face.M12, face.M22, face.M32, 0, 0, 1));
        draw();
        pen.Canvas.Restore();
    }
}
