using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>One colour over the whole element. It is there at once, before any picture is drawn.</summary>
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
