using Art;
using SkiaSharp;

namespace Brambleway;

/// <summary>A speech balloon; the tail points to the speaker.</summary>
public sealed class Balloon : Board
{
    /// <summary>The tail grows from a place along the lower edge, from 0 to 1, and leans to a side.</summary>
    public Balloon(string name = "Balloon", float tail = .5f, float lean = 0, float length = 100)
        : base(name)
    {
        Pad = new(Gaps.M, Gaps.M + length, Gaps.M, Gaps.M);
        Wide = false;
        Tall = false;
        SetSurface($"Balloon {tail} {lean} {length}", (pen, box) => Paint(pen, box, tail, lean, length));
    }

    private static void Paint(Pen pen, SKRect box, float tail, float lean, float length)
    {
        var bottom = box.Bottom - length;
        var x = box.Left + 60 + (box.Width - 120) * tail;
        using var round = Bodies.Round(box with { Bottom = bottom }, 44);
        using var tip = Paths.Poly(5, x - 22, bottom - 12, x + 22, bottom - 12, x + lean, box.Bottom + 4);
        using var whole = round.Op(tip, SKPathOp.Union);
        pen.Shadow(whole, .25f, 10);
        pen.Fill(whole, Theme.Paper, Theme.Page);
        pen.Line(whole, Tone.Sand.Line(), 4.5f);
    }
}
