using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Lets taps on the ice cream, its cone and beside it put on a topping out of the open drawer.</summary>
public sealed class ToppingTaps(SceneObject iceCream, SceneObject toppings, SceneObject addToppingClickable) : Component
{
    /// <summary>A click that misses the cream may be so much lower than the cone's mouth.</summary>
    private const float BelowMouth = 1.4f;

    /// <summary>How far from the cone's middle and below its mouth a dragged topping may be dropped.</summary>
    private const float DropReach = 4;

    private const float WobbleSeconds = .45f;

    [Inject] private readonly IceCreamMaker maker = null!;
    [Inject] private readonly Cream cream = null!;
    [Inject] private readonly IceCreamDragger dragger = null!;
    [Inject] private readonly ToppingDrawers drawers = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Cream.FingerDownSubject fingerDownSubject = null!;
    [Inject] private readonly Cream.FingerUpSubject fingerUpSubject = null!;
    [Inject] private readonly ToppingDrawers.OpenedToppingDrawerChangeSubject drawerChangeSubject = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly TrashCan.PutTrashSubject putTrashSubject = null!;

    /// <summary>Whether a drawer is open, and there is cream for its topping: clicks on the cone are meant for it, also when no more fits.</summary>
    public bool TakesClicks => drawers.OpenedToppingDrawer != null && HasCream;

    /// <summary>Whether there is cream for a topping.</summary>
    public bool HasCream => maker.MakingCone != null && maker.MakingIceCream != null && !cream.IsEmpty();

    /// <summary>How far the surroundings of the ice cream reach up.</summary>
    private float Top => cream.IsEmpty() ? 3.4f : iceCream.FromWorld(cream.GetTopPos()).Y + 2;

    /// <summary>Whether a topping that is dropped here is meant for the ice cream.</summary>
    public bool IsNear(Vector2 point)
    {
        var place = iceCream.FromWorld(point);
        return MathF.Abs(place.X) < DropReach && place.Y > -MakingScene.MouthDepth - DropReach && place.Y < Top;
    }

    public void OnTryToAddTopping(Pointing at)
    {
        if (cream.IsEmpty())
            return;
        if (drawers.OpenedToppingDrawer?.Behaviour is { } topping && topping.IsMoreToppingAvailable())
            maker.AddTopping(topping, toppings.FromWorld(at.Point));
        else
            soundPlayer.PlayOneShotEffect(SoundId.Negative);
    }

    /// <summary>For an ice cream that has come to a station. Without cream, a tap says what is missing.</summary>
    public void OnArrival(bool isAtDrawers)
    {
        var takesTopping = maker.MakingCone != null && (cream.IsEmpty() || drawers.OpenedToppingDrawer != null);
        Accept(isBeside: isAtDrawers && takesTopping, isOnCream: isAtDrawers);
    }

    protected override void Created()
    {
        Own(addToppingClickable.Get<HitArea>().Clicked.Where(static at => !at.Finger.HasMoved).Subscribe(OnTryToAddTopping));
        var creamArea = cream.Object.Get<HitArea>();
        creamArea.ClickableWhen = () => TakesClicks;
        Own(creamArea.Pressed.Subscribe(_ => fingerDownSubject.Publish(new())));
        Own(creamArea.Clicked.Where(at => !dragger.IsDragOfCream(at)).Subscribe(OnTryToAddTopping));
        Own(creamArea.Released.Subscribe(_ => fingerUpSubject.Publish(new())));
        Own(drawerChangeSubject.Stream.Subscribe(OnDrawerChange));
        Own(kitchenTransitSubject.Stream.Subscribe(_ => addToppingClickable.Active = false));
        Own(putTrashSubject.Stream.Subscribe(_ => addToppingClickable.Active = false));
    }

    /// <summary>The ice cream wobbles, since the next click has to be on it.</summary>
    private void OnDrawerChange(ToppingDrawer? drawer)
    {
        Accept(isBeside: drawer != null, isOnCream: drawer != null);
        if (TakesClicks)
            iceCream.Punch(new Vector2(.05f, -.05f), WobbleSeconds, swings: 2);
    }

    private void Accept(bool isBeside, bool isOnCream)
    {
        addToppingClickable.Get<HitArea>().Shape = KitchenLayout.Box(-2.9f, -MakingScene.MouthDepth - BelowMouth, 2.9f, Top);
        addToppingClickable.Active = isBeside;
        if (isOnCream)
            cream.EnableCreamCollider();
        else
            cream.DisableCreamCollider();
    }
}
