/*
 * Stores achievement progress and dates in a Preferences file and shows them to the player.
 * ReportProgress writes a value when it is higher than the stored one, and announces an
 * achievement that newly arrives at 100. ShowAchievements reads the same values back through
 * ProgressOf and DateOf and hands them to AchievementsView in a dialog.
 */
using Art;
using Engine;
using Vesk.Localize;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>Keeps the achievements in a file of their own. The player is signed in unless a test says otherwise.</summary>
public sealed class LocalGameServices(Clocks clocks, PlatformScreens screens, Language language, [Inject("DataFolder")] string dataFolder)
    : StandIn(clocks), IGameServices
{
    private readonly Clocks clocks = clocks;
    private readonly Preferences file = new(Path.Combine(dataFolder, "achievements.json"));

    public bool IsAuthenticated => Mode == StandInMode.Works;

    public void Authenticate(Action<bool> completed) => Answer(completed);

    /// <summary>
    /// Bounds whatever the file holds to 0 to 100: negative numbers and NaN fail the test and give
    /// 0, and 250 gives 100.
    /// </summary>
    public double ProgressOf(Achievement achievement) => Read(achievement, "", 0.0) is var stored and > 0 ? Math.Min(stored, 100) : 0;

    /// <summary>Progress never falls, and an achievement is announced once.</summary>
    public void ReportProgress(Achievement achievement, double progress, bool isNew = true)
    {
        progress = Math.Min(progress, 100);
        // Equal progress ends here as well. This is what keeps a second report of 100 from
        // announcing again or changing the date.
        if (progress <= ProgressOf(achievement))
            return;
        file.Set(achievement.Name, progress);
        // With isNew false, 100 is stored without date or banner, and later reports then stop at
        // the check above.
        if (progress >= 100 && isNew)
        {
            file.Set($"{achievement.Name}_date", DateOnly.FromDateTime(clocks.Now));
            Announce(achievement);
        }
        file.Save();
    }

    public void ShowAchievements()
    {
        // Close needs the element that OpenDialog returns, but has to be passed in before that. It
        // captures the variable, which is set by the time the player can click.
        Element view = null!;
        var entries = Achievement.All.Select(achievement =>
            new AchievementsView.Entry(achievement, ProgressOf(achievement), DateOf(achievement)));
        view = screens.OpenDialog("AchievementsView", AchievementsView.Build([.. entries], Close), Close);

        void Close() => screens.Close(view);
    }

    /// <summary>
    /// Looks under the current name first, then under the former one, and then takes the missing
    /// value. Writing uses the current name, so a new value hides the one kept under the former
    /// name.
    /// </summary>
    private T Read<T>(Achievement achievement, string suffix, T missing)
        where T : IParsable<T> =>
        file.Get(achievement.Name + suffix, file.Get(achievement.FormerName + suffix, missing));

    /// <summary>
    /// The smallest date stands for a missing one and becomes an empty text.
    /// </summary>
    private string DateOf(Achievement achievement) =>
        Read(achievement, "_date", DateOnly.MinValue) is var date && date != DateOnly.MinValue ? language.GetTranslatedDate(date) : "";

    private void Announce(Achievement achievement) =>
        screens.Announce(new("AchievementBanner", achievement.Picture(isReached: true), Icons.Crown, Seconds: 2.6f)
        {
            Heading = { Text = Language.Id.AchievementReached.Text() },
            Text = { Text = achievement.Title.Text() },
        });
}
