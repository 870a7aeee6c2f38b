using System.Numerics;
using R3;

namespace Engine;

/// <summary>
/// Scrolls the children of a group by drag, inertia and wheel, and springs back from beyond the ends. Runs in real time.
/// </summary>
public sealed class Scroller : Component, IScrollable
{
    /// <summary>Design units for a turn of the wheel.</summary>
    private const float WheelStep = 180;

    /// <summary>The share of the speed that is left after a frame.</summary>
    private const float Momentum = .95f;

    /// <summary>The share of the distance to the target that is left after a frame.</summary>
    private const float Approach = .8f;

    private float speed;
    private float? goal;
    private bool isHeld;

    /// <summary>A finger moves the group by other means, such as a scroll bar: drags and the wheel don't.</summary>
    public bool IsSteered { get; set; }

    public bool IsMoving => isHeld || IsSteered || goal != null || speed != 0;

    /// <summary>How far the children are moved towards the beginning; 0 shows the first one.</summary>
    public float Offset
    {
        get => Group.IsHorizontal ? -Group.Shift.X : Group.Shift.Y;
        set => Group.Shift = Group.IsHorizontal ? new(-value, 0) : new(0, value);
    }

    /// <summary>The offset that shows the last child.</summary>
    public float End => MathF.Max(0, Group.IsHorizontal
        ? Group.Content.X - Group.Width
        : Group.Content.Y - Group.Height);

    /// <summary>The page that is shown, or to which the row moves, counted from 0.</summary>
    public int Page
    {
        get => (int)MathF.Round((goal ?? Offset) / PageLength);
        set => GoTo(value * PageLength);
    }

    public bool IsPaged => Group is Row { IsPaged: true };

    private Group Group => (Group)Object;

    private float PageLength => MathF.Max(1, (Group.IsHorizontal ? Group.Width : Group.Height) + Group.Gap);

    private bool IsBeyond => Offset < 0 || Offset > End;

    /// <summary>Scrolls so that an element inside stands in the middle, as far as the ends allow.</summary>
    public void Centre(Element element, bool atOnce = false)
    {
        var way = Group.FromWorld(element.WorldArea.Middle) - Group.Area.Middle;
        GoTo(Offset + (Group.IsHorizontal ? way.X : -way.Y), atOnce);
    }

    public void GoTo(float offset, bool atOnce = false)
    {
        offset = Math.Clamp(offset, 0, End);
        speed = 0;
        goal = atOnce ? null : offset;
        if (atOnce)
            Offset = offset;
    }

    public void Scroll(float turns)
    {
        if (IsSteered)
            return;
        if (IsPaged)
            Page = Math.Clamp(Page - Math.Sign(turns), 0, (int)(End / PageLength + .5f));
        else
            GoTo((goal ?? Offset) - turns * WheelStep);
    }

    protected override void Created()
    {
        var area = Object.Get<HitArea>();
        area.DragsAlong = Group.IsHorizontal ? Vector2.UnitX : Vector2.UnitY;
        Own(area.Pressed.Subscribe(_ =>
        {
            speed = 0;
            goal = IsPaged ? goal : null;
        }));
        Own(area.DragBegan.Subscribe(_ =>
        {
            if (IsSteered)
                return;
            isHeld = true;
            speed = 0;
            goal = null;
        }));
        Own(area.Dragged.Subscribe(Drag));
        Own(area.DragEnded.Subscribe(_ => LetGo()));
    }

    protected override void Updated(float seconds)
    {
        if (isHeld)
            return;
        if (goal is { } place)
        {
            Offset = MathF.Abs(place - Offset) < .5f ? place : place + (Offset - place) * Approach;
            if (Offset == place)
                goal = null;
        }
        else if (speed != 0)
        {
            Offset += speed;
            speed = MathF.Abs(speed) < .3f || IsBeyond ? 0 : speed * Momentum;
        }
        if (goal == null && speed == 0 && IsBeyond)
            GoTo(Offset);
    }

    protected override void Disabled()
    {
        isHeld = false;
        speed = 0;
    }

    /// <summary>Beyond the ends, the group moves at half the finger's speed.</summary>
    private void Drag(Pointing at)
    {
        if (!isHeld)
            return;
        var way = Group.FromWorld(at.Point) - Group.FromWorld(at.Point - at.Delta);
        var step = Group.IsHorizontal ? -way.X : way.Y;
        Offset += IsBeyond ? step / 2 : step;
        speed = speed * .4f + step * .6f;
    }

    private void LetGo()
    {
        if (!isHeld)
            return;
        isHeld = false;
        if (!IsPaged)
            return;
        var page = MathF.Round((Offset + speed * 8) / PageLength);
        GoTo(page * PageLength);
    }
}
