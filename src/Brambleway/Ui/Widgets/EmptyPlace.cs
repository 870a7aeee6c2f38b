/*
 * Paints a faint rounded place with a dashed edge and a paw; the colour is part of the look, which
 * is the cache key.
 */
using Art;
using SkiaSharp;

namespace Brambleway;

/// <summary>Fills a row of cards, as in an album.</summary>
public sealed class EmptyPlace(SKColor color) : Drawing($"Empty place {color}", (pen, box) => Paint(pen, box, color))
{
    private static void Paint(Pen pen, SKRect box, SKColor color)
    {
        // Shrunk so that the line, which reaches 2 units outside its path, stays within the box.
        using var place = Bodies.Round(box.Shrink(4), 32);
        pen.Fill(place, color.Opacity(.08f));
        using var line = pen.Paint(color.Opacity(.4f), 4);
        using var dashes = SKPathEffect.CreateDash([14, 13], 0);
        line.PathEffect = dashes;
        pen.Canvas.DrawPath(place, line);
        pen.At(box.MidX, box.MidY, -12, 1.1f, () => Motifs.Paw(pen, color.Opacity(.16f)));
    }
}
