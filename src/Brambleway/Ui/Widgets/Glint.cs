using Art;
using Engine;
using SkiaSharp;
using Vesk.Effect;

namespace Brambleway;

/// <summary>A soft band of light that sweeps over the button or card that it is put on, as wide as that.</summary>
public sealed class Glint : Layers
{
    /// <summary>Of the slanted band, with room for its ends in a high picture.</summary>
    private const float BandWidth = 360;

    public Glint(float width)
        : base("UIReflectionEffect")
    {
        Inset = new(6, 16, 6, 6);
        Clips = true;
        var band = new Drawing("Reflection", Paint) { Pin = new(.5f, .5f), Width = BandWidth, Tall = true };
        Add(band);
        Add(new UIReflectionEffect(band, new(-(width + BandWidth) / 2, 0), new((width + BandWidth) / 2, 0)));
    }

    private static void Paint(Pen pen, SKRect box)
    {
        var (edge, middle) = (SKColors.White.WithAlpha(0), SKColors.White.WithAlpha(76));
        using var band = SKShader.CreateLinearGradient(
            new(box.MidX - 84, box.MidY - 25), new(box.MidX + 84, box.MidY + 25), [edge, middle, edge], SKShaderTileMode.Clamp);

        // Goods may rise above their picture, where the light must not end in a line.
        using var ends = SKShader.CreateLinearGradient(
            new(0, box.Top), new(0, box.Bottom), [edge, SKColors.White, SKColors.White, edge], [0, .15f, .85f, 1], SKShaderTileMode.Clamp);
        using var both = SKShader.CreateCompose(ends, band, SKBlendMode.DstIn);
        using var light = new SKPaint { Shader = both };
        pen.Canvas.DrawRect(box, light);
    }
}
