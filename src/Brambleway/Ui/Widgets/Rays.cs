/*
 * Paints one triangular beam fourteen times around the middle of the box, and has a Spin turn the
 * finished element.
 */
using Art;
using SkiaSharp;

namespace Brambleway;

/// <summary>Slowly rotating rays behind a reward.</summary>
public sealed class Rays : Drawing
{
    private const int Beams = 14;

    public Rays(SKColor color, float size = 1000)
        : base($"Rays {color}", size, size, (pen, box) => Paint(pen, box, color)) => Add(new Spin());

    private static void Paint(Pen pen, SKRect box, SKColor color)
    {
        var radius = box.Width / 2;
        using var fade = SKShader.CreateRadialGradient(
            new(0, 0),
            radius,
            [color.Opacity(.85f), color.Opacity(.35f), color.Opacity(0)],
            [0, .5f, 1],
            SKShaderTileMode.Clamp);
        // The gradient reaches zero opacity at the radius, where the beam's flat outer side lies,
        // so that side is not seen.
        using var paint = new SKPaint { IsAntialias = true, Shader = fade, BlendMode = SKBlendMode.Screen };
        using var beam = Paths.Build(path =>
            path.AddPoly([new(0, 0), new(-radius * .11f, -radius), new(radius * .11f, -radius)], true));
        // The beams stand 360 / 14 = 25.7 degrees apart and are about 12.6 wide, so the gaps are
        // about as wide as the beams.
        for (var i = 0; i < Beams; i++)
            pen.At(box.MidX, box.MidY, i * 360f / Beams + 6, 1, () => pen.Canvas.DrawPath(beam, paint));
        pen.Glow(box.MidX, box.MidY, radius * .62f, color, .8f);
    }
}
