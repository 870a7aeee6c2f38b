using SkiaSharp;

namespace Art;

/// <summary>The medals for decor points, in a box of 100, and the vine on which the ladder hangs them.</summary>
public static class Medals
{
    private const float Line = 4;

    public static void Bronze(Pen pen) => Draw(pen, Tone.Hex("E3A06B"), Tone.Mint);

    public static void Silver(Pen pen) => Draw(pen, Tone.Hex("D3DDF0"), Tone.Sky);

    public static void Gold(Pen pen) => Draw(pen, Tone.Sun, Tone.Coral);

    /// <summary>A stem from the top of the box to its bottom: green and in flower as far as the player has come.</summary>
    public static void Vine(Pen pen, SKRect box, bool isGrown)
    {
        var (x, color) = (box.MidX, isGrown ? Tone.Leaf : Tone.Sand.Shade(.08f));
        pen.Rect(x - 13, box.Top - 1, 26, box.Height + 2, 0, color.Line());
        pen.Rect(x - 9, box.Top - 1, 18, box.Height + 2, 0, color);
        pen.Rect(x - 6, box.Top - 1, 4, box.Height + 2, 0, color.Light(.4f));
        if (!isGrown)
            return;
        foreach (var (y, side) in new[] { (box.Top + 46, -1), (box.Top + 30, 1) })
            pen.At(x + side * 9, y, side * 62, 1, () => pen.Shape(Paths.Mirror(0, 0, 15, -18, 12, -40, 0, -58), Tone.Leaf.Light(.25f), 3));
    }

    private static void Draw(Pen pen, SKColor metal, SKColor ribbon)
    {
        foreach (var side in Paths.Sides)
            pen.Shape(Paths.Poly(2, side * 4, 10, side * 24, 2, side * 37, 38, side * 24, 36, side * 17, 48), ribbon, Line);
        pen.Shape(Paths.Fluffy(Paths.Oval(0, -10, 32, 32), 17, .3f), metal, Line);
        pen.Shape(Paths.Oval(0, -10, 24, 24), metal.Shade(.16f), 0, .5f);
        pen.Shape(Paths.Petals(0, -10, 18, 5, .42f), metal.Light(.75f), 0, .4f);
        pen.Oval(0, -10, 5.5f, 5.5f, metal.Shade(.2f));
    }
}
