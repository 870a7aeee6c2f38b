namespace Brambleway;

/// <summary>Numbers that tune what may be had for clovers and advertisements.</summary>
public static class BM
{
    public sealed record Settings
    {
        private const int CloverStep = 10;

        public float FastDeliveryFeeCloverPerMinute { get; init; } = .5f;

        /// <summary>What the countdown over a piece asks, however long it still takes.</summary>
        public int FastDeliveryFeeClover { get; init; } = 20;

        public int FastDeliveryFeeCloverMin { get; init; } = 10;

        public int FastDeliveryFeeCloverMax { get; init; } = 100;

        public float FastDeliveryFeeAdsPerMinute { get; init; } = .05f;

        public int FastDeliveryFeeAdsMin { get; init; } = 1;

        public int FastDeliveryFeeAdsMax { get; init; } = 5;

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
