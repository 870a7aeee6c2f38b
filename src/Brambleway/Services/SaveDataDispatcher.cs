using R3;

namespace Brambleway;

/// <summary>Tuning values that can change without a new version of the game. Until some arrive, these hold.</summary>
public sealed class SaveDataDispatcher
{
    private readonly Subject<Unit> dispatches = new();

    private Dictionary<string, int> values = new()
    {
        ["ads_timer"] = 0,
        ["box_ads_timer"] = 120,
        ["charge_ads_timer"] = 120,
        ["flyer_timer"] = 120,
        ["topping_timer"] = 120,
        ["fence_timer"] = 120,
        ["tile_timer"] = 120,
        ["weather_start_random_min_sec"] = 90,
        ["weather_start_random_max_sec"] = 120,
        ["weather_during_sec"] = 7200,
        ["weather_sunny_prob"] = 30,
        ["weather_snowing_prob"] = 70,
        ["weather_sunny_prob_2"] = 10,
        ["weather_snowing_prob_2"] = 90,
        ["christmas_candy_support"] = 8,
        ["bestFriendCoupon_support"] = 8,
        ["coin_supporter_coin_prob"] = 64,
        ["coin_supporter_bill_prob"] = 1,
        ["coin_supporter_candy_prob"] = 35,
        ["make_yarn_timer"] = 1200,
        ["make_yarn_complete_timer"] = 45,
        ["make_yarn_price"] = 10,
        ["gold_yarn_exchange"] = 3,
        ["silver_yarn_exchange"] = 3,
    };

    public bool IsReady { get; private set; }

    /// <summary>Whether the time away is measured by the network's time instead of the device's.</summary>
    public bool IsOfflineTimerByNtp { get; private set; }

    public Observable<Unit> OnDispatchComplete => dispatches;

    /// <summary>0 for a key that does not exist.</summary>
    public int GetIntValue(string key) => values.GetValueOrDefault(key);

    /// <summary>Puts fetched values in the place of all others.</summary>
    public void Dispatch(Dictionary<string, int> fetched, bool isOfflineTimerByNtp)
    {
        values = fetched;
        IsOfflineTimerByNtp = isOfflineTimerByNtp;
        IsReady = true;
        dispatches.OnNext(Unit.Default);
    }
}
