using System.Numerics;

namespace Engine;

/// <summary>Children below each other, each as high as its content; those that grow share what is left.</summary>
public class Column(string name = "Column") : Group(name)
{
    /// <summary>Where the children stand when they are shorter than the column: 0 at its top, 1 at its bottom.</summary>
    public float Align { get; set => Set(ref field, value); }

    protected override Vector2 MeasureChildren(float room)
    {
        var width = 0f;
        var height = 0f;
        var gap = 0f;
        foreach (var child in Placed)
        {
            var preferred = child.PreferredSize(room);
            width = MathF.Max(width, preferred.X);
            height += preferred.Y + gap;
            gap = Gap;
        }
        return new(width, height);
    }

    protected override Vector2 Place(Vector2 inner)
    {
        var content = MeasureChildren(inner.X);
        var left = Scrolls ? 0 : inner.Y - content.Y;
        var shares = 0f;
        foreach (var child in Placed)
            shares += child.Grow;
        var y = shares > 0 ? 0 : left * Align;
        foreach (var child in Placed)
        {
            var preferred = child.PreferredSize(inner.X);
            var width = child.Wide ? inner.X + child.SizeDelta.X : MathF.Min(preferred.X, inner.X);
            var height = MathF.Max(0, preferred.Y + (shares > 0 ? left * child.Grow / shares : 0));
            Place(child, (inner.X - width) * child.Pivot.X, y, new(width, height));
            y += height + Gap;
        }
        return content;
    }
}
