using Engine;
using Vesk.Event;
using Vesk.UI;

namespace Brambleway;

/// <summary>The screen that slides over the park for one guest's order.</summary>
public sealed class Kitchen(SceneObject background, SceneObject container) : Component
{
    private const float OrderDelay = 1.5f;
    private const float SlideInSeconds = .35f;
    private const float SlideOutSeconds = .55f;

    [Inject] private readonly World world = null!;
    [Inject] private readonly ContextMenus contextMenus = null!;
    [Inject] private readonly KitchenSprites sprites = null!;
    [Inject] private readonly FullScreenXScrollView scrollView = null!;
    [Inject] private readonly Stations stations = null!;
    [Inject] private readonly StripLock stripLock = null!;
    [Inject] private readonly OrderPayment payment = null!;
    [Inject] private readonly Picket.HeartMoveCompleteSubject heartMoveCompleteSubject = null!;
    [Inject] private readonly TransitSubject transitSubject = null!;
    [Inject] private readonly TransitCompleteSubject transitCompleteSubject = null!;
    [Inject] private readonly IGuest.TakingOrderSubject takingOrderSubject = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;

    private readonly Picture[] backgroundPictures = [.. background.GetBelow<Picture>()];

    /// <summary>Holds the whole kitchen but its wall; inactive while the kitchen is closed.</summary>
    public SceneObject Container => container;

    /// <summary>The guest of the current or the last visit.</summary>
    public IGuest Guest { get; private set; } = null!;

    public void MoveIn(IGuest guest)
    {
        Guest = guest;
        SlideIn();
        transitSubject.Publish(new(guest));
    }

    public void MoveOut() => world.Transit(this);

    public SceneObject GetScollViewSnapTarget() => scrollView.SnapTarget!;

    public SceneObject GetScollViewFocus() => scrollView.Focus!;

    protected override void Created()
    {
        background.Active = false;
        Own(takingOrderSubject.Stream.Subscribe(order => Expect(order.Guest)));
        Own(heartMoveCompleteSubject.Stream.Subscribe(_ => EndVisit()));
        Own(worldTransitSubject.Stream.Subscribe(_ => SlideOut()));
    }

    /// <summary>Not earlier: the components below subscribe when they are first active.</summary>
    protected override void FirstFrame() => Container.Active = false;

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
        Container.Active = background.Active = true;
        Container.Position = new(0, -5);
        Container.MoveYTo(0, SlideInSeconds).By(Easing.OutCubic).OnEnd(() => transitCompleteSubject.Publish(new(Guest)));
        stations.Reset();
        stripLock.IsLocked = false;
        foreach (var picture in backgroundPictures)
        {
            picture.Alpha = 0;
            picture.FadeTo(1, SlideInSeconds);
        }
    }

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

    /// <summary>The strip begins to glide to a station. Published by <see cref="Stations"/>, like the next one.</summary>
    public sealed class ScrollViewSnapStartSubject : Subject<Station>;

    /// <summary>The strip has come to a station.</summary>
    public sealed class ScrollViewSnapCompleteSubject : Subject<Station>;
}
