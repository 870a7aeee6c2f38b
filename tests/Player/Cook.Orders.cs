using Brambleway;
using Engine;
using Cone = Brambleway.ConeScriptableDictionary.Key;
using Flavor = Brambleway.IceCreamScriptableDictionary.Key;
using Topping = Brambleway.ToppingScriptableDictionary.Key;

namespace Player;

/// <summary>What the cook gets wrong; mistakes combine.</summary>
[Flags]
public enum Mistake
{
    None = 0,
    WrongCone = 1,

    /// <summary>Needs a second flavour.</summary>
    WrongFlavor = 2,
    TooLittleCream = 4,
    TooMuchCream = 8,
    NoToppings = 16,

    /// <summary>One piece more of each ordered topping.</summary>
    TooManyPieces = 32,

    /// <summary>One piece of an owned topping that was not ordered.</summary>
    WrongTopping = 64,

    /// <summary>Makes nothing at all.</summary>
    EmptyHands = 128,
}

public sealed partial class Cook
{
    private OrderPad Pad => play.Get<OrderPad>();

    /// <summary>Has a pet order a recipe, and waits for the kitchen.</summary>
    public void Welcome(PetGameObject guest, IceCream recipe)
    {
        guest.WantIceCream = recipe;
        guest.OnTakingOrder();
        Enter();
    }

    /// <summary>After an order was taken: makes it, hands it over and waits for the park.</summary>
    public void Serve(Mistake mistake = Mistake.None)
    {
        Enter();
        MakeOrder(mistake);
        HandOver();
        Leave();
    }

    /// <summary>Makes what the pad shows, without the toppings that the player doesn't own.</summary>
    public void MakeOrder(Mistake mistake = Mistake.None)
    {
        if (mistake.HasFlag(Mistake.EmptyHands) || Pad.Cone is not { } cone)
            return;
        TakeCone(mistake.HasFlag(Mistake.WrongCone) ? Enum.GetValues<Cone>().First(other => other != cone) : cone);
        if (Pad.Cream is not { } flavor)
            return;
        SelectFlavor(mistake.HasFlag(Mistake.WrongFlavor) ? OtherThan(flavor) : flavor);
        PutOnHolder();
        Pour((mistake.HasFlag(Mistake.TooLittleCream), mistake.HasFlag(Mistake.TooMuchCream)) switch
        {
            (true, _) => LetGo.BelowTheBand,
            (_, true) => LetGo.AboveTheBand,
            _ => LetGo.InsideTheBand,
        });
        Garnish(mistake);
    }

    /// <summary>Drags the ice cream to the guest's paw; with empty hands it sends the guest away.</summary>
    public void HandOver()
    {
        GoTo(Station.Guest);
        if (Maker.MakingCone == null)
            SendAway();
        else
            DragTo(play.Find("Paw"));
    }

    /// <summary>Taps the paw of a guest for whom there is nothing, and confirms it.</summary>
    public void SendAway()
    {
        play.TapAt(play.PixelOf(play.Find("Paw/Sprite").Get<HitArea>()));
        play.Wait(seconds: .5);
        play.Tap("LeftOption/LeftOption");
    }

    /// <summary>Waits until the kitchen has slid out.</summary>
    public void Leave()
    {
        play.Wait(seconds: 2);
        play.WaitUntil(() => !Kitchen.Container.Active, "the return to the park");
    }

    private Flavor OtherThan(Flavor flavor) => play.Get<IceCreamPersistence>().Available.First(other => other != flavor);

    private void Garnish(Mistake mistake)
    {
        var ordered = Enum.GetValues<Topping>().Where(topping => Pad.AmountOf(topping) > 0 && play.Get<ToppingPersistence>().IsOwn(topping)).ToList();
        foreach (var topping in mistake.HasFlag(Mistake.NoToppings) ? [] : ordered)
            AddTopping(topping, Pad.AmountOf(topping) + (mistake.HasFlag(Mistake.TooManyPieces) ? 1 : 0));
        if (mistake.HasFlag(Mistake.WrongTopping))
            AddTopping(play.Get<ToppingPersistence>().Available.Except([.. ordered, Topping.DogSnack, Topping.Catnip]).First(), 1);
    }
}
