/*
 * Takes a cone into the machine and lets it go again, moving the tray to match. HoldIceCream is
 * the way in, from a click or DoAction; it announces the try, checks IsHoldable, and only then
 * sets IsHolding and publishes the hold. ReleaseIceCream is the way out and is reached from a drop
 * without a target, the trash can and the nozzle's closing. The dragger's contacts move the tray
 * alone, as a preview that leaves IsHolding as it is.
 */
using System.Numerics;
using Engine;
using Vesk.Event;
using Vesk.UI;

namespace Brambleway;

/// <summary>Holds an empty cone under the nozzle when it is dropped there, or when the holder is tapped.</summary>
public sealed class IceCreamMachineHolder(SceneObject tray) : Component, IDragAndDropable
{
    public static readonly Vector2 TrayClosePos = new(0, -3.75f);

    private const float TraySeconds = .1f;

    private static readonly Vector2 TrayOpenPos = new(0, -4.75f);
    private static readonly Vector2 TrayOpenScale = new(1.12f, 1.3f);

    [Inject] private readonly IceCreamMaker maker = null!;
    [Inject] private readonly IceCreamDragger dragger = null!;
    [Inject] private readonly IceCreamMachine machine = null!;
    [Inject] private readonly NextStation nextStation = null!;
    [Inject] private readonly Stations stations = null!;
    [Inject] private readonly FullScreenXScrollView scrollView = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly TryToHoldIceCreamSubject tryToHoldSubject = null!;
    [Inject] private readonly HoldIceCreamSubject holdSubject = null!;
    [Inject] private readonly ReleaseIceCreamSubject releaseSubject = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly Kitchen.ScrollViewSnapCompleteSubject snapCompleteSubject = null!;
    [Inject] private readonly IceCreamMaker.IceCreamSelectUpSubject selectUpSubject = null!;
    [Inject] private readonly TrashCan.PutTrashSubject putTrashSubject = null!;
    [Inject] private readonly CreamNozzle.CloseCompleteSubject closeCompleteSubject = null!;

    public bool IsHolding { get; private set; }

    /// <summary>
    /// Needs no drag going on, this station reached, the maker ready and no topping keys yet; one
    /// failed condition is enough to refuse the cone.
    /// </summary>
    public bool IsHoldable() =>
        !dragger.IsDragged
        && stations.HasReached(Station.IceCreamMachine)
        && maker.IsReadyToIceCreamPut()
        && maker.MakingToppingKeys.Count == 0;

    public void DoAction() => HoldIceCream();

    public void HoldIceCream()
    {
        // Goes out before the check, so subscribers hear of refused tries as well.
        tryToHoldSubject.Publish(new());
        if (!IsHoldable())
            return;

        // A cone that was dragged here from its stack has not yet brought into view what the tutorial needs.
        nextStation.GoOn();
        // Set before the hold event below, so that a subscriber which asks IsHolding during that
        // event gets true.
        IsHolding = true;
        soundPlayer.PlayOneShotEffect(SoundId.PickCone);
        OpenTray();
        holdSubject.Publish(new());
    }

    public void ReleaseIceCream()
    {
        // Several events can lead here for one cone, for instance the nozzle's closing and then
        // the trash can; the first one releases and the later ones do nothing.
        if (!IsHolding)
            return;
        IsHolding = false;
        CallLater(CloseTray, .3f);
        releaseSubject.Publish(new());
    }

    public void OpenTray()
    {
        MoveTray(TrayOpenPos, TrayOpenScale);
        soundPlayer.PlayOneShotEffect(SoundId.MachineTrySlide);
    }

    public void CloseTray() => MoveTray(TrayClosePos, Vector2.One);

    protected override void Created()
    {
        var area = Object.Get<HitArea>();

        // With cream on the cone, a click can only make the station the one in use.
        area.ClickableWhen = () => maker.MakingIceCream == null || stations.CanSwitchByClick(Station.IceCreamMachine);
        Object.Get<GOButton>().OnClick += _ => HoldIceCream();
        Own(kitchenTransitSubject.Stream.Subscribe(_ => IsHolding = false));
        // Being in view can change with a transit, the end of a snap or a new fit of the scroll
        // view, so each of them switches the area anew.
        Own(Observable.Merge(kitchenTransitSubject.Stream.AsUnitObservable(), snapCompleteSubject.Stream.AsUnitObservable(), scrollView.Fitted)
            .Subscribe(_ => area.On = stations.IsInView(Station.IceCreamMachine)));
        Own(selectUpSubject.Stream.Where(drop => drop.DragAndDropable == null).Subscribe(_ => ReleaseIceCream()));
        Own(putTrashSubject.Stream.Subscribe(_ => ReleaseIceCream()));
        Own(closeCompleteSubject.Stream.Subscribe(_ => ReleaseIceCream()));
        Own(dragger.Contacts.Began.Where(other => other == Object).Subscribe(_ => OpenTray()));
        // The tray stays open when the contact ends because the holder has taken the cone, or
        // while the machine pours.
        Own(dragger.Contacts.Ended.Where(other => other == Object && !machine.IsExtracting && !IsHolding).Subscribe(_ => CloseTray()));
    }

    private void MoveTray(Vector2 place, Vector2 scale)
    {
        tray.MoveTo(place, TraySeconds);
        tray.ScaleTo(scale, TraySeconds);
    }

    /// <summary>The player tries to put the ice cream on the holder.</summary>
    public sealed class TryToHoldIceCreamSubject : Subject<TryToHoldIceCreamSubject.Event>
    {
        public readonly record struct Event;
    }

    /// <summary>The holder has taken the cone.</summary>
    public sealed class HoldIceCreamSubject : Subject<HoldIceCreamSubject.Event>
    {
        public readonly record struct Event;
    }

    /// <summary>The holder has let go of the ice cream.</summary>
    public sealed class ReleaseIceCreamSubject : Subject<ReleaseIceCreamSubject.Event>
    {
        public readonly record struct Event;
    }
}
