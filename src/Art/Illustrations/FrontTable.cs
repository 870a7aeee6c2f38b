/*
 * Paints a picnic table in units of its own, from back to front: shadow, legs, cloth, then the
 * food on top. Draw sets the position and scale for the helpers, which keep no state and get the
 * brush passed in. The food must follow the cloth, which would otherwise cover it.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>A table with a picnic on it at eye level, as the <see cref="FrontStand"/>. At size 1 it is 210 wide and 130 high.</summary>
public static class FrontTable
{
    /// <summary>
    /// In the table's own units, so outlines grow in full proportion to the size, unlike those of
    /// the stand.
    /// </summary>
    private const float Line = 1.8f;

    /// <summary>(x, y) is the middle of its foot.</summary>
    public static void Draw(Brush brush, float x, float y, float size) => brush.At(x, y, 0, size, () =>
    {
        brush.Shadow(6, -2, 112, 13, .4f);
        foreach (var side in Paths.Sides)
            brush.Panel(side * 82 - 6, -62, 12, 62, 4, White, Line);
        Cloth(brush);
        brush.At(-48, -112, 0, .95f, () => Gates.Basket(brush));
        Melon(brush, 14, -82);
        foreach (var (cup, drink) in new[] { (54f, Pink), (80, Mint) })
            Cup(brush, cup, -80, drink);
    });

    private static void Cloth(Brush brush)
    {
        using var top = Paths.Poly(3, -92, -94, 92, -94, 106, -70, -106, -70);
        using var front = Paths.Build(path =>
        {
            const int folds = 7;
            const float width = 212f / folds;
            path.MoveTo(-106, -72);
            path.LineTo(106, -72);
            path.LineTo(106, -42);
            // Scallops from right to left, each 30.3 wide, so the seventh ends at -106 below the
            // starting point. The control points at -28 pull the hem down only halfway, to -35.
            for (var i = 1; i <= folds; i++)
                path.QuadTo(106 - (i - .5f) * width, -28, 106 - i * width, -42);
            path.Close();
        });
        brush.Fill(front, White.Shade(.06f));
        brush.Inside(front, () =>
        {
            for (var x = -100; x < 106; x += 20)
                brush.Stroke(Blue.Opacity(.45f), 10, x, -72, x, -28);
            brush.Stroke(Blue.Opacity(.45f), 9, -106, -54, 106, -54);
        });
        brush.Line(front, Blue.Line(), Line);
        brush.Fill(top, White);
        brush.Inside(top, () =>
        {
            // The factor .87 is about 92 / 106, the back edge over the front edge. The stripes
            // thus converge with the top's sides and meet those of the front at the same x.
            for (var x = -100; x < 106; x += 20)
                brush.Stroke(Blue.Opacity(.38f), 9, x * .87f, -94, x, -70);
            brush.Stroke(Blue.Opacity(.38f), 7, -106, -82, 106, -82);
        });
        brush.Line(top, Blue.Line(), Line);
    }

    private static void Melon(Brush brush, float x, float y)
    {
        brush.Shape(Paths.Oval(x, y, 25, 6), White, Line);
        brush.Shape(Paths.Poly(3, x - 20, y - 4, x + 20, y - 4, x, y - 36), Coral, Line);
        brush.Stroke(Leaf, 5, x - 18, y - 4, x + 18, y - 4);
        foreach (var (dx, dy) in new[] { (-6f, -13f), (6, -13), (0, -22) })
            brush.Oval(x + dx, y + dy, 1.6f, 2.2f, Choco);
    }

    private static void Cup(Brush brush, float x, float y, SKColor drink)
    {
        // The straw starts below the rim, at y - 20, and comes first so that the cup hides its
        // lower end.
        brush.Stroke(Coral, 2.6f, x + 2, y - 20, x + 7, y - 38);
        brush.Shape(Paths.Poly(2, x - 9, y - 25, x + 9, y - 25, x + 7, y, x - 7, y), drink, Line);
        brush.Rect(x - 9, y - 25, 18, 5, 2, White);
    }
}
