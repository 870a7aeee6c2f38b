using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>
/// A heading or a picture with content below it, in a list that scrolls. On a wide page it stands on the left of the content and stays
/// in sight while that scrolls past.
/// </summary>
public sealed class StickySide : Group
{
    /// <summary>From which width on they stand beside each other.</summary>
    private const float WidePage = 1900;

    /// <summary>In a wider list, they stand in its middle.</summary>
    private const float MostWidth = 4300;

    private readonly Element side;
    private readonly Element content;

    public StickySide(string name, Element side, Element content)
        : base(name)
    {
        this.side = side;
        this.content = content;
        Children = [side, content];
        side.Add(new Follower(this));
    }

    /// <summary>The share of a wide page that the left side takes, within these limits.</summary>
    public (float Share, float Least, float Most) SideWidth { get; init; }

    /// <summary>On a wide page, the left side is as high as the visible part of the list.</summary>
    public bool FillsHeight { get; init; }

    private Group List => (Group)GetAbove<Scroller>()!.Object;

    protected override Vector2 MeasureChildren(float room)
    {
        if (room < WidePage)
            return new(room, side.PreferredSize(room).Y + Gap + content.PreferredSize(room).Y);
        var (sideWidth, contentWidth) = Divide(room);
        return new(room, MathF.Max(FillsHeight ? 0 : side.PreferredSize(sideWidth).Y, content.PreferredSize(contentWidth).Y));
    }

    protected override Vector2 Place(Vector2 inner)
    {
        if (inner.X < WidePage)
        {
            var top = side.PreferredSize(inner.X).Y;
            Place(side, 0, 0, new(inner.X, top));
            Place(content, 0, top + Gap, new(inner.X, inner.Y - top - Gap));
            return inner;
        }
        var (sideWidth, contentWidth) = Divide(inner.X);
        var left = (inner.X - sideWidth - Gap - contentWidth) / 2;
        var height = FillsHeight ? List.Height - List.Pad.Size.Y : side.PreferredSize(sideWidth).Y;
        Place(side, left, 0, new(sideWidth, height));
        Place(content, left + sideWidth + Gap, 0, new(contentWidth, content.PreferredSize(contentWidth).Y));
        return inner;
    }

    private (float Side, float Content) Divide(float room)
    {
        var width = MathF.Min(room, MostWidth);
        var sideWidth = Math.Clamp(width * SideWidth.Share, SideWidth.Least, SideWidth.Most);
        return (sideWidth, width - sideWidth - Gap);
    }

    /// <summary>How far its list has scrolled past the top of a group, as long as the group has room for what is to stay in sight.</summary>
    public static float Passed(Element group, Element sticky)
    {
        var list = (Group)group.GetAbove<Scroller>()!.Object;
        var top = list.FromWorld(new(0, group.WorldArea.Top)).Y;
        return Math.Clamp(top - list.Area.Top + list.Pad.Top, 0, MathF.Max(0, group.Height - sticky.Height));
    }

    private void Follow() => side.AnchoredPosition = new(0, Width >= WidePage ? -Passed(this, side) : 0);

    private sealed class Follower(StickySide group) : Component
    {
        protected override void LateUpdated(float seconds) => group.Follow();
    }
}
