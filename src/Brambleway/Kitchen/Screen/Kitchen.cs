using System.Numerics;
using Engine;
using Vesk.Event;
using Vesk.UI;

namespace Brambleway;

/// <summary>The screen that slides over the park for one guest's order: five stations in a strip.</summary>
public sealed class Kitchen(SceneObject background, SceneObject container, SceneObject strip, HitArea ground) : Component
{
    private const float OrderDelay = 1.5f;
    private const float SlideInSeconds = .35f;
    private const float SlideOutSeconds = .55f;

    /// <summary>The glide itself, and the time in which the player sees what has moved.</summary>
    private const float SecondsToAimAnew = .8f;

    [Inject] private readonly World world = null!;
    [Inject] private readonly ContextMenus contextMenus = null!;
    [Inject] private readonly KitchenSprites sprites = null!;
    [Inject] private readonly FullScreenXScrollView scrollView = null!;
    [Inject] private readonly StripLock stripLock = null!;
    [Inject] private readonly OrderPayment payment = null!;
    [Inject] private readonly Picket.HeartMoveCompleteSubject heartMoveCompleteSubject = null!;
    [Inject("UICamera")] private readonly Camera uiCamera = null!;
    [Inject] private readonly TransitSubject transitSubject = null!;
    [Inject] private readonly TransitCompleteSubject transitCompleteSubject = null!;
    [Inject] private readonly ScrollViewSnapStartSubject snapStartSubject = null!;
    [Inject] private readonly ScrollViewSnapCompleteSubject snapCompleteSubject = null!;
    [Inject] private readonly IGuest.TakingOrderSubject takingOrderSubject = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;

    private readonly Picture[] backgroundPictures = [.. background.GetBelow<Picture>()];

    /// <summary>Where to go on to as soon as the strip is free.</summary>
    private (Station Station, Station Next)? ahead;

    private float secondsToAimAnew;

    /// <summary>Holds the whole kitchen but its wall; inactive while the kitchen is closed.</summary>
    public SceneObject Container => container;

    /// <summary>The guest of the current or the last visit.</summary>
    public IGuest Guest { get; private set; } = null!;

    /// <summary>The station of the last completed snap.</summary>
    public Station LastStation { get; private set; }

    /// <summary>The one nearest to the middle in a phone's window, and the one used last in a wide window.</summary>
    public Station StationInUse => StationOf(GetScollViewFocus());

    /// <summary>How far the station in use rests from the middle of the window.</summary>
    public float StationX => scrollView.OffsetInView;

    public void MoveIn(IGuest guest)
    {
        Guest = guest;
        SlideIn();
        transitSubject.Publish(new(guest));
    }

    public void MoveOut() => world.Transit(this);

    public SceneObject GetScollViewSnapTarget() => scrollView.SnapTarget!;

    public SceneObject GetScollViewFocus() => scrollView.Focus!;

    /// <summary>Whether the strip has stopped at the station.</summary>
    public bool IsRestingAt(Station station) => LastStation == station && StationInUse == station && !scrollView.IsSnaping();

    /// <summary>
    /// In a wide window, a click on something of another station makes that station the one in use first. Returns whether the
    /// click may take effect.
    /// </summary>
    public bool Use(Station station)
    {
        if (!scrollView.IsWide || StationInUse == station)
            return true;
        if (scrollView.IsLock)
            return false;
        scrollView.Use(PlaceOf(station));
        return !scrollView.IsSnaping();
    }

    /// <summary>Whether a click on nothing in particular at the station makes it the one in use.</summary>
    public bool IsFreeToUse(Station station) => scrollView.IsWide && !scrollView.IsLock && StationInUse != station;

    /// <summary>Whether the strip has just glided by itself, so that a click was aimed at what stood there before.</summary>
    public bool HasMovedUnderPointer => secondsToAimAnew > 0;

    /// <summary>Makes a station the one in use, in every window.</summary>
    public void GlideTo(Station station)
    {
        if (!scrollView.IsLock)
            scrollView.Use(PlaceOf(station));
    }

    /// <summary>If a wide window does not show what is needed next, it glides there, and another station may be used first.</summary>
    public void GoOnTo(Station station, Station next)
    {
        ahead = (station, next);
        GoOn();
    }

    /// <summary>A phone's window shows only the station in use.</summary>
    public bool IsInView(Station station) => scrollView.IsInView(PlaceOf(station));

    public SceneObject PlaceOf(Station station) => strip.Children[(int)station];

    /// <summary>A point of the world, given in kitchen units from the right edge of the station in use, and from its middle up.</summary>
    public Vector2 BesideEdge(Vector2 offset) =>
        uiCamera.Object.WorldPosition + (offset + new Vector2(StationX + KitchenLayout.EdgeIn(uiCamera), 0)) * KitchenLayout.Scale;

