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
            yield break;

        yield return WaitFor(() => socials.IsAnswered);
        cloudManager.IsReserveLoad = false;
        hasFailed = true;
        optimizer.SaveImmediately();
        if (!socials.IsAuthenticated() || !cloudManager.IsReachable)
            yield break;

        bool? isFetched = null;
        cloudManager.Synchronize(isSuccess => isFetched = isSuccess);
        yield return WaitFor(() => isFetched != null);
        hasFailed = !(isFetched == true
            && cloudManager.IsCloudDataExist()
            && cloudManager.IsCurrentDataVersionCodeBiggerThanOrEqualCloud()
            && cloudManager.Load());
    }

    private Wait WaitFor(Func<bool> condition)
    {
        var end = clocks.Real.Seconds + AuthenticateTimeOutOnIsReserveLoad;
        return Wait.Until(() => condition() || clocks.Real.Seconds >= end);
    }
}
