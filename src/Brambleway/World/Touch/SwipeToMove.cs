using Engine;

namespace Vesk.Touch;

/// <summary>The ground stays under the finger that moves it, up to the edge of the area.</summary>
public sealed class SwipeToMove : CameraGesture
{
    [Inject] private readonly Fingers fingers = null!;

    protected override void Created() => Own(fingers.Held.Subscribe(OnHeld));

    protected override void LateUpdated(float seconds)
    {
        if (!IsResting)
            MainCamera.StayInside();
    }

    /// <summary>Several fingers move the ground by what they have in common.</summary>
    private void OnHeld(Finger finger)
    {
        if (!IsResting && !finger.IsOverInterface)
            MainCamera.Drag(finger.Previous, finger.Position, 1f / fingers.Down.Count);
    }
}
