using Brambleway;
using Engine;
using Vesk.Event;

namespace Vesk.Touch;

/// <summary>A tap selects what lies under it.</summary>
public sealed class TapToSelect : Component
{
    [Inject] private readonly TapSubject taps = null!;
    [Inject] private readonly TouchSelect touchSelect = null!;
    [Inject] private readonly TouchController touchController = null!;

    public bool IsLock => !touchController.CanSelect;

    /// <summary>Asked first; returns true for a tap that has another meaning.</summary>
    public Func<Finger, bool>? Instead { get; set; }

    protected override void Created() => Own(taps.Stream.Subscribe(OnTap));

    private void OnTap(Finger finger)
    {
        if (!IsLock && !touchController.IgnoresTapAt(finger.Position) && Instead?.Invoke(finger) != true)
            touchSelect.SelectScreenPosition(finger);
    }
}
