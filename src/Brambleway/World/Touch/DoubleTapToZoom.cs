using System.Numerics;
using Brambleway;
using Engine;
using Vesk.Event;

namespace Vesk.Touch;

/// <summary>A double tap on the ground centres it and toggles between close-up and normal zoom.</summary>
public sealed class DoubleTapToZoom : CameraGesture
{
    private const float Speed = 13;

    /// <summary>The other gestures work again from there on, while the view goes the rest of the way.</summary>
    private const float Near = .05f;

    /// <summary>The objects that handle taps themselves, in the views in which this gesture works.</summary>
    private static readonly Dictionary<SubScene.Scene, string[]> Busy = new()
    {
        [SubScene.Scene.World] = [Tag.WildlifeSelectable, Tag.IceCreamStandSelectable, Tag.InGameButtonSelectable],
        [SubScene.Scene.BaseEditor] =
        [
            Tag.IceCreamStandSelectable, Tag.FurnitureSelectable, Tag.FenceSelectable, Tag.TileSelectable,
            Tag.InGameButtonSelectable,
        ],
    };

    [Inject] private readonly DoubleTapSubject doubleTaps = null!;
    [Inject] private readonly TouchSelect touchSelect = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly PinchToZoom pinchToZoom = null!;

    private Vector2 middle;
    private bool isCloseUp;

    public event Action? OnZoomStart;

    public event Action? OnZoomEnd;

    public override bool IsLock => !TouchController.CanDoubleTap;

    /// <summary>True during the zoom; other gestures are disabled meanwhile.</summary>
    public bool IsZooming { get; private set; }

    /// <summary>Ends the glide where it is.</summary>
    public void Stop()
    {
        if (!IsZooming)
            return;

        IsZooming = false;
        OnZoomEnd?.Invoke();
    }

    protected override void Created() => Own(doubleTaps.Stream.Subscribe(OnDoubleTap));

    /// <summary>Waits while the park is covered. A thing that is tapped many times prevents another zoom, but does not hold up this one.</summary>
    protected override void LateUpdated(float seconds)
    {
        if (!IsZooming || !TouchController.CanPinch)
            return;
        var wanted = isCloseUp ? MainCamera.ZoomMin : MainCamera.UsualSize;
        var size = MainCamera.ClampSize(wanted);
        var share = ShareOf(Speed, seconds);
        MainCamera.Zoom(MainCamera.Size + (size - MainCamera.Size) * share);
        MainCamera.Object.Position = Vector2.Lerp(MainCamera.Object.Position, middle, share);
        MainCamera.StayInside();
        if (MathF.Abs(MainCamera.Size - size) >= Near)
            return;
        Stop();
        pinchToZoom.ZoomTo(wanted);
    }

    private void OnDoubleTap(Finger finger)
    {
        if (IsLock || !IsFree(finger))
            return;
        var now = MainCamera.Size;
        isCloseUp = MathF.Abs(MainCamera.UsualSize - now) < MathF.Abs(MainCamera.ZoomMin - now);
        middle = MainCamera.Camera.WindowToWorld(finger.Position);
        IsZooming = true;
        OnZoomStart?.Invoke();
    }

    private bool IsFree(Finger finger) =>
        touchSelect.Find(finger.Position) is not { } touched
        || (Busy.TryGetValue(subScene.Current, out var busy) && !busy.Contains(touched.Tag));
}
