/*
 * Fills a slot box whose last slot is a costume, weighted by grade and limited by the player's
 * level. Pick narrows the options to costumes the player lacks before the base class draws, and
 * Renew uses the same path to replace a costume that has become owned. ToRecord and Find turn
 * slots into saved records and back.
 */
using Art;
using Engine;
using Vesk.Localize;
using Vesk.Third;
using Vesk.Tutorial;
using Vesk.UI;
using Vesk.Util;
using static Brambleway.SlotRewardAdsDialog;

namespace Brambleway;

/// <summary>The costume shop's daily box with fur balls, yarn and a rare or unique costume.</summary>
public sealed class CostumeShopRandomBox() : SlotBox(new(
    "CostumeShopRandomBoxSlotRewardSaves", AdsPlacement.CostumeShopRandomBox, "costume_shop_random_box",
    Hampers.Costume, Language.Id.CostumeBox, Language.Id.CostumeBoxDes))
{
    private const int LevelsAhead = 2;

    [Inject] private readonly CostumeBox.Settings settings = null!;
    [Inject] private readonly Costume costume = null!;
    [Inject] private readonly CostumeScriptableDictionary costumeDic = null!;
    [Inject] private readonly User.LevelPersistence level = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly Toaster toaster = null!;

    /// <summary>
    /// Each inner array holds the alternatives for one slot, so a single entry is a fixed reward.
    /// </summary>
    protected override SlotReward[][] SlotOptions() =>
    [
        [new(RewardId.Furball, 20)],
        [new(RewardId.BronzeYarn, 30)],
        [new(RewardId.SilverYarn, 18), new(RewardId.GoldYarn, 8)],
        CostumeOptions(),
    ];

    /// <summary>Its yarn would make up for what the tutorial teaches to make.</summary>
    protected override bool MayOpen() => tutorialManager.AllowsYarnTrade(toaster);

    /// <summary>Owned costumes come only when there is no other.</summary>
    protected override SlotReward Pick(SlotReward[] options)
    {
        // Only costumes can count as owned, so the options of the other slots pass through
        // unfiltered.
        var wanted = Array.FindAll(options, option => !IsOwned(option));
        return base.Pick(wanted.Length > 0 ? wanted : options);
    }

    /// <summary>The player may have bought the costume since the refill.</summary>
    protected override SlotReward Renew(SlotReward slot)
    {
        if (!IsOwned(slot))
            return slot;
        // Pick returns an owned costume only if all candidates are owned; the slot is then kept as
        // it was. Otherwise the replacement is marked open.
        var other = Pick(CostumeOptions());
        return IsOwned(other) ? slot : other with { IsOpen = true };
    }

    protected override object ToRecord(SlotReward slot) =>
        new SlotRewardSave { id = slot.Id, costumeId = slot.CostumeId, isOpen = slot.IsOpen };

    /// <summary>
    /// Weight and Reflection aren't in the record, so a slot read back has neither set from the
    /// save.
    /// </summary>
    protected override SlotReward? Find(string key) => Find<SlotRewardSave>(
        key, static record => new() { Id = record.id, CostumeId = record.costumeId, IsOpen = record.isOpen });

    /// <summary>
    /// Looks two levels ahead but not past the highest: at level 5 the list is for level 7, at the
    /// highest level for that level itself.
    /// </summary>
    private SlotReward[] CostumeOptions() =>
        [.. costumeDic.GetCostumeBoxList(Math.Min(level.Value + LevelsAhead, level.GetMax())).Select(Candidate)];

    private bool IsOwned(SlotReward reward) => reward.Id == RewardId.Costume && costume.IsOwn(reward.CostumeId);

    private SlotReward Candidate(Costume.Id id)
    {
        var grade = costumeDic.Get(id).Grade;
        return new(RewardId.Costume, settings.ProbabilityOf(grade)) { CostumeId = id, Reflection = grade };
    }

    [Stored("CostumeShopRandomBox+SlotRewardSave")]
    public struct SlotRewardSave
    {
        [Stored("id")] public RewardId id;
        [Stored("costumeId")] public Costume.Id costumeId;
        [Stored("isOpen")] public bool isOpen;
    }
}
