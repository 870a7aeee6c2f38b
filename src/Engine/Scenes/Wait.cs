/*
 * Describes a pause that a routine yields. The factories set a kind and the one value it needs;
 * Routine turns that into a due time or checks it on each advance.
 */
namespace Engine;

/// <summary>What a routine waits for. It holds no state, so that many routines may share one.</summary>
public readonly record struct Wait
{
    public static readonly Wait NextFrame = new() { Kind = WaitKind.Frames, Amount = 1 };

    /// <summary>After everything has been drawn.</summary>
    public static readonly Wait EndOfFrame = new() { Kind = WaitKind.EndOfFrame };

    internal WaitKind Kind { get; init; }

    /// <summary>
    /// A number of frames or of seconds, depending on Kind; 0 where the kind needs neither.
    /// </summary>
    internal float Amount { get; init; }

    internal Routine? Routine { get; init; }

    internal Func<bool>? Condition { get; init; }

    public static Wait Frames(int count) => new() { Kind = WaitKind.Frames, Amount = count };

    public static Wait Seconds(float seconds) => new() { Kind = WaitKind.Seconds, Amount = seconds };

    public static Wait RealSeconds(float seconds) => new() { Kind = WaitKind.RealSeconds, Amount = seconds };

    public static Wait Until(Func<bool> condition) => new() { Kind = WaitKind.Condition, Condition = condition };

    /// <summary>
    /// Lets a routine yield another routine directly.
    /// </summary>
    public static implicit operator Wait(Routine routine) => For(routine);

    public static Wait For(Routine routine) => new() { Kind = WaitKind.Routine, Routine = routine };
}

internal enum WaitKind
{
    /// <summary>
    /// Must stay first: the default Wait then means zero frames, which makes a new routine due at
    /// its first advance.
    /// </summary>
    Frames,
    Seconds,
    RealSeconds,
    EndOfFrame,
    Routine,
    Condition,
}
