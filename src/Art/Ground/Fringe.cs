using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Tufts and pebbles over the seams between lawn and paving, which are straight and would look hard.</summary>
public static class Fringe
{
    private const int Variants = 4;

    /// <summary>The seams of a floor, each as long as a tile, by their back ends. Those across run to the lower right.</summary>
    public static IEnumerable<(int X, int Y, bool IsAcross)> SeamsOf(IEnumerable<(string Name, (int X, int Y) Place)> tiles)
    {
        var isLawn = new Dictionary<(int, int), bool>();
        foreach (var (name, place) in tiles)
            isLawn[place] = Tiles.IsLawn(name);
        foreach (var ((x, y), lawn) in isLawn)
        {
            if (isLawn.TryGetValue((x, y - Tiles.Size), out var behind) && behind != lawn)
                yield return (x, y, true);
            if (isLawn.TryGetValue((x - Tiles.Size, y), out var beside) && beside != lawn)
                yield return (x, y, false);
        }
    }

    public static int VariantAt(int x, int y) => ((x + 3 * y) / 2 & int.MaxValue) % Variants;

    /// <summary>Draws the seams of a whole floor. The canvas has the back corner of the cell (0, 0) at its origin.</summary>
    public static void Draw(SKCanvas canvas, IEnumerable<(string Name, (int X, int Y) Place)> tiles)
    {
        foreach (var (x, y, isAcross) in SeamsOf(tiles))
        {
            var back = Grid.Point(x, y);
            canvas.Translate(back);
            Draw(canvas, isAcross, VariantAt(x, y));
            canvas.Translate(-back.X, -back.Y);
        }
    }

    public static void Draw(SKCanvas canvas, bool isAcross, int variant)
    {
        var brush = new Brush(canvas, variant);
        var growth = new Growth(canvas, variant);
        for (var along = .12f; along < Tiles.Size; along += brush.Between(.16f, .34f))
        {
            var (x, y) = isAcross ? (along, brush.Between(-.08f, .1f)) : (brush.Between(-.08f, .1f), along);
            if (brush.Between(0, 1) < .2f)
                growth.Flagstone(x, y, brush.Between(.05f, .1f), Hex("EADCCB"));
            else
                growth.Tufts(x, y, .08f, 2);
        }
    }
}
