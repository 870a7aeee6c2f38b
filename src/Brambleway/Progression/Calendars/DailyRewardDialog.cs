/*
 * Supplies RewardCalendar with a fixed list of 25 gifts and the keys for its progress. Claiming,
 * layout and the choice of the next day happen in the base class, which publishes to the
 * ClaimSubject given here.
 */
using Engine;
using Vesk.Event;
using Vesk.Localize;
using static Brambleway.Gift.RewardType;

namespace Brambleway;

/// <summary>The calendar of a new player's first 25 days.</summary>
public sealed class DailyRewardDialog() : RewardCalendar(Language.Id.DailyReward, Theme.Love, guest: "Cheese", Days)
{
    /// <summary>
    /// The place in the list is the day: index 0 is day 1, and the last gets the large card.
    /// Storage holds day numbers, not gifts, so reordering changes what a player in mid-calendar
    /// still gets.
    /// </summary>
    private static readonly Gift[] Days =
    [
        new(Coin, 300),        new(BeBe),             new(Clover, 20),       new(NormalFurnitureBox), new(Penny),
        new(RecycleCoin, 60),  new(CatTower),         new(Milky),            new(Coin, 600),          new(RareFurnitureBox),
        new(Clover, 30),       new(Coin, 900),        new(RecycleCoin, 120), new(Puggy),              new(RareFurnitureBox),
        new(Coin, 1200),       new(Leonard),          new(Clover, 40),       new(RecycleCoin, 160),   new(Pond),
        new(Coin, 1500),       new(RareFurnitureBox), new(Clover, 60),       new(Coin, 2000),         new(UniqueFurnitureBox),
    ];

    [Inject] private readonly ClaimSubject claimSubject = null!;

    public override Subject<Gift.RewardType> Claims => claimSubject;

    protected override string LastUpdateDayKey => "DRDialogLastUpdateDay";

    protected override string RewardIndexKey => "DRDialogRewardIndex";

    protected override string RewardedKey(int day) => $"IsRewardedDailyReward{day}";

    /// <summary>A day's gift was claimed.</summary>
    public sealed class ClaimSubject : Subject<Gift.RewardType>;
}
