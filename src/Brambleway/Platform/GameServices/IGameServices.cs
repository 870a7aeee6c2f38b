namespace Brambleway;

/// <summary>The player's sign-in and achievements.</summary>
public interface IGameServices
{
    bool IsAuthenticated { get; }

    void Authenticate(Action<bool> completed);

    /// <summary>Progress is in percent. What was reached earlier, on another machine, is neither announced nor dated.</summary>
    void ReportProgress(Achievement achievement, double progress, bool isNew = true);

    void ShowAchievements();
}
