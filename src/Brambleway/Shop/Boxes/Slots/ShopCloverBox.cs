/*
 * Fills the shop's clover box and tells the game when one of its heaps is won. SlotBox does the
 * work: it picks one candidate per slot from SlotOptions, stores the slots through ToRecord, reads
 * them back through Find and calls Publish after a win.
 */
using Art;
using Engine;
using Vesk.Event;
using Vesk.Localize;
using Vesk.Third;
using Vesk.Util;
using static Brambleway.SlotRewardAdsDialog;

namespace Brambleway;

/// <summary>The shop's daily box of clovers; at least one slot holds a large heap.</summary>
public sealed class ShopCloverBox() : SlotBox(new(
    "ShopCloverBoxSlotRewardSaves", AdsPlacement.ShopCloverBox, "shop_clover_box",
    Hampers.Clover, Language.Id.CloverBox, Language.Id.CloverBoxDetail))
{
    /// <summary>
    /// Sorted from likely to rare, because SlotOptions cuts overlapping ranges out of it by
    /// position; a new row shifts them. The weight counts twice, for filling a slot and for drawing
    /// among the slots of a spin.
    /// </summary>
    private static readonly SlotReward[] Heaps =
    [
        new(RewardId.CloverBox1, 40),
        new(RewardId.CloverBox2, 30),
        new(RewardId.CloverBox3, 20),
        new(RewardId.CloverBox4, 10) { Reflection = Grade.Rare },
        new(RewardId.CloverBox5, 4) { Reflection = Grade.Rare },
        new(RewardId.CloverBox6, 1) { Reflection = Grade.Unique },
    ];

    [Inject] private readonly RewardSubject rewardSubject = null!;
    [Inject] private readonly SlotRewardTable table = null!;
    [Inject] private readonly AchievementReporter achievementReporter = null!;

    /// <summary>Every candidate of the last slot shines.</summary>
    protected override SlotReward[][] SlotOptions() => [Heaps[..2], Heaps[1..3], Heaps[2..4], Heaps[3..]];

    protected override object ToRecord(SlotReward slot) => new SlotRewardSave { id = slot.Id, isOpen = slot.IsOpen };

    /// <summary>
    /// The weight and the shine are not stored; SlotBox.Created takes them from the candidate with
    /// the same id.
    /// </summary>
    protected override SlotReward? Find(string key) => Find<SlotRewardSave>(
        key, static record => new() { Id = record.id, IsOpen = record.isOpen });

    protected override void Publish(SlotReward won)
    {
        achievementReporter.Report(Achievement.Id.RandomBox);
        rewardSubject.Publish(table.AmountOf(won.Id));
    }

    [Stored("ShopCloverBox+SlotRewardSave")]
    public struct SlotRewardSave
    {
        [Stored("id")] public RewardId id;
        [Stored("isOpen")] public bool isOpen;
    }

    /// <summary>Published when a slot is won, with its number of clovers.</summary>
    public sealed class RewardSubject : Subject<int>;
}
