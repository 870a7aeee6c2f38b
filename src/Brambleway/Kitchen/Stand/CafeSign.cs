using Engine;

namespace Brambleway;

/// <summary>Hides the sign with the café's name while the kitchen is open.</summary>
public sealed class CafeSign : Component
{
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;

    protected override void Created()
    {
        Own(kitchenTransitSubject.Stream.Subscribe(_ => Object.Active = false));
        Own(worldTransitSubject.Stream.Subscribe(_ => Object.Active = true));
    }
}
