using System.Numerics;
using SkiaSharp;

namespace Art;

/// <summary>The shapes and the shading that all parts of an animal share.</summary>
internal static class Fur
{
    private static readonly SKColor Shade = Tone.Hex("A8527A").Opacity(.17f);

    /// <summary>Warm and dark, but blue-grey around white fur, so that it stands out from snow and pale floors.</summary>
    public static SKColor LineOf(SKColor fur) =>
        fur.Shade(1).Mix(Tone.Hex(IsPale(fur) ? "2C3350" : "432428"), IsDark(fur) ? .5f : .76f).Shade(IsDark(fur) ? .5f : 0);

    public static bool IsDark(SKColor fur) => fur.Red * .3f + fur.Green * .59f + fur.Blue * .11f < 104;

    public static bool IsPale(SKColor fur) => MathF.Min(fur.Red, MathF.Min(fur.Green, fur.Blue)) > 225;

    public static SKColor PadOf(Breed breed) => breed.Inner.Mix(Tone.Rose, .55f);

    public static SKPath With(this SKPath path, SKPath other) => path.Op(other, SKPathOp.Union) ?? path;

    /// <summary>Flat colour, the markings, a crescent of shade at the lower right, and the line.</summary>
    public static void Part(this Pen pen, SKPath path, SKColor fur, Action? marks = null, float shade = 4.5f)
    {
        pen.Flat(path, fur, marks, shade);
        pen.Outline(path, fur);
    }

    public static float OutlineWidth(this Pen pen) => pen is CloseUpPen ? 1.1f : 1.9f;

    /// <summary>A line that is drawn behind its fill needs twice the weight, since half of it is covered.</summary>
    public static void Outline(this Pen pen, SKPath path, SKColor fur, float weight = 1) =>
        pen.Line(path, LineOf(fur), pen.OutlineWidth() * weight);

    /// <summary>Above the given height there is no crescent: there, another part joins without a line.</summary>
    public static void Flat(this Pen pen, SKPath path, SKColor fur, Action? marks = null, float shade = 4.5f, float shadeTop = -200)
    {
        pen.Fill(path, fur);
        pen.Inside(path, () =>
        {
            marks?.Invoke();
            if (shade == 0)
                return;
            if (pen is CloseUpPen)
                pen.Round(path);
            using var lit = new SKPath(path);
            lit.Transform(SKMatrix.CreateTranslation(-shade * .8f, -shade));
            pen.Canvas.ClipPath(lit, SKClipOperation.Difference, antialias: true);
            pen.Canvas.ClipRect(new(-200, shadeTop, 200, 200));
            pen.Canvas.DrawColor(Shade, SKBlendMode.SrcOver);
        });
    }

    /// <summary>Light from the upper left that falls off towards the far edge.</summary>
    private static void Round(this Pen pen, SKPath path)
    {
        var box = path.Bounds;
        var (light, clear) = (Tone.Hex("FFF6DC").Opacity(.2f), Shade.WithAlpha(0));
        pen.Fill(path, new(box.MidX - box.Width * .1f, box.Top + box.Height * .32f), MathF.Max(box.Width, box.Height) * .7f,
            light, light.WithAlpha(0), clear, Shade);
    }

    public static void Shadow(this Pen pen, SKPath path) => pen.Fill(path, Shade);

    /// <summary>Draws something that is invisible at the first point and whole from the second on.</summary>
    public static void Faded(this Pen pen, SKPoint from, SKPoint to, SKRect bounds, Action draw)
    {
        pen.Canvas.SaveLayer(bounds, null);
        draw();
        using var shader = SKShader.CreateLinearGradient(from, to, [SKColors.Black, SKColors.Empty], SKShaderTileMode.Clamp);
        using var eraser = new SKPaint { Shader = shader, BlendMode = SKBlendMode.DstOut };
        pen.Canvas.DrawPaint(eraser);
        pen.Canvas.Restore();
    }

