using Vesk.Persistence;

namespace Brambleway;

/// <summary>Whether the player knows that a click on a ghost lays the whole row.</summary>
public sealed class RowHintPersistence() : BoolPersistence("KnowsRows", initial: false);
