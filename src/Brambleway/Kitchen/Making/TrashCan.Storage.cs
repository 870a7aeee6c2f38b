using Vesk.Persistence;

namespace Brambleway;

public sealed partial class TrashCan
{
    public sealed record Settings
    {
        public int StartCapacity { get; init; } = 2;

        public int CapacityPerLevel { get; init; } = 1;

        /// <summary>Coins for the next level, by the current level minus 1.</summary>
        public IReadOnlyList<int> Prices { get; init; } = [150, 300, 600, 1000];

        public int MaxLevel { get; init; } = 5;

        /// <summary>Coins to empty the can.</summary>
        public int ClearPrice { get; init; } = 30;
    }

    public sealed class LevelPersistence(Settings settings) : IntPersistence("TrashCanLevel", 1, min: 1, max: settings.MaxLevel);
}
