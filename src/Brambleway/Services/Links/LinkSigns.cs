using Art;
using SkiaSharp;

namespace Brambleway;

public static class LinkSigns
{
    private const float Line = 4;

    /// <summary>Two snapshots, the upper one of a paw.</summary>
    public static void PhotoPage(Pen pen)
    {
        pen.At(-8, 0, -14, 1, () => pen.Panel(-30, -36, 60, 72, 7, Theme.Page, Line));
        pen.At(7, 2, 9, 1, () =>
        {
            pen.Panel(-30, -36, 60, 72, 7, SKColors.White, Line);
            pen.Rect(-22, -28, 44, 44, 4, Theme.Go.Light(.4f));
            pen.At(0, -6, 0, .42f, () => Icons.Paw(pen));
        });
    }

    /// <summary>A letter sealed with a heart.</summary>
    public static void Invitation(Pen pen) => pen.At(0, 0, -8, 1, () =>
    {
        pen.Panel(-40, -28, 80, 56, 8, Theme.Paper, Line);
        pen.Shape(Paths.Poly(4, -38, -26, 38, -26, 0, 8), Theme.Page, Line);
        pen.At(0, 6, 0, .38f, () => Icons.Heart(pen));
    });
}
