using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The icon of the window: a puppy with an ice cream beside it.</summary>
public static class AppIcon
{
    /// <summary>At most so many pixels wide and high.</summary>
    public static SKImage Render(int size) =>
        Finish.Render(new(-50, -50, 50, 50), size / 100f, canvas => Draw(new Pen(canvas))).Image;

    private static void Draw(Pen pen)
    {
        pen.Oval(-2, -2, 47, 47, Coral);
        pen.At(-2, -2, 0, .84f, () => Posts.DrawPortrait(pen, "Goldie"));
        pen.At(29, 20, 14, .52f, () => Icons.IceCream(pen));
    }
}
