using SkiaSharp;

namespace Art;

/// <summary>Falling snow, in a box of 100. A blue edge keeps it visible over light ground.</summary>
public static class Snowflakes
{
    private static readonly SKColor Edge = Tone.Hex("A9C8F2");

    public static void Ball(Pen pen)
    {
        pen.Glow(0, 0, 50, SKColors.White, .55f);
        pen.Oval(0, 2, 31, 31, Edge.Opacity(.7f));
        pen.Oval(0, 0, 28, 28, SKColors.White);
    }

    public static void Crystal(Pen pen)
    {
        pen.Glow(0, 0, 50, SKColors.White, .35f);
        Arms(pen, Edge.Opacity(.8f), 11);
        Arms(pen, SKColors.White, 7);
        pen.Oval(0, 0, 10, 10, SKColors.White);
    }

    private static void Arms(Pen pen, SKColor color, float width)
    {
        for (var turn = 0; turn < 360; turn += 60)
        {
            pen.At(0, 0, turn, 1, () =>
            {
                pen.Stroke(color, width, 0, 0, 0, -40);
                foreach (var side in Paths.Sides)
                    pen.Stroke(color, width - 1, 0, -22, side * 10, -31);
            });
        }
    }
}
