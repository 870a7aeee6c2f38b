/*
 * Paints an oval in the middle of its box and runs the given action on a click in its hit area.
 * Setting the focus only changes the drawing, not the size of the box.
 */
using Art;
using Brambleway;
using Engine;
using SkiaSharp;

namespace Vesk.UI;

/// <summary>Stands for one page, and turns to it when it is clicked.</summary>
public sealed class UIXScrollVewNavigatorDot : Drawing
{
    public const float DotHeight = 44;

    /// <summary>Wide enough to be hit.</summary>
    public const float DotWidth = 60;

    /// <summary>
    /// Painted out of focus, which matches the initial false of IsInFocus.
    /// </summary>
    public UIXScrollVewNavigatorDot(Action clicked)
        : base("Dot", DotWidth, DotHeight, static (pen, box) => Paint(pen, box, isInFocus: false)) =>
        Add(new HitArea()).Clicked.Subscribe(_ => clicked());

    public bool IsInFocus
    {
        get;
        set
        {
            field = value;
            // The name carries the state, so the two looks have different names.
            Change($"Dot {value}", (pen, box) => Paint(pen, box, value));
        }
    }

    private static void Paint(Pen pen, SKRect box, bool isInFocus) => pen.Shape(
        Paths.Oval(box.MidX, box.MidY, isInFocus ? 13 : 9, isInFocus ? 13 : 9),
        isInFocus ? Theme.Close : Theme.Off,
        line: 3.5f);
}
