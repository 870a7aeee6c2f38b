using Art;
using SkiaSharp;

namespace Brambleway;

/// <summary>A cloud over a small garden, with an arrow for the way the garden travels. Each fits a square of 100.</summary>
public static class CloudSigns
{
    private const float Line = 1.6f;

    public static void Up(Pen pen) => Draw(pen, turn: 0, Theme.Pay);

    public static void Down(Pen pen) => Draw(pen, turn: 180, Theme.Go);

    private static void Draw(Pen pen, float turn, SKColor arrow)
    {
        pen.Oval(0, 0, 48, 48, Theme.Go.Light(.7f));
        pen.Shape(Paths.Oval(0, 35, 40, 12), Theme.Lawn, Line);
        pen.At(-22, 24, 0, .3f, () => Icons.Home(pen));
        pen.At(25, 27, 0, .22f, () => Icons.Flower(pen));
        pen.Shape(Paths.Fluffy(Paths.Oval(0, -27, 32, 13), 18, .5f), SKColors.White, Line);
        pen.Oval(-8, -28, 1.8f, 2.2f, Theme.Text);
        pen.Oval(8, -28, 1.8f, 2.2f, Theme.Text);
        pen.Oval(-15, -23, 3.6f, 2.2f, Theme.Love.Opacity(.5f));
        pen.Oval(15, -23, 3.6f, 2.2f, Theme.Love.Opacity(.5f));
        pen.Stroke(Theme.Text, 1.3f, -3, -24, 0, -22, 3, -24);
        pen.At(2, 10, turn, 1, () => pen.Shape(Paths.Poly(2, 0, -16, 14, 0, 6, 0, 6, 15, -6, 15, -6, 0, -14, 0), arrow, Line));
    }
}
