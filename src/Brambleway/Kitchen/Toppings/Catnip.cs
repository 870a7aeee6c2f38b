/*
 * Ties the shared bonus topping rules to cats' own saved level and stock; one Settings record
 * bounds both, by default levels 1 to 5 and 99 pieces.
 */
using Vesk.Persistence;

namespace Brambleway;

/// <summary>The bonus topping for cats.</summary>
public sealed class Catnip(Catnip.LevelPersistence level, Catnip.AmountPersistence amount, Catnip.Settings settings, Random random)
    : BonusTopping(level, amount, settings, random)
{
    public sealed record Settings : Tuning;

    public sealed class LevelPersistence(Settings settings) : IntPersistence("CatnipLevel", 1, min: 1, max: settings.MaxLevel);

    public sealed class AmountPersistence(Settings settings) : Stock("CatnipAmount", settings);
}
