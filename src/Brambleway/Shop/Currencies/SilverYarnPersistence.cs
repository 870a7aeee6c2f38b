/*
 * Stores the silver yarn balance; Purses selects it by this type.
 */
using Vesk.Persistence;

namespace Brambleway;

public sealed class SilverYarnPersistence() : IntPersistence("SilverYarnBalance");
