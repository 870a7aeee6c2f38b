using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Stands on land that can be bought. It faces the viewer, so that the game can write the price on it.</summary>
public static class SaleSign
{
    /// <summary>The room for the price, seen from the pivot of the picture.</summary>
    public static readonly SKRect Price = new(-34, -64, 78, -18);

    /// <summary>Dark enough for pale words.</summary>
    private static readonly SKColor Board = Hex("C93C42");

    public static readonly Item Item = new(2, 2, iso =>
    {
        iso.Cast([(.1f, 1.9f, .4f), (1.9f, .1f, .4f), (1.9f, .1f, 1.5f), (.1f, 1.9f, 1.5f)]);
        var foot = iso.Point(1, 1);
        iso.At(foot.X, foot.Y, 0, 1, () =>
        {
            foreach (var x in new[] { -62, 50 })
                iso.Panel(x, -60, 12, 62, 4, DarkWood, 0);
            iso.Panel(-92, -166, 184, 114, 15, Hex("D9965A"), 0);
            iso.Rect(-84, -158, 168, 98, 10, Hex("FFF3DA"));
            iso.Rect(-84, -158, 168, 30, 10, Board);
            iso.Rect(-84, -140, 168, 26, 0, Board);
            iso.At(-58, -87, 0, .44f, () => Currency.Coin(iso));
            iso.At(0, -169, 0, 1, () => Garland(iso));
        });
        foreach (var (x, y) in new[] { (.35f, 1.75f), (1.7f, .45f), (1.45f, .5f) })
            iso.At((x, y, 0), () => Flowers.Blossom(iso, 0, -5, 5, x < 1 ? Rose : Sun));
    });

    /// <summary>Holds the rope around the land; the pivot is its foot.</summary>
    public static void DrawPeg(Pen pen)
    {
        pen.Oval(3, 0, 9, 4, Pine.Opacity(.3f));
        pen.Shape(Paths.Blob(-5, 0, -5, -32, 0, -36, 5, -32, 5, 0), Hex("D9965A"), 2);
    }

    private static void Garland(Pen pen)
    {
        foreach (var (x, y, radius) in new[] { (-26f, 1f, 9f), (-13, -3, 11), (0, -5, 12), (13, -3, 11), (26, 1, 9) })
            pen.Shape(Paths.Fluffy(Paths.Oval(x, y, radius, radius * .8f), 7, .4f), Leaf, 0);
        foreach (var (x, y, color) in new[] { (-19f, -3f, Rose), (0, -7, White), (19, -3, Rose) })
            Flowers.Blossom(pen, x, y, 5.4f, color);
    }
}
