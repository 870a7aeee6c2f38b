using System.Numerics;
using Engine;
using Vesk.Effect;
using Status = Brambleway.IceCreamSizeEvaluator.LineStatusEnum;

namespace Brambleway;

/// <summary>Says over the machine how a pour for an order went, when the handle is let go.</summary>
public sealed class PourPraise : Component
{
    /// <summary>The word covers the display of the machine, not the nozzle below it.</summary>
    private const float Size = .72f;

    [Inject] private readonly IceCreamSizeEvaluator sizeEvaluator = null!;
    [Inject] private readonly MeasuringLines lines = null!;
    [Inject] private readonly OrderPad orderPad = null!;
    [Inject] private readonly Kitchen kitchen = null!;
    [Inject] private readonly FeedbackEffect feedbackEffect = null!;
    [Inject] private readonly Random random = null!;
    [Inject] private readonly IceCreamMachineHandle.RotateHandleEndSubject pullEndSubject = null!;
    [Inject("UICamera")] private readonly Camera uiCamera = null!;

    protected override void Created() => Own(pullEndSubject.Stream.Where(_ => orderPad.Cream != null).Subscribe(_ => GiveFeedback()));

    private void GiveFeedback()
    {
        var isPass = sizeEvaluator.LastResult == IceCreamSizeEvaluator.Result.Pass;
        lines.TintFor(isPass ? Status.Positive : Status.Negative);
        var praise = isPass ? random.GreatOrGood() : FeedbackEffect.FeedbackType.Oops;
        var place = uiCamera.Object.WorldPosition + new Vector2(kitchen.StationX, MachineScene.DisplayY) * KitchenLayout.Scale;
        feedbackEffect.Play(praise, place, Size, kitchen.PlaceOf(Station.IceCreamMachine));
    }
}
