/*
 * Checks the tables of recipes, breeds and levels against each other without running the game.
 * Each test builds the dictionaries it needs, so no state passes between tests and their order
 * does not matter. Two of them collect the offending entries and expect none, so a failure lists
 * which recipes or guests break the rule. Areas and their levels are typed in by hand, so a new
 * area needs an entry in both lists and in the inline data.
 */
using Topping = Brambleway.ToppingScriptableDictionary.Key;

namespace Brambleway.Tests;

public sealed class RecipeTests
{
    [Fact]
    public void Recipes_use_at_most_four_toppings_and_only_what_is_unlocked_with_their_area()
    {
        // Each recipe here needs a flavor, since reading the value of a missing one throws.
        var (flavors, toppings) = (new IceCreamScriptableDictionary(), new ToppingScriptableDictionary());
        (IceCream[] Recipes, int Level)[] areas =
        [
            (Recipes.WindBlowBench, 1), (Recipes.DogStatue, 2), (Recipes.Fountain, 3), (Recipes.Gazebo, 5), (Recipes.Pond, 7),
            (Recipes.Busking, 9), (Recipes.Lake, 11),
        ];
        // At the Fountain, level 3, a topping of level 3 passes and one of level 4 is reported.
        // DogSnack and Catnip are reported whatever their level.
        Assert.Empty(
            from area in areas
            from recipe in area.Recipes
            where recipe.Toppings.Length > 4
                || flavors.Get(recipe.Flavor!.Value).UnlockLevel > area.Level
                || recipe.Toppings.Any(key => key is Topping.DogSnack or Topping.Catnip || toppings.Get(key).UnlockLevel > area.Level)
            select recipe.Look);
    }

    /// <summary>The player has bought what the shop sold before the area opened, and nothing since.</summary>
    [Theory]
    [InlineData(WildlifeArea.Id.WindBlowBench, 0, 0)]
    [InlineData(WildlifeArea.Id.DogStatue, .1, .25)]
    [InlineData(WildlifeArea.Id.Fountain, .3, .5)]
    [InlineData(WildlifeArea.Id.Gazebo, .3, .5)]
    [InlineData(WildlifeArea.Id.Pond, .3, .5)]
    [InlineData(WildlifeArea.Id.Busking, .3, .5)]
    [InlineData(WildlifeArea.Id.Lake, .3, .5)]
    public void Most_orders_of_a_new_area_can_be_made_at_once(WildlifeArea.Id area, double least, double most)
    {
        var (breeds, levels) = (new BreedScriptableDictionary(), new LevelContentsScriptableDictionary(new(), new(), new()));
        var orders = breeds.GetLiveIn(area).SelectMany(breed => breeds.Get(breed).OrderIceCreams).ToList();
        // An item of level 1 never counts as new, which is how the first area comes to a share of
        // 0.
        var tempting = orders.Where(order => NeedsOf(order.IceCream).Any(level => level > 1 && level == levels.GetLevel(area)));
        // The probabilities act as weights: orders of 3 and 1, with only the second tempting, give
        // .25.
        Assert.InRange((double)tempting.Sum(order => order.Prob) / orders.Sum(order => order.Prob), least, most);

        IEnumerable<int> NeedsOf(IceCream recipe) =>
            recipe.Toppings.Select(levels.GetLevel).Append(recipe.Flavor is { } flavor ? levels.GetLevel(flavor) : 1);
    }

    /// <summary>The first heart is lost when a third of the time is left.</summary>
    [Theory]
    [InlineData(1, 3, 120)]
    [InlineData(4, 6, 70)]
    [InlineData(7, 12, 60)]
    public void Who_makes_an_order_at_leisure_loses_no_heart(int lowest, int highest, float seconds)
    {
        var breeds = new BreedScriptableDictionary();
        (WildlifeArea.Id Id, int Level)[] areas =
            [(WildlifeArea.Id.WindBlowBench, 1), (WildlifeArea.Id.DogStatue, 2), (WildlifeArea.Id.Fountain, 3), (WildlifeArea.Id.Gazebo, 5),
            (WildlifeArea.Id.Pond, 7), (WildlifeArea.Id.Busking, 9), (WildlifeArea.Id.Lake, 11)];
        // Patience is a percentage, and .65 stays just below the two thirds that pass before the
        // first heart goes. With a patience of 100, a recipe of 123 s leaves 79.95 s, enough for
        // levels 4 to 6 but not for 1 to 3.
        Assert.Empty(
            from area in areas
            where area.Level >= lowest && area.Level <= highest
            from breed in breeds.GetLiveIn(area.Id).Select(breeds.Get)
            from order in breed.OrderIceCreams
            let time = order.IceCream.MakingTimeSeconds * breed.Patience * .01f * .65f
            where time < seconds
            select $"{breed.Key} waits {time} s for {order.IceCream.Look}");
    }

    [Fact]
    public void The_making_time_counts_each_topping_and_the_cream_even_if_there_is_none() =>
        Assert.Equal((123, 50), (Recipes.Pond[2].MakingTimeSeconds, Recipes.JustACone.MakingTimeSeconds));
}
