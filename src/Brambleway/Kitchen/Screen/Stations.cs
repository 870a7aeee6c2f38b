using System.Numerics;
using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>
/// Knows which station of the kitchen is in use, and switches to another for a click or for the next step of an order. Swipes are handled by
/// the scroll view.
/// </summary>
public sealed class Stations(SceneObject strip, HitArea ground) : Component
{
    /// <summary>The glide itself, and the time in which the player sees what has moved.</summary>
    private const float SecondsToAimAnew = .8f;

    [Inject] private readonly FullScreenXScrollView scrollView = null!;
    [Inject("UICamera")] private readonly Camera uiCamera = null!;
    [Inject] private readonly Kitchen.ScrollViewSnapStartSubject snapStartSubject = null!;
    [Inject] private readonly Kitchen.ScrollViewSnapCompleteSubject snapCompleteSubject = null!;

    /// <summary>What <see cref="BringIntoView"/> has to do as soon as the strip is free.</summary>
    private (Station Needed, Station InUse)? request;

    private Station lastReached;
    private bool isArrivalDue;

    /// <summary>The one nearest to the middle in a phone's window, and the one used last in a wide window.</summary>
    public Station InUse => StationOf(scrollView.Focus!);

    /// <summary>Since the strip last began to glide by itself.</summary>
    public float SecondsSinceGoingOn { get; private set; } = float.PositiveInfinity;

    /// <summary>Whether the strip has just glided by itself, so that a click was aimed at what stood there before.</summary>
    public bool HasMovedUnderPointer => SecondsSinceGoingOn < SecondsToAimAnew;

    public SceneObject ObjectOf(Station station) => strip.Children[(int)station];

    /// <summary>A phone's window shows only the station in use.</summary>
    public bool IsInView(Station station) => scrollView.IsInView(ObjectOf(station));

    /// <summary>Whether the station is in use and the strip has come to it. The strip may be gliding again, as after a short drag.</summary>
    public bool HasReached(Station station) => lastReached == station && InUse == station;

    /// <summary>Whether the station is in use and the strip stands still.</summary>
    public bool IsRestingAt(Station station) => HasReached(station) && !scrollView.IsSnaping();

    /// <summary>Shows the first station at once.</summary>
    public void Reset()
    {
        request = null;
        scrollView.ResetToBeginning();
        lastReached = InUse;
        FitWindow();
    }

    /// <summary>Makes a station the one in use, unless the strip is locked.</summary>
    public void SwitchTo(Station station)
    {
        if (!scrollView.IsLock)
            scrollView.Use(ObjectOf(station));
    }

    /// <summary>
    /// To be called before a click on something of a station takes effect: in a wide window, that may not be the station in use. Returns whether
    /// the click may take effect now.
    /// </summary>
    public bool SwitchByClick(Station station)
    {
        if (!scrollView.IsWide || InUse == station)
            return true;
        SwitchTo(station);
        return IsRestingAt(station);
    }

    /// <summary>Whether a click on nothing in particular at the station switches to it.</summary>
    public bool CanSwitchByClick(Station station) => scrollView.IsWide && !scrollView.IsLock && InUse != station && !HasMovedUnderPointer;

    /// <summary>
    /// If a wide window doesn't show a station that is needed next, glides to it as soon as the strip is free; another one may be in use first.
    /// In a phone's window, the player swipes.
    /// </summary>
    public void BringIntoView(Station needed, Station inUse)
    {
        request = (needed, inUse);
        FulfilRequest();
    }

    public Station NearestTo(Vector2 point)
    {
        var nearest = 0;
        for (var i = 1; i < strip.Children.Count; i++)
        {
            if (DistanceTo(i) < DistanceTo(nearest))
                nearest = i;
        }
        return (Station)nearest;

        float DistanceTo(int station) => MathF.Abs(strip.Children[station].WorldPosition.X - point.X);
    }

    /// <summary>A point of the world in the middle of the station in use, so far above the middle of the window.</summary>
    public Vector2 MiddleAt(float height) => uiCamera.Object.WorldPosition + new Vector2(scrollView.OffsetInView * KitchenLayout.Scale, height);

    protected override void Created()
    {
        Own(scrollView.Fitted.Subscribe(_ => FitWindow()));
        Own(scrollView.SnapStartAsObservable.Subscribe(OnDeparture));
        Own(scrollView.SnapCompleteAsObservable.Subscribe(station => OnArrival(StationOf(station))));
        ground.ClickableWhen = () => CanSwitchByClick(NearestTo(uiCamera.WindowToWorld(Stage.Input.Pointer)));
        Own(ground.Clicked.Where(_ => !HasMovedUnderPointer).Subscribe(at => SwitchByClick(NearestTo(at.Point))));
    }

    protected override void Updated(float seconds)
    {
        SecondsSinceGoingOn += seconds;

        // A window that is resized during a glide cuts it off, perhaps at another station than the one it went to.
        if (scrollView.IsResting && (isArrivalDue || lastReached != InUse))
            OnArrival(InUse);
        FulfilRequest();
    }

    private static Station StationOf(SceneObject place) => (Station)place.SiblingIndex;

    /// <summary>In a phone's window nothing but the station in use can be clicked.</summary>
    private void FitWindow() => ground.On = scrollView.IsWide;

    private void FulfilRequest()
    {
        if (request is not var (needed, inUse) || scrollView.IsLock)
            return;
        request = null;
        if (!scrollView.IsWide || IsInView(needed))
            return;
        SecondsSinceGoingOn = 0;
        scrollView.Use(ObjectOf(inUse), ObjectOf(needed));
    }

    private void OnDeparture(SceneObject target)
    {
        isArrivalDue = true;
        snapStartSubject.Publish(StationOf(target));
    }

    private void OnArrival(Station station)
    {
        isArrivalDue = false;
        lastReached = station;
        snapCompleteSubject.Publish(station);
    }
}
