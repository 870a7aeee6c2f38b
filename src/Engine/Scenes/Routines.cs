namespace Engine;

/// <summary>All routines that run, in the order in which they were started.</summary>
internal sealed class Routines(Clocks clocks)
{
    private readonly List<Routine> running = [];

    /// <summary>The caller advances the routine to its first wait. That of a disabled component has ended already.</summary>
    public Routine Add(Component owner, IEnumerable<Wait> steps)
    {
        var routine = new Routine(owner, steps.GetEnumerator(), clocks);
        if (owner.IsEnabled)
            running.Add(routine);
        else
            routine.Stop();
        return routine;
    }

    public void Stop(Component owner)
    {
        foreach (var routine in running)
        {
            if (routine.Owner == owner)
                routine.Stop();
        }
    }

    public void Advance(bool isEndOfFrame)
    {
        var count = running.Count;
        for (var i = 0; i < count; i++)
            running[i].Advance(isEndOfFrame);
        running.RemoveAll(static routine => !routine.IsRunning);
    }
}
