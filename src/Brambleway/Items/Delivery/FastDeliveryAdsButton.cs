using Engine;

namespace Brambleway;

/// <summary>Brings the selected piece at once, for an advertisement.</summary>
public sealed class FastDeliveryAdsButton : SelectionButton
{
    [Inject] private readonly FastDelivery fastDelivery = null!;

    protected override void Click()
    {
        if (Only is FurnitureGameObject piece)
            fastDelivery.WatchAd(piece);
    }
}
