namespace Brambleway;

public sealed class FastDeliveryCloverButton : FastDeliveryButton
{
    private readonly Purchaser purchaser = new(PaymentMethod.Clover) { ToastPositiveMessage = false };

    protected override void Created()
    {
        Object.Add(purchaser);
        base.Created();
    }

    protected override int PriceOf(FurnitureGameObject piece) => FastDelivery.CloverFeeOf(piece);

    protected override void ShowPrice(int price) => purchaser.Price = price;

    protected override void Buy(FurnitureGameObject piece)
    {
        purchaser.OnReward = () => FastDelivery.Deliver(piece);
        if (FastDelivery.CheckUnderway(piece))
            purchaser.OnClick();
    }
}
