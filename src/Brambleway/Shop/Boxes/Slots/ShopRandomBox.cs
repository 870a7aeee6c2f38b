/*
 * Adds storage and a win event to the picnic box for its place in the shop. SlotBox writes what
 * ToRecord returns under a key per slot, Find turns it back into a reward when the box is loaded,
 * and Publish announces a win once the slot is closed and saved.
 */
using Art;
using Engine;
using Vesk.Event;
using Vesk.Localize;
using Vesk.Third;
using Vesk.Util;
using static Brambleway.SlotRewardAdsDialog;

namespace Brambleway;

/// <summary>The shop's daily picnic box.</summary>
public sealed class ShopRandomBox() : PicnicBox(randomBoxId: -1, new(
    "ShopRandomBoxSlotRewardSaves", AdsPlacement.ShopRandomBox, "shop_random_box",
    Hampers.Picnic, Language.Id.GiftBox, Language.Id.PicnicBoxDetail))
{
    [Inject] private readonly RewardSubject rewardSubject = null!;

    protected override object ToRecord(SlotReward slot) =>
        new SlotRewardSave { id = slot.Id, furnitureId = slot.FurnitureId, isOpen = slot.IsOpen };

    /// <summary>
    /// Furniture prizes share one RewardId, so the furniture id must be kept too; without it
    /// SlotBox.FindReward could not tell them apart.
    /// </summary>
    protected override SlotReward? Find(string key) => Find<SlotRewardSave>(
        key, static record => new() { Id = record.id, FurnitureId = record.furnitureId, IsOpen = record.isOpen });

    protected override void Publish(SlotReward won)
    {
        base.Publish(won);
        rewardSubject.Publish(new(won.Id, won.FurnitureId));
    }

    [Stored("ShopRandomBox+SlotRewardSave")]
    public struct SlotRewardSave
    {
        [Stored("id")] public RewardId id;
        [Stored("furnitureId")] public Furniture.Id furnitureId;
        [Stored("isOpen")] public bool isOpen;
    }

    /// <summary>A slot was won.</summary>
    public sealed class RewardSubject : Subject<RewardSubject.Event>
    {
        public readonly record struct Event(RewardId RewardId, Furniture.Id FurnitureId);
    }
}
