using Engine;

namespace Vesk.Tween;

/// <summary>
/// Animates one property of its object, or of the given targets, while it is enabled and not stopped. The property is one of the
/// rows of <see cref="Tweened"/>.
/// </summary>
public class Tweener(Tweener.Setup setup) : Component
{
    /// <summary>Tolerance for rounding errors in summed frame times.</summary>
    private const float Rounding = 1e-4f;

    private static readonly Curve Linear = new(new(0, 0, 1), new(1, 1, 1));

    private SceneObject[] targets = [];
    private Action<SceneObject, float> set = static (_, _) => { };
    private Routine? tween;
    private float originalStartDelay;

    /// <summary>Called when a play begins; returns the setter, which takes a target and the progress.</summary>
    public delegate Action<SceneObject, float> Setup(Tweener tweener);

    /// <summary>Seconds of one pass.</summary>
    public float Duration { get; set; } = 1;

    /// <summary>Seconds before the first pass of each play.</summary>
    public float StartDelay { get; set; }

    /// <summary>Keeps running while game time is paused.</summary>
    public bool IgnoreTimeScale { get; init; } = true;

    public bool IsLoop { get; init; }

    public bool PlayOnEnable { get; init; }

    public Curve AnimCurve { get; init; } = Linear;

    /// <summary>The objects to animate; empty means its own object.</summary>
    public IReadOnlyList<SceneObject> Targets { get; init; } = [];

    /// <summary>Called when the first pass begins.</summary>
    public Action? OnStart { get; set; }

    public Action? OnStepComplete { get; set; }

    /// <summary>Called at the end, or when one that loops is stopped.</summary>
    public Action? OnEnd { get; set; }

    public bool IsPlaying { get; private set; }

    /// <summary>Set by the setup.</summary>
    public TweenTraits Traits { get; set; }

    /// <summary>From the start, the delay included.</summary>
    public void Play()
    {
        WarnIfDisabled("start");
        StartRoutine(ref tween, Run());
    }

    /// <summary>Leaves everything as it is.</summary>
    public void Stop()
    {
        WarnIfDisabled("stop");
        tween?.Stop();
        if (IsLoop)
            OnEnd?.Invoke();
    }

    /// <summary>Jumps to the start value and restores the first delay.</summary>
    public virtual void PlayReverse()
    {
        if (Traits.HasFlag(TweenTraits.IgnoresReverse))
            return;

        ResetToBegining();
        StartDelay = originalStartDelay;
    }

    public void ResetToBegining() => Set(Traits.HasFlag(TweenTraits.ExactEnds) ? 0 : AnimCurve.At(0));

    public void ToEndFrame() => Set(Traits.HasFlag(TweenTraits.JumpsToCurveEnd) ? AnimCurve.At(1) : 1);

    protected override void Created()
    {
        targets = Targets.Count == 0 ? [Object] : [.. Targets];
        originalStartDelay = StartDelay;
        set = setup(this);
    }

    protected override void Enabled()
    {
        if (!PlayOnEnable)
            return;
        ResetToBegining();
        Play();
    }

    protected override void Disabled()
    {
        if (PlayOnEnable)
            ResetToBegining();
    }

    private void WarnIfDisabled(string action)
    {
        if (!IsEnabled)
            Logger.Warning($"Can NOT {action} Tweening. isActiveAndEnabled is false", nameof(Tweener));
    }

    private IEnumerable<Wait> Run()
    {
        if (StartDelay > 0)
            yield return IgnoreTimeScale ? Wait.RealSeconds(StartDelay) : Wait.Seconds(StartDelay);
        IsPlaying = true;
        set = setup(this);
        OnStart?.Invoke();
        do
        {
            for (var time = 0f; time < Duration - Rounding;)
            {
                time += (IgnoreTimeScale ? 1 : Stage.Clocks.GameSpeed) / Clocks.FramesPerSecond;
                Apply(time < Duration - Rounding ? time / Duration : 1);
                yield return Wait.NextFrame;
            }
            OnStepComplete?.Invoke();
            if (IsLoop && Traits.HasFlag(TweenTraits.Accumulates))
                set = setup(this);
        }
        while (IsLoop && Duration > 0);
        IsPlaying = false;
        Set(Traits.HasFlag(TweenTraits.ExactEnds) ? 1 : AnimCurve.At(1));
        OnEnd?.Invoke();
    }

    private void Apply(float progress) => Set(Traits.HasFlag(TweenTraits.IgnoresCurve) ? progress : AnimCurve.At(progress));

    private void Set(float share)
    {
        foreach (var target in targets)
            set(target, share);
    }
}
