using Vesk.Persistence;

namespace Brambleway;

/// <summary>Whether the player was told what the gauge in the kitchen shows.</summary>
public sealed class KnowsPatiencePersistence() : BoolPersistence("KnowsPatience", initial: false);
