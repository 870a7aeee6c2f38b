using Engine;
using Vesk.Event;
using Vesk.Persistence;

namespace Brambleway;

public sealed partial class TrashCan
{
    private const string RestKey = "TrashCanRest";

    [Inject] private readonly Settings settings = null!;
    [Inject] private readonly LevelPersistence level = null!;
    [Inject] private readonly Preferences preferences = null!;

    public int Capacity => CalculateCapacity(level.Value);

    /// <summary>Throws that are left. The first read stores the capacity, so that an upgrade does not fill it up.</summary>
    public int RestCapacity
    {
        get
        {
            if (!preferences.Has(RestKey))
                preferences.Set(RestKey, Capacity);
            return preferences.Get(RestKey, Capacity);
        }
        set => preferences.Set(RestKey, Math.Clamp(value, 0, Capacity));
    }

    public int CalculateCapacity(int level) => settings.StartCapacity + level * settings.CapacityPerLevel;

    public void ClearTrashCan() => RestCapacity = Capacity;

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

    /// <summary>The ice cream was thrown away.</summary>
    public sealed class PutTrashSubject : Subject<PutTrashSubject.Event>
    {
        public readonly record struct Event;
    }
}
