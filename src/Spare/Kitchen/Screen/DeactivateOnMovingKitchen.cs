using Engine;

namespace Brambleway;

/// <summary>Hides an object whenever a visit to the kitchen starts.</summary>
public sealed class DeactivateOnMovingKitchen(SceneObject target) : Component
{
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;

    protected override void Created() => Own(kitchenTransitSubject.Stream.Subscribe(_ => target.Active = false));
}
