using Art;
using Engine;
using SkiaSharp;
using Vesk.Effect;

namespace Brambleway;

/// <summary>A light that sweeps over the button or card that it is put on, as wide as that.</summary>
public sealed class Glint : Layers
{
    private const float BandWidth = 150;

    public Glint(float width)
        : base("UIReflectionEffect")
    {
        Inset = new(6, 16, 6, 6);
        Clips = true;
        Add(new Drawing("Reflection", BandWidth, 400, Paint));
        Add(new UIReflectionEffect(new(-(width + BandWidth) / 2, 0), new((width + BandWidth) / 2, 0)));
    }

    private static void Paint(Pen pen, SKRect box)
    {
        pen.Fill(Paths.Poly(1, 60, 0, 120, 0, 60, box.Bottom, 0, box.Bottom), SKColors.White.Opacity(.66f));
        pen.Fill(Paths.Poly(1, 132, 0, 150, 0, 90, box.Bottom, 72, box.Bottom), SKColors.White.Opacity(.5f));
    }
}
