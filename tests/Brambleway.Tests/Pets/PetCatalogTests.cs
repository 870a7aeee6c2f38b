/*
 * Checks the tables of breeds, costumes, furniture, ice creams and toppings against one another,
 * so that a row that does not fit its partners fails here and not in play. The breed and costume
 * tables are built directly and need no scene. The last test starts a ScenePlayer, because random
 * orders depend on the level of a game.
 */
using Art;
using Player;
using Vesk.Localize;
using Breed = Brambleway.BreedScriptableDictionary.Key;

namespace Brambleway.Tests;

public sealed class PetCatalogTests
{
    private readonly BreedScriptableDictionary breeds = new();
    private readonly CostumeScriptableDictionary costumes = new();

    [Fact]
    public void Every_breed_and_costume_has_a_row_that_fits_the_other_tables()
    {
        var furniture = new FurnitureScriptableDictionary();
        // Except leaves the enum values that have no row, so Wegie has to be the one breed without
        // one.
        Assert.Equal([Breed.Wegie], Enum.GetValues<Breed>().Except(breeds.KeysToList()));
        // Order keeps duplicates, so this fails for a costume that no breed lists and also for one
        // that two breeds list.
        Assert.Equal(Enum.GetValues<Costume.Id>(), breeds.KeysToList().SelectMany(key => breeds.Get(key).CostumeIds).Order());
        Assert.All(breeds.KeysToList().Select(breeds.Get), breed =>
        {
            Assert.NotEmpty(breed.OrderIceCreams);
            Assert.All(breed.FavoriteAttachableFurniture.Select(furniture.Get), favorite =>
            {
                // Furniture without an owner species falls back to the breed's own and passes.
                Assert.Equal(breed.Species, favorite.OwnerSpecies ?? breed.Species);
                if (Poses.Special(breed.Key) is (not Pose.Sit, _))
                    Assert.Contains(breed.Key, favorite.OwnerPet!);
            });
        });
    }

    [Fact]
    public void Lists_go_by_area_source_grade_and_level()
    {
        Assert.Equal([Breed.Goldie, Breed.Cheese], breeds.GetLiveIn(WildlifeArea.Id.WindBlowBench).Take(2));
        Assert.Empty(breeds.GetLiveIn(WildlifeArea.Id.NomadCatArea1));

        // Each time, only the first is of the right source, grade and level.
        Assert.Equal([Breed.Pokey], Listed(breeds.GetSpecialBoxKeyProbList(Grade.Rare).Select(row => row.Breed), Breed.Pokey, Breed.Hamsta, Breed.Pink));
        Assert.Equal([Breed.Santa], Listed(breeds.GetChristmasBoxKeyProbList(Grade.Unique).Select(row => row.Breed), Breed.Santa, Breed.Pink, Breed.Hamsta));
        Assert.Equal([Costume.Id.CheeseHeadBand], Listed(costumes.GetCostumeBoxList(1), Costume.Id.CheeseHeadBand, Costume.Id.LionMane, Costume.Id.BananaHat));
        Assert.Equal(
            [Costume.Id.Crocodile],
            Listed(costumes.GetCostumeShopKeyProbList(Grade.Unique, 3).Select(row => row.Id), Costume.Id.Crocodile, Costume.Id.BananaHat, Costume.Id.GoldTiara));
        Assert.DoesNotContain(Costume.Id.Crocodile, costumes.GetShopList(1));
        Assert.Contains(Costume.Id.Crocodile, costumes.GetShopList(2));

        // Intersect yields in the order of the candidates, so neither the order of the table nor
        // its other rows matter to the caller.
        static IEnumerable<T> Listed<T>(IEnumerable<T> list, params T[] candidates) => candidates.Intersect(list);
    }

    [Fact]
    public void A_wild_breed_prefers_the_recipe_of_its_slot()
    {
        var orders = breeds.Get(Breed.DoDo).OrderIceCreams;
        // The weights add up to 72, so they are shares of their sum and not percentages.
        Assert.Equal([30, 10, 10, 10, 8, 2, 2], orders.Select(order => order.Prob));
        Assert.Same(Recipes.Fountain[1], orders[0].IceCream);
        Assert.Equal(Language.Id.JustAConePlease, orders[^1].IceCream.OrderPostItMessage);
        Assert.DoesNotContain(breeds.Get(Breed.Tom).OrderIceCreams, order => order.IceCream.Flavor == null);
    }

    [Fact]
    public void Pets_order_only_what_the_level_has_unlocked()
    {
        using var play = new ScenePlayer();
        var (flavors, toppings) = (new IceCreamScriptableDictionary(), new ToppingScriptableDictionary());
        for (var level = 1; level <= 13; level++)
        {
            GameStates.SetLevel(play.Application, level);
            // Orders are random, so 50 are drawn at each of the 13 levels, 650 in all.
            Assert.All(Enumerable.Range(0, 50).Select(_ => play.Application.Get<Pet>().GetRandomOrderIceCream()), order =>
            {
                // An order may have no flavor, as the plain cone of DoDo shows, and then there is
                // nothing to look up.
                if (order.Flavor is { } flavor)
                    Assert.InRange(flavors.Get(flavor).UnlockLevel, 1, level);
                Assert.All(order.Toppings, topping => Assert.True(toppings.Get(topping).UnlockLevel <= level));
            });
        }
    }
}
