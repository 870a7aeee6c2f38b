using SkiaSharp;

namespace Art;

/// <summary>Stacks of coins, with a few leaning against them.</summary>
public static class CoinHeap
{
    private const float Radius = 50;
    private const float Thick = 17;

    /// <summary>From back to front: the foot of each stack, from the middle of the heap's lower edge, and its coins.</summary>
    private static readonly (float X, float Y, int Coins)[] Stacks = [(-50, -92, 7), (58, -96, 5), (-132, -62, 3), (138, -64, 3), (6, -52, 4)];

    public static void Draw(Pen pen, SKRect box) => pen.At(box.MidX, box.Bottom, 0, box.Width / 420, () =>
    {
        pen.Soft(Paths.Oval(6, -44, 186, 32), Tone.Pine.Opacity(.25f), 6);
        foreach (var (x, y, coins) in Stacks)
        {
            for (var i = 0; i < coins; i++)
                Lying(pen, x + (i * 7 % 5 - 2) * 2, y - i * Thick);
        }
        pen.At(-84, -44, -14, .8f, () => Currency.Coin(pen));
        pen.At(96, -40, 16, .72f, () => Currency.Coin(pen));
    });

    private static void Lying(Pen pen, float x, float y)
    {
        pen.Shape(Paths.Oval(x, y + Thick * .8f, Radius, 20), Tone.Orange, 3);
        pen.Shape(Paths.Oval(x, y, Radius, 20), Tone.Sun, 3, .5f);
        pen.Line(Paths.Oval(x, y, Radius * .66f, 12), Tone.Orange.Opacity(.7f), 3);
    }
}
