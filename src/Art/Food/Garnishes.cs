/*
 * Paints the small ingredients that stand beside a serving, built from shapes around (0, 0) that
 * the caller moves, turns and scales. The methods hold no state and depend on paint order for
 * overlaps. HerbLeaf is the shared part: it grows from its root instead of being centred, so mint,
 * tea and the plants of the kitchen can turn it about its stem.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The fruit or leaf that represents each flavour. Each is 100 wide around (0, 0).</summary>
public static class Garnishes
{
    private const float LineWidth = 4.5f;

    public static void VanillaFlower(Pen pen)
    {
        pen.Shape(Paths.Ribbon(11, -46, 40, 0, 22, 48, -26), Choco, 3);
        // Five petals at steps of 360 / 5 = 72 degrees. They cover the upper stem, and the yellow
        // middle then covers their inner ends.
        for (var i = 0; i < 5; i++)
            pen.At(0, 0, i * 72, 1, () => pen.Shape(Paths.Mirror(0, -46, 12, -36, 17, -20, 0, 2), Hex("FFFBEA"), 3.5f));
        pen.Shape(Paths.Petals(0, 0, 14, 6, .25f), Sun, 3);
    }

    public static void Strawberry(Pen pen)
    {
        pen.Shape(Paths.Mirror(0, -30, 24, -34, 40, -14, 32, 16, 14, 40, 0, 47), Hex("F8505E"), LineWidth);
        foreach (var (x, y) in new[] { (-22f, -8f), (0, -8), (22, -8), (-12, 10), (12, 10), (0, 28) })
            pen.Oval(x, y, 2.8f, 4.2f, Hex("FFE9A6"));
        pen.Stroke(SKColors.White.Opacity(.6f), 5, -31, -12, -28, -21, -21, -25);
        pen.Stroke(Pine.Shade(.4f), 6, 0, -34, 2, -44, 6, -49);
        pen.Shape(
            Paths.Poly(4, -30, -36, -10, -40, 0, -44, 10, -40, 30, -36, 16, -28, 18, -16, 5, -25, -2, -14, -8, -26, -22, -20, -18, -30),
            Leaf, 3);
    }

    public static void ChocolateBar(Pen pen)
    {
        pen.Panel(-32, -44, 64, 88, 8, Hex("6E4030"), LineWidth);
        // Whole-number division gives the row and the remainder the column: i = 3 lands at (-26 +
        // 28, -38 + 25) = (2, -13). Two rows are enough, as the wrapper hides the bar further
        // down.
        for (var i = 0; i < 4; i++)
            pen.Panel(-26 + i % 2 * 28, -38 + i / 2 * 25, 24, 21, 4, Hex("9A6247"), 0);
        pen.Shape(Paths.Poly(4, -36, 14, 36, 0, 36, 47, -36, 47), Coral, LineWidth);
        pen.Shape(Paths.Poly(3, -38, 10, 38, -4, 38, 9, -38, 22), White, 3);
    }

    public static void MintLeaves(Pen pen)
    {
        // Both leaves share one root at (-2, 40); the larger is painted second and lies in front.
        foreach (var (turn, size) in new[] { (-42f, .85f), (30, 1) })
            pen.At(-2, 40, turn, size, () => HerbLeaf(pen, Hex("4FC08D")));
    }

    public static void Banana(Pen pen)
    {
        pen.Shape(Paths.Blob(26, -40, 40, -30, 44, 0, 24, 32, -14, 42, -44, 28, -44, 18, -14, 14, 14, -2), Hex("FFD84D"), LineWidth);
        pen.Stroke(Hex("E5A72E"), 3.5f, -36, 25, -6, 28, 22, 12, 33, -22);
        pen.Stroke(Choco, 10, 31, -36, 30, -46);
        pen.Oval(-45, 22, 4, 5, Choco);
    }

    public static void TeaCup(Pen pen)
    {
        pen.Shape(Paths.Mirror(0, -18, 42, -16, 40, 14, 24, 38, 0, 42), White, LineWidth);
        pen.Stroke(Sky, 6, -36, 14, 0, 22, 36, 14);
        // The tea's surface is painted over the top edge of the cup, and the leaf then floats on
        // it.
        pen.Shape(Paths.Oval(0, -15, 41, 14), Hex("8DBB55"), LineWidth);
        pen.At(8, -14, 40, .5f, () => HerbLeaf(pen, Pine));
    }

    /// <summary>Grows upwards from (0, 0), 84 long.</summary>
    public static void HerbLeaf(Pen pen, SKColor color)
    {
        // The smooth outline only guides the fluffy edge. The veins below have their own fixed
        // coordinates, so a change of shape has to be matched there.
        using var leaf = Paths.Mirror(0, -84, 16, -66, 27, -38, 20, -12, 0, 0);
        pen.Shape(Paths.Fluffy(leaf, 17, .22f), color, LineWidth);
        pen.Stroke(color.Light(.7f), 3.5f, 0, -4, 0, -66);
        // Side veins start on the middle vein at -18 and -38. The upper pair reaches 11 instead of
        // 15, as the leaf narrows towards its tip.
        foreach (var side in Paths.Sides)
        {
            pen.Stroke(color.Light(.7f), 2.6f, 0, -18, 15 * side, -32);
            pen.Stroke(color.Light(.7f), 2.6f, 0, -38, 11 * side, -51);
        }
    }
}
