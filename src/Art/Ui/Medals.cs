/*
 * Draws three medals that differ only in the two colours they pass to Draw. The shades of disc,
 * petals and centre are all derived from the one metal colour.
 */
using SkiaSharp;

namespace Art;

/// <summary>The medals for decor points, in a box of 100.</summary>
public static class Medals
{
    private const float Line = 3;

    public static void Bronze(Pen pen) => Draw(pen, Tone.Hex("E3A06B"), Tone.Mint);

    public static void Silver(Pen pen) => Draw(pen, Tone.Hex("D3DDF0"), Tone.Sky);

    public static void Gold(Pen pen) => Draw(pen, Tone.Sun, Tone.Coral);

    private static void Draw(Pen pen, SKColor metal, SKColor ribbon)
    {
        // The tails come first, since the disc has to hide their upper ends: it reaches down to
        // about y = 22, and they start at 2 and 10.
        foreach (var side in Paths.Sides)
            pen.Shape(Paths.Poly(2, side * 4, 10, side * 24, 2, side * 37, 38, side * 24, 36, side * 17, 48), ribbon, Line);
        pen.Shape(Paths.Fluffy(Paths.Oval(0, -10, 32, 32), 17, .3f), metal, Line);
        pen.Shape(Paths.Oval(0, -10, 24, 24), metal.Shade(.16f), 0, .5f);
        pen.Shape(Paths.Petals(0, -10, 18, 5, .42f), metal.Light(.75f), 0, .4f);
        pen.Stroke(SKColors.White.Opacity(.8f), 2.5f, -27, -18, -21, -30, -10, -37);
        pen.Oval(0, -10, 5.5f, 5.5f, metal.Shade(.2f));
    }
}
