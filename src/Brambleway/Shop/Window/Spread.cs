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
        var (leftEnd, rightEnd) = (0f, 0f);
        foreach (var section in Placed)
        {
            var isRight = isWide && sides[section] == Side.Right;
            var width = isRight ? room - ColumnGap - leftWidth : leftWidth;
            ref var end = ref isRight ? ref rightEnd : ref leftEnd;
            var top = end > 0 ? end + Gap : 0;
            var height = MathF.Max(leastHeight, section.PreferredSize(width).Y);
            if (places)
                Place(section, isRight ? room - width : 0, top, new(width, height));
            end = top + height;
        }
        return new(room, MathF.Max(leftEnd, rightEnd));
    }
}
