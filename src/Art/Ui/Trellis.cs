/*
 * Draws the parts of a scrolling ladder: the lattice as its ground, one length of cane per rung,
 * the frame over them and the pot at the top. The methods share no state, so the caller sets the
 * order, with Lattice first and Frame after the rungs. The pieces of cane join only if their boxes
 * meet and have the same middle.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The trellis behind the ladder of decor rewards, and the bramble that grows down it.</summary>
public static class Trellis
{
    public const float FrameWidth = 16;

    /// <summary>
    /// Within this class the name stands for this colour and hides the Sky of Tone.
    /// </summary>
    public static readonly SKColor Sky = Hex("C4E8F7");

    private const float Mesh = 96;

    public static void Lattice(Pen pen, SKRect box, Ramp? snow) => pen.Inside(Paths.Rect(box.Left, box.Top, box.Width, box.Height, 24), () =>
    {
        pen.Fill(Paths.Rect(box.Left, box.Top, box.Width, box.Height, 0), Sky, snow == null ? Hex("E2F3CB") : Hex("EAF1FB"));
        foreach (var side in Paths.Sides)
        {
            // The laths shift sideways by the box's height on their way down, so the row starts
            // one height before the left edge and ends one after the right. In a box of 300 by 200
            // it starts at -200, and that lath reaches x = 0 at the bottom. A shorter row would
            // leave corners bare.
            for (var x = box.Left - box.Height; x < box.Right + box.Height; x += Mesh)
            {
                pen.Stroke(Pine.Opacity(.08f), 10, x, box.Top + 5, x + side * box.Height, box.Bottom + 5);
                pen.Stroke(White.Opacity(.6f), 9, x, box.Top, x + side * box.Height, box.Bottom);
            }
        }
    });

    /// <summary>Lies over the rungs, which scroll away behind it.</summary>
    public static void Frame(Pen pen, SKRect box)
    {
        // A line spreads to both sides of its path, so the inset of half the width makes the wood
        // fill just the outer 16 units. Its dark outline is 8 wider and goes 4 beyond on either
        // side.
        using var edge = Paths.Rect(box.Left + FrameWidth / 2, box.Top + FrameWidth / 2, box.Width - FrameWidth, box.Height - FrameWidth, 22);
        pen.Inside(edge, () => pen.Soft(Paths.Rect(box.Left, box.Top, box.Width, FrameWidth + 12, 0), Ink.Opacity(.3f), 8));
        pen.Line(edge, Wood.Line(), FrameWidth + 8);
        pen.Line(edge, Wood, FrameWidth);
        pen.At(-1, -3, 0, 1, () => pen.Line(edge, Wood.Light(.5f), 4));
    }

    /// <summary>One rung's length of cane: in leaf and fruit as far as the player has come, a young shoot below. It flowers in summer.</summary>
    public static void Cane(Pen pen, SKRect box, Ramp? snow, bool isGrown, int seed)
    {
        var brush = new Brush(pen.Canvas, seed);
        // The seed settles the side to which the cane bends and the berry's colour, so a rung
        // needs the same one at each drawing. Seed 3 gives -30 and a red berry, seed 4 gives 30
        // and the usual colour.
        var sway = seed % 2 == 0 ? 30 : -30;
        using var cane = Paths.Build(path =>
        {
            path.MoveTo(box.MidX, box.Top);
            // The control points lie on opposite sides, which makes an S, but both ends are at the
            // middle, where the next rung's cane goes on.
            path.CubicTo(box.MidX + sway * 2.4f, box.MidY - 20, box.MidX - sway * 2.4f, box.MidY + 20, box.MidX, box.Bottom);
        });
        var (stem, width) = isGrown ? (Pine, 13) : (Ramp.Spring[.7f], 7);
        brush.Line(cane, stem.Line(), width + 5);
        brush.Line(cane, stem, width);
        var side = 1;
        Brush.Along(cane, isGrown ? 29 : 38, (x, y, _) =>
        {
            // Flips before each leaf, so that they alternate along the cane.
            side = -side;
            var (ramp, length) = isGrown ? (Ramp.Summer, brush.Between(62, 80)) : (Ramp.Spring, brush.Between(36, 46));
            brush.Leaf(x, y, 90 + side * brush.Between(52, 84), length, ramp, brush.Between(.45f, .85f), 1.15f);
        });
        if (!isGrown)
            return;
        // Berry and blossom hang 45 units from the middle on opposite sides, so they do not cover
        // each other.
        brush.At(box.MidX + sway * 1.5f, box.Top + 34, 0, .72f, () => Brambles.DrawBerry(brush, 0, 0, seed % 3 == 0 ? Red : Brambles.Berry));
        if (snow == null)
            Flowers.Blossom(brush, box.MidX - sway * 1.5f, box.Top + 28, 17, White);
    }

    /// <summary>The pot on a shelf at the top of the ladder, out of which the bramble hangs.</summary>
    public static void Pot(Pen pen, SKRect box, Ramp? snow)
    {
        var brush = new Brush(pen.Canvas) { Snow = snow };
        var shelf = box.Bottom - 28;
        brush.Panel(box.Left - 20, shelf, box.Width + 40, 18, 4, Wood, 4);
        // Overlaps the shelf by 4 units and comes before the pots, which therefore stand in the
        // snow.
        if (snow is { } white)
            brush.Rect(box.Left, shelf - 8, box.Width, 12, 6, white[.9f]);
        foreach (var (x, radius) in new[] { (.36f, 24f), (.62f, 30), (.9f, 26) })
            brush.Pot(box.Left + x * box.Width, shelf, radius, Red, Sun);
        brush.Pot(box.Left + 100, shelf, 34, White, Pink);
        using var cane = Paths.Curve(false, box.Left + 112, shelf - 44, box.Left + 136, shelf - 20, box.Left + 116, box.Bottom - 8, box.Left + 100, box.Bottom);
        // The widths are those of a grown cane, 13 and 5 more for the outline. It ends at the
        // box's lower edge, 100 from the left, so the first rung has to have its middle there.
        brush.Line(cane, Pine.Line(), 18);
        brush.Line(cane, Pine, 13);
    }
}
