using Vesk.Persistence;

namespace Brambleway;

/// <summary>Whether the player has laid a row of fences.</summary>
public sealed class FenceRowHintPersistence() : BoolPersistence("KnowsFenceRows", initial: false);
