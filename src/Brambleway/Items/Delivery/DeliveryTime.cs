namespace Brambleway;

/// <summary>How long a piece of furniture takes to arrive, by the level that unlocks it and by its grade.</summary>
public static class DeliveryTime
{
    public static double SecondsOf(int level, Grade grade) => MinutesOf(level, grade) * 60;

    /// <summary>Short enough to wait for, and longer for what comes late or is rare.</summary>
    private static double MinutesOf(int level, Grade grade) => (grade, level) switch
    {
        (_, <= 3) => .5,
        (Grade.Normal, <= 6) => 1,
        (Grade.Rare, <= 6) => 1.5,
        (_, <= 6) => 2,
        (Grade.Normal, <= 9) => 3,
        (Grade.Rare, <= 9) => 4,
        (_, <= 9) => 5,
        (Grade.Normal, _) => 6,
        (Grade.Rare, _) => 8,
        _ => 10,
    };
}
