using Engine;
using Vesk.Tutorial;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;
using Topping = Brambleway.ToppingScriptableDictionary.Key;

namespace Brambleway;

/// <summary>Moves the first tutorial on at the stations and after the pour, and past steps that the player did ahead of time.</summary>
public sealed class KitchenTutorialStepper : Component
{
    [Inject] private readonly Kitchen.ScrollViewSnapCompleteSubject snapCompleteSubject = null!;
    [Inject] private readonly IceCreamMachineHandle.RotateHandleEndSubject handleEndSubject = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly TutorialMilestones milestones = null!;
    [Inject] private readonly IceCreamSizeEvaluator sizeEvaluator = null!;
    [Inject] private readonly IceCreamMaker maker = null!;
    [Inject] private readonly ToppingDrawers drawers = null!;
    [Inject] private readonly Kitchen kitchen = null!;

    protected override void Created()
    {
        Own(snapCompleteSubject.Stream.Subscribe(station => OnArrival(station.Name)));
        Own(handleEndSubject.Stream.Subscribe(_ => tutorialManager.Step(
            sizeEvaluator.LastResult == IceCreamSizeEvaluator.Result.Pass ? Step.DragToToppingDrawers : Step.ThrowToTrashCan)));
    }

    protected override void LateUpdated(float seconds)
    {
        if (tutorialManager.CurrentTutorial is not (>= Step.DragToConeStand and <= Step.DragToGuest and var step))
            return;
        if (IsAlreadyDone(step))
            tutorialManager.StepNext();
        else if (kitchen.IsRestingAt(kitchen.LastStation.Name))
            OnArrival(kitchen.LastStation.Name);
    }

    private bool IsAlreadyDone(Step step) => step switch
    {
        Step.ClickSprinkleDrawer => drawers.OpenedToppingDrawer?.Topping == Topping.Sprinkles,
        Step.AddSprinkleToCone => maker.AmountOf(Topping.Sprinkles) >= SprinklesBehaviour.TutorialAmount,
        Step.ClickDogSnackDrawer => drawers.OpenedToppingDrawer?.Topping == Topping.DogSnack,
        Step.AddDogSnackToCone => maker.AmountOf(Topping.DogSnack) >= DogSnackBehaviour.TutorialAmount,
        _ => false,
    };

    private void OnArrival(string station)
    {
        switch (station)
        {
            case Kitchen.ConeStandRootName when tutorialManager.CurrentTutorial is Step.DragToConeStand or Step.DragBackToConeStand:
                tutorialManager.Step(Step.SelectCone);
                break;
            case Kitchen.IceCreamRootName:
                tutorialManager.StepNextFrom(Step.DragToIceCreamMachine);
                break;
            case Kitchen.ToppingRootName:
                milestones.Pass(Step.DragToToppingDrawers, "done_tutorial_pour_ice_cream");
                break;
            case Kitchen.GuestRootName:
                milestones.Pass(Step.DragToGuest, "done_tutorial_add_topping");
                break;
        }
    }
}
