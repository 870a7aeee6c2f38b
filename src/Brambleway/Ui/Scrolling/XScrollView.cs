using System.Numerics;
using Engine;
using Vesk.Util;

namespace Vesk.UI;

/// <summary>
/// A horizontal scroll view that snaps to an item on release. The items are children of its child "Container", which moves.
/// </summary>
public abstract class XScrollView : Component
{
    private const float SnapSeconds = .3f;

    private readonly R3.Subject<SceneObject> snapStart = new();
    private readonly R3.Subject<SceneObject> snapComplete = new();
    private readonly R3.Subject<SceneObject> resets = new();

    private Engine.Tween? snap;
    private SceneObject? snapTarget;
    private float travel;
    private int indexOfSwipeStart;

    /// <summary>How far a finger must go for a swipe, in the space of the strip. A shorter one snaps to the nearest item.</summary>
    public float SwipeThreshold { get; init; }

    /// <summary>The last thing is followed by the first.</summary>
    public bool IsCircularNavigation { get; init; } = true;

    /// <summary>How far the strip can be dragged past its first thing.</summary>
    public float LeftPadding { get; init; }

    public float RightPadding { get; init; }

    /// <summary>The player can't drag it. A drag that was going on ends at the nearest thing.</summary>
    public bool IsLock
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            var wasDragged = IsDragged;
            IsDragged = false;
            if (wasDragged && !IsResting)
                SnapToNearest();
        }
    }

    /// <summary>The thing nearest to the middle of the strip.</summary>
    public SceneObject? Focus => GetNearestElementIndex() is >= 0 and var index ? Things[index] : null;

    /// <summary>The item that the last swipe snapped to.</summary>
    public SceneObject? SnapTarget => snapTarget ?? (Things.Count == 0 ? null : Things[0]);

    /// <summary>Publishes the target item when a snap starts.</summary>
    public R3.Observable<SceneObject> SnapStartAsObservable => snapStart;

    public R3.Observable<SceneObject> SnapCompleteAsObservable => snapComplete;

    /// <summary>Publishes the item that the view shows at once, without a glide.</summary>
    public R3.Observable<SceneObject> ResetAsObservable => resets;

    /// <summary>No glide or drag has left it between two things. A finger can stop a glide.</summary>
    public bool IsResting { get; private set; } = true;

    protected SceneObject Container { get; private set; } = null!;

    /// <summary>Whether the finger that is down moves the strip.</summary>
    protected bool IsDragged { get; private set; }

    /// <summary>From left to right.</summary>
    protected abstract IReadOnlyList<SceneObject> Things { get; }

    public bool IsSnaping() => snap is { IsPlaying: true };

    /// <summary>Less than 0 when there is none.</summary>
    public virtual int GetNearestElementIndex()
    {
        var middle = Object.WorldPosition.X;
        var nearest = -1;
        for (var i = 0; i < Things.Count; i++)
        {
            if (nearest < 0 || Distance(i) <= Distance(nearest))
                nearest = i;
        }
        return nearest;

        float Distance(int index) => MathF.Abs(Things[index].WorldPosition.X - middle);
    }

    public void ResetToBeginning() => ResetTo(0);

    /// <summary>Shows an item at once.</summary>
    public void ResetTo(int index)
    {
        snap?.Stop();
        IsResting = true;
        Container.Position = Container.Position with { X = Things.Count == 0 ? 0 : BringIntoView(index) };
        if (Things.Count > 0)
            resets.OnNext(Things[index]);
    }

    public void SnapToNearest()
    {
        if (Things.Count > 0)
            GlideTo(GetNearestElementIndex());
    }

    public void SnapToRightElement() => Turn(1);

    public void SnapToLeftElement() => Turn(-1);

    protected override void Created() => Container = Object.Find("Container");

    protected override void Disabled() => IsDragged = false;

    /// <summary>Called before the strip glides to an item; returns where the strip has to rest.</summary>
    protected virtual float BringIntoView(int index) => -Things[index].Position.X;

    /// <summary>Where the strip rests at its first and at its last item.</summary>
    protected virtual (float First, float Last) Ends => (-Things[0].Position.X, -Things[^1].Position.X);

    /// <summary>The item that a swipe from the given one leads to; it may lie beyond the ends.</summary>
    protected virtual int NeighbourOf(int index, int step) => index + step;

    /// <summary>Ends a glide at its target, and a drag where it began.</summary>
    protected void StopMoving()
    {
        IsDragged = false;
        snap?.Complete();
        IsResting = true;
    }

    protected void GlideTo(int index)
    {
        IsResting = IsDragged = false;
        var target = Things[index];
        var x = BringIntoView(index);
        snapStart.OnNext(target);
        snap = Container.MoveXTo(x, SnapSeconds).OnEnd(() =>
        {
            IsResting = true;
            snapComplete.OnNext(target);
        });
    }

    protected void BeginDrag()
    {
        if (IsLock)
            return;
        IsDragged = true;
        travel = 0;
        snap?.Stop();
        indexOfSwipeStart = GetNearestElementIndex();
    }

    /// <summary>By a way in the world.</summary>
    protected void Drag(Vector2 way)
    {
        if (!IsDragged || Things.Count == 0)
            return;
        var step = (Object.FromWorld(way) - Object.FromWorld(Vector2.Zero)).X;
        travel += step;
        IsResting &= step == 0;
        Container.Position = Container.Position with
        {
            X = Math.Clamp(
                Container.Position.X + step,
                Ends.Last - RightPadding,
                Ends.First + LeftPadding),
        };
    }

    protected void EndDrag()
    {
        if (!IsDragged)
            return;
        IsDragged = false;
        if (MathF.Abs(travel) < SwipeThreshold)
            SnapToNearest();
        else
            SnapToNeighbour(travel < 0 ? 1 : -1);
    }

    /// <summary>Two quick wheel steps move by two items.</summary>
    private void Turn(int step)
    {
        if (!IsSnaping())
            indexOfSwipeStart = GetNearestElementIndex();
        SnapToNeighbour(step);
    }

    private void SnapToNeighbour(int step)
    {
        if (Things.Count == 0)
            return;
        var next = NeighbourOf(indexOfSwipeStart, step);
        indexOfSwipeStart = IsCircularNavigation ? Things.GetCircularIndex(next) : Things.GetClampedIndex(next);
        snapTarget = Things[indexOfSwipeStart];
        GlideTo(indexOfSwipeStart);
    }
}
