/*
 * Joins the cream's hit area to the topping drawers and the maker. Two things decide whether a tap
 * counts: the cream's collider, switched on arrival at a station and on a drawer change, and
 * TakesTopping, asked anew for each tap. A second clickable covers the cone without cream; arrival
 * sets it, and leaving the kitchen or throwing the ice cream away turns it off.
 */
using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Lets taps on the cream put on a topping out of the open drawer.</summary>
public sealed class ToppingTaps(SceneObject iceCream, SceneObject toppings, SceneObject addToppingClickable) : Component
{
    private const float WobbleSeconds = .45f;

    [Inject] private readonly IceCreamMaker maker = null!;
    [Inject] private readonly Cream cream = null!;
    [Inject] private readonly IceCreamDragger dragger = null!;
    [Inject] private readonly ToppingDrawers drawers = null!;
    [Inject] private readonly Cream.FingerDownSubject fingerDownSubject = null!;
    [Inject] private readonly Cream.FingerUpSubject fingerUpSubject = null!;
    [Inject] private readonly ToppingDrawers.OpenedToppingDrawerChangeSubject drawerChangeSubject = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly TrashCan.PutTrashSubject putTrashSubject = null!;

    /// <summary>
    /// With no open drawer the comparison is null == true, which is false, so a true result also
    /// means that a drawer is open.
    /// </summary>
    private bool TakesTopping => !cream.IsEmpty() && drawers.OpenedToppingDrawer?.Behaviour.IsMoreToppingAvailable() == true;

    public void OnTryToAddTopping(Pointing at)
    {
        // Checked here too, since this method is public and can be called without the hit area's
        // condition. The touched point is converted to the space of the toppings.
        if (TakesTopping)
            maker.AddTopping(drawers.OpenedToppingDrawer!.Behaviour, toppings.FromWorld(at.Point));
    }

    /// <summary>For an ice cream that has come to a station. A tap on a cone without cream says what is missing.</summary>
    public void OnArrival(bool isAtDrawers)
    {
        // Needs a cone in the making: with no cone the cream is empty as well.
        addToppingClickable.Active = isAtDrawers && maker.MakingCone != null && cream.IsEmpty();
        Accept(isAtDrawers);
    }

    protected override void Created()
    {
        var creamArea = cream.Object.Get<HitArea>();
        // A function rather than a value, because cream and drawer change after this subscription.
        creamArea.ClickableWhen = () => TakesTopping;
        Own(creamArea.Pressed.Subscribe(_ => fingerDownSubject.Publish(new())));
        // The same finger can drag the ice cream by its cream, and such a drag must not leave a
        // topping behind.
        Own(creamArea.Clicked.Where(at => !dragger.IsDragOfCream(at)).Subscribe(OnTryToAddTopping));
        Own(creamArea.Released.Subscribe(_ => fingerUpSubject.Publish(new())));
        Own(drawerChangeSubject.Stream.Subscribe(OnDrawerChange));
        Own(kitchenTransitSubject.Stream.Subscribe(_ => addToppingClickable.Active = false));
        Own(putTrashSubject.Stream.Subscribe(_ => addToppingClickable.Active = false));
    }

    /// <summary>The ice cream wobbles, since the next click has to be on it.</summary>
    private void OnDrawerChange(ToppingDrawer? drawer)
    {
        // A null drawer means that none is open, which turns the collider off.
        Accept(drawer != null);
        if (TakesTopping)
            iceCream.Punch(new Vector2(.05f, -.05f), WobbleSeconds, swings: 2);
    }

    private void Accept(bool isOnCream)
    {
        if (isOnCream)
            cream.EnableCreamCollider();
        else
            cream.DisableCreamCollider();
    }
}
