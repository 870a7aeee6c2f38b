using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The icon of the window: a puppy with an ice cream on a tile.</summary>
public static class AppIcon
{
    public static SKImage Render() => Finish.Render(new(-50, -50, 50, 50), scale: 2.56f, canvas => Draw(new Pen(canvas))).Image;

    private static void Draw(Pen pen)
    {
        using var tile = Paths.Rect(-47, -47, 94, 94, 22);
        pen.Fill(tile, Sky.Light(.35f), Sky);
        pen.Inside(tile, () =>
        {
            pen.Oval(0, 52, 74, 34, Grass);
            pen.At(-11, 10, -8, .74f, () => Wishes.Dog(pen));
            pen.At(25, 0, 12, .74f, () => Icons.IceCream(pen));
        });
        pen.Line(tile, White, 4);
    }
}
