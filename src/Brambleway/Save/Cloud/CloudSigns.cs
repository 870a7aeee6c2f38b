using Art;
using SkiaSharp;

namespace Brambleway;

/// <summary>A smiling cloud with an arrow for the way the garden travels. Each fits a square of 100.</summary>
public static class CloudSigns
{
    private const float Line = 2.4f;

    public static void Up(Pen pen) => Draw(pen, turn: 0, Theme.Pay);

    public static void Down(Pen pen) => Draw(pen, turn: 180, Theme.Go);

    private static void Draw(Pen pen, float turn, SKColor arrow)
    {
        pen.Shape(Paths.Fluffy(Paths.Oval(0, -18, 40, 19), 24, .45f), SKColors.White, Line, depth: .5f);
        foreach (var side in Paths.Sides)
        {
            pen.Oval(side * 11, -22, 2.6f, 3.2f, Theme.Text);
            pen.Oval(side * 21, -15, 5, 3, Theme.Love.Opacity(.5f));
        }
        pen.Stroke(Theme.Text, 2, -4, -17, 0, -14, 4, -17);
        pen.At(0, 22, turn, 1, () => pen.Shape(Paths.Poly(3, 0, -24, 23, 2, 10, 2, 10, 23, -10, 23, -10, 2, -23, 2), arrow, Line));
    }
}
