using Engine;
using Vesk.Scheduler;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Counts down the <see cref="Patience"/> of the guest in the kitchen until its ice cream is handed over.</summary>
public sealed class PatienceCountdown(Timer timer) : Component
{
    public const float StartDelay = .9f;

    private const int WarnBeforeSeconds = 5;

    [Inject] private readonly OrderPad orderPad = null!;
    [Inject] private readonly Deco deco = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly Paw.TakeIceCreamSubject takeIceCreamSubject = null!;

    /// <summary>Raised when a guest comes, and then every second.</summary>
    public event Action? Changed;

    /// <summary>Whether a guest waits. The first tutorial gives the player all the time.</summary>
    public bool IsRunning { get; private set; }

    /// <summary>The share of the time that is left, from 1 to 0. It stays after the hand-over, for the rating.</summary>
    public float Left { get; private set; } = 1;

    /// <summary>Whether the guest will soon be less satisfied.</summary>
    public bool IsTimeToWarn { get; private set; }

    protected override void Created()
    {
        Own(timer.OnChangeTotalSeconds.Subscribe(OnChangeTotalSeconds));
        Own(kitchenTransitSubject.Stream.Subscribe(_ => OnTransitKitchen()));
        Own(takeIceCreamSubject.Stream.Subscribe(_ => Stop()));
    }

    private void OnTransitKitchen()
    {
        Left = 1;
        IsTimeToWarn = false;
        Changed?.Invoke();
        CallLater(Start, StartDelay);
    }

    private void Start()
    {
        timer.Time = Patience.SecondsOf(orderPad.Breed, orderPad.MakingTime, deco);
        if (tutorialManager.IsInSequenceProgress(TutorialManager.Sequence.Welcome))
            return;
        timer.ResetAndStart();
        IsRunning = true;
    }

    private void Stop()
    {
        CancelCall(Start);
        timer.Stop();
        IsRunning = false;
    }

    private void OnChangeTotalSeconds(int seconds)
    {
        Left = (float)seconds / timer.Time;
        IsTimeToWarn = IsShortlyBefore(Patience.SatisfiedAbove, seconds) || IsShortlyBefore(Patience.NeitherAbove, seconds);
        Changed?.Invoke();
    }

    private bool IsShortlyBefore(float threshold, int seconds) => seconds - (int)MathF.Round(threshold * timer.Time) is >= 0 and <= WarnBeforeSeconds;
}
