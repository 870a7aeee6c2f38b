namespace Engine;

/// <summary>Component methods scheduled in game time, with at most one pending call for each method.</summary>
internal sealed class DelayedCalls(Clocks clocks)
{
    private readonly Dictionary<(Component Owner, string Method), ITimer> pending = [];

    public void Add(Component owner, Action method, float seconds)
    {
        var key = (owner, method.Method.Name);
        Cancel(owner, method);
        pending[key] = clocks.Game.CreateTimer(
            _ =>
            {
                pending.Remove(key);
                Run(owner, method);
            },
            state: null,
            TimeSpan.FromSeconds(seconds),
            Timeout.InfiniteTimeSpan);
    }

    public void Cancel(Component owner, Action method)
    {
        if (pending.Remove((owner, method.Method.Name), out var timer))
            timer.Dispose();
    }

    public void Forget(Component owner)
    {
        if (pending.Count == 0)
            return;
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
