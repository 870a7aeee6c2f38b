using Topping = Brambleway.ToppingScriptableDictionary.Key;

namespace Brambleway.Tests;

public sealed class RecipeTests
{
    [Fact]
    public void Recipes_use_at_most_four_toppings_and_only_what_is_unlocked_with_their_area()
    {
        var (flavors, toppings) = (new IceCreamScriptableDictionary(), new ToppingScriptableDictionary());
        (IceCream[] Recipes, int Level)[] areas =
        [
            (Recipes.WindBlowBench, 1), (Recipes.DogStatue, 2), (Recipes.Fountain, 3), (Recipes.Gazebo, 5), (Recipes.Pond, 7),
            (Recipes.Busking, 9), (Recipes.Lake, 11),
        ];
        Assert.Empty(
            from area in areas
            from recipe in area.Recipes
            where recipe.Toppings.Length > 4
                || flavors.Get(recipe.Flavor!.Value).UnlockLevel > area.Level
                || recipe.Toppings.Any(key => key is Topping.DogSnack or Topping.Catnip || toppings.Get(key).UnlockLevel > area.Level)
            select recipe.Look);
    }

    [Fact]
    public void The_making_time_counts_each_topping_and_the_cream_even_if_there_is_none() =>
        Assert.Equal((68, 50), (Recipes.Pond[3].MakingTimeSeconds, Recipes.JustACone.MakingTimeSeconds));
}
