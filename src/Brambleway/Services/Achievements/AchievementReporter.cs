using Engine;
using Vesk.Persistence;
using Vesk.Third;

namespace Brambleway;

/// <summary>Reports the number of friends, and each feature the first time that the player tries it.</summary>
public sealed class AchievementReporter : Component
{
    [Inject] private readonly Socials socials = null!;
    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly Pet pet = null!;
    [Inject] private readonly PetCreator.TamingSubject petTamingSubject = null!;
    [Inject] private readonly Fence.PlaceSubject fencePlaceSubject = null!;
    [Inject] private readonly Tile.PlaceSubject tilePlaceSubject = null!;
    [Inject] private readonly MyArea.ContractCompleteSubject myAreaContractCompleteSubject = null!;
    [Inject("AchievementButtonDot")] private readonly BramblewayNotificationDot achievementButtonNotificationDot = null!;

    /// <summary>The player has tried a feature. Only the first time is reported; while signed out it waits for the next.</summary>
    public void Report(Achievement.Id id)
    {
        var achievement = Achievement.Get(id);
        if (!preferences.Get(achievement.Flag, true) || !socials.IsAuthenticated())
            return;
        socials.ReportAchievement(achievement, 100);
        preferences.Set(achievement.Flag, false);
        achievementButtonNotificationDot.Show();
    }

    protected override void Created()
    {
        ReportEarlier();
        Own(petTamingSubject.Stream.Subscribe(_ => ReportFriends()));
        Own(fencePlaceSubject.Stream.Where(static placed => placed.IsMoved).Subscribe(_ => Report(Achievement.Id.Fence)));
        Own(tilePlaceSubject.Stream.Where(static placed => placed.IsMoved).Subscribe(_ => Report(Achievement.Id.Tile)));
        Own(myAreaContractCompleteSubject.Stream.Subscribe(_ => Report(Achievement.Id.MyArea)));
    }

    /// <summary>A cloud save brings the flags and the friends to another machine, but not the achievements.</summary>
    private void ReportEarlier()
    {
        foreach (var achievement in Achievement.All)
            socials.ReportAchievement(achievement, ProgressOf(achievement), isNew: false);
    }

    private void ReportFriends()
    {
        foreach (var achievement in Achievement.All.Where(achievement => achievement.Flag == ""))
            socials.ReportAchievement(achievement, ProgressOf(achievement));
    }

    private int ProgressOf(Achievement achievement)
    {
        if (achievement.Flag != "")
            return preferences.Get(achievement.Flag, true) ? 0 : 100;
        return Math.Min(pet.GetOwnNum(), achievement.Goal) * 100 / achievement.Goal;
    }
}
