/*
 * Draws single plants from the foot upwards, towards negative y. Some methods draw at once, others
 * take colours or a height and return the drawing, so that both kinds fit one action of pen and
 * number. Remainders of the number stand in for chance, so a plant looks the same whenever it is
 * drawn again.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Plants for a <see cref="Plot"/>, larger and simpler than in the park. Each stands on (0, 0); the number varies it.</summary>
internal static class PlotPlants
{
    public static Action<Pen, int> Daisy(SKColor color) => (pen, i) =>
    {
        // Neighbouring numbers differ clearly: 0, 1, 2 and 3 give heights of 24, 31, 27 and 34.
        var height = 24 + i * 7 % 11;
        Stalk(pen, height);
        Flowers.Blossom(pen, 0, -height, 11, color);
    };

    /// <summary>
    /// Needs at least one colour, since the number's remainder by their count picks it.
    /// </summary>
    public static Action<Pen, int> Tulip(params SKColor[] colors) => (pen, i) =>
    {
        var height = 26 + i * 7 % 10;
        Stalk(pen, height);
        pen.At(0, -height, 0, 1, () => pen.Shape(
            Paths.Blob(-9, -4, -8, -16, -3, -12, 0, -18, 3, -12, 8, -16, 9, -4, 0, 4), colors[i % colors.Length]));
    };

    public static void Sunflower(Pen pen, int i)
    {
        var height = 44 - i % 2 * 10;
        Stalk(pen, height);
        pen.Fill(Paths.Petals(0, -height, 18, 9, .3f), Sun);
        pen.Oval(0, -height, 9, 8.5f, Choco);
    }

    public static void Lavender(Pen pen, int i)
    {
        for (var stalk = -1; stalk < 2; stalk++)
        {
            // For number 0 the stalks reach 29, 34 and 39, as a remainder keeps the minus sign of
            // the first.
            var top = 34 + (i + stalk) * 5 % 9;
            pen.Stroke(Pine, 3, 0, 0, stalk * 6, -top * .5f);
            pen.Stroke(Lilac.Shade(.1f), 8, stalk * 6, -top * .55f, stalk * 8, -top);
        }
    }

    public static Action<Pen, int> LongGrass(SKColor color) => (pen, i) =>
    {
        // The upright, tallest blade comes last, in front of the leaning ones.
        foreach (var (lean, height) in new[] { (-13, 15), (13, 17), (-6, 25), (6, 23), (0, 31) })
            pen.Fill(Paths.Blob(-4, 0, lean, -height - i % 3 * 3, 4, 0), color.Shade(lean * .012f + .05f));
    };

    public static Action<Pen, int> SnowyFir(float height) => (pen, i) =>
        new Brush(pen.Canvas) { Snow = Ramp.Snow }.Fir(0, 0, height * (1 - i % 2 * .2f), Ramp.Fir);

    public static void ChristmasRose(Pen pen, int i) =>
        pen.At(0, 0, 0, 1.7f, () => Flowers.Hellebore(pen, 15 + i * 7 % 5, i % 2 == 0 ? Pink : White));

    public static Action<Pen, int> Crocus(params SKColor[] colors) => (pen, i) =>
        pen.At(0, 0, 0, 1.7f, () => Flowers.Crocus(pen, 18 + i * 7 % 5, colors[i % colors.Length]));

    private static void Stalk(Pen pen, float height)
    {
        pen.Stroke(Pine, 4, 0, 0, 0, -height);
        foreach (var side in Paths.Sides)
            pen.Fill(Paths.Blob(0, 0, side * 11, -8, side * 14, -17, side * 4, -11), Leaf.Shade(side * .08f + .1f));
    }
}
