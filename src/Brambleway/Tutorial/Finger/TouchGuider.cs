/*
 * Picks the hint for the current step, and drives the spotlight, the finger and its caption from
 * it. Every few frames Look compares the wanted hint with the one showing, hides the old one, and
 * calls Show once the new target rests. In between, Follow moves the anchor, which carries the
 * finger, and the lit area along with the target in each frame. Areas and points from hints are in
 * world space, and are converted to the spotlight's space for layout, and back for the finger.
 */
using System.Numerics;
using Engine;
using SkiaSharp;
using Vesk.Animation;
using Vesk.Tutorial;
using DesType = Vesk.Tutorial.TwoFrameFingerRotateDesGoTouchGuide.DesType;
using Gesture = Brambleway.Hint.Gesture;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway;

/// <summary>
/// Shows the guiding finger for the current tutorial step. It polls for the target, so that it also guides back a player who has
/// scrolled, swiped or folded the target away.
/// </summary>
public sealed class TouchGuider(Spotlight spotlight) : Component
{
    private const float RepeatInterval = .3f;
    private const int FramesBetweenLooks = 4;

    /// <summary>Longer than a menu takes to slide in, from the beginning of a step.</summary>
    private const double SecondsToDetour = .5;

    /// <summary>Design units from the middle part of an animal, which a click always reaches, to its outline.</summary>
    private const float ParkMargin = 46;

    /// <summary>From the same part to the top of the balloon over its head.</summary>
    private const float WishHeight = 190;

    /// <summary>World units.</summary>
    private const float SwipeLength = 2;
    private const float ScrollLength = 2.7f;

    private static readonly SKColor NormalColor = SKColors.White;
    private static readonly SKColor NormalOnBG = Theme.Sunny;
    private static readonly Vector2[] SprinklePoints = [new(0, 0), new(-.4f, .2f), new(.2f, -.35f), new(.2f, .5f), new(-.5f, -.2f)];
    /// <summary>
    /// Static fields are initialized from top to bottom, so this has to stay below the points it
    /// picks from.
    /// </summary>
    private static readonly Vector2[] DogSnackPoints = [SprinklePoints[0], SprinklePoints[1], SprinklePoints[3]];

    [Inject] private readonly TwoFrameFingerRotateDesGoTouchGuide touchGuide = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly TutorialManager.ChangeSubject changeSubject = null!;
    [Inject] private readonly ScreenHints screenHints = null!;
    [Inject] private readonly KitchenHints kitchenHints = null!;
    [Inject] private readonly ScreenContents contents = null!;
    [Inject] private readonly CloudTransition clouds = null!;
    [Inject("UICamera")] private readonly Camera uiCamera = null!;
    [Inject("MainCamera")] private readonly Camera mainCamera = null!;

    /// <summary>Carries the guide. As the target's own child it would be clipped by lists and covered by its neighbours.</summary>
    private readonly Element anchor = new("Anchor") { Width = 0, Height = 0 };
    private readonly DottedPath path = new();
    private bool pointsAtFeatureGuide;
    private Hint? showing;
    private Vector2 lastPoint;
    /// <summary>
    /// The sizes that the shown layout was made for. When the window or the caption changes its
    /// size, Look hides the hint and lays it out anew.
    /// </summary>
    private (Vector2 Screen, Vector2 Caption) laidOutFor;
    private int frames;
    private double stepBegin;

    /// <summary>
    /// Compares steps by their order in the enum, both ends included, so a step that is inserted or
    /// moved there may change which hints it gets.
    /// </summary>
    private IHints Hints => tutorialManager.CurrentTutorial is >= Step.DragToConeStand and <= Step.DragIceCreamToPaw ? kitchenHints : screenHints;

    /// <summary>The guide's button shows a helper of its own.</summary>
    private bool IsTargetSpeaking => tutorialManager.CurrentTutorial == Step.None;

