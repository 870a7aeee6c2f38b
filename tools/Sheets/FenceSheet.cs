using Art;
using static Art.Tone;

namespace Sheets;

/// <summary>Every fence around a small yard: it joins along both axes and closes all four corners.</summary>
public static class FenceSheet
{
    private const int Columns = 6;

    /// <summary>Cells along a side, with the free ones at the corners.</summary>
    private const int Side = 6;

    public static void Draw(Pen pen)
    {
        pen.Canvas.Clear(Hex("F3F7E8"));
        var names = Fences.All.Keys.ToArray();
        for (var i = 0; i < names.Length; i++)
        {
            var (x, y) = (260 + i % Columns * 500, 90 + i / Columns * 400);
            pen.At(x, y, 0, 1, () => Close(pen, Fences.All[names[i]]));
            pen.Label(names[i], x, y + 296);
        }
    }

    private static void Close(Pen pen, Item fence)
    {
        var ground = new Ground(pen.Canvas);
        ground.Pave("SummerGrass", 0, 0, Side, Side);
        Enclose(ground, fence, Side);
        ground.Draw();
    }

    /// <summary>The corner cells stay free, as in a yard that has just been bought.</summary>
    public static void Enclose(Ground ground, Item fence, int side)
    {
        for (var i = 1; i < side - 1; i += fence.Depth)
        {
            foreach (var edge in new[] { 0, side - 1 })
            {
                ground.Put(fence.Flip(), i, edge);
                ground.Put(fence, edge, i);
            }
        }
    }
}
