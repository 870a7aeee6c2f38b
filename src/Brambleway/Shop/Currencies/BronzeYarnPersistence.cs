/*
 * Stores the bronze yarn balance; Purses selects it by this type.
 */
using Vesk.Persistence;

namespace Brambleway;

public sealed class BronzeYarnPersistence() : IntPersistence("BronzeYarnBalance");
