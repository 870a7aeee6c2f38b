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

    /// <summary>The pixel that stays where it is; null for a zoom that the player has not made.</summary>
    private Vector2? middle;

    public override bool IsLock => !TouchController.CanPinch;

    /// <summary>The size to which the view is zooming, as far as the area allows. Null keeps the camera's size.</summary>
    public float? Requested { get; private set; }

    /// <summary>The size at which the view will end.</summary>
    public float Target => MainCamera.ClampSize(Requested ?? MainCamera.Size);

    /// <summary>Zooms smoothly to a size.</summary>
    public void ZoomTo(float size)
    {
        Requested = size;
        middle = null;
    }

    protected override void Created() => Own(fingers.Pinched.Subscribe(OnPinch));

    protected override void LateUpdated(float seconds)
    {
        var isByPlayer = middle != null;
        if (MainCamera.IsGliding || (IsLock && isByPlayer))
            Requested = null;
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
            Requested = MainCamera.ClampSize(Target / pinch.Ratio);
            middle = pinch.Middle;
        }
    }
}
