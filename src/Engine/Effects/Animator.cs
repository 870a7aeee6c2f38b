namespace Engine;

/// <summary>
/// Plays clips by state name, and starts the first one automatically. Switching the component off freezes it; reactivating its
/// object restarts the first state.
/// </summary>
public sealed class Animator(params (string State, Animation Animation)[] states) : Component
{
    /// <summary>Tolerance for rounding errors in summed frame times.</summary>
    private const float Rounding = 1e-4f;

    private readonly Dictionary<string, Animation> clips = states.ToDictionary(state => state.State, state => state.Animation);
    private readonly List<Action<float>> setters = [];
    private Animation? clip;
    private float time;
    private int nextCall;
    private int plays;

    /// <summary>The state that is or was played last.</summary>
    public string State { get; private set; } = "";

    /// <summary>False when a clip that does not loop has come to its end.</summary>
    public bool IsPlaying => clip != null;

    public float Speed { get; set; } = 1;

    /// <summary>Keeps running while game time is paused.</summary>
    public bool IsInRealTime { get; init; }

    /// <summary>Plays a state from its start.</summary>
    public void Play(string state)
    {
        if (!clips.TryGetValue(state, out clip))
            throw new ArgumentException($"{Object.Path} has no state \"{state}\".", nameof(state));
        State = state;
        time = 0;
        nextCall = 0;
        plays++;
        setters.Clear();
        foreach (var track in clip.Tracks)
            setters.Add(track.For(Object));
        Show(0);
        Call(0);
    }

    /// <summary>Gives a state another clip, which shows when the state is next played.</summary>
    public void Replace(string state, Animation clip) => clips[state] = clip;

    protected override void Enabled()
    {
        if (State.Length == 0 && states.Length > 0)
            Play(states[0].State);
    }

    protected override void Updated(float seconds)
    {
        if (clip is not { } playing)
            return;
        time += (IsInRealTime ? 1f / Clocks.FramesPerSecond : seconds) * Speed;
        var isOver = time >= playing.Seconds - Rounding;
        var play = plays;
        Show(isOver ? playing.Seconds : time);
        Call(time);
        if (!isOver || play != plays)
            return;
        if (playing.Loops && playing.Seconds > 0)
        {
            time = MathF.Max(0, time - playing.Seconds);
            nextCall = 0;
        }
        else
        {
            clip = null;
        }
    }

    protected override void Disabled()
    {
        if (!Object.IsActive)
        {
            State = "";
            clip = null;
        }
    }

    private void Show(float at)
    {
        foreach (var set in setters)
            set(at);
    }

    /// <summary>If a callback plays another state, the remaining callbacks of this one are skipped.</summary>
    private void Call(float until)
    {
        var calls = clip!.Calls;
        var play = plays;
        while (play == plays && nextCall < calls.Count && calls[nextCall].At <= until + Rounding)
            calls[nextCall++].Call(Object);
    }
}
