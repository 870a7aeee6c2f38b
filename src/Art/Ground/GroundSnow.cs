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

    /// <summary>Spreads hollows and melted patches over a square of cells.</summary>
    public static void Melt(Pen pen, float left, float top, float side, float margin, int seed)
    {
        const float step = 5.2f;
        var brush = new Brush(pen.Canvas, seed);
        for (var x = margin; x < side - margin; x += step)
        {
            for (var y = margin; y < side - margin; y += step)
            {
                var at = Grid.Point(
                    left + MathF.Min(x + brush.Between(0, step), side - margin),
                    top + MathF.Min(y + brush.Between(0, step), side - margin));
                var size = brush.Between(36, 80);
                brush.Wash(at.X + 60, at.Y + 20, size * 1.5f, size * .6f, Hollow, .9f);
                Melt(pen, at, size, brush.Between(-16, 16));
            }
        }
    }

    /// <summary>Erases a patch that is about three times as wide as its size.</summary>
    public static void Melt(Pen pen, SKPoint at, float size, float lean)
    {
        using var none = new SKPaint { BlendMode = SKBlendMode.Clear, IsAntialias = true };
        for (var i = -1; i <= 1; i++)
        {
            var share = MathF.Abs(i);
            pen.Canvas.DrawOval(at.X + i * size * .8f, at.Y + i * lean, size * (1 - share * .35f), size * (.42f - share * .12f), none);
        }
    }
}
