using System.Numerics;
using Art;
using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>Lets the player pick the ice cream up and drop it on the holder, the paw or the trash can.</summary>
public sealed class IceCreamDragger : Component
{
    [Inject] private readonly IceCreamMaker maker = null!;
    [Inject] private readonly IceCreamMover mover = null!;
    [Inject] private readonly NextStation nextStation = null!;
    [Inject] private readonly Stations stations = null!;
    [Inject] private readonly FullScreenXScrollView scrollView = null!;
    [Inject] private readonly Cream cream = null!;
    [Inject] private readonly KitchenHelper helper = null!;
    [Inject] private readonly IceCreamMaker.IceCreamSelectSubject selectSubject = null!;
    [Inject] private readonly IceCreamMaker.IceCreamSelectUpSubject selectUpSubject = null!;
    [Inject("UICamera")] private readonly Camera uiCamera = null!;

    /// <summary>From the finger up to the origin of a cone that was taken from its stack.</summary>
    private const float GripDepth = 1.4f;

    private const float LongestClick = 1.2f;

    private Finger? finger;
    private Vector2 grip;

    /// <summary>Reports which drop targets the ice cream overlaps while it is dragged.</summary>
    public Contacts Contacts => Object.Get<Contacts>();

    public bool IsDragged => finger != null;

    public bool IsDraggable
    {
        get => Area.On;
        set
        {
            Area.On = value;
            if (value)
                Area.Shape = Outline();
            else
                LetGo();
        }
    }

    private HitArea Area => Object.Get<HitArea>();

    /// <summary>Lets the player pick the ice cream up by this area.</summary>
    public void AddGrip(HitArea area)
    {
        area.ClickableWhen = static () => true;
        Own(area.Pressed.Subscribe(PickUp));
        Own(area.Released.Subscribe(Drop));
    }

    /// <summary>A finger that drags a cone from its stack goes on with it to any drop target.</summary>
    public void Catch(Pointing at)
    {
        IsDraggable = true;
        PickUp(at);
        grip = new(0, GripDepth * KitchenLayout.Scale);
    }

    /// <summary>While a drawer is open, the cream takes the clicks. A drag of it to the guest beside it is too long for a click.</summary>
    public bool IsDragOfCream(Pointing at) => scrollView.IsWide
        && Vector2.Distance(at.Point, at.Camera.WindowToWorld(at.Finger.Start)) > LongestClick * KitchenLayout.Scale;

    protected override void Created()
    {
        AddGrip(Area);
        Own(scrollView.Object.Get<HitArea>().DragEnded.Subscribe(Drop));
        var creamArea = cream.Object.Get<HitArea>();
        Own(creamArea.Dragged.Where(at => IsDraggable && IsDragOfCream(at)).Subscribe(PickUp));
        Own(creamArea.Released.Subscribe(Drop));
    }

    protected override void Updated(float seconds)
    {
        if (finger != null)
            Object.WorldPosition = uiCamera.WindowToWorld(finger.Position) + grip;
    }

    private Vector2[] Outline()
    {
        const float halfWidth = 1.9f;
        var bottom = -MakingScene.MouthDepth - (maker.MakingConeInfo?.Shape ?? ConeShape.Waffle).Length / 100;
        var top = cream.IsEmpty() ? .2f : Object.FromWorld(cream.GetTopPos()).Y + 1;
        return [new(-.9f, bottom), new(.9f, bottom), new(halfWidth, 0), new(1.2f, top), new(-1.2f, top), new(-halfWidth, 0)];
    }

    private void PickUp(Pointing at)
    {
        if (finger != null)
            return;
        Object.StopTweens();
        finger = at.Finger;
        grip = Object.WorldPosition - at.Point;
        Contacts.On = true;
        selectSubject.Publish(new(finger));
    }

    private void Drop(Pointing at)
    {
        if (at.Finger != finger)
            return;
        var isClick = !at.Finger.HasMoved && !at.Finger.IsCancelled;
        var taker = at.Finger.IsCancelled ? null : Contacts.Last?.TryGet<IDragAndDropable>();
        selectUpSubject.Publish(new(finger, taker));
        if (stations.InUse == Station.ToppingDrawers)
            mover.MoveIceCreamToToppingDrawerReadyPos();
        else
            mover.MoveIceCreamToReadyPos();
        finger = null;
        if (!at.Finger.IsCancelled && !(isClick && stations.HasMovedUnderPointer))
            stations.SwitchByClick(stations.NearestTo(Contacts.Last?.WorldPosition ?? at.Point));
        taker?.DoAction();
        Contacts.On = false;
        if (taker == null && !isClick)
            nextStation.GoOn();
        if (isClick && stations.InUse == Station.ToppingDrawers)
            helper.OnTryToAddTopping();
    }

    /// <summary>Another finger has thrown the ice cream away or handed it over while this one held it.</summary>
    private void LetGo()
    {
        if (finger is not { } holding)
            return;
        finger = null;
        Contacts.On = false;
        selectUpSubject.Publish(new(holding, null));
    }
}
