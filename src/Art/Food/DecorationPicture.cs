using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>A decoration as the shop shows it: outlined like the ice creams, and standing in a soft light. It fills a box of 100.</summary>
public static class DecorationPicture
{
    private static readonly SKRect Bounds = new(-62, -58, 62, 58);

    /// <param name="stands">Whether it throws its shadow on the ground, and not on a wall behind it.</param>
    public static void Draw(Pen pen, Action<Pen> decoration, bool stands = true)
    {
        pen.At(0, 0, 0, 1.25f, 1, () => pen.Glow(0, 0, 54, White, .95f));
        Shadow(pen, decoration, stands);
        Finish.Outlined(pen.Canvas, 1.2f, Bounds, () =>
        {
            pen.Canvas.SaveLayer(Bounds, null);
            decoration(pen);
            Tint(pen, new(-24, -34), 62, White.Opacity(.2f));
            Tint(pen, new(40, 46), 70, Hex("7A2F6E").Opacity(.2f));
            pen.Canvas.Restore();
        });
    }

    /// <summary>The silhouette, which is flattened on the ground.</summary>
    private static void Shadow(Pen pen, Action<Pen> decoration, bool stands)
    {
        using var blur = SKImageFilter.CreateBlur(2, 2);
        using var tint = SKColorFilter.CreateBlendMode(Ink.Opacity(.4f), SKBlendMode.SrcIn);
        using var filter = SKImageFilter.CreateColorFilter(tint, blur);
        using var paint = new SKPaint { ImageFilter = filter };
        pen.Canvas.SaveLayer(Bounds, paint);
        var (x, y, height) = stands ? (4, 46, .11f) : (2, 4, 1);
        pen.At(x, y, 0, 1, height, () => decoration(pen));
        pen.Canvas.Restore();
    }

    /// <summary>Colours what is drawn already, most of all around the given point.</summary>
    private static void Tint(Pen pen, SKPoint from, float radius, SKColor color)
    {
        using var shader = SKShader.CreateRadialGradient(from, radius, [color, color.Opacity(0)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, BlendMode = SKBlendMode.SrcATop };
        pen.Canvas.DrawRect(Bounds, paint);
    }
}
