using System.Numerics;

namespace Engine;

/// <summary>Lays out its children; those scrolled out of view are skipped.</summary>
public abstract class Group : Element
{
    private readonly List<Element> placed = [];
    private bool areCounted;
    private bool arePlaced;
    private Vector2 content;

    protected Group(string name)
        : base(name) => Inset = 0;

    /// <summary>The distance between children.</summary>
    public float Gap { get; set => Set(ref field, value); }

    /// <summary>The distance from the edges to the children.</summary>
    public Insets Pad
    {
        get;
        set
        {
            field = value;
            Change();
        }
    }

    /// <summary>Whether the player can scroll its children; see <see cref="Scroller"/>.</summary>
    public bool Scrolls
    {
        get => Scroller != null;
        init
        {
            if (!value || Scroller != null)
                return;
            Clips = true;
            Add(new HitArea());
            Scroller = Add(new Scroller());
        }
    }

    public Scroller? Scroller { get; private init; }

    /// <summary>Whether the children stand beside each other, and are scrolled that way.</summary>
    public virtual bool IsHorizontal => false;

    /// <summary>The size of the children, including the padding.</summary>
    public Vector2 Content
    {
        get
        {
            _ = Size;
            PlaceChildren();
            return content;
        }
    }

    /// <summary>The scroll offset applied to the children.</summary>
    internal Vector2 Shift
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            arePlaced = false;
            PlaceChildren();
        }
    }

    /// <summary>The children that the layout places, in order.</summary>
    protected List<Element> Placed
    {
        get
        {
            if (!areCounted)
                Count();
            return placed;
        }
    }

    /// <summary>Places every child and returns how much room they take, with the padding.</summary>
    protected abstract Vector2 Place(Vector2 inner);

    /// <summary>Gives a child its size and its place, counted from the upper left corner inside the padding.</summary>
    protected void Place(Element child, float left, float top, Vector2 given)
    {
        var area = Area;
        child.Assign(
            given,
            new Vector2(
                area.Left + Pad.Left + left + child.Pivot.X * given.X,
                area.Top - Pad.Top - top - (1 - child.Pivot.Y) * given.Y) + Shift);
    }

    /// <summary>A scrolling group needs no minimum length.</summary>
    protected sealed override Vector2 Measure(float room)
    {
        var preferred = MeasureChildren(room - Pad.Size.X) + Pad.Size;
        if (!Scrolls)
            return preferred;
        return IsHorizontal ? preferred with { X = 0 } : preferred with { Y = 0 };
    }

    protected abstract Vector2 MeasureChildren(float room);

    protected void Set(ref float field, float value)
    {
        if (field == value)
            return;
        field = value;
        Change();
    }

    private protected override void Invalidated() => arePlaced = false;

    private protected override void ChildrenChanged()
    {
        areCounted = false;
        base.ChildrenChanged();
    }

    private protected override void PlaceChildren()
    {
        if (arePlaced)
            return;
        arePlaced = true;
        content = Place(Size - Pad.Size) + Pad.Size;
    }

    private void Count()
    {
        areCounted = true;
        placed.Clear();
        for (var i = 0; i < Children.Count; i++)
        {
            if (Children[i] is Element { Active: true, Floats: false } child)
                placed.Add(child);
        }
    }
}
