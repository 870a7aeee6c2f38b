using Engine;

namespace Vesk.Touch;

/// <summary>The ground stays under the finger that moves it, up to the edge of the area.</summary>
public sealed class SwipeToMove : CameraGesture
{
    [Inject] private readonly Fingers fingers = null!;

    public override bool IsLock => !TouchController.CanSwipe;

    protected override void Created()
    {
        Own(fingers.Held.Subscribe(OnHeld));
        Own(fingers.Panned.Where(_ => !IsResting).Subscribe(way => MainCamera.Drag(way.From, way.To, 1)));
    }

    protected override void LateUpdated(float seconds)
    {
        if (!IsResting)
            MainCamera.StayInside();
    }

    /// <summary>With several fingers, pans by their common movement.</summary>
    private void OnHeld(Finger finger)
    {
        if (!IsResting && !finger.IsOverInterface)
            MainCamera.Drag(finger.Previous, finger.Position, 1f / fingers.Down.Count);
    }
}
