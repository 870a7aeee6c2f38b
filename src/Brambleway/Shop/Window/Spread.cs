using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>
/// Sections below each other. On a wide page they stand in two columns, like the articles of a newspaper, and on a very wide one in
/// three.
/// </summary>
public sealed class Spread : Group
{
    /// <summary>Two phones' pages fit in, a little narrower.</summary>
    public const float PageForTwoColumns = 1700;

    /// <summary>The width of a window, in heights, from which on there are three columns. In a higher one, two fill the page better.</summary>
    private const float LowWindow = 2;

    private const float MostStretch = 1.45f;

    /// <summary>The share of the width that the main section takes in the middle of three columns.</summary>
    private const float MainShare = .45f;

    /// <summary>A right column that is narrower leaves its <see cref="Side.RightOrBelow"/> sections to the whole width.</summary>
    private const float NarrowColumn = 1200;

    /// <summary>Sections in two columns whose upper edges are closer are made level.</summary>
    private const float AlmostLevel = 64;

    /// <summary>The column of a section that is as wide as the page.</summary>
    private const int Across = -1;

    private readonly Dictionary<Element, Side> sides;

    /// <summary>The last division into three columns, and the heights for which it was made.</summary>
    private int[] division = [];
    private float[] dividedHeights = [];

    public Spread(params (Side Side, Element Section)[] sections)
        : base(nameof(Spread))
    {
        sides = sections.ToDictionary(entry => entry.Section, entry => entry.Side);
        Gap = Gaps.XL;
        Children = [.. sections.Select(static entry => entry.Section)];
    }

    /// <summary>Where a section goes on a page with two columns. With three, the columns are made equally high.</summary>
    public enum Side
    {
        Left,
        Right,

        /// <summary>On the right; of three columns, in the middle one, which is then wider than the others.</summary>
        Main,

        /// <summary>On the right, or below both columns where they are narrow.</summary>
        RightOrBelow,

        /// <summary>
        /// Below the shorter column if both then end closer to each other, otherwise below both and as wide as the page. Two columns have it at
        /// their end even if another section comes after it.
        /// </summary>
        Last,
    }

    public float ColumnGap { get; init; } = Gaps.XL + Gaps.S;

    /// <summary>The width from which on there are two columns.</summary>
    public float TwoColumns { get; init; } = PageForTwoColumns;

    /// <summary>The width from which on there are three, in a low window.</summary>
    public float ThreeColumns { get; init; } = 3300;

    /// <summary>The share of the width that the left one of two columns takes.</summary>
    public float LeftShare { get; init; } = .5f;

    /// <summary>The left one of two columns is at least so wide.</summary>
    public float LeastLeft { get; init; }

    /// <summary>Whether a window is low enough for three columns.</summary>
    public static bool IsLow(View view) => view.Filled.Width > view.Filled.Height * LowWindow;

    protected override Vector2 MeasureChildren(float room) => new(room, Plan(room).Height);

    protected override Vector2 Place(Vector2 inner)
    {
        var (sections, longest, height) = Plan(inner.X);
        var columnEnd = longest;
        if (sections.TrueForAll(section => section.Column != Across))
            columnEnd = height = MathF.Max(height, inner.Y);
        var widths = ColumnWidths(inner.X);
        var stretches = widths.Select((_, column) => Stretch(sections, column, columnEnd, longest, widths.Length)).ToArray();
        float[] heights = [.. sections.Select(section => section.Height * (section.Column == Across ? 1 : stretches[section.Column]))];
        if (widths.Length == 2)
            MakeLevel(sections, heights, stretched: stretches[0] > stretches[1] ? 0 : 1);
        var tops = new float[widths.Length];
        foreach (var ((section, column, _), sectionHeight) in sections.Zip(heights))
        {
            if (column == Across)
            {
                var top = tops.Max();
                Place(section, 0, top, new(inner.X, sectionHeight));
                Array.Fill(tops, top + sectionHeight + Gap);
                continue;
            }
            Place(section, widths.Take(column).Sum(width => width + ColumnGap), tops[column], new(widths[column], sectionHeight));
            tops[column] += sectionHeight + Gap;
        }
        return new(inner.X, height);
    }

    private float[] ColumnWidths(float room)
    {
        if (room < TwoColumns || !float.IsFinite(room))
            return [room];
        if (room >= ThreeColumns && Placed.Count > 2 && IsLow(Scene!.Stage.View))
        {
            var columns = room - 2 * ColumnGap;
            var third = columns / 3;
            var outer = columns * (1 - MainShare) / 2;
            return sides.ContainsValue(Side.Main) ? [outer, columns * MainShare, outer] : [third, third, third];
        }
        var left = MathF.Max((room - ColumnGap) * LeftShare, LeastLeft);
        return [left, room - ColumnGap - left];
    }

