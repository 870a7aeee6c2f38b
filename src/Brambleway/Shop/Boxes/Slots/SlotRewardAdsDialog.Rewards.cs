using Art;
using Vesk.Localize;
using Vesk.Util;

namespace Brambleway;

/// <content>What the boxes and the dialog exchange.</content>
public sealed partial class SlotRewardAdsDialog
{
    public const int SlotCount = 4;

    /// <summary>The numbers are stored. <see cref="SlotRewardTable"/> says what each one gives.</summary>
    [Stored("SlotRewardAdsDialog+RewardId")]
    public enum RewardId
    {
        Furniture = 0,
        Coin = -1,
        Bill = -2,
        Flyer = -3,
        Clover = -4,
        Catnip = -5,
        DogSnack = -6,
        CloverBox1 = -7,
        CloverBox2 = -8,
        CloverBox3 = -9,
        CloverBox4 = -10,
        CloverBox5 = -11,
        CloverBox6 = -12,
        Costume = -13,
        Furball = -14,
        GoldYarn = -15,
        SilverYarn = -16,
        BronzeYarn = -17,
    }

    /// <summary>A candidate for a slot, or what a slot holds.</summary>
    public readonly record struct SlotReward(RewardId Id, int Prob) : IRandomable
    {
        public Furniture.Id FurnitureId { get; init; }

        public Costume.Id CostumeId { get; init; }

        /// <summary>The grade in whose colour the slot shines; null for none.</summary>
        public Grade? Reflection { get; init; }

        public bool IsFavorite { get; init; }

        /// <summary>False once it is won.</summary>
        public bool IsOpen { get; init; }

        public bool IsYarn => Id is RewardId.GoldYarn or RewardId.SilverYarn or RewardId.BronzeYarn;

        public int GetProbability() => Prob;
    }

    /// <summary>
    /// A box as the dialog shows it. The slots are shared with the box, which stores the drawn one when the spin starts, and
    /// closes it when its reward is given.
    /// </summary>
    public sealed record Reward(
        Action<Pen> Sprite,
        Language.Id Title,
        Language.Id DetailText,
        SlotReward[] SlotRewards,
        Action<int> OnDraw,
        Action<int> OnReward)
    {
        public bool IsAllSlotOpen() => GetOpenSlotNum() == SlotRewards.Length;

        public int GetOpenSlotNum() => SlotRewards.Count(slot => slot.IsOpen);
    }
}
