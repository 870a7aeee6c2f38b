using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The cloths and trimmings that costumes share.</summary>
internal static class Sewing
{
    /// <summary>A shaded shape with its pattern and its seam.</summary>
    public static void Patch(this Pen pen, SKPath shape, SKColor color, Action? pattern = null)
    {
        pen.Shape(shape, color);
        if (pattern != null)
            pen.Inside(shape, pattern);
        pen.Line(shape, color.Line(), pen.SeamWidth());
    }

    public static float SeamWidth(this Pen pen) =>
        Costume.LineWidth * pen switch { ShelfPen shelf => shelf.LineScale, CloseUpPen => .6f, _ => 1 };

    /// <summary>Cloth for a slot that the rig cuts; it ends at the hem.</summary>
    public static void Cloth(this Pen pen, SKColor color, float hem = 110) => pen.Fill(Above(hem), color.Light(.2f), color.Shade(.1f));

    /// <summary>Everything above a hem, which curves around the body and is lowest in the middle.</summary>
    public static SKPath Above(float hem) => Paths.Build(path =>
    {
        path.AddPath(Around(hem));
        path.LineTo(95, -110);
        path.LineTo(-95, -110);
        path.Close();
    });

    /// <summary>A line around the body, seen from a little above.</summary>
    public static SKPath Around(float y) => Paths.Build(path =>
    {
        path.MoveTo(-95, y - 50);
        path.QuadTo(0, y + 50, 95, y - 50);
    });

    public static void Stripes(this Pen pen, SKColor color, float width, float apart, float hem, float top = -60)
    {
        for (var y = hem - width / 2; y > top; y -= apart)
            pen.Line(Around(y), color, width);
    }

    public static void Ribs(this Pen pen, SKColor color, float top, float bottom, float apart = 5)
    {
        for (var x = -60f; x <= 60; x += apart)
            pen.Stroke(color, 1.2f, x, top, x, bottom);
    }

    /// <summary>Repeats a motif in staggered rows around (0, 0).</summary>
    public static void Repeat(this Pen pen, float apart, Action motif)
    {
        var count = (int)(64 / apart);
        for (var row = -count; row <= count; row++)
        {
            for (var column = -count; column <= count; column++)
                pen.At((column + (row & 1) * .5f) * apart, row * apart * .85f, 0, 1, motif);
        }
    }

    public static void PolkaDots(this Pen pen, SKColor color, float radius, float apart) =>
        pen.Repeat(apart, () => pen.Oval(0, 0, radius, radius, color));

    public static void Lattice(this Pen pen, SKColor color, float width, float apart)
    {
        for (var x = -120f; x <= 120; x += apart)
        {
            foreach (var s in Paths.Sides)
                pen.Stroke(color, width, x - 80 * s, -80, x + 40 * s, 40);
        }
    }

    public static void Knit(this Pen pen, SKColor color) => pen.Repeat(8, () => pen.Stroke(color, 1.1f, -2, -1.5f, 0, 1.5f, 2, -1.5f));

    public static void Gleam(this Pen pen, params float[] curve) => pen.Stroke(White.Opacity(.65f), 2.4f, curve);

    public static void Bead(this Pen pen, float x, float y, float radius, SKColor color)
    {
        pen.Patch(Paths.Oval(x, y, radius, radius), color);
        pen.Oval(x - radius * .3f, y - radius * .35f, radius * .3f, radius * .24f, White.Opacity(.85f));
    }

    public static void Bobble(this Pen pen, float x, float y, float radius, SKColor color) =>
        pen.Patch(Paths.Fluffy(Paths.Oval(x, y, radius, radius), 6.5f, .32f), color);

    public static void Heart(this Pen pen, float x, float y, float radius, SKColor color) => pen.Patch(HeartShape(x, y, radius), color);

    public static SKPath HeartShape(float x, float y, float radius) => Paths.Build(path =>
    {
        path.MoveTo(x, y + radius);
        path.CubicTo(x - radius * 1.75f, y - radius * .1f, x - radius * .7f, y - radius * 1.45f, x, y - radius * .5f);
        path.CubicTo(x + radius * .7f, y - radius * 1.45f, x + radius * 1.75f, y - radius * .1f, x, y + radius);
        path.Close();
    });

    public static void Flower(this Pen pen, float x, float y, float radius, SKColor color, int petals = 5)
    {
        pen.Patch(Paths.Petals(x, y, radius, petals, .55f), color);
        pen.Bead(x, y, radius * .3f, color == Sun ? Orange : Sun);
    }

    /// <summary>A leaf that grows from (x, y); at 0 degrees it points up.</summary>
    public static void Leaf(this Pen pen, float x, float y, float degrees, float length, SKColor color) => pen.At(x, y, degrees, 1, () =>
    {
        var side = length * .48f;
        var widest = length * -.42f;
        pen.Patch(Paths.Poly(length * .45f, 0, 0, 0, 0, side, widest, 0, -length, 0, -length, -side, widest), color);
        pen.Stroke(color.Shade(.4f), 1.1f, 0, -1, 0, length * -.7f);
    });

    /// <summary>Two loops and two tails around a knot at (0, 0), 44 wide.</summary>
    public static void Bow(this Pen pen, SKColor color, Action? pattern = null)
    {
        foreach (var s in Paths.Sides)
        {
            pen.Patch(Paths.Poly(1.5f, 0, 0, 6 * s, 1, 17 * s, 16, 11 * s, 15, 8 * s, 20), color.Shade(.15f));
            pen.Patch(Paths.Blob(0, 0, 11 * s, -11, 21 * s, -10, 22 * s, 5, 12 * s, 8), color, pattern);
            pen.Stroke(color.Shade(.45f), 1.4f, 4 * s, -.5f, 11 * s, -2.5f);
        }
        pen.Patch(Paths.Oval(0, 0, 4.6f, 5.2f), color.Light(.2f));
    }

    /// <summary>A band for the neck slot.</summary>
    public static void Collar(this Pen pen, SKColor color, float width, Action? pattern = null) =>
        pen.Patch(Paths.Ribbon(width, -24, -2, -13, 4, 0, 6, 13, 4, 24, -2), color, pattern);

    /// <summary>A band over the crown, for the hat slot.</summary>
    public static void Headband(this Pen pen, SKColor color) =>
        pen.Patch(Paths.Ribbon(6, -33, 7, -19, -2, 0, -5, 19, -2, 33, 7), color);

    /// <summary>The crown of a round hat that sits on y = 6.</summary>
    public static SKPath Dome(float halfWidth, float height) => Paths.Build(path =>
    {
        path.MoveTo(-halfWidth, 6);
        path.CubicTo(-halfWidth, -height * 1.35f, halfWidth, -height * 1.35f, halfWidth, 6);
        path.QuadTo(0, 13, -halfWidth, 6);
        path.Close();
    });

    /// <summary>The turned-up edge of a <see cref="Dome"/>.</summary>
    public static SKPath Cuff(float halfWidth, float width) =>
        Paths.Ribbon(width, -halfWidth, 4, -halfWidth / 2, 7.5f, 0, 8.6f, halfWidth / 2, 7.5f, halfWidth, 4);
}
