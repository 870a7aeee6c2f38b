using System.Numerics;
using Engine;
using Vesk.Effect;
using Vesk.Localize;
using Vesk.UI;
using Gesture = Brambleway.Hint.Gesture;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway;

/// <summary>What the finger shows at the kitchen steps of the first tutorial; at another station, the swipe that leads back.</summary>
public sealed class KitchenHints : IHints
{
    /// <summary>From the top of the screen to the captions that lie below the status bar, with room for the part-timer's hat.</summary>
    public const float HighCaptionTop = 166;

    /// <summary>From the lower edge of the screen to the top of the caption below the machine.</summary>
    private const float LowCaptionTop = 330;

    /// <summary>Kitchen units from the middle of the screen to the start of a swipe.</summary>
    private const float SwipeStartX = 3.9f;

    private static readonly Area CreamArea = Area.Around(new(0, 1.7f), new(3.6f, 4.8f));

    /// <summary>Where toppings are put: below the count, which appears at the tip.</summary>
    private static readonly Area ToppingArea = Area.Around(new(0, .9f), new(3.6f, 3.2f));

    private static readonly Area ConeArea = new(-1.8f, -4.2f, 1.8f, 4.1f);
    private static readonly Area CavityArea = new(-2.4f, -4.6f, 2.4f, 2.4f);
    private static readonly Area FaceArea = new(-3.4f, -1.5f, 2.6f, 5.8f);

    /// <summary>The machine's face and the flavour below it.</summary>
    private static readonly Area DisplayArea = new(-3.9f, 4.6f, 3.9f, 9);

    /// <summary>The band in which a pour should end, with the arrows that mark it.</summary>
    private static readonly Area BandArea = new(-4, 2.4f, 4, 3.5f);

    private static readonly Area DrawersArea = new(-4, -2.2f, 4, 1.4f);
    private static readonly Area PalmArea = Area.Around(new(.15f, -.2f), new(1.9f));
    private static readonly Area KnobArea = Area.Around(new(.75f, 1.75f), new(1.6f));

    [Inject] private readonly Kitchen kitchen = null!;
    [Inject] private readonly Stations stations = null!;
    [Inject] private readonly FullScreenXScrollView scrollView = null!;
    [Inject] private readonly IceCreamMachine machine = null!;
    [Inject] private readonly IceCreamMachineHolder holder = null!;
    [Inject] private readonly TrashCan trashCan = null!;
    [Inject] private readonly KitchenTipJar tipJar = null!;
    [Inject] private readonly IceCreamDragger dragger = null!;
    [Inject] private readonly Cream cream = null!;
    [Inject] private readonly FeedbackEffect praise = null!;
    [Inject] private readonly NumberEffect numbers = null!;
    [Inject] private readonly AdsToppingEffect luck = null!;
    [Inject] private readonly Fingers fingers = null!;
    [Inject("UICamera")] private readonly Camera uiCamera = null!;

    private SceneObject IceCream => cream.Object.Parent!;

    private SceneObject? OpenDrawer => kitchen.GetScollViewFocus().TryGet<ToppingDrawers>()?.OpenedToppingDrawer?.Object;

    private SceneObject Hand => IceCream.Parent!.Parent!.Find(nameof(PlayerHand));

    public Hint? For(Step step) =>
        !machine.IsExtracting && Choose(step) is { } hint && !fingers.IsOverInterface(uiCamera.WorldToWindow(hint.PointFor(uiCamera, uiCamera)))
            ? hint
            : null;

    public GuideTarget TargetOf(Hint hint)
    {
        var isCream = hint.Target == cream.Object;
        var isHandOver = hint.Target.GetAbove<Paw>() != null;
        return new()
        {
            Shapes = hint.IsDrag || hint.Target == holder.Object ? [] : [isCream ? IceCream : hint.Target],
            LitWith = LitWith(isCream),
            Covers = hint.Target.TryGet<ToppingDrawer>() != null && OpenDrawer is { } drawer && drawer != hint.Target ? [drawer] : [],
            Frame = FrameOf(hint),

            // The caption for the guest's paw lies over its head.
            Title = isHandOver ? FaceArea.Transform(stations.ObjectOf(Station.Guest).ToWorld) : null,
            Start = isHandOver ? Vector2.Transform(new(CreamArea.Right, CreamArea.Middle.Y), cream.Object.ToWorld) : null,
            Forbidden = Forbidden(),
            KeepClear = KeepClear(),
            CaptionTop = CaptionTop(hint),
        };
    }

