namespace Engine;

/// <summary>Runs all tweens. A new tween of one property of a target replaces the one that runs.</summary>
public sealed class Tweens
{
    private const float Frame = 1f / Clocks.FramesPerSecond;

    /// <summary>The properties that a tween of the whole value also changes.</summary>
    private static readonly Dictionary<string, string[]> Axes = new()
    {
        ["Position"] = ["X", "Y"],
        ["Scale"] = ["ScaleX", "ScaleY"],
    };

    private readonly Clocks clocks;
    private readonly List<Tween> running = [];
    private readonly Dictionary<(object Target, string Property), Tween> current = [];

    public Tweens(Clocks clocks) => this.clocks = clocks;

    public int Count => running.Count(static tween => tween.IsPlaying);

    /// <summary>
    /// Animates a property. After the delay the tween fetches the setter, and then calls it with the eased progress.
    /// </summary>
    public Tween Add(object target, string property, float seconds, Func<Action<float>> begin)
    {
        var tween = new Tween(this, target, property, seconds, begin);
        Begin(tween);
        running.Add(tween);
        return tween;
    }

    /// <summary>Animates a property from its value at the tween's start to exactly the target.</summary>
    public Tween Add<T>(
        object target,
        string property,
        float seconds,
        Func<T> get,
        T to,
        Action<T> set,
        Func<T, T, float, T> between) => Add(
        target,
        property,
        seconds,
        () =>
        {
            var from = get();
            return share => set(share == 1 ? to : between(from, to, share));
        });

    /// <summary>Creates a sequence of tweens.</summary>
    public Sequence Sequence(object target)
    {
        var sequence = new Sequence(this, target);
        running.Add(sequence);
        return sequence;
    }

    /// <summary>Ends all tweens of a target where they are, without their last callback.</summary>
    public void Stop(object target)
    {
        for (var i = 0; i < running.Count; i++)
        {
            if (running[i].Target == target)
                running[i].Stop();
        }
    }

    /// <summary>Stops the tweens whose target is no longer in a scene.</summary>
    internal void StopGone()
    {
        for (var i = 0; i < running.Count; i++)
        {
            if (running[i].Target is SceneObject { Scene: null } or Component { Object.Scene: null })
                running[i].Stop();
        }
    }

    internal void Advance()
    {
        var game = Frame * clocks.GameSpeed;
        var count = running.Count;
        for (var i = 0; i < count; i++)
        {
            var tween = running[i];
            if (tween is { IsPlaying: true, IsPartOfSequence: false })
                tween.Advance(tween.IsInRealTime ? Frame : game);
        }
        running.RemoveAll(static tween => !tween.IsPlaying || tween.IsPartOfSequence);
    }

    /// <summary>Replaces the tween that is running on the property.</summary>
    internal void Begin(Tween tween)
    {
        tween.Former = current.GetValueOrDefault((tween.Target, tween.Property));
        Stop(tween.Target, tween.Property, but: tween);
        foreach (var axis in Axes.GetValueOrDefault(tween.Property, []))
            Stop(tween.Target, axis);
        current[(tween.Target, tween.Property)] = tween;
    }

    internal void Forget(Tween tween)
    {
        var key = (tween.Target, tween.Property);
        if (current.GetValueOrDefault(key) == tween)
            current.Remove(key);
    }

    private void Stop(object target, string property, Tween? but = null)
    {
        if (current.TryGetValue((target, property), out var running) && running != but)
            running.Stop();
    }
}
