using System.Numerics;
using Engine;

namespace Vesk.Touch;

/// <summary>Zooms by pinch or wheel, around the point between the fingers.</summary>
public sealed class PinchToZoom : CameraGesture
{
    /// <summary>The wheel goes in steps, which the view follows softly.</summary>
    private const float WheelSpeed = 16;

    private const float Near = .01f;

    [Inject] private readonly Fingers fingers = null!;

    private Vector2? middle;
    private float target;

    /// <summary>Locking keeps the camera's current size.</summary>
    public override bool IsLock
    {
        get;
        set
        {
            if (field != value)
                target = MainCamera.Size;
            field = value;
        }
    }

    /// <summary>Zooms smoothly to a size.</summary>
    public void ZoomTo(float size) => (target, middle) = (size, null);

    protected override void Created()
    {
        target = MainCamera.Size;
        Own(fingers.Pinched.Subscribe(OnPinch));
    }

    protected override void LateUpdated(float seconds)
    {
        if (IsLock)
            return;
        target = MainCamera.IsGliding ? MainCamera.Size : MainCamera.ClampSize(target);
        var rest = target - MainCamera.Size;
        if (rest == 0)
            return;
        var follows = fingers.Down.Count == 2 || MathF.Abs(rest) < Near;
        MainCamera.Zoom(follows ? target : MainCamera.Size + rest * ShareOf(WheelSpeed, seconds), middle);
    }

    private void OnPinch(Pinch pinch)
    {
        if (!IsResting)
            (target, middle) = (MainCamera.ClampSize(target / pinch.Ratio), pinch.Middle);
    }
}
