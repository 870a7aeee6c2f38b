using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>
/// A coloured area with an outline, behind what belongs together on a tab. The page's own colour stays around it, so that the chosen tab
/// always opens onto that.
/// </summary>
public sealed class PageGround : Layers
{
    /// <summary>From its edge to the cards.</summary>
    public const float Margin = Gaps.M + 4;

    /// <summary>For an element that has a ground. What is at its top lies on the edge of the ground.</summary>
    public static readonly Insets Pad = new(Margin, Margin, Margin, 0);

    private const float Corner = 40;

    private readonly SKPaint fill = new() { IsAntialias = true };
    private readonly SKPaint outline = new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 4 };
    private readonly SKColor color;

    public PageGround(SKColor color)
        : base("Ground")
    {
        this.color = color;
        Floats = true;
        IsTouchable = false;
    }

    /// <summary>Not from a picture: it is often higher than the window.</summary>
    protected override void Draw(Painter painter)
    {
        fill.Color = color.Opacity(painter.Opacity);
        outline.Color = color.Line().Opacity(painter.Opacity);
        var area = Area;
        var box = new SKRect(area.Left, -area.Top, area.Right, -area.Bottom);
        painter.Canvas.DrawRoundRect(box, Corner, Corner, fill);
        painter.Canvas.DrawRoundRect(box, Corner, Corner, outline);
    }
}
