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

    /// <summary>Null keeps the camera's size.</summary>
    private float? requested;

    /// <summary>Locking keeps the camera's current size. What is requested during the lock applies after it.</summary>
    public override bool IsLock
    {
        get;
        set
        {
            if (value && !field)
                requested = null;
            field = value;
        }
    }

    /// <summary>The size to which the view is zooming.</summary>
    public float Target => MainCamera.ClampSize(requested ?? MainCamera.Size);

    /// <summary>Zooms smoothly to a size.</summary>
    public void ZoomTo(float size)
    {
        requested = size;
        middle = null;
    }

    protected override void Created() => Own(fingers.Pinched.Subscribe(OnPinch));

    protected override void LateUpdated(float seconds)
    {
        if (MainCamera.IsGliding)
            requested = null;
        if (IsResting)
            return;
        var target = Target;
        var rest = target - MainCamera.Size;
        if (rest == 0)
            return;
        var follows = fingers.Down.Count == 2 || MathF.Abs(rest) < Near;
        MainCamera.Zoom(follows ? target : MainCamera.Size + rest * ShareOf(WheelSpeed, seconds), middle);
    }

    private void OnPinch(Pinch pinch)
    {
        if (!IsResting)
        {
            requested = MainCamera.ClampSize(Target / pinch.Ratio);
            middle = pinch.Middle;
        }
    }
}
