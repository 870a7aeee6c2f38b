using System.Numerics;

namespace Engine;

/// <summary>Children beside each other, each as wide as its content; those that grow share what is left.</summary>
public class Row(string name = "Row") : Group(name)
{
    /// <summary>Where the children stand when they are narrower than the row: 0 on its left, 1 on its right.</summary>
    public float Align { get; set => Set(ref field, value); } = .5f;

    /// <summary>Each child is as wide as the row, and scrolling ends at one of them.</summary>
    public bool IsPaged
    {
        get;
        init
        {
            field = value;
            Scrolls |= value;
        }
    }

    public override bool IsHorizontal => true;

    protected override Vector2 MeasureChildren(float room)
    {
        var widths = new Widths(this, room);
        var width = 0f;
        var height = 0f;
        var gap = 0f;
        foreach (var child in Placed)
        {
            var own = widths.Of(child);
            height = MathF.Max(height, child.PreferredSize(own).Y);
            width += (float.IsFinite(own) ? own : child.PreferredSize(own).X) + gap;
            gap = Gap;
        }
        return new(width, height);
    }

    protected override Vector2 Place(Vector2 inner)
    {
        var widths = new Widths(this, inner.X);
        var content = MeasureChildren(inner.X);
        var x = Scrolls ? 0 : (inner.X - content.X) * Align;
        foreach (var child in Placed)
        {
            var width = widths.Of(child);
            var height = child.Tall ? inner.Y + child.SizeDelta.Y : MathF.Min(child.PreferredSize(width).Y, inner.Y);
            Place(child, x, (inner.Y - height) * (1 - child.Pivot.Y), new(width, height));
            x += width + Gap;
        }
        return content;
    }

    /// <summary>Growing children share what the others leave. Where there is too little room, those that can become narrower.</summary>
    private readonly ref struct Widths
    {
        private readonly float room;
        private readonly float share;
        private readonly float narrowing = 1;
        private readonly bool arePages;

        public Widths(Row row, float room)
        {
            this.room = room;
            arePages = row.IsPaged;
            var taken = 0f;
            var flexible = 0f;
            var shares = 0f;
            var gap = 0f;
            foreach (var child in row.Placed)
            {
                taken += gap;
                gap = row.Gap;
                shares += child.Grow;
                if (child.Grow > 0)
                    continue;
                var own = child.PreferredSize(room).X;
                taken += own;
                if (child.CanNarrow)
                    flexible += own;
            }
            share = shares > 0 ? MathF.Max(0, room - taken) / shares : 0;
            if (taken > room && flexible > 0 && !row.Scrolls)
                narrowing = MathF.Max(0, flexible - taken + room) / flexible;
        }

        public float Of(Element child)
        {
            if (arePages)
                return room;
            return child.Grow > 0 ? share * child.Grow : child.PreferredSize(room).X * (child.CanNarrow ? narrowing : 1);
        }
    }
}
