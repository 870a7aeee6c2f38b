/*
 * Stores whether the combo is owned, false until set.
 */
using Vesk.Persistence;

namespace Brambleway;

public sealed class ComboPersistence() : BoolPersistence("OwnCombo", initial: false);
