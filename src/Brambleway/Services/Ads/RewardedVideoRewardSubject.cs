namespace Vesk.Event;

/// <summary>A video has ended, with or without its reward.</summary>
public sealed class RewardedVideoRewardSubject : Subject<RewardedVideoRewardSubject.Event>
{
    public readonly record struct Event(bool IsSuccess);
}
