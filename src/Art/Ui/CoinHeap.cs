using SkiaSharp;

namespace Art;

/// <summary>Stacks of coins, with a few leaning against them.</summary>
public static class CoinHeap
{
    private const float Radius = 50;
    private const float Thick = 17;

    /// <summary>Half the height of a lying coin's face.</summary>
    private const float Tilt = 22;

    /// <summary>From back to front: the foot of each stack, from the middle of the heap's lower edge, and its coins.</summary>
    private static readonly (float X, float Y, int Coins)[] Stacks = [(-50, -92, 7), (58, -96, 5), (-132, -62, 3), (138, -64, 3), (6, -52, 4)];

    public static void Draw(Pen pen, SKRect box) => pen.At(box.MidX, box.Bottom, 0, box.Width / 420, () =>
    {
        pen.Soft(Paths.Oval(6, -44, 186, 32), Tone.Pine.Opacity(.25f), 6);
        foreach (var (x, y, coins) in Stacks)
            Stack(pen, x, y, coins, Tone.Sun, Paw);
        pen.At(-84, -44, -14, .8f, () => Currency.Coin(pen));
        pen.At(96, -40, 16, .72f, () => Currency.Coin(pen));
    });

    public static void Paw(Pen pen) => Motifs.Paw(pen, Tone.Orange.Shade(.08f));

    /// <summary>Lying coins, 100 wide; the place is the middle of the lowest one's face.</summary>
    public static void Stack(Pen pen, float x, float y, int coins, SKColor color, Action<Pen> relief)
    {
        var edge = color == Tone.Sun ? Tone.Orange : color.Shade(.22f);
        for (var i = 0; i < coins; i++)
        {
            AtCoin(i, () =>
            {
                pen.Shape(Paths.Oval(0, Thick * .8f, Radius, Tilt), edge, 3);
                for (var notch = -3; notch <= 3; notch++)
                {
                    var (sin, cos) = MathF.SinCos(notch * .36f);
                    pen.Stroke(color.Light(.35f).Opacity(.75f), 3 * cos, sin * Radius, cos * Tilt + 4, sin * Radius, cos * Tilt + Thick * .62f);
                }
                pen.Shape(Paths.Oval(0, 0, Radius, Tilt), color, 3, .5f);
            });
        }
        AtCoin(coins - 1, () =>
        {
            pen.Line(Paths.Oval(0, 0, Radius * .76f, Tilt * .74f), edge, 2.6f);
            pen.At(0, -.5f, 0, .46f, .46f * Tilt / Radius, () => relief(pen));
            pen.Stroke(SKColors.White.Opacity(.95f), 4, -43, -3, -36, -9.5f, -24, -14.5f);
        });

        // Each coin lies a little to one side.
        void AtCoin(int i, Action draw) => pen.At(x + (i * 7 % 5 - 2) * 2, y - i * Thick, 0, 1, draw);
    }
}
