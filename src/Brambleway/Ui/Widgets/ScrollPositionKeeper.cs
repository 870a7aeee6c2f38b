using Engine;

namespace Brambleway;

/// <summary>Keeps what stands at the top of a scrolled list there when the window's shape, and with it the whole layout, changes.</summary>
public sealed class ScrollPositionKeeper : Component
{
    private (float Width, float Height) size;
    private float offset;

    /// <summary>Null while the list shows its beginning, which then stays in sight.</summary>
    private Element? first;

    /// <summary>From the upper edge of the list.</summary>
    private float distance;

    private ScrollList List => (ScrollList)Object;

    private Scroller Scroller => List.Scroller!;

    protected override void Updated(float seconds)
    {
        var isResized = size != (List.Width, List.Height);
        size = (List.Width, List.Height);
        if (isResized && Scroller.Offset == offset)
        {
            if (first is { IsActive: true })
                Scroller.GoTo(offset + DistanceOf(first) - distance, atOnce: true);
            offset = Scroller.Offset;
        }
        else if (Scroller.Offset != offset && !Scroller.IsMoving)
        {
            offset = Scroller.Offset;
            first = offset > 0 ? FindFirst() : null;
            distance = first == null ? 0 : DistanceOf(first);
        }
    }

    /// <summary>The highest thing to click of which at least half is in sight.</summary>
    private Element? FindFirst()
    {
        var sight = List.WorldArea;
        return List.GetBelow<HitArea>()
            .Select(static area => area.Object)
            .OfType<Element>()
            .Where(element => element != List && sight.Contains(element.WorldArea.Middle))
            .MaxBy(static element => element.WorldArea.Top);
    }

    private float DistanceOf(Element element) => List.Area.Top - List.FromWorld(new(0, element.WorldArea.Top)).Y;
}
