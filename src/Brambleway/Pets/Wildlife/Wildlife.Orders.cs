using Art;
using Engine;
using Vesk.Tutorial;
using Vesk.Util;

namespace Brambleway;

/// <content>From hunger and the flyer to the answer after the kitchen.</content>
public sealed partial class Wildlife
{
    /// <summary>Wild animals are drawn larger than pets, and their orders are the largest thing to read in a place.</summary>
    private const float BalloonScale = 1.55f;

    private const float ReadSeconds = 1.2f;

    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;

    private GuestOrder order = null!;

    public IceCream? WantIceCream { get; private set; }

    public bool IsIdle => Status == StatusType.Idle;

    public bool IsWaitingToOrder => Status == StatusType.WantIceCream;

    public bool IsTakingOrder => order.IsBeingTaken;

    public IceCream GetRandomOrderIceCream() => Entry.GetRandomOrderIceCream(random);

    public void MakeHungerRandom() => MakeHungry(random.GetProbabilisticRandomElement(randomHunger).Hunger);

    public void MakePromoteHunger() => MakeHungry(1);

    public void OnTakingOrder()
    {
        Actor.Do(Ordering);
        Status = StatusType.WaitIceCream;
        order.Take();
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
        if (Reading != null)
            Actor.Do(Reading);
        order.ReadFlyer(ReadSeconds);
    }

    private void ListenForOrders()
    {
        order = Object.Add(new GuestOrder(this, myZone, PlaceAnchor, OnHook, OnReturnFromKitchen));
        Own(worldTransitSubject.Stream.Subscribe(_ => Idle()));
        if (InSnow != null)
            Own(weather.Changes.Where(_ => Status is StatusType.Idle or StatusType.WantIceCream).Subscribe(_ => Idle()));
        Own(statusChangeSubject.Stream
            .Where(change => change.Wildlife == this && change.To == StatusType.WantIceCream)
            .Subscribe(_ => ShowWish()));
    }

    private void OnHook()
    {
        Idle();
        MakePromoteHunger();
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

    private void ShowWish()
    {
        WantIceCream ??= ChooseIceCream();
        if (arrival is not { IsRunning: true })
            order.ShowWish();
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
        if (!IsShowing())
            return;
        Status = StatusType.FeedbackIceCream;
        order.React(OnReactionEnd);
    }

    private void OnReactionEnd()
    {
        Actor.Mood = Mood.Calm;
        Status = IsHungry() ? StatusType.WantIceCream : StatusType.Idle;
    }
}
