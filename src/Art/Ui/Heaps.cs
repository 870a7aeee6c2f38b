using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Several copies of one icon, in an icon's box: the pictures of packs and prizes.</summary>
public static class Heaps
{
    private const float Line = 2.2f;

    /// <summary>From 0 to 4: three, a pile, a basket, a sack, a chest.</summary>
    public static void Draw(Pen pen, Action<Pen> sign, int size)
    {
        pen.Oval(0, 41, 38 + size * 5, 6, Ink.Opacity(.13f));
        switch (size)
        {
            case 0:
                Mound(pen, sign, 0, 24, half: 38, height: 31, size: 48);
                break;
            case 1:
                Mound(pen, sign, 0, 25, half: 62, height: 50, size: 46);
                break;
            case 2:
                Basket(pen, sign);
                break;
            case 3:
                Sack(pen, sign);
                break;
            default:
                Chest(pen, sign);
                break;
        }
    }

    /// <summary>Two stacks of lying coins, of which the second has two less, and one coin that leans against them.</summary>
    public static void Coins(Pen pen, Action<Pen> sign, SKColor color, Action<Pen> relief, int height)
    {
        pen.Oval(0, 38, 54, 9, Ink.Opacity(.2f));
        pen.At(0, 0, 0, .62f, () =>
        {
            CoinHeap.Stack(pen, -32, 36, height, color, relief);
            CoinHeap.Stack(pen, 42, 40, height - 2, color, relief);
        });
        pen.At(8, 23, 10, .48f, () => sign(pen));
    }

    /// <summary>Like a hand of cards, with so many degrees between two of them.</summary>
    public static void Fan(Pen pen, Action<Pen> sign, int count, float spread = 17)
    {
        for (var i = 0; i < count; i++)
            pen.At(0, 62, (i - (count - 1) / 2f) * spread, 1, () => pen.At(0, -66, -8, .78f, () => sign(pen)));
    }

    /// <summary>Fans of the given sizes, each in front of the one above it and so much lower.</summary>
    public static void Fans(Pen pen, Action<Pen> sign, float spread, float drop, params int[] counts)
    {
        foreach (var (row, count) in counts.Index())
            pen.At(0, (row - (counts.Length - 1) / 2f) * drop, 0, 1, () => Fan(pen, sign, count, spread));
    }

    /// <summary>Three from the upper left to the lower right, in a frame that is higher than wide.</summary>
    public static void Cascade(Pen pen, Action<Pen> sign)
    {
        for (var place = -1; place <= 1; place++)
            pen.At(place * 11, place * 20, place == 0 ? 1 : -9, .57f, () => sign(pen));
    }

    /// <summary>In a feeding bowl.</summary>
    public static void Bowl(Pen pen, Action<Pen> sign)
    {
        pen.Oval(0, 43, 56, 6, Ink.Opacity(.13f));
        pen.Shape(Paths.Oval(0, 10, 43, 9), Sky.Shade(.35f), Line);
        foreach (var (x, y, turn) in new[] { (-13, -27, 3), (13, -27, -4), (-26, 2, -20), (0, 2, 17), (26, 2, 10) })
            pen.At(x, y, turn, .5f, () => sign(pen));
        pen.Shape(Paths.Poly(6, -44, 10, 0, 15, 44, 10, 52, 43, -52, 43), Sky, Line);
        pen.At(0, 29, 0, .2f, () => Motifs.Paw(pen, White));
        pen.Stroke(White.Opacity(.7f), 3, -38, 19, -42, 35);
    }

    /// <summary>For a large amount of coins.</summary>
    public static void CoinPile(Pen pen) => Coins(pen, Currency.Coin, Sun, CoinHeap.Paw, height: 5);

