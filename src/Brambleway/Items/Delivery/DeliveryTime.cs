namespace Brambleway;

/// <summary>How long a piece of furniture takes to arrive, by the level that unlocks it.</summary>
public static class DeliveryTime
{
    /// <summary>Short enough that a player who decorates goes on with the next piece meanwhile.</summary>
    public static double SecondsOf(int level) => level switch
    {
        <= 3 => 5,
        <= 6 => 20,
        <= 9 => 60,
        _ => 120,
    };
}
