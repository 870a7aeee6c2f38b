/*
 * Paints a board as a sheet of squared paper with a backing behind it and a row of wire rings
 * along the top. Paint works from back to front: backing, lower page, paper, grid, outline and
 * finally the rings, so changing that order would hide parts.
 */
using Art;
using SkiaSharp;

namespace Brambleway;

/// <summary>A page of squared paper on a spiral binding.</summary>
public sealed class NotepadPage : Board
{
    private const float Square = 44;

    private static readonly SKColor Wire = Tone.Hex("9C8FC0");

    public NotepadPage(string name)
        : base(name)
    {
        Pad = new(Gaps.XL, Gaps.XL, Gaps.XL, 76);
        Gap = Gaps.M;
        SetSurface(nameof(NotepadPage), Paint);
    }

    private static void Paint(Pen pen, SKRect box)
    {
        var sheet = box with { Top = box.Top + 20, Bottom = box.Bottom - 18 };
        pen.Slab(sheet with { Bottom = box.Bottom }, 26, Theme.Unique, 6, 4, .25f);
        pen.Panel(sheet.Left + 8, sheet.Top, sheet.Width - 16, sheet.Height + 4, 18, Theme.Page, 2.5f, .3f);
        using var paper = Paths.Rect(sheet.Left + 8, sheet.Top, sheet.Width - 16, sheet.Height - 6, 18);
        pen.Fill(paper, SKColors.White, Theme.Paper);
        pen.Inside(paper, () =>
        {
            // The first line lies 44 * 1.4 = 61.6 below the sheet's top, which leaves the head
            // free for the rings.
            for (var y = sheet.Top + Square * 1.4f; y < sheet.Bottom; y += Square)
                pen.Rect(sheet.Left, y, sheet.Width, 2, 0, Tone.Sky.Opacity(.2f));
            for (var x = sheet.Left + Square; x < sheet.Right; x += Square)
                pen.Rect(x, sheet.Top + Square * 1.4f, 2, sheet.Height, 0, Tone.Sky.Opacity(.2f));
        });
        pen.Line(paper, Tone.Sand.Line(), 3);
        // Eleven rings make ten gaps, hence the division by 10f; an integer division would put the
        // first ten at the left end.
        for (var i = 0; i < 11; i++)
        {
            var x = float.Lerp(sheet.Left + 66, sheet.Right - 66, i / 10f);
            pen.Oval(x, sheet.Top + 30, 12, 11, Wire.Line());
            pen.Panel(x - 7, box.Top, 14, 52, 7, Wire.Light(.5f), 3);
        }
    }
}
