using Engine;
using Vesk.Persistence;
using Vesk.Scheduler;
using Vesk.Serializable;
using Vesk.Util;

namespace Brambleway;

/// <summary>
/// A need that comes to the pets in waves: when a stored timer completes, or when the last wave is long ago. Each wave replaces the
/// one before. A flyer holds waves back for a minute.
/// </summary>
public abstract class PetNeed(string timerId, long interval, string stampKey, int refreshInterval) : Component
{
    protected const int TransitDelayFrames = 5;

    private const float PromoteLockSeconds = 60.15f;
    private const float DeferStepSeconds = .1f;

    private readonly MemorableTimer timer = new(timerId)
    {
        Time = interval,
        RestartOnComplete = false,
        StartOnEnable = false,
        StartOnStart = false,
    };

    [Inject] private readonly Pet pet = null!;
    [Inject] private readonly PetAttacher petAttacher = null!;
    [Inject] private readonly Random random = null!;
    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly GameStarter.StartGameSubject startGameSubject = null!;
    [Inject] private readonly IGuest.PromoteSubject promoteSubject = null!;
    [Inject] private readonly IGuest.HookSubject hookSubject = null!;

    private Routine? polling;
    private bool promoteLock;
    private bool isDeferred;

    public bool IsTimerRunning => timer.IsRunning();

    protected Pet Pet => pet;

    protected Random Random => random;

    /// <summary>Whether an invited pet still has this need.</summary>
    protected abstract bool IsRemaining { get; }

    private bool IsHeldBack => promoteLock || pet.IsNoneRefreshableStatusPetExist();

    private bool IsTimeToRefresh => preferences.HasPassed(refreshInterval, stampKey, Stage.Clocks.Now);

    public void MakeWave()
    {
        if (TryMakeWave())
            StartPolling();
    }

    /// <summary>Clears the need of all pets and gives it to some. False if there is to be no wave now.</summary>
    protected abstract bool TryShareOut();

    protected override void Created()
    {
        Object.Add(timer);
        Own(timer.OnComplete.Subscribe(_ => OnTimerComplete()));
        Own(startGameSubject.Stream.Subscribe(_ => OnStartGame()));
        Own(promoteSubject.Stream.Where(static promotion => promotion.Guest is PetGameObject).Subscribe(_ => OnPromote()));
        Own(hookSubject.Stream.Where(static hook => hook.Guest is PetGameObject).Subscribe(_ => CallLater(EndPromoteLock, PromoteLockSeconds)));
    }

    /// <summary>Called when the tutorial that explains the need is over.</summary>
    protected void Begin()
    {
        StampIfMissing();
        timer.ResetAndStart();
        StartPolling();
    }

    protected void StampIfMissing()
    {
        if (preferences.FindStamp(stampKey) == null)
            Stamp();
    }

    /// <summary>Starts the timer if the last wave has been served and no other is pending.</summary>
    protected void StartTimerIfServed()
    {
        if (!IsRemaining && !isDeferred && !timer.IsRunning())
            timer.ResetAndStart();
    }

    protected PetGameObject? FindPresent(Pet.Data record) => petAttacher.FindAttached(record.instanceId);

    /// <summary>From x to y - 1 different pets of the park, or all if there are fewer.</summary>
    protected PetGameObject[] ChoosePresent(Vector2Int number) =>
        [.. random.GetRandomIndexes(petAttacher.Attached, random.Next(number.x, number.y)).Select(i => petAttacher.Attached[i])];

    private bool TryMakeWave()
    {
        if (!TryShareOut())
            return false;
        Stamp();
        return true;
    }

    private void Stamp() => preferences.Stamp(Stage.Clocks.Now, stampKey);

    private void StartPolling() => StartRoutine(ref polling, Poll());

    /// <summary>Ends when a wave is refused; the next wave of the timer starts it again.</summary>
    private IEnumerable<Wait> Poll()
    {
        while (IsHeldBack || !IsTimeToRefresh || TryMakeWave())
            yield return Wait.Seconds(1);
    }

    private IEnumerable<Wait> MakeDeferredWave()
    {
        isDeferred = true;
        while (IsRemaining && IsHeldBack)
            yield return Wait.RealSeconds(DeferStepSeconds);
        MakeWave();
        isDeferred = false;
    }

    private void OnStartGame()
    {
        StampIfMissing();
        timer.Restart();
        StartPolling();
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
        promoteLock = true;
        CancelCall(EndPromoteLock);
    }

    private void EndPromoteLock() => promoteLock = false;
}
