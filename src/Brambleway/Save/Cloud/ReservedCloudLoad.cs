using Engine;
using Vesk.Persistence;
using Vesk.Third;

namespace Brambleway;

/// <summary>At the start, fetches the cloud record that the player asked for before quitting. Any failure leaves the local game.</summary>
public sealed class ReservedCloudLoad(CloudManager cloudManager, Socials socials, PrefsOptimizer optimizer, Clocks clocks)
{
    /// <summary>Seconds to wait for the sign-in, and again for the record.</summary>
    public double AuthenticateTimeOutOnIsReserveLoad { get; set; } = 30;

    /// <summary>Whether a load was reserved for this start and did not happen.</summary>
    public bool HasFailed { get; private set; }

    public IEnumerable<Wait> Run()
    {
        if (!cloudManager.IsReserveLoad)
        {
            Log("CloudManager StartLoad Not cloudManager.IsReserveLoad  ");
            Log("CloudManager Just Load");
            yield break;
        }

        yield return WaitFor(() => socials.IsAnswered);
        var from = socials.IsAnswered ? "OnSocialsAuthenticateComplete" : "ReserveAuthenticateTimeOutStartLoad";
        Log($"CloudManager StartLoad from {from}  ");
        cloudManager.IsReserveLoad = false;
        HasFailed = true;
        optimizer.SaveImmediately();
        if (!CanFetch())
            yield break;

        bool? isFetched = null;
        cloudManager.Synchronize(isSuccess => isFetched = isSuccess);
        yield return WaitFor(() => isFetched != null);
        HasFailed = !TryLoad(isFetched == true);
    }

    private static void Log(string line) => Logger.Debug(line, nameof(GameDataLoader));

    private static bool Refuse(string reason)
    {
        Log(reason);
        return false;
    }

    private bool CanFetch()
    {
        if (!socials.IsAuthenticated())
            return Refuse("CloudManager IsReserveLoad load fail : not auth  ");
        Log("CloudManager IsReserveLoad load  ");
        Log("  CloudManager start LoadCloudData  ");
        return cloudManager.IsReachable || Refuse("  LoadCloudData Auto save internet fail  ");
    }

    private bool TryLoad(bool isFetched)
    {
        if (!isFetched)
            return Refuse("  LoadCloudData Synchronize fail  ");
        if (!cloudManager.IsCloudDataExist())
            return Refuse("  LoadCloudData No data exist  ");
        return cloudManager.IsCurrentDataVersionCodeBiggerThanOrEqualCloud()
            ? cloudManager.Load()
            : Refuse("  LoadCloudData data version smaller  ");
    }

    private Wait WaitFor(Func<bool> condition)
    {
        var end = clocks.Real.Seconds + AuthenticateTimeOutOnIsReserveLoad;
        return Wait.Until(() => condition() || clocks.Real.Seconds >= end);
    }
}