    /// <summary>Faces, the ice cream in hand, the cones and cups, and the tip jar.</summary>
    private IEnumerable<Area> Forbidden()
    {
        if (stations.IsInView(Station.ConeStand))
        {
            foreach (var picture in stations.ObjectOf(Station.ConeStand).GetBelow<Picture>())
            {
                if (picture.Object.Name == "ConeStack")
                    yield return picture.WorldExtent;
            }
        }
        if (cream.Object.IsActive)
            yield return CreamArea.Union(ConeArea).Transform(cream.Object.ToWorld);
        if (scrollView.IsWide && stations.IsInView(Station.IceCreamMachine))
            yield return DisplayArea.Transform(machine.Object.ToWorld);
        if (!stations.IsInView(Station.Guest))
            yield break;
        yield return FaceArea.Transform(stations.ObjectOf(Station.Guest).ToWorld);
        yield return tipJar.Object.Find("Jar").Get<Picture>().WorldExtent;
    }

    private IEnumerable<Area> KeepClear()
    {
        // The names on the counter, also at the stations beside the one in use, and the count on the trash can.
        var inView = Enum.GetValues<Station>().Where(stations.IsInView).SelectMany(station => stations.ObjectOf(station).GetBelow<Canvas>());
        foreach (var label in inView.Concat(trashCan.Object.GetBelow<Canvas>()))
            yield return ((Element)label.Object).WorldArea;
        if (scrollView.IsWide && stations.IsInView(Station.IceCreamMachine))
            yield return DisplayArea.Transform(machine.Object.ToWorld);
        if (holder.IsHolding)
            yield return BandArea.Transform(machine.Object.ToWorld);
        if (stations.IsInView(Station.Guest))
            yield return FaceArea.Transform(stations.ObjectOf(Station.Guest).ToWorld);
        if (!cream.Object.IsActive)
            yield break;
        yield return CreamArea.Transform(cream.Object.ToWorld);
        if (stations.IsRestingAt(Station.ToppingDrawers))
            yield return DrawersArea.Transform(stations.ObjectOf(Station.ToppingDrawers).ToWorld);
    }

    private static Area Around(SceneObject thing, Area area) =>
        thing.GetBelow<Picture>().Aggregate(area, static (all, part) => all.Union(part.WorldExtent));

    private static Station StationOf(Step step) => step switch
    {
        <= Step.SelectCone or Step.DragBackToConeStand => Station.ConeStand,
        <= Step.PourIceCreamToCone => Station.IceCreamMachine,
        <= Step.AddDogSnackToCone => Station.ToppingDrawers,
        _ => Station.Guest,
    };

    /// <summary>Where the arrow and its caption cross no label, no face and not the ice cream in hand.</summary>
    private static float SwipeHeightAt(Station station) => station switch
    {
        Station.ConeStand => 1,
        Station.IceCreamMachine => 2,
        Station.ToppingDrawers => 3.2f,
        _ => -8.4f,
    };

    private static Hint Touch(SceneObject target, Language.Id? words = null)
    {
        var bounds = Area.Nothing;
        foreach (var corner in target.Get<HitArea>().Shape)
            bounds = bounds.Union(Area.Around(corner, default));
        return new(Gesture.Touch, target, bounds == Area.Nothing ? target.Get<Picture>().Extent : bounds) { Words = words };
    }

    private static Hint Picture(SceneObject target) => new(Gesture.Touch, target, target.Get<Picture>().Extent);

    /// <summary>For a target whose hit area is much larger than its picture.</summary>
    private static Hint Inside(SceneObject target, float by) => new(Gesture.Touch, target, Touch(target).Area.Grow(-by));

