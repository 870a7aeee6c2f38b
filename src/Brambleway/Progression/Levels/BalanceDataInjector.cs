/*
 * Converts the stored experience once per table version, on the first frame; when the versions
 * match, it does nothing.
 */
using Engine;

namespace Brambleway;

/// <summary>Moves the stored experience onto this build's table, keeping the level and the earned share of it.</summary>
public sealed class BalanceDataInjector : Component
{
    [Inject] private readonly User.Settings settings = null!;
    [Inject] private readonly User.LevelPersistence level = null!;
    [Inject] private readonly User.ExperiencePersistence experience = null!;

    public void InjectUserExp()
    {
        if (experience.ExpVersion == settings.RebalancedExpVersion)
            return;
        var table = settings.RequiredExperience(settings.RebalancedExpVersion);
        // The share is read before the value is overwritten. At level 3 with half earned, a table
        // of 100, 200, 300 gives 100 + 200 + 150 = 450. Beyond the table's end the share counts as
        // 0.
        var earned = experience.LevelExperienceRate * table.ElementAtOrDefault(level.Value - 1);
        experience.Value = table.Take(level.Value - 1).Sum() + (int)earned;
        experience.ExpVersion = settings.RebalancedExpVersion;
        Logger.Info($"exp ver {experience.ExpVersion}", nameof(BalanceDataInjector));
    }

    protected override void FirstFrame() => InjectUserExp();
}
