using System.Numerics;
using Engine;
using Vesk.Isometric;
using Vesk.Touch;

namespace Brambleway;

/// <summary>The world camera. It applies the current area's limits to the gestures on its object.</summary>
public sealed class MainCamera : Component
{
    /// <summary>On a phone, an animal is a ninth of the view wide, and a yard does not quite fit in.</summary>
    public const float ZoomDefault = 13.4f;

    /// <summary>World sprites are painted at the resolution of this zoom.</summary>
    public const float ZoomMin = 7;

    /// <summary>In a wide window, a yard fills the space between the bars of the HUD. Nearer views need full-size pictures.</summary>
    private const float WideZoom = 10.7f;

    /// <summary>How far the view moves to clear a panel, as a share of the height that this covers: its tabs may cover some grass.</summary>
    private const float ClearedShare = .38f;

    private const float ClearingSpeed = 9;

    private const float GlideSeconds = .6f;

    /// <summary>The wheel turned in and out again ends that near to the former size.</summary>
    private const float Rounding = .01f;

    [Inject("MainCamera")] private readonly Camera camera = null!;
    [Inject] private readonly PinchToZoom pinchToZoom = null!;
    [Inject] private readonly DoubleTapToZoom doubleTapToZoom = null!;
    [Inject] private readonly Areas areas = null!;
    [Inject] private readonly BaseEditor baseEditor = null!;

    private Tween? pan;

    /// <summary>How far the view has moved for the panel at the lower edge, as a share of its size.</summary>
    private float clearance;

    /// <summary>The usual size for the window's present shape, and for the former one while the view is being fitted.</summary>
    private float lastUsual;

    /// <summary>Where the view of the area starts in a window of that shape.</summary>
    private Vector2 lastHome;

    public Camera Camera => camera;

    /// <summary>Half the height of the view.</summary>
    public float Size => camera.Size;

    public float ZoomMax { get; private set; }

    /// <summary>
    /// The size to which the view returns. A wild place is painted for few sizes, and the park is seen from nearer in a wide window.
    /// </summary>
    public float UsualSize => areas.Current == Areas.Id.My
        ? UsualSizeIn(Stage.View)
        : PlaceArea.UsualSizeIn(camera.Aspect);

    /// <summary>How much texts in the park are enlarged, so that from afar they are as large on the screen as in the usual view.</summary>
    public float TextScale => MathF.Max(1, Size / UsualSize);

    /// <summary>What the usual size shows around the middle of the present view.</summary>
    public Area UsualSight => SightAround(Object.Position, Stage.View, UsualSize);

    /// <summary>How many phones beside each other would show as much: 1 on a phone, 3 in a usual wide window.</summary>
    public float PhonesWide => MathF.Max(1, camera.Aspect * 16 / 9);

    /// <summary>On a phone, the yard is higher than what its panels leave free in any case.</summary>
    private float WantedClearance => Stage.View.IsLandscape
        ? 2 * ClearedShare * baseEditor.CoveredHeight * Stage.View.Aspect / PlayScene.ScreenWidth
        : 0;

    public bool IsGliding => doubleTapToZoom.IsZooming;

    /// <summary>The part of the world that may be seen.</summary>
    public Area Boundary => areas.GetArea(areas.Current)?.Boundary ?? default;

    /// <summary>About what the player sees of the park when the opening is over.</summary>
    public static Area FirstSight(View view) =>
        SightAround(Isometric.PositionOf(Yard.Of(MyArea.Id.Default).Center), view, UsualSizeIn(view));

    public void SetZoomMax(float to) => ZoomMax = to;

    /// <summary>The view goes back to its usual size.</summary>
    public void ResetZoom()
    {
        lastUsual = UsualSize;
        lastHome = areas.GetArea(areas.Current)?.Home ?? default;
        pinchToZoom.ZoomTo(lastUsual);
    }

    /// <summary>Shows a place at once, at the usual size.</summary>
    public void Focus(Vector2 to)
    {
        Free();
        camera.Size = UsualSize;
        ResetZoom();
        Object.Position = Clear(to, camera.Size);
    }

    /// <summary>Flies to a guest, or as near as the boundary allows.</summary>
    public void GlideTo(Vector2 to)
    {
        Free();
        Object.MoveTo(KeepInside(Clear(to, UsualSize), UsualSize), GlideSeconds);
        camera.ZoomTo(UsualSize, GlideSeconds);
        ResetZoom();
    }

    /// <summary>Zooms to a size around the middle of the view, and stays there.</summary>
    public void GlideToSize(float size)
    {
        camera.ZoomTo(size, GlideSeconds).By(Easing.InOutSine);
        pinchToZoom.ZoomTo(size);
    }

