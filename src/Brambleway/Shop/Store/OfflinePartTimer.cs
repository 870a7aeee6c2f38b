using Vesk.Persistence;

namespace Brambleway;

/// <summary>Minds the stand while the game is closed, for a number of hours that the shop raises.</summary>
public sealed class OfflinePartTimer(
    OfflinePartTimer.Settings settings, OfflinePartTimer.LevelPersistence level, IAPOfflinePartTimerPersistence pro)
{
    public bool IsPro => pro.Value;

    public float WorkHours => IsPro ? settings.IapHour : HoursAt(level.Value);

    public float HoursAt(int atLevel) => settings.DefaultHour + settings.AdditionalHourPerLevel * (atLevel - 1);

    public sealed record Settings
    {
        public float DefaultHour { get; init; } = 2;

        public float AdditionalHourPerLevel { get; init; } = 1;

        /// <summary>Coins for the upgrade from level n, at index n - 1.</summary>
        public IReadOnlyList<int> Prices { get; init; } = [250, 450, 700, 1000, 1400, 2000];

        public int MaxLevel => Prices.Count + 1;

        public int IapHour { get; init; } = 12;
    }

    public sealed class LevelPersistence(Settings settings)
        : IntPersistence("ShopOfflinePartTimerLevel", initial: 1, min: 1, max: settings.MaxLevel);
}
