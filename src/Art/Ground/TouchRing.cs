/*
 * Renders a see-through disc with a white ring, squashed by the ground's flatness.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Shows where a finger touches the ground.</summary>
public static class TouchRing
{
    private const float Radius = 30;

    public static (SKImage Image, SKPoint Pivot) Render(float scale) =>
        Finish.Render(new(-50, -50, 50, 50), scale, canvas => Draw(new Pen(canvas)));

    private static void Draw(Pen pen) => pen.At(0, 0, 0, 1, Grid.Flatness, () =>
    {
        using var ring = Paths.Oval(0, 0, Radius, Radius);
        pen.Fill(ring, White.Opacity(.25f));
        // Drawn before the narrower white line, which would otherwise vanish beneath it; coral
        // stays visible along both edges.
        pen.Line(ring, Coral.Opacity(.45f), 11);
        pen.Line(ring, White, 6);
    });
}
