using Engine;
using SkiaSharp;
using Vesk.Effect;

namespace Brambleway;

/// <summary>A soft band of light that sweeps over the button or card that it is put on, as wide as that.</summary>
public sealed class Glint : Layers
{
    private const float BandWidth = 190;
    private const float Radius = 34;

    private static readonly SKPaint Light = new() { Shader = Band() };

    private readonly SKRoundRect face = new();
    private readonly Element band = new("Reflection");

    public Glint(float width)
        : base("UIReflectionEffect")
    {
        Inset = new(6, 16, 6, 6);
        Add(band);
        Add(new UIReflectionEffect(new(-(width + BandWidth) / 2, 0), new((width + BandWidth) / 2, 0)));
    }

    protected override void Draw(Painter painter)
    {
        if (!band.Active)
            return;
        var canvas = painter.Canvas;
        face.SetRect(new(Area.Left, -Area.Top, Area.Right, -Area.Bottom), Radius, Radius);
        canvas.Save();
        canvas.ClipRoundRect(face, antialias: true);
        canvas.Translate(band.AnchoredPosition.X, 0);
        Light.Color = SKColors.White.WithAlpha((byte)(255 * painter.Opacity));
        canvas.DrawPaint(Light);
        canvas.Restore();
    }

    private static SKShader Band()
    {
        var (edge, middle) = (SKColors.White.WithAlpha(0), SKColors.White.WithAlpha(76));
        return SKShader.CreateLinearGradient(
            new(-BandWidth / 2, -BandWidth / 6), new(BandWidth / 2, BandWidth / 6), [edge, middle, edge], SKShaderTileMode.Clamp);
    }
}
