/*
 * Moves the three points that shape the CreamStream, and changes the sorting of nozzle, stream and
 * handle for the pour. A pour begins with StartExtractSubject: Open lowers the two lower points,
 * and OnTouchCone reports when they arrive. CloseWithClearingEnd ends a pour with a tip;
 * CloseWithNoClearingEnd serves one that is let go while still opening, and only sets a flag, so
 * that OnTouchCone drops the remains into the cone and closes. A kitchen transit cancels all of
 * this through Reset.
 */
using System.Numerics;
using Engine;
using Vesk.Event;

namespace Brambleway;

/// <summary>Runs the stream of cream from the machine into the cone, and cuts it off.</summary>
public sealed class CreamNozzle(Picture picture, CreamStream stream, SceneObject[] points) : Component
{
    public const int NozzleOrderNormal = -2919;

    /// <summary>
    /// The handle's orders are one above the nozzle's in both states, -2918 over -2919 and -2629
    /// over -2630; the stream stays below both.
    /// </summary>
    private const int NozzleOrderExtract = -2630;
    private const int StreamOrderNormal = -2939;
    private const int StreamOrderExtract = -2740;
    private const float CloseDuration = .1f;

    [Inject] private readonly Settings settings = null!;
    [Inject] private readonly IceCreamScriptableDictionary flavors = null!;
    [Inject] private readonly Cream cream = null!;
    [Inject] private readonly IceCreamMachineHandle handle = null!;
    [Inject] private readonly TouchIceCreamConeSubject touchConeSubject = null!;
    [Inject] private readonly CloseCompleteSubject closeCompleteSubject = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly IceCreamMachine.StartExtractSubject startExtractSubject = null!;
    [Inject] private readonly IceCreamMachineHandle.RotateHandleSubject rotateHandleSubject = null!;

    /// <summary>
    /// Taken at construction, so the points must stand in their resting places by then; Retract
    /// returns them there.
    /// </summary>
    private readonly Vector2[] storedPoints = Array.ConvertAll(points, point => point.Position);
    private Tween? opening;

    /// <summary>The handle was let go before the stream had reached the cone.</summary>
    private bool dropsRemains;

    public void Set(IceCreamScriptableDictionary.Key flavor) => stream.Paint(flavors.Get(flavor).Swirl);

    public void Reset()
    {
        this.StopTweens();
        // Delayed calls are cancelled as well as tweens, or a tip could still be made after the
        // reset. CancelCall gets the same methods that CloseWithClearingEnd gives to CallLater.
        CancelCall(cream.MakeTip);
        CancelCall(SetSortingOrderToNormal);
        // Left set, the flag would cut off the next pour as soon as it touched the cone.
        dropsRemains = false;
        Retract();
        SetSortingOrderToNormal();
    }

    public void Open()
    {
        this.StopTweens();
        SetSortingOrderToExtract();
        stream.IsFlowing = true;
        points[1].Position = settings.Point2From;
        points[2].Position = settings.Point3From;
        opening = Stage.Tweens.Sequence(this)
            .Append(points[1].MoveTo(settings.Point2To, settings.ExtractDuration).By(settings.ExtractCurve))
            .Join(points[2].MoveTo(settings.Point3To, settings.ExtractDuration).By(settings.ExtractCurve))
            .OnEnd(OnTouchCone);
    }

    public bool IsOpening() => opening is { IsPlaying: true };

    public void CloseWithNoClearingEnd()
    {
        // An interrupted pour stands at speed 0 and would not reach OnTouchCone, which has to do
        // the closing.
        opening?.Speed = 1;
        dropsRemains = true;
    }

    public void CloseWithClearingEnd()
    {
        Close(isWithClearingEnd: true);
        // The stream is already gone here; the tip follows after .3, and the normal sorting
        // returns only after .6, once the tip has begun.
        CallLater(cream.MakeTip, .3f);
        CallLater(SetSortingOrderToNormal, .6f);
    }

    public void Close(bool isWithClearingEnd)
    {
        Retract();
        closeCompleteSubject.Publish(new(isWithClearingEnd));
    }

    public Sequence DropRemainsToCone()
    {
        // The top point first falls to the middle one, then all three shrink into a spot .4 below
        // the tip's place, which takes twice CloseDuration.
        var end = Object.FromWorld(cream.GetMakeTipPos()) - new Vector2(0, .4f);
        return Stage.Tweens.Sequence(this)
            .Append(points[0].MoveTo(points[1].Position, CloseDuration).By(Easing.Linear))
            .Append(points[0].MoveTo(end, CloseDuration).By(Easing.Linear))
            .Join(points[1].MoveTo(end, CloseDuration).By(Easing.Linear))
            .Join(points[2].MoveTo(end, CloseDuration).By(Easing.Linear));
    }

    public void SetSortingOrderToNormal()
    {
        picture.Order = NozzleOrderNormal;
        stream.Order = StreamOrderNormal;
        handle.SetSortingOrderToNormal();
    }

    public void SetSortingOrderToExtract()
    {
        picture.Order = NozzleOrderExtract;
        stream.Order = StreamOrderExtract;
        handle.SetSortingOrderToExtract();
    }

    protected override void Created()
    {
        Own(kitchenTransitSubject.Stream.Subscribe(_ => Reset()));
        Own(startExtractSubject.Stream.Subscribe(_ => Open()));
        Own(rotateHandleSubject.Stream.Subscribe(OnRotateHandle));
    }

    private void OnRotateHandle(IceCreamMachineHandle.RotateHandleSubject.Event rotation)
    {
        // Both get the same speed, so at 0 the falling points and the flowing slices stop together
        // and later go on from there.
        opening?.Speed = rotation.Speed;
        stream.Speed = rotation.Speed;
    }

    private void OnTouchCone()
    {
        touchConeSubject.Publish(new());
        if (!dropsRemains)
            return;
        dropsRemains = false;
        DropRemainsToCone().OnEnd(() =>
        {
            Close(isWithClearingEnd: false);
            SetSortingOrderToNormal();
        });
    }

    private void Retract()
    {
        stream.IsFlowing = false;
        for (var i = 0; i < points.Length; i++)
            points[i].Position = storedPoints[i];
    }

    /// <summary>Points are relative to the nozzle's mouth.</summary>
    public sealed record Settings
    {
        public Curve ExtractCurve { get; init; } = new(new(0, 0, .7f), new(1, 1, 1.3f));

        public float ExtractDuration { get; init; } = .4f;

        /// <summary>
        /// While opening, the middle point falls 1.95 and the lower one 4.1, so the gap between
        /// them grows from .15 to 2.3.
        /// </summary>
        public Vector2 Point2From { get; init; } = new(0, .45f);

        public Vector2 Point2To { get; init; } = new(0, -1.5f);

        public Vector2 Point3From { get; init; } = new(0, .3f);

        public Vector2 Point3To { get; init; } = new(0, -3.8f);
    }

    /// <summary>The stream has reached the cone.</summary>
    public sealed class TouchIceCreamConeSubject : Subject<TouchIceCreamConeSubject.Event>
    {
        public readonly record struct Event;
    }

    /// <summary>The nozzle has closed; with a clearing end the cream gets its tip.</summary>
    public sealed class CloseCompleteSubject : Subject<CloseCompleteSubject.Event>
    {
        public readonly record struct Event(bool IsWithClearingEnd);
    }
}
