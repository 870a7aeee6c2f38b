/*
 * Draws one animal through three views that share a single Actor but have separate draw orders:
 * body behind the table, paws on it, and a grip over the cone. During a visit Updated derives
 * pose, mood and gaze from the paw, the cone and the guest's patience in every frame. Once the paw
 * takes the ice cream, delayed calls from OnPawTake play the bite or the shock instead. The next
 * kitchen transit resets the actor for the new guest.
 */
using Art;
using Engine;

namespace Brambleway;

/// <summary>
/// The animal at the kitchen's window: it watches the cone, reaches for it and tastes it. Its mood follows the patience that
/// <see cref="WaitingGuest"/> shows.
/// </summary>
public sealed class GuestFigure(AnimalView view, AnimalView paws, AnimalView grip) : Component
{
    /// <summary>Kitchen units for one unit of the animal's drawing.</summary>
    public const float Unit = .054f;

    private const float NoticeDelay = .36f;
    private const float BiteDelay = 1;

    /// <summary>Until the paw with the ice cream is behind the table. Then it comes back without it.</summary>
    private const float ReturnDelay = 1.25f;

    private const int PawsOrder = GuestStation.TableOrder + 1;
    private const int GripOrder = KitchenLayout.ToppingOrder + 60;

    [Inject] private readonly IceCreamMaker maker = null!;
    [Inject] private readonly Paw paw = null!;
    [Inject] private readonly WaitingGuest waitingGuest = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly Paw.TakeIceCreamSubject takeIceCreamSubject = null!;

    public Actor Actor => view.Actor;

    public static SceneObject Build(float x, float y)
    {
        var actor = new Actor(BreedScriptableDictionary.Key.Goldie, Pose.Window) { Facing = Facing.Front, IsCloseUp = true };
        var view = View(AnimalPart.Behind, GuestStation.GuestOrder);
        var paws = View(AnimalPart.Front, PawsOrder);
        var grip = View(AnimalPart.Grip, GripOrder);
        return new(nameof(GuestFigure)) { Position = new(x, y), Components = [view, paws, grip, new GuestFigure(view, paws, grip)] };

        AnimalView View(AnimalPart part, int order) => new(actor, part)
        {
            Unit = Unit,
            ScreenUnits = PlayScene.ScreenWidth / KitchenLayout.StationWidth,
            Order = order,
        };
    }

    protected override void Created()
    {
        Own(kitchenTransitSubject.Stream.Subscribe(OnKitchenTransit));
        Own(takeIceCreamSubject.Stream.Subscribe(_ => OnPawTake()));
    }

    protected override void Updated(float seconds)
    {
        // IsTaking is set before the take is published and stays true until the next transit.
        // Without this return, the patience mood would overwrite Eager, Shocked and whatever
        // IceCreamFeedbacks sets later.
        if (paw.IsTaking)
            return;
        // A cone within reach outranks patience: even an angry guest turns eager.
        Actor.LookAt = maker.MakingCone == null ? null : maker.IceCreamObject.WorldPosition;
        (Actor.Pose, Actor.Mood) = (paw.IsReaching, waitingGuest.Satisfaction) switch
        {
            (true, _) => (Pose.WindowReaching, Mood.Eager),
            (_, WaitingGuest.SatisfactionType.Neither) => (Pose.Window, Mood.Impatient),
            (_, WaitingGuest.SatisfactionType.Dissatisfied) => (Pose.Window, Mood.Angry),
            _ => (Pose.WindowReaching, Mood.Calm),
        };
    }

    protected override void LateUpdated(float seconds)
    {
        // Converts the world position of the palm into drawing units, whose Y axis points the
        // other way: .54 kitchen units to the right become 10, and .54 upwards become -10.
        var palm = Object.FromWorld(paw.PalmPosition) / Unit;
        Actor.Hand = Actor.Pose == Pose.WindowReaching ? new(palm.X, -palm.Y) : null;
    }

    private void OnKitchenTransit(Kitchen.TransitSubject.Event visit)
    {
        Actor.Breed = visit.Guest.Breed;
        Actor.Pose = Pose.WindowReaching;
        Actor.Smear = null;
        // The grip is drawn only from the take onwards, so it must be off again for a new guest.
        grip.On = false;
        Actor.Wear((visit.Guest as PetGameObject)?.Costumes ?? []);
        paws.Order = PawsOrder;
        view.Prepare();
    }

    /// <summary>The paws stay on the table while that is drawn over the ice cream.</summary>
    private void OnPawTake()
    {
        paws.Order = PawsOrder + KitchenLayout.TrickSortingOrderDelta;
        grip.On = true;
        Actor.Pose = Pose.WindowReaching;
        Actor.Mood = Mood.Eager;
        // With no cone the guest notices its empty paw after .36 s, just before the paw starts to
        // sink at .45 s.
        if (maker.MakingCone == null)
            CallLater(() => Actor.Mood = Mood.Shocked, NoticeDelay);
        else
            CallLater(Bite, BiteDelay);
        // Matches the paw's descent in Paw.TakeIceCream: .45 s of delay and .8 s of movement.
        CallLater(() => Actor.Pose = Pose.Window, ReturnDelay);
    }

    private void Bite()
    {
        Actor.LookAt = null;
        Actor.Mood = Mood.Calm;
        // A cone without ice cream has no flavor, so it leaves no smear even if there are
        // sprinkles.
        var hasSprinkles = maker.AmountOf(ToppingScriptableDictionary.Key.Sprinkles) > 0;
        Actor.Smear = maker.MakingIceCreamInfo is { } flavor ? new(flavor.Color, hasSprinkles) : null;
        Actor.Chew();
    }
}
