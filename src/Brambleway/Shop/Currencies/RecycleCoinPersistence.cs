/*
 * Stores the recycle coin balance, separate from the ordinary coins.
 */
using Vesk.Persistence;

namespace Brambleway;

public sealed class RecycleCoinPersistence() : IntPersistence("RecycleCoinBalance");
