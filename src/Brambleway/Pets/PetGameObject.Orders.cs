using Art;
using Engine;

namespace Brambleway;

/// <content>From the flyer and the order to the answer after the kitchen.</content>
public sealed partial class PetGameObject
{
    private const float ReadSeconds = 1.5f;
    private const int ReturnDelayFrames = 3;

    [Inject] private readonly OrderBalloon orderBalloon = null!;
    [Inject] private readonly FeedbackBalloons feedbackBalloons = null!;
    [Inject] private readonly GameStarter.StartGameSubject startGameSubject = null!;
    [Inject] private readonly IGuest.TakingOrderSubject takingOrderSubject = null!;
    [Inject] private readonly IGuest.PromoteSubject promoteSubject = null!;
    [Inject] private readonly IGuest.HookSubject hookSubject = null!;
    [Inject] private readonly Evaluator evaluator = null!;
    [Inject] private readonly Kitchen.TransitCompleteSubject kitchenTransitCompleteSubject = null!;

    private FeedbackBalloon? feedbackBalloon;

    public bool IsIdle => Status is Pet.Status.Idle or Pet.Status.WantComb;

    public bool IsWaitingToOrder => Status == Pet.Status.WantIceCream;

    public bool IsTakingOrder { get; private set; }

    /// <summary>The pet gets a flyer, and is hungry even if the game ends while it reads. One that is hungry or busy ignores it.</summary>
    public void OnPromoted()
    {
        if (!IsIdle)
            return;
        ForceClickPicnicTipBalloonIfShowing();
        ChangeStatus(Pet.Status.ReadFlyer);
        pet.SetHunger(InstanceId, 1);
        ClickAllFurball();
        promoteSubject.Publish(new(this));
        CallLater(Hooked, ReadSeconds);
    }

    public void OnTakingOrder()
    {
        IsTakingOrder = true;
        HideWish();
        ChangeStatus(Pet.Status.WaitIceCream);
        Actor.Mood = Mood.Eager;
        orderBalloon.Show(balloonAnchor);
        takingOrderSubject.Publish(new(this));
    }

    public void Feed(int hearts) => pet.Feed(Data, hearts);

    private void ListenForOrders()
    {
        Own(startGameSubject.Stream.Where(_ => IsAttaching).Subscribe(_ => ShowWish()));
        Own(kitchenTransitCompleteSubject.Stream.Subscribe(_ => EndTakingOrder()));
        Own(worldTransitSubject.Stream
            .Where(transit => transit.From is Kitchen kitchen && kitchen.Guest == this)
            .DelayFrame(ReturnDelayFrames)
            .Where(_ => IsAttaching)
            .Subscribe(_ => ShowFeedback(evaluator.PureRate)));
    }

    /// <summary>The event comes even if the pet has lost its seat: it ends the locks of the flyer.</summary>
    private void Hooked()
    {
        if (IsAttaching)
        {
            SoundPlayer.PlayOneShotEffect(SoundId.HeartShow);
            DrawOrder();
            AskForIceCream();
            PlayJoy();
        }
        hookSubject.Publish(new(this));
    }

    private void EndTakingOrder()
    {
        if (IsTakingOrder)
            orderBalloon.Hide();
        IsTakingOrder = false;
    }

    private void ShowFeedback(int hearts)
    {
        WantIceCream = IsHungry ? pet.GetRandomOrderIceCream() : null;
        ChangeStatus(Pet.Status.FeedbackIceCream);
        feedbackBalloon = feedbackBalloons.ShowReaction(Actor, hearts, balloonAnchor, OnFeedbackHide);
    }

    private void OnFeedbackHide()
    {
        feedbackBalloon = null;
        Calm();
        if (IsHungry)
            AskForIceCream();
        else
            EndWish();
    }

    private void HideAllBalloons()
    {
        HideWish();
        EndTakingOrder();
        feedbackBalloons.Cancel(feedbackBalloon);
        feedbackBalloon = null;
        Calm();
    }
}
