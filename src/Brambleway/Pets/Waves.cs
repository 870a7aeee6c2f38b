using Engine;
using Vesk.Persistence;
using Vesk.Scheduler;
using Vesk.Util;

namespace Brambleway;

/// <summary>
/// What comes to animals in waves: when a stored timer completes, or when the last wave is long ago. Each wave replaces the one
/// before. A flyer holds waves back for a minute, counted anew from each return from the kitchen, so that the player can serve all whom
/// flyers have called.
/// </summary>
/// <param name="timerId">Without one, there are only the waves after the refresh interval, which is in seconds.</param>
public abstract class Waves(string? timerId, long interval, string stampKey, int refreshInterval) : Component
{
    private const float FlyerLockSeconds = 60;
    private const float DeferStepSeconds = .1f;

    private readonly MemorableTimer? timer = timerId == null ? null : new(timerId)
    {
        Time = interval,
        RestartOnComplete = false,
        StartOnEnable = false,
        StartOnStart = false,
    };

    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly IGuest.PromoteSubject promoteSubject = null!;
    [Inject] private readonly IGuest.HookSubject hookSubject = null!;
    [Inject] private readonly IGuest.ReturnSubject returnSubject = null!;

    private Routine? polling;
    private bool isFlyerLocked;
    private bool isDeferred;

    public bool IsTimerRunning => timer?.IsRunning() == true;

    /// <summary>Whether an animal still has what the last wave brought.</summary>
    protected abstract bool IsRemaining { get; }

    /// <summary>Whether an animal is busy with a flyer or an order.</summary>
    protected abstract bool IsAnyBusy { get; }

    protected bool HasStamp => preferences.FindStamp(stampKey) != null;

    private bool IsHeldBack => isFlyerLocked || IsAnyBusy;

    private bool IsTimeToRefresh => preferences.HasPassed(refreshInterval, stampKey, Stage.Clocks);

    /// <summary>Calls <see cref="EndWave"/>, unless there is to be no wave now.</summary>
    public abstract void MakeWave();

    protected abstract bool Concerns(IGuest guest);

    protected override void Created()
    {
        Own(promoteSubject.Stream.Where(promotion => Concerns(promotion.Guest)).Subscribe(_ => OnPromote()));
        Own(hookSubject.Stream.Where(hook => Concerns(hook.Guest)).Subscribe(_ => StartFlyerMinute()));
        Own(returnSubject.Stream.Where(back => Concerns(back.Guest)).Subscribe(back => OnReturnFromKitchen(back.Guest)));
        if (timer == null)
            return;
        Object.Add(timer);
        Own(timer.OnComplete.Subscribe(_ => OnTimerComplete()));
    }

    protected virtual void OnReturnFromKitchen(IGuest guest)
    {
        if (isFlyerLocked)
            StartFlyerMinute();
        StartTimerIfServed();
    }

    protected void Stamp() => preferences.Stamp(Stage.Clocks.Now, stampKey);

    /// <summary>Goes on where the last session ended.</summary>
    protected void Resume()
    {
        timer?.Restart();
        StartPolling();

        // The game may have ended between the last hand-over and the return from the kitchen.
        StartTimerIfServed();
    }

    protected void Restart()
    {
        timer?.ResetAndStart();
        StartPolling();
    }

    protected void EndWave()
    {
        Stamp();
        timer?.EndPeriod();
        StartPolling();
    }

    /// <summary>Starts the timer if the last wave has been served and no other is pending.</summary>
    protected void StartTimerIfServed()
    {
        if (!IsRemaining && !isDeferred && !IsTimerRunning)
            timer?.ResetAndStart();
    }

    private void StartPolling() => StartRoutine(ref polling, Poll());

    private IEnumerable<Wait> Poll()
    {
        while (IsHeldBack || !IsTimeToRefresh)
            yield return Wait.Seconds(1);
        MakeWave();
    }

    private IEnumerable<Wait> MakeDeferredWave()
    {
        isDeferred = true;
        while (IsAnyBusy || (IsRemaining && isFlyerLocked))
            yield return Wait.RealSeconds(DeferStepSeconds);
        MakeWave();
        isDeferred = false;
    }

    private void OnTimerComplete()
    {
        if (!IsHeldBack)
            MakeWave();
        else if (!isDeferred)
            StartRoutine(MakeDeferredWave());
    }

    private void OnPromote()
    {
        isFlyerLocked = true;
        CancelCall(EndFlyerLock);
    }

    private void StartFlyerMinute() => CallLater(EndFlyerLock, FlyerLockSeconds);

    private void EndFlyerLock()
    {
        if (IsAnyBusy)
            StartFlyerMinute();
        else
            isFlyerLocked = false;
    }
}
