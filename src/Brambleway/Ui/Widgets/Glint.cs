using Art;
using Engine;
using SkiaSharp;
using Vesk.Effect;

namespace Brambleway;

/// <summary>A soft band of light that sweeps over the button or card that it is put on, as wide as that.</summary>
public sealed class Glint : Layers
{
    private const float BandWidth = 260;

    public Glint(float width)
        : base("UIReflectionEffect")
    {
        Inset = new(6, 16, 6, 6);
        Clips = true;
        var band = new Drawing("Reflection", BandWidth, 400, Paint);
        Add(band);
        Add(new UIReflectionEffect(band, new(-(width + BandWidth) / 2, 0), new((width + BandWidth) / 2, 0)));
    }

    private static void Paint(Pen pen, SKRect box)
    {
        var (edge, middle) = (SKColors.White.WithAlpha(0), SKColors.White.WithAlpha(76));
        using var band = SKShader.CreateLinearGradient(
            new(box.MidX - 84, box.MidY - 25), new(box.MidX + 84, box.MidY + 25), [edge, middle, edge], SKShaderTileMode.Clamp);
        using var light = new SKPaint { Shader = band };
        pen.Canvas.DrawRect(box, light);
    }
}
