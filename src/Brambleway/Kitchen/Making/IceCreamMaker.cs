using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>The ice cream that is being made: its cone, its flavour and its toppings. <see cref="IceCreamMover"/> moves it.</summary>
public sealed partial class IceCreamMaker(
    SceneObject iceCream, SceneObject body, Picture coneBehind, Picture coneFront, SceneObject toppings, SceneObject addToppingClickable)
    : Component
{
    [Inject] private readonly IceCreamMover mover = null!;
    [Inject] private readonly ConeScriptableDictionary cones = null!;
    [Inject] private readonly IceCreamScriptableDictionary flavors = null!;
    [Inject] private readonly KitchenSprites sprites = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Cream cream = null!;
    [Inject] private readonly CreamNozzle nozzle = null!;
    [Inject] private readonly IceCreamMachine machine = null!;
    [Inject] private readonly ToppingDrawers drawers = null!;
    [Inject] private readonly Kitchen kitchen = null!;
    [Inject] private readonly OrderPad orderPad = null!;
    [Inject] private readonly IceCreamSizeEvaluator sizeEvaluator = null!;
    [Inject] private readonly AddToppingSubject addToppingSubject = null!;
    [Inject] private readonly ToppingScriptableDictionary toppingTable = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly ConeStand.ConeSelectedSubject coneSelectedSubject = null!;
    [Inject] private readonly IceCreamMachine.StartExtractSubject startExtractSubject = null!;
    [Inject] private readonly ToppingDrawers.OpenedToppingDrawerChangeSubject drawerChangeSubject = null!;
    [Inject] private readonly TrashCan.PutTrashSubject putTrashSubject = null!;

    private readonly List<ToppingBehaviour> makingToppings = [];
    private readonly ToppingSpots toppingSpots = new();
    private readonly IceCreamDragger dragger = iceCream.Get<IceCreamDragger>();

    /// <summary>The object that the player drags. Its origin lies a little above the cone's mouth.</summary>
    public SceneObject IceCreamObject => iceCream;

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
        var piece = toppingTable.Get(slot.GetTopping()).Piece;
        var before = slot.AddedAmount;
        var spot = toppingSpots.Find(touchLocalPos, piece, cream);
        slot.AddTopping(spot);
        if (slot.AddedAmount > before)
            toppingSpots.Take(spot, piece);
        body.Punch(new Vector2(.018f, -.018f), .3f, swings: 2);
        addToppingSubject.Publish(new(slot.GetTopping(), slot.AddedAmount));
    }

    /// <summary>
    /// Brings into view what the ice cream needs next. One without cream can only be thrown away. After a failed pour the kitchen
    /// stays, so that the trash can does not slide away from the pointer.
    /// </summary>
    public void GoOn()
    {
        if (MakingCone == null)
            kitchen.GoOnTo(Station.ConeStand, Station.ConeStand);
        else if (MakingIceCream == null && orderPad.Cream != null)
            kitchen.GoOnTo(Station.IceCreamMachine, Station.IceCreamMachine);
        else if (MakingIceCream == null)
            kitchen.GoOnTo(Station.Guest, Station.Guest);
        else if (!cream.IsEmpty() && !sizeEvaluator.HasFailed)
            kitchen.GoOnTo(Station.ToppingDrawers, next: Station.Guest);
    }

    /// <summary>What a tap puts a topping on: the cream, and beside it an area around the ice cream.</summary>
    public void AcceptToppings(bool isClickable, bool isOnCream)
    {
        var top = cream.IsEmpty() ? 3.4f : iceCream.FromWorld(cream.GetTopPos()).Y + 2;
        addToppingClickable.Get<HitArea>().Shape = KitchenLayout.Box(-2.9f, -MakingScene.MouthDepth, 2.9f, top);
        addToppingClickable.Active = isClickable;
        if (isOnCream)
            cream.EnableCreamCollider();
        else
            cream.DisableCreamCollider();
    }

    protected override void Created()
    {
        Own(kitchenTransitSubject.Stream.Subscribe(_ => Reset()));
        Own(putTrashSubject.Stream.Subscribe(_ => ThrowInTrashCan()));
        Own(coneSelectedSubject.Stream.Subscribe(selected => MakingCone = selected.Cone));
        Own(startExtractSubject.Stream.Subscribe(_ => OnStartExtract()));
        Own(addToppingClickable.Get<HitArea>().Clicked.Where(static at => !at.Finger.HasMoved).Subscribe(OnTryToAddTopping));
        Own(drawerChangeSubject.Stream.Subscribe(drawer => AcceptToppings(isClickable: drawer != null, isOnCream: drawer != null)));
    }

    private void Reset()
    {
        MakingCone = null;
        MakingIceCream = null;
        makingToppings.ForEach(slot => slot.ClearTopping());
        makingToppings.Clear();
        toppingSpots.Clear();
        addToppingClickable.Active = false;
        mover.Reset();
    }

    private void ShowCone()
    {
        dragger.IsDraggable = false;
        var shape = MakingConeInfo?.Shape;
        coneFront.Sprite = shape == null ? null : sprites.ConeFront(shape);
        coneBehind.Sprite = shape == null ? null : sprites.ConeBehind(shape);
        if (MakingCone != null)
            mover.BringCone();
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

    private void OnStartExtract()
    {
        dragger.IsDraggable = false;
        MakingIceCream = machine.Selected;
    }
}
