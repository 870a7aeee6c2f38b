using Vesk.Persistence;

namespace Brambleway;

/// <summary>The player's level and experience.</summary>
public sealed class User(User.LevelPersistence level, User.ExperiencePersistence experience)
{
    public enum Level
    {
        Lv1 = 1, Lv2, Lv3, Lv4, Lv5, Lv6, Lv7, Lv8, Lv9, Lv10, Lv11, Lv12, Lv13,
    }

    public Level CurrentLevel => (Level)level.Value;

    public int Experience => experience.Value;

    /// <summary>Entry i is the experience that completes level i + 1.</summary>
    public readonly record struct RebalancedRequiredExp(int Version, int[] RebalancedRequiredExperience);

    public sealed record Settings(int RebalancedExpVersion, RebalancedRequiredExp[] RebalancedRequiredExp)
    {
        public static readonly Settings Default = new(
            RebalancedExpVersion: 0,
            [new(0, [700, 2400, 4500, 7500, 12_000, 17_000, 27_000, 34_000, 41_000, 46_000, 51_000, 56_000, 66_000])]);

        /// <summary>An unknown version reads as the table of this build.</summary>
        public int[] RequiredExperience(int version) =>
            Array.Find(RebalancedRequiredExp, table => table.Version == version).RebalancedRequiredExperience
            ?? RebalancedRequiredExp.First(table => table.Version == RebalancedExpVersion).RebalancedRequiredExperience;
    }

    /// <summary>Its change event is the game's level-up signal.</summary>
    public sealed class LevelPersistence() : IntPersistence("UserLevel", initial: 1, min: 1, max: (int)Level.Lv13);

    /// <summary>Counts over the whole game; a level-up does not reset it.</summary>
    public sealed class ExperiencePersistence(
        Settings settings, LevelPersistence level, Preferences preferences)
        : IntPersistence("UserExperience")
    {
        private const string VersionKey = "UserExpVersion";

        /// <summary>The version of the table by which the stored experience is counted.</summary>
        public int ExpVersion
        {
            get => preferences.Get(VersionKey, 0);
            set => preferences.Set(VersionKey, value);
        }

        public int[] RequiredExperience => settings.RequiredExperience(ExpVersion);

        /// <summary>The experience at which the current level is complete.</summary>
        public int RequiredAccExp => Steps.EndOf(level.Value);

        /// <summary>What is still missing to complete the current level.</summary>
        public int RequiredExp => Steps.MissingIn(level.Value, Value);

        /// <summary>The share of the current level that is earned.</summary>
        public float LevelExperienceRate => Steps.ShareOf(level.Value, Value);

        private LevelSteps Steps => new(RequiredExperience);

        public bool IsExperienceEnough() => RequiredExp == 0;

        public override int GetMax() => Steps.Total;
    }
}
