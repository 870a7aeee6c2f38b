/*
 * Stores the clover balance, passing neither a maximum nor an initial value.
 */
using Vesk.Persistence;

namespace Brambleway;

public sealed class CloverPersistence() : IntPersistence("CloverBalance");
