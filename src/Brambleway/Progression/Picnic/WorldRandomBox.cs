using Art;
using Engine;
using Vesk.Event;
using Vesk.Localize;
using Vesk.Third;
using Vesk.Util;
using static Brambleway.SlotRewardAdsDialog;

namespace Brambleway;

/// <summary>The contents of one of the five picnic boxes that stand in the wildlife areas.</summary>
public sealed class WorldRandomBox(int id) : PicnicBox(id, new(
    $"WorldRandomBoxSlotRewardSaves{id}", AdsPlacement.WorldRandomBox, "world_random_box",
    Hampers.Picnic, Language.Id.GiftBox, Language.Id.PicnicBoxDetail))
{
    [Inject] private readonly RewardSubject rewardSubject = null!;

    protected override object ToRecord(SlotReward slot) =>
        new SlotRewardSave { id = slot.Id, furnitureId = slot.FurnitureId, isOpen = slot.IsOpen };

    protected override SlotReward? Find(string key) => Find<SlotRewardSave>(
        key, static record => new() { Id = record.id, FurnitureId = record.furnitureId, IsOpen = record.isOpen });

    protected override void Publish(SlotReward won)
    {
        base.Publish(won);
        rewardSubject.Publish(new(won.Id, won.FurnitureId));
    }

    /// <summary>The name of this type is stored, so it cannot be shared with the shop's box.</summary>
    [Stored("WorldRandomBox+SlotRewardSave")]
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
