/*
 * Replaces catalog rows through each dictionary's Rewrite, passing a function that copies the row
 * with one property changed, so the row's other properties keep their values. The level setters
 * rewrite a single key, while the price setters and UpdateProb go through the whole list of keys.
 */
using Topping = Brambleway.ToppingScriptableDictionary;

namespace Brambleway;

/// <summary>Changes the catalogs while the program runs, to try other levels, prices and weights. An id without a row is ignored.</summary>
public static class CatalogTuning
{
    public static void SetUnlockLevel(this FurnitureScriptableDictionary furniture, Furniture.Id id, int level) =>
        furniture.Rewrite(id, row => row with { UnlockLevel = level });

    /// <summary>
    /// Generic over the id's enum, so one method serves a bundle dictionary of whatever id type.
    /// </summary>
    public static void SetUnlockLevel<TId>(this BundleDictionary<TId> bundles, TId id, int level)
        where TId : struct, Enum => bundles.Rewrite(id, row => row with { UnlockLevel = level });

    public static void SetUnlockLevel(this CostumeScriptableDictionary costumes, Costume.Id id, int level) =>
        costumes.Rewrite(id, row => row with { UnlockLevel = level });

    public static void SetUnlockLevel(this IceCreamScriptableDictionary flavors, IceCreamScriptableDictionary.Key key, int level) =>
        flavors.Rewrite(key, row => row with { UnlockLevel = level });

    public static void SetUnlockLevel(this Topping toppings, Topping.Key key, int level) =>
        toppings.Rewrite(key, row => row with { UnlockLevel = level });

    /// <summary>
    /// Walks the list from KeysToList rather than the dictionary itself, because Rewrite changes
    /// the dictionary at each step.
    /// </summary>
    public static void SetPriceAll<TId>(this BundleDictionary<TId> bundles, int price)
        where TId : struct, Enum => bundles.KeysToList().ForEach(id => bundles.Rewrite(id, row => row with { Price = price }));

    /// <summary>
    /// With a price of 5, a row with price 12 and unlock level 3 becomes price 5, still with unlock
    /// level 3.
    /// </summary>
    public static void SetPriceAll(this IceCreamScriptableDictionary flavors, int price) =>
        flavors.KeysToList().ForEach(key => flavors.Rewrite(key, row => row with { Price = price }));

    public static void SetPriceAll(this Topping toppings, int price) =>
        toppings.KeysToList().ForEach(key => toppings.Rewrite(key, row => row with { Price = price }));

    /// <summary>Gives all pieces the same weight.</summary>
    public static void UpdateProb(this FurnitureScriptableDictionary furniture) => furniture.KeysToList().ForEach(id =>
        furniture.Rewrite(id, static row => row with { Probability = FurnitureScriptableDictionary.DefaultProbability }));

    /// <summary>
    /// Only reads the row; the delivery time is not rewritten here.
    /// </summary>
    public static double GetDeliverySeconds(this FurnitureScriptableDictionary.Value piece) => piece.DeliverySeconds;
}
