using System.Numerics;

namespace Brambleway;

/// <summary>Which of two things on the ground hides the other.</summary>
public static class IsoSorters
{
    /// <summary>1 when the first one must be drawn in front of the second, -1 behind it, 0 when either will do.</summary>
    public static int Compare(IsoSpriteSorting sprite1, IsoSpriteSorting sprite2) => (sprite1.Type, sprite2.Type) switch
    {
        _ when sprite1.IsHeld != sprite2.IsHeld => sprite1.IsHeld ? 1 : -1,
        (IsoSpriteSorting.SortType.Point, IsoSpriteSorting.SortType.Point) =>
            sprite2.SortingPoint1.Y.CompareTo(sprite1.SortingPoint1.Y),
        (IsoSpriteSorting.SortType.Point, _) => ComparePointAndLine(sprite1.SortingPoint1, LineOf(sprite2)),
        (_, IsoSpriteSorting.SortType.Point) => -ComparePointAndLine(sprite2.SortingPoint1, LineOf(sprite1)),
        _ => CompareLineAndLine(LineOf(sprite1), LineOf(sprite2)),
    };

    /// <summary>Whether a point on the ground lies behind a thing, which may hide it.</summary>
    public static bool IsBehind(Vector2 point, IsoSpriteSorting sprite) => ComparePointAndLine(point, LineOf(sprite)) < 0;

    private static (Vector2 Left, Vector2 Right) LineOf(IsoSpriteSorting sprite) =>
        (sprite.SortingPoint1, sprite.SortingPoint2);

    private static int ComparePointAndLine(Vector2 point, (Vector2 Left, Vector2 Right) line)
    {
        if (point.Y > line.Left.Y && point.Y > line.Right.Y)
            return -1;
        if (point.Y < line.Left.Y && point.Y < line.Right.Y)
            return 1;
        return HeightAt(line, point.X) > point.Y ? 1 : -1;
    }

    private static int CompareLineAndLine((Vector2 Left, Vector2 Right) one, (Vector2 Left, Vector2 Right) other)
    {
        var left = ComparePointAndLine(one.Left, other);
        var ofOne = left == ComparePointAndLine(one.Right, other) ? left : 0;
        left = ComparePointAndLine(other.Left, one);
        var ofOther = left == ComparePointAndLine(other.Right, one) ? -left : 0;
        if (ofOne != 0 && (ofOther == 0 || ofOther == ofOne))
            return ofOne;
        return ofOne == 0 && ofOther != 0 ? ofOther : CompareSideBySide(one, other);
    }

    /// <summary>
    /// For lines whose ends do not decide, such as two benches back to back: compares them where they overlap in x. Crossing
    /// lines are compared by their midpoints.
    /// </summary>
    private static int CompareSideBySide((Vector2 Left, Vector2 Right) one, (Vector2 Left, Vector2 Right) other)
    {
        var (from, to) = (MathF.Max(one.Left.X, other.Left.X), MathF.Min(one.Right.X, other.Right.X));
        var (first, last) = (
            HeightAt(other, from).CompareTo(HeightAt(one, from)), HeightAt(other, to).CompareTo(HeightAt(one, to)));
        return from < to && first == last && first != 0
            ? first
            : (other.Left.Y + other.Right.Y).CompareTo(one.Left.Y + one.Right.Y);
    }

    private static float HeightAt((Vector2 Left, Vector2 Right) line, float x) =>
        line.Left.Y + (line.Right.Y - line.Left.Y) / (line.Right.X - line.Left.X) * (x - line.Left.X);
}
