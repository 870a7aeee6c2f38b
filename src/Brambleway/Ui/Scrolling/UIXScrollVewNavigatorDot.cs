using Art;
using Brambleway;
using SkiaSharp;

namespace Vesk.UI;

/// <summary>Stands for one page.</summary>
public sealed class UIXScrollVewNavigatorDot() : Drawing("Dot", DotSize, DotSize, (pen, box) => Paint(pen, box, isInFocus: false))
{
    public const float DotSize = 36;

    public bool IsInFocus
    {
        get;
        set
        {
            field = value;
            Change($"Dot {value}", (pen, box) => Paint(pen, box, value));
        }
    }

    private static void Paint(Pen pen, SKRect box, bool isInFocus) => pen.Shape(
        Paths.Oval(box.MidX, box.MidY, isInFocus ? 13 : 9, isInFocus ? 13 : 9),
        isInFocus ? Theme.Close : Theme.Off,
        line: 3.5f);
}
