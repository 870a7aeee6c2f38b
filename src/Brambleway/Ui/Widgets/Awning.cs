/*
 * Draws a row of equal stripes with rounded lower ends across the full width. Paint picks an odd
 * number of stripes near the usual width, joins their outlines for one common shadow, then fills
 * and outlines them one by one.
 */
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>The stand's striped awning hangs over every full-screen window; its colour tells which one.</summary>
public sealed class Awning : Drawing
{
    public const float UsualHeight = 160;

    private const float StripeWidth = 125;

    public Awning(SKColor color, float height = UsualHeight)
        : base($"Awning {color}", (pen, box) => Paint(pen, box, color))
    {
        Pin = Pin.Top;
        Height = height;
        Wide = true;
    }

    public static void Paint(Pen pen, SKRect box, SKColor color)
    {
        // An odd number, so that both ends have the same colour.
        var count = 2 * (int)MathF.Round(box.Width / StripeWidth / 2 - .5f) + 1;
        // Dividing the box by the count makes the stripes fill it exactly: a width of 1080 gives 2
        // * 4 + 1 = 9 stripes of 120.
        var stripes = Enumerable.Range(0, count).Select(i => Stripe(box, i, box.Width / count)).ToArray();
        using var all = Paths.Build(path => Array.ForEach(stripes, stripe => path.AddPath(stripe)));
        pen.Shadow(all, .3f, 16);
        foreach (var (i, stripe) in stripes.Index())
        {
            var tone = i % 2 == 0 ? color.Mix(Theme.Paper, .15f) : Theme.Paper.Mix(color, .1f);
            pen.Fill(stripe, tone.Light(.25f), tone.Shade(.06f));
            pen.Line(stripe, color.Line().Opacity(.8f), 4);
            // Disposed only now, as the joined path was built from it; that path holds its own
            // copy and is still needed below.
            stripe.Dispose();
        }
        pen.Inside(all, () => pen.Fill(
            Paths.Rect(box.Left, box.Top, box.Width, box.Height, 0), Tone.Ink.Opacity(0), Tone.Ink.Opacity(.09f)));
    }

    private static SKPath Stripe(SKRect box, int index, float width) => Paths.Build(path =>
    {
        var straight = box.Bottom - width * .5f;
        var (left, right) = (box.Left + index * width, box.Left + (index + 1) * width);
        path.MoveTo(left, box.Top - 20);
        path.LineTo(right, box.Top - 20);
        path.LineTo(right, straight);
        // The curve stays above its control points: at a width of 120 its lowest point is 4.5
        // above the bottom of the box.
        path.CubicTo(right, box.Bottom + 14, left, box.Bottom + 14, left, straight);
        path.Close();
    });
}
