using System.Numerics;

namespace Engine;

/// <summary>Children in so many columns of one width; a row is as high as its highest child.</summary>
public class Table(string name, int columns) : Group(name)
{
    public int Columns { get; set => Set(ref field, value); } = columns;

    /// <summary>The distance between rows, if it is not the gap between columns.</summary>
    public float? RowGap { get; init; }

    protected override Vector2 MeasureChildren(float room) => Walk(room, places: false);

    protected override Vector2 Place(Vector2 inner) => Walk(inner.X, places: true);

    private Vector2 Walk(float room, bool places)
    {
        if (float.IsInfinity(room))
            room = WidestChild() * Columns + Gap * (Columns - 1);
        var width = (room - Gap * (Columns - 1)) / Columns;
        var top = 0f;
        for (var next = 0; next < Children.Count;)
        {
            var first = next;
            var height = 0f;
            for (var column = 0; column < Columns && next < Children.Count; next++)
            {
                if (Children[next] is not Element { Active: true, Floats: false } child)
                    continue;
                height = MathF.Max(height, child.Wish(width).Y);
                column++;
            }
            if (places)
                PlaceRow(first, next, width, top, height);
            top += height + (RowGap ?? Gap);
        }
        return new(room, MathF.Max(0, top - (RowGap ?? Gap)));
    }

    private float WidestChild()
    {
        var widest = 0f;
        for (var i = 0; i < Children.Count; i++)
            widest = MathF.Max(widest, Children[i] is Element { Active: true, Floats: false } child ? child.Wish(float.PositiveInfinity).X : 0);
        return widest;
    }

    private void PlaceRow(int first, int end, float width, float top, float height)
    {
        var left = 0f;
        for (var i = first; i < end; i++)
        {
            if (Children[i] is not Element { Active: true, Floats: false } child)
                continue;
            var wish = child.Wish(width);
            var given = new Vector2(child.Wide ? width : MathF.Min(wish.X, width), child.Tall ? height : wish.Y);
            Place(
                child,
                left + (width - given.X) * child.Pivot.X,
                top + (height - given.Y) * (1 - child.Pivot.Y),
                given);
            left += width + Gap;
        }
    }

    private void Set(ref int field, int value)
    {
        field = value;
        Change();
    }
}
