using Player;
using R3;
using Topping = Brambleway.ToppingScriptableDictionary.Key;

namespace Brambleway.Tests;

/// <summary>Whole orders, from the first swipe to the return to the park.</summary>
public sealed class ServingTests : KitchenVisit
{
    [Theory]
    [InlineData(Mistake.None, 5)]
    [InlineData(Mistake.WrongCone, 3)]
    [InlineData(Mistake.WrongFlavor, 3)]
    [InlineData(Mistake.TooLittleCream, 3)]
    [InlineData(Mistake.TooMuchCream, 3)]
    [InlineData(Mistake.NoToppings, 3)]
    [InlineData(Mistake.TooManyPieces, 4)]
    [InlineData(Mistake.WrongTopping, 4)]
    [InlineData(Mistake.WrongCone | Mistake.TooMuchCream, 1)]
    [InlineData(Mistake.EmptyHands, 0)]
    public void Each_mistake_costs_its_hearts_and_the_kitchen_lingers_only_for_hearts(Mistake mistake, int hearts)
    {
        var hasHeartsFlown = false;
        using var listening = Play.Get<Picket.HeartMoveCompleteSubject>().Stream.Subscribe(_ => hasHeartsFlown = true);
        Cook.MakeOrder(mistake);
        Cook.HandOver();
        Assert.Equal(hearts, Play.Get<Evaluator>().PureRate);

        Play.WaitUntil(() => hasHeartsFlown, "the hearts");
        Play.Wait(seconds: .9);
        var lingers = hearts > 0 && !Play.Get<Pet>().IsMaxLevel(Cook.Kitchen.PetGuest!.Data);
        Assert.Equal(lingers ? SubScene.Scene.Kitchen : SubScene.Scene.World, Play.Get<SubScene>().Current);
        Play.Wait(seconds: .2);
        Assert.Equal(SubScene.Scene.World, Play.Get<SubScene>().Current);
    }

    [Fact]
    public void Bonus_toppings_leave_the_stock_when_they_are_rated_whoever_eats_them()
    {
        var (snacks, catnip) = (Play.Get<DogSnack>().Amount, Play.Get<Catnip>().Amount);
        (snacks.Value, catnip.Value) = (9, 9);
        Cook.MakeOrder();
        Cook.AddTopping(Topping.DogSnack, 3);
        Cook.AddTopping(Topping.Catnip, 3);
        Assert.Equal((9, 9), (snacks.Value, catnip.Value));
        Cook.HandOver();
        Assert.Equal((6, 6, 1), (snacks.Value, catnip.Value, Play.Get<Evaluator>().AdsRate));

        Cook.Leave();
        Play.Wait(seconds: 3);
        Cook.Welcome(Guest, Recipes.JustACone);
        Cook.Serve();
        Assert.Equal((6, 6, 5), (snacks.Value, catnip.Value, Play.Get<Evaluator>().PureRate));
    }
}
