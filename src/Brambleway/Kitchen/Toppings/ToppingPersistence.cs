using Vesk.Persistence;

namespace Brambleway;

/// <summary>The toppings that the player owns.</summary>
public sealed class ToppingPersistence() : EnumOwnPersistence<ToppingScriptableDictionary.Key>("IsOwnTopping")
{
    /// <summary>Owned from the first run.</summary>
    public static readonly ToppingScriptableDictionary.Key[] Defaults =
        [ToppingScriptableDictionary.Key.Sprinkles, ToppingScriptableDictionary.Key.DogSnack, ToppingScriptableDictionary.Key.Catnip];
}
