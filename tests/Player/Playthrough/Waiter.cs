using Brambleway;
using Engine;
using Species = Brambleway.BreedScriptableDictionary.Species;
using Topping = Brambleway.ToppingScriptableDictionary.Key;

namespace Player;

/// <summary>Looks after the animals: takes and makes their orders, hands out flyers, combs, and collects tips.</summary>
public sealed class Waiter(ScenePlayer play, Hand hand, Timeline timeline)
{
    /// <summary>Twice in each order. With it an order takes some 40 seconds, as a practised person needs.</summary>
    private const double HesitationSeconds = 8;

    /// <summary>Some pet is nearly always hungry, and would keep the player from the wild animals.</summary>
    private const int MostPetOrdersInRow = 2;

    /// <summary>The mistakes of consecutive orders: two in ten are not perfect.</summary>
    private static readonly Mistake[] Mistakes = [0, 0, 0, Mistake.TooMuchCream, 0, 0, 0, 0, Mistake.TooManyPieces, 0];

    private int petOrdersInRow;

    /// <summary>A guest that is served before all others.</summary>
    public BreedScriptableDictionary.Key? Favorite { get; set; }

    /// <summary>Pets are served before wild animals.</summary>
    public bool PrefersPets { get; set; }

    public Errand[] Errands =>
    [
        new("Comb", () => IsHome && Pets.Any(pet => pet.IsFurballBalloonShowing), Comb),
        new("Pet tips", () => IsHome && Pets.Any(pet => pet.IsPicnicTipBalloonShowing), CollectTips, RestSeconds: 180),
        new("Pet's order", () => HungryPet != null && (PrefersPets || IsHome && petOrdersInRow < MostPetOrdersInRow), ServePet),
        new("Wild order", () => HungryWild != null, ServeWild),
        new("Flyer", () => CanHandOutFlyer && (IdleWild != null || HungryPet == null), HandOutFlyer),
        new("Pet's order", () => HungryPet != null, ServePet),
        new("Go home", () => !IsHome && Pets.Any(pet => pet.IsFurballBalloonShowing), () => hand.Travel(Areas.Id.My)),
    ];

    public bool CanHandOutFlyer => play.Get<FlyerPersistence>().Value > 0 && (IdleWild != null || IdlePet != null);

    private bool IsHome => play.Get<Areas>().Current == Areas.Id.My;

    private bool IsOrderTaken =>
        Pets.Any(pet => pet.Status == Pet.Status.WaitIceCream) || Wild(Wildlife.StatusType.WaitIceCream).Any();

    private IReadOnlyList<PetGameObject> Pets => play.Get<PetAttacher>().Attached;

    private PetGameObject? HungryPet => Pets.FirstOrDefault(pet => pet.IsWantIceCreamBalloonShowing && CanMake(pet.WantIceCream!));

    private PetGameObject? IdlePet => Pets.FirstOrDefault(pet => pet.Status == Pet.Status.Idle && !pet.IsPicnicTipBalloonShowing);

    private Wildlife? HungryWild => Wild(Wildlife.StatusType.WantIceCream).FirstOrDefault(wild => CanMake(wild.WantIceCream!));

    private Wildlife? IdleWild => Wild(Wildlife.StatusType.Idle).FirstOrDefault();

    public void HandOutFlyer()
    {
        var wild = IdleWild;
        hand.Travel(wild == null ? Areas.Id.My : (Areas.Id)wild.AreaId);
        var guest = wild?.Object.GetAbove<Selectable>() ?? IdlePet ?? throw new CoveredException("an idle animal");
        hand.Tap(guest.GetTouchCollider().Object);
        hand.Tap(nameof(FlyerButton));
        play.Wait(seconds: 1.7);
    }

