using Art;
using Engine;

namespace Brambleway;

/// <content>From the flyer and the order to the answer after the kitchen.</content>
public sealed partial class PetGameObject
{
    private const float ReadSeconds = 1.5f;

    [Inject] private readonly GameStarter.StartGameSubject startGameSubject = null!;

    private readonly GuestOrder order;

    public bool IsIdle => Status is Pet.Status.Idle or Pet.Status.WantComb;

    public bool IsWaitingToOrder => Status == Pet.Status.WantIceCream;

    public bool IsTakingOrder => order.IsBeingTaken;

    /// <summary>The pet gets a flyer, and is hungry even if the game ends while it reads. One that is hungry or busy ignores it.</summary>
    public void OnPromoted()
    {
        if (!IsIdle)
            return;
        ForceClickPicnicTipBalloonIfShowing();
        ChangeStatus(Pet.Status.ReadFlyer);
        pet.SetHunger(InstanceId, 1);
        ClickAllFurball();
        order.ReadFlyer(ReadSeconds);
    }

    public void OnTakingOrder()
    {
        HideWish();
        ChangeStatus(Pet.Status.WaitIceCream);
        Actor.Mood = Mood.Eager;
        order.Take();
    }

    public void Feed(int hearts) => pet.Feed(Data, hearts);

    private void OnHook()
    {
        DrawOrder();
        AskForIceCream();
    }

    private void OnReturnFromKitchen()
    {
        if (!IsAttaching)
            return;
        WantIceCream = IsHungry ? pet.GetRandomOrderIceCream() : null;
        ChangeStatus(Pet.Status.FeedbackIceCream);
        order.React(OnReactionEnd);
    }

    private void OnReactionEnd()
    {
        Calm();
        if (IsHungry)
            AskForIceCream();
        else
            EndWish();
    }

    private void HideAllBalloons()
    {
        HideWish();
        order.HideBalloons();
        Calm();
    }
}
