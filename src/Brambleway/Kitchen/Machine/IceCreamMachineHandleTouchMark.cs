/*
 * Draws the mark that sits at the finger while the handle is pulled. A pull's start wipes the
 * mark, places it and grows it in; pull events move it, and the end of the pull or a take-back
 * fades it out. A kitchen transit or a newly held cone wipes it at once. The colour comes by a
 * separate path, from the size evaluator's callback, so it can change in the middle of a pull.
 */
using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>A ring around the pulling finger, in the colour of the measuring lines.</summary>
public sealed class IceCreamMachineHandleTouchMark(Picture point) : Component
{
    private const float ShowSeconds = .14f;

    [Inject] private readonly IceCreamSizeEvaluator sizeEvaluator = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly IceCreamMachineHolder.HoldIceCreamSubject holdSubject = null!;
    [Inject] private readonly IceCreamMachineHandle.RotateHandleStartSubject pullStartSubject = null!;
    [Inject] private readonly IceCreamMachineHandle.RotateHandleSubject pullSubject = null!;
    [Inject] private readonly IceCreamMachineHandle.RotateHandleEndSubject pullEndSubject = null!;
    [Inject] private readonly IceCreamMachineHandle.TakeBackSubject takeBackSubject = null!;
    [Inject("UICamera")] private readonly Camera uiCamera = null!;

    protected override void Created()
    {
        Reset();
        sizeEvaluator.OnLineStatusChange += OnLineStatusChange;
        Own(kitchenTransitSubject.Stream.Subscribe(_ => Reset()));
        Own(holdSubject.Stream.Subscribe(_ => Reset()));
        Own(pullStartSubject.Stream.Subscribe(pull => Show(pull.Finger)));
        Own(pullSubject.Stream.Subscribe(pull => Follow(pull.Finger)));
        Own(pullEndSubject.Stream.Subscribe(_ => Hide()));
        Own(takeBackSubject.Stream.Subscribe(_ => Hide()));
    }

    private void Reset()
    {
        // Fades and tints run on the picture, scaling on its object, so both are stopped; a tween
        // left running would overwrite the values set below.
        point.StopTweens();
        point.Object.StopTweens();
        point.Object.Scale = Vector2.Zero;
        point.Tint = MeasuringLines.NormalColor.WithAlpha(0);
    }

    private void Show(Finger finger)
    {
        Reset();
        Follow(finger);
        point.On = true;
        point.Object.ScaleTo(1, ShowSeconds);
        point.FadeTo(1, ShowSeconds);
    }

    private void Follow(Finger finger) => point.Object.WorldPosition = uiCamera.WindowToWorld(finger.Position);

    private void Hide()
    {
        point.StopTweens();
        point.FadeTo(0, .1f).OnEnd(() => point.On = false);
    }

    private void OnLineStatusChange(IceCreamSizeEvaluator.LineStatusEnum status)
    {
        // White needs no tween here, because Reset sets it before the mark is next shown.
        if (status == IceCreamSizeEvaluator.LineStatusEnum.Ready)
            return;
        point.StopTweens();
        point.TintTo(MeasuringLines.ColorOf(status), .06f);
    }
}
