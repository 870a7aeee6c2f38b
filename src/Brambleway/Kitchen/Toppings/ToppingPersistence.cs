using Vesk.Persistence;

namespace Brambleway;

/// <summary>The toppings that the player owns.</summary>
public sealed class ToppingPersistence() : EnumOwnPersistence<ToppingScriptableDictionary.Key>("IsOwnTopping");
