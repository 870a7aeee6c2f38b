namespace Brambleway;

/// <summary>The keys of the numbers in <see cref="SaveDataDispatcher"/>, by the names that the remote service knows.</summary>
public static class TuningKey
{
    public const string
        BoxAdsTimer = "box_ads_timer",
        ChargeAdsTimer = "charge_ads_timer",
        FlyerTimer = "flyer_timer",
        ToppingTimer = "topping_timer",
        FenceTimer = "fence_timer",
        TileTimer = "tile_timer",
        WeatherStartRandomMinSec = "weather_start_random_min_sec",
        WeatherStartRandomMaxSec = "weather_start_random_max_sec",
        WeatherDuringSec = "weather_during_sec",
        WeatherSunnyProb = "weather_sunny_prob",
        WeatherSnowingProb = "weather_snowing_prob",
        WeatherSunnyProb2 = "weather_sunny_prob_2",
        WeatherSnowingProb2 = "weather_snowing_prob_2",
        ChristmasCandySupport = "christmas_candy_support",
        BestFriendCouponSupport = "bestFriendCoupon_support",
        CoinSupporterCoinProb = "coin_supporter_coin_prob",
        CoinSupporterBillProb = "coin_supporter_bill_prob",
        MakeYarnTimer = "make_yarn_timer",
        MakeYarnCompleteTimer = "make_yarn_complete_timer",
        MakeYarnPrice = "make_yarn_price",
        GoldYarnExchange = "gold_yarn_exchange",
        SilverYarnExchange = "silver_yarn_exchange";
}
