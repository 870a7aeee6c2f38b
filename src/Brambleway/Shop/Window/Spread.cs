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

    /// <summary>The share of the width that the left column takes.</summary>
    public float LeftShare { get; init; } = .5f;

    protected override Vector2 MeasureChildren(float room) => new(room, Plan(room).Height);

    protected override Vector2 Place(Vector2 inner)
    {
        var (sections, columnEnd, height) = Plan(inner.X);
        if (sections.TrueForAll(section => section.Side != Side.Last))
            columnEnd = height = MathF.Max(height, inner.Y);
        var (leftWidth, rightWidth) = ColumnWidths(inner.X);
        var (leftStretch, rightStretch) = (Stretch(sections, Side.Left, columnEnd), Stretch(sections, Side.Right, columnEnd));
        var (left, right) = (0f, 0f);
        foreach (var (section, side, preferred) in sections)
        {
            if (side == Side.Left)
            {
                Place(section, 0, left, new(leftWidth, preferred * leftStretch));
                left += preferred * leftStretch + Gap;
            }
            else if (side == Side.Right)
            {
                Place(section, inner.X - rightWidth, right, new(rightWidth, preferred * rightStretch));
                right += preferred * rightStretch + Gap;
            }
            else
            {
                left = right = MathF.Max(left, right);
                Place(section, 0, left, new(inner.X, preferred));
                left = right += preferred + Gap;
            }
        }
        return new(inner.X, height);
    }

    private static bool IsWide(float room) => room >= LeastWidth && float.IsFinite(room);

    private (float Left, float Right) ColumnWidths(float room)
    {
        var left = IsWide(room) ? (room - ColumnGap) * LeftShare : room;
        return (left, room - ColumnGap - left);
    }

    /// <summary>Where each section goes, and where the longer column ends.</summary>
    private (List<(Element Section, Side Side, float Height)> Sections, float ColumnEnd, float Height) Plan(float room)
    {
        var (leftWidth, rightWidth) = ColumnWidths(room);
        var (left, right, columnEnd) = (0f, 0f, 0f);
        var sections = new List<(Element, Side, float)>(Placed.Count);
        foreach (var section in Placed)
        {
            var side = IsWide(room) ? SideOf(section, leftWidth, right - left) : Side.Last;
            var height = section.PreferredSize(side switch { Side.Left => leftWidth, Side.Right => rightWidth, _ => room }).Y;
            sections.Add((section, side, height));
            if (side == Side.Last)
                left = right = MathF.Max(left, right);
            if (side != Side.Right)
                left += height + Gap;
            if (side != Side.Left)
                right += height + Gap;
            if (side != Side.Last)
                columnEnd = MathF.Max(left, right) - Gap;
        }
        return (sections, columnEnd, MathF.Max(0, MathF.Max(left, right) - Gap));
    }

    /// <summary>The shorter column's sections become higher, so that both columns end together.</summary>
    private float Stretch(List<(Element Section, Side Side, float Height)> sections, Side side, float end)
    {
        var heights = sections.Where(section => section.Side == side).Select(section => section.Height).ToArray();
        return (end - (heights.Length - 1) * Gap) / heights.Sum();
    }

    /// <param name="lead">By how much the right column is longer than the left one.</param>
    private Side SideOf(Element section, float columnWidth, float lead)
    {
        if (sides[section] != Side.Last || section.PreferredSize(columnWidth).Y >= 2 * MathF.Abs(lead))
            return sides[section];
        return lead > 0 ? Side.Left : Side.Right;
    }
}
