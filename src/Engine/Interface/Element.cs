using System.Numerics;

namespace Engine;

/// <summary>
/// A rectangle of the interface. Its anchors lie in the parent, from (0, 0) lower left to (1, 1) upper right; where they
/// differ, it grows with the parent.
/// </summary>
public class Element(string name) : SceneObject(name)
{
    private static readonly Vector2 Half = new(.5f);

    private bool isArranging;

    public Vector2 AnchorMin { get; set => Set(ref field, value); } = Half;

    public Vector2 AnchorMax { get; set => Set(ref field, value); } = Half;

    /// <summary>The point of the rectangle that lies on the position; the rectangle turns and grows around it.</summary>
    public Vector2 Pivot { get; set => Set(ref field, value); } = Half;

    /// <summary>The way from the anchor to the pivot.</summary>
    public Vector2 AnchoredPosition { get; set => Set(ref field, value); }

    /// <summary>The size, as far as it doesn't come from the anchors.</summary>
    public Vector2 SizeDelta { get; set => Set(ref field, value); }

    public Vector2 Size { get; private set; }

    public float Width
    {
        get => Size.X;
        set => SizeDelta = SizeDelta with { X = value - (AnchorMax.X - AnchorMin.X) * ParentSize.X };
    }

    public float Height
    {
        get => Size.Y;
        set => SizeDelta = SizeDelta with { Y = value - (AnchorMax.Y - AnchorMin.Y) * ParentSize.Y };
    }

    /// <summary>The rectangle around the object's position.</summary>
    public Area Area => new(-Pivot.X * Size.X, -Pivot.Y * Size.Y, (1 - Pivot.X) * Size.X, (1 - Pivot.Y) * Size.Y);

    public Area WorldArea => Area.Transform(ToWorld);

    /// <summary>Fades the element with all below it.</summary>
    public float Opacity { get; set; } = 1;

    /// <summary>Hides what reaches beyond the rectangle.</summary>
    public bool Clips { get; set; }

    private Vector2 ParentSize => Parent is Element parent ? parent.Size : Vector2.Zero;

    /// <summary>Fills the parent, with insets.</summary>
    public void Fill(float left = 0, float bottom = 0, float right = 0, float top = 0)
    {
        (AnchorMin, AnchorMax) = (Vector2.Zero, Vector2.One);
        SizeDelta = new(-left - right, -bottom - top);
        AnchoredPosition = new(left * (1 - Pivot.X) - right * Pivot.X, bottom * (1 - Pivot.Y) - top * Pivot.Y);
    }

    /// <summary>Computes size and place from the parent's; what depends on them follows.</summary>
    internal void Arrange()
    {
        var outer = ParentSize;
        var size = SizeDelta + (AnchorMax - AnchorMin) * outer;
        var corner = Parent is Element parent ? -parent.Pivot * outer : Vector2.Zero;
        var anchor = AnchorMin + (AnchorMax - AnchorMin) * Pivot;
        isArranging = true;
        Position = corner + anchor * outer + AnchoredPosition;
        isArranging = false;
        var isResized = size != Size;
        Size = size;
        foreach (var child in Children)
        {
            if (child is Element element)
                element.Arrange();
        }
        if (!isResized)
            return;
        Moved();
        Resized();
    }

    /// <summary>The size has changed.</summary>
    protected virtual void Resized() { }

    /// <summary>Who moves the element itself moves it from its anchor.</summary>
    private protected override void PositionChanged()
    {
        if (isArranging)
            return;
        var outer = ParentSize;
        var corner = Parent is Element parent ? -parent.Pivot * outer : Vector2.Zero;
        var anchor = AnchorMin + (AnchorMax - AnchorMin) * Pivot;
        AnchoredPosition = Position - corner - anchor * outer;
    }

    private protected override void ParentChanged() => Arrange();

    private void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        field = value;
        Arrange();
    }
}
