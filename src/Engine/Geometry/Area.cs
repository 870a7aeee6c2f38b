/*
 * Rectangles held as four edges, from which size and middle are computed on each call. No
 * operation checks or reorders the edges, so an area with Left above Right or Bottom above Top can
 * exist, and contains no point.
 */
using System.Numerics;

namespace Engine;

/// <summary>An axis-aligned rectangle; y runs upwards, as everywhere in the scenes.</summary>
public readonly record struct Area(float Left, float Bottom, float Right, float Top)
{
    /// <summary>
    /// Neutral for Union: its inverted edges lose each Min and Max, so bounds can be gathered
    /// starting from it.
    /// </summary>
    public static readonly Area Nothing = new(float.MaxValue, float.MaxValue, float.MinValue, float.MinValue);

    public static readonly Area Everything = new(float.MinValue, float.MinValue, float.MaxValue, float.MaxValue);

    public float Width => Right - Left;

    public float Height => Top - Bottom;

    public Vector2 Size => new(Width, Height);

    public Vector2 Middle => new((Left + Right) / 2, (Bottom + Top) / 2);

    public static Area Around(Vector2 middle, Vector2 size) =>
        new(middle.X - size.X / 2, middle.Y - size.Y / 2, middle.X + size.X / 2, middle.Y + size.Y / 2);

    public bool Contains(Vector2 point) =>
        point.X >= Left && point.X <= Right && point.Y >= Bottom && point.Y <= Top;

    /// <summary>
    /// Strict, unlike Contains: rectangles that only share an edge do not overlap.
    /// </summary>
    public bool Overlaps(in Area other) =>
        Left < other.Right && other.Left < Right && Bottom < other.Top && other.Bottom < Top;

    public Area Union(in Area other) => new(
        MathF.Min(Left, other.Left),
        MathF.Min(Bottom, other.Bottom),
        MathF.Max(Right, other.Right),
        MathF.Max(Top, other.Top));

    /// <summary>
    /// Disjoint areas give inverted edges: 0 to 1 and 3 to 4 yield Left 3, Right 1, Width -2.
    /// </summary>
    public Area Intersect(in Area other) => new(
        MathF.Max(Left, other.Left),
        MathF.Max(Bottom, other.Bottom),
        MathF.Min(Right, other.Right),
        MathF.Min(Top, other.Top));

    public Area Grow(float distance) => new(Left - distance, Bottom - distance, Right + distance, Top + distance);

    /// <summary>The axis-aligned bounds of this rectangle after a transformation.</summary>
    public Area Transform(in Matrix3x2 matrix)
    {
        var middle = Vector2.Transform(Middle, matrix);
        // Absolute values keep mirrored or turned sides from cancelling out: a quarter turn makes
        // 4 by 2 into 2 by 4.
        var reach = new Vector2(
            MathF.Abs(matrix.M11) * Width + MathF.Abs(matrix.M21) * Height,
            MathF.Abs(matrix.M12) * Width + MathF.Abs(matrix.M22) * Height);
        return Around(middle, reach);
    }
}
