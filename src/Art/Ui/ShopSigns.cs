/*
 * Draws shop icons around (0, 0), mostly as halves that a loop over the two sides mirrors by
 * multiplying x with the side. Details that must not be mirrored, such as gleams, add their offset
 * after that product. DogCatBook gets both heads from Face, and SkipAds lays the badge of Forward
 * over an advertisement. Parts are painted from back to front.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Icons of goods that exist only in the shop.</summary>
public static class ShopSigns
{
    private const float Line = 2.4f;

    /// <summary>For what is shown large, with an outline around it.</summary>
    private const float FineLine = 1.7f;

    /// <summary>A sun in sunglasses.</summary>
    public static void HotWeather(Pen pen)
    {
        using var rays = Paths.Star(48, .72f, 12);
        pen.Lit(rays, Orange, FineLine);
        pen.Inside(rays, () =>
        {
            // One streak for each of the star's 12 points, 30 degrees apart. Another number of
            // points needs both the count and the angle changed. The clip keeps the soft edges
            // within the star.
            for (var i = 0; i < 12; i++)
                pen.At(0, 0, i * 30, 1, () => pen.Soft(Paths.Poly(2, -5, -28, 5, -28, 0, -45), Sun.Light(.3f), .5f));
        });
        pen.Lit(Paths.Oval(0, 0, 32, 32), Sun, FineLine);
        pen.Soft(Paths.Curve(false, -25, -14, -18, -22, -8, -27), White.Opacity(.9f), .6f, 3);
        pen.Stroke(Night, 2.5f, -29, -9, 0, -10, 29, -9);
        foreach (var side in Paths.Sides)
        {
            using var lens = Paths.Poly(5, side * 3, -12, side * 25, -12, side * 22, 4, side * 6, 4);
            pen.Fill(lens, Night, Lilac.Shade(.6f));
            pen.Line(lens, Night, 2);
            // The offset is not multiplied by the side, so the gleam leans the same way in both
            // lenses: from x = -19 to -14 in the left one and from 9 to 14 in the right one.
            pen.Stroke(White.Opacity(.85f), 1.8f, side * 14 - 5, -2, side * 14, -8);
            pen.Stroke(White.Opacity(.6f), 1, side * 14 - 1, -1, side * 14 + 4, -7);
            pen.Soft(Paths.Oval(side * 21, 11, 5, 3.2f), Coral.Opacity(.8f), .8f);
        }
        pen.Stroke(Ink, 2.4f, -9, 13, 0, 19, 9, 13);
    }

    /// <summary>An open book with a dog on one page and a cat on the other.</summary>
    public static void DogCatBook(Pen pen)
    {
        pen.Oval(0, 41, 52, 5, Ink.Opacity(.13f));
        pen.Lit(Paths.Rect(-57, -28, 114, 68, 6), Coral, FineLine);
        foreach (var side in Paths.Sides)
        {
            pen.Shape(Paths.Poly(4, side * 57, 40, side * 57, 27, side * 44, 40), Sun, 1);
            // Counts down so that the lowest sheet is painted first. It lies 2.8 further out and 4
            // lower, the next 1.4 and 2, and the page itself then covers all but their edges.
            for (var i = 2; i >= 0; i--)
            {
                var (x, y) = (i * 1.4f, i * 2);
                pen.Shape(
                    Paths.Poly(
                        4, 0, -28, side * (22 + x), -36 + y, side * (50 + x), -33 + y, side * (50 + x), 28 + y, side * (22 + x), 26 + y, 0, 34 + y),
                    Sand.Light(.5f),
                    1);
            }
            using var page = Paths.Poly(5, 0, -29, side * 22, -37, side * 50, -34, side * 50, 28, side * 22, 26, 0, 34);
            pen.Shape(page, White, FineLine, .3f);
            pen.Inside(page, () =>
            {
                // The shadow of the fold. It is 10 wide across the middle, and the clip gives each
                // page its own half.
                pen.Soft(Paths.Rect(-5, -40, 10, 80, 0), DarkWood.Opacity(.35f), 4);
                pen.Oval(side * 26, -11, 20, 18, (side < 0 ? Sky : Pink).Opacity(.35f));
            });
            pen.Stroke(Stone.Shade(.2f), 1.6f, side * 10, 15, side * 24, 12, side * 41, 13);
            pen.Stroke(Stone.Shade(.2f), 1.6f, side * 10, 22, side * 24, 19, side * 34, 19.5f);
            pen.At(side * 41, 20.5f, side * 12, .07f, () => Icons.Paw(pen, Rose));
        }
        pen.At(-26, -12, 4, 1, () => Face(pen, Wood, isCat: false));
        pen.At(26, -11, -4, 1, () => Face(pen, Steel, isCat: true));
        // Painted after both pages, since it lies over them. It hangs to y = 48, below the cover's
        // edge at 40, and the point at 44 cuts the notch.
        pen.Lit(Paths.Poly(1, -3, 30, 4, 30, 5, 48, 1, 44, -3, 48), Sun, 1);
        pen.At(0, -41, 0, .17f, () => Icons.Heart(pen));
    }

    /// <summary>An advertisement with a fast-forward badge.</summary>
    public static void SkipAds(Pen pen)
    {
        pen.At(-6, -8, -8, .9f, () => Icons.Ad(pen));
        // Comes second, to cover the lower right of the advertisement. With a radius of 23 its
        // disc reaches x = 49 and y = 47.
        pen.At(26, 24, 0, 1, () => Forward(pen));
    }

    /// <summary>The badge of what is skipped, 46 wide around (0, 0).</summary>
    internal static void Forward(Pen pen)
    {
        pen.Shape(Paths.Oval(0, 0, 23, 23), Leaf, Line);
        pen.Fill(Paths.Poly(2, -15, -11, -2, 0, -15, 11), White);
        // Starts at -3, where the first triangle has not yet ended, so the two join into one sign.
        // The bar below likewise begins at 10, before the tip at 11.
        pen.Fill(Paths.Poly(2, -3, -11, 11, 0, -3, 11), White);
        pen.Rect(10, -10, 4, 20, 2, White);
    }

    private static void Face(Pen pen, SKColor fur, bool isCat)
    {
        // The filter does not look at the side: it lets both through for a cat and none for a dog.
        // These ears come before the head, which hides their base, while a dog's are painted later
        // and hang over it.
        foreach (var side in Paths.Sides.Where(_ => isCat))
        {
            pen.Shape(Paths.Poly(2, side * 3, -9, side * 13, -18, side * 14, -2), fur, 1.2f);
            pen.Fill(Paths.Poly(1, side * 7, -9, side * 11.5f, -14, side * 12, -6), Pink);
        }
        pen.Shape(Paths.Oval(0, 0, 14, 12.5f), fur, 1.2f);
        pen.Soft(Paths.Oval(0, 5.5f, 6.5f, 4.5f), White.Opacity(.75f), 1);
        foreach (var side in Paths.Sides)
        {
            if (!isCat)
                pen.Shape(Paths.Oval(side * 14, -1, 4.5f, 9), DarkWood, 1.2f);
            pen.Oval(side * 5.5f, -1, 1.8f, 2.2f, Ink);
            // Shifted to the left in both eyes, not mirrored, so that they seem lit from one side.
            pen.Oval(side * 5.5f - .6f, -1.8f, .7f, .8f, White);
            pen.Soft(Paths.Oval(side * 8.5f, 3.5f, 2.2f, 1.4f), Coral.Opacity(.6f), .5f);
            pen.Stroke(Ink, 1, 0, 4, side * 2, 6.5f, side * 4, 5.5f);
        }
        // Last, to cover the point (0, 4) where the two halves of the mouth meet.
        pen.Oval(0, 3, 2, 1.4f, isCat ? Rose : Ink);
    }
}
