/*
 * Combines two reasons for locking the scroll view: the kitchen's own lock, driven by events of
 * the cone, cream and paw, and any overlay that is showing. Events change IsLocked, and Apply
 * writes the combined result to the scroll view, both on each change and on each update.
 */
using Engine;
using Vesk.Event;
using Vesk.UI;

namespace Brambleway;

/// <summary>Keeps the strip of stations still while the player handles the ice cream, and under overlays.</summary>
public sealed class StripLock : Component
{
    [Inject] private readonly FullScreenXScrollView scrollView = null!;
    [Inject] private readonly OverlayList overlays = null!;
    [Inject] private readonly IceCreamMachine machine = null!;
    [Inject] private readonly Paw paw = null!;
    [Inject] private readonly IceCreamMachineHolder.HoldIceCreamSubject holdSubject = null!;
    [Inject] private readonly IceCreamMachineHolder.ReleaseIceCreamSubject releaseSubject = null!;
    [Inject] private readonly IceCreamMachine.StartExtractSubject startExtractSubject = null!;
    [Inject] private readonly CreamNozzle.CloseCompleteSubject closeCompleteSubject = null!;
    [Inject] private readonly IceCreamMaker.IceCreamSelectSubject selectSubject = null!;
    [Inject] private readonly IceCreamMaker.IceCreamSelectUpSubject selectUpSubject = null!;
    [Inject] private readonly Cream.FingerDownSubject creamDownSubject = null!;
    [Inject] private readonly Cream.FingerUpSubject creamUpSubject = null!;
    [Inject] private readonly Paw.TakeIceCreamSubject takeIceCreamSubject = null!;

    /// <summary>The kitchen's own lock. It goes on changing under an overlay, where a pour may end.</summary>
    public bool IsLocked
    {
        get;
        set
        {
            // Applied at once, so code that runs before the next update already sees the new lock.
            field = value;
            Apply();
        }
    } = true;

    protected override void Created()
    {
        When(holdSubject, Lock);
        When(takeIceCreamSubject, Lock);
        When(startExtractSubject, Lock);
        When(selectSubject, Lock);
        When(creamDownSubject, Lock);
        When(releaseSubject, Unlock);
        When(closeCompleteSubject, Unlock);
        When(selectUpSubject, Unlock);
        When(creamUpSubject, Unlock);
    }

    /// <summary>
    /// Overlays come and go without an event here, so their count is read anew each update.
    /// </summary>
    protected override void Updated(float seconds) => Apply();

    private void Apply() => scrollView.IsLock = IsLocked || overlays.Showing.Count > 0;

    private void When<T>(Subject<T> subject, Action action) => Own(subject.Stream.Subscribe(_ => action()));

    private void Lock() => IsLocked = true;

    /// <summary>
    /// One action may end while another goes on, so this asks again instead of just clearing the
    /// lock. If the cone is released while the machine still extracts, the strip stays locked until
    /// a later unlocking event finds both idle.
    /// </summary>
    private void Unlock() => IsLocked = machine.IsExtracting || paw.IsTaking;
}
