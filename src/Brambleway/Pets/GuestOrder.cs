using Engine;

namespace Brambleway;

/// <summary>
/// The way of every guest to its ice cream: it reads a flyer, shows its wish, orders, and reacts after the kitchen. Hunger and
/// status are kept by the guest itself.
/// </summary>
public sealed class GuestOrder(IGuest guest, Selectable selectable, Func<SceneObject> anchor, Action onHook, Action onReturn) : Component
{
    /// <summary>An animal whose friendship is full is tamed first.</summary>
    private const int ReturnDelayFrames = 3;

    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly WantIceCreamBalloons wantIceCreamBalloons = null!;
    [Inject] private readonly OrderBalloon orderBalloon = null!;
    [Inject] private readonly FeedbackBalloons feedbackBalloons = null!;
    [Inject] private readonly Evaluator evaluator = null!;
    [Inject] private readonly IGuest.TakingOrderSubject takingOrderSubject = null!;
    [Inject] private readonly IGuest.PromoteSubject promoteSubject = null!;
    [Inject] private readonly IGuest.HookSubject hookSubject = null!;
    [Inject] private readonly IGuest.ReturnSubject returnSubject = null!;
    [Inject] private readonly Kitchen.TransitCompleteSubject kitchenTransitCompleteSubject = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;

    private WantIceCreamBalloon? wish;
    private FeedbackBalloon? reaction;

    public bool IsBeingTaken { get; private set; }

    public bool IsWishShowing => wish != null;

    /// <summary>The balloon over the guest's head.</summary>
    public SceneObject? Wish => wish?.Object;

    public void ReadFlyer(float seconds)
    {
        promoteSubject.Publish(new(guest));
        CallLater(Hook, seconds);
    }

    public void ShowWish(bool isImmediate = false)
    {
        HideWish();
        wish = wantIceCreamBalloons.Show(anchor(), selectable.ForceSelect, isImmediate, guest.WantIceCream!);
    }

    public void HideWish()
    {
        wantIceCreamBalloons.Hide(wish);
        wish = null;
    }

    public void Take()
    {
        IsBeingTaken = true;
        HideWish();
        orderBalloon.Show(anchor());
        takingOrderSubject.Publish(new(guest));
    }

    public void React(Action whenDone)
    {
        HideWish();
        reaction = feedbackBalloons.ShowReaction(guest.Actor, evaluator.PureRate, anchor(), () =>
        {
            reaction = null;
            whenDone();
        });
    }

    /// <summary>For a guest that leaves.</summary>
    public void HideBalloons()
    {
        HideWish();
        EndTaking();
        feedbackBalloons.Cancel(reaction);
        reaction = null;
    }

    protected override void Created()
    {
        Own(kitchenTransitCompleteSubject.Stream.Subscribe(_ => EndTaking()));
        Own(worldTransitSubject.Stream
            .Where(transit => transit.From is Kitchen kitchen && kitchen.Guest == guest)
            .DelayFrame(ReturnDelayFrames)
            .Subscribe(_ => Return()));
    }

    /// <summary>The event comes even if the guest has left meanwhile: it ends the locks of the flyer.</summary>
    private void Hook()
    {
        if (guest.IsPresent)
        {
            onHook();
            guest.Actor.Joy();
            soundPlayer.PlayOneShotEffect(SoundId.HeartShow);
        }
        hookSubject.Publish(new(guest));
    }

    private void Return()
    {
        onReturn();
        returnSubject.Publish(new(guest));
    }

    private void EndTaking()
    {
        if (IsBeingTaken)
            orderBalloon.Hide();
        IsBeingTaken = false;
    }
}
