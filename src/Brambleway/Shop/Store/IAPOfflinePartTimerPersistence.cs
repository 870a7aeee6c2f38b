using Vesk.Persistence;

namespace Brambleway;

/// <summary>Whether the player has the part-timer who minds the stand for whole nights.</summary>
public sealed class IAPOfflinePartTimerPersistence() : BoolPersistence("OwnIAPOfflinePartTimer", initial: false);
