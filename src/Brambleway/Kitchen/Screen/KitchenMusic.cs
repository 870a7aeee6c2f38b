/*
 * Fades to the kitchen's music as the kitchen begins to slide in, not once it has arrived, and
 * back to the park's on the world's transit event.
 */
using Engine;

namespace Brambleway;

/// <summary>Changes the music when the kitchen opens and closes.</summary>
public sealed class KitchenMusic : Component
{
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;

    protected override void Created()
    {
        Own(kitchenTransitSubject.Stream.Subscribe(_ => soundPlayer.FadeToKitchen()));
        Own(worldTransitSubject.Stream.Subscribe(_ => soundPlayer.FadeToPark()));
    }
}
