using System.Numerics;
using Engine;
using Vesk.Animation;
using Vesk.UI;
using Vesk.Util;

namespace Brambleway;

/// <summary>The ice cream that is being made: what it consists of, and where it rests after each step.</summary>
public sealed partial class IceCreamMaker : Component
{
    private const float DefaultDuration = -1;
    private const float Pause = .3f;

    [Inject] private readonly Settings settings = null!;
    [Inject] private readonly AnimationPreset.Settings animPresetSettings = null!;
    [Inject] private readonly ConeScriptableDictionary cones = null!;
    [Inject] private readonly IceCreamScriptableDictionary flavors = null!;
    [Inject] private readonly KitchenSprites sprites = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Cream cream = null!;
    [Inject] private readonly CreamNozzle nozzle = null!;
    [Inject] private readonly IceCreamMachine machine = null!;
    [Inject] private readonly IceCreamMachineHolder holder = null!;
    [Inject] private readonly ToppingDrawers drawers = null!;
    [Inject] private readonly Paw paw = null!;
    [Inject] private readonly Kitchen kitchen = null!;
    [Inject] private readonly OrderPad orderPad = null!;
    [Inject] private readonly FullScreenXScrollView scrollView = null!;
    [Inject] private readonly AddToppingSubject addToppingSubject = null!;
    [Inject] private readonly ToppingScriptableDictionary toppingTable = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly Kitchen.ScrollViewSnapStartSubject snapStartSubject = null!;
    [Inject] private readonly Kitchen.ScrollViewSnapCompleteSubject snapCompleteSubject = null!;
    [Inject] private readonly ConeStand.ConeSelectedSubject coneSelectedSubject = null!;
    [Inject] private readonly IceCreamMachineHolder.HoldIceCreamSubject holdSubject = null!;
    [Inject] private readonly IceCreamMachine.StartExtractSubject startExtractSubject = null!;
    [Inject] private readonly IceCreamMachine.StopExtractSubject stopExtractSubject = null!;
    [Inject] private readonly Cream.FloorChangeSubject floorChangeSubject = null!;
    [Inject] private readonly CreamNozzle.CloseCompleteSubject closeCompleteSubject = null!;
    [Inject] private readonly ToppingDrawers.OpenedToppingDrawerChangeSubject drawerChangeSubject = null!;
    [Inject] private readonly Paw.TakeIceCreamSubject takeIceCreamSubject = null!;
    [Inject] private readonly TrashCan.PutTrashSubject putTrashSubject = null!;

    private readonly List<ToppingBehaviour> makingToppings = [];
    private readonly ToppingSpots toppingSpots = new();
    private IceCreamDragger dragger = null!;
    private Follower pawFollower = null!;
    private SceneObject body = null!;
    private SceneObject toppings = null!;
    private SceneObject addToppingClickable = null!;

    /// <summary>The object that the player drags. Its origin lies a little above the cone's mouth.</summary>
    public SceneObject IceCreamObject => field ??= Object.Find("IceCream");

    public ConeScriptableDictionary.Key? MakingCone
    {
        get;
        set
        {
            field = value;
            ShowCone();
        }
    }

    public IceCreamScriptableDictionary.Key? MakingIceCream
    {
        get;
        set
        {
            field = value;
            ShowFlavor();
        }
    }

    public ConeScriptableDictionary.Value? MakingConeInfo => MakingCone is { } cone ? cones.Get(cone) : null;

    public IceCreamScriptableDictionary.Value? MakingIceCreamInfo => MakingIceCream is { } flavor ? flavors.Get(flavor) : null;

    /// <summary>In the order of first use.</summary>
    public List<ToppingScriptableDictionary.Key> MakingToppingKeys => makingToppings.ConvertAll(slot => slot.GetTopping());

    public int AmountOf(ToppingScriptableDictionary.Key topping) =>
        makingToppings.Find(slot => slot.GetTopping() == topping)?.AddedAmount ?? 0;

    public bool IsReadyToSelectCone() => MakingIceCream == null;

    public bool IsReadyToIceCreamPut() => MakingCone != null && MakingIceCream == null;

    public bool IsThrowableToTrashCan() => MakingCone != null;

    public void ThrowInTrashCan()
    {
        soundPlayer.PlayOneShotEffect(SoundId.TrashPut);
        Reset();
        GoOn();
    }

    public void OnTryToAddTopping(Pointing at)
    {
        if (drawers.OpenedToppingDrawer != null && MakingCone != null && MakingIceCream != null && !cream.IsEmpty())
            AddTopping(toppings.FromWorld(at.Point));
    }

