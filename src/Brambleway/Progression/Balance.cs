using Vesk.Util;
using Difficulty = Brambleway.IceCreamStackDifficultyScriptableDictionary.Key;

namespace Brambleway;

/// <summary>Numbers that tune what the player earns.</summary>
public static class Balance
{
    public sealed record Settings
    {
        public int InitialOrderPrice { get; init; } = 30;

        public int PriceIncreasePerLevel { get; init; } = 6;

        /// <summary>The tip for each pure heart.</summary>
        public int OrderTip { get; init; } = 8;

        public int RandomBoxCoin { get; init; } = 100;

        public int RandomBoxBill { get; init; } = 400;

        public int RandomBoxCloverAmount { get; init; } = 5;

        public int RandomBoxFlyerAmount { get; init; } = 2;

        public int RandomBoxCatnipDogSnackAmount { get; init; } = 4;

        public int RandomBoxFurballAmount { get; init; } = 10;

        public int RandomBoxBronzeYarnAmount { get; init; } = 4;

        public int RandomBoxSilverYarnAmount { get; init; } = 2;

        public int RandomBoxGoldYarnAmount { get; init; } = 1;

        public int CoinSupporterCoin { get; init; } = 150;

        public int CoinSupporterBill { get; init; } = 800;

        public int CoinSupporterFurball { get; init; } = 10;

        public float OfflinePartTimerHourCoin { get; init; } = 180;

        /// <summary>Pets also order what was unlocked up to this many levels below the player's.</summary>
        public int RandomOrderCoverUnderLevel { get; init; } = 4;

        public int PetMaxLevel { get; init; } = 6;

        /// <summary>The friendship that a pet needs from each level to the next.</summary>
        public IReadOnlyList<int> PetFriendship { get; init; } = [10, 20, 30, 45, 65];

        /// <summary>For each level, the weights of Easy, Normal, Hard and Pro.</summary>
        public IReadOnlyList<int[]> DifficultyProbs { get; init; } =
        [
            [10], [10], [8, 2], [6, 4], [5, 5], [4, 5, 1], [3, 5, 2], [2, 6, 2], [2, 5, 3],
            [2, 4, 3, 1], [1, 5, 3, 1], [1, 4, 4, 1], [1, 3, 4, 2],
        ];

        /// <summary>A level without a row takes the nearest one.</summary>
        public Difficulty GetIceCreamStackDifficulty(int level, Random random) =>
            Difficulty.Easy + random.IndexOfProbabilisticRandom(DifficultyProbs[Math.Clamp(level, 1, DifficultyProbs.Count) - 1]);

        /// <summary>The price of an ice cream; it depends only on the player's level.</summary>
        public int GetPrice(int level) => InitialOrderPrice + level * PriceIncreasePerLevel;

        /// <summary>The part-timer's pay for a minute; it is the same at every level.</summary>
        public float GetOfflinePartTimerMinCoin() => OfflinePartTimerHourCoin / 60;
    }
}
