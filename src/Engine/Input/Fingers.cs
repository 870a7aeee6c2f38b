using System.Numerics;
using R3;

namespace Engine;

/// <summary>
/// Touch and mouse input. Hit areas are notified first, then the subscribers here; a touch that begins on the interface does not
/// count as a tap.
/// </summary>
public sealed class Fingers
{
    private const int MouseId = 0;
    private const float TapSeconds = .35f;

    /// <summary>A finger that moves further than this share of the view's width drags.</summary>
    private const float DragShare = .018f;

    /// <summary>A second click within this time marks the text of a field.</summary>
    internal const float DoubleClickSeconds = .25f;

    /// <summary>A second click within this time is half of a slow double click, not a reaction to something new.</summary>
    private const float LateClickSeconds = .5f;

    /// <summary>How often it is checked what lies under a mouse that does not move.</summary>
    private const int FramesBetweenChecks = 10;

    private readonly Stage stage;
    private readonly HitTest hits;
    private readonly List<Finger> down = [];
    private readonly Subject<Finger> pressed = new();
    private readonly Subject<Finger> held = new();
    private readonly Subject<Finger> released = new();
    private readonly Subject<Finger> tapped = new();
    private readonly Subject<Pinch> pinched = new();
    private readonly Subject<(Vector2 From, Vector2 To)> panned = new();
    private readonly Subject<Unit> backPressed = new();

    /// <summary>The mouse while its button is up.</summary>
    private readonly Finger mouse = new(-1, default, 0);

    private int framesAtRest;
    private (Vector2 Position, float Time, int Count) lastTap;

    private (HitArea? Area, bool IsInterface, Vector2 Position, float Time) lastClick;

    internal Fingers(Stage stage)
    {
        this.stage = stage;
        hits = new HitTest(stage);
    }

    public IReadOnlyList<Finger> Down => down;

    /// <summary>The pixel where the first finger is, or the mouse while its button is up.</summary>
    public Vector2 Pointer => down.Count > 0 ? down[0].Position : mouse.Position;

    /// <summary>The pixel where a finger or the mouse button last came down.</summary>
    public Vector2 LastPress { get; private set; }

    /// <summary>The area under the pointer.</summary>
    public HitArea? Hovered { get; private set; }

    /// <summary>Whether the pointer is over something that reacts to a click.</summary>
    public bool IsOverClickable => Hovered?.IsClickable == true;

    public Observable<Finger> Pressed => pressed;

    /// <summary>Every frame for each finger that is down.</summary>
    public Observable<Finger> Held => held;

    public Observable<Finger> Released => released;

    /// <summary>A short touch of the world that did not move; its count tells double taps.</summary>
    public Observable<Finger> Tapped => tapped;

    public Observable<Pinch> Pinched => pinched;

    /// <summary>The mouse moves with its right or middle button down, which only moves the view. In pixels.</summary>
    public Observable<(Vector2 From, Vector2 To)> Panned => panned;

    /// <summary>Escape, or the back key of a phone.</summary>
    public Observable<Unit> BackPressed => backPressed;

    private float Now => (float)stage.Clocks.Real.Seconds;

    public void Press(Vector2 pixel, int id = MouseId)
    {
        Release(id);
        if (stage.View.IsSurround(pixel))
            return;
        LastPress = pixel;
        var finger = new Finger(id, pixel, Now);
        down.Add(finger);
        var found = hits.Find(pixel);
        if (IsLateClick(found?.Area, pixel))
        {
            finger.IsOverInterface = true;
        }
        else if (found is var (area, camera))
        {
            finger.Pressed = area;
            finger.IsOverInterface = Canvas.Over(area.Object) != null;
            area.Press(At(finger, camera));
            Hover(finger);
        }
        pressed.OnNext(finger);
    }

    public void Move(Vector2 pixel, int id = MouseId)
    {
        if (down.Find(finger => finger.Id == id) is { } finger)
            finger.Position = pixel;
        else
            mouse.Position = pixel;
    }

