/*
 * Gives each Id one timer, and a bonus counts as on while its timer runs. Buff starts the timer
 * unless it runs already, so a repeated call adds no time. A rewarded video that shows
 * successfully stops the running timers and notes their ids in pausedList; the reward then
 * restarts those. Created ties both steps to the video streams.
 */
using Engine;
using Vesk.Event;
using Vesk.Scheduler;

namespace Brambleway;

/// <summary>Starts the timed bonuses and says whether one is on. Their time runs while the game is closed.</summary>
public sealed class Buffer : Component
{
    [Inject] private readonly AchievementReporter achievementReporter = null!;
    [Inject] private readonly RewardedVideoShowSubject rewardedVideoShowSubject = null!;
    [Inject] private readonly RewardedVideoRewardSubject rewardedVideoRewardSubject = null!;

    private readonly Item[] items = [new(Id.HotWheather, seconds: 600), new(Id.DogCatBook, seconds: 300)];
    private readonly List<Id> pausedList = [];

    public enum Id
    {
        /// <summary>Has no effect but its mark in the park.</summary>
        HotWheather,
        DogCatBook,
    }

    public MemorableTimer? GetTimer(Id id)
    {
        // An id without an item is logged and gives null, which IsBuffing reads as off and the
        // other callers skip.
        var timer = Array.Find(items, item => item.Id == id)?.Timer;
        if (timer == null)
            Logger.Error("Item is not exist", "Buff");
        return timer;
    }

    public bool IsBuffing(Id id) => GetTimer(id)?.IsRunning() == true;

    public bool IsBuffing() => Array.Exists(items, static item => item.Timer.IsRunning());

    /// <summary>Whether a rewarded video shows, during which the buff cannot end. Its time runs on.</summary>
    public bool IsPaused(Id id) => pausedList.Contains(id);

    public void Buff(Id id)
    {
        if (GetTimer(id) is not { } timer || timer.IsRunning())
            return;
        timer.ResetAndStart();
        achievementReporter.Report(Achievement.Id.Buff);
    }

    public void PauseBuff(Id id)
    {
        pausedList.Add(id);
        GetTimer(id)?.Stop();
    }

    public void StartPaused()
    {
        foreach (var id in pausedList)
            GetTimer(id)?.Restart();
        pausedList.Clear();
    }

    protected override void Created()
    {
        foreach (var item in items)
            Object.Add(item.Timer);
        Own(rewardedVideoShowSubject.Stream.Where(shown => shown.IsSuccess).Subscribe(_ => PauseRunning()));
        Own(rewardedVideoRewardSubject.Stream.Subscribe(_ => StartPaused()));
    }

    private void PauseRunning()
    {
        // Drops ids left from an earlier video, so that they are not restarted along with those
        // stopped now.
        pausedList.Clear();
        // Takes running timers only: an idle one in the list would be passed to Restart by
        // StartPaused, though no bonus was on.
        foreach (var item in items.Where(item => item.Timer.IsRunning()))
            PauseBuff(item.Id);
    }

    private sealed class Item(Id id, int seconds)
    {
        public Id Id { get; } = id;

        public MemorableTimer Timer { get; } = new($"Buff{id}") { Time = seconds, RestartOnComplete = false };
    }
}
