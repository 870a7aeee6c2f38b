/*
 * Shows one of two drawings, chosen by the Count setter, which alone decides what is active. Zero
 * switches off the whole element, and a later count brings it back. The constructor passes its
 * count through the same setter, so both ways follow one rule.
 */
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>A count, or a dot for something new. It pulses once a second.</summary>
public sealed class Badge : Element
{
    private readonly Drawing dot = new("Badge dot", (pen, box) => Paint(pen, box, 17));
    private readonly Drawing disc = new("Badge disc", (pen, box) => Paint(pen, box, 24));
    private readonly Label number = new("Number", size: FontSize.Small) { Color = Theme.Paper, Wraps = false, Inset = 0 };

    public Badge(int count)
        : base("Badge")
    {
        (Width, Height) = (48, 48);
        Add(dot);
        Add(disc);
        Add(number);
        Add(new Pulse());
        Count = count;
    }

    /// <summary>0 shows nothing, less than 0 a dot.</summary>
    public int Count
    {
        get;
        set
        {
            field = value;
            Active = value != 0;
            dot.Active = value < 0;
            disc.Active = number.Active = value > 0;
            // Stops at two digits: 100 or more reads 99.
            number.Text = value > 99 ? "99" : $"{value}";
        }
    }

    private static void Paint(Pen pen, SKRect box, float radius)
    {
        // The pale rim adds 4 to the radius, so the disc's reaches 28 from the middle, 4 beyond
        // the 48-wide box.
        pen.Shape(Paths.Oval(box.MidX, box.MidY, radius + 4, radius + 4), Theme.Paper, 0, 0);
        pen.Shape(Paths.Oval(box.MidX, box.MidY, radius, radius), Theme.News, 3.5f);
        // Only the dot, with its radius of 17, gets this glint; the disc of 24 carries the number.
        if (radius < 20)
            pen.Oval(box.MidX - 5, box.MidY - 6, 5, 4, SKColors.White.Opacity(.85f));
    }
}
