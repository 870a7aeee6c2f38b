namespace Engine;

/// <summary>Tweens, calls and pauses, one after another or side by side.</summary>
public sealed class Sequence : Tween
{
    private readonly Tweens tweens;
    private readonly List<(float At, Tween? Tween, Action? Call)> parts = [];
    private readonly HashSet<int> begun = [];
    private float last;
    private float before;

    internal Sequence(Tweens tweens, object target)
        : base(tweens, target, "", 0, static () => static _ => { }) => this.tweens = tweens;

    /// <summary>Adds a tween behind all others.</summary>
    public Sequence Append(Tween tween) => Insert(Seconds, tween);

    /// <summary>Adds a tween that begins with the one added last.</summary>
    public Sequence Join(Tween tween) => Insert(last, tween);

    public Sequence Insert(float at, Tween tween)
    {
        // Its property is free again until its turn comes: several parts may move one after another.
        tween.IsPartOfSequence = true;
        tweens.Forget(tween);
        last = at;
        return Add(at, at + tween.Length, tween, null);
    }

    public Sequence Call(Action action) => CallAt(Seconds, action);

    public Sequence CallAt(float at, Action action) => Add(at, at, null, action);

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

    private protected override void Apply(float time, float share)
    {
        if (time < before)
        {
            Play(Seconds);
            Restart();
        }
        Play(time);
    }

    /// <summary>In the order of time, also when much of it passes at once.</summary>
    private Sequence Add(float at, float end, Tween? tween, Action? call)
    {
        parts.Insert(parts.FindLastIndex(part => part.At <= at) + 1, (at, tween, call));
        Seconds = MathF.Max(Seconds, end);
        return this;
    }

    /// <summary>Parts that begin in this step are given what is left of it. A call may stop the sequence.</summary>
    private void Play(float time)
    {
        for (var i = 0; i < parts.Count && IsPlaying; i++)
        {
            var (at, tween, call) = parts[i];
            if (at > time + Rounding)
                break;
            if (begun.Add(i))
            {
                Failures.Catch(call);
                if (tween != null)
                    tweens.Begin(tween);
            }
            if (tween is { IsPlaying: true })
                tween.Advance(time - MathF.Max(before, at));
        }
        before = time;
    }

    /// <summary>The last part goes back first, so that each thing ends up where the first one found it.</summary>
    private void Restart()
    {
        before = 0;
        begun.Clear();
        for (var i = parts.Count - 1; i >= 0; i--)
            parts[i].Tween?.Rewind();
    }
}
