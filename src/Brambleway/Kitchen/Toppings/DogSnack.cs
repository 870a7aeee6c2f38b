/*
 * Ties the shared bonus topping rules to dogs' own saved level and stock, under separate keys from
 * catnip, so the two are upgraded and used up independently.
 */
using Vesk.Persistence;

namespace Brambleway;

/// <summary>The bonus topping for dogs.</summary>
public sealed class DogSnack(
    DogSnack.LevelPersistence level, DogSnack.AmountPersistence amount, DogSnack.Settings settings, Random random)
    : BonusTopping(level, amount, settings, random)
{
    public sealed record Settings : Tuning;

    public sealed class LevelPersistence(Settings settings) : IntPersistence("DogSnackLevel", 1, min: 1, max: settings.MaxLevel);

    public sealed class AmountPersistence(Settings settings) : Stock("DogSnackAmount", settings);
}
