/*
 * Stores the coin balance and passes 1700 as its initial value.
 */
using Vesk.Persistence;

namespace Brambleway;

public sealed class CoinPersistence() : IntPersistence("CoinBalance", initial: 1700);