    /// <summary>In the kitchen: makes the order unless one is begun, with a treat while there are any, and waits for the park.</summary>
    public void MakeOrder()
    {
        var cook = new Cook(play);
        var pad = play.Get<OrderPad>();
        play.Wait(HesitationSeconds);
        if (cook.Maker.MakingCone == null)
            cook.MakeOrder(MistakeIn(pad.Recipe));
        else if (!play.Get<IceCreamDragger>().IsDraggable)
            cook.Pour();
        var (treat, stock) = pad.Guest.Species == Species.Dog
            ? (Topping.DogSnack, play.Get<DogSnack>().Amount.Value)
            : (Topping.Catnip, play.Get<Catnip>().Amount.Value);
        if (stock > 0 && pad.Cream != null)
            cook.AddTopping(treat, 1);
        play.Wait(HesitationSeconds);
        cook.HandOver();
        cook.Leave();
        timeline.CountOrder(play.Get<Evaluator>().TotalRate);
        play.Wait(seconds: 1.5);
    }

    /// <summary>The favourite first, then those in view, then those of the earliest area.</summary>
    private IEnumerable<Wildlife> Wild(Wildlife.StatusType status) => play.Get<WildlifeList>().All
        .Where(wild => wild.Status == status && wild.Object.IsActive)
        .OrderBy(wild => (wild.Breed != Favorite, (Areas.Id)wild.AreaId != play.Get<Areas>().Current));

    private bool HasFlavor(IceCream recipe) => recipe.Flavor is not { } flavor || play.Get<IceCreamPersistence>().IsOwn(flavor);

    private bool CanMake(IceCream recipe) => HasFlavor(recipe) && recipe.Toppings.All(play.Get<ToppingPersistence>().IsOwn);

    /// <summary>An order that the random player has accepted may need what the kitchen lacks.</summary>
    private Mistake MistakeIn(IceCream order) => HasFlavor(order) ? Mistakes[timeline.Orders % Mistakes.Length] : Mistake.WrongFlavor;

    private void ServeWild()
    {
        var wild = HungryWild!;
        petOrdersInRow = 0;
        hand.Travel((Areas.Id)wild.AreaId);
        Serve(wild.Object.GetAbove<Selectable>()!.GetTouchCollider().Object, nameof(TakingOrderButton));
    }

    private void ServePet()
    {
        var pet = HungryPet!;
        petOrdersInRow++;
        hand.Travel(Areas.Id.My);
        Serve(BalloonOver<WantIceCreamBalloon>(pet) ?? pet.GetTouchCollider().Object, nameof(TakingOrderButton));
    }

    /// <summary>The guest may leave or lose its hunger before the order is taken.</summary>
    private void Serve(SceneObject guest, string orderButton)
    {
        hand.Tap(guest);
        hand.Tap(orderButton);
        if (!IsOrderTaken)
            throw new CoveredException("the order");
        new Cook(play).Enter();
        MakeOrder();
    }

    private void Comb()
    {
        var pet = Pets.First(pet => pet.IsFurballBalloonShowing);
        for (var taps = pet.Furball; taps > 0 && pet.IsFurballBalloonShowing && BalloonOver<FurballBalloon>(pet) is { } balloon; taps--)
            hand.Tap(balloon, pause: .4);
    }

    private void CollectTips()
    {
        var view = play.Get<MainCamera>().Object.Position;
        var tipping = Pets.Where(pet => pet.IsPicnicTipBalloonShowing).OrderBy(pet => (pet.BalloonPos - view).Length());
        foreach (var pet in tipping.Take(8).ToArray())
        {
            if (BalloonOver<PicnicTipBalloon>(pet) is { } balloon)
                hand.Tap(balloon);
        }
    }

    private SceneObject? BalloonOver<T>(PetGameObject pet)
        where T : TapBalloon => play.Find("Play").GetBelow<T>()
        .Where(balloon => balloon.IsShowing)
        .MinBy(balloon => (balloon.Object.WorldPosition - pet.BalloonPos).Length())?.Object;
}
