/*
 * Builds the fixed ladder once and keeps a claimed mark for each rung in Preferences.
 * DecorPointsDialog asks IsRewardable, then calls SetRewarded, which only writes the mark; giving
 * the gift and saving are left to the caller.
 */
using Vesk.Persistence;
using static Brambleway.Gift.RewardType;

namespace Brambleway;

/// <summary>The 52 rewards for decor points, and which of them the player has claimed.</summary>
public sealed class DecorLadder(Preferences preferences, DecorPoints.TopRecordPersistence topRecord)
{
    private const int CyclePoints = 7000;
    private const int TopPoints = 17_000;

    /// <summary>
    /// These gifts must stay above Cycle: static fields are initialised in the order of the text,
    /// and Cycle reads them.
    /// </summary>
    private static readonly Gift Coins = new(Coin, 100);
    private static readonly Gift Clovers = new(Clover, 10);
    private static readonly Gift RecycleCoins = new(RecycleCoin, 20);
    private static readonly Gift.RewardType[] Pets = [MungChi, Loutie, TicTacToe, Yogy, Prince];

    /// <summary>One row for each thousand points: 300 always gives coins, and null is the next pet.</summary>
    private static readonly (Gift At700, Gift.RewardType? At1000)[] Cycle =
    [
        (Clovers,      NormalFurnitureBox),
        (RecycleCoins, RareFurnitureBox),
        (RecycleCoins, null),
        (Clovers,      UniqueFurnitureBox),
        (RecycleCoins, NormalFurnitureBox),
        (RecycleCoins, RareFurnitureBox),
        (Clovers,      null),
    ];

    public enum MedalType
    {
        Bronze,
        Silver,
        Gold,
    }

    public IReadOnlyList<Rung> Rungs { get; } = [.. Bind()];

    public bool IsRewarded(Rung rung) => preferences.Get(KeyOf(rung), false);

    /// <summary>
    /// The record counts, so a rung stays claimable after points are lost.
    /// </summary>
    public bool IsRewardable(Rung rung) => topRecord.Value >= rung.DecorPoints && !IsRewarded(rung);

    public bool IsRewardableExist() => Rungs.Any(IsRewardable);

    public void SetRewarded(Rung rung) => preferences.Set(KeyOf(rung), true);

    /// <summary>
    /// The points identify a rung, so changing them loses its mark and makes it claimable again.
    /// </summary>
    private static string KeyOf(Rung rung) => $"IsRewarded{rung.DecorPoints}";

    private static IEnumerable<Rung> Bind()
    {
        // The null rows come up at 3000, 7000, 10,000, 14,000 and 17,000, which uses up the five
        // pets; a ladder as far as 21,000 would find the queue empty and throw.
        var pets = new Queue<Gift.RewardType>(Pets);
        yield return new(100, MedalType.Bronze, Coins);
        for (var points = 0; points < TopPoints; points += 1000)
        {
            // At 9000, 9000 % 7000 / 1000 = 2 picks the third row, for the rungs 9300, 9700 and
            // 10,000.
            var (at700, at1000) = Cycle[points % CyclePoints / 1000];
            yield return new(points + 300, MedalType.Bronze, Coins);
            yield return new(points + 700, at700 == Clovers ? MedalType.Silver : MedalType.Bronze, at700);
            yield return new(points + 1000, MedalType.Gold, new(at1000 ?? pets.Dequeue()));
        }
    }

    public readonly record struct Rung(int DecorPoints, MedalType Medal, Gift Reward)
    {
        /// <summary>The colour of its card.</summary>
        public Grade Glow => Medal == MedalType.Silver ? Grade.Rare : Reward.Grade;
    }
}
