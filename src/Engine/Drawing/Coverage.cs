using System.Numerics;

namespace Engine;

/// <summary>Remembers roughly which parts of the picture have been drawn on: a bit for each cell of a grid.</summary>
internal sealed class Coverage
{
    public const int Side = 128;

    private readonly UInt128[] rows = new UInt128[Side];
    private int top = Side;
    private int bottom = -1;

    public static Cells Of(in Area pixels, Vector2 cells)
    {
        var left = Cell(MathF.Min(pixels.Left, pixels.Right) * cells.X);
        var right = Cell(MathF.Max(pixels.Left, pixels.Right) * cells.X);
        var columns = UInt128.MaxValue >> (Side - 1 - right + left) << left;
        return new(Cell(pixels.Bottom * cells.Y), Cell(pixels.Top * cells.Y), columns);
    }

    public void Add(in Cells cells)
    {
        for (var row = cells.Top; row <= cells.Bottom; row++)
            rows[row] |= cells.Columns;
        top = Math.Min(top, cells.Top);
        bottom = Math.Max(bottom, cells.Bottom);
    }

    public bool Has(in Cells cells)
    {
        for (var row = Math.Max(top, cells.Top); row <= Math.Min(bottom, cells.Bottom); row++)
        {
            if ((rows[row] & cells.Columns) != 0)
                return true;
        }
        return false;
    }

    public void Clear()
    {
        if (bottom >= top)
            Array.Clear(rows, top, bottom - top + 1);
        top = Side;
        bottom = -1;
    }

    private static int Cell(float place) => Math.Clamp((int)place, 0, Side - 1);

    /// <summary>Rows from the top to the bottom, with the same columns in each.</summary>
    public readonly record struct Cells(int Top, int Bottom, UInt128 Columns);
}