    private bool HasHost => !IsTargetSpeaking && !contents.IsPartTimerInSight();

    private (Vector2 Screen, Vector2 Caption) Sizes => (spotlight.Size, touchGuide.DescriptionSize);

    /// <summary>A tutorial's own finger comes first.</summary>
    public void PlayTouchGuideRepeatToFeatureGuideButton() => pointsAtFeatureGuide = true;

    /// <summary>Does not stop a finger that a tutorial is showing.</summary>
    public void StopGuide()
    {
        pointsAtFeatureGuide = false;
        if (!tutorialManager.IsInTutorialProgress())
            Hide();
    }

    protected override void Created()
    {
        Object.Add(anchor);
        anchor.Add(path);

        // Has the runtime compile the layout's queries behind the splash, and not in the frame of the first hint.
        new GuideLayout(default, default, [default]).ForButton(default, static _ => true, Vector2.One);
        // The circle of a hold appears from .1 to .35 and goes from 3.85 to 4.15. A hold moves
        // nowhere, so its middle part, .6 to 2.1, only sets where the pulses begin; they fill the
        // time up to the release.
        touchGuide.KeyFrames = new()
        {
            TouchAndHold = new(new(.1f, .25f), new(.6f, 1.5f), new(3.85f, .3f)),
            InARowTouch = new(.1f, .15f),
        };
        // Hides the old hint at once, since the next look may be some frames away, and restarts
        // the wait for detours.
        Own(changeSubject.Stream.Subscribe(_ =>
        {
            stepBegin = Stage.Clocks.Real.Seconds;
            Hide();
        }));
    }

    protected override void LateUpdated(float seconds)
    {
        var before = showing;
        if (++frames % FramesBetweenLooks == 0)
            Look();
        if (showing is { } hint)
            Follow(hint);

        // Laying out a new hint takes as long as painting its light, so that waits for the next frame.
        if (showing == null || showing == before)
            spotlight.Advance(1f / Clocks.FramesPerSecond);
    }

    private static bool IsOnBackground(Step step) =>
        step is Step.ClickBackWorld or (>= Step.ClickMakeFurballButton and <= Step.ClickGoldieCostume);

    private static DesType DescriptionOf(Gesture kind) => kind switch
    {
        Gesture.ScrollUp or Gesture.ScrollDown => DesType.None,
        Gesture.SwipeLeft => DesType.SwipeLeft,
        Gesture.SwipeRight => DesType.SwipeRight,
        Gesture.Hold => DesType.TouchAndHold,
        _ => DesType.Touch,
    };

    /// <summary>
    /// In world units with y upwards, as the finger moves: scrolling up moves it up. Only drags may
    /// be passed, because all other kinds would end up as a scroll down.
    /// </summary>
    private static Vector2 WayOf(Gesture drag) => drag switch
    {
        Gesture.SwipeLeft => new(-SwipeLength, 0),
        Gesture.SwipeRight => new(SwipeLength, 0),
        Gesture.ScrollUp => new(0, ScrollLength),
        _ => new(0, -ScrollLength),
    };

    /// <summary>Nothing while clouds hide the target.</summary>
    private Hint? Wanted() => clouds.IsInSight ? null : tutorialManager.CurrentTutorial switch
    {
        Step.None => pointsAtFeatureGuide ? screenHints.GuideButton() : null,
        var step => Hints.For(step),
    };

    /// <summary>A new gesture begins once its target has stopped sliding in.</summary>
    private void Look()
    {
        var wanted = Wanted();
        // A shown hint stays as long as it is wanted and its sizes hold. While a hint waits to be
        // shown, showing is null and differs from the wanted one, so each look comes past here and
        // tries again.
        if (wanted == showing && (showing == null || laidOutFor == Sizes))
            return;
        Hide();
        if (wanted is not { } hint || (hint.IsDetour && Stage.Clocks.Real.Seconds - stepBegin < SecondsToDetour))
            return;
        var point = hint.PointFor(uiCamera, mainCamera);
        // Compares with the point of an earlier look. A target that slides by .1 between two looks
        // is only remembered, and is shown by the first look that finds it less than .03 from
        // where it was.
        if (Vector2.Distance(point, lastPoint) < .03f)
            Show(hint);
        lastPoint = point;
    }

