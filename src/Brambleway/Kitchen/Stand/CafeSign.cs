using Engine;

namespace Brambleway;

/// <summary>The café's name cannot be edited while the kitchen is open.</summary>
public sealed class CafeSign : Component
{
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;

    protected override void Created()
    {
        var sign = (Element)Object;
        Own(kitchenTransitSubject.Stream.Subscribe(_ => sign.IsTouchable = false));
        Own(worldTransitSubject.Stream.Subscribe(_ => sign.IsTouchable = true));
    }
}
