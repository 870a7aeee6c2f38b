using Engine;

namespace Brambleway;

/// <summary>Tuning values that can change without a new release. The defaults hold until fetched ones replace them.</summary>
public sealed class SaveDataDispatcher(Clocks clocks)
{
    public static readonly IReadOnlyDictionary<string, int> DefaultNumbers = new Dictionary<string, int>
    {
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
        ["make_yarn_timer"] = 1200,
        ["make_yarn_complete_timer"] = 45,
        ["make_yarn_price"] = 10,
        ["gold_yarn_exchange"] = 3,
        ["silver_yarn_exchange"] = 3,
    };

    public static readonly IReadOnlyDictionary<string, bool> DefaultFlags = new Dictionary<string, bool>
    {
        ["is_offline_timer_by_ntp"] = false,
    };

    private const string EnvironmentId = "production";

    private static readonly TimeSpan Delay = TimeSpan.FromSeconds(10);

    private readonly R3.Subject<R3.Unit> dispatches = new();
    private IReadOnlyDictionary<string, int> numbers = DefaultNumbers;
    private IReadOnlyDictionary<string, bool> flags = DefaultFlags;
    private bool isDispatched;

    /// <summary>Whether a result of the fetch has arrived.</summary>
    public bool IsReady { get; private set; }

    /// <summary>Whether the time away is measured by the network's time instead of the device's.</summary>
    public bool IsOfflineTimerByNtp => flags.GetValueOrDefault("is_offline_timer_by_ntp");

    /// <summary>Published once: with the result, or when it is ten seconds late.</summary>
    public R3.Observable<R3.Unit> OnDispatchComplete => dispatches;

    /// <summary>0 for a key that is not one of <see cref="DefaultNumbers"/>, or that the fetched values lack.</summary>
    public int GetIntValue(string? key) => key != null && DefaultNumbers.ContainsKey(key) ? numbers.GetValueOrDefault(key) : 0;

    public void Fetch(IRemoteValues remote)
    {
        try
        {
            remote.Fetch(EnvironmentId, OnFetchCompleted);
        }
        catch (Exception exception) when (exception is IOException or HttpRequestException or TimeoutException)
        {
            Logger.Debug($"Delay fail: {exception.Message}", nameof(SaveDataDispatcher));
        }
        Observable.Timer(Delay, clocks.Real).Subscribe(_ => CompleteDispatch());
    }

    private void OnFetchCompleted(IRemoteValues.Response response)
    {
        if (response.Origin == IRemoteValues.Origin.Remote)
        {
            numbers = response.Numbers;
            flags = response.Flags;
        }
        IsReady = true;
        CompleteDispatch();
    }

    private void CompleteDispatch()
    {
        if (isDispatched)
            return;
        isDispatched = true;
        dispatches.OnNext(default);
    }
}
