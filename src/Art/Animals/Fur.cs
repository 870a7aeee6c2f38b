using SkiaSharp;

namespace Art;

/// <summary>The shapes and the shading that all parts of an animal share.</summary>
internal static class Fur
{
    private static readonly SKColor Shade = Tone.Hex("A8527A").Opacity(.17f);

    public static SKColor LineOf(SKColor fur) =>
        fur.Shade(1).Mix(Tone.Hex("4A2A2C"), IsDark(fur) ? .45f : .72f).Shade(IsDark(fur) ? .5f : 0);

    public static bool IsDark(SKColor fur) => fur.Red * .3f + fur.Green * .59f + fur.Blue * .11f < 104;

    public static SKColor PadOf(Breed breed) => breed.Inner.Mix(Tone.Rose, .55f);

    public static SKPath With(this SKPath path, SKPath other) => path.Op(other, SKPathOp.Union) ?? path;

    /// <summary>Flat colour, the markings, a crescent of shade at the lower right, and the line.</summary>
    public static void Part(
        this Pen pen, SKPath path, SKColor fur, Action? marks = null, float shade = 4.5f, float lineWidth = Rig.LineWidth)
    {
        pen.Flat(path, fur, marks, shade);
        pen.Line(path, LineOf(fur), lineWidth);
    }

    public static void Flat(this Pen pen, SKPath path, SKColor fur, Action? marks = null, float shade = 4.5f)
    {
        pen.Fill(path, fur);
        pen.Inside(path, () =>
        {
            marks?.Invoke();
            if (shade == 0)
                return;
            using var lit = new SKPath(path);
            lit.Transform(SKMatrix.CreateTranslation(-shade * .8f, -shade));
            pen.Canvas.ClipPath(lit, SKClipOperation.Difference, antialias: true);
            pen.Canvas.DrawColor(Shade, SKBlendMode.SrcOver);
        });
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

    /// <summary>A band with round ends along a curve; the radii are spread evenly along it.</summary>
    public static SKPath Tube(float[] curve, params float[] radii)
    {
        const int steps = 12;
        using var line = Paths.Curve(false, curve);
        using var measure = new SKPathMeasure(line);
        List<SKPoint> left = [], right = [];
        for (var i = 0; i <= steps; i++)
        {
            measure.GetPositionAndTangent(measure.Length * i / steps, out var at, out var along);
            var place = MathF.Min((radii.Length - 1f) * i / steps, radii.Length - 1.001f);
            var r = float.Lerp(radii[(int)place], radii[(int)place + 1], place % 1);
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
