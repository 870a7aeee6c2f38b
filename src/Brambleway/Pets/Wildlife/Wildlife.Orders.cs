using Art;
using Engine;
using Vesk.Tutorial;
using Vesk.Util;

namespace Brambleway;

/// <content>From hunger and the flyer to the answer after the kitchen.</content>
public sealed partial class Wildlife
{
    /// <summary>Wild animals are drawn larger than pets.</summary>
    private const float BalloonScale = 1.15f;

    private const float ReadSeconds = 1.2f;
    private const int ReturnDelayFrames = 3;

    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly WantIceCreamBalloons wantIceCreamBalloons = null!;
    [Inject] private readonly FeedbackBalloons feedbackBalloons = null!;
    [Inject] private readonly OrderDraw orderDraw = null!;
    [Inject] private readonly OrderBalloon orderBalloon = null!;
    [Inject] private readonly Evaluator evaluator = null!;
    [Inject] private readonly IGuest.TakingOrderSubject takingOrderSubject = null!;
    [Inject] private readonly IGuest.PromoteSubject promoteSubject = null!;
    [Inject] private readonly IGuest.HookSubject hookSubject = null!;
    [Inject] private readonly Kitchen.TransitCompleteSubject kitchenTransitCompleteSubject = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;

    private WantIceCreamBalloon? wantIceCreamBalloon;
    private FeedbackBalloon? feedbackBalloon;

    public IceCream? WantIceCream { get; private set; }

    public bool IsIdle => Status == StatusType.Idle;

    public bool IsWaitingToOrder => Status == StatusType.WantIceCream;

    public bool IsTakingOrder { get; private set; }

    /// <summary>What it does while it reads a flyer.</summary>
    public IReadOnlyList<Playable> FlyerPlayers { get; init; } = [];

    public IceCream GetRandomOrderIceCream() => orderDraw.DrawFor(Entry);

    public void MakeHungerRandom() => MakeHungry(random.GetProbabilisticRandomElement(randomHunger).Hunger);

    public void MakePromoteHunger() => MakeHungry(1);

    public void OnTakingOrder()
    {
        PauseIdleAnim();
        PlayOrderAnim();
        IsTakingOrder = true;
        HideWantIceCreamBalloon();
        Status = StatusType.WaitIceCream;
        orderBalloon.Show(PlaceAnchor());
        takingOrderSubject.Publish(new(this));
        IsTookFirstOrder = true;
    }

    /// <summary>The animal gets a flyer. Only an idle one reads it.</summary>
    public void OnPromoted()
    {
        if (!IsIdle)
            return;
        Status = StatusType.ReadFlyer;

        // Not only when it has read the flyer: the game may end before.
        Hunger = 1;
        Tell(FlyerPlayers, player => player.Play());
        promoteSubject.Publish(new(this));
        CallLater(Hooked, ReadSeconds);
    }

    /// <summary>
    /// Also published for an animal that was hidden meanwhile by a new draw of visitors, since the event releases the flyer's
    /// locks.
    /// </summary>
    public void Hooked()
    {
        if (IsShowing())
        {
            PlayIdleAnim();
            MakePromoteHunger();
            View.Actor.Joy();
            soundPlayer.PlayOneShotEffect(SoundId.HeartShow);
        }
        hookSubject.Publish(new(this));
    }

    private void ListenForOrders()
    {
        Own(kitchenTransitCompleteSubject.Stream.Subscribe(_ => EndTakingOrder()));
        Own(worldTransitSubject.Stream.Subscribe(_ => OnWorldTransit()));
        Own(worldTransitSubject.Stream
            .Where(transit => transit.From is Kitchen kitchen && kitchen.Guest == this)
            .DelayFrame(ReturnDelayFrames)
            .Subscribe(_ => OnReturnFromKitchen()));
        Own(statusChangeSubject.Stream
            .Where(change => change.Wildlife == this && change.To == StatusType.WantIceCream)
            .Subscribe(_ => ShowWantIceCreamBalloon()));
    }

    private void MakeHungry(int hunger)
    {
        Hunger = hunger;
        WantIceCream = ChooseIceCream();
        Status = StatusType.WantIceCream;
    }

    private IceCream ChooseIceCream() =>
        tutorialManager.IsInSequenceProgress(TutorialManager.Sequence.Welcome) ? OrderPad.TutorialIceCream : GetRandomOrderIceCream();

    private SceneObject PlaceAnchor()
    {
        // Local, so that a punch of the zone does not leave the anchor too high.
        balloonAnchor.Position = Object.FromWorld(View.Top) + FixSpriteCenter;
        return balloonAnchor;
    }

    private void ShowWantIceCreamBalloon()
    {
        HideWantIceCreamBalloon();
        WantIceCream ??= ChooseIceCream();
        wantIceCreamBalloon = wantIceCreamBalloons.Show(PlaceAnchor(), myZone.ForceSelect, isImmediate: false, WantIceCream);
    }

    private void HideWantIceCreamBalloon()
    {
        wantIceCreamBalloons.Hide(wantIceCreamBalloon);
        wantIceCreamBalloon = null;
    }

    private void EndTakingOrder()
    {
        if (IsTakingOrder)
            orderBalloon.Hide();
        IsTakingOrder = false;
    }

    private void OnWorldTransit()
    {
        PauseOrderAnim();
        PlayIdleAnim();
    }

    private void OnReturnFromKitchen()
    {
        if (IsTamed())
        {
            Hunger = 0;
            WantIceCream = null;
            Hide();
            return;
        }
        WantIceCream = Hunger != 0 ? ChooseIceCream() : null;

        // A generation that was due during the order may have sent the animal away.
        if (IsShowing())
            ShowFeedback(evaluator.PureRate);
    }

    private void ShowFeedback(int hearts)
    {
        HideWantIceCreamBalloon();
        Status = StatusType.FeedbackIceCream;
        feedbackBalloon = feedbackBalloons.ShowReaction(View.Actor, hearts, PlaceAnchor(), OnFeedbackHide);
    }

    private void OnFeedbackHide()
    {
        feedbackBalloon = null;
        View.Actor.Mood = Mood.Calm;
        Status = IsHungry() ? StatusType.WantIceCream : StatusType.Idle;
    }

    private void CancelFeedback()
    {
        feedbackBalloons.Cancel(feedbackBalloon);
        feedbackBalloon = null;
    }
}
