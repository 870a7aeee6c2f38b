/*
 * Tests on corner lists whose last corner joins the first. Overlap looks for crossing edges, then
 * uses Contains for a shape wholly inside the other.
 */
using System.Numerics;

namespace Engine;

/// <summary>Polygons given by their corners, in either winding order; they may be concave.</summary>
public static class Polygon
{
    public static bool Contains(ReadOnlySpan<Vector2> shape, Vector2 point)
    {
        var inside = false;
        for (int i = 0, j = shape.Length - 1; i < shape.Length; j = i++)
        {
            var (a, b) = (shape[i], shape[j]);
            // Counts the edges to the right at the point's height; an odd count means inside.
            // Level edges fail the first test, so the division is never by zero.
            if (a.Y > point.Y != b.Y > point.Y && point.X < (b.X - a.X) * (point.Y - a.Y) / (b.Y - a.Y) + a.X)
                inside = !inside;
        }
        return inside;
    }

    /// <summary>Whether edges cross, or one shape lies within the other.</summary>
    public static bool Overlap(ReadOnlySpan<Vector2> one, ReadOnlySpan<Vector2> other)
    {
        if (one.Length == 0 || other.Length == 0)
            return false;
        for (var i = 0; i < one.Length; i++)
        {
            for (var j = 0; j < other.Length; j++)
            {
                if (Cross(one[i], one[(i + 1) % one.Length], other[j], other[(j + 1) % other.Length]))
                    return true;
            }
        }
        // Without crossing edges, one corner tells for its whole shape.
        return Contains(one, other[0]) || Contains(other, one[0]);
    }

    private static bool Cross(Vector2 a, Vector2 b, Vector2 c, Vector2 d) =>
        Side(a, b, c) != Side(a, b, d) && Side(c, d, a) != Side(c, d, b);

    /// <summary>
    /// True to the left of the line from a to b; a point on the line gives false.
    /// </summary>
    private static bool Side(Vector2 a, Vector2 b, Vector2 point) =>
        (b.X - a.X) * (point.Y - a.Y) - (b.Y - a.Y) * (point.X - a.X) > 0;
}
