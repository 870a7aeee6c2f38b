using Vesk.Util;
using Flavor = Brambleway.IceCreamScriptableDictionary.Key;
using Topping = Brambleway.ToppingScriptableDictionary.Key;

namespace Brambleway;

/// <summary>Draws what a guest orders. It wants nothing that the player doesn't own yet.</summary>
public sealed class OrderDraw(IceCreamPersistence ownedFlavors, ToppingPersistence ownedToppings, Random random)
{
    public IceCream DrawFor(BreedScriptableDictionary.Value breed) => Adapt(breed.GetRandomOrderIceCream(random));

    /// <summary>
    /// Replaces each missing ingredient by an owned one, and leaves out the toppings for which there is none. A recipe that was
    /// changed is no longer the guest's favourite, and brings no extra tip.
    /// </summary>
    private IceCream Adapt(IceCream recipe)
    {
        var hasFlavor = recipe.Flavor is not { } flavor || ownedFlavors.IsOwn(flavor);
        if (hasFlavor && recipe.Toppings.All(ownedToppings.IsOwn))
            return recipe;
        Topping[] others = [.. ownedToppings.Available.Except([.. recipe.Toppings, Topping.DogSnack, Topping.Catnip])];
        random.Shuffle(others);
        return recipe with
        {
            Flavor = hasFlavor ? recipe.Flavor : random.GetRandomElement([.. ownedFlavors.Available.DefaultIfEmpty(Flavor.Vanilla)]),
            Toppings = [.. recipe.Toppings.Where(ownedToppings.IsOwn).Concat(others).Take(recipe.Toppings.Length)],
            Type = IceCream.OrderType.Normal,
            OrderPostItMessage = null,
        };
    }
}
