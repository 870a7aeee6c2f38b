/*
 * Pads its column so that the words stay clear of a strip of the given length, below or on the
 * left, where the tail is painted. Paint cuts the same strip off the box to get the body, so
 * padding and painting must use the same length and side.
 */
using Art;
using SkiaSharp;

namespace Brambleway;

/// <summary>A speech balloon; the tail points to the speaker.</summary>
public sealed class Balloon : Board
{
    /// <summary>The tail grows from a place along the lower edge, or along the left one, from 0 to 1.</summary>
    public Balloon(string name = "Balloon", float tail = .5f, float length = 100, bool isRightOfSpeaker = false)
        : base(name)
    {
        Pad = isRightOfSpeaker ? new(Gaps.M + length, Gaps.M, Gaps.M, Gaps.M) : new(Gaps.M, Gaps.M + length, Gaps.M, Gaps.M);
        Wide = false;
        Tall = false;
        SetSurface($"Balloon {tail} {length} {isRightOfSpeaker}", (pen, box) => Paint(pen, box, tail, length, isRightOfSpeaker));
        ClearSurfaceWhenShown();
    }

    private static void Paint(Pen pen, SKRect box, float tail, float length, bool isRightOfSpeaker)
    {
        var body = isRightOfSpeaker ? box with { Left = box.Left + length } : box with { Bottom = box.Bottom - length };
        // Keeps the tail's middle 60 away from the body's ends: in a body 400 wide, 0 gives 60, .5
        // gives 200 and 1 gives 340.
        var x = body.Left + 60 + (body.Width - 120) * tail;
        var y = body.Top + 60 + (body.Height - 120) * tail;
        using var round = Bodies.Round(body, 44);
        using var tip = isRightOfSpeaker
            ? Paths.Poly(5, body.Left + 12, y - 22, body.Left + 12, y + 22, box.Left - 4, y + 22)
            : Paths.Poly(5, x - 22, body.Bottom - 12, x + 22, body.Bottom - 12, x, box.Bottom + 4);
        // The tail starts 12 inside the body, so the union has one outline with no line between
        // them.
        using var whole = round.Op(tip, SKPathOp.Union);
        pen.Shadow(whole, .25f, 10);
        pen.Fill(whole, Theme.Paper, Theme.Page);
        pen.Line(whole, Tone.Sand.Line(), 4.5f);
    }
}
