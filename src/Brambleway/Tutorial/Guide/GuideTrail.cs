using Art;
using SkiaSharp;

namespace Brambleway;

/// <summary>
/// The guide's list as stepping stones, seven at a time: each claim moves on by one stone, and after the seventh come the next
/// seven. The last stone of the list carries a crown.
/// </summary>
public sealed class GuideTrail : Drawing
{
    private const int Stones = 7;

    public GuideTrail()
        : base(nameof(GuideTrail), 860, 124, static (_, _) => { })
    {
    }

    /// <summary>The stone of the current task, from 0.</summary>
    public int Current { get; private set; }

    public void Show(int before, int after)
    {
        var current = Current = Math.Max(before % Stones, Stones - 1 - after);
        var showsEnd = current + after < Stones;
        Change($"{nameof(GuideTrail)} {current} {showsEnd}", (pen, box) => Paint(pen, box, current, showsEnd));
    }

    private static void Paint(Pen pen, SKRect box, int current, bool showsEnd)
    {
        for (var along = 0f; along < Stones - 1; along += .125f)
        {
            var dot = PointAt(box, along);
            pen.Oval(dot.X, dot.Y, 5, 5, along < current ? Theme.Pay : Tone.Sand.Shade(.25f));
        }
        for (var i = 0; i < Stones; i++)
        {
            var stone = PointAt(box, i);
            var order = i.CompareTo(current);
            var isLast = showsEnd && i == Stones - 1;
            pen.At(stone.X, stone.Y, 0, 1, () => PaintStone(pen, order, isLast));
        }
    }

    private static SKPoint PointAt(SKRect box, float along) =>
        new(float.Lerp(box.Left + 56, box.Right - 56, along / (Stones - 1)), box.MidY + 10 * MathF.Cos(along * MathF.PI));

    /// <summary>The order is negative for a task that is done, and 0 for the current one.</summary>
    private static void PaintStone(Pen pen, int order, bool isLast)
    {
        var radius = order == 0 || isLast ? 48 : 30;
        var color = order switch
        {
            < 0 => Theme.Pay,
            0 => Theme.Unique,
            _ => Theme.Hollow,
        };
        pen.Shape(Paths.Oval(0, 0, radius, radius), color, 3.5f);
        if (isLast)
            pen.At(0, -2, 0, .7f, () => Icons.Crown(pen));
        else if (order < 0)
            pen.At(0, 0, 0, .44f, () => Icons.Check(pen));
        else
            pen.At(0, 0, 0, order == 0 ? .62f : .34f, () => Icons.Paw(pen, order == 0 ? Theme.Paper : Tone.Sand.Shade(.25f)));
    }
}
