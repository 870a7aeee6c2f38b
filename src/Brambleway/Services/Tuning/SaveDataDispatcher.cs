using Engine;

namespace Brambleway;

/// <summary>Tuning values that can change without a new release. The built-in ones hold until fetched ones replace them.</summary>
public sealed class SaveDataDispatcher(Clocks clocks)
{
    private const string EnvironmentId = "production";

    private static readonly TimeSpan Delay = TimeSpan.FromSeconds(10);

    private readonly R3.Subject<R3.Unit> dispatches = new();
    private IReadOnlyDictionary<TuningKey, int> fetched = new Dictionary<TuningKey, int>();
    private bool isDispatched;

    /// <summary>Whether a result of the fetch has arrived.</summary>
    public bool IsReady { get; private set; }

    /// <summary>Published once: with the result, or when it is ten seconds late.</summary>
    public R3.Observable<R3.Unit> OnDispatchComplete => dispatches;

    /// <summary>Whether an absence is measured by the network's time, and not by the clock of the machine.</summary>
    public bool IsOfflineTimerByNtp => GetIntValue(TuningKey.IsOfflineTimerByNtp) != 0;

    public int GetIntValue(TuningKey key) => fetched.GetValueOrDefault(key, key.BuiltIn);

    public void Fetch(IRemoteValues remote)
    {
        try
        {
            remote.Fetch(EnvironmentId, OnFetchCompleted);
        }
        catch (Exception exception)
        {
            Logger.Debug($"Delay fail: {exception}", nameof(SaveDataDispatcher));
        }
        Observable.Timer(Delay, clocks.Real).Subscribe(_ => CompleteDispatch());
    }

    /// <summary>After a failure the values are null.</summary>
    private void OnFetchCompleted(IReadOnlyDictionary<TuningKey, int>? values)
    {
        fetched = values ?? fetched;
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
