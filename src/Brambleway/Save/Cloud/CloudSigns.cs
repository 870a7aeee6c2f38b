using Art;
using SkiaSharp;

namespace Brambleway;

/// <summary>Cloud icons with an upload or download arrow. Each fits a square of 100.</summary>
public static class CloudSigns
{
    private const float Line = 2.4f;

    public static void Up(Pen pen) => Draw(pen, turn: 0, Theme.Pay);

    public static void Down(Pen pen) => Draw(pen, turn: 180, Theme.Go);

    private static void Draw(Pen pen, float turn, SKColor arrow)
    {
        pen.At(0, -20, 0, .195f, .21f, () => CloudIllustrations.Keeper(pen, outline: 9));
        pen.At(0, 27, turn, .8f, () => pen.Shape(Paths.Poly(3, 0, -24, 23, 2, 10, 2, 10, 23, -10, 23, -10, 2, -23, 2), arrow, Line));
    }
}
