using SkiaSharp;

namespace Engine;

/// <summary>
/// One small drawing of each kind that the game uses. The graphics driver compiles a program for each kind when it first sees
/// it, which takes longer than a frame: the window draws these under the splash, so that play does not stutter.
/// </summary>
public static class ShaderWarmUp
{
    private static readonly SKRect Box = SKRect.Create(10.5f, 10.5f, 80, 80);
    private static readonly SKColor Translucent = new(0x80, 0x40, 0x20, 0x80);

    public static IEnumerable<Action<SKCanvas>> Drawings(IWindow window, Stage stage)
    {
        var shapes = Shapes().Select(draw => Scaled(draw, stage));
        return AlsoInLayer(Sprites(window).Concat(Texts(stage.Typefaces)).Concat(shapes))
            .Concat(stage.ShaderSamples.Select(draw => Scaled(draw, stage)));
    }

    /// <summary>
    /// Drawings whose layers Skia keeps for later ones: creating a layer as large as the window takes longer than a frame.
    /// </summary>
    public static IEnumerable<Action<SKCanvas>> LargeDrawings(IWindow window, Stage stage) =>
        Large(stage.View).Prepend(_ => Blur(window, stage));

    /// <summary>As behind the first dialog.</summary>
    private static void Blur(IWindow window, Stage stage)
    {
        using var afterimage = new Afterimage(window, stage.SpriteCache);
        using var surface = afterimage.CreateSurface(stage.View);
        afterimage.Take(surface, stage.View);
    }

    /// <summary>At the interface's scale, because wide blurs and round shapes are compiled separately.</summary>
    private static Action<SKCanvas> Scaled(Action<SKCanvas> draw, Stage stage) => canvas =>
    {
        using var restore = new SKAutoCanvasRestore(canvas);
        canvas.Scale(stage.SpriteCache.InterfaceScale);
        draw(canvas);
    };

    /// <summary>The width of a wide window is no power of two, for which the driver compiles other programs.</summary>
    private static IEnumerable<Action<SKCanvas>> Large(View view)
    {
        var (width, height) = (view.WindowWidth, view.WindowHeight);
        using var faded = new SKPaint { Color = Translucent };
        using var smooth = new SKPaint { Color = Translucent, IsAntialias = true };
        using var steps = SKPath.ParseSvgPathData(FormattableString.Invariant($"M0 0 H{width} V{height / 2} H{width / 2} V{height} H0 Z"));
        foreach (var paint in new[] { null, faded })
            yield return InLayer(static canvas => canvas.DrawColor(Translucent), SKRect.Create(width, height), paint);
        using var curve = SKPath.ParseSvgPathData(FormattableString.Invariant($"M0 0 H{width} Q{width / 2} {height / 2} {width} {height} H0 Z"));

        // An outline of many corners is painted on the processor, into a picture of its own size.
        var tooth = FormattableString.Invariant($"l{width / 12} {height} {width / 12} -{height}");
        using var teeth = SKPath.ParseSvgPathData($"M0 0 {string.Concat(Enumerable.Repeat(tooth, 6))} Z");
        foreach (var path in new[] { steps, curve, teeth })
            yield return canvas => canvas.DrawPath(path, smooth);
    }

    /// <summary>A layer has its own kind of pixels, for which the driver compiles other programs.</summary>
    private static IEnumerable<Action<SKCanvas>> AlsoInLayer(IEnumerable<Action<SKCanvas>> drawings)
    {
        foreach (var draw in drawings)
        {
            yield return draw;
            yield return InLayer(draw, SKRect.Create(500, 500));
        }
    }

    private static Action<SKCanvas> InLayer(Action<SKCanvas> draw, SKRect area, SKPaint? paint = null) => canvas =>
    {
        canvas.SaveLayer(area, paint);
        draw(canvas);
        canvas.Restore();
    };

