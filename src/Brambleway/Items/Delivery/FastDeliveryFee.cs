namespace Brambleway;

/// <summary>What it costs to have a piece at once: some clovers or advertisements, and fewer of them the less is left of its wait.</summary>
public static class FastDeliveryFee
{
    /// <summary>What the countdown over a piece asks, whatever is left.</summary>
    public const int Clover = CloverMax;

    private const float CloverPerMinute = 20;
    private const int CloverMin = 10;
    private const int CloverMax = 30;
    private const int CloverStep = 10;
    private const float AdsPerMinute = 1.7f;
    private const int AdsMin = 1;
    private const int AdsMax = 3;

    public static int GetClover(int restSeconds) =>
        Math.Clamp(Round(restSeconds, CloverPerMinute) / CloverStep * CloverStep, CloverMin, CloverMax);

    public static int GetAds(int restSeconds) => Math.Clamp(Round(restSeconds, AdsPerMinute), AdsMin, AdsMax);

    private static int Round(int seconds, float perMinute) => (int)MathF.Round(seconds / 60f * perMinute);
}
