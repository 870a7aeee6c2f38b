namespace Vesk.Event;

/// <summary>A requested video has started, was skipped, or could not start.</summary>
public sealed class RewardedVideoShowSubject : Subject<RewardedVideoShowSubject.Event>
{
    public readonly record struct Event(bool IsSuccess);
}
