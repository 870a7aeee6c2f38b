using System.Numerics;

namespace Engine;

/// <summary>A grid with columns of equal width; a row is as high as its highest child.</summary>
public class Table(string name, int columns) : Group(name)
{
    /// <summary>The fewest columns. With <see cref="ColumnWidth"/>, a wide table has as many as fit.</summary>
    public int Columns
    {
        get;
        set
        {
            field = value;
            Change();
        }
    } = columns;

    public int MostColumns { get; init; } = int.MaxValue;

    /// <summary>How narrow a column may be before the table has one less.</summary>
    public float ColumnWidth { get; init; } = float.PositiveInfinity;

    /// <summary>Its rows share the height that it is given beyond what they need.</summary>
    public bool FillsHeight { get; init; }

    /// <summary>Each row is as high as the highest, so that the rows of tables side by side are level.</summary>
    public bool HasEvenRows { get; init; }

    /// <summary>The distance between rows, if it is not the gap between columns.</summary>
    public float? RowGap { get; init; }

    protected override Vector2 MeasureChildren(float room) => Walk(room);

    protected override Vector2 Place(Vector2 inner) =>
        Walk(inner.X, places: true, surplus: FillsHeight ? MathF.Max(0, inner.Y - Walk(inner.X).Y) : 0);

    private Vector2 Walk(float room, bool places = false, float surplus = 0)
    {
        if (float.IsInfinity(room))
            room = WidestChild() * Columns + Gap * (Columns - 1);
        var across = Math.Max(Columns, Math.Min(MostColumns, (int)((room + Gap) / (ColumnWidth + Gap))));
        var width = (room - Gap * (across - 1)) / across;
        var count = Placed.Count;
        var rows = (count + across - 1) / across;
        var top = 0f;
        var gap = 0f;
        for (var first = 0; first < count; first += across)
        {
            var end = Math.Min(first + across, count);
            var height = (HasEvenRows ? HighestChild(0, count, width) : HighestChild(first, end, width)) + surplus / rows;
            if (places)
                PlaceRow(first, end, width, top + gap, height);
            top += gap + height;
            gap = RowGap ?? Gap;
        }
        return new(room, top);
    }

    private float HighestChild(int first, int end, float width)
    {
        var highest = 0f;
        for (var i = first; i < end; i++)
            highest = MathF.Max(highest, Placed[i].PreferredSize(width).Y);
        return highest;
    }

    private float WidestChild()
    {
        var widest = 0f;
        foreach (var child in Placed)
            widest = MathF.Max(widest, child.PreferredSize(float.PositiveInfinity).X);
        return widest;
    }

    private void PlaceRow(int first, int end, float width, float top, float height)
    {
        for (var i = first; i < end; i++)
        {
            var child = Placed[i];
            var preferred = child.PreferredSize(width);
            var given = new Vector2(child.Wide ? width : MathF.Min(preferred.X, width), child.Tall ? height : preferred.Y);
            Place(
                child,
                (i - first) * (width + Gap) + (width - given.X) * child.Pivot.X,
                top + (height - given.Y) * (1 - child.Pivot.Y),
                given);
        }
    }
}
