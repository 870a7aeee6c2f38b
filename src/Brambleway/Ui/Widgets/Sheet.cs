using System.Numerics;
using Art;
using SkiaSharp;

namespace Brambleway;

/// <summary>
/// The lower part of a window: the chosen tab and the page are one piece of paper. The tabs stand above the page, and in a wide window
/// on its left.
/// </summary>
public sealed class Sheet : Board
{
    private const float TabsHeight = 136;

    /// <summary>From the upper edge to the first tab on the left.</summary>
    private const float RailTop = 36;

    private readonly Tabs tabs;
    private readonly bool isLow;

    /// <param name="isLow">Too low for tabs on its left, like a tray.</param>
    public Sheet(Tabs tabs, bool isLow = false)
        : base("Sheet")
    {
        this.tabs = tabs;
        this.isLow = isLow;
        Grow = 1;

        // A list that scrolls ends below the line of the page.
        Gap = 3;
        SetSurface(isLow ? "Low sheet" : "Sheet", (pen, box) => Paint(pen, box, isLow ? null : RailIn(box.Width)));
        Add(tabs);
    }

    /// <summary>Where the tabs stand in a sheet of this width: from its left edge to the page. Null while they are above it.</summary>
    public static (float Left, float Right)? RailIn(float width)
    {
        const float least = 2000;
        const float widest = 3600;
        var margin = MathF.Max(0, (width - widest) / 2);
        return width < least ? null : (margin, margin + Math.Clamp(width * .3f - 320, 340, 680));
    }

    protected override Vector2 Place(Vector2 inner)
    {
        if (isLow || RailIn(inner.X) is not var (left, right))
            return base.Place(inner);
        foreach (var child in Placed)
        {
            if (child == tabs)
                Place(child, left, RailTop, new(right - left, tabs.RailHeight));
            else
                Place(child, right, 3, new(inner.X - right - left, inner.Y - 3));
        }
        return inner;
    }

    private static void Paint(Pen pen, SKRect box, (float Left, float Right)? rail)
    {
        var page = rail is var (left, right)
            ? new SKRect(right, box.Top, left > 0 ? box.Right - left : box.Right + 10, box.Bottom + 40)
            : new SKRect(box.Left - 10, box.Top + TabsHeight, box.Right + 10, box.Bottom + 40);
        using var path = Bodies.Round(page, 0);
        pen.At(0, -8, 0, 1, () => pen.Soft(path, Tone.Ink.Opacity(.2f), 10));
        pen.Fill(path, Theme.Page);
        Pattern.Draw(pen, page, Theme.Page);
        pen.Line(path, Theme.Page.Line(), 4);
    }
}
