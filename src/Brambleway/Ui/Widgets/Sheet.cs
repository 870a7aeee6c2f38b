using Art;
using SkiaSharp;

namespace Brambleway;

/// <summary>The lower part of a window: the chosen tab and the page below are one piece of paper.</summary>
public sealed class Sheet : Board
{
    public Sheet(Tabs tabs)
        : base("Sheet")
    {
        Grow = 1;

        // A list that scrolls ends below the line of the page.
        Gap = 3;
        SetSurface("Sheet", (pen, box) => Paint(pen, new(box.Left - 10, box.Top + 136, box.Right + 10, box.Bottom + 40)));
        Add(tabs);
    }

    private static void Paint(Pen pen, SKRect page)
    {
        using var path = Bodies.Round(page, 0);
        pen.At(0, -8, 0, 1, () => pen.Soft(path, Tone.Ink.Opacity(.2f), 10));
        pen.Fill(path, Theme.Page);
        Pattern.Draw(pen, page, Theme.Page);
        pen.Line(path, Theme.Page.Line(), 4);
    }
}
