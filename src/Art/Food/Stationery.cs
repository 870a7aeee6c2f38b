/*
 * Draws paper goods and signs from plain shapes, mostly fitted to a box that the caller passes.
 * Depth comes from layering: a soft shadow, often a darker copy set lower as the thickness, then
 * the surface and what lies on it, so the order of calls matters. Shadows, clips and pins reach
 * outside the box, and callers need room around it.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The order pad and the guest's sign. Each is drawn into a box.</summary>
public static class Stationery
{
    private const float LineWidth = 5;

    private static readonly SKColor Paper = Hex("FFFDF6");

    /// <summary>The board around (0, 0).</summary>
    public static readonly Figure HeartSign = new(new(-540, -280, 560, 320), pen =>
    {
        // The sign comes first, and the lines on it leave the middle from -80 to 84 free.
        Sign(pen, new(-505, -258, 505, 258));
        DottedLine(pen, new(-430, -12, -80, 0));
        DottedLine(pen, new(84, -12, 434, 0));
    });

    /// <summary>
    /// The clip has a fixed size and only follows the box's middle and top. Its ring rises more
    /// than 50 above the box.
    /// </summary>
    public static void Clipboard(Pen pen, SKRect box)
    {
        pen.Soft(Paths.Rect(box.Left + 14, box.Top + 20, box.Width, box.Height, 44), Ink.Opacity(.25f), 12);
        pen.Panel(box.Left + 4, box.Top + 12, box.Width, box.Height, 44, Wood.Shade(.4f), LineWidth);
        pen.Panel(box.Left, box.Top, box.Width, box.Height, 44, Wood, LineWidth, .7f);
        // Negative amounts shrink a copy of the box by 30 at each side and 36 at top and bottom,
        // so the box must be larger than 60 by 72.
        var sheet = SKRect.Inflate(box, -30, -36);
        pen.Panel(sheet.Left + 5, sheet.Top + 9, sheet.Width, sheet.Height, 14, Cream.Shade(.15f), 3, 0);
        pen.Panel(sheet.Left, sheet.Top, sheet.Width, sheet.Height, 14, Paper, 3, .15f);
        // Drawn before the clip, which hides the ring's lower part.
        pen.Shape(Paths.Ring(box.MidX, box.Top - 24, 32, 13), Coral, LineWidth);
        pen.Panel(box.MidX - 120, box.Top - 6, 240, 70, 24, Coral, LineWidth);
        pen.Rect(box.MidX - 94, box.Top + 8, 120, 9, 4.5f, White.Opacity(.55f));
    }

    /// <summary>A snapshot's frame with a strip of tape.</summary>
    public static void Snapshot(Pen pen, SKRect box)
    {
        pen.Soft(Paths.Rect(box.Left + 5, box.Top + 8, box.Width, box.Height, 12), Ink.Opacity(.25f), 5);
        pen.Panel(box.Left, box.Top, box.Width, box.Height, 12, White, 3.5f, .2f);
        pen.Fill(Paths.Rect(box.Left + 14, box.Top + 14, box.Width - 28, box.Height - 28, 7), Sky.Light(.3f), Mint.Light(.5f));
        // The strip is centred on its own origin, so it turns about its middle across the corner.
        pen.At(box.Left + 22, box.Top + 12, -38, 1, () => pen.Rect(-44, -14, 88, 28, 3, Sun.Opacity(.85f)));
    }

    public static void PostIt(Pen pen, SKRect box)
    {
        var left = box.Left;
        var top = box.Top;
        var right = box.Right;
        var bottom = box.Bottom;
        pen.Soft(Paths.Rect(left + 6, top + 12, box.Width - 10, box.Height - 6, 10), Ink.Opacity(.28f), 6);
        // The lower right corner is cut off by 38, and the next shape folds it back over the sheet
        // along that cut.
        pen.Shape(Paths.Poly(6, left, top, right, top, right, bottom - 38, right - 38, bottom, left, bottom), Hex("FFE680"), 3.5f, .5f);
        pen.Shape(Paths.Poly(4, right, bottom - 38, right - 36, bottom - 36, right - 38, bottom), Sun.Shade(.12f), 3);
        pen.Shape(Paths.Oval(box.MidX, top + 4, 15, 15), Red, 3);
    }

    public static void DottedLine(Pen pen, SKRect box)
    {
        // Dots are 17 apart on the box's middle height; a width of 350 gives 21. A box no wider
        // than 4 gets none.
        for (var x = box.Left + 4; x < box.Right; x += 17)
            pen.Oval(x, box.MidY, 3, 3, Sand.Shade(.2f));
    }

    public static void Sign(Pen pen, SKRect box)
    {
        pen.Soft(Paths.Rect(box.Left + 10, box.Top + 24, box.Width, box.Height, 60), Ink.Opacity(.3f), 12);
        pen.Panel(box.Left, box.Top + 14, box.Width, box.Height, 60, Rose.Shade(.4f), LineWidth);
        pen.Panel(box.Left, box.Top, box.Width, box.Height, 60, Rose, LineWidth, .7f);
        var face = SKRect.Inflate(box, -22, -22);
        pen.Panel(face.Left, face.Top, face.Width, face.Height, 42, Paper, 3.5f, .2f);
    }

    /// <summary>A face in a box of 100 whose mouth curves up for 1 and down for -1, and laughs for 2.</summary>
    public static void Face(Pen pen, int smile)
    {
        foreach (var side in Paths.Sides)
        {
            pen.Oval(side * 18, -8, 6, 7.5f, Ink);
            // The shift of -2 is not mirrored, so both eyes catch light from the left.
            pen.Oval(side * 18 - 2, -11, 2, 2.4f, White);
            pen.Oval(side * 32, 8, 8, 5, Red.Opacity(.35f));
            if (smile < 0)
                pen.Stroke(Ink, 4, side * 9, -19, side * 27, -26);
        }
        if (smile > 1)
        {
            using var mouth = Paths.Poly(6, -18, 7, 18, 7, 11, 24, 0, 28, -11, 24);
            pen.Fill(mouth, Ink);
            pen.Inside(mouth, () => pen.Oval(0, 28, 10, 8, Rose));
            return;
        }
        // The ends move against the middle: 1 puts them at 11 and the middle at 22, -1 at 23 and
        // 12, and 0 gives a straight line at 17.
        pen.Stroke(Ink, 5, -15, 17 - smile * 6, -8, 17 + smile * 2, 0, 17 + smile * 5, 8, 17 + smile * 2, 15, 17 - smile * 6);
    }
}
