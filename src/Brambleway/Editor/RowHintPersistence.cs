using Vesk.Persistence;

namespace Brambleway;

/// <summary>Whether the player has laid a row of tiles.</summary>
public sealed class RowHintPersistence() : BoolPersistence("KnowsRows", initial: false);
