/*
 * Lets Label show the amount and then draws a slanted line over it, 2 wider than the text area on
 * each side. Slope and thickness follow the text size: at 50, the ends lie 6 off the middle and
 * the line is 6.5 thick.
 */
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>What something cost before, struck through.</summary>
public sealed class OldPrice : Label
{
    public OldPrice(string amount, float size = FontSize.Body)
        : base("OldPrice", amount, size)
    {
        Color = Theme.Hint;
        Wraps = false;
    }

    protected override void DrawOver(Painter painter)
    {
        var (left, right) = (Area.Left - 2, Area.Right + 2);
        var slope = TextSize * .12f;
        using var line = new SKPathBuilder();
        line.MoveTo(left, slope);
        line.LineTo(right, -slope);
        using var path = line.Detach();
        painter.Draw(path, Theme.Close, TextSize * .13f, hasRoundCaps: true);
    }
}
