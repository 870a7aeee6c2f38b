using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>
/// Places the hand and the caption around a target, so that they stay on the screen and hide as little as possible.
/// All areas are in the space of the screen.
/// </summary>
/// <param name="keepClear">Texts and pictures that should stay visible.</param>
public sealed class GuideLayout(Area screen, Area target, IReadOnlyList<Area> keepClear)
{
    private const float CaptionGap = GuideBubble.TipDistance + GuideBubble.TailLength;
    private const float CutOffCost = 12;

    /// <summary>A hand may reach in from outside the window, if most of it is in sight.</summary>
    private const float CutOffHandCost = 2;
    private const float LeastHandInSight = .6f;
    private const float HandCost = 7;
    private const float OwnTextCost = 10;
    private const float TextCost = 8;
    private const float PictureCost = 3;
    private const float TargetCost = .5f;
    private const float ShadedCost = .3f;
    private const float CollisionCost = 30;

    /// <summary>For a tail that would leave the caption beside what it should point at.</summary>
    private const float StrayTailCost = 60_000;

    /// <summary>Of the way from the rim of a button to its middle.</summary>
    private const int TipSteps = 8;

    /// <summary>What is larger is a card with words near its edge.</summary>
    private const float LargestButton = 180;

    /// <summary>By how much a caption beside something small may be higher, and its tail still points at it.</summary>
    private const float LeastRaise = 60;

    /// <summary>By how much a caption above its subject rises, so that it doesn't cover the rim of a button beside it.</summary>
    private const float MostRise = 60;

    /// <summary>Square units that a choice may hide before the next one in its list is preferred.</summary>
    private const float OrderCost = 300;
    private const int RankOfCaptionAtHand = 100;

    private static readonly Vector2[] Sides = [new(1, -1), new(-1, -1), new(1, 1), new(-1, 1)];

    /// <summary>The part of the target that the caption points at; otherwise it is all of it.</summary>
    public Area? Title { get; init; }

    /// <summary>Where set, the caption lies in the middle below this height and points at nothing.</summary>
    public float? CaptionTop { get; init; }

    /// <summary>Faces and what the player holds: a caption covers them only if there is no other place.</summary>
    public IReadOnlyList<Area> Forbidden { get; init; } = [];

    /// <summary>Animals and goods.</summary>
    public IReadOnlyList<Area> Pictures { get; init; } = [];

    /// <summary>The caption shows the part-timer on its left.</summary>
    public bool HasHost { get; init; } = true;

    /// <summary>While the screen is shaded, buttons and pictures matter less than texts.</summary>
    public bool IsShaded { get; init; }

    /// <summary>For a gesture that begins at a given point.</summary>
    public Choice ForPoint(Vector2 tip, Vector2 captionSize) => Best(Sides.Select(side => (side, tip)), captionSize);

    /// <summary>Only the fingertip lies on the button, where a click reaches it.</summary>
    public Choice ForButton(Area button, Func<Vector2, bool> isReached, Vector2 captionSize)
    {
        var least = MathF.Min(button.Width, button.Height);
        var rim = button.Size / 2 - new Vector2(least > LargestButton ? 8 : MathF.Min(least * .4f, 30));
        var firstX = button.Width > 2 * button.Height ? .85f : .4f;
        Vector2[] offsets = [rim * new Vector2(firstX, 1), rim * new Vector2(1, .4f), rim * new Vector2(1, 0), rim * new Vector2(1, -.5f)];
        var hands = from side in Sides
                    from offset in offsets
                    select (side, Outermost(button.Middle, side * offset, isReached));
        return Best(hands, captionSize);
    }

    /// <summary>The point nearest to the rim that a click reaches, for a target that isn't as large as its bounds.</summary>
    private static Vector2 Outermost(Vector2 middle, Vector2 rim, Func<Vector2, bool> isReached)
    {
        for (var step = TipSteps; step > 0; step--)
        {
            var tip = middle + rim * step / TipSteps;
            if (isReached(tip))
                return tip;
        }
        return middle;
    }

    private static float Overlap(Area one, Area other) => one.Overlaps(other) ? Extent(one.Intersect(other)) : 0;

    private static float Extent(Area area) => area.Width * area.Height;

    private Choice Best(IEnumerable<(Vector2 Side, Vector2 Tip)> hands, Vector2 captionSize) => (
        from hand in hands
        let arm = Area.Around(hand.Tip + hand.Side * PointingHand.Arm.Middle, PointingHand.Arm.Size)
        let palm = Area.Around(hand.Tip + hand.Side * PointingHand.Palm.Middle, PointingHand.Palm.Size)
        let parts = PointingHand.Parts.Select(part => Area.Around(hand.Tip + hand.Side * part.Middle, part.Size))
        let hidden = parts.Sum(part => Hidden(part) + Overlap(part, target) * TargetCost + Forbidden.Sum(other => Overlap(part, other)))
        let wholeHand = palm.Union(Area.Around(hand.Tip, new(Gaps.M)))
        from caption in Places(arm, captionSize).Index()
        let box = caption.Item.Box
        let collision = Overlap(box, wholeHand) + Overlap(box, target.Grow(CaptionGap - 2))
            + Overlap(box, caption.Item.Subject?.Grow(CaptionGap - 2) ?? default) + Forbidden.Sum(other => Overlap(box, other))
        let rank = Awkwardness(hand.Side) + caption.Index + (caption.Item.Subject == (Title ?? target) ? 0 : RankOfCaptionAtHand)
        orderby (CutOff(palm) * (ReachesIn(palm, hand.Side) ? CutOffHandCost : CutOffCost) + hidden) * HandCost
            + CutOff(box.Grow(Gaps.M)) * CutOffCost + Hidden(box.Grow(Gaps.M)) + (IsAstray(box, caption.Item.Subject) ? StrayTailCost : 0)
            + collision * CollisionCost + rank * OrderCost
        select new Choice(hand.Side, hand.Tip, box.Middle, caption.Item.Subject)).First();

