/*
 * Runs component methods later, on timers of the game clock. The dictionary holds a timer from Add
 * until it fires, is cancelled or its owner is forgotten.
 */
namespace Engine;

/// <summary>Component methods scheduled in game time, with at most one pending call for each method of an object.</summary>
internal sealed class DelayedCalls(Clocks clocks)
{
    private readonly Dictionary<(Component Owner, Action Method), ITimer> pending = [];

    public void Add(Component owner, Action method, float seconds)
    {
        // Delegates with the same target and method are equal, so a second Add finds the first
        // timer and replaces it.
        var key = (owner, method);
        Cancel(owner, method);
        pending[key] = clocks.Game.CreateTimer(
            _ =>
            {
                // Removed before the method runs: if the method schedules itself again, a later
                // removal would drop the new entry.
                pending.Remove(key);
                Run(owner, method);
            },
            state: null,
            TimeSpan.FromSeconds(seconds),
            Timeout.InfiniteTimeSpan);
    }

    public void Cancel(Component owner, Action method)
    {
        if (pending.Remove((owner, method), out var timer))
            timer.Dispose();
    }

    public void Forget(Component owner)
    {
        if (pending.Count == 0)
            return;
        // Copied, because the loop removes entries.
        foreach (var key in pending.Keys.Where(key => key.Owner == owner).ToArray())
        {
            pending.Remove(key, out var timer);
            timer!.Dispose();
        }
    }

    private static void Run(Component owner, Action method)
    {
        try
        {
            method();
        }
        catch (Exception exception)
        {
            Failures.Report(new ComponentException(owner, exception));
        }
    }
}
