/*
 * Defines the tuning numbers as fixed instances; the constructor is private, so keys can be made
 * only inside this class. Each new key enters itself in a shared dictionary, through which Find
 * turns a name into its key. SaveDataDispatcher looks values up by the key object and falls back
 * to BuiltIn: if the fetched values lack FenceTimer, it returns 120.
 */
namespace Brambleway;

/// <summary>
/// A number that may change without a new release: the name that the remote service knows, and its built-in value. A switch is 0 or 1.
/// </summary>
public sealed class TuningKey
{
    /// <summary>
    /// Must stay above the keys. Static fields are initialized in the order of the text, and each
    /// key's constructor adds to this dictionary, which would still be null if it stood below them.
    /// </summary>
    private static readonly Dictionary<string, TuningKey> ByName = [];

    public static readonly TuningKey
        GameData = new("game_data", 1),
        AdsTimer = new("ads_timer", 0),
        BoxAdsTimer = new("box_ads_timer", 120),
        ChargeAdsTimer = new("charge_ads_timer", 120),
        FlyerTimer = new("flyer_timer", 120),
        ToppingTimer = new("topping_timer", 120),
        FenceTimer = new("fence_timer", 120),
        TileTimer = new("tile_timer", 120),
        GameIosData = new("game_ios_data", 1),
        WeatherStartRandomMinSec = new("weather_start_random_min_sec", 90),
        WeatherStartRandomMaxSec = new("weather_start_random_max_sec", 120),
        WeatherDuringSec = new("weather_during_sec", 7200),
        WeatherSunnyProb = new("weather_sunny_prob", 30),
        WeatherSnowingProb = new("weather_snowing_prob", 70),
        WeatherSunnyProb2 = new("weather_sunny_prob_2", 10),
        WeatherSnowingProb2 = new("weather_snowing_prob_2", 90),
        ChristmasCandySupport = new("christmas_candy_support", 8),
        BestFriendCouponSupport = new("bestFriendCoupon_support", 8),
        CoinSupporterCoinProb = new("coin_supporter_coin_prob", 64),
        CoinSupporterBillProb = new("coin_supporter_bill_prob", 1),
        CoinSupporterCandyProb = new("coin_supporter_candy_prob", 35),
        MakeYarnTimer = new("make_yarn_timer", 1200),
        MakeYarnCompleteTimer = new("make_yarn_complete_timer", 45),
        MakeYarnPrice = new("make_yarn_price", 10),
        GoldYarnExchange = new("gold_yarn_exchange", 3),
        SilverYarnExchange = new("silver_yarn_exchange", 3),
        IsOfflineTimerByNtp = new("is_offline_timer_by_ntp", 0);

    private TuningKey(string name, int builtIn)
    {
        Name = name;
        BuiltIn = builtIn;
        // Add throws on a name already in use, and since this happens during static
        // initialization, a duplicate makes the whole class unusable.
        ByName.Add(name, this);
    }

    public string Name { get; }

    public int BuiltIn { get; }

    /// <summary>
    /// Gives null for an unknown name. Case counts: "ads_timer" finds AdsTimer, "Ads_Timer" finds
    /// nothing.
    /// </summary>
    public static TuningKey? Find(string name) => ByName.GetValueOrDefault(name);
}
