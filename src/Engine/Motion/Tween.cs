namespace Engine;

/// <summary>One tween. By default it runs on game time and eases out.</summary>
public class Tween
{
    /// <summary>Tolerance for rounding errors in summed frame times.</summary>
    private protected const float Rounding = 1e-4f;

    private readonly Tweens tweens;
    private readonly Func<Action<float>> begin;
    private Action<float>? set;
    private Action? started;
    private Action? completed;
    private Ease ease = Easing.OutQuad;
    private float delay;
    private double passed;
    private int loops = 1;
    private bool swings;
    private bool returns;

    internal Tween(Tweens tweens, object target, string property, float seconds, Func<Action<float>> begin)
    {
        this.tweens = tweens;
        Target = target;
        Property = property;
        Seconds = seconds;
        this.begin = begin;
    }

    public object Target { get; }

    public bool IsPlaying { get; private set; } = true;

    /// <summary>Multiplies the speed; may change while it runs.</summary>
    public float Speed { get; set; } = 1;

    internal string Property { get; }

    internal bool IsInRealTime { get; private set; }

    internal bool IsPartOfSequence { get; set; }

    /// <summary>The unfinished tween that this one replaced.</summary>
    internal Tween? Former { private get; set; }

    /// <summary>Whether it ends where it began, as a punch does.</summary>
    private bool Returns => returns || ease(1) == 0;

    /// <summary>The duration of one loop.</summary>
    internal float Seconds { get; private protected set; }

    internal float Length => delay + Seconds * Math.Max(loops, 1);

    public Tween By(Ease ease)
    {
        this.ease = ease;
        return this;
    }

    public Tween After(float seconds)
    {
        delay = seconds;
        return this;
    }

    /// <summary>Keeps running while game time is paused.</summary>
    public Tween InRealTime(bool really = true)
    {
        IsInRealTime = really;
        return this;
    }

    /// <summary>Repeats the given number of times, or for ever with -1; a swinging tween goes back and forth.</summary>
    public Tween Loop(int times = -1, bool swings = false)
    {
        loops = times;
        this.swings = swings;
        return this;
    }

    public Tween OnStart(Action action)
    {
        started += action;
        return this;
    }

    /// <summary>Called when the tween has come to its end, not when it is stopped.</summary>
    public Tween OnEnd(Action action)
    {
        completed += action;
        return this;
    }

    /// <summary>Ends the tween where it is.</summary>
    public virtual void Stop()
    {
        IsPlaying = false;
        tweens.Forget(this);
    }

    /// <summary>Goes to the end at once, with its callback.</summary>
    public void Complete()
    {
        if (!IsPlaying)
            return;
        loops = Math.Max(loops, 1);
        Advance((Length - passed) / Math.Max(Speed, Rounding) + 1);
    }

    internal Tween ThatReturns()
    {
        returns = true;
        return this;
    }

    internal void Advance(double step)
    {
        passed += step * Speed;
        if (passed < delay - Rounding)
            return;
        try
        {
            Move(Math.Max(0, passed - delay));
        }
        catch (Exception exception)
        {
            Stop();
            Failures.Report(Target, exception);
        }
    }

    /// <summary>Goes back to where it began, as a part of a sequence that is repeated.</summary>
    internal virtual void Rewind()
    {
        passed = 0;
        IsPlaying = true;
        set?.Invoke(ease(0));
    }

    private protected virtual void Apply(float time, float share) => set!(ease(share));

    private void Move(double time)
    {
        if (set == null)
            Begin();
        var round = Seconds <= 0 ? 1 : time / Seconds;
        var isOver = loops >= 0 && round >= loops - Rounding;
        var share = isOver ? 1 : (float)(round - Math.Floor(round));
        var isBackwards = swings && (isOver ? loops % 2 == 0 : (long)round % 2 == 1);
        Apply(share * Seconds, isBackwards ? 1 - share : share);
        if (!isOver || !IsPlaying)
            return;
        Stop();
        Failures.Catch(completed);
    }

    /// <summary>A punch that replaces another keeps its start value; otherwise quick taps would make a button grow.</summary>
    private void Begin()
    {
        if (Returns)
            Former?.Return();
        Former = null;
        set = begin();
        Failures.Catch(started);
    }

    private void Return()
    {
        if (set == null)
            Former?.Return();
        else if (Returns)
            set(ease(1));
    }
}
