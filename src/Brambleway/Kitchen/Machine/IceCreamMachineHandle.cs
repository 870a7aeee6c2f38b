using Engine;
using Vesk.Event;
using Vesk.UI;

namespace Brambleway;

/// <summary>
/// Once a cone is held, a touch of the machine pulls the handle until that finger is lifted; in a phone's window, which the machine fills,
/// a touch almost anywhere does.
/// </summary>
public sealed class IceCreamMachineHandle : Component
{
    public const int SortingOrderNormal = -2918;

    private const int SortingOrderExtract = -2629;

    private const float NodAngle = 7;

    /// <summary>A shorter press is a click, and must not spoil the cone.</summary>
    private const float ClickSeconds = .15f;

    /// <summary>The machine without its handle, in kitchen units from the middle of the station.</summary>
    private static readonly Area Casing = new(-4.2f, -6.1f, 4.2f, 9.9f);

    private static readonly string[] NoPull = ["IceCream", "TrashCan", "NextButton", "PreviousButton"];

    [Inject] private readonly Settings settings = null!;
    [Inject] private readonly IceCreamMachine machine = null!;
    [Inject] private readonly Stations stations = null!;
    [Inject] private readonly FullScreenXScrollView scrollView = null!;
    [Inject] private readonly RotateHandleStartSubject startSubject = null!;
    [Inject] private readonly RotateHandleSubject rotateSubject = null!;
    [Inject] private readonly RotateHandleEndSubject endSubject = null!;
    [Inject] private readonly FingerDownSubject fingerDownSubject = null!;
    [Inject] private readonly FingerSetSubject fingerSetSubject = null!;
    [Inject] private readonly FingerUpSubject fingerUpSubject = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly TrashCan.PutTrashSubject putTrashSubject = null!;
    [Inject] private readonly IceCreamMachineHolder.HoldIceCreamSubject holdSubject = null!;
    [Inject] private readonly IceCreamMachineHolder.ReleaseIceCreamSubject releaseSubject = null!;
    [Inject("UICamera")] private readonly Camera uiCamera = null!;

    /// <summary>True from when a cone is held until the handle is pulled, and while a pour is interrupted.</summary>
    private bool isArmed;

    /// <summary>Down, but perhaps only for a click.</summary>
    private Finger? pressing;

    private Finger? pulling;

    private float RestAngle => machine.IsExtracting ? settings.EndPullAngle : settings.StartPullAngle;

    public void SetSortingOrderToNormal() => Object.Get<Picture>().Order = SortingOrderNormal;

    public void SetSortingOrderToExtract() => Object.Get<Picture>().Order = SortingOrderExtract;

    public void Reset()
    {
        Disarm();
        SetSortingOrderToNormal();
        Object.StopTweens();
        Object.Rotation = settings.StartPullAngle;
    }

    protected override void Created()
    {
        Object.Get<HitArea>().ClickableWhen = () => isArmed || stations.CanSwitchByClick(Station.IceCreamMachine);
        Own(kitchenTransitSubject.Stream.Subscribe(_ => Reset()));
        Own(putTrashSubject.Stream.Subscribe(_ => Reset()));
        Own(holdSubject.Stream.Subscribe(_ => Arm()));
        Own(releaseSubject.Stream.Subscribe(_ => Disarm()));
        Own(fingerDownSubject.Stream.Subscribe(OnFingerDown));
        Own(fingerSetSubject.Stream.Subscribe(OnFingerSet));
        Own(fingerUpSubject.Stream.Subscribe(OnFingerUp));
    }

    private void Arm()
    {
        isArmed = true;
        Nod();
    }

    /// <summary>Until the handle is pulled. That of an interrupted pour is down already.</summary>
    private void Nod()
    {
        if (isArmed)
            Object.RotateTo(RestAngle + (machine.IsExtracting ? NodAngle : -NodAngle), .45f).By(Easing.InOutSine).Loop(swings: true);
    }

    private void Disarm()
    {
        isArmed = false;
        pressing = pulling = null;
    }

    private void OnFingerDown(TouchSubject.Event down)
    {
        if (down.Finger.IsOverInterface || !IsOnMachine(down) || (!machine.IsExtracting && NoPull.Contains(down.OverlapUICamObj?.Name)))
            return;
        if (!isArmed)
            return;
        pressing = down.Finger;
        Object.RotateTo(settings.EndPullAngle, .26f);
    }

    private bool IsOnMachine(TouchSubject.Event down) =>
        !scrollView.IsWide
        || down.OverlapUICamObj == Object
        || Casing.Contains(machine.Object.FromWorld(uiCamera.WindowToWorld(down.Finger.Position)));

    private void Pull(TouchSubject.Event down)
    {
        isArmed = false;
        pressing = null;
        pulling = down.Finger;
        startSubject.Publish(down);
    }

    private void OnFingerSet(TouchSubject.Event held)
    {
        if (held.Finger == pressing && Stage.Clocks.Real.Seconds - pressing.StartTime > ClickSeconds)
            Pull(held);
        if (held.Finger == pulling)
            rotateSubject.Publish(new(settings.Speed, Rate: 1, held.OverlapMainCamObj, held.OverlapUICamObj, held.Finger));
    }

    private void OnFingerUp(Finger finger)
    {
        if (finger == pressing)
            SpringBack();
        if (finger != pulling)
            return;
        Disarm();
        if (finger.IsCancelled && machine.IsExtracting)
        {
            Interrupt(finger);
            return;
        }
        Object.RotateTo(settings.StartPullAngle, .16f).By(PopTweens.Curve);
        endSubject.Publish(new());
    }

    /// <summary>After a mere click, to show that the handle has to be held.</summary>
    private void SpringBack()
    {
        pressing = null;
        Object.RotateTo(RestAngle, .16f).By(PopTweens.Curve).OnEnd(Nod);
    }

    /// <summary>The window has lost the focus: the pour stands still until the next pull goes on with it.</summary>
    private void Interrupt(Finger finger)
    {
        rotateSubject.Publish(new(Speed: 0, Rate: 1, null, null, finger));
        Arm();
    }

    public sealed record Settings
    {
        /// <summary>The playback speed of the whole pour.</summary>
        public float Speed { get; init; } = 1;

        public float StartPullAngle { get; init; } = 359;

        public float EndPullAngle { get; init; } = 290;
    }

    /// <summary>The pull starts.</summary>
    public sealed class RotateHandleStartSubject : Subject<TouchSubject.Event>;

    /// <summary>Every frame while the pulling finger is down, and once with speed 0 when the pour is interrupted.</summary>
    public sealed class RotateHandleSubject : Subject<RotateHandleSubject.Event>
    {
        public readonly record struct Event(
            float Speed, float Rate, SceneObject? OverlapMainCamObj, SceneObject? OverlapUICamObj, Finger Finger);
    }

    /// <summary>The pulling finger was lifted.</summary>
    public sealed class RotateHandleEndSubject : Subject<RotateHandleEndSubject.Event>
    {
        public readonly record struct Event;
    }
}