    /// <summary>Where each section goes, and where the longest column ends.</summary>
    private (List<(Element Section, int Column, float Height)> Sections, float ColumnEnd, float Height) Plan(float room)
    {
        var widths = ColumnWidths(room);
        var ends = new float[widths.Length];
        var columnEnd = 0f;
        var inThree = widths.Length == 3 ? DivideInThree(widths, room) : null;
        var sections = new List<(Element, int, float)>(Placed.Count);
        foreach (var section in Placed.OrderBy(section => IsPlacedLast(section, widths)))
        {
            var column = inThree?[sections.Count] ?? ColumnOf(section, widths, ends);
            var height = section.PreferredSize(column == Across ? room : widths[column]).Y;
            sections.Add((section, column, height));
            if (column == Across)
            {
                Array.Fill(ends, ends.Max() + height + Gap);
                continue;
            }
            ends[column] += height + Gap;
            columnEnd = ends.Max() - Gap;
        }
        return (sections, columnEnd, MathF.Max(0, ends.Max() - Gap));
    }

    /// <summary>
    /// The shorter columns' sections become higher, so that all columns end together; but not so high that they look empty. Where that
    /// leaves a gap, one of two columns keeps its height, so that its cards line up with those beside them.
    /// </summary>
    private float Stretch(List<(Element Section, int Column, float Height)> sections, int column, float end, float longest, int columns)
    {
        var heights = sections.Where(section => section.Column == column).Select(section => section.Height).ToArray();
        var gaps = (heights.Length - 1) * Gap;
        var own = heights.Sum();
        if (longest - gaps < MostStretch * own)
            return (end - gaps) / own;
        return columns > 2 ? MostStretch : 1;
    }

    /// <summary>
    /// Where a section of the stretched column begins almost beside one of the other column, the section above it gets or gives what is
    /// missing, as long as both have the height they need.
    /// </summary>
    private void MakeLevel(List<(Element Section, int Column, float Height)> sections, float[] heights, int stretched)
    {
        var ends = new List<float>();
        var end = -Gap;
        foreach (var i in In(1 - stretched))
            ends.Add(end += Gap + heights[i]);
        end = -Gap;
        foreach (var (i, next) in In(stretched).Zip(In(stretched).Skip(1)))
        {
            end += Gap + heights[i];
            var missing = ends.Select(other => other - end).DefaultIfEmpty(float.PositiveInfinity).MinBy(MathF.Abs);
            var haveRoom = heights[i] + missing >= sections[i].Height && heights[next] - missing >= sections[next].Height;
            if (MathF.Abs(missing) > AlmostLevel || !haveRoom)
                continue;
            heights[i] += missing;
            heights[next] -= missing;
            end += missing;
        }

        IEnumerable<int> In(int column) => Enumerable.Range(0, sections.Count).Where(i => sections[i].Column == column);
    }

    /// <summary>
    /// If the columns would leave a large hole, the last section goes below them all, provided that its cards can stand in a longer row.
    /// </summary>
    private int[] DivideInThree(float[] widths, float room)
    {
        float[] heights = [.. Placed.Select(section => section.PreferredSize(widths[sides[section] == Side.Main ? 1 : 0]).Y)];
        var heightAcross = Placed[^1].PreferredSize(room).Y;
        float[] all = [.. heights, heightAcross];
        if (all.SequenceEqual(dividedHeights))
            return division;
        dividedHeights = all;
        var columns = Divide(heights);
        var ends = Enumerable.Range(0, 3).Select(column => heights.Where((_, i) => columns[i] == column).Sum()).ToArray();
        var hasHole = ends.Max() > MostStretch * ends.Min();
        division = hasHole && heights.Length > 3 && heightAcross < heights[^1] * .7f ? [.. Divide(heights[..^1]), Across] : columns;
        return division;
    }

    /// <summary>The division of the sections into three columns that are as equal as possible, with the main one in the middle.</summary>
    private int[] Divide(float[] heights)
    {
        const float rounding = .999f;
        var main = Placed.FindIndex(section => sides[section] == Side.Main);
        var (best, least) = (Array.Empty<int>(), float.PositiveInfinity);
        var columns = new int[heights.Length];
        var ends = new float[3];
        for (var way = 0; way < MathF.Pow(3, heights.Length); way++)
        {
            Array.Clear(ends);
            for (var (i, rest) = (heights.Length - 1, way); i >= 0; i--, rest /= 3)
            {
                columns[i] = rest % 3;
                ends[columns[i]] += heights[i];
            }
            var cost = ends.Sum(end => end * end);
            if (cost < least * rounding && (main < 0 || columns[main] == 1))
            {
                best = [.. columns];
                least = cost;
            }
        }
        return best;
    }

    /// <param name="ends">How far each column reaches so far.</param>
    private int ColumnOf(Element section, float[] widths, float[] ends) => (widths.Length, sides[section]) switch
    {
        (1, _) => 0,
        _ when IsBelowColumns(section, widths) => Across,
        (_, Side.Last) when section.PreferredSize(widths[0]).Y >= 2 * MathF.Abs(ends[1] - ends[0]) => Across,
        (_, Side.Last) => ends[1] > ends[0] ? 0 : 1,
        (_, Side.Left) => 0,
        _ => 1,
    };

    private bool IsPlacedLast(Element section, float[] widths) =>
        IsBelowColumns(section, widths) || (widths.Length == 2 && sides[section] == Side.Last);

    private bool IsBelowColumns(Element section, float[] widths) =>
        sides[section] == Side.RightOrBelow && widths is [_, < NarrowColumn];
}
