/*
 * Draws the contents of a slot box by weight, with furniture weights that depend on ownership and
 * on what other boxes offer. RandomBoxes is the shared state: each box reports its piece under its
 * own randomBoxId, and WeightOf reads those reports during a draw. Reports are made on creation
 * and after each refill.
 */
using Engine;
using Vesk.Util;
using static Brambleway.SlotRewardAdsDialog;

namespace Brambleway;

/// <summary>A slot box with money, supplies and one piece of furniture that no other box offers now, if there is one.</summary>
public abstract class PicnicBox(int randomBoxId, SlotBox.Info info) : SlotBox(info)
{
    [Inject] private readonly Settings settings = null!;
    [Inject] private readonly RandomBoxes randomBoxes = null!;
    [Inject] private readonly Furniture furniture = null!;
    [Inject] private readonly FurnitureScriptableDictionary furnitureDic = null!;
    [Inject] private readonly User.LevelPersistence level = null!;
    [Inject] private readonly AchievementReporter achievementReporter = null!;

    public override void RefillContents()
    {
        // Must come before the draw, or this box's own last piece would still count as offered and
        // weigh 0.
        randomBoxes.ClearRefill(randomBoxId);
        base.RefillContents();
        ReportFurniture();
    }

    protected override SlotReward[][] SlotOptions() =>
    [
        [new(RewardId.Coin, 24), new(RewardId.Bill, 6)],
        [new(RewardId.Flyer, 14), new(RewardId.Clover, 12)],
        [new(RewardId.Catnip, 10), new(RewardId.DogSnack, 14)],
        [.. furnitureDic.GetPicnicBoxList(level.Value).Select(Candidate)],
    ];

    protected override SlotReward Pick(SlotReward[] options) =>
        options[Random.IndexOfProbabilisticRandom([.. options.Select(WeightOf)])];

    protected override void Publish(SlotReward won) => achievementReporter.Report(Achievement.Id.RandomBox);

    /// <summary>
    /// RandomBoxes isn't stored, so the slots present at creation have to be reported again for
    /// other boxes to avoid their furniture.
    /// </summary>
    protected override void Created()
    {
        base.Created();
        ReportFurniture();
    }

    private SlotReward Candidate(Furniture.Id id) => furnitureDic.Get(id).Grade switch
    {
        Grade.Unique => new(RewardId.Furniture, settings.UniqueProbability) { FurnitureId = id, Reflection = Grade.Unique, IsFavorite = true },
        Grade.Rare => new(RewardId.Furniture, settings.RareProbability) { FurnitureId = id, Reflection = Grade.Rare },
        _ => new(RewardId.Furniture, settings.NormalProbability) { FurnitureId = id },
    };

    /// <summary>
    /// Money and supplies keep their weight. Owned furniture keeps a share, cut down to a whole
    /// number: with the defaults 28, 12 and 4 become 7, 3 and 1. Furniture not owned but on offer
    /// in a box weighs 0.
    /// </summary>
    private int WeightOf(SlotReward option)
    {
        if (option.Id != RewardId.Furniture)
            return option.Prob;
        if (furniture.IsOwn(option.FurnitureId))
            return (int)(settings.OwnedShare * option.Prob);
        return randomBoxes.ExistRefilledList(option.FurnitureId) ? 0 : option.Prob;
    }

    /// <summary>
    /// RandomBoxes keeps one piece per box id, which suffices because only the last slot's options
    /// hold furniture.
    /// </summary>
    private void ReportFurniture()
    {
        foreach (var slot in SlotRewards.Where(slot => slot.Id == RewardId.Furniture))
            randomBoxes.ReportRefill(randomBoxId, slot.FurnitureId);
    }

    /// <summary>The weight of a piece of furniture by its grade, and how much of it is left if the player owns the piece.</summary>
    public sealed record Settings(
        int NormalProbability = 28, int RareProbability = 12, int UniqueProbability = 4, float OwnedShare = .25f);
}
