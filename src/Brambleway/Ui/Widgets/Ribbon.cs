/*
 * Shows one line of words on a painted band and takes its own size from them. Measure asks the
 * label for its unwrapped width and adds room for the ends, while Paint derives the ends from the
 * text size alone. The label's inset repeats proportions from Paint, so the two have to be changed
 * together.
 */
using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>A heading on a band with folded ends.</summary>
public sealed class Ribbon : Layers
{
    private readonly Surface surface;
    private readonly Label label;

    public Ribbon(string words, SKColor color, float size = FontSize.Heading)
        : base("Ribbon")
    {
        surface = new(this);
        surface.Set($"Ribbon {color} {size}", (pen, box) => Paint(pen, box, color, size));
        label = new("Words", words, size)
        {
            Color = Theme.Paper,
            Rim = color.Line(),
            Wraps = false,
            Inset = new(size * 1.95f, size * .22f, size * 1.95f, 0),
        };
        Add(label);
        Wide = false;
        Tall = false;
    }

    public float MostWidth { get; init; } = float.PositiveInfinity;

    public string Words
    {
        get => label.Text;
        set
        {
            if (label.Text == value)
                return;
            label.Text = value;

            // Stretched to the width of the new words, the last band would be too short for them.
            surface.Clear();
        }
    }

    public override bool CanNarrow => true;

    protected override void Draw(Painter painter) => surface.Draw(painter);

    protected override Vector2 Measure(float room) => new(
        MathF.Min(MathF.Min(room, MostWidth), label.PreferredSize(float.PositiveInfinity).X + label.TextSize * 4.2f), label.TextSize * 1.82f);

    private static void Paint(Pen pen, SKRect box, SKColor color, float size)
    {
        var end = size * 1.15f;
        var fold = size * .5f;
        var drop = size * .22f;
        var (top, bottom) = (box.Top, box.Bottom - drop);
        using var band = Paths.Poly(
            8, box.Left + end, top, box.Right - end, top, box.Right - end, bottom, box.Left + end, bottom);
        pen.Shadow(band, .25f, 10);
        foreach (var (tip, inner) in new[] { (box.Left, box.Left + end + fold), (box.Right, box.Right - end - fold) })
        {
            // The right end has a negative inner - tip, which mirrors the same formulas. At size
            // 100 the left tip is at 0, the notch at 39.6, the band's side at 115 and the inner
            // end at 165.
            var notch = tip + (inner - tip) * .24f;
            var edge = tip + (inner - tip) * (end / (end + fold));
            var (low, high) = (bottom + drop, top + drop);
            pen.Shape(
                Paths.Poly(5, tip, high, inner, high, inner, low, tip, low, notch, (high + low) / 2),
                color.Shade(.18f),
                4,
                .6f);
            pen.Fill(Paths.Poly(1, edge, bottom - 1, inner, bottom - 1, inner, low), color.Shade(.95f));
        }
        // Painted after the ends, so that it covers their inner parts.
        pen.Fill(band, color.Light(.25f), color);
        // The two strips are as wide as the whole box and would run across the ends if the band
        // did not bound them.
        pen.Inside(band, () =>
        {
            pen.Rect(box.Left, top + 7, box.Width, 4, 2, SKColors.White.Opacity(.55f));
            pen.Rect(box.Left, bottom - 11, box.Width, 4, 2, SKColors.White.Opacity(.35f));
        });
        pen.Line(band, color.Line(), 4);
    }
}