    public Station StationAt(Vector2 place)
    {
        var nearest = 0;
        for (var i = 1; i < strip.Children.Count; i++)
        {
            if (DistanceTo(i) < DistanceTo(nearest))
                nearest = i;
        }
        return (Station)nearest;

        float DistanceTo(int station) => MathF.Abs(strip.Children[station].WorldPosition.X - place.X);
    }

    protected override void Created()
    {
        background.Active = false;
        Own(scrollView.Fitted.Subscribe(_ => FitWindow()));
        ground.ClickableWhen = () => IsFreeToUse(StationAt(uiCamera.WindowToWorld(Stage.Input.Pointer)));
        Own(ground.Clicked.Subscribe(at => Use(StationAt(at.Point))));
        Own(scrollView.SnapStartAsObservable.Subscribe(station => snapStartSubject.Publish(StationOf(station))));
        Own(scrollView.SnapCompleteAsObservable.Subscribe(station => OnSnapComplete(StationOf(station))));
        Own(takingOrderSubject.Stream.Subscribe(order => Expect(order.Guest)));
        Own(heartMoveCompleteSubject.Stream.Subscribe(_ => EndVisit()));
        Own(worldTransitSubject.Stream.Subscribe(_ => SlideOut()));
    }

    /// <summary>Not earlier: the components below subscribe when they are first active.</summary>
    protected override void FirstFrame()
    {
        LastStation = StationInUse;
        Container.Active = false;
    }

    protected override void Updated(float seconds)
    {
        secondsToAimAnew -= seconds;

        // A window that is resized during a glide leaves the strip at another station than the one it went to.
        if (scrollView.IsResting && LastStation != StationInUse)
            OnSnapComplete(StationInUse);
        GoOn();
    }

    private void GoOn()
    {
        if (ahead is not var (station, next) || scrollView.IsLock)
            return;
        ahead = null;
        if (!scrollView.IsWide || IsInView(next))
            return;
        secondsToAimAnew = SecondsToAimAnew;
        scrollView.Use(PlaceOf(station), PlaceOf(next));
    }

    private static Station StationOf(SceneObject place) => (Station)place.SiblingIndex;

    /// <summary>Requests the sprites while the guest orders, so that the kitchen is complete when it slides in.</summary>
    private void Expect(IGuest guest)
    {
        sprites.RequestAll();
        Stage.Tweens.Sequence(this).Pause(OrderDelay).Call(() =>
        {
            contextMenus.CurrentMenu = null;
            MoveIn(guest);
        });
    }

    private void SlideIn()
    {
        ahead = null;
        Container.Active = background.Active = true;
        Container.Position = new(0, -5);
        Container.MoveYTo(0, SlideInSeconds).By(Easing.OutCubic).OnEnd(() => transitCompleteSubject.Publish(new(Guest)));
        scrollView.ResetToBeginning();
        FitWindow();
        stripLock.IsLocked = false;
        LastStation = StationInUse;
        foreach (var picture in backgroundPictures)
        {
            picture.Alpha = 0;
            picture.FadeTo(1, SlideInSeconds);
        }
    }

    /// <summary>In a phone's window nothing but the station in use can be clicked.</summary>
    private void FitWindow() => ground.On = scrollView.IsWide;

    private void EndVisit()
    {
        CancelCall(MoveOut);
        if (SecondsToLinger() is > 0 and var seconds)
            CallLater(MoveOut, seconds);
        else
            MoveOut();
    }

    /// <summary>The kitchen stays while the guest's friendship bar fills.</summary>
    private float SecondsToLinger()
    {
        if (Guest is Wildlife wildlife && wildlife.IsFriendshipEnough())
            return 2;
        return payment.HasGainedFriendship ? 1 : 0;
    }

    private void SlideOut()
    {
        stripLock.IsLocked = true;
        Container.MoveYTo(-24.5f, SlideOutSeconds).By(Easing.OutCubic).InRealTime()
            .OnEnd(() => Container.Active = background.Active = false);
        foreach (var picture in backgroundPictures)
            picture.FadeTo(0, SlideOutSeconds).InRealTime();
    }

    private void OnSnapComplete(Station station)
    {
        LastStation = station;
        snapCompleteSubject.Publish(station);
    }

    /// <summary>The kitchen begins to slide in for exactly one guest; its components reset themselves.</summary>
    public sealed class TransitSubject : Subject<TransitSubject.Event>
    {
        // A class: for a struct, the runtime would compile all its listeners' operators in the frame that opens the kitchen.
        public sealed record Event(IGuest Guest);
    }

    /// <summary>The kitchen has slid in.</summary>
    public sealed class TransitCompleteSubject : Subject<TransitCompleteSubject.Event>
    {
        public readonly record struct Event(IGuest Guest);
    }

    /// <summary>The strip begins to glide to a station.</summary>
    public sealed class ScrollViewSnapStartSubject : Subject<Station>;

    /// <summary>The strip has come to a station.</summary>
    public sealed class ScrollViewSnapCompleteSubject : Subject<Station>;
}
