using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Snow that covers the ground in one soft sheet, with melted patches.</summary>
public static class GroundSnow
{
    /// <summary>What shows where the snow has melted.</summary>
    public static readonly SKColor Grass = Hex("BDD3C2");

    public static readonly SKColor Snow = Hex("EEF3FC");
    private static readonly SKColor Hollow = Hex("D3E0F4");
    private static readonly SKColor Edge = Hex("9FB7DC");

    /// <summary>The sheet is blurred and cut off at half its opacity, which rounds all its edges.</summary>
    private const float Blur = 7;

    /// <summary>Draws a sheet with its shaded edge. What the action draws becomes snow, what it erases melts.</summary>
    public static void Draw(SKCanvas canvas, SKRect bounds, Action<Pen> sheet, SKColor? shaded = null)
    {
        const float steepness = 9, thickness = 5;
        using var cutOff = SKColorFilter.CreateColorMatrix(
            [1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, steepness, .5f - steepness / 2]);
        using var shade = SKColorFilter.CreateBlendMode(shaded ?? Edge, SKBlendMode.SrcIn);
        using var blur = SKImageFilter.CreateBlur(Blur, Blur);
        using var round = SKImageFilter.CreateColorFilter(cutOff, blur);
        using var edge = SKImageFilter.CreateOffset(0, thickness, SKImageFilter.CreateColorFilter(shade, round));
        using var both = SKImageFilter.CreateMerge(edge, round);
        using var paint = new SKPaint { ImageFilter = both };
        canvas.SaveLayer(bounds, paint);
        sheet(new(canvas));
        canvas.Restore();
    }

    /// <summary>Covers a square of cells with low waves of snow.</summary>
    public static void Cover(Pen pen, int left, int top, float side)
    {
        pen.Canvas.DrawColor(Snow);
        Tiles.Draw(pen.Canvas, "Snow", left, top, side);
    }

    /// <summary>Spreads soft hollows over a square of cells.</summary>
    public static void Hollows(Pen pen, float left, float top, float side, int seed)
    {
        var brush = new Brush(pen.Canvas, seed);
        for (var i = 0; i < 16; i++)
        {
            var at = Grid.Point(left + (i % 4 + brush.Between(.2f, .8f)) * side / 4, top + (i / 4 + brush.Between(.2f, .8f)) * side / 4);
            var size = brush.Between(36, 80);
            brush.Wash(at.X, at.Y, size * 1.5f, size * .6f, Hollow, .9f);
        }
    }

    /// <summary>Thins the snow of the current layer in a few places of a square of cells, so that what lies below shows.</summary>
    public static void Melt(Pen pen, float left, float top, float side, float margin, int seed)
    {
        const int rows = 3;
        var (brush, step) = (new Brush(pen.Canvas, seed), (side - 2 * margin) / rows);
        for (var i = 0; i < rows * rows; i++)
        {
            var (x, y) = (left + margin + (i % rows + brush.Between(.1f, .9f)) * step, top + margin + (i / rows + brush.Between(.1f, .9f)) * step);
            if ((i + seed) % 2 == 0)
                Melt(brush, Grid.Point(x, y), brush.Between(34, 62));
        }
    }

    /// <summary>A ragged patch with soft edges, a little wider than twice its size.</summary>
    public static void Melt(Brush brush, SKPoint at, float size)
    {
        using var patch = Paths.Build(path =>
        {
            for (var i = 0; i < 11; i++)
            {
                var (x, y) = (brush.Between(-1, 1) * size, brush.Between(-.42f, .42f) * size);
                var radius = size * brush.Between(.1f, .42f);
                path.AddOval(new(at.X + x - radius, at.Y + y - radius * .45f, at.X + x + radius, at.Y + y + radius * .45f));
            }
        });
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, size * .1f);
        using var thin = new SKPaint { BlendMode = SKBlendMode.DstOut, Color = SKColors.Black.Opacity(.8f), MaskFilter = soft, IsAntialias = true };
        brush.Canvas.DrawPath(patch, thin);
    }
}