    public void AddTopping(Vector2 touchLocalPos)
    {
        if (drawers.OpenedToppingDrawer?.Behaviour is not { } slot || !slot.IsMoreToppingAvailable())
            return;
        if (!makingToppings.Contains(slot))
            makingToppings.Add(slot);
        var (piece, before) = (toppingTable.Get(slot.GetTopping()).Piece, slot.AddedAmount);
        var spot = toppingSpots.Find(touchLocalPos, piece, cream);
        slot.AddTopping(spot);
        if (slot.AddedAmount > before)
            toppingSpots.Take(spot, piece);
        body.Punch(new Vector2(.018f, -.018f), .3f, swings: 2);
        addToppingSubject.Publish(new(slot.GetTopping(), slot.AddedAmount));
    }

    public Tween MoveIceCreamToReadyPos(float duration = DefaultDuration) => MoveTo(settings.IceCreamLocalPos, duration);

    public Tween MoveIceCreamToMachineReadyPos(float duration = DefaultDuration) =>
        MoveTo(settings.IceCreamOnMachineLocalPos, duration);

    /// <summary>A taller cream sits lower.</summary>
    public Tween MoveIceCreamToToppingDrawerReadyPos(float duration = DefaultDuration) =>
        MoveTo(settings.IceCreamLocalPos - new Vector2(0, .45f * settings.CreamHeight * cream.Floor), duration);

    /// <summary>Brings into view what the ice cream needs next. One without cream can only be thrown away.</summary>
    public void GoOn()
    {
        if (MakingCone == null)
            kitchen.GoOnTo(Kitchen.ConeStandRootName, Kitchen.ConeStandRootName);
        else if (MakingIceCream == null && orderPad.Cream != null)
            kitchen.GoOnTo(Kitchen.IceCreamRootName, Kitchen.IceCreamRootName);
        else if (MakingIceCream == null)
            kitchen.GoOnTo(Kitchen.GuestRootName, Kitchen.GuestRootName);
        else if (!cream.IsEmpty())
            kitchen.GoOnTo(Kitchen.ToppingRootName, next: Kitchen.GuestRootName);
    }

    /// <summary>The pictures fly in from a point of the world; the ice cream itself is already in its place.</summary>
    public void GlideFrom(Vector2 point, float seconds, float scale = 1)
    {
        body.WorldPosition = point;
        body.Scale = new(scale);
        body.MoveTo(Vector2.Zero, seconds).By(Easing.OutCubic);
        body.ScaleTo(1, seconds).By(PopTweens.Curve);
    }

    protected override void Created()
    {
        dragger = IceCreamObject.Get<IceCreamDragger>();
        pawFollower = IceCreamObject.Get<Follower>();
        body = IceCreamObject.Find("Body");
        toppings = body.Find("Toppings");
        addToppingClickable = IceCreamObject.Find("AddToppingClickable");
        Own(kitchenTransitSubject.Stream.Subscribe(_ => Reset()));
        Own(putTrashSubject.Stream.Subscribe(_ => ThrowInTrashCan()));
        Own(coneSelectedSubject.Stream.Subscribe(selected => MakingCone = selected.Cone));
        Own(holdSubject.Stream.Subscribe(_ => OnHold()));
        Own(startExtractSubject.Stream.Subscribe(_ => OnStartExtract()));
        Own(floorChangeSubject.Stream.Subscribe(_ => OnFloorChange()));
        Own(stopExtractSubject.Stream.Subscribe(_ => OnStopExtract()));
        Own(closeCompleteSubject.Stream.Subscribe(closed => ReturnFromMachine(closed.IsWithClearingEnd)));
        Own(drawerChangeSubject.Stream.Subscribe(drawer => TakeToppings(isClickable: drawer != null, isOnCream: drawer != null)));
        Own(scrollView.Fitted.Subscribe(_ => Object.Position = new(kitchen.StationX, 0)));
        Own(snapStartSubject.Stream.Subscribe(_ => OnSnapStart()));
        Own(snapCompleteSubject.Stream.Subscribe(OnArrival));
        Own(takeIceCreamSubject.Stream.Subscribe(_ => OnPawTake()));
    }

    private void Reset()
    {
        Object.Position = new(kitchen.StationX, 0);
        MakingCone = null;
        MakingIceCream = null;
        makingToppings.ForEach(slot => slot.ClearTopping());
        makingToppings.Clear();
        toppingSpots.Clear();
        addToppingClickable.Active = pawFollower.On = false;
        MoveIceCreamToReadyPos(0).Complete();
        body.StopTweens();
        IceCreamObject.Scale = Vector2.One;
        IceCreamObject.Rotation = 0;
        body.Scale = Vector2.One;
        body.Position = Vector2.Zero;
    }

