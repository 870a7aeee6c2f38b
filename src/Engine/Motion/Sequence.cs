namespace Engine;

/// <summary>Moves, calls and pauses, one after another or side by side.</summary>
public sealed class Sequence : Tween
{
    private readonly List<(float At, Tween? Tween, Action? Call)> parts = [];
    private readonly HashSet<int> done = [];
    private float last;
    private float before;

    internal Sequence(Tweens tweens, object target)
        : base(tweens, target, "", 0, static () => static _ => { })
    {
    }

    /// <summary>Adds a move behind all others.</summary>
    public Sequence Append(Tween tween) => Insert(Seconds, tween);

    /// <summary>Adds a move that begins with the one added last.</summary>
    public Sequence Join(Tween tween) => Insert(last, tween);

    public Sequence Insert(float at, Tween tween)
    {
        tween.IsPartOfSequence = true;
        parts.Add((at, tween, null));
        last = at;
        Seconds = MathF.Max(Seconds, at + tween.Length);
        return this;
    }

    public Sequence Call(Action action) => CallAt(Seconds, action);

    public Sequence CallAt(float at, Action action)
    {
        parts.Add((at, null, action));
        Seconds = MathF.Max(Seconds, at);
        return this;
    }

    public Sequence Pause(float seconds)
    {
        Seconds += seconds;
        return this;
    }

    public override void Stop()
    {
        base.Stop();
        foreach (var (_, tween, _) in parts)
            tween?.Stop();
    }

    internal override void Rewind()
    {
        base.Rewind();
        Restart();
    }

    /// <summary>Parts that begin in this step are given what is left of it.</summary>
    private protected override void Apply(float time, float share)
    {
        if (time < before)
            Restart();
        for (var i = 0; i < parts.Count; i++)
        {
            var (at, tween, call) = parts[i];
            if (at > time + 1e-4f)
                continue;
            if (call != null && done.Add(i))
                call();
            else if (tween is { IsPlaying: true })
                tween.Advance(time - MathF.Max(before, at));
        }
        before = time;
    }

    private void Restart()
    {
        before = 0;
        done.Clear();
        foreach (var (_, tween, _) in parts)
            tween?.Rewind();
    }
}