    /// <summary>Copies of an icon side by side and above each other, at most six.</summary>
    public static void Rows(Pen pen, Action<Pen> sign, int count)
    {
        ReadOnlySpan<int> rows = count switch { 1 => [1], 2 => [2], 3 => [1, 2], 4 => [1, 3], 5 => [2, 3], _ => [1, 2, 3] };
        var size = count switch { 1 => .85f, 2 => .68f, 3 => .6f, _ => .52f };
        for (var row = 0; row < rows.Length; row++)
        {
            for (var i = 0; i < rows[row]; i++)
            {
                var side = i - (rows[row] - 1) / 2f;
                pen.At(side * size * 66, (row - (rows.Length - 1) / 2f) * size * 52, side * 26, size, () => sign(pen));
            }
        }
    }

    /// <summary>The brush's sizes suit illustrations, so the mound is drawn larger and scaled down.</summary>
    private static void Mound(Pen pen, Action<Pen> sign, float x, float y, float half, float height, float size) =>
        pen.At(x, y, 0, .5f, () => new Brush(pen.Canvas).Mound(sign, 0, 0, half * 2, height * 2, size * 2));

    private static void Basket(Pen pen, Action<Pen> sign)
    {
        Mound(pen, sign, 0, 1, half: 46, height: 32, size: 39.5f);
        pen.At(0, 0, 0, .4f, () => new Brush(pen.Canvas).Basket(0, 16, 140, 72));
        Mound(pen, sign, 52, 34, half: 9, height: 8, size: 27);
        pen.At(-56, 35, -15, .24f, () => sign(pen));
    }

    private static void Sack(Pen pen, Action<Pen> sign)
    {
        pen.Shape(Paths.Mirror(0, -18, 28, -17, 41, 10, 41, 36, 0, 43), Sand, Line);
        pen.Inside(Paths.Rect(-60, -80, 120, 65, 0), () => Mound(pen, sign, 0, -20, half: 32, height: 15, size: 33));
        pen.Shape(Paths.Rect(-35, -19, 70, 12, 6), Sand.Light(.4f), Line);
        pen.Shape(Paths.Oval(0, 17, 17, 16), White, 1.6f);
        pen.At(0, 17, 0, .27f, () => sign(pen));
        Mound(pen, sign, 44, 32, half: 21, height: 17, size: 30);
        pen.At(-48, 33, -15, .24f, () => sign(pen));
    }

    private static void Chest(Pen pen, Action<Pen> sign)
    {
        pen.Shape(Paths.Poly(9, -45, -46, 45, -46, 41, 2, -41, 2), DarkWood, Line);
        pen.Fill(Paths.Poly(6, -38, -40, 38, -40, 35, 2, -35, 2), Red.Shade(.25f));
        pen.Glow(0, -10, 46, SKColors.White, .75f);
        pen.Inside(Paths.Rect(-60, -80, 120, 84, 0), () => Mound(pen, sign, 0, -2, half: 38, height: 30, size: 33));
        pen.Shape(Paths.Rect(-44, 3, 88, 40, 5), DarkWood.Light(.15f), Line);
        pen.Stroke(Choco.Opacity(.5f), 1.4f, -42, 19, 42, 19);
        pen.Stroke(Choco.Opacity(.5f), 1.4f, -42, 31, 42, 31);
        foreach (var side in Paths.Sides)
            pen.Shape(Paths.Rect(side * 29 - 4.5f, 3, 9, 40, 1.5f), Sun, 1.6f);
        pen.Shape(Paths.Rect(-46, 1, 92, 8, 3), Sun, Line);
        pen.Shape(Paths.Oval(0, 15, 10, 10), Sun, 1.8f);
        pen.At(0, 15, 0, .13f, () => Motifs.Paw(pen, DarkWood));
        Mound(pen, sign, -48, 32, half: 21, height: 20, size: 30);
        Mound(pen, sign, 50, 32, half: 17, height: 12, size: 30);
        pen.At(-54, -22, 0, 1, () => pen.Sparkle(8));
        pen.At(55, -8, 0, 1, () => pen.Sparkle(6));
    }
}
