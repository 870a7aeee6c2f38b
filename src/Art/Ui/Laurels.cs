/*
 * Draws one curved twig with a leaf at its tip and six steps of two leaves and a berry. All of
 * them take their places from At, so a change to its curve moves stem, leaves and berries
 * together.
 */
namespace Art;

/// <summary>The branches beside the level's medal.</summary>
public static class Laurels
{
    private const int Pairs = 6;

    /// <summary>The right branch, in a box of 100: it grows from the lower left corner and bends upward.</summary>
    public static void Branch(Pen pen)
    {
        var stem = Tone.Leaf.Shade(.35f);
        pen.Line(Paths.Curve(false, [.. Enumerable.Range(0, Pairs + 1).SelectMany(i => new[] { At(i).X, At(i).Y })]), stem.Line(), 3.4f);
        Leaf(pen, At(Pairs), 0, .8f);
        // Goes from the tip down, so the larger lower leaves overlap the smaller ones: their size
        // is .79 at step 6 and 1.065 at step 1.
        for (var i = Pairs; i > 0; i--)
        {
            foreach (var side in Paths.Sides)
                Leaf(pen, At(i - .35f), side * 40, 1.12f - i * .055f);
            pen.Shape(Paths.Oval(At(i - .1f).X, At(i - .1f).Y, 2.6f, 2.6f), i % 2 == 0 ? Tone.Sun : Tone.Red, .8f);
        }
    }

    private static (float X, float Y, float Turn) At(float step)
    {
        // The angle falls from 86 to -19 degrees, which leads from about (-39, 42) to (18, -35) on
        // an ellipse. It also serves as the direction in which the twig grows there.
        var angle = 86 - step * 17.5f;
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        return (-44 + cos * 66, -16 + sin * 58, angle);
    }

    private static void Leaf(Pen pen, (float X, float Y, float Turn) at, float spread, float size) =>
        pen.At(at.X, at.Y, at.Turn + spread, size, () =>
        {
            var color = spread > 0 ? Tone.Leaf : Tone.Leaf.Light(.3f);
            pen.Shape(Paths.Mirror(0, 0, 6, -7, 5.5f, -15, 0, -24), color, 1);
            pen.Stroke(color.Shade(.3f), .9f, 0, -2, 0, -16);
        });
}
