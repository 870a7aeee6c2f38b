using Engine;
using Vesk.Persistence;
using Vesk.Third;

namespace Brambleway;

/// <summary>At the start, fetches the cloud record that the player asked for before quitting. Any failure leaves the local game.</summary>
public sealed class ReservedCloudLoad(
    CloudManager cloudManager, CloudRecorder recorder, Socials socials, PrefsOptimizer optimizer, Clocks clocks)
{
    private bool hasFailed;

    /// <summary>Seconds to wait for the sign-in, and again for the record.</summary>
    public double AuthenticateTimeOutOnIsReserveLoad { get; set; } = 30;

    /// <summary>Whether a load was reserved for this start and did not happen.</summary>
    public bool HasFailed => hasFailed || recorder.HasRestoreFailed;

    public IEnumerable<Wait> Run()
    {
        if (!cloudManager.IsReserveLoad)
        {
            Log("CloudManager StartLoad Not cloudManager.IsReserveLoad  ");
            Log("CloudManager Just Load");
            yield break;
        }

        yield return WaitFor(() => socials.IsAnswered);
        Log($"CloudManager StartLoad from {(socials.IsAnswered ? "OnSocialsAuthenticateComplete" : "ReserveAuthenticateTimeOutStartLoad")}  ");
        cloudManager.IsReserveLoad = false;
        hasFailed = true;
        optimizer.SaveImmediately();
        Log($"CloudManager IsReserveLoad load {(socials.IsAuthenticated() ? "" : "fail : not auth ")} ");
        if (!socials.IsAuthenticated())
            yield break;
        Log("  CloudManager start LoadCloudData  ");
        if (!cloudManager.IsReachable)
        {
            Log("  LoadCloudData Auto save internet fail  ");
            yield break;
        }

        bool? isFetched = null;
        cloudManager.Synchronize(isSuccess => isFetched = isSuccess);
        yield return WaitFor(() => isFetched != null);
        if (FindObstacle(isFetched == true) is { } obstacle)
            Log($"  LoadCloudData {obstacle}  ");
        else
            hasFailed = !cloudManager.Load();
    }

    private static void Log(string line) => Logger.Debug(line, nameof(GameDataLoader));

    /// <summary>Why the record cannot replace the local game.</summary>
    private string? FindObstacle(bool isFetched)
    {
        if (!isFetched)
            return "Synchronize fail";
        if (!cloudManager.IsCloudDataExist())
            return "No data exist";
        return cloudManager.IsCurrentDataVersionCodeBiggerThanOrEqualCloud() ? null : "data version smaller";
    }

    private Wait WaitFor(Func<bool> condition)
    {
        var end = clocks.Real.Seconds + AuthenticateTimeOutOnIsReserveLoad;
        return Wait.Until(() => condition() || clocks.Real.Seconds >= end);
    }
}
