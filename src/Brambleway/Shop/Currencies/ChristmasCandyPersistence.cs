/*
 * Stores the Christmas candy balance under a key of its own.
 */
using Vesk.Persistence;

namespace Brambleway;

public sealed class ChristmasCandyPersistence() : IntPersistence("ChristmasCandyBalance");
