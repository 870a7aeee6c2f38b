/*
 * Turns a breed's area into a weighted list of ice creams, from which GetRandomOrderIceCream draws
 * one. The list is built anew at each read. It ties two orders together, that of the rows in
 * BreedCatalog and that of the recipes returned by RecipesOf.
 */
using Vesk.Util;

namespace Brambleway;

public sealed partial class BreedScriptableDictionary
{
    public readonly partial record struct Value
    {
        /// <summary>What the breed orders. A wild one prefers the recipe of its slot; the others know only the first recipe.</summary>
        public IReadOnlyList<OrderIceCream> OrderIceCreams
        {
            get
            {
                if (WildlifeArea is not { } area)
                    return [new(Recipes.Tutorial, 10)];
                var (key, recipes) = (Key, RecipesOf(area));
                // The count of the area's rows before this breed is its slot. DoDo comes after
                // Curry at the Fountain, so it gets recipes[1].
                var favorite = recipes[BreedCatalog.Rows.Where(row => row.WildlifeArea == area).TakeWhile(row => row.Key != key).Count()];
                var plain = Species == Species.Dog ? Recipes.JustACone : Recipes.OnlyCup;
                // Outside the first two areas a dog may also ask for a bare cone and a cat for a
                // bare cup, with the favourite's BaseSec.
                OrderIceCream[] bare = area is Brambleway.WildlifeArea.Id.WindBlowBench or Brambleway.WildlifeArea.Id.DogStatue
                    ? []
                    : [new(plain with { BaseSec = favorite.BaseSec }, 2)];
                // Weights are relative and need not add up to 100. With three other recipes and a
                // bare order they make 30 + 30 + 8 + 2 + 2 = 72.
                return
                [
                    new(favorite, 30),
                    .. recipes.Where(recipe => recipe != favorite).Select(recipe => new OrderIceCream(recipe, 10)),
                    new(favorite.WithDoubleTip(), 8),
                    new(favorite.WithQuintTip(), 2),
                    .. bare,
                ];
            }
        }

        public IceCream GetRandomOrderIceCream(Random random) => random.GetProbabilisticRandomElement(OrderIceCreams).IceCream;

        public readonly record struct OrderIceCream(IceCream IceCream, int Prob) : IRandomable
        {
            public int GetProbability() => Prob;
        }
    }

    /// <summary>
    /// AreaOf yields seven areas and six are listed, so the default arm serves WindBlowBench.
    /// </summary>
    private static IceCream[] RecipesOf(WildlifeArea.Id area) => area switch
    {
        WildlifeArea.Id.DogStatue => Recipes.DogStatue,
        WildlifeArea.Id.Fountain => Recipes.Fountain,
        WildlifeArea.Id.Gazebo => Recipes.Gazebo,
        WildlifeArea.Id.Pond => Recipes.Pond,
        WildlifeArea.Id.Busking => Recipes.Busking,
        WildlifeArea.Id.Lake => Recipes.Lake,
        _ => Recipes.WindBlowBench,
    };
}
