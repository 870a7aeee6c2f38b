using Engine;
using Vesk.Effect;
using Vesk.Localize;
using Result = Brambleway.IceCreamSizeEvaluator.Result;
using Status = Brambleway.IceCreamSizeEvaluator.LineStatusEnum;

namespace Brambleway;

/// <summary>Says how a pour for an order went, when the handle is let go.</summary>
public sealed class PourPraise : Component
{
    private const float Size = .5f;
    private const float Height = 2;

    [Inject] private readonly IceCreamSizeEvaluator sizeEvaluator = null!;
    [Inject] private readonly MeasuringLines lines = null!;
    [Inject] private readonly OrderPad orderPad = null!;
    [Inject] private readonly Stations stations = null!;
    [Inject] private readonly FeedbackEffect feedbackEffect = null!;
    [Inject] private readonly Random random = null!;
    [Inject] private readonly IceCreamMachineHandle.RotateHandleEndSubject pullEndSubject = null!;

    protected override void Created() => Own(pullEndSubject.Stream.Where(_ => orderPad.Cream != null).Subscribe(_ => GiveFeedback()));

    private void GiveFeedback()
    {
        var (praise, fault) = sizeEvaluator.LastResult switch
        {
            Result.Pass => (random.GreatOrGood(), ""),
            Result.NotEnough => (FeedbackEffect.FeedbackType.Oops, Language.Id.TooLittle.Text()),
            _ => (FeedbackEffect.FeedbackType.Oops, Language.Id.TooMuch.Text()),
        };
        lines.TintFor(fault == "" ? Status.Positive : Status.Negative);

        // As the ice cream now rises to the nozzle, lines far above the cream would slide over the machine's display.
        if (sizeEvaluator.LastResult == Result.NotEnough)
            lines.HideAfter(PouringMover.Pause);
        feedbackEffect.Play(praise, stations.MiddleAt(Height), Size, stations.ObjectOf(Station.IceCreamMachine), fault);
    }
}
