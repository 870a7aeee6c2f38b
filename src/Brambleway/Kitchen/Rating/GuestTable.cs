using Engine;

namespace Brambleway;

/// <summary>
/// The guest's table. At the hand-over it is drawn over the ice cream with all that stands on it, so that the paw can sink
/// behind it.
/// </summary>
public sealed class GuestTable : Component
{
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly Paw.TakeIceCreamSubject takeIceCreamSubject = null!;

    private (Picture Picture, int Order)[] stored = [];

    protected override void Created()
    {
        stored = [.. Object.GetBelow<Picture>(alsoInactive: true).Select(picture => (picture, picture.Order))];
        Own(kitchenTransitSubject.Stream.Subscribe(_ => Lift(0)));
        Own(takeIceCreamSubject.Stream.Subscribe(_ => Lift(KitchenLayout.TrickSortingOrderDelta)));
    }

    private void Lift(int delta)
    {
        foreach (var (picture, order) in stored)
            picture.Order = order + delta;
    }
}
