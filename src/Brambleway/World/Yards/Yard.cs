using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>One of the 49 squares of the park, in isometric cells; ring 0 is the yard in the middle.</summary>
public sealed record Yard(MyArea.Id Id, int Ring, Yard.Side Direction, Vector2 Center)
{
    /// <summary>Cells along each side.</summary>
    public const int Size = 26;

    private const int Rings = 3;

    /// <summary>The ground of a yard around its back corner, in the world.</summary>
    public static readonly Area Ground = new(-Size / 2f, -Size * Art.Grid.Flatness, Size / 2f, 0);

    /// <summary>The side of the park on which a yard lies, and on which it is fenced.</summary>
    public enum Side
    {
        Center,
        Top,
        Bottom,
        Right,
        Left,
        TopRight,
        TopLeft,
        BottomRight,
        BottomLeft,
    }

    /// <summary>In the order of their ids, from the middle outwards.</summary>
    public static IReadOnlyList<Yard> All { get; } = [.. Lay()];

    /// <summary>How many yards it lies from the middle, along both axes.</summary>
    public Vector2 Slot => (Center + new Vector2(.5f)) / Size;

    public Area Cells { get; } = Area.Around(Center, new(Size));

    public static Yard Of(MyArea.Id id) => All[(int)id];

    /// <summary>Null outside the park. An edge belongs to the yard above it and to its right.</summary>
    public static Yard? At(Vector2 isometric) => All.FirstOrDefault(yard =>
        isometric.X >= yard.Cells.Left && isometric.X < yard.Cells.Right
        && isometric.Y >= yard.Cells.Bottom && isometric.Y < yard.Cells.Top);

    /// <summary>A footprint that ends exactly at a border would otherwise reach into the next yard.</summary>
    public static Area WithoutEdges(in Area footprint) => footprint.Grow(-.01f);

    private static IEnumerable<Yard> Lay()
    {
        var id = MyArea.Id.Default;
        for (var ring = 0; ring <= Rings; ring++)
        {
            for (var y = -ring; y <= ring; y++)
            {
                for (var x = -ring; x <= ring; x++)
                {
                    if (Math.Max(Math.Abs(x), Math.Abs(y)) == ring)
                        yield return new Yard(id++, ring, SideOf(x, y, ring), MiddleOf(x, y));
                }
            }
        }
    }

    /// <summary>Lies at half a cell, since cells reach half a cell to each side of their number.</summary>
    private static Vector2 MiddleOf(int x, int y) => new(x * Size - .5f, y * Size - .5f);

    private static Side SideOf(int x, int y, int ring) => (x == ring, x == -ring, y == ring, y == -ring) switch
    {
        (true, true, _, _) => Side.Center,
        (true, _, true, _) => Side.TopRight,
        (_, true, true, _) => Side.TopLeft,
        (true, _, _, true) => Side.BottomRight,
        (_, true, _, true) => Side.BottomLeft,
        (true, _, _, _) => Side.Right,
        (_, true, _, _) => Side.Left,
        (_, _, true, _) => Side.Top,
        _ => Side.Bottom,
    };
}