    private static IEnumerable<Action<SKCanvas>> Sprites(IWindow window)
    {
        using var blank = SKImage.Create(new SKImageInfo(24, 24));
        foreach (var levels in new[] { AtlasCell.MostLevels, 1 })
        {
            using var cell = new AtlasCell(blank, levels);
            using var page = new AtlasPage(window, width: 0, mostHeight: 0, cell);
            foreach (var look in new[] { default, Look.Light, Look.SilhouetteOf(Translucent), Look.SilhouetteOf(Translucent.WithAlpha(255)) })
            {
                // Skia uses different shaders for unscaled, enlarged and reduced images.
                foreach (var scale in new[] { 1, 1.5f, .4f })
                {
                    var place = SKRect.Create(blank.Width * scale, blank.Height * scale);
                    yield return canvas => page.Draw(canvas, cell.Content, place, scale, look, 255);
                    yield return canvas => page.Draw(canvas, cell.Content, place, scale, look, 128);
                }
                yield return canvas =>
                {
                    // A picture of which less than a pixel is visible is cut off by another program.
                    using var restore = new SKAutoCanvasRestore(canvas);
                    canvas.ClipRect(Box with { Right = Box.Left + .4f });
                    page.Draw(canvas, cell.Content, Box, 1, look, 255);
                    page.Draw(canvas, cell.Content, Box, 1, look, 128);
                };
                yield return canvas => DrawQuad(canvas, cell.Content, page.PaintFor(look));

                // In a layer with an origin of its own, another program moves the quad.
                yield return InLayer(canvas => DrawQuad(canvas, cell.Content, page.PaintFor(look)), Box);
            }
        }
    }

    /// <summary>Small letters are drawn from masks, large ones from distance fields, very large ones as paths.</summary>
    private static IEnumerable<Action<SKCanvas>> Texts(Typefaces typefaces)
    {
        foreach (var size in new[] { 20, 200, 400 })
        {
            using var glyphs = SKTextBlob.Create("O", typefaces.Font(face: 0, size));
            using var fill = new SKPaint { IsAntialias = true, Color = Translucent };
            using var bold = new SKPaint { IsAntialias = true, Style = SKPaintStyle.StrokeAndFill, StrokeWidth = 2 };
            yield return canvas => canvas.DrawText(glyphs, 10, size, fill);
            yield return canvas => canvas.DrawText(glyphs, 10, size, bold);
            yield return canvas =>
            {
                using var restore = new SKAutoCanvasRestore(canvas);
                canvas.RotateDegrees(5);
                canvas.DrawText(glyphs, 10, size, fill);
            };
        }
    }

    private static IEnumerable<Action<SKCanvas>> Shapes()
    {
        using var opaque = new SKPaint();
        using var fill = new SKPaint { Color = Translucent };
        using var smooth = new SKPaint { Color = Translucent, IsAntialias = true };
        using var veil = new SKPaint { Color = Translucent, IsAntialias = true, BlendMode = SKBlendMode.Multiply };
        using var stroke = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 4, StrokeCap = SKStrokeCap.Round };
        using var flatEnds = new SKPaint { IsAntialias = true, StrokeWidth = 4 };
        using var curve = SKPath.ParseSvgPathData("M10 10 Q90 10 50 50 T90 90 Z");
        using var steps = SKPath.ParseSvgPathData("M10 10 H490 V250 H250 V490 H10 Z");
        using var convex = SKPath.ParseSvgPathData("M10 50 Q50 10 90 50 Q50 90 10 50 Z");
        foreach (var paint in new[] { opaque, fill, smooth, veil })
            yield return canvas => canvas.DrawRect(Box, paint);
        yield return canvas => canvas.DrawRect(Box with { Right = Box.Left + .3f }, smooth);
        yield return canvas => canvas.DrawPath(steps, fill);
        yield return canvas => canvas.DrawPath(convex, fill);
        yield return canvas =>
        {
            // Skia draws both at once, but with a program for several colours.
            canvas.DrawPath(convex, fill);
            canvas.DrawPath(convex, opaque);
        };
        yield return canvas => canvas.DrawPath(curve, veil);
        yield return canvas => canvas.DrawPath(curve, stroke);
        yield return canvas => canvas.DrawPath(convex, smooth);
        foreach (var paint in new[] { smooth, stroke })
            yield return canvas => canvas.DrawRoundRect(Box, 20, 20, paint);
        yield return canvas => canvas.DrawOval(Box, stroke);
        yield return canvas => canvas.DrawArc(Box, 0, 100, useCenter: false, stroke);
        yield return canvas => canvas.DrawLine(Box.Left, Box.Top, Box.Right, Box.Bottom, stroke);

        // Skia draws an upright or level line with round ends as a filled shape.
        yield return canvas => canvas.DrawLine(Box.Left, Box.Top, Box.Left, Box.Bottom, stroke);
        yield return canvas => canvas.DrawLine(Box.Left, Box.Top, Box.Right, Box.Bottom, flatEnds);
    }

    private static void DrawQuad(SKCanvas canvas, SKRect source, SKPaint paint)
    {
        var quads = new Quads();
        quads.Add(source, new(Box.Left, Box.Top, Box.Right, Box.Bottom), System.Numerics.Matrix3x2.Identity, Translucent);
        quads.Draw(canvas, paint);
    }
}
