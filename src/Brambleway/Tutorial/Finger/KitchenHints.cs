using System.Numerics;
using Engine;
using Gesture = Brambleway.Hint.Gesture;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway;

/// <summary>What the finger shows at the kitchen steps of the first tutorial; at another station, the swipe that leads back.</summary>
public sealed class KitchenHints
{
    /// <summary>Kitchen units from the middle of the screen: on the counter, clear of the ice cream and the trash can.</summary>
    private static readonly Vector2 SwipeStart = new(3.9f, -5.6f);

    [Inject] private readonly Kitchen kitchen = null!;
    [Inject] private readonly IceCreamMachine machine = null!;
    [Inject] private readonly IceCreamMachineHolder holder = null!;
    [Inject] private readonly TrashCan trashCan = null!;
    [Inject] private readonly Cream cream = null!;
    [Inject] private readonly Fingers fingers = null!;
    [Inject("UICamera")] private readonly Camera uiCamera = null!;

    public Hint? For(Step step) =>
        !machine.IsExtracting && Choose(step) is { } hint && !fingers.IsOverInterface(uiCamera.WorldToWindow(hint.PointFor(uiCamera, uiCamera)))
            ? hint
            : null;

    private static string StationOf(Step step) => step switch
    {
        <= Step.SelectCone or Step.DragBackToConeStand => Kitchen.ConeStandRootName,
        <= Step.PourIceCreamToCone => Kitchen.IceCreamRootName,
        <= Step.AddDogSnackToCone => Kitchen.ToppingRootName,
        _ => Kitchen.GuestRootName,
    };

    private static Hint Touch(SceneObject target)
    {
        var corners = target.Get<HitArea>().Shape;
        return new(Gesture.Touch, target, corners.Length > 0 ? (corners[0] + corners[corners.Length / 2]) / 2 : default);
    }

    private Hint? Choose(Step step)
    {
        // The holder keeps the ice cream and the strip for a moment after the pour.
        if (holder.IsHolding)
            return step <= Step.PourIceCreamToCone ? new(Gesture.Hold, machine.Object.Find("Handle"), new(.2f, 1.2f)) : null;
        if (step == Step.ThrowToTrashCan)
            return Touch(trashCan.Object) with { Kind = Gesture.PlainTouch };
        var here = kitchen.GetScollViewFocus();
        if (!kitchen.IsRestingAt(here.Name))
            return null;
        return here.Name == StationOf(step) ? AtStation(step, here) : Swipe(here.Parent!.Find(StationOf(step)).SiblingIndex > here.SiblingIndex);
    }

    private Hint Swipe(bool isOnward) => isOnward
        ? new(Gesture.SwipeLeft, kitchen.Object, SwipeStart)
        : new(Gesture.SwipeRight, kitchen.Object, SwipeStart with { X = -SwipeStart.X });

    private Hint? AtStation(Step step, SceneObject station) => step switch
    {
        Step.SelectCone => Touch(station.Find("OriginalCone")),
        Step.ClickConeToHolder or Step.PourIceCreamToCone => new(Gesture.Touch, holder.Object, new(0, .5f)),
        Step.ClickSprinkleDrawer => Touch(station.Find("Cabinet/SprinklesDrawer")),
        Step.AddSprinkleToCone => new(Gesture.FiveTouches, cream.Object, new(0, 1.2f)),
        Step.ClickDogSnackDrawer => Touch(station.Find("Cabinet/DogSnackDrawer")),
        Step.AddDogSnackToCone => new(Gesture.ThreeTouches, cream.Object, new(0, 1.2f)),
        Step.DragIceCreamToPaw => Touch(station.FindActive("Paw")!.Find("Sprite")),
        _ => null,
    };
}
