/*
 * Paints the pieces of a balloon poster: a sunset valley with distant balloons, the near balloon,
 * its basket, a cloud and a boarding pass. Balloon, Basket and Cloud draw around their own (0, 0),
 * so a caller can place and scale them. Balloon and Far share Envelope, and Far also reuses Basket
 * at a small scale. No state is kept between calls; what covers what follows from the order of
 * drawing.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>A travel poster with a hot-air balloon at sunset.</summary>
public static class AirlinePoster
{
    public static readonly SKColor Teal = Hex("2E8C96");

    public static void Backdrop(PosterPen pen)
    {
        pen.Sky(Hex("5FB7D4"), Hex("A9DCDD"), Hex("FFD9B0"), Hex("FF9E8F"), Hex("FF9E8F"));
        pen.Beams(-430, 520, 22, White.Opacity(.13f));
        pen.Glow(-430, 520, 380, White, .8f);
        pen.Dot(-430, 520, 130, Cream);
        // The middle and the sides get the same 1230, which keeps the heights in PaintLand and
        // PaintValley on one scale.
        pen.Landscape(1230, PaintLand);
        pen.Beside(side => pen.Landscape(1230, brush => PaintValley(brush, side)));
        Far(pen, 450, 110, .15f, Lilac);
        pen.Beside(side =>
        {
            Far(pen, side * 1120, side < 0 ? 60 : -60, .42f, side < 0 ? Sun : Mint);
            Far(pen, side * 760, side < 0 ? 330 : 400, .12f, Rose);
            Far(pen, side * 1580, side < 0 ? -330 : 240, .2f, side < 0 ? Rose : Lilac);
            Far(pen, side * 2060, 40, .3f, Blue);
        });
    }

    /// <summary>The envelope and its ropes; (0, 0) is the middle of the basket's rim.</summary>
    public static void Balloon(PosterPen pen)
    {
        // The ropes must come before the envelope. They end at -470, behind its lower band, which
        // the shift of -450 and the scale of .94 put at about -491 to -444.
        foreach (var side in Paths.Sides)
        {
            pen.Tube(Sand, 8, side * 250, 10, side * 232, -470);
            pen.Tube(Sand, 5, side * 190, 10, side * 120, -470);
        }
        pen.At(0, -450, 0, 1, .94f, () => Envelope(pen, Coral));
        pen.At(0, -900, 0, 1, () =>
        {
            // Reaches 494 to each side, just past the envelope's 486, so that the belt hides its
            // edge.
            pen.Solid(Paths.Poly(10, -494, -110, -250, -84, 0, -76, 250, -84, 494, -110, 474, 84, 250, 116, 0, 126, -250, 116, -474, 84), Teal);
            pen.Stroke(Sun, 6, -474, -86, -250, -62, 0, -54, 250, -62, 474, -86);
            pen.Stroke(Sun, 6, -458, 64, -250, 94, 0, 104, 250, 94, 458, 64);
        });
    }

    public static void Basket(PosterPen pen)
    {
        pen.Solid(Paths.Poly(40, -262, 10, 262, 10, 226, 210, -226, 210), Wood, () =>
        {
            for (var row = 0; row < 5; row++)
            {
                // Odd rows move by 35, half the step of 70, which staggers the weave. The bars
                // start beyond the basket's 262 to leave no gap at its sides.
                for (var x = -280 + row % 2 * 35; x < 280; x += 70)
                    pen.Bar(x, 50 + row * 32, 52, 20, 10, Wood.Light(.45f));
            }
        });
        pen.Block(0, 0, 570, 48, 24, DarkWood.Light(.15f));
        foreach (var side in Paths.Sides)
        {
            pen.Tube(Sand, 6, side * 262, 30, side * 276, 90);
            pen.At(side * 278, 90, 0, 1, () => pen.Solid(Paths.Mirror(0, -6, 16, -4, 16, 12, 42, 60, 30, 96, 0, 100), Sand));
        }
    }

    public static void Cloud(PosterPen pen) => pen.Landscape(40, brush => brush.Cloud(0, 0, 200, 1));

    public static void BoardingPass(PosterPen pen) => pen.Ticket(White, Coral, Icons.Map);

    /// <summary>A balloon in the distance, above the middle of its basket.</summary>
    private static void Far(PosterPen pen, float x, float y, float size, SKColor color) => pen.At(x, y, 0, size / .15f, () =>
    {
        // The cords fit both parts: 30 is the envelope's lower 200 times .15, and 22 is about the
        // basket's 262 times .085.
        foreach (var side in Paths.Sides)
            pen.Stroke(Choco, 2, side * 30, -4, side * 22, 32);
        pen.At(0, 0, 0, .15f, () => Envelope(pen, color));
        pen.At(0, 30, 0, .085f, () => Basket(pen));
    });

    private static void PaintValley(Brush brush, int side)
    {
        var haze = Hex("FFB79A");
        foreach (var (x, y, height) in new[]
        {
            (500f, -352f, 110f), (560, -338, 160), (780, -350, 120), (1010, -344, 140), (1070, -326, 190), (1330, -350, 120), (1500, -330, 180),
        })
        {
            brush.Fir(side * x, y, height, Ramp.Fir);
        }
        brush.Bush(side * 660, -322, 34, Ramp.Summer, White);
        brush.Tree(side * 900, -300, 170, Ramp.Amber.Behind(haze, .15f), Ramp.Bark);
        brush.Bush(side * 1200, -310, 40, Ramp.Summer, Coral);
        brush.Flowers(side * 950, -120, 560, 110, 110, 8, White, Sun, Coral);
    }

    private static void PaintLand(Brush brush)
    {
        var haze = Hex("FFB79A");
        brush.Mountain(290, -396, 210, 190, new("8F7FC4", "C3A8DE", "EBD3EE"), haze, White);
        brush.Mountain(120, -396, 150, 90, new("A08CCB", "CDB2E0", "EBD3EE"), haze);
        brush.Treeline(-396, Ramp.Fir, haze);
        brush.Lawn(-392, Ramp.Lawn.Behind(haze, .12f));
        foreach (var (x, y, height) in new[] { (-310f, -352f, 120f), (340, -356, 110), (-366, -330, 170), (386, -334, 160) })
            brush.Fir(x, y, height, Ramp.Fir);
        brush.Bush(-270, -336, 30, Ramp.Summer, White);
        brush.Flowers(0, -120, 380, 110, 60, 8, White, Sun, Coral);
    }

    private static void Envelope(PosterPen pen, SKColor color)
    {
        // Narrows the widths but keeps the heights, so the outlines meet at top and bottom.
        // Painted from wide to narrow, they leave stripes: at the widest place the first runs from
        // 486 to about 379.
        static SKPath Gore(float share) => Paths.Mirror(
            0, -860, 300 * share, -790, 470 * share, -600, 486 * share, -400, 390 * share, -190, 250 * share, -40, 200 * share, -10, 0, -10);

        pen.Solid(Gore(1), color);
        pen.Solid(Gore(.78f), Cream);
        pen.Solid(Gore(.5f), color);
        pen.Solid(Gore(.18f), Cream);
        pen.Block(0, -44, 510, 50, 22, Teal);
    }
}
