/*
 * Draws a crown and a medal around (0, 0) from layers of gradient and line. Both pass their golden
 * outline to Metal, which adds bevel and rim, and then set details on top of it; the crown's
 * stones go through Gem. Later layers hide earlier ones, so the velvet comes before the points,
 * and the band after the lower stones.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The crown and the medal of a new level, each in a box of 100.</summary>
public static class Honours
{
    private const float Line = 1.5f;

    private static readonly Ramp Gold = new("E08A1E", "FFC93F", "FFF6BE");
    private static readonly SKColor Rim = Hex("8F5220");
    private static readonly SKColor Enamel = Hex("F2587E");

    public static void Crown(Pen pen)
    {
        using var velvet = Paths.Mirror(0, -22, 22, -17, 33, 2, 28, 30, 0, 32);
        pen.Shape(velvet, Enamel.Shade(.2f), Line);
        using var points = Paths.Poly(2, -34, 30, -46, -14, -30, 4, -24, -24, -11, 0, 0, -34, 11, 0, 24, -24, 30, 4, 46, -14, 34, 30);
        Metal(pen, points);
        // One stone for each peak of the points above, two or three units higher than its tip: the
        // middle peak is at (0, -34), its stone at (0, -37). Move both together.
        foreach (var (x, y, radius) in new[] { (-46f, -16f, 4.6f), (-24, -26, 4.6f), (0, -37, 6), (24, -26, 4.6f), (46, -16, 4.6f) })
            Gem(pen, Paths.Oval(x, y, radius, radius), White);
        Gem(pen, Paths.Poly(1.5f, 0, 1, 7, 11, 0, 21, -7, 11), Enamel);
        foreach (var side in Paths.Sides)
            Gem(pen, Paths.Oval(side * 21, 14, 4, 5), Blue);
        using var band = Paths.Ribbon(12, -34, 31, 0, 28, 34, 31);
        pen.Fill(band, White, Hex("EBD9E2"));
        pen.Line(band, Rim, Line);
        // The term x * x / 420 follows the band's bend: it is 0 in the middle and about 1.6 at x =
        // 26, on the way to the 3 by which the band sinks at x = 34.
        for (var x = -26; x <= 26; x += 13)
            pen.Oval(x, 28 + x * x / 420f, 1.3f, 2.3f, Ink);
        pen.At(-36, 2, 0, 1, () => pen.Sparkle(8));
    }

    public static void Medal(Pen pen)
    {
        using var flower = Paths.Fluffy(Paths.Oval(0, 0, 45, 45), 17.5f, .33f);
        pen.At(0, 2.5f, 0, 1, () => pen.Shape(flower, Gold.Dark.Shade(.2f), Line));
        Metal(pen, flower);
        for (var turn = 0; turn < 360; turn += 12)
        {
            pen.At(0, 0, turn, 1, () => pen.Oval(0, -40.3f, 1.8f, 1.8f, Gold.Dark));
            // The shift is applied before the turn, so it points to the upper left for all 30
            // beads and the light seems to come from one side. Inside the turn it would run round
            // with them.
            pen.At(-.3f, -.4f, turn, 1, () => pen.Oval(0, -40.3f, 1.3f, 1.3f, Gold.Light));
        }
        pen.Fill(Paths.Oval(0, 0, 36, 36), Gold.Dark, Gold.Light, 65);
        using var face = Paths.Oval(0, 0, 32.5f, 32.5f);
        pen.Fill(face, new(-6, -10), 46, Enamel.Light(.4f), Enamel, Enamel.Shade(.4f));
        pen.Inside(face, () =>
        {
            for (var turn = 0; turn < 360; turn += 30)
                pen.At(0, 0, turn, 1, () => pen.Fill(Paths.Poly(0, 0, 0, -4.5f, -34, 4.5f, -34), White.Opacity(.11f)));
            pen.Fill(Paths.Oval(-8, -28, 38, 22), White.Opacity(.3f), White.Opacity(.04f));
        });
        pen.Line(face, Rim, 1);
        pen.At(-30, -30, 0, 1, () => pen.Sparkle(9));
        pen.At(34, 24, 0, 1, () => pen.Sparkle(5));
    }

    /// <summary>Polished gold with a bevel: light along the upper left edge, dark along the lower right one.</summary>
    private static void Metal(Pen pen, SKPath shape)
    {
        pen.Fill(shape, Gold[.75f], Gold[.25f], 70);
        pen.Inside(shape, () =>
        {
            // The clip makes the bevel. Moved up and left, the dark line falls outside the shape
            // at the upper left and comes into view at the lower right; the light line below does
            // the reverse. The rim is drawn after the clip ends, so its full width shows.
            pen.At(-1, -1.3f, 0, 1, () => pen.Line(shape, Gold.Dark, 2.4f));
            pen.At(1, 1.3f, 0, 1, () => pen.Line(shape, Gold.Light, 2));
            pen.Fill(Paths.Poly(0, -14, -50, -4, -50, -44, 50, -54, 50), White.Opacity(.3f));
        });
        pen.Line(shape, Rim, Line);
    }

    private static void Gem(Pen pen, SKPath shape, SKColor color)
    {
        // The gleam is placed by the bounds and so fits an oval as well as a polygon. For the
        // stone of radius 6 it lies 1.8 left of the centre and 2.16 above it, with a radius of
        // 1.68.
        var box = shape.Bounds;
        pen.Fill(shape, color.Light(.35f), color.Shade(.3f), 60);
        pen.Line(shape, Rim, 1.1f);
        pen.Oval(box.MidX - box.Width * .15f, box.MidY - box.Height * .18f, box.Width * .14f, box.Height * .14f, SKColors.White);
    }
}
