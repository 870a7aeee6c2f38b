/*
 * Draws three 2 by 2 items that share one way of painting. Each field's callback first paints its
 * own weight round the middle (1, 1), then hands Bunch a delegate that draws one balloon round (0,
 * 0) in the colour for its index. Bunch owns the shadows, the strings and the five positions, so
 * each colour array needs an entry for every index in Places.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Bunches of balloons, each tied to something heavy.</summary>
public static class Balloons
{
    /// <summary>
    /// Indices into Places, highest balloon first: 2 hangs at -124, then 0 and 1, then 3 and 4 at
    /// about -67. Later balloons overlap earlier ones, so the order must follow Places and name
    /// each index once.
    /// </summary>
    private static readonly int[] FromTheBack = [2, 0, 1, 3, 4];
    private static readonly (float X, float Y)[] Places = [(-30, -92), (31, -98), (0, -124), (-19, -68), (21, -66)];

    public static readonly Item Round = new(2, 2, iso =>
    {
        SKColor[] colors = [Sky, Sun, Coral, Mint, Rose];
        iso.Ball(1, 1, .14f, .24f, Sun, squash: .8f);
        Bunch(iso, (pen, i) =>
        {
            using var balloon = Paths.Blob(0, -23, 16, -17, 19, -2, 11, 14, 0, 21, -11, 14, -19, -2, -16, -17);
            pen.Shape(balloon, colors[i], 1.2f);
            pen.Fill(Paths.Poly(1, 0, 19, 4, 25, -4, 25), colors[i].Shade(.3f));
        });
    });

    /// <summary>Hearts and stars of foil, over a present.</summary>
    public static readonly Item Foil = new(2, 2, iso =>
    {
        SKColor[] colors = [Rose, Lilac, Red, Sun, Pink];
        Gifts.Box(iso, .65f, .65f, 0, .7f, .5f, Mint, White);
        Bunch(iso, (pen, i) =>
        {
            using var shape = i % 2 == 0
                ? Paths.Blob(0, 22, -19, 4, -21, -10, -11, -18, 0, -10, 11, -18, 21, -10, 19, 4)
                : Paths.Star(25, .55f);
            pen.Shape(shape, colors[i], 1.3f);
        });
    });

    /// <summary>Faces of friends, over a ball of wool.</summary>
    public static readonly Item Faces = new(2, 2, iso =>
    {
        SKColor[] colors = [Hex("FFB45E"), Hex("FFF0DC"), Hex("B9A3E8"), Hex("E3A878"), Hex("9FD3F0")];
        iso.Ball(1, 1, .2f, .32f, Coral);
        iso.At((1, 1, .2f), () =>
        {
            for (var i = -1; i < 2; i++)
                iso.Stroke(Coral.Shade(.45f), 1.6f, -13, i * 7 - 4, 0, i * 7 + 3, 13, i * 7 - 5);
        });
        Bunch(iso, (pen, i) => Face(pen, colors[i], isCat: i % 2 == 0));
    });

    private static void Bunch(Iso iso, Action<Pen, int> balloon)
    {
        iso.Cast(Foot.Circle(1, 1, .3f).At(0));
        iso.Cast(Foot.Circle(1, 1, .75f).At(1.5f));
        iso.At((1, 1, .3f), () =>
        {
            // All strings come before any balloon, or they would run across the lower ones.
            foreach (var (x, y) in Places)
                iso.Stroke(Cream.Shade(.35f), 1.5f, 0, 0, x * .25f, y * .5f, x, y);
            foreach (var i in FromTheBack)
            {
                // Centred 10 above the end of its string, so that the balloon covers that end. The
                // turn grows with the distance from the middle: X = -30 gives -9, X = 31 gives
                // 9.3.
                iso.At(Places[i].X, Places[i].Y - 10, Places[i].X * .3f, 1, () =>
                {
                    balloon(iso, i);
                    iso.Shape(Paths.Blob(-11, -6, -7, -13, -4, -12, -8, -4), SKColors.White.Opacity(.8f));
                });
            }
        });
    }

    private static void Face(Pen pen, SKColor color, bool isCat)
    {
        // Ears go first, as the head painted after them hides their inner ends.
        foreach (var side in Paths.Sides)
        {
            using var ear = isCat
                ? Paths.Poly(3, 5 * side, -16, 17 * side, -28, 20 * side, -7)
                : Paths.Blob(13 * side, -17, 24 * side, -12, 25 * side, 5, 17 * side, 3);
            pen.Shape(ear, isCat ? color : color.Shade(.35f), 1.2f);
        }
        pen.Shape(Paths.Oval(0, 0, 21, 19), color, 1.2f);
        foreach (var side in Paths.Sides)
        {
            pen.Oval(8 * side, 0, 2, 2.6f, Night);
            pen.Oval(13 * side, 6, 3.6f, 2.2f, Rose.Opacity(.7f));
        }
        pen.Stroke(Night, 1.5f, -4, 6, -2, 8, 0, 6, 2, 8, 4, 6);
    }
}
