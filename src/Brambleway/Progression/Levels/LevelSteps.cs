namespace Brambleway;

/// <summary>The points that each level takes: the player's experience, or a pet's friendship. They count up over all levels.</summary>
public readonly record struct LevelSteps(IReadOnlyList<int> Points)
{
    public int Total => Points.Sum();

    /// <summary>The level that is reached with these points, from 1.</summary>
    public int LevelAt(int points)
    {
        var (level, reached) = (1, 0);
        while (level <= Points.Count && points >= (reached += Points[level - 1]))
            level++;
        return level;
    }

    /// <summary>The points at which a level is complete.</summary>
    public int EndOf(int level) => Points.Take(level).Sum();

    public int MissingIn(int level, int points) => Math.Max(0, EndOf(level) - points);

    /// <summary>The share of a level that is earned; 0 at the top, where there is nothing more to earn.</summary>
    public float ShareOf(int level, int points) =>
        Points.ElementAtOrDefault(level - 1) is > 0 and var step ? (float)(step - MissingIn(level, points)) / step : 0;
}
