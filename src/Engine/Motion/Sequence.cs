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

    /// <summary>Adds a tween after all others.</summary>
    public Sequence Append(Tween tween) => Insert(Seconds, tween);

    /// <summary>Adds a tween that begins with the one added last.</summary>
    public Sequence Join(Tween tween) => Insert(last, tween);

    public Sequence Insert(float at, Tween tween)
    {
        // Releases its property until it starts: several parts may animate the same one in turn.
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

    /// <summary>Keeps the parts sorted by time, so that a long step still plays them in order.</summary>
    private Sequence Add(float at, float end, Tween? tween, Action? call)
    {
        parts.Insert(parts.FindLastIndex(part => part.At <= at) + 1, (at, tween, call));
        Seconds = MathF.Max(Seconds, end);
        return this;
    }

    /// <summary>Parts that start during this step get the remainder of it. A callback may stop the sequence.</summary>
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

    /// <summary>Rewinds in reverse order, so that each property ends at its original value.</summary>
    private void Restart()
    {
        before = 0;
        begun.Clear();
        for (var i = parts.Count - 1; i >= 0; i--)
            parts[i].Tween?.Rewind();
    }
}
