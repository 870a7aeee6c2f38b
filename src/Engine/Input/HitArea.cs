using System.Numerics;
using R3;

namespace Engine;

/// <summary>
/// The touchable shape of an object: its element's rectangle, its picture's opaque parts, or a polygon. It blocks what lies
/// behind it, even without listeners.
/// </summary>
public sealed class HitArea(params Vector2[] shape) : Component
{
    private Subject<Pointing>? pressed;
    private Subject<Pointing>? released;
    private Subject<Pointing>? clicked;
    private Subject<Pointing>? entered;
    private Subject<Unit>? left;
    private Subject<Pointing>? dragBegan;
    private Subject<Pointing>? dragged;
    private Subject<Pointing>? dragEnded;

    /// <summary>A polygon in the object's space; empty uses the element or the picture.</summary>
    public Vector2[] Shape { get; set; } = shape;

    /// <summary>The direction in which a drag must begin for this area to take it; zero takes all.</summary>
    public Vector2 DragsAlong { get; set; }

    /// <summary>
    /// Whether a click does something now: the mouse shows a pointing hand over the area. Without it, a listener to clicks is enough.
    /// </summary>
    public Func<bool>? ClickableWhen { get; set; }

    public Observable<Pointing> Pressed => pressed ??= new();

    /// <summary>Also raised when the finger has left the area, or an ancestor has taken over the drag.</summary>
    public Observable<Pointing> Released => released ??= new();

    public Observable<Pointing> Clicked => clicked ??= new();

    public Observable<Pointing> Entered => entered ??= new();

    /// <summary>Also raised when the area is disabled under the mouse.</summary>
    public Observable<Unit> Left => left ??= new();

    public Observable<Pointing> DragBegan => dragBegan ??= new();

    /// <summary>With a listener, this area also receives drags that begin on its descendants.</summary>
    public Observable<Pointing> Dragged => dragged ??= new();

    public Observable<Pointing> DragEnded => dragEnded ??= new();

    internal bool IsClickable => ClickableWhen?.Invoke() ?? clicked != null;

    internal bool TakesDrag(Vector2 way) =>
        (dragged != null || dragBegan != null)
        && (DragsAlong == Vector2.Zero || Vector2.Dot(Vector2.Abs(way), DragsAlong * 2 - Vector2.One) >= 0);

    public bool Covers(Vector2 worldPoint)
    {
        // An object of scale 0 covers nothing.
        if (!Matrix3x2.Invert(Object.ToWorld, out var fromWorld))
            return false;
        var point = Vector2.Transform(worldPoint, fromWorld);
        if (Shape.Length > 0)
            return Polygon.Contains(Shape, point);
        return Object is Element element ? element.Area.Contains(point) : Object.TryGet<Picture>()?.Covers(point) == true;
    }

    /// <summary>The corners in the world.</summary>
    internal Vector2[] Corners()
    {
        var corners = Shape;
        if (corners.Length == 0 && Object is Element { Area: var area })
            corners = [new(area.Left, area.Bottom), new(area.Right, area.Bottom), new(area.Right, area.Top), new(area.Left, area.Top)];
        return Array.ConvertAll(corners, corner => Vector2.Transform(corner, Object.ToWorld));
    }

    internal void Press(Pointing at) => pressed?.OnNext(at);

    internal void Release(Pointing at) => released?.OnNext(at);

    internal void Click(Pointing at) => clicked?.OnNext(at);

    internal void Enter(Pointing at) => entered?.OnNext(at);

    internal void Leave() => left?.OnNext(Unit.Default);

    internal void BeginDrag(Pointing at) => dragBegan?.OnNext(at);

    internal void Drag(Pointing at) => dragged?.OnNext(at);

    internal void EndDrag(Pointing at) => dragEnded?.OnNext(at);

    protected override void Destroyed() => Stage.Input.Forget(this);

    private protected override void BecameEnabled() => Stage.Input.Add(this);

    private protected override void BecameDisabled() => Stage.Input.Remove(this);
}
