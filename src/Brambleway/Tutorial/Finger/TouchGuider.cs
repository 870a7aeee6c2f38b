using System.Numerics;
using Engine;
using SkiaSharp;
using Vesk.Tutorial;
using DesType = Vesk.Tutorial.TwoFrameFingerRotateDesGoTouchGuide.DesType;
using Gesture = Brambleway.Hint.Gesture;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway;

/// <summary>
/// Plays the finger on what the current tutorial step asks for. It asks again and again, so that the finger also leads
/// back a player who has scrolled, swiped or folded the target away.
/// </summary>
public sealed class TouchGuider : Component
{
    private const float RepeatInterval = .3f;
    private const int FramesBetweenLooks = 4;

    /// <summary>World units: over half of the screen, so that a slow copy of the gesture reaches the next station, too.</summary>
    private const float DragLength = 3.9f;

    private static readonly SKColor NormalColor = SKColors.White;
    private static readonly SKColor NormalOnBG = Theme.Free;
    private static readonly Vector2 BottomDesPos = new(40, -262);
    private static readonly Vector2 LeftDesPos = new(-290, 0);
    private static readonly Vector2 TopDesPos = new(0, 140);
    private static readonly Vector2[] SprinklePoints = [new(0, 0), new(-.4f, .2f), new(.2f, -.35f), new(.2f, .5f), new(-.5f, -.2f)];
    private static readonly Vector2[] DogSnackPoints = [SprinklePoints[0], SprinklePoints[1], SprinklePoints[3]];

    [Inject] private readonly TwoFrameFingerRotateDesGoTouchGuide touchGuide = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly TutorialManager.ChangeSubject changeSubject = null!;
    [Inject] private readonly ScreenHints screenHints = null!;
    [Inject] private readonly KitchenHints kitchenHints = null!;
    [Inject("UICamera")] private readonly Camera uiCamera = null!;
    [Inject("MainCamera")] private readonly Camera mainCamera = null!;

    /// <summary>Carries the guide. As the target's own child it would be clipped by lists and covered by its neighbours.</summary>
    private readonly Element anchor = new("Anchor") { Width = 0, Height = 0 };
    private bool pointsAtFeatureGuide;
    private Hint? showing;
    private Vector2 lastPoint;
    private int frames;

    /// <summary>A tutorial's own finger comes first.</summary>
    public void PlayTouchGuideRepeatToFeatureGuideButton() => pointsAtFeatureGuide = true;

    public void StopGuide()
    {
        pointsAtFeatureGuide = false;
        if (!tutorialManager.IsInTutorialProgress())
            Hide();
    }

    protected override void Created()
    {
        Object.Add(anchor);
        touchGuide.KeyFrames = new()
        {
            TouchAndHold = new(new(.1f, .25f), new(.6f, 1.5f), new(3.85f, .3f)),
            InARowTouch = new(.1f, .15f),
        };
        Own(changeSubject.Stream.Subscribe(_ => Hide()));
    }

    protected override void LateUpdated(float seconds)
    {
        if (++frames % FramesBetweenLooks == 0)
            Look();
        if (showing is { } hint)
            anchor.WorldPosition = hint.PointFor(uiCamera, mainCamera);
    }

    private Hint? Wanted() => tutorialManager.CurrentTutorial switch
    {
        Step.None => pointsAtFeatureGuide ? screenHints.FeatureGuide() : null,
        >= Step.DragToConeStand and <= Step.DragIceCreamToPaw and var step => kitchenHints.For(step),
        var step => screenHints.For(step),
    };

    /// <summary>A new gesture begins once its target has stopped sliding in.</summary>
    private void Look()
    {
        var wanted = Wanted();
        if (wanted == showing)
            return;
        Hide();
        if (wanted is not { } hint)
            return;
        var point = hint.PointFor(uiCamera, mainCamera);
        if (Vector2.Distance(point, lastPoint) < .03f)
            Show(hint, point);
        lastPoint = point;
    }

    private void Hide()
    {
        showing = null;
        touchGuide.StopGuide();
    }

    private void Show(Hint hint, Vector2 point)
    {
        (showing, anchor.WorldPosition) = (hint, point);
        touchGuide.SetColor(hint.Target.GetAbove<Vesk.UI.Window>() == null ? NormalColor : NormalOnBG);
        Play(hint.Kind, point).InRealTime();
        var isAtRightEdge = point.X > uiCamera.Sight.Right - 1;
        var (type, offset) = hint.Kind switch
        {
            Gesture.PlainTouch or Gesture.ScrollUp or Gesture.ScrollDown => (DesType.None, default),
            Gesture.SwipeLeft => (DesType.SwipeLeft, TopDesPos with { X = -300 }),
            Gesture.SwipeRight => (DesType.SwipeRight, TopDesPos with { X = 300 }),
            Gesture.Hold => (DesType.TouchAndHold, BottomDesPos),
            _ => (DesType.Touch, isAtRightEdge ? LeftDesPos : BottomDesPos),
        };
        touchGuide.Describe(type, offset);
    }

    private Sequence Play(Gesture kind, Vector2 point)
    {
        var place = GuidePlace.On(anchor, beChild: true);
        return kind switch
        {
            Gesture.Hold => touchGuide.PlayTouchAndHoldGuide(place, RepeatInterval),
            Gesture.SwipeLeft => Drag(-Vector2.UnitX),
            Gesture.SwipeRight => Drag(Vector2.UnitX),
            Gesture.ScrollUp => Drag(Vector2.UnitY * .7f),
            Gesture.ScrollDown => Drag(Vector2.UnitY * -.7f),
            Gesture.FiveTouches => Touches(SprinklePoints),
            Gesture.ThreeTouches => Touches(DogSnackPoints),
            _ => touchGuide.PlayTouchGuide(place, RepeatInterval),
        };

        Sequence Drag(Vector2 way) => touchGuide.PlayDragGuide(place, GuidePlace.World(point + way * DragLength), RepeatInterval);

        Sequence Touches(Vector2[] offsets) => touchGuide.PlayTouchGuideInARow([.. offsets.Select(offset => point + offset)], RepeatInterval);
    }
}