    /// <summary>Pans to a position that is outside the view or near its edge. The player may zoom meanwhile.</summary>
    public void Show(Vector2 place)
    {
        var size = pinchToZoom.Target;
        if (Area.Around(camera.Sight.Middle, new(size * camera.Aspect, size)).Contains(place))
            return;
        Free();
        pan = Object.MoveTo(KeepInside(Clear(place, size), size), GlideSeconds);
    }

    /// <summary>Ends what <see cref="Show"/> has begun, and leaves the view where it is.</summary>
    public void StopPan() => pan?.Stop();

    /// <summary>A size within the limits, at which the view also fits into the boundary.</summary>
    public float ClampSize(float size)
    {
        var fitting = MathF.Min(Boundary.Height / Stage.View.WindowShare.Y, Boundary.Width / camera.Aspect) / 2;
        return Math.Clamp(size, ZoomMin, MathF.Max(ZoomMin, MathF.Min(ZoomMax, fitting)));
    }

    /// <summary>Changes the size around a pixel of the window, or around the middle.</summary>
    public void Zoom(float size, Vector2? pixel = null)
    {
        var before = pixel is { } at ? camera.WindowToWorld(at) : default;
        camera.Size = size;
        if (pixel is { } fixedPixel)
            Object.Position += before - camera.WindowToWorld(fixedPixel);
    }

    /// <summary>Pans so that the ground follows a drag between two pixels, or a share of it.</summary>
    public void Drag(Vector2 from, Vector2 to, float share) =>
        Object.Position += (camera.WindowToWorld(from) - camera.WindowToWorld(to)) * share;

    /// <summary>Clamps the view to the boundary.</summary>
    public void StayInside() => Object.Position = KeepInside(Object.Position, camera.Size);

    protected override void Created() => Own(Stage.View.Resized.Subscribe(_ => FitWindow()));

    /// <summary>What was in the middle moves to the middle of what a panel leaves free, and back when that closes.</summary>
    protected override void LateUpdated(float seconds)
    {
        var wanted = WantedClearance;
        if (clearance == wanted)
            return;
        var next = MathF.Abs(wanted - clearance) < .001f ? wanted : float.Lerp(clearance, wanted, 1 - MathF.Exp(-ClearingSpeed * seconds));
        Object.Position -= new Vector2(0, (next - clearance) * camera.Size);
        clearance = next;
    }

    /// <summary>A window of another shape has another usual size, and may show more than the boundary allows.</summary>
    private void FitWindow()
    {
        if (Boundary.Width == 0)
            return;
        if (IsUsual(pinchToZoom.Requested ?? camera.Size))
        {
            var isZooming = !IsUsual(camera.Size);
            var wasHome = areas.Current != Areas.Id.My && Object.Position == lastHome;
            ResetZoom();
            if (!isZooming)
                camera.Size = lastUsual;
            if (wasHome)
                Object.Position = lastHome;
        }
        lastUsual = UsualSize;
        camera.Size = ClampSize(camera.Size);
        StayInside();
    }

    private bool IsUsual(float size) => MathF.Abs(size - lastUsual) < Rounding;

    private static Area SightAround(Vector2 middle, View view, float size) =>
        Area.Around(middle, new Vector2(view.Aspect, 1) * view.WindowShare * 2 * size);

    /// <summary>
    /// A window that is higher than a long phone shows only a little more of the park above and below: for that, its view is nearer.
    /// </summary>
    private static float UsualSizeIn(View view)
    {
        var (across, down) = (view.WindowShare.X, view.WindowShare.Y);
        var size = Math.Clamp(ZoomDefault / (across * view.Aspect), WideZoom, ZoomDefault);
        return size * (1 + view.Aspect * (1 - 1 / down)) / down;
    }

    private Vector2 KeepInside(Vector2 place, float size)
    {
        var reach = new Vector2(size * camera.Aspect, size * Stage.View.WindowShare.Y);
        var lowest = new Vector2(Boundary.Left, Boundary.Bottom) + reach;
        var highest = new Vector2(Boundary.Right, Boundary.Top) - reach;
        var middle = Boundary.Middle;
        return new(lowest.X > highest.X ? middle.X : Math.Clamp(place.X, lowest.X, highest.X),
            lowest.Y > highest.Y ? middle.Y : Math.Clamp(place.Y, lowest.Y, highest.Y));
    }

    /// <summary>The middle of a view that shows the place above the panel.</summary>
    private Vector2 Clear(Vector2 place, float size) => place - new Vector2(0, WantedClearance * size);

    private void Free()
    {
        Object.StopTweens();
        camera.StopTweens();
        doubleTapToZoom.Stop();
    }
}
