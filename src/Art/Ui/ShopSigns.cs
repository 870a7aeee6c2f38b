using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Icons of goods that exist only in the shop.</summary>
public static class ShopSigns
{
    private const float Line = 2.4f;

    /// <summary>A sun in sunglasses.</summary>
    public static void HotWeather(Pen pen)
    {
        pen.Shape(Paths.Star(48, .72f, 12), Orange, Line);
        pen.Shape(Paths.Oval(0, 0, 32, 32), Sun, Line);
        pen.Stroke(Night, 2.5f, -29, -9, 0, -10, 29, -9);
        foreach (var side in Paths.Sides)
        {
            pen.Fill(Paths.Poly(5, side * 3, -12, side * 25, -12, side * 22, 4, side * 6, 4), Night);
            pen.Stroke(White.Opacity(.8f), 1.8f, side * 14 - 4, -2, side * 14 + 1, -8);
            pen.Oval(side * 21, 11, 5, 3.2f, Coral.Opacity(.7f));
        }
        pen.Stroke(Ink, 2.4f, -9, 13, 0, 19, 9, 13);
    }

    /// <summary>An open book with a dog on one page and a cat on the other.</summary>
    public static void DogCatBook(Pen pen)
    {
        pen.Oval(0, 41, 52, 5, Ink.Opacity(.13f));
        pen.Shape(Paths.Rect(-57, -28, 114, 68, 6), Coral, Line);
        foreach (var side in Paths.Sides)
        {
            pen.Shape(Paths.Poly(4, 0, -26, side * 24, -31, side * 53, -28, side * 53, 34, side * 24, 32, 0, 37), Sand, 1.4f);
            pen.Shape(Paths.Poly(5, 0, -29, side * 22, -37, side * 50, -34, side * 50, 28, side * 22, 26, 0, 34), White, 1.8f, .3f);
            pen.Stroke(Stone.Shade(.2f), 2, side * 10, 15, side * 24, 12, side * 41, 13);
            pen.Stroke(Stone.Shade(.2f), 2, side * 10, 22, side * 24, 19, side * 34, 19.5f);
        }
        pen.At(-26, -12, 4, 1, () => Face(pen, Wood, isCat: false));
        pen.At(26, -11, -4, 1, () => Face(pen, Steel, isCat: true));
        pen.Shape(Paths.Poly(1, -3, 30, 4, 30, 5, 48, 1, 44, -3, 48), Sun, 1.4f);
        pen.At(0, -41, 0, .17f, () => Icons.Heart(pen));
    }

    /// <summary>An advertisement with a fast-forward badge.</summary>
    public static void SkipAds(Pen pen)
    {
        pen.At(-6, -8, -8, .9f, () => Icons.Ad(pen));
        pen.At(26, 24, 0, 1, () => Forward(pen));
    }

    /// <summary>The badge of what is skipped, 46 wide around (0, 0).</summary>
    internal static void Forward(Pen pen)
    {
        pen.Shape(Paths.Oval(0, 0, 23, 23), Leaf, Line);
        pen.Fill(Paths.Poly(2, -15, -11, -2, 0, -15, 11), White);
        pen.Fill(Paths.Poly(2, -3, -11, 11, 0, -3, 11), White);
        pen.Rect(10, -10, 4, 20, 2, White);
    }

    private static void Face(Pen pen, SKColor fur, bool isCat)
    {
        foreach (var side in Paths.Sides.Where(_ => isCat))
            pen.Shape(Paths.Poly(2, side * 3, -9, side * 13, -18, side * 14, -2), fur, 1.4f);
        pen.Shape(Paths.Oval(0, 0, 14, 12.5f), fur, 1.4f);
        foreach (var side in Paths.Sides)
        {
            if (!isCat)
                pen.Shape(Paths.Oval(side * 14, -1, 4.5f, 9), DarkWood, 1.4f);
            pen.Oval(side * 5.5f, -1, 1.6f, 2, Ink);
            pen.Stroke(Ink, 1, 0, 4, side * 2, 6.5f, side * 4, 5.5f);
        }
        pen.Oval(0, 3, 2, 1.4f, isCat ? Rose : Ink);
    }
}