    /// <summary>A right hand that comes from below looks most natural.</summary>
    private static int Awkwardness(Vector2 side) => (side.X < 0 ? 4 : 0) + (side.Y > 0 ? 14 : 0);

    private bool ReachesIn(Area palm, Vector2 side) =>
        (side.Y < 0 || palm.Top <= screen.Top) && Overlap(palm, screen) >= Extent(palm) * LeastHandInSight;

    private float CutOff(Area area) => Extent(area) - Overlap(area, screen);

    /// <summary>The cost of what an area would hide.</summary>
    private float Hidden(Area area) =>
        keepClear.Sum(other => Overlap(area, other) * CostOf(other)) + Pictures.Sum(picture => Overlap(area, picture)) * PictureCost;

    /// <summary>Whether the tail misses the subject: it leaves a side in its middle, and the others neither near a corner nor at the head.</summary>
    private bool IsAstray(Area box, Area? subject)
    {
        if (subject is not { } area)
            return false;
        if (box.Right <= area.Left || box.Left >= area.Right)
            return box.Middle.Y < area.Bottom - Gaps.M || box.Middle.Y > area.Top + Gaps.M;
        var left = HasHost && box.Top <= area.Bottom ? GuideBubble.TailMarginAtFace : GuideBubble.TailMargin;
        return box.Left + left > area.Right || box.Right - GuideBubble.TailMargin < area.Left;
    }

    /// <summary>Texts are lower than anything that can be touched.</summary>
    private float CostOf(Area other)
    {
        if (other.Height >= Gaps.Touch)
            return IsShaded ? ShadedCost : 1;
        return target.Contains(other.Middle) ? OwnTextCost : TextCost;
    }

    private IEnumerable<(Area Box, Area? Subject)> Places(Area arm, Vector2 size) => CaptionTop is { } top
        ? [(Area.Around(new(0, top - size.Y / 2), size), null)]
        : Captions(Title ?? target, size).Concat(Captions(arm, size));

    /// <summary>How far from the middle of the screen a caption may lie.</summary>
    private Vector2 RoomFor(Vector2 size) => Vector2.Max((screen.Size - size) / 2 - new Vector2(Gaps.M), Vector2.Zero);

    /// <summary>On each side of the subject, first centred and then moved along that side.</summary>
    private IEnumerable<(Area Box, Area? Subject)> Captions(Area subject, Vector2 size)
    {
        var distance = (subject.Size + size) / 2 + new Vector2(CaptionGap);
        var slide = MathF.Max(size.X / 2 - GuideBubble.TailMargin, 0) + subject.Width * .3f;
        var slideBelow = MathF.Max(size.X / 2 - GuideBubble.TailMarginAtFace, 0) + subject.Width * .3f;
        var corner = (size.X + subject.Width) / 2 - GuideBubble.TailMargin - Gaps.L;
        var raise = MathF.Max(subject.Height * .3f, LeastRaise);
        var room = RoomFor(size);
        Vector2[] offsets =
        [
            new(0, distance.Y), new(-distance.X, 0), new(distance.X, 0), new(0, -distance.Y),
            new(-slide, distance.Y), new(slide, distance.Y), new(-slide, -distance.Y), new(slideBelow, -distance.Y),
            new(-distance.X, raise), new(distance.X, raise), new(-distance.X, -raise), new(distance.X, -raise),
            new(-corner, distance.Y), new(corner, distance.Y), new(-corner, -distance.Y), new(corner, -distance.Y),
        ];
        return offsets.Select(offset => (AboveRims(Area.Around(Vector2.Clamp(subject.Middle + offset, -room, room), size), subject), (Area?)subject));
    }

    private Area AboveRims(Area box, Area subject)
    {
        if (box.Bottom < subject.Top)
            return box;
        var rise = keepClear
            .Where(other => other.Height >= Gaps.Touch && other.Overlaps(box))
            .Select(other => other.Top + Gaps.S - box.Bottom)
            .Where(rise => rise < MostRise)
            .DefaultIfEmpty()
            .Max();
        return Area.Around(box.Middle + new Vector2(0, rise), box.Size);
    }

    /// <summary>The subject is what the tail of the caption points at: the target, or the hand where there is no room.</summary>
    public readonly record struct Choice(Vector2 HandSide, Vector2 Tip, Vector2 Caption, Area? Subject);
}
