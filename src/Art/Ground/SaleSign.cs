using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Stands on land that can be bought. It faces the viewer, so that the game can write the price on it.</summary>
public static class SaleSign
{
    /// <summary>The room for the price, seen from the pivot of the picture.</summary>
    public static readonly SKRect Price = new(-34, -64, 78, -18);

    public static readonly Item Item = new(2, 2, iso =>
    {
        iso.Cast([(.1f, 1.9f, .4f), (1.9f, .1f, .4f), (1.9f, .1f, 1.5f), (.1f, 1.9f, 1.5f)]);
        var foot = iso.Point(1, 1);
        iso.At(foot.X, foot.Y, 0, 1, () =>
        {
            foreach (var x in new[] { -62, 50 })
                iso.Panel(x, -60, 12, 62, 4, DarkWood, 0);
            iso.Panel(-92, -122, 184, 70, 15, Hex("EDBB80"), 0);
            iso.Rect(-84, -114, 168, 54, 10, Hex("FFF3DA"));
            iso.At(-58, -87, 0, .46f, () => Currency.Coin(iso));
            iso.At(0, -122, 0, 1, () => Garland(iso));
        });
        foreach (var (x, y) in new[] { (.35f, 1.75f), (1.7f, .45f), (1.45f, .5f) })
            iso.At((x, y, 0), () => Flowers.Blossom(iso, 0, -5, 5, x < 1 ? Rose : Sun));
    });

    private static void Garland(Pen pen)
    {
        foreach (var (x, y, radius) in new[] { (-26f, 1f, 9f), (-13, -3, 11), (0, -5, 12), (13, -3, 11), (26, 1, 9) })
            pen.Shape(Paths.Fluffy(Paths.Oval(x, y, radius, radius * .8f), 7, .4f), Leaf, 0);
        foreach (var (x, y, color) in new[] { (-19f, -3f, Rose), (0, -7, White), (19, -3, Rose) })
            Flowers.Blossom(pen, x, y, 5.4f, color);
    }
}
