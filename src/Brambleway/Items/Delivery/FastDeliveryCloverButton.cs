using Engine;

namespace Brambleway;

/// <summary>Brings the selected piece at once, for clovers.</summary>
public sealed class FastDeliveryCloverButton : SelectionButton
{
    private readonly Purchaser purchaser = new(PaymentMethod.Clover) { ToastPositiveMessage = false };

    [Inject] private readonly FastDelivery fastDelivery = null!;

    protected override void Created()
    {
        Object.Add(purchaser);
        purchaser.Price = FastDelivery.Fee;
        base.Created();
    }

    protected override void Click()
    {
        if (Only is not FurnitureGameObject piece || !fastDelivery.CheckUnderway(piece))
            return;
        purchaser.OnReward = () => fastDelivery.Deliver(piece);
        purchaser.OnClick();
    }
}
