using Brambleway;
using Engine;

namespace Vesk.Third;

/// <summary>Sign-in and achievements. Reports are dropped while signed out.</summary>
public sealed class Socials(IGameServices services) : Component
{
    private bool wasAnswered;

    /// <summary>Whether a sign-in attempt has ended, with or without success.</summary>
    public bool IsAnswered => wasAnswered || IsAuthenticated();

    public bool IsAuthenticated() => services.IsAuthenticated;

    /// <summary>Progress is in percent.</summary>
    public void ReportAchievement(Achievement achievement, double progress, bool isNew = true)
    {
        if (IsAuthenticated())
            services.ReportProgress(achievement, progress, isNew);
    }

    public void ShowAchievement()
    {
        if (IsAuthenticated())
            services.ShowAchievements();
        else
            SignIn();
    }

    protected override void FirstFrame()
    {
        Logger.Debug("Socials Start", nameof(Socials));
        if (!IsAuthenticated())
            SignIn();
    }

    private void SignIn() => services.Authenticate(_ => wasAnswered = true);
}
