using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>
/// The lower part of a window: the chosen tab and the page are one piece of paper. The tabs stand above the page, and in a wide window
/// on its left.
/// </summary>
public sealed class Sheet : Board
{
    private const float TabsHeight = 136;

    /// <summary>Of the edge of the page. What scrolls or has a colour of its own ends inside it.</summary>
    private const float Line = 3;

    /// <summary>From the upper edge to the first tab on the left.</summary>
    private const float RailTop = 36;

    /// <summary>The radius of the upper corners of a tray, beside which the park shows.</summary>
    private const float TrayCorner = 38;

    private readonly Tabs tabs;
    private readonly bool isLow;

    /// <param name="isLow">Too low for tabs on its left, like a tray.</param>
    public Sheet(Tabs tabs, bool isLow = false)
        : base("Sheet")
    {
        this.tabs = tabs;
        this.isLow = isLow;
        Grow = 1;
        Gap = Line;
        SetSurface($"Sheet {isLow}", (pen, box) => Paint(pen, box, corner: isLow ? TrayCorner : 0));
        Add(tabs);
    }

    /// <summary>How much of a sheet of this width the tabs on its left take. Null while they are above the page.</summary>
    public static float? RailIn(float width) => width < 2000 ? null : Math.Clamp(width * .3f - 320, 340, 680);

    /// <summary>What is free below the tabs on the left.</summary>
    public float RoomBelowTabs => Height - RailTop - tabs.RailHeight;

    /// <summary>The page without the tabs, so that it always meets them, also while it is painted anew for another size.</summary>
    protected override Area SurfaceArea => !isLow && RailIn(Width) is { } rail
        ? Area with { Left = Area.Left + rail }
        : Area with { Left = Area.Left - 10, Top = Area.Top - TabsHeight };

    protected override Vector2 Place(Vector2 inner)
    {
        if (isLow || RailIn(inner.X) is not { } rail)
            return base.Place(inner);
        foreach (var child in Placed)
        {
            if (child == tabs)
                Place(child, 0, RailTop, new(rail, tabs.RailHeight));
            else
                Place(child, rail + Line, Line, inner - new Vector2(rail + Line, Line));
        }
        return inner;
    }

    private static void Paint(Pen pen, SKRect box, float corner)
    {
        var page = new SKRect(box.Left, box.Top, box.Right + 10, box.Bottom + 40);
        using var path = Bodies.Round(page, corner);
        pen.At(0, -8, 0, 1, () => pen.Soft(path, Tone.Ink.Opacity(.2f), 10));
        pen.Fill(path, Theme.Page);
        Pattern.Draw(pen, page, Theme.Page);
        pen.Line(path, Theme.Page.Line(), 4);
    }
}
