using Vesk.Util;

namespace Vesk.Serializable;

/// <summary>A cell of the world, in the form in which records store it.</summary>
[Stored("Vesk.Serializable.Vector2Int")]
public record struct Vector2Int
{
    [Stored("x")] public int x;
    [Stored("y")] public int y;

    public Vector2Int(int x, int y)
    {
        this.x = x;
        this.y = y;
    }

    public static implicit operator Vector2Int((int X, int Y) cell) => new(cell.X, cell.Y);

    public static Vector2Int operator +(Vector2Int one, Vector2Int other) => new(one.x + other.x, one.y + other.y);
}
