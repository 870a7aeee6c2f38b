using Vesk.Persistence;

namespace Brambleway;

/// <summary>The flavours that the player owns.</summary>
public sealed class IceCreamPersistence() : EnumOwnPersistence<IceCreamScriptableDictionary.Key>("IsOwnIceCream");
