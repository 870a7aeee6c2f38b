using RewardId = Brambleway.SlotRewardAdsDialog.RewardId;

namespace Brambleway;

/// <summary>Tuning values for clover prices and advertisement rewards.</summary>
public static class BM
{
    public sealed record Settings
    {
        private const int CloverStep = 10;

        public float FastDeliveryFeeCloverPerMinute { get; init; } = .5f;

        /// <summary>The flat clover fee that the countdown over a piece offers, whatever time is left.</summary>
        public int FastDeliveryFeeClover { get; init; } = 10;

        public int FastDeliveryFeeCloverMin { get; init; } = 10;

        public int FastDeliveryFeeCloverMax { get; init; } = 100;

        public float FastDeliveryFeeAdsPerMinute { get; set; } = .05f;

        public int FastDeliveryFeeAdsMin { get; init; } = 1;

        public int FastDeliveryFeeAdsMax { get; init; } = 5;

        /// <summary>Multiplies the weight of a piece that the player already owns, in the picnic boxes.</summary>
        public float RandomBoxOwnFurnitureProbRate { get; init; } = .25f;

        /// <summary>The clovers in the clover boxes 1 to 6.</summary>
        public IReadOnlyList<int> CloverBoxAmounts { get; init; } = [3, 5, 8, 12, 20, 50];

        /// <summary>An id that is no clover box gives the amount of the first.</summary>
        public int GetCloverBoxAmount(RewardId rewardId) =>
            CloverBoxAmounts[rewardId is <= RewardId.CloverBox1 and >= RewardId.CloverBox6 ? RewardId.CloverBox1 - rewardId : 0];

        /// <summary>Falls in steps of ten.</summary>
        public int GetFastDeliveryFeeClover(int restSeconds) => Math.Clamp(
            Fee(restSeconds, FastDeliveryFeeCloverPerMinute) / CloverStep * CloverStep,
            FastDeliveryFeeCloverMin,
            FastDeliveryFeeCloverMax);

        public int GetFastDeliveryFeeAds(int restSeconds) =>
            Math.Clamp(Fee(restSeconds, FastDeliveryFeeAdsPerMinute), FastDeliveryFeeAdsMin, FastDeliveryFeeAdsMax);

        private static int Fee(int restSeconds, float perMinute) => (int)MathF.Round(restSeconds / 60f * perMinute);
    }
}