    /// <summary>
    /// The ice cream is clicked above the cone, which belongs inside its line too, as does the tip of a tall one. The lever is held at its knob.
    /// </summary>
    private Area? FrameOf(Hint hint)
    {
        if (hint.Target == cream.Object)
            return Around(IceCream, ConeArea.Transform(cream.Object.ToWorld));
        return hint.Kind == Gesture.Hold ? Around(hint.Target, hint.Area.Transform(hint.Target.ToWorld)) : null;
    }

    /// <summary>The ice cream in hand, the open drawer, and the count of toppings.</summary>
    private IEnumerable<SceneObject> LitWith(bool isCream)
    {
        if (cream.Object.IsActive)
            yield return IceCream;
        yield return Hand;
        yield return praise.Object;
        yield return numbers.Object;
        yield return luck.Object;
        if (isCream && OpenDrawer is { } drawer)
            yield return drawer;
    }

    /// <summary>
    /// In a narrow window, the caption lies below the status bar, but below the machine where it would hide the face and the lines that
    /// the player has to watch.
    /// </summary>
    private float? CaptionTop(Hint hint) =>
        scrollView.IsWide && !hint.IsDrag ? null : hint.Kind == Gesture.Hold ? -LowCaptionTop : HighCaptionTop;

    private Hint? Choose(Step step)
    {
        // The holder keeps the ice cream and the strip for a moment after the pour.
        if (holder.IsHolding && step > Step.PourIceCreamToCone)
            return null;
        if (holder.IsHolding)
            return new(Gesture.Hold, machine.Object.Find("Handle"), KnobArea) { IsUnshaded = true };

        // The caption has to know where the hand will hold the ice cream, and a wide kitchen moves on when the hand has it.
        if (step > Step.SelectCone && step != Step.DragBackToConeStand && !dragger.IsDraggable)
            return null;
        if (step == Step.ThrowToTrashCan)
            return Inside(trashCan.Object, by: .45f) with { Words = Language.Id.GuideTryAgain };
        var (here, there) = (stations.InUse, StationOf(step));
        if (!stations.IsRestingAt(here))
            return null;
        if (!stations.IsInView(there))
            return Swipe(here, isOnward: there > here);

        // In a wide window, the caption at the guest would cover the chance of bonus hearts that the last snack shows.
        return there == Station.Guest && luck.IsShowing ? null : AtStation(step, stations.ObjectOf(there));
    }

    private Hint Swipe(Station station, bool isOnward) => new(
        isOnward ? Gesture.SwipeLeft : Gesture.SwipeRight,
        kitchen.Object,
        Area.Around(new(isOnward ? SwipeStartX : -SwipeStartX, SwipeHeightAt(station)), default));

    /// <summary>A station that a wide window shows needs no swipe: a click uses it at once.</summary>
    private Hint? AtStation(Step step, SceneObject station) => step switch
    {
        Step.SelectCone or Step.DragToConeStand or Step.DragBackToConeStand =>
            Picture(station.Find("OriginalCone/ConeStack")) with { Words = Language.Id.GuideTakeCone },
        Step.ClickConeToHolder or Step.PourIceCreamToCone or Step.DragToIceCreamMachine =>
            new(Gesture.Touch, holder.Object, CavityArea) { Words = Language.Id.GuidePutCone },
        Step.ClickSprinkleDrawer or Step.DragToToppingDrawers => Touch(station.Find("Cabinet/SprinklesDrawer"), Language.Id.GuideOpenSprinkles),
        Step.AddSprinkleToCone => new(Gesture.FiveTouches, cream.Object, ToppingArea) { Words = Language.Id.GuideTopIt },
        Step.ClickDogSnackDrawer => Touch(station.Find("Cabinet/DogSnackDrawer"), Language.Id.GuideOpenSnacks),
        Step.AddDogSnackToCone => new(Gesture.ThreeTouches, cream.Object, ToppingArea) { Words = Language.Id.GuideTopIt },
        Step.DragIceCreamToPaw or Step.DragToGuest => new(Gesture.Touch, station.FindActive("Paw")!.Find("Sprite"), PalmArea)
        {
            IsUnshaded = true,
            IsUnlined = true,
            Words = Language.Id.GuideHandOver,
        },
        _ => null,
    };
}
