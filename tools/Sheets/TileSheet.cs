using Art;
using static Art.Tone;

namespace Sheets;

/// <summary>Every tile as a paved piece of a yard: it joins without seams and stays quieter than what stands on it.</summary>
public static class TileSheet
{
    private const int Columns = 6;

    /// <summary>As many tiles each way as a sample shows.</summary>
    private const int Side = 4;

    public static void Draw(Pen pen)
    {
        pen.Canvas.Clear(Hex("F3F7E8"));
        var names = Tiles.All.Keys.ToArray();
        for (var i = 0; i < names.Length; i++)
        {
            var (x, y) = (220 + i % Columns * 425, 30 + i / Columns * 290);
            pen.At(x, y, 0, .64f, () => Pave(pen, names[i]));
            pen.Label(names[i], x, y + 266);
        }
    }

    private static void Pave(Pen pen, string name)
    {
        for (var i = 0; i < Side * Side; i++)
            Tiles.Draw(pen.Canvas, name, i % Side * 2, i / Side * 2);
    }
}
