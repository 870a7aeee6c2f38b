/*
 * Turns kitchen events into steps of the tutorial, mostly where the next step is not simply the
 * following one. Arrivals at a station, the end of a pour, added toppings and thrown ice cream
 * each have a subscription, and LateUpdated repeats the arrival for a station already at rest. Not
 * every handler tests which tutorial runs, because TutorialManager.Step ignores a step outside the
 * running sequence.
 */
using Engine;
using Vesk.Tutorial;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;
using Topping = Brambleway.ToppingScriptableDictionary.Key;

namespace Brambleway;

/// <summary>The steps of the first tutorial that depend on the station, on the size of the pour and on the trash can.</summary>
public sealed class KitchenTutorialStepper : Component
{
    [Inject] private readonly Kitchen.ScrollViewSnapCompleteSubject snapCompleteSubject = null!;
    [Inject] private readonly IceCreamMachineHandle.RotateHandleEndSubject handleEndSubject = null!;
    [Inject] private readonly IceCreamMaker.AddToppingSubject addToppingSubject = null!;
    [Inject] private readonly TrashCan.PutTrashSubject putTrashSubject = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly TutorialMilestones milestones = null!;
    [Inject] private readonly IceCreamSizeEvaluator sizeEvaluator = null!;
    [Inject] private readonly Stations stations = null!;

    protected override void Created()
    {
        Own(snapCompleteSubject.Stream.Subscribe(station => OnArrival(station)));
        // A pour that passes jumps over ThrowToTrashCan and DragBackToConeStand, which lie between
        // the pour and DragToToppingDrawers.
        Own(handleEndSubject.Stream.Subscribe(_ => tutorialManager.Step(
            sizeEvaluator.LastResult == IceCreamSizeEvaluator.Result.Pass ? Step.DragToToppingDrawers : Step.ThrowToTrashCan)));
        Own(addToppingSubject.Stream.Where(IsTooMuch).Subscribe(_ => tutorialManager.Step(Step.ThrowToTrashCan)));
        Own(putTrashSubject.Stream.Where(_ => tutorialManager.IsInSequenceProgress(TutorialManager.Sequence.Welcome))
            .Subscribe(_ => StartAgain()));
    }

    protected override void LateUpdated(float seconds)
    {
        // A step can become current while its station is already in view. Without a fresh snap
        // event it would wait for one, so the arrival is handled again here.
        if (tutorialManager.CurrentTutorial is >= Step.DragToConeStand and <= Step.DragToGuest && stations.IsRestingAt(stations.InUse))
            OnArrival(stations.InUse);
    }

    /// <summary>
    /// Exactly TutorialSteps.Sprinkles is still accepted; one more sends the player to the trash
    /// can.
    /// </summary>
    private bool IsTooMuch(IceCreamMaker.AddToppingSubject.Event added) =>
        tutorialManager.CurrentTutorial == Step.ClickDogSnackDrawer
        && added is { Topping: Topping.Sprinkles, TotalAmount: > TutorialSteps.Sprinkles };

    /// <summary>
    /// From any station but the first two, the player must first go back; the arrival at the cone
    /// stand then leads to SelectCone.
    /// </summary>
    private void StartAgain() => tutorialManager.Step(stations.InUse switch
    {
        Station.OrderPlace => Step.DragToConeStand,
        Station.ConeStand => Step.SelectCone,
        _ => Step.DragBackToConeStand,
    });

    private void OnArrival(Station station)
    {
        switch (station)
        {
            // The target is named because the step after DragBackToConeStand is
            // DragToToppingDrawers, not SelectCone. The condition keeps a visit during other steps
            // from throwing the tutorial back.
            case Station.ConeStand when tutorialManager.CurrentTutorial is Step.DragToConeStand or Step.DragBackToConeStand:
                tutorialManager.Step(Step.SelectCone);
                break;
            case Station.IceCreamMachine:
                tutorialManager.StepNextFrom(Step.DragToIceCreamMachine);
                break;
            case Station.ToppingDrawers:
                milestones.Pass(Step.DragToToppingDrawers, "done_tutorial_pour_ice_cream");
                break;
            case Station.Guest:
                milestones.Pass(Step.DragToGuest, "done_tutorial_add_topping");
                break;
        }
    }
}
