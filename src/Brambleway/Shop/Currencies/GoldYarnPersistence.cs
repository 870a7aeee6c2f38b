/*
 * Stores the gold yarn balance apart from silver and bronze.
 */
using Vesk.Persistence;

namespace Brambleway;

public sealed class GoldYarnPersistence() : IntPersistence("GoldYarnBalance");
