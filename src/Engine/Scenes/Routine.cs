namespace Engine;

/// <summary>A coroutine of one component.</summary>
public sealed class Routine
{
    private readonly IEnumerator<Wait> steps;
    private readonly Clocks clocks;
    private Action? ended;
    private Wait wait;
    private long due;

    internal Routine(Component owner, IEnumerator<Wait> steps, Clocks clocks)
    {
        Owner = owner;
        this.steps = steps;
        this.clocks = clocks;
    }

    public bool IsRunning { get; private set; } = true;

    internal Component Owner { get; }

    public void Stop()
    {
        if (!IsRunning)
            return;
        IsRunning = false;
        steps.Dispose();
    }

    /// <summary>
    /// Resumes the routine if its wait is over. A routine that waits for this one to end resumes in the same frame.
    /// </summary>
    internal void Advance(bool isEndOfFrame)
    {
        if (!IsRunning)
            return;
        try
        {
            if (!IsDue(isEndOfFrame))
                return;
            if (steps.MoveNext())
            {
                Begin(steps.Current);
                return;
            }
        }
        catch (Exception exception)
        {
            Failures.Report(new ComponentException(Owner, exception));
        }
        Stop();
        ended?.Invoke();
    }

    private bool IsDue(bool isEndOfFrame) => isEndOfFrame
        ? wait.Kind == WaitKind.EndOfFrame
        : wait.Kind switch
        {
            WaitKind.Frames => clocks.Frames.GetFrameCount() >= due,
            WaitKind.Seconds => clocks.Game.GetTimestamp() >= due,
            WaitKind.RealSeconds => clocks.Real.GetTimestamp() >= due,
            WaitKind.Routine => !wait.Routine!.IsRunning,
            WaitKind.Condition => wait.Condition!(),
            _ => false,
        };

    private void Begin(Wait next)
    {
        wait = next;
        due = next.Kind switch
        {
            WaitKind.Frames => clocks.Frames.GetFrameCount() + (long)next.Amount,
            WaitKind.Seconds => clocks.Game.GetTimestamp() + TicksOf(next),
            WaitKind.RealSeconds => clocks.Real.GetTimestamp() + TicksOf(next),
            _ => 0,
        };
        if (next.Routine is { IsRunning: true } awaited)
            awaited.ended += () => Advance(isEndOfFrame: false);
    }

    /// <summary>A tenth of a second is six frames in ticks; as a float it would be a little more.</summary>
    private static long TicksOf(Wait wait) => TimeSpan.FromSeconds(wait.Amount).Ticks;
}
