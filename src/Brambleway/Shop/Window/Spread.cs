using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Sections below each other. On a wide page they stand in two columns, like the articles of a newspaper.</summary>
public sealed class Spread : Group
{
    /// <summary>Two phones' pages fit beside each other, a little narrower.</summary>
    private const float LeastWidth = 1700;

    private readonly Dictionary<Element, Side> sides;

    public Spread(params (Side Side, Element Section)[] sections)
        : base(nameof(Spread))
    {
        sides = sections.ToDictionary(entry => entry.Section, entry => entry.Side);
        Gap = Gaps.XL;
        Children = [.. sides.Keys];
    }

    public enum Side
    {
        Left,
        Right,

        /// <summary>Below the shorter column if both then end closer to each other, otherwise below both and as wide as the page.</summary>
        Last,
    }

    public float ColumnGap { get; init; } = Gaps.XL + Gaps.S;

    /// <summary>Of two sections beside each other, the lower one becomes as high as the other.</summary>
    public bool IsLevel { get; init; }

    /// <summary>The share of the width that the left column takes.</summary>
    public float LeftShare { get; init; } = .5f;

    protected override Vector2 MeasureChildren(float room) => Walk(room, places: false);

    protected override Vector2 Place(Vector2 inner) => Walk(inner.X, places: true, IsLevel && IsWide(inner.X) ? inner.Y : 0);

    private static bool IsWide(float room) => room >= LeastWidth && float.IsFinite(room);

    private Vector2 Walk(float room, bool places, float leastHeight = 0)
    {
        var isWide = IsWide(room);
        var leftWidth = isWide ? (room - ColumnGap) * LeftShare : room;
        var rightWidth = room - ColumnGap - leftWidth;
        var (leftEnd, rightEnd) = (0f, 0f);
        foreach (var section in Placed)
        {
            var side = isWide ? SideOf(section, leftWidth, rightEnd - leftEnd) : Side.Last;
            var (left, width, end) = side switch
            {
                Side.Left => (0, leftWidth, leftEnd),
                Side.Right => (room - rightWidth, rightWidth, rightEnd),
                _ => (0, room, MathF.Max(leftEnd, rightEnd)),
            };
            var top = end > 0 ? end + Gap : 0;
            var height = MathF.Max(leastHeight, section.PreferredSize(width).Y);
            if (places)
                Place(section, left, top, new(width, height));
            if (side != Side.Right)
                leftEnd = top + height;
            if (side != Side.Left)
                rightEnd = top + height;
        }
        return new(room, MathF.Max(leftEnd, rightEnd));
    }

    /// <param name="lead">By how much the right column is longer than the left one.</param>
    private Side SideOf(Element section, float columnWidth, float lead)
    {
        if (sides[section] != Side.Last || section.PreferredSize(columnWidth).Y >= 2 * MathF.Abs(lead))
            return sides[section];
        return lead > 0 ? Side.Left : Side.Right;
    }
}
