using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// A rectangle of the interface. Its anchors lie in the parent, from (0, 0) lower left to (1, 1) upper right; where they
/// differ, it grows with the parent. Where neither anchors nor a size are given, it is as large as its content.
/// </summary>
/// <remarks>Sizes and positions are computed when they are first read after a change.</remarks>
public class Element(string name = "Element") : SceneObject(name)
{
    private static readonly Vector2 Half = new(.5f);

    private Vector2 size;

    /// <summary>Where the anchors or the group put the element, before it is moved from there.</summary>
    private Vector2 origin;

    /// <summary>Whether the size has been computed since it last changed.</summary>
    private bool isKnown;

    private bool isArranged;
    private bool isMeasured;
    private (float Room, Vector2 Size) measure;
    private (float Room, Vector2 Size) otherMeasure;
    private bool hasWidth;
    private bool hasHeight;

    public Vector2 AnchorMin { get; set => Set(ref field, value); } = Half;

    public Vector2 AnchorMax { get; set => Set(ref field, value); } = Half;

    /// <summary>The point of the rectangle that lies on the position; the rectangle turns and grows around it.</summary>
    public Vector2 Pivot { get; set => Set(ref field, value); } = Half;

    /// <summary>The offset of the pivot from the anchor, or from its slot in a row or column.</summary>
    public Vector2 AnchoredPosition
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            if (isArranged)
                base.Position = origin + value;
        }
    }

    /// <summary>The size, as far as it doesn't come from the anchors.</summary>
    public Vector2 SizeDelta
    {
        get;
        set
        {
            field = value;
            hasWidth = true;
            hasHeight = true;
            Change();
        }
    }

    /// <summary>Fixes an element to a point of its parent.</summary>
    public Pin Pin
    {
        get => new(AnchorMin.X, AnchorMin.Y, AnchoredPosition.X, AnchoredPosition.Y);
        set
        {
            AnchorMin = AnchorMax = Pivot = new(value.X, value.Y);
            AnchoredPosition = new(value.Dx, value.Dy);
        }
    }

    /// <summary>Fills the parent, less these margins.</summary>
    public Insets Inset
    {
        get => new(
            AnchoredPosition.X - SizeDelta.X * Pivot.X,
            AnchoredPosition.Y - SizeDelta.Y * Pivot.Y,
            -AnchoredPosition.X - SizeDelta.X * (1 - Pivot.X),
            -AnchoredPosition.Y - SizeDelta.Y * (1 - Pivot.Y));
        set
        {
            AnchorMin = Vector2.Zero;
            AnchorMax = Vector2.One;
            SizeDelta = -value.Size;
            hasWidth = false;
            hasHeight = false;
            AnchoredPosition = new(
                value.Left * (1 - Pivot.X) - value.Right * Pivot.X, value.Bottom * (1 - Pivot.Y) - value.Top * Pivot.Y);
        }
    }

    /// <summary>As wide as the parent.</summary>
    public bool Wide
    {
        get => AnchorMin.X != AnchorMax.X;
        set
        {
            AnchorMin = AnchorMin with { X = value ? 0 : Pivot.X };
            AnchorMax = AnchorMax with { X = value ? 1 : Pivot.X };
        }
    }

    /// <summary>As high as the parent.</summary>
    public bool Tall
    {
        get => AnchorMin.Y != AnchorMax.Y;
        set
        {
            AnchorMin = AnchorMin with { Y = value ? 0 : Pivot.Y };
            AnchorMax = AnchorMax with { Y = value ? 1 : Pivot.Y };
        }
    }

    /// <summary>Ignored by the layout of a row, column or table, and placed by its anchors, such as a badge on a corner.</summary>
    public bool Floats
    {
        get;
        set
        {
            field = value;
            (Parent as Element)?.ChildrenChanged();
        }
    }

    /// <summary>Whether a row with too little room makes it narrower than its content.</summary>
    public virtual bool CanNarrow => false;

    /// <summary>The share that it takes of the length that is left over in a row or column.</summary>
    public float Grow
    {
        get;
        set
        {
            field = value;
            Change();
        }
    }

    public Vector2 Size
    {
        get
        {
            Arrange();
            return size;
        }
    }

    public float Width
    {
        get => Size.X;
        set
        {
            Wide = false;
            var hadHeight = hasHeight;
            SizeDelta = SizeDelta with { X = value };
            hasHeight = hadHeight;
        }
    }

    public float Height
    {
        get => Size.Y;
        set
        {
            Tall = false;
            var hadWidth = hasWidth;
            SizeDelta = SizeDelta with { Y = value };
            hasWidth = hadWidth;
        }
    }

    public override Vector2 Position
    {
        get
        {
            Arrange();
            return base.Position;
        }
        set
        {
            Arrange();
            AnchoredPosition = value - origin;
        }
    }

    /// <summary>The rectangle around the object's position.</summary>
    public Area Area
    {
        get
        {
            var (width, height) = (Size.X, Size.Y);
            return new(-Pivot.X * width, -Pivot.Y * height, (1 - Pivot.X) * width, (1 - Pivot.Y) * height);
        }
    }

    public Area WorldArea => Area.Transform(ToWorld);

    /// <summary>Fades the element with all below it.</summary>
    public float Opacity { get; set; } = 1;

    /// <summary>Multiplies the colours of what the element itself shows.</summary>
    public SKColor Tint { get; set; } = SKColors.White;

    /// <summary>Shows the element, with all below it, as a shape of this colour; a transparent one shows it as it is.</summary>
    public SKColor Silhouette { get; set; }

    /// <summary>Whether fingers find the element and what is in it; otherwise they reach what lies behind.</summary>
    public bool IsTouchable { get; set; } = true;

    /// <summary>Hides what reaches beyond the rectangle.</summary>
    public bool Clips { get; set; }

    /// <summary>Whether what the element itself shows also covers the surround of an extreme window. The rest of a screen ends there.</summary>
    protected internal virtual bool CoversSurround => false;

    private bool HasOwnWidth => hasWidth && !Wide;

    private bool HasOwnHeight => hasHeight && !Tall;

    /// <summary>Whether the layout has used the size of the content.</summary>
    private bool DependsOnContent => this is Group || isMeasured;

    /// <summary>The preferred size for the available width.</summary>
    public Vector2 PreferredSize(float room)
    {
        isKnown = true;
        if (HasOwnWidth && HasOwnHeight)
            return SizeDelta;
        if (HasOwnWidth)
            room = SizeDelta.X;
        if (!isMeasured)
        {
            measure = otherMeasure = (room, Measure(room));
            isMeasured = true;
        }
        else if (measure.Room != room)
        {
            // Two cached results: rows measure twice, with the available width and with the assigned one.
            (measure, otherMeasure) = (otherMeasure, measure);
            if (measure.Room != room)
                measure = (room, Measure(room));
        }
        return new(
            HasOwnWidth ? SizeDelta.X : measure.Size.X, HasOwnHeight ? SizeDelta.Y : measure.Size.Y);
    }

    /// <summary>Draws what the element itself shows; its children follow.</summary>
    protected internal virtual void Draw(Painter painter) { }

    /// <summary>Draws what lies over the children.</summary>
    protected internal virtual void DrawOver(Painter painter) { }

    /// <summary>The size of the content for the available width. Pinned children don't count.</summary>
    protected virtual Vector2 Measure(float room)
    {
        var largest = Vector2.Zero;
        for (var i = 0; i < Children.Count; i++)
        {
            if (Children[i] is not Element { Active: true } child)
                continue;
            var inset = new Vector2(child.Wide ? -child.SizeDelta.X : 0, child.Tall ? -child.SizeDelta.Y : 0);
            var preferred = child.PreferredSize(room - inset.X) + inset;
            largest = Vector2.Max(
                largest,
                new(child.Wide || child.AnchorMin.X == .5f ? preferred.X : 0, child.Tall || child.AnchorMin.Y == .5f ? preferred.Y : 0));
        }
        return largest;
    }

    /// <summary>The size has changed.</summary>
    protected virtual void Resized() { }

    /// <summary>Invalidates the layout; call it when the size of the content changes.</summary>
    public void Change()
    {
        if (!isKnown)
            return;
        isKnown = isMeasured = false;
        Invalidate();
        if (Parent is Element { DependsOnContent: true } parent)
            parent.Change();
    }

    /// <summary>Applies the size and position assigned by the layout.</summary>
    internal void Assign(Vector2 given, Vector2 place)
    {
        var isResized = given != size;
        size = given;
        origin = place;
        isArranged = true;
        isKnown = true;
        base.Position = place + AnchoredPosition;
        if (isResized)
            Resized();
    }

    /// <summary>Groups place their children themselves.</summary>
    private protected virtual void PlaceChildren() { }

    private protected virtual void Invalidated() { }

    private protected override void ParentChanged() => Invalidate();

    private protected override void ChildrenChanged()
    {
        if (DependsOnContent)
            Change();
    }

    private void Arrange()
    {
        if (isArranged)
            return;
        var parent = Parent as Element;
        parent?.Arrange();
        if (Active && !Floats)
            parent?.PlaceChildren();
        if (isArranged)
            return;
        var outer = parent?.size ?? Vector2.Zero;
        var span = (AnchorMax - AnchorMin) * outer;
        var width = (Wide, hasWidth) switch
        {
            (true, _) => SizeDelta.X + span.X,
            (_, true) => SizeDelta.X,
            _ => PreferredSize(outer.X > 0 ? outer.X : float.PositiveInfinity).X,
        };
        var height = (Tall, hasHeight) switch
        {
            (true, _) => SizeDelta.Y + span.Y,
            (_, true) => SizeDelta.Y,
            _ => PreferredSize(width).Y,
        };
        var corner = parent == null ? Vector2.Zero : -parent.Pivot * outer;
        Assign(new(width, height), corner + (AnchorMin + (AnchorMax - AnchorMin) * Pivot) * outer);
    }

    private void Invalidate()
    {
        if (!isArranged)
            return;
        isArranged = false;
        Invalidated();
        Moved();
        for (var i = 0; i < Children.Count; i++)
        {
            if (Children[i] is Element child)
                child.Invalidate();
        }
    }

    private void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        field = value;
        Change();
    }
}
