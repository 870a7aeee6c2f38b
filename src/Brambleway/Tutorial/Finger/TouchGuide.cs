/*
 * Animates a touch, a hold, a drag or a row of touches as a tween sequence on three nested
 * elements: Guide carries the place, Tip the way of a drag, and Circle the opacity and scale. The
 * public play methods pick their times from KeyFrames and open a sequence through Begin, which
 * first stops the play before. Touch, Move, Pulse and Release then add their parts to it. They
 * read the pause and the alpha while they build, so the colour and the key frames have to be set
 * before a play.
 */
using System.Numerics;
using Art;
using Brambleway;
using Engine;
using SkiaSharp;
using Vesk.Animation;
using Vesk.Util;
using Gesture = Vesk.Tutorial.GuideKeyFrames.Gesture;
using Part = Vesk.Tutorial.GuideKeyFrames.Part;

namespace Vesk.Tutorial;

/// <summary>
/// A circle that shows where and how to touch. Each play replaces the one before; with a repeat interval it loops, and
/// pauses that long before each cycle.
/// </summary>
public class TouchGuide : Component
{
    /// <summary>The ring around the touched point.</summary>
    public const float CircleSize = 84;

    private const float PulseDepth = .1f;

    [Inject] private readonly AnimationPreset.Settings animationPreset = null!;

    private readonly Follower follower = new();
    private readonly DragArrow path = new();
    private Sequence? touchSeq;
    /// <summary>
    /// Added to every position in the timeline, so that the empty stretch comes first in each
    /// cycle: with a pause of .3, a touch at .1 begins at .4. Begin sets it before any part is
    /// added.
    /// </summary>
    private float pause;
    private float alpha = 1;

    public GuideKeyFrames KeyFrames { get; set; } = new();

    /// <summary>Whether an arrow shows the way of a drag.</summary>
    public bool HasArrow { get; init; } = true;

    public bool IsShowing => Guide.IsActive;

    /// <summary>Between a touch and its release.</summary>
    public bool IsPressing { get; private set; }

    public Element Circle { get; } = new Drawing("Circle", CircleSize, CircleSize, PaintCircle);

    /// <summary>Stays at the start of a drag, while the tip moves.</summary>
    protected Element Guide { get; } = new("Guide") { Width = 0, Height = 0, IsTouchable = false };

    /// <summary>The touched point.</summary>
    protected Element Tip { get; } = new("Tip") { Width = 0, Height = 0 };

    /// <summary>
    /// The circle is tinted with the opaque colour, and the alpha becomes the opacity that a touch
    /// fades to. Otherwise the fades, which set the opacity themselves, would lose it.
    /// </summary>
    public TouchGuide SetColor(SKColor color)
    {
        Circle.Tint = color.WithAlpha(255);
        alpha = color.Alpha / 255f;
        return this;
    }

    public void SetGuidePosition(Vector2 worldPos) => Guide.WorldPosition = worldPos;

    public Sequence PlayTouchGuide(GuidePlace place, float? repeatInterval = null) => Play(place, null, KeyFrames.Touch, 0, repeatInterval);

    public Sequence PlayTouchAndHoldGuide(GuidePlace place, float? repeatInterval = null) =>
        Play(place, null, KeyFrames.TouchAndHold, KeyFrames.TouchAndHoldHoldFadeDuration, repeatInterval);

    public Sequence PlayDragGuide(GuidePlace from, GuidePlace to, float? repeatInterval = null) =>
        Play(from, to, KeyFrames.Drag, 0, repeatInterval);

    /// <summary>
    /// Needs at least one point. The first one places the guide, and an empty list throws before
    /// the current play is stopped.
    /// </summary>
    public Sequence PlayTouchGuideInARow(IReadOnlyList<Vector2> worldPoses, float? repeatInterval = null)
    {
        var timeline = Begin(GuidePlace.World(worldPoses[0]), repeatInterval);
        var (first, duration) = KeyFrames.InARowTouch;
        foreach (var (i, point) in worldPoses.Index())
        {
            // A touch takes three durations: fading in, staying, fading out. With a first of .1, a
            // duration of .15 and an interval of .2, the first circle fades out from .4 to .55,
            // and the second begins at .75.
            var at = first + i * (3 * duration + KeyFrames.InARowTouchInterval);
            timeline.CallAt(pause + at, () =>
            {
                Tip.WorldPosition = point;
                Circle.Opacity = 0;
                Circle.Scale = Vector2.Zero;
            });
            Touch(timeline, new(at, duration));
            Release(timeline, new(at + 2 * duration, duration));
        }
        return timeline;
    }