    public void Release(int id = MouseId) => Lift(id, isMeant: true);

    /// <summary>Cancels a touch that the player did not lift: releases its area without a click.</summary>
    public void Cancel(int id = MouseId) => Lift(id, isMeant: false);

    public void CancelAll()
    {
        while (down.Count > 0)
            Cancel(down[^1].Id);
    }

    /// <summary>Mouse wheel steps; positive is away from the player.</summary>
    public void Wheel(Vector2 pixel, float turns)
    {
        if (hits.Find(pixel) is var (area, _) && Canvas.Over(area.Object) != null)
            area.Object.GetAbove<IScrollable>()?.Scroll(turns);
        else
            Spread(pixel, MathF.Pow(1.1f, turns));
    }

    /// <summary>A tilted wheel, or a sideways swipe over a touch pad; positive is to the right. Only pages follow it.</summary>
    public void WheelSideways(Vector2 pixel, float turns)
    {
        if (AreaAt(pixel)?.Object.GetAbove<IScrollable>() is { IsPaged: true } pages)
            pages.Scroll(-turns);
    }

    /// <summary>A touch pad pinch: above 1 the fingers move apart.</summary>
    public void Spread(Vector2 pixel, float ratio) => pinched.OnNext(new(pixel, ratio));

    public void Pan(Vector2 from, Vector2 to)
    {
        if (!IsOverInterface(from))
            panned.OnNext((from, to));
    }

    public void PressBack() => backPressed.OnNext(Unit.Default);

    /// <summary>The areas of the world that a camera shows at a pixel, the nearest first.</summary>
    public IReadOnlyList<HitArea> AreasAt(Camera camera, Vector2 pixel, Layer layers = Layer.World | Layer.Interface) =>
        hits.FindAll(camera, camera.WindowToWorld(pixel), layers);

    /// <summary>What a finger at the pixel would touch.</summary>
    public HitArea? AreaAt(Vector2 pixel) => hits.Find(pixel)?.Area;

    public bool IsOverInterface(Vector2 pixel) => AreaAt(pixel) is { } area && Canvas.Over(area.Object) != null;

    internal void FindOverlaps(HitArea own, string[] names, List<HitArea> found) => hits.FindOverlaps(own, names, found);

    internal void Add(HitArea area) => hits.Add(area);

    internal void Remove(HitArea area)
    {
        hits.Remove(area);
        if (Hovered != area)
            return;
        Hovered = null;
        area.Leave();
    }

    /// <summary>Drops all references to a destroyed area, including a press or drag on it.</summary>
    internal void Forget(HitArea area)
    {
        foreach (var finger in down)
        {
            if (finger.Pressed == area)
                finger.Pressed = null;
            if (finger.Dragged == area)
                finger.Dragged = null;
        }
    }

    internal void Add(Canvas canvas) => hits.Add(canvas);

    internal void Remove(Canvas canvas) => hits.Remove(canvas);

    internal void Frame()
    {
        for (var i = 0; i < down.Count; i++)
        {
            var finger = down[i];
            Follow(finger);
            held.OnNext(finger);
        }
        FollowMouse();
        if (down.Count == 2)
            Spread(down[0], down[1]);
        foreach (var finger in down)
            finger.Previous = finger.Position;
    }

    private void FollowMouse()
    {
        framesAtRest = mouse.Position == mouse.Previous ? framesAtRest + 1 : 0;
        if (down.Count == 0 && framesAtRest % FramesBetweenChecks == 0)
            Hover(mouse);
        mouse.Previous = mouse.Position;
    }