    private void Hide()
    {
        showing = null;
        spotlight.HasShade = false;
        spotlight.HasEdge = false;
        path.Active = false;
        touchGuide.StopGuide();
    }

    private void Follow(Hint hint)
    {
        var area = hint.AreaFor(uiCamera, mainCamera);
        // Has to be measured before the anchor moves. The lit area is shifted by the same way and
        // not centred on the target, because its middle may lie elsewhere, as with the space for a
        // balloon.
        var moved = spotlight.FromWorld(area.Middle) - spotlight.FromWorld(anchor.WorldPosition);
        anchor.WorldPosition = area.Middle;
        spotlight.Target = Area.Around(spotlight.Target.Middle + moved, spotlight.Target.Size);
    }

    /// <summary>
    /// The order matters: the anchor is placed before Play, which measures the finger's offset from
    /// it, and the light is set before LayOut, which reads the spotlight's target. The hand, the
    /// words and the caption's place come after Play, since each play begins by stopping the guide.
    /// </summary>
    private void Show(Hint hint)
    {
        var area = OnScreen(hint.AreaFor(uiCamera, mainCamera));
        showing = hint;
        anchor.MoveTo(hint.IsBehindMenus ? hint.Target.Parent! : Object);
        anchor.WorldPosition = InWorld(area.Middle);
        var target = Hints.TargetOf(hint);
        Light(hint, target, area);
        var choice = LayOut(hint, target, area);
        touchGuide.SetColor(IsOnBackground(tutorialManager.CurrentTutorial) ? NormalOnBG : NormalColor);
        Play(hint.Kind, InWorld(choice.Tip)).InRealTime();
        touchGuide.PlaceHand(choice.HandSide, choice.Hand);
        Describe(hint);
        touchGuide.PlaceDescription(
            choice.Caption - choice.Tip, choice.Subject is { } subject ? Area.Around(subject.Middle - choice.Tip, subject.Size) : null);
        if (target.Start is { } start)
            path.Show(spotlight.FromWorld(start) - area.Middle);
        laidOutFor = Sizes;
    }

    private void Describe(Hint hint) =>
        touchGuide.Describe(
            DescriptionOf(hint.Kind),
            hint.Words,
            GuideRemarks.Of(tutorialManager.CurrentTutorial),
            HasHost ? GuideRemarks.MoodOf(tutorialManager.CurrentTutorial) : null);

    /// <summary>
    /// A drag gets neither shade nor line, but its area is still set, because the layout works
    /// around it.
    /// </summary>
    private void Light(Hint hint, GuideTarget target, Area area)
    {
        spotlight.Target = LitArea(hint, target.Frame, area);
        spotlight.HasShade = !hint.IsUnshaded && !hint.IsDrag;
        spotlight.HasEdge = !hint.IsUnlined && !hint.IsDrag;
        spotlight.Show(target.Shapes, target.LitWith, target.Covers, hint.Target.Layer == Layer.World ? mainCamera : uiCamera);
    }

    private Area LitArea(Hint hint, Area? frame, Area area)
    {
        if (hint.IsDrag)
            return PathOf(hint.Kind, area.Middle);
        // The top is counted from the part itself and replaces the grown one, so the light reaches
        // 190 above it, not 236.
        if (hint.Target.Layer == Layer.World)
            return area.Grow(ParkMargin) with { Top = area.Top + WishHeight };
        return frame is { } around ? area.Union(OnScreen(around)) : area;
    }

