namespace Brambleway;

/// <summary>The player's sign-in, achievements and leaderboards.</summary>
public interface IGameServices
{
    bool IsAuthenticated { get; }

    void Authenticate(Action<bool> completed);

    /// <summary>Progress is in percent.</summary>
    void ReportProgress(string achievementId, double progress);

    void ReportScore(string leaderBoardId, long score);

    void ShowAchievements();

    /// <summary>Null shows all leaderboards.</summary>
    void ShowLeaderBoard(string? leaderBoardId);
}