    private void Lift(int id, bool isMeant)
    {
        if (down.Find(finger => finger.Id == id) is not { } finger)
            return;
        if (finger.Position != finger.Previous)
            Follow(finger);
        finger.IsCancelled = !isMeant;
        down.Remove(finger);
        if (id == MouseId)
            mouse.Position = finger.Position;
        if (finger.Dragged is { } dragged && CameraOf(dragged) is { } dragCamera)
            dragged.EndDrag(At(finger, dragCamera));
        if (finger.Pressed is { } area && CameraOf(area) is { } camera)
            LetGo(finger, area, At(finger, camera), isMeant);
        released.OnNext(finger);
        if (isMeant && !finger.HasMoved && !finger.IsOverInterface && Now - finger.StartTime <= TapSeconds)
            Tap(finger);
    }

    private void LetGo(Finger finger, HitArea area, Pointing at, bool isMeant)
    {
        area.Release(at);
        if (!isMeant || !area.IsEnabled || hits.Find(finger.Position)?.Area != area)
            return;
        lastClick = (area, finger.IsOverInterface, finger.Position, Now);
        area.Click(at);
    }

    /// <summary>
    /// Many players click twice where once is enough. If the first click has opened or closed something, the second one would
    /// hit whatever lies there now. Two clicks on the world stay a double tap.
    /// </summary>
    private bool IsLateClick(HitArea? found, Vector2 pixel) =>
        lastClick.Area != null
        && found != lastClick.Area
        && (lastClick.IsInterface || (found != null && Canvas.Over(found.Object) != null))
        && Now - lastClick.Time < LateClickSeconds
        && Vector2.Distance(pixel, lastClick.Position) < stage.View.Size.X * DragShare;

    private void Follow(Finger finger)
    {
        if (!finger.HasMoved && Vector2.Distance(finger.Start, finger.Position) > stage.View.Size.X * DragShare)
        {
            finger.HasMoved = true;
            BeginDrag(finger);
        }
        if (finger.Dragged is { IsEnabled: true } dragged && CameraOf(dragged) is { } camera)
            dragged.Drag(At(finger, camera));
        if (finger.Position != finger.Previous)
            Hover(finger);
    }

    /// <summary>A list takes over a drag that began on a button, and the button is not clicked.</summary>
    private void BeginDrag(Finger finger)
    {
        var way = finger.Position - finger.Start;
        for (var place = finger.Pressed?.Object; place != null; place = place.Parent)
        {
            if (place.TryGet<HitArea>() is not { IsEnabled: true } area || !area.TakesDrag(way))
                continue;
            if (CameraOf(area) is not { } camera)
                return;
            if (area != finger.Pressed)
            {
                finger.Pressed!.Release(At(finger, camera));
                finger.Pressed = null;
            }
            finger.Dragged = area;
            area.BeginDrag(At(finger, camera));
            return;
        }
    }

    private void Hover(Finger finger)
    {
        var found = hits.Find(finger.Position);
        if (found?.Area == Hovered)
            return;
        Hovered?.Leave();
        Hovered = found?.Area;
        if (found is var (area, camera))
            area.Enter(At(finger, camera));
    }

    private void Spread(Finger one, Finger other)
    {
        var before = Vector2.Distance(one.Previous, other.Previous);
        var now = Vector2.Distance(one.Position, other.Position);
        if (before > 1 && now != before && !one.IsOverInterface && !other.IsOverInterface)
            pinched.OnNext(new((one.Position + other.Position) / 2, now / before));
    }

    private void Tap(Finger finger)
    {
        var isNext = Now - lastTap.Time <= TapSeconds
            && Vector2.Distance(lastTap.Position, finger.Position) < stage.View.Size.X * DragShare * 3;
        lastTap = (finger.Position, Now, isNext ? lastTap.Count + 1 : 1);
        finger.TapCount = lastTap.Count;
        tapped.OnNext(finger);
    }

    private Camera? CameraOf(HitArea area)
    {
        if (Canvas.Over(area.Object) is { } canvas)
            return canvas.Camera;
        foreach (var camera in stage.RenderList.Cameras)
        {
            if ((camera.Layers & area.Object.Layer) != 0)
                return camera;
        }
        return null;
    }

    private static Pointing At(Finger finger, Camera camera) =>
        new(finger, camera, camera.WindowToWorld(finger.Position));
}
