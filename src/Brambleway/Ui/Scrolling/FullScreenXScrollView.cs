using Engine;
using Vesk.Event;

namespace Vesk.UI;

/// <summary>
/// A row of stations, scrolled by any drag that does not begin on the interface. A narrow window shows one of them, a wide one
/// as many as fit, side by side; one is in use. <see cref="XScrollView.Focus"/> is that one.
/// </summary>
public sealed class FullScreenXScrollView : XScrollView
{
    [Inject] private readonly Fingers fingers = null!;
    [Inject] private readonly FingerDownSubject fingerDownSubject = null!;
    [Inject] private readonly FingerUpSubject fingerUpSubject = null!;
    [Inject("UICamera")] private readonly Camera uiCamera = null!;

    private readonly R3.Subject<R3.Unit> fits = new();
    private int firstInView;
    private int inUse;

    public FullScreenXScrollView() => SwipeThreshold = .2f;

    /// <summary>How far apart the stations are in a narrow window. 0 leaves them where they are, and shows one at a time.</summary>
    public float Distance { get; init; }

    /// <summary>How near each other they may come in a wide window.</summary>
    public float LeastDistance { get; init; }

    /// <summary>How many stations the window shows.</summary>
    public int CountInView { get; private set; } = 1;

    public bool IsWide => CountInView > 1;

    /// <summary>How far apart the stations are in this window.</summary>
    public float Spacing => Things[1].Position.X;

    /// <summary>How far the station in use rests from the middle of the window.</summary>
    public float OffsetInView => IsWide ? (inUse - firstInView - (CountInView - 1) / 2f) * Spacing : 0;

    /// <summary>Published when <see cref="OffsetInView"/> may have changed.</summary>
    public R3.Observable<R3.Unit> OffsetChanged => Observable.Merge(SnapStartAsObservable.AsUnitObservable(), fits);

    /// <summary>Published after the stations were laid out for a resized window.</summary>
    public R3.Observable<R3.Unit> Fitted => fits;

    protected override IReadOnlyList<SceneObject> Things => Container.Children;

    protected override (float First, float Last) Ends => IsWide ? (RestFrom(0), RestFrom(Things.Count - CountInView)) : base.Ends;

    public override int GetNearestElementIndex() => IsWide ? inUse : base.GetNearestElementIndex();

    /// <summary>Whether the view rests where the station is seen whole.</summary>
    public bool IsInView(SceneObject station) => IsWide ? IsInView(station.SiblingIndex) : station == Focus;

    /// <summary>Whether there are stations out of view on the right, with 1, or on the left, with -1.</summary>
    public bool HasMore(int side)
    {
        var next = NeighbourOf(GetNearestElementIndex(), side);
        return next >= 0 && next < Things.Count;
    }

    /// <summary>
    /// Makes a station the one in use. The strip glides only if it or a second station, which is needed next, is out of view.
    /// </summary>
    public void Use(SceneObject station, SceneObject? next = null)
    {
        if (next != null && !IsInView(next))
            firstInView = next.SiblingIndex > firstInView ? next.SiblingIndex - CountInView + 1 : ViewOf(next.SiblingIndex);
        var from = Container.Position.X;
        GlideTo(station.SiblingIndex);
        if (IsWide && MathF.Abs(from - RestFrom(firstInView)) < .01f)
            StopMoving();
    }

    /// <summary>The finger that has begun to drag the strip moves something else.</summary>
    public void GiveUpDrag()
    {
        StopMoving();
        Container.Position = Container.Position with { X = BringIntoView(GetNearestElementIndex()) };
    }

    protected override void Created()
    {
        base.Created();
        LayOut();
        Own(Stage.View.Resized.Subscribe(_ => FitWindow()));
        Own(fingerDownSubject.Stream.Subscribe(touch => Begin(touch.Finger)));
        Own(fingerUpSubject.Stream.Subscribe(_ => EndDrag()));
        Own(fingers.Held.Subscribe(Follow));
    }

    protected override float BringIntoView(int index)
    {
        inUse = index;
        if (!IsWide)
            return base.BringIntoView(index);
        if (!IsInView(index))
            firstInView = ViewOf(index);
        return RestFrom(firstInView);
    }

    /// <summary>A wide window goes on to the first station that is out of view.</summary>
    protected override int NeighbourOf(int index, int step)
    {
        if (!IsWide)
            return base.NeighbourOf(index, step);
        return step > 0 ? firstInView + CountInView : firstInView - 1;
    }

    private bool IsInView(int index) => index >= firstInView && index < firstInView + CountInView;

    /// <summary>The first station of the view that shows the given one: at the beginning, in the middle or at the end of the strip.</summary>
    private int ViewOf(int index) => (Things.Count - CountInView) * (1 + Math.Sign(index - Things.Count / 2)) / 2;

    private float RestFrom(int first) => -(first + (CountInView - 1) / 2f) * Spacing;

    private void FitWindow()
    {
        if (Distance == 0)
            return;
        var station = GetNearestElementIndex();
        var count = CountInView;
        StopMoving();
        LayOut();
        if (CountInView != count)
            firstInView = ViewOf(station);
        Container.Position = Container.Position with { X = BringIntoView(station) };
        fits.OnNext(R3.Unit.Default);
    }

    private void LayOut()
    {
        if (Distance == 0)
            return;
        var width = uiCamera.WindowSight.Width / Object.ToWorld.M11;
        CountInView = Math.Clamp((int)(width / LeastDistance), 1, Things.Count);
        var distance = IsWide ? width / CountInView : MathF.Max(width, Distance);
        for (var i = 0; i < Things.Count; i++)
            Things[i].Position = Things[i].Position with { X = i * distance };
    }

    private void Begin(Finger finger)
    {
        if (IsEnabled && !finger.IsOverInterface)
            BeginDrag();
    }

    private void Follow(Finger finger)
    {
        if (IsDragged && finger == fingers.Down[0])
            Drag(uiCamera.WindowToWorld(finger.Position) - uiCamera.WindowToWorld(finger.Previous));
    }
}
