using System.Numerics;
using Engine;
using Vesk.Tutorial;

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

    /// <summary>A hand may reach in from outside the window, if most of it and all of its paw are in sight.</summary>
    private const float CutOffHandCost = 2;
    private const float CutOffPawCost = 150;
    private const float LeastHandInSight = .6f;
    private const float HandCost = 7;
    private const float OwnTextCost = 40;
    private const float TextCost = 30;
    private const float PictureCost = 3;
    private const float ButtonCost = 2;
    private const float TargetCost = .5f;
    private const float CollisionCost = 30;

    /// <summary>For a tail that would leave the caption beside what it should point at.</summary>
    private const float StrayTailCost = 60_000;

    /// <summary>Of the way from the rim of a button to its middle.</summary>
    private const int TipSteps = 8;

    /// <summary>What is larger is a card, where the ring may be anywhere between the words and pictures.</summary>
    private const float LargestButton = 180;

    /// <summary>Of half of a small button, from its rim to the middle of the ring: in the middle of the button, the hand would cover more of it.</summary>
    private const float InsetOfSmall = .75f;

    /// <summary>A card has many places for the hand. Captions are tried for the best of them.</summary>
    private const int MostHands = 16;

    /// <summary>The tip of a tail keeps away from the ends of its subject, or from those of the middle half of a small one.</summary>
    private const float AimMargin = 50;
    private const float LeastAim = .25f;

    /// <summary>By how much a caption above its subject rises, so that it doesn't cover a heading there or the rim of a button beside it.</summary>
    private const float MostRise = 60;

    /// <summary>Square units that a choice may hide before the next one in its list is preferred.</summary>
    private const float OrderCost = 300;
    private const int RankOfCaptionAtHand = 40;
    private const int RankOfCaptionBehindHand = 60;

    private static readonly Vector2[] Sides = [new(1, -1), new(-1, -1), new(1, 1), new(-1, 1)];

    /// <summary>A grid over all of it.</summary>
    private static readonly Vector2[] CardOffsets =
        [.. from x in Enumerable.Range(-1, 3) from y in Enumerable.Range(-5, 11) select new Vector2(x, y / 5f)];

    /// <summary>Shares of the way that a caption can be moved along its subject.</summary>
    private static readonly float[] Slides = [0, -.5f, .5f, -1, 1, -.75f, .75f, -.25f, .25f];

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

    /// <summary>The tail of the caption always points at the target, and never at the hand.</summary>
    public bool IsTargetSpeaking { get; init; }

    /// <summary>For a gesture that begins at a given point.</summary>
    public Choice ForPoint(Vector2 tip, Vector2 captionSize) => Best(Sides.Select(side => HandAt(side, HandPose.Steep, tip)), captionSize);

    /// <summary>The fingertip lies on the button, where a click reaches it, with the ring around it.</summary>
    public Choice ForButton(Area button, Func<Vector2, bool> isReached, Vector2 captionSize)
    {
        const float ring = TouchGuide.CircleSize / 2;
        var half = button.Size / 2;
        var rim = half - Vector2.Min(half * InsetOfSmall, new(ring));
        var firstX = button.Width > 2 * button.Height ? .85f : .4f;
        var isCard = MathF.Min(button.Width, button.Height) > LargestButton;
        Vector2[] offsets = [new(firstX, 1), new(1, .4f), new(1, 0), new(1, -.5f), new(.4f, -1)];
        HandPose[] poses = isCard ? [HandPose.Steep] : [HandPose.Steep, HandPose.Flat];
        var onCard = isCard ? Array.ConvertAll(CardOffsets, TipAt) : [];
        var hands = from side in Sides
                    from tip in isCard ? onCard : offsets.Select(offset => TipAt(side * offset))
                    from pose in poses
                    select HandAt(side, pose, tip);
        return Best(hands, captionSize);

        Vector2 TipAt(Vector2 offset) => Outermost(button.Middle, offset * rim, isReached);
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

    /// <summary>How far from the middle of a subject a tail may start and still point at it.</summary>
    private static float AimOf(float extent) => MathF.Max(extent * LeastAim, extent / 2 - AimMargin) + GuideBubble.MostLean;

    private Choice Best(IEnumerable<Hand> hands, Vector2 captionSize)
    {
        var subject = Title ?? target;
        Caption[] atTarget = CaptionTop is { } top
            ? [new(Area.Around(new(0, top - captionSize.Y / 2), captionSize), null, Cost: 0)]
            : [.. Captions(subject, subject, captionSize, rank: 0)];
        var (best, least) = (default(Choice), float.PositiveInfinity);
        foreach (var hand in hands.OrderBy(static hand => hand.Cost).Take(MostHands))
        {
            // No caption makes up for a worse hand.
            if (hand.Cost >= least)
                break;
            foreach (var caption in CaptionTop == null ? atTarget.Concat(CaptionsAround(hand, subject, captionSize)) : atTarget)
            {
                var cost = hand.Cost + caption.Cost + Overlap(caption.Box, hand.Area) * CollisionCost;
                if (cost < least)
                    (best, least) = (new(hand.Side, hand.Pose, hand.Tip, caption.Box.Middle, caption.Subject), cost);
            }
        }
        return best;
    }

    private Hand HandAt(Vector2 side, HandPose pose, Vector2 tip)
    {
        var (paw, arm) = (Part(pose.Paw), Part(pose.Arm));
        var all = paw.Union(arm);
        var hidden = Hidden(Area.Around(tip, new(TouchGuide.CircleSize))) + pose.Parts.Select(Part)
            .Sum(part => Hidden(part) + Overlap(part, target) * TargetCost + OverlapWithForbidden(part));
        var cutOff = CutOff(all) * (ReachesIn(all, side) ? CutOffHandCost : CutOffCost) + CutOff(paw) * CutOffPawCost;
        return new(side, pose, tip, arm, all.Union(Area.Around(tip, new(Gaps.M))), (cutOff + hidden) * HandCost + Awkwardness(side, pose) * OrderCost);

        Area Part(Area part) => Area.Around(tip + side * part.Middle, part.Size);
    }

    /// <summary>A right hand that comes from below looks most natural.</summary>
    private static int Awkwardness(Vector2 side, HandPose pose) =>
        (side.X < 0 ? 4 : 0) + (side.Y > 0 ? 40 : 0) + (pose == HandPose.Steep ? 0 : 60);

    private bool ReachesIn(Area palm, Vector2 side) =>
        (side.Y < 0 || palm.Top <= screen.Top) && Overlap(palm, screen) >= Extent(palm) * LeastHandInSight;

    private float CutOff(Area area) => Extent(area) - Overlap(area, screen);

    /// <summary>The cost of what an area would hide. It is asked thousands of times for a layout.</summary>
    private float Hidden(Area area)
    {
        var cost = 0f;
        for (var i = 0; i < keepClear.Count; i++)
        {
            if (area.Overlaps(keepClear[i]))
                cost += Overlap(area, keepClear[i]) * CostOf(keepClear[i]);
        }
        for (var i = 0; i < Pictures.Count; i++)
            cost += Overlap(area, Pictures[i]) * PictureCost;
        return cost;
    }

    private float OverlapWithForbidden(Area area)
    {
        var sum = 0f;
        for (var i = 0; i < Forbidden.Count; i++)
            sum += Overlap(area, Forbidden[i]);
        return sum;
    }

    /// <summary>Whether the tail points past the subject: it leaves a side in its middle, and the others neither near a corner nor at the head.</summary>
    private bool IsAstray(Area box, Area subject)
    {
        if (box.Right <= subject.Left || box.Left >= subject.Right)
            return MathF.Abs(box.Middle.Y - subject.Middle.Y) > AimOf(subject.Height);
        return MathF.Abs(TailRoot(box, subject) - subject.Middle.X) > AimOf(subject.Width);
    }

    /// <summary>Where the tail leaves the upper or lower side of a caption.</summary>
    private float TailRoot(Area box, Area subject)
    {
        var right = box.Right - GuideBubble.TailMargin;
        var left = MathF.Min(box.Left + MarginOn(isBelow: box.Top <= subject.Bottom), right);
        return Math.Clamp(subject.Middle.X, left, right);
    }

    /// <summary>What the tail covers between a subject and a caption above it.</summary>
    private Area TailBelow(Area box, Area subject) =>
        Area.Around(new(TailRoot(box, subject), (box.Bottom + subject.Top) / 2), new(GuideBubble.TailWidth, MathF.Max(box.Bottom - subject.Top, 0)));

    private float MarginOn(bool isBelow) => HasHost && isBelow ? GuideBubble.TailMarginAtFace : GuideBubble.TailMargin;

    /// <summary>Texts are lower than anything that can be touched.</summary>
    private float CostOf(Area other)
    {
        if (other.Height >= Gaps.Touch)
            return ButtonCost;
        return target.Contains(other.Middle) ? OwnTextCost : TextCost;
    }

    /// <summary>How far from the middle of the screen a caption may lie.</summary>
    private Vector2 RoomFor(Vector2 size) => Vector2.Max((screen.Size - size) / 2 - new Vector2(Gaps.M), Vector2.Zero);

    /// <summary>Where there is no room beside the subject. They point at the hand, or from behind it at the subject.</summary>
    private IEnumerable<Caption> CaptionsAround(Hand hand, Area subject, Vector2 size)
    {
        var behind = Captions(subject, hand.Area.Union(subject), size, RankOfCaptionBehindHand);
        return IsTargetSpeaking ? behind : behind.Concat(Captions(hand.Arm, hand.Arm, size, RankOfCaptionAtHand));
    }

    /// <summary>On each side of an obstacle that contains the subject, first centred and then moved along that side.</summary>
    private IEnumerable<Caption> Captions(Area subject, Area obstacle, Vector2 size, int rank)
    {
        var (aim, raise) = (AimOf(subject.Width) - 1, AimOf(subject.Height) - 1);
        var room = RoomFor(size);
        foreach (var slide in Slides)
        {
            yield return At(subject.Middle.X + SlideOf(slide, isBelow: false), obstacle.Top + CaptionGap + size.Y / 2);
            yield return At(subject.Middle.X + SlideOf(slide, isBelow: true), obstacle.Bottom - CaptionGap - size.Y / 2);
            if (obstacle != subject)
                continue;
            yield return At(subject.Left - CaptionGap - size.X / 2, subject.Middle.Y + slide * raise);
            yield return At(subject.Right + CaptionGap + size.X / 2, subject.Middle.Y + slide * raise);
        }

        float SlideOf(float share, bool isBelow) =>
            share * (MathF.Max(size.X / 2 - (share > 0 ? MarginOn(isBelow) : GuideBubble.TailMargin), 0) + aim);

        Caption At(float x, float y)
        {
            var box = AboveNeighbours(Area.Around(Vector2.Clamp(new(x, y), -room, room), size), subject);
            var collision = Overlap(box, target.Grow(CaptionGap - 2)) + Overlap(box, subject.Grow(CaptionGap - 2))
                + OverlapWithForbidden(box);
            var withMargin = box.Grow(Gaps.M);
            var hidden = Hidden(withMargin) + Hidden(TailBelow(box, subject));
            return new(box, subject, CutOff(withMargin) * CutOffCost + hidden + (IsAstray(box, subject) ? StrayTailCost : 0)
                + collision * CollisionCost + rank++ * OrderCost);
        }
    }

    private Area AboveNeighbours(Area box, Area subject)
    {
        if (box.Bottom < subject.Top)
            return box;
        var rise = 0f;
        for (var i = 0; i < keepClear.Count; i++)
        {
            var other = keepClear[i];
            if (other.Overlaps(box) && other.Top + Gaps.S - box.Bottom is < MostRise and var needed)
                rise = MathF.Max(rise, needed);
        }
        return Area.Around(box.Middle + new Vector2(0, rise), box.Size);
    }

    /// <summary>The subject is what the tail of the caption points at: the target, or the hand where there is no room.</summary>
    public readonly record struct Choice(Vector2 HandSide, HandPose Hand, Vector2 Tip, Vector2 Caption, Area? Subject);

    private readonly record struct Hand(Vector2 Side, HandPose Pose, Vector2 Tip, Area Arm, Area Area, float Cost);

    private readonly record struct Caption(Area Box, Area? Subject, float Cost);
}
