/*
 * Holds the state of one ice cream and passes it through its stages: cone, flavour, then toppings.
 * Events drive it: a selected cone sets MakingCone, the start of extraction sets MakingIceCream,
 * and a kitchen transit or the trash can clears both. The two setters refresh the pictures
 * themselves, so state and view change together. The mover brings each new cone into the hand and
 * gives dragging back when it arrives.
 */
using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>The ice cream that is being made: its cone, its flavour and its toppings. <see cref="IceCreamMover"/> moves it.</summary>
public sealed partial class IceCreamMaker(SceneObject iceCream, SceneObject body, Picture coneBehind, Picture coneFront) : Component
{
    [Inject] private readonly IceCreamMover mover = null!;
    [Inject] private readonly NextStation nextStation = null!;
    [Inject] private readonly ConeScriptableDictionary cones = null!;
    [Inject] private readonly IceCreamScriptableDictionary flavors = null!;
    [Inject] private readonly KitchenSprites sprites = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Cream cream = null!;
    [Inject] private readonly CreamNozzle nozzle = null!;
    [Inject] private readonly IceCreamMachine machine = null!;
    [Inject] private readonly AddToppingSubject addToppingSubject = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly ConeStand.ConeSelectedSubject coneSelectedSubject = null!;
    [Inject] private readonly IceCreamMachine.StartExtractSubject startExtractSubject = null!;
    [Inject] private readonly TrashCan.PutTrashSubject putTrashSubject = null!;

    private readonly List<ToppingBehaviour> makingToppings = [];
    /// <summary>
    /// Fetched during construction, so the ice cream object must already carry its dragger.
    /// </summary>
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

    /// <summary>
    /// A cone in hand doesn't matter here, so it can still be swapped until a flavour is set.
    /// </summary>
    public bool IsReadyToSelectCone() => MakingIceCream == null;

    public bool IsReadyToIceCreamPut() => MakingCone != null && MakingIceCream == null;

    public bool IsThrowableToTrashCan() => MakingCone != null;

    public void ThrowInTrashCan()
    {
        soundPlayer.PlayOneShotEffect(SoundId.TrashPut);
        // Comes before GoOn, so the next station is chosen with no cone, flavour or toppings left.
        Reset();
        nextStation.GoOn();
    }

    public void AddTopping(ToppingBehaviour slot, Vector2 touchLocalPos)
    {
        // A slot with nothing more to give ends the call without a wobble or an event.
        if (!slot.IsMoreToppingAvailable())
            return;
        // Each slot is listed once, at its first piece; later pieces raise the slot's own
        // AddedAmount.
        if (!makingToppings.Contains(slot))
            makingToppings.Add(slot);
        slot.AddTopping(touchLocalPos);
        body.Punch(new Vector2(.018f, -.018f), .3f, swings: 2);
        // Sent after the slot has taken the piece, because the amount is read from the slot.
        addToppingSubject.Publish(new(slot.GetTopping(), slot.AddedAmount));
    }

    protected override void Created()
    {
        Own(kitchenTransitSubject.Stream.Subscribe(_ => Reset()));
        Own(putTrashSubject.Stream.Subscribe(_ => ThrowInTrashCan()));
        Own(coneSelectedSubject.Stream.Subscribe(selected => MakingCone = selected.Cone));
        Own(startExtractSubject.Stream.Subscribe(_ => OnStartExtract()));
    }

    /// <summary>
    /// Clearing the cone also switches dragging off, which makes a finger that still holds the ice
    /// cream let go.
    /// </summary>
    private void Reset()
    {
        MakingCone = null;
        MakingIceCream = null;
        makingToppings.ForEach(slot => slot.ClearTopping());
        makingToppings.Clear();
        // The mover drops its coming state before it completes the move, so no hand-over makes the
        // missing cone draggable.
        mover.Reset();
    }

    private void ShowCone()
    {
        // Stays off while the new cone rises; the mover's HandOver switches it on again at the
        // end.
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
        // The ice cream can't be pulled away during pouring; dragging returns once the mover has
        // brought it back from the machine.
        dragger.IsDraggable = false;
        MakingIceCream = machine.Selected;
    }
}