    private void ShowCone()
    {
        dragger.IsDraggable = false;
        var shape = MakingConeInfo?.Shape;
        body.Find("ConeFront").Get<Picture>().Sprite = shape == null ? null : sprites.ConeFront(shape);
        body.Find("ConeBehind").Get<Picture>().Sprite = shape == null ? null : sprites.ConeBehind(shape);
        if (MakingCone == null)
            return;
        IceCreamObject.Position = IceCreamObject.Position with { Y = settings.IceCreamLocalPos.Y + 1.5f };
        MoveIceCreamToReadyPos().OnEnd(() =>
        {
            dragger.IsDraggable = true;
            GoOn();
        });
    }

    private void ShowFlavor()
    {
        if (MakingIceCream is { } flavor)
        {
            cream.Set(flavor);
            nozzle.Set(flavor);
        }
        else
        {
            cream.Reset();
            nozzle.Reset();
        }
    }

    private Tween MoveTo(Vector2 place, float duration)
    {
        IceCreamObject.StopTweens();
        return IceCreamObject.MoveTo(place, duration == DefaultDuration ? animPresetSettings.Duration : duration);
    }

    private void TakeToppings(bool isClickable, bool isOnCream)
    {
        addToppingClickable.Active = isClickable;
        if (isOnCream)
            cream.EnableCreamCollider();
        else
            cream.DisableCreamCollider();
    }

    private void OnHold()
    {
        var from = body.WorldPosition;
        dragger.IsDraggable = false;
        MoveIceCreamToMachineReadyPos(0).Complete();
        GlideFrom(from, .2f);
    }

    private void OnStartExtract()
    {
        dragger.IsDraggable = false;
        MakingIceCream = machine.Selected;
    }

    /// <summary>Keeps the top of the cream under the nozzle.</summary>
    private void OnFloorChange() =>
        IceCreamObject.MoveYTo(settings.IceCreamOnMachineLocalPos.Y - cream.GetLastFloorDeltaPosY(), .9f);

    private void OnStopExtract()
    {
        IceCreamObject.StopTweens();
        if (nozzle.IsOpening())
        {
            nozzle.CloseWithNoClearingEnd();
            return;
        }
        var gap = (nozzle.Object.WorldPosition.Y - cream.GetTopFloorMaxY()) / KitchenLayout.Scale;
        IceCreamObject.MoveYTo(IceCreamObject.Position.Y + gap - .1f, .3f).After(Pause).OnEnd(nozzle.CloseWithClearingEnd);
    }

    private void ReturnFromMachine(bool isWithClearingEnd)
    {
        var way = Stage.Tweens.Sequence(IceCreamObject).Pause(Pause);
        if (isWithClearingEnd && IceCreamObject.Position.Y < settings.IceCreamLocalPos.Y)
            way.Append(IceCreamObject.MoveYTo(IceCreamObject.Position.Y - 2, .2f)).Pause(Pause);
        way.Append(IceCreamObject.MoveTo(settings.IceCreamLocalPos, animPresetSettings.Duration))
            .OnEnd(() =>
            {
                dragger.IsDraggable = true;
                GoOn();
            });
    }

    /// <summary>The player's hand goes along to another station of a wide window.</summary>
    private void OnSnapStart()
    {
        dragger.IsDraggable = false;
        var way = new Vector2(kitchen.StationX - Object.Position.X, 0);
        if (way == Vector2.Zero)
            return;
        Object.Position += way;
        IceCreamObject.Position -= way;
        MoveIceCreamToReadyPos(MakingCone == null ? 0 : DefaultDuration);
    }

    private void OnArrival(SceneObject station)
    {
        // A glide that ends while the paw, the holder or a finger has the ice cream must not take it back.
        if (pawFollower.On || holder.IsHolding || dragger.IsDragged)
            return;
        var isAtDrawers = station.Name == Kitchen.ToppingRootName;
        TakeToppings(isClickable: isAtDrawers && cream.IsEmpty() && MakingCone != null, isOnCream: isAtDrawers);
        if (isAtDrawers)
            MoveIceCreamToToppingDrawerReadyPos();
        else
            MoveIceCreamToReadyPos();
        dragger.IsDraggable = MakingCone != null;
    }

    private void OnPawTake()
    {
        var from = body.WorldPosition;
        IceCreamObject.StopTweens();
        IceCreamObject.WorldPosition = paw.Grip.WorldPosition;
        GlideFrom(from, .2f);
        pawFollower.Target = paw.Grip;
        pawFollower.On = true;
        dragger.IsDraggable = false;
    }
}
