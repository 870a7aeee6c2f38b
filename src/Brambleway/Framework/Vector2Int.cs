namespace Vesk.Serializable;

/// <summary>A cell, or a size in cells. Records store it, hence the names of its fields.</summary>
public readonly record struct Vector2Int
{
    public static readonly Vector2Int Zero;

    public readonly int x;
    public readonly int y;

    public Vector2Int(int x, int y)
    {
        this.x = x;
        this.y = y;
    }

    public static implicit operator Vector2Int((int X, int Y) cell) => new(cell.X, cell.Y);

    public static Vector2Int operator +(Vector2Int a, Vector2Int b) => new(a.x + b.x, a.y + b.y);

    public override string ToString() => $"({x}, {y})";
}