    /// <summary>Draws something without what lies in the given area, or, if that is inverted, outside of it.</summary>
    public static void Without(this Pen pen, SKPath area, SKRect bounds, Action draw)
    {
        pen.Canvas.SaveLayer(bounds, null);
        draw();
        using var eraser = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.DstOut };
        pen.Canvas.DrawPath(area, eraser);
        pen.Canvas.Restore();
    }

    /// <summary>A band with round ends along a curve; the radii are spread evenly along it.</summary>
    public static SKPath Tube(float[] curve, params float[] radii) => Tube(curve, share => Along(radii, share));

    /// <summary>Interpolates between values that are spread evenly from 0 to 1.</summary>
    public static float Along(float[] values, float share)
    {
        var place = MathF.Min((values.Length - 1) * share, values.Length - 1.001f);
        return float.Lerp(values[(int)place], values[(int)place + 1], place % 1);
    }

    public static SKPath Tube(float[] curve, Func<float, float> radiusAt)
    {
        const int steps = 12;
        using var line = Paths.Curve(false, curve);
        using var measure = new SKPathMeasure(line);
        List<SKPoint> left = [], right = [];
        for (var i = 0; i <= steps; i++)
        {
            measure.GetPositionAndTangent(measure.Length * i / steps, out var at, out var along);
            var r = radiusAt((float)i / steps);
            SKPoint Rim(float ahead, float aside) =>
                new(at.X + (along.X * ahead + along.Y * aside) * r, at.Y + (along.Y * ahead - along.X * aside) * r);
            if (i == 0)
                left.AddRange([Rim(-.7f, -.7f), Rim(-1, 0), Rim(-.7f, .7f)]);
            left.Add(Rim(0, 1));
            right.Insert(0, Rim(0, -1));
            if (i == steps)
                left.AddRange([Rim(.7f, .7f), Rim(1, 0), Rim(.7f, -.7f)]);
        }
        return Paths.Blob([.. left.Concat(right).SelectMany(point => new[] { point.X, point.Y })]);
    }

    /// <summary>A lock with a round tip that curves upwards.</summary>
    public static SKPath Tuft(float x, float y, float tipX, float tipY, float width)
    {
        var sag = (tipX < x ? -1 : 1) * .16f;
        return Tube([x, y, (x + tipX) / 2 - (tipY - y) * sag, (y + tipY) / 2 + (tipX - x) * sag, tipX, tipY], width, width * .72f, 1.8f);
    }

    /// <summary>The contour with soft locks that are combed downwards. Top and bottom stay almost smooth.</summary>
    public static SKPath Shaggy(SKPath path, float width, float depth)
    {
        using var measure = new SKPathMeasure(path, true);
        var count = Math.Max(6, (int)(measure.Length / width));
        measure.GetPositionAndTangent(0, out var start, out var along);
        var side = path.Contains(start.X + along.Y * 2, start.Y - along.X * 2) ? -1 : 1;
        var goal = new Vector2(path.Bounds.MidX, 400);
        using var locks = new SKPathBuilder();
        locks.MoveTo(start);
        for (var i = 0; i < count; i++)
        {
            var (from, to) = (Place(i), Place(i + 1));
            var normal = new Vector2(to.Y - from.Y, from.X - to.X) * side / Vector2.Distance(from, to);
            var exposure = normal.Y > .9f ? .3f : Math.Clamp(1.3f + normal.Y * 1.2f, .1f, 1);
            var reach = normal * depth * (i % 2 == 0 ? 1.15f : .8f) * exposure;
            var isForward = Vector2.Distance(to, goal) < Vector2.Distance(from, goal);
            var (root, end) = isForward ? (from, to) : (to, from);
            var (bulge, tip) = (Vector2.Lerp(root, end, .4f) + reach * .8f + normal, end + (end - root) * .3f + reach * 2);
            locks.CubicTo(isForward ? bulge : tip, isForward ? tip : bulge, to);
        }
        locks.Close();
        return locks.Detach();

        Vector2 Place(int index) => measure.GetPosition(measure.Length * (index % count) / count);
    }

    public static SKPath Spiky(SKPath path, float width, float length)
    {
        using var measure = new SKPathMeasure(path, true);
        var count = (int)(measure.Length / width);
        measure.GetPositionAndTangent(0, out var start, out var along);
        var side = path.Contains(start.X + along.Y * 3, start.Y - along.X * 3) ? -1 : 1;
        var points = new List<float>();
        for (var i = 0; i < count * 2; i++)
        {
            measure.GetPositionAndTangent(i * measure.Length / (count * 2), out var at, out var tangent);
            var reach = i % 2 * length;
            points.AddRange([at.X + tangent.Y * reach * side, at.Y - tangent.X * reach * side]);
        }
        return Paths.Poly(2.5f, [.. points]);
    }
}
