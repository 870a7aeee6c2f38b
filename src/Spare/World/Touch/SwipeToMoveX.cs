/*
 * Converts a held finger's last step from window to world units and adds it to the object's X,
 * kept within the limits.
 */
using Engine;
using Vesk.Util;

namespace Vesk.Touch;

/// <summary>Moves its object sideways with the fingers, between two limits.</summary>
public sealed class SwipeToMoveX(Camera camera, float xMin, float xMax) : Component
{
    [Inject] private readonly Fingers fingers = null!;

    public bool IsLock { get; set; }

    /// <summary>Multiplies the finger's movement.</summary>
    public float Sensitivity { get; init; } = 1;

    protected override void Created() => Own(fingers.Held.Subscribe(OnHeld));

    private void OnHeld(Finger finger)
    {
        if (IsLock || !IsEnabled || finger.IsOverInterface)
            return;

        // The step is shared among the fingers down: two that each move 1 add .5 apiece, not 2
        // together.
        var way = (camera.WindowToWorld(finger.Position) - camera.WindowToWorld(finger.Previous)).X / fingers.Down.Count;
        Object.SetPositionX(Math.Clamp(Object.WorldPosition.X + Sensitivity * way, xMin, xMax));
    }
}
