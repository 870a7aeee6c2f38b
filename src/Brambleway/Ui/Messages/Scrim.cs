using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>A shade that is darkest at its lower edge and fades out upwards; it sets a speaker off from a busy park.</summary>
public sealed class Scrim : Element
{
    private readonly SKPaint paint;

    public Scrim(float height)
        : base(nameof(Scrim))
    {
        Pin = new(.5f, 0);
        Wide = true;
        Height = height;
        IsTouchable = false;
        SKColor[] colors = [Theme.Veil, Theme.Veil.Opacity(.23f), Theme.Veil.Opacity(.08f), Theme.Veil.Opacity(0)];
        paint = new() { Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, -height), colors, [0, .45f, .8f, 1], SKShaderTileMode.Clamp) };
    }

    protected override bool CoversSurround => true;

    /// <summary>Reaches beyond the parent's sides and lower edge, to the edges of the window.</summary>
    protected override void Draw(Painter painter)
    {
        paint.Color = SKColors.White.Opacity(painter.Opacity);
        var canvas = painter.Canvas;
        canvas.DrawRect(canvas.LocalClipBounds with { Top = -Area.Top }, paint);
    }
}
