namespace Brambleway;

/// <summary>The player's sign-in and achievements.</summary>
public interface IGameServices
{
    bool IsAuthenticated { get; }

    void Authenticate(Action<bool> completed);

    /// <summary>Progress is in percent.</summary>
    void ReportProgress(Achievement achievement, double progress);

    void ShowAchievements();
}
