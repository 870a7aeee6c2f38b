using Engine;

namespace Brambleway;

/// <summary>Tuning values that can change without a new release. The defaults hold until fetched ones replace them.</summary>
public sealed class SaveDataDispatcher(Clocks clocks)
{
    public static readonly IReadOnlyDictionary<string, int> DefaultNumbers = new Dictionary<string, int>
    {
        [TuningKey.BoxAdsTimer] = 120,
        [TuningKey.ChargeAdsTimer] = 120,
        [TuningKey.FlyerTimer] = 120,
        [TuningKey.ToppingTimer] = 120,
        [TuningKey.FenceTimer] = 120,
        [TuningKey.TileTimer] = 120,
        [TuningKey.WeatherStartRandomMinSec] = 90,
        [TuningKey.WeatherStartRandomMaxSec] = 120,
        [TuningKey.WeatherDuringSec] = 7200,
        [TuningKey.WeatherSunnyProb] = 30,
        [TuningKey.WeatherSnowingProb] = 70,
        [TuningKey.WeatherSunnyProb2] = 10,
        [TuningKey.WeatherSnowingProb2] = 90,
        [TuningKey.ChristmasCandySupport] = 8,
        [TuningKey.BestFriendCouponSupport] = 8,
        [TuningKey.CoinSupporterCoinProb] = 64,
        [TuningKey.CoinSupporterBillProb] = 1,
        [TuningKey.MakeYarnTimer] = 1200,
        [TuningKey.MakeYarnCompleteTimer] = 45,
        [TuningKey.MakeYarnPrice] = 10,
        [TuningKey.GoldYarnExchange] = 3,
        [TuningKey.SilverYarnExchange] = 3,
    };

    private const string EnvironmentId = "production";

    private static readonly TimeSpan Delay = TimeSpan.FromSeconds(10);

    private readonly R3.Subject<R3.Unit> dispatches = new();
    private IReadOnlyDictionary<string, int> numbers = DefaultNumbers;
    private bool isDispatched;

    /// <summary>Whether a result of the fetch has arrived.</summary>
    public bool IsReady { get; private set; }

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
            numbers = response.Numbers;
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
