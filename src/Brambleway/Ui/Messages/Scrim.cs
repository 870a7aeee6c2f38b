using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>A shade that is darkest at its lower edge and fades out upwards; it sets a speaker off from a busy park.</summary>
public sealed class Scrim : Element
{
    private const float Overhang = 3000;

    private readonly SKPaint paint;

    public Scrim(float height)
        : base(nameof(Scrim))
    {
        Pin = new(.5f, 0);
        Wide = true;
        Height = height;
        IsTouchable = false;
        var tone = Tone.Hex("6B3A5E");
        SKColor[] colors = [tone.Opacity(.3f), tone.Opacity(.2f), tone.Opacity(.07f), tone.Opacity(0)];
        paint = new() { Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, -height), colors, [0, .45f, .8f, 1], SKShaderTileMode.Clamp) };
    }

    /// <summary>Reaches beyond the parent's sides and lower edge, to the edges of the screen.</summary>
    protected override void Draw(Painter painter)
    {
        paint.Color = SKColors.White.Opacity(painter.Opacity);
        painter.Canvas.DrawRect(new(Area.Left - Overhang, -Area.Top, Area.Right + Overhang, Overhang), paint);
    }
}
