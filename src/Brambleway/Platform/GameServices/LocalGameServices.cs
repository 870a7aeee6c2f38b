using Art;
using Engine;
using Vesk.Localize;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>Keeps the achievements in a file of their own. The player is signed in unless a test says otherwise.</summary>
public sealed class LocalGameServices(Clocks clocks, PlatformScreens screens, [Inject("DataFolder")] string dataFolder)
    : StandIn(clocks), IGameServices
{
    private readonly Clocks clocks = clocks;
    private readonly Preferences file = new(Path.Combine(dataFolder, "achievements.json"));

    public bool IsAuthenticated => Mode == StandInMode.Works;

    public void Authenticate(Action<bool> completed) => Answer(completed);

    public double ProgressOf(string achievementId) => file.Get(achievementId, 0.0) is var stored and > 0 ? Math.Min(stored, 100) : 0;

    /// <summary>Progress never falls, and an achievement is announced once.</summary>
    public void ReportProgress(string achievementId, double progress)
    {
        progress = Math.Min(progress, 100);
        if (AchievementListing.Find(achievementId) is not { } listing || progress <= ProgressOf(achievementId))
            return;
        file.Set(achievementId, progress);
        if (progress >= 100)
        {
            file.Set($"{achievementId}_date", DateOnly.FromDateTime(clocks.Now));
            Announce(listing);
        }
        file.Save();
    }

    public void ShowAchievements()
    {
        Element view = null!;
        var entries = AchievementListing.All.Select(listing => new AchievementsView.Entry(listing, ProgressOf(listing.Id), DateOf(listing.Id)));
        view = screens.OpenDialog("AchievementsView", AchievementsView.Build([.. entries], Close), Close);

        void Close() => screens.Close(view);
    }

    private DateOnly? DateOf(string achievementId) =>
        file.Get($"{achievementId}_date", DateOnly.MinValue) is var date && date != DateOnly.MinValue ? date : null;

    private void Announce(AchievementListing listing) =>
        screens.Announce(new("AchievementBanner", listing.Picture(isReached: true), Icons.Crown, Seconds: 2.6f)
        {
            Heading = { Text = Language.Id.AchievementReached.Text() },
            Text = { Text = listing.Title.Text() },
        });
}
