using Art;
using static Art.Tone;

namespace Sheets;

/// <summary>Every tile as a paved piece of a yard: it joins without seams and stays quieter than what stands on it.</summary>
public static class TileSheet
{
    private const int Columns = 6;

    /// <summary>As many tiles each way as a sample shows.</summary>
    private const int Side = 5;

    public static void Draw(Pen pen)
    {
        pen.Canvas.Clear(Hex("F3F7E8"));
        var names = Tiles.All.Keys.ToArray();
        for (var i = 0; i < names.Length; i++)
        {
            var (x, y) = (220 + i % Columns * 425, 30 + i / Columns * 290);
            pen.At(x, y, 0, .5f, () => Pave(pen, names[i]));
            pen.Label(names[i], x, y + 264);
        }
    }

    /// <summary>A whole yard of summer grass, as it is when the player has just bought it, with samples of others.</summary>
    public static void DrawYard(Pen pen)
    {
        pen.Canvas.Clear(Hex("A5DA70"));
        var random = new Random(3);
        var flowers = Enumerable.Range(0, 5).Select(_ => random.Next(169)).ToHashSet();
        pen.At(1060, 20, 0, 1, () =>
        {
            for (var i = 0; i < 169; i++)
                Tiles.Draw(pen.Canvas, flowers.Contains(i) ? "SummerGrass2" : "SummerGrass", i / 13 * 2, i % 13 * 2);
            foreach (var (name, left, top) in new[] { ("Stone", 2, 2), ("Wood", 12, 2), ("Blue", 2, 12), ("Brick", 12, 12) })
            {
                for (var i = 0; i < 16; i++)
                    Tiles.Draw(pen.Canvas, name, left + i % 4 * 2, top + i / 4 * 2);
            }
        });
    }

    private static void Pave(Pen pen, string name)
    {
        for (var i = 0; i < Side * Side; i++)
            Tiles.Draw(pen.Canvas, name, i % Side * 2, i / Side * 2);
    }
}
