using Vesk.Localize;
using static Brambleway.ConeScriptableDictionary.Key;
using static Brambleway.ToppingScriptableDictionary.Key;
using Flavor = Brambleway.IceCreamScriptableDictionary.Key;
using OrderIceCream = Brambleway.BreedScriptableDictionary.Value.OrderIceCream;

namespace Brambleway;

/// <summary>
/// What the guests of each area order, and how often. A wild breed's favourite is the recipe at the index of its slot.
/// At most half of an area's recipes need what the shop sells only from then on, since guests don't ask what the player owns.
/// </summary>
public static class Recipes
{
    /// <summary>Up to level 3, players read the pad at leisure and look for each thing; they should lose no heart by it.</summary>
    private const int NewcomerSec = 180;

    /// <summary>Up to level 6.</summary>
    private const int LearnerSec = 110;

    /// <summary>Enough to throw one ice cream away and begin again, also where each step needs a click on the arrows.</summary>
    private const int PractisedSec = 95;

    public static readonly IceCream[] WindBlowBench = Within(NewcomerSec,
    [
        new(Original, Flavor.Vanilla,    Sprinkles),
        new(Cup,      Flavor.Vanilla,    Sprinkles),
        new(Special,  Flavor.Vanilla),
        new(Cup,      Flavor.Vanilla),
    ]);

    public static readonly IceCream[] DogStatue = Within(NewcomerSec,
    [
        new(Original, Flavor.Vanilla),
        new(Cup,      Flavor.Vanilla,    Sprinkles),
        new(Cup,      Flavor.Vanilla,    Chocolate, Cherries),
        new(Special,  Flavor.Vanilla,    Sprinkles),
    ]);

    public static readonly IceCream[] Fountain = Within(NewcomerSec,
    [
        new(Special,  Flavor.Strawberry, Cherries),
        new(Original, Flavor.Vanilla,    Cherries),
        new(Original, Flavor.Strawberry, Chocolate),
        new(Cup,      Flavor.Vanilla,    Sprinkles, Chocolate),
    ]);

    public static readonly IceCream[] Gazebo = Within(LearnerSec,
    [
        new(Special,  Flavor.Chocolate,  WaferStick),
        new(Cup,      Flavor.Strawberry, Sprinkles),
        new(Original, Flavor.Strawberry, Chocolate, Cherries),
        new(Special,  Flavor.Vanilla,    Chocolate, WaferStick),
    ]);

    public static readonly IceCream[] Pond = Within(PractisedSec,
    [
        new(Original, Flavor.Chocolate,  Cherries),
        new(Special,  Flavor.Chocolate,  Strawberry, WaferStick),
        new(Cup,      Flavor.Mint,       Chocolate, Cherries, WaferStick),
        new(Cup,      Flavor.Strawberry, Sprinkles, WaferStick),
    ]);

    public static readonly IceCream[] Busking = Within(PractisedSec,
    [
        new(Original, Flavor.Mint,       Chocolate),
        new(Cup,      Flavor.Strawberry, Strawberry, Sprinkles),
        new(Cup,      Flavor.Chocolate,  Pretzel, Sprinkles, Cherries),
        new(Special,  Flavor.Banana,     Chocolate, Pretzel),
    ]);

    public static readonly IceCream[] Lake = Within(PractisedSec,
    [
        new(Cup,      Flavor.GreenTea,   Chocolate, WaferStick),
        new(Original, Flavor.Banana,     Strawberry, Pretzel),
        new(Special,  Flavor.GreenTea,   GummyBear, Pretzel, Cherries, WaferStick),
        new(Original, Flavor.Vanilla,    Strawberry, Cherries, Sprinkles),
        new(Special,  Flavor.Mint,       Pretzel, WaferStick),
    ]);

    public static readonly IceCream JustACone = new(Original, null) { OrderPostItMessage = Language.Id.JustAConePlease };

    public static readonly IceCream OnlyCup = new(Cup, null) { OrderPostItMessage = Language.Id.OnlyCupPlease };

    public static IceCream Tutorial => WindBlowBench[0];

    /// <summary>What a breed orders. A wild one prefers the recipe of its slot; the others know only the first recipe.</summary>
    public static IReadOnlyList<OrderIceCream> OrdersOf(BreedScriptableDictionary.Value breed)
    {
        if (breed.WildlifeArea is not { } area)
            return [new(Tutorial, 10)];
        var recipes = In(area);
        var favorite = recipes[BreedCatalog.Rows.Where(row => row.WildlifeArea == area).TakeWhile(row => row.Key != breed.Key).Count()];
        var plain = breed.Species == BreedScriptableDictionary.Species.Dog ? JustACone : OnlyCup;
        OrderIceCream[] bare = area is WildlifeArea.Id.WindBlowBench or WildlifeArea.Id.DogStatue
            ? []
            : [new(plain with { BaseSec = favorite.BaseSec }, 2)];
        return
        [
            new(favorite, 30),
            .. recipes.Where(recipe => recipe != favorite).Select(static recipe => new OrderIceCream(recipe, 10)),
            new(favorite.WithDoubleTip(), 8),
            new(favorite.WithQuintTip(), 2),
            .. bare,
        ];
    }

    public static IceCream WithDoubleTip(this IceCream recipe) => recipe with { Type = IceCream.OrderType.SatisfiedDoubleTipCoin };

    public static IceCream WithQuintTip(this IceCream recipe) =>
        recipe with { Type = IceCream.OrderType.SatisfiedQuintTipCoin, OrderPostItMessage = Language.Id.GiveMeAHighfive };

    private static IceCream[] In(WildlifeArea.Id area) => area switch
    {
        WildlifeArea.Id.DogStatue => DogStatue,
        WildlifeArea.Id.Fountain => Fountain,
        WildlifeArea.Id.Gazebo => Gazebo,
        WildlifeArea.Id.Pond => Pond,
        WildlifeArea.Id.Busking => Busking,
        WildlifeArea.Id.Lake => Lake,
        _ => WindBlowBench,
    };

    private static IceCream[] Within(int baseSec, IceCream[] recipes) => Array.ConvertAll(recipes, recipe => recipe with { BaseSec = baseSec });
}