    private GuideLayout.Choice LayOut(Hint hint, GuideTarget target, Area area)
    {
        // The words come first, because the layout below reads the size of the description.
        Describe(hint);
        // With y upwards, adding the banner's height lifts the bottom of the room above it.
        var room = spotlight.Area with { Bottom = spotlight.Area.Bottom + target.BannerHeight };
        var layout = new GuideLayout(room, spotlight.Target, [.. contents.KeepClear(hint.Target).Concat(target.KeepClear).Select(OnScreen)])
        {
            CaptionTop = target.CaptionTop is { } top ? (top > 0 ? room.Top : room.Bottom) - top : null,
            Forbidden = [.. target.Forbidden.Select(OnScreen)],
            Pictures = [.. contents.PicturesAround(hint.Target).Select(OnScreen)],
            HasHost = HasHost,
            IsTargetSpeaking = IsTargetSpeaking,
            Title = target.Title is { } title ? OnScreen(title) : null,
        };
        var button = target.Icon is { } icon ? OnScreen(icon) : area;
        // What a touch in the middle of the target would hit. A tip is accepted only where it hits
        // the same. For an animal, a point 1.3 times as far from the middle has to hit it too: for
        // a tip 100 away, the one at 130.
        var met = HitAt(area.Middle);
        return hint.Kind is Gesture.Touch or Gesture.Hold
            ? layout.ForButton(
                hint.Target.Layer == Layer.World ? area.Grow(ParkMargin / 2) : button,
                IsReached,
                touchGuide.DescriptionSize)
            : layout.ForPoint(area.Middle, touchGuide.DescriptionSize);

        // An animal moves: its outline may soon be elsewhere.
        bool IsReached(Vector2 tip) => IsMet(tip) && (hint.Target.Layer != Layer.World || IsMet(Vector2.Lerp(area.Middle, tip, 1.3f)));

        bool IsMet(Vector2 point) => HitAt(point) == met;
    }

    private HitArea? HitAt(Vector2 point) => Stage.Input.AreaAt(uiCamera.WorldToWindow(InWorld(point)));

    private Vector2 InWorld(Vector2 point) => Vector2.Transform(point, spotlight.ToWorld);

    /// <summary>
    /// Sizes are divided by the horizontal scale alone, which relies on a space that is not rotated
    /// and scales both axes alike. At a scale of .01, a width of 2 becomes 200.
    /// </summary>
    private Area OnScreen(Area world) => Area.Around(spotlight.FromWorld(world.Middle), world.Size / spotlight.ToWorld.M11);

    private Area PathOf(Gesture drag, Vector2 start)
    {
        // At a scale of .01, a swipe to the left is 200 long, so the area's middle lies 100 to the
        // left of the start. The part added to its size leaves room for the arrow's thickness,
        // also across the way, where the length is 0.
        var way = WayOf(drag) / spotlight.ToWorld.M11;
        return Area.Around(start + way / 2, Vector2.Abs(way) + new Vector2(DragArrow.Thickness * .8f));
    }

    private Sequence Play(Gesture kind, Vector2 point)
    {
        // The offset is taken from the anchor, so the finger keeps its distance as Follow moves
        // it. Rows of touches go to world points instead.
        var place = GuidePlace.On(anchor, beChild: true, point - anchor.WorldPosition);
        return kind switch
        {
            Gesture.Touch => touchGuide.PlayTouchGuide(place, RepeatInterval),
            Gesture.Hold => touchGuide.PlayTouchAndHoldGuide(place, RepeatInterval),
            Gesture.FiveTouches => Touches(SprinklePoints),
            Gesture.ThreeTouches => Touches(DogSnackPoints),
            _ => touchGuide.PlayDragGuide(place, GuidePlace.World(point + WayOf(kind)), RepeatInterval),
        };

        Sequence Touches(Vector2[] offsets) => touchGuide.PlayTouchGuideInARow([.. offsets.Select(offset => point + offset)], RepeatInterval);
    }
}
