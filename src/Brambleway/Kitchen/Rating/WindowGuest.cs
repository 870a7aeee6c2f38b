/*
 * Runs the guest's side of a visit on one Actor that two views draw, the body behind the table and
 * the paws in front of it. The kitchen's transit event sets breed, pose and costumes. From then on
 * each update derives gaze and mood from the maker, the paw and the waiting guest. Once the paw
 * takes the ice cream, those updates pause and a delayed bite decides the final expression.
 */
using Art;
using Engine;

namespace Brambleway;

/// <summary>The guest at the window: it watches the cone, shows its patience, and tastes what it is given.</summary>
public sealed class WindowGuest(AnimalView view, AnimalView paws) : Component
{
    /// <summary>Kitchen units for one unit of the animal's drawing.</summary>
    public const float Unit = .054f;

    private const float BiteDelay = .36f;
    /// <summary>
    /// One above the table, so the paws rest on it while the body stays behind.
    /// </summary>
    private const int PawsOrder = GuestStation.TableOrder + 1;

    [Inject] private readonly IceCreamMaker maker = null!;
    [Inject] private readonly Paw paw = null!;
    [Inject] private readonly WaitingGuest waitingGuest = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly Paw.TakeIceCreamSubject takeIceCreamSubject = null!;

    public Actor Actor => view.Actor;

    public static SceneObject Build(float x, float y)
    {
        // Both views get this same actor, so one change of pose or mood shows in body and paws
        // alike.
        var actor = new Actor(BreedScriptableDictionary.Key.Goldie, Pose.Window) { Facing = Facing.Front, IsCloseUp = true };
        var (view, paws) = (View(AnimalPart.Behind, GuestStation.GuestOrder), View(AnimalPart.Front, PawsOrder));
        return new(nameof(WindowGuest)) { Position = new(x, y), Components = [view, paws, new WindowGuest(view, paws)] };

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
        // Bite sets gaze and mood during the taking; without this return the next update would
        // overwrite them.
        if (paw.IsTaking)
            return;
        Actor.LookAt = maker.MakingCone == null ? null : maker.IceCreamObject.WorldPosition;
        // The arms are tried from the top, so reaching wins: a dissatisfied guest whose paw
        // reaches looks eager, not angry.
        Actor.Mood = (paw.IsReaching, waitingGuest.Satisfaction) switch
        {
            (true, _) => Mood.Eager,
            (_, WaitingGuest.SatisfactionType.Neither) => Mood.Impatient,
            (_, WaitingGuest.SatisfactionType.Dissatisfied) => Mood.Angry,
            _ => Mood.Calm,
        };
    }

    private void OnKitchenTransit(Kitchen.TransitSubject.Event visit)
    {
        (Actor.Breed, Actor.Pose, Actor.HasCreamOnNose) = (visit.GuestBreed, Pose.WindowReaching, false);
        Actor.Wear(visit.PetGuest?.Data.costumes ?? []);
        // Undoes the lift that OnPawTake gave the paws on the visit before.
        paws.Order = PawsOrder;
        view.Prepare();
    }

    /// <summary>The paws stay on the table while that is drawn over the ice cream.</summary>
    private void OnPawTake()
    {
        paws.Order = PawsOrder + KitchenLayout.TrickSortingOrderDelta;
        CallLater(Bite, BiteDelay);
    }

    private void Bite()
    {
        Actor.LookAt = null;
        // The cone is looked up now, BiteDelay after the take began. Without one the guest is
        // shocked and doesn't chew; with a bare cone it chews and its nose stays clean.
        if (maker.MakingCone == null)
        {
            Actor.Mood = Mood.Shocked;
            return;
        }
        (Actor.Mood, Actor.HasCreamOnNose) = (Mood.Calm, maker.MakingIceCream != null);
        Actor.Chew();
    }
}
