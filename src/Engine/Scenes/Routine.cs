namespace Engine;

/// <summary>Steps of one component that are spread over time.</summary>
public sealed class Routine
{
    private readonly IEnumerator<Wait> steps;
    private readonly Clocks clocks;
    private Wait wait;
    private double due;

    internal Routine(Component owner, IEnumerator<Wait> steps, Clocks clocks)
    {
        Owner = owner;
        this.steps = steps;
        this.clocks = clocks;
        Step();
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

    /// <summary>Goes on if what it waits for has come.</summary>
    internal void Advance(bool isEndOfFrame)
    {
        if (IsRunning && IsDue(isEndOfFrame))
            Step();
    }

    private bool IsDue(bool isEndOfFrame) => isEndOfFrame
        ? wait.Kind == WaitKind.EndOfFrame
        : wait.Kind switch
        {
            WaitKind.Frames => clocks.Frames.GetFrameCount() >= due,
            WaitKind.Seconds => clocks.Game.Seconds >= due,
            WaitKind.RealSeconds => clocks.Real.Seconds >= due,
            WaitKind.Routine => !wait.Routine!.IsRunning,
            WaitKind.Condition => wait.Condition!(),
            _ => false,
        };

    private void Step()
    {
        try
        {
            if (!steps.MoveNext())
            {
                Stop();
                return;
            }
            wait = steps.Current;
            due = wait.Amount + wait.Kind switch
            {
                WaitKind.Frames => clocks.Frames.GetFrameCount(),
                WaitKind.Seconds => clocks.Game.Seconds,
                WaitKind.RealSeconds => clocks.Real.Seconds,
                _ => 0,
            };
        }
        catch (Exception exception)
        {
            IsRunning = false;
            Failures.Report(new ComponentException(Owner, exception));
        }
    }
}
