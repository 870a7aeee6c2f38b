using Engine;

namespace Brambleway;

/// <summary>At the hand-over, draws its object and all in it over the ice cream, so that the guest's paw can sink behind it.</summary>
public sealed class RaisedAtHandOver : Component
{
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly Paw.TakeIceCreamSubject takeIceCreamSubject = null!;

    private Renderer[] parts = [];
    private int rise;

    protected override void Created()
    {
        parts = [.. Object.GetBelow<Renderer>(alsoInactive: true)];
        Own(kitchenTransitSubject.Stream.Subscribe(_ => Raise(0)));
        Own(takeIceCreamSubject.Stream.Subscribe(_ => Raise(KitchenLayout.TrickSortingOrderDelta)));
    }

    /// <summary>By a difference, since an open drawer changes its order too.</summary>
    private void Raise(int delta)
    {
        foreach (var part in parts)
            part.Order += delta - rise;
        rise = delta;
    }
}
