/*
 * Draws the signs used by the link buttons, each around the origin. Later shapes cover earlier
 * ones, so the order of the calls decides what lies in front.
 */
using Art;
using SkiaSharp;

namespace Brambleway;

public static class LinkSigns
{
    private const float Line = 4;

    /// <summary>Two snapshots, the upper one of a paw.</summary>
    public static void PhotoPage(Pen pen)
    {
        // The lower snapshot leans the other way, -14 against 9, so its edges show from behind the
        // upper one.
        pen.At(-8, 0, -14, 1, () => pen.Panel(-30, -36, 60, 72, 7, Theme.Page, Line));
        pen.At(7, 2, 9, 1, () =>
        {
            pen.Panel(-30, -36, 60, 72, 7, SKColors.White, Line);
            pen.Rect(-22, -28, 44, 44, 4, Theme.Go.Light(.4f));
            pen.At(0, -6, 0, .42f, () => Icons.Paw(pen));
        });
    }

    /// <summary>A written sheet and its copy, with a check.</summary>
    public static void Copied(Pen pen)
    {
        pen.Panel(-38, -42, 50, 62, 7, Theme.Go.Light(.5f), Line);
        pen.Panel(-20, -24, 50, 62, 7, SKColors.White, Line);
        // Rows start 12 apart and are 5 high, which leaves gaps of 7; the last is shorter, like
        // the end of a paragraph.
        foreach (var (y, width) in new[] { (-10, 30), (2, 30), (14, 18) })
            pen.Rect(-10, y, width, 5, 2.5f, Theme.Go);
        pen.Shape(Paths.Oval(28, 30, 18, 18), Theme.Pay, Line);
        // The last point repeats the second, so the path runs back over the long stroke and no
        // edge joins the two ends of the check.
        pen.Line(Paths.Poly(0, 19, 30, 26, 37, 37, 23, 26, 37), SKColors.White, 6);
    }

    /// <summary>A letter sealed with a heart.</summary>
    public static void Invitation(Pen pen) => pen.At(0, 0, -8, 1, () =>
    {
        pen.Panel(-40, -28, 80, 56, 8, Theme.Paper, Line);
        pen.Shape(Paths.Poly(4, -38, -26, 38, -26, 0, 8), Theme.Page, Line);
        pen.At(0, 6, 0, .38f, () => Icons.Heart(pen));
    });
}
