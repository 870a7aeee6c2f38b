using System.Numerics;
using Engine;
using Vesk.Serializable;

namespace Vesk.Isometric;

/// <summary>
/// The grid of the park. A world cell counts rows of half a cell's height; odd rows are shifted by half a cell and have no
/// column 0. An isometric cell counts along the sides of the cells: x to the upper right, y to the upper left.
/// </summary>
public sealed class Isometric
{
    public const float CellWidth = 1;
    public const float CellHeight = Art.Grid.Flatness * CellWidth;

    private const float HalfCellHeight = CellHeight / 2;

    /// <summary>Where a point of the isometric grid lies in the world; whole numbers are the middles of cells.</summary>
    public static Vector2 PositionOf(Vector2 isometric) =>
        new((isometric.X - isometric.Y) * CellWidth / 2, (isometric.X + isometric.Y) * HalfCellHeight);

    /// <summary>The point of the isometric grid that lies at a position in the world.</summary>
    public static Vector2 PointAt(Vector2 position)
    {
        var (across, up) = (position.X / CellWidth, position.Y / CellHeight);
        return new(up + across, up - across);
    }

    /// <summary>The cells that a thing covers from its front corner on.</summary>
    public static Area FootprintAt(Vector2Int isometricCell, Vector2Int size)
    {
        var (left, bottom) = (isometricCell.x - .5f, isometricCell.y - .5f);
        return new(left, bottom, left + size.x, bottom + size.y);
    }

    /// <summary>The outline of some cells in the world, which ends where it begins.</summary>
    public static Vector2[] EdgeOf(in Area cells) =>
    [
        PositionOf(new(cells.Left, cells.Bottom)),
        PositionOf(new(cells.Left, cells.Top)),
        PositionOf(new(cells.Right, cells.Top)),
        PositionOf(new(cells.Right, cells.Bottom)),
        PositionOf(new(cells.Left, cells.Bottom)),
    ];

    public bool IsValidWorldCell(Vector2Int cell) => cell.x != 0 || IsEven(cell.y);

    /// <summary>The nearest row first, then the nearest cell in it: always a valid cell.</summary>
    public Vector2Int GetNearWorldCell(Vector2 position)
    {
        var row = Nearest(position.Y, HalfCellHeight);
        if (IsEven(row))
            return new(Nearest(position.X, CellWidth), row);
        var column = (int)(position.X / CellWidth);
        return new(position.X > 0 ? column + 1 : column - 1, row);
    }

    public Vector2 GetWorldCellPosition(Vector2Int cell)
    {
        Check(cell);
        float x = cell.x;
        if (!IsEven(cell.y))
            x += cell.x > 0 ? -.5f : .5f;
        return new(x * CellWidth, cell.y * HalfCellHeight);
    }

    public Vector2Int ConvertToWorldCell(Vector2Int isometric)
    {
        var across = isometric.x - isometric.y;
        if (!IsEven(across))
            across += Math.Sign(across);
        return new(across / 2, isometric.x + isometric.y);
    }

    public Vector2Int ConvertToIsometricCell(Vector2Int cell)
    {
        Check(cell);
        if (IsEven(cell.y))
            return new(cell.x + cell.y / 2, cell.y / 2 - cell.x);
        return cell.x > 0
            ? new(cell.x + (cell.y - 1) / 2, (cell.y + 1) / 2 - cell.x)
            : new(cell.x + (cell.y + 1) / 2, (cell.y - 1) / 2 - cell.x);
    }

    /// <summary>Also returns the branch taken: -1 in an even row; in an odd one 0 on the right and 1 on the left.</summary>
    public Vector2Int ConvertToIsometricCell(Vector2Int cell, out int test)
    {
        var side = cell.x > 0 ? 0 : 1;
        test = IsEven(cell.y) ? -1 : side;
        return ConvertToIsometricCell(cell);
    }

    private static bool IsEven(int number) => number % 2 == 0;

    /// <summary>Rounds halves towards zero.</summary>
    private static int Nearest(float distance, float step)
    {
        var count = (int)(distance / step);
        var rest = distance - step * count;
        return MathF.Abs(rest) > step / 2 ? count + MathF.Sign(rest) : count;
    }

    private void Check(Vector2Int cell)
    {
        if (!IsValidWorldCell(cell))
            Logger.Error("WorldCell is not valid", nameof(Isometric));
    }
}