    /// <summary>
    /// Also runs at the start of each play, so an override has to leave the guide ready to be shown
    /// again. It takes the guide back from a target that it was a child of, and reports a release
    /// even if the sequence is cut off in the middle of a touch.
    /// </summary>
    public virtual void StopGuide()
    {
        touchSeq?.Stop();
        follower.Target = null;
        follower.Delta = default;
        Guide.MoveTo(Object);
        Guide.AnchoredPosition = default;
        Guide.Rotation = 0;
        Guide.Scale = Vector2.One;
        Guide.Active = false;
        Tip.AnchoredPosition = default;
        Circle.Scale = Vector2.Zero;
        Circle.Opacity = 0;
        path.Active = false;
        SetPressing(false);
    }

    protected virtual void SetPressing(bool isPressing) => IsPressing = isPressing;

    protected override void Created()
    {
        Tip.Add(Circle);
        Guide.Add(path);
        Guide.Add(Tip);
        Guide.Add(follower);
        Guide.Active = false;
        Object.Add(Guide);
    }

    private static void PaintCircle(Pen pen, SKRect box)
    {
        // The inset keeps the thick line within the box: a box of 84 gives a radius of 36.
        using var ring = Paths.Oval(box.MidX, box.MidY, box.Width / 2 - 6, box.Height / 2 - 6);
        pen.Fill(ring, SKColors.White.Opacity(.1f));
        pen.Line(ring, SKColors.White.Opacity(.9f), 6);
    }

    private Sequence Play(GuidePlace place, GuidePlace? to, Gesture gesture, float pulseSeconds, float? repeatInterval)
    {
        var timeline = Begin(place, repeatInterval);
        Touch(timeline, gesture.Touch);
        // The end is converted only now, because it is relative to the guide, which Begin has just
        // placed.
        if (to is { } end)
            Move(timeline, gesture.Middle, Guide.FromWorld(end.InWorld));
        if (pulseSeconds > 0)
            Pulse(timeline, gesture, pulseSeconds);
        Release(timeline, gesture.Release);
        return timeline;
    }

    private Sequence Begin(GuidePlace place, float? repeatInterval)
    {
        StopGuide();
        Guide.Active = true;
        SetGuidePosition(place.InWorld);
        // As a child, the guide moves along with its target by itself. Otherwise the follower gets
        // the target and the offset.
        if (place is { Target: { } parent, BeChild: true })
        {
            Guide.MoveTo(parent, keepWorldPlace: true);
        }
        else
        {
            follower.Target = place.Target;
            follower.Delta = place.Point;
        }
        pause = repeatInterval ?? 0;
        touchSeq = Stage.Tweens.Sequence(this);
        // No interval plays once, while an interval of 0 loops without a pause.
        touchSeq.Loop(repeatInterval == null ? 1 : -1);
        return touchSeq;
    }

    private void Touch(Sequence timeline, Part touch) => timeline
        .CallAt(pause + touch.SeqPos, () => SetPressing(true))
        .Insert(pause + touch.SeqPos, Circle.FadeTo(alpha, touch.Duration))
        .Join(Circle.ScaleTo(1, touch.Duration));

    private void Move(Sequence timeline, Part move, Vector2 way)
    {
        if (HasArrow)
            path.Show(way);
        timeline.Insert(pause + move.SeqPos, Tip.AnchoredTo(way, move.Duration));
    }

    private void Release(Sequence timeline, Part release) => timeline
        .CallAt(pause + release.SeqPos, () => SetPressing(false))
        .Insert(pause + release.SeqPos, Circle.FadeTo(0, release.Duration));

    private void Pulse(Sequence timeline, Gesture gesture, float seconds)
    {
        var gap = gesture.Release.SeqPos - gesture.Middle.End;
        // Only whole pulses fit in, spread evenly over the gap, so they don't overlap. A gap of
        // 1.75 with pulses of .5 gives three, about .58 apart. In a gap shorter than one pulse the
        // count is 0, and the loop never divides by it.
        var count = (int)(gap / seconds);
        for (var i = 0; i < count; i++)
            timeline.Insert(pause + gesture.Middle.End + i * gap / count, Circle.FadeTo(alpha - PulseDepth, seconds).By(animationPreset.InvertedU));
    }
}
