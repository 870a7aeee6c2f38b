using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>A solid colour over the whole element. It needs no sprite, so it shows at once.</summary>
public sealed class Fill(string name, SKColor color) : Layers(name)
{
    private readonly SKPaint paint = new();

    protected override void Draw(Painter painter)
    {
        paint.Color = color.WithAlpha((byte)(255 * painter.Opacity));
        var area = Area;
        painter.Canvas.DrawRect(new SKRect(area.Left, -area.Top, area.Right, -area.Bottom), paint);
    }
}
