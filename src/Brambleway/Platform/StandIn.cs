using Engine;

namespace Brambleway;

public enum StandInMode
{
    Works,
    Fails,

    /// <summary>Holds its answers back until the mode changes.</summary>
    Silent,
}

/// <summary>A local replacement of an outside service. Tests can make it fail, stay silent or answer late.</summary>
public abstract class StandIn(Clocks clocks)
{
    public StandInMode Mode { get; set; }

    /// <summary>Seconds of real time before each answer.</summary>
    public float Delay { get; set; }

    /// <summary>Calls back with whether the request succeeded, on the next frame at the earliest.</summary>
    protected void Answer(Action<bool> answer)
    {
        var asked = clocks.Real.Seconds;
        Observable.EveryUpdate(clocks.Frames)
            .Where(_ => Mode != StandInMode.Silent && clocks.Real.Seconds - asked >= Delay)
            .Take(1)
            .Subscribe(_ => answer(Mode == StandInMode.Works));
    }

    /// <summary>Calls back inside the call, unless a test has asked for silence or a delay.</summary>
    protected void AnswerAtOnce(Action<bool> answer)
    {
        if (Mode == StandInMode.Silent || Delay > 0)
            Answer(answer);
        else
            answer(Mode == StandInMode.Works);
    }
}
