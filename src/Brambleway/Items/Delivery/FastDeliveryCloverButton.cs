/*
 * Sells instant delivery for clovers: the inherited routine keeps the purchaser's price current,
 * and a tap gives it the delivery as its reward.
 */
namespace Brambleway;

public sealed class FastDeliveryCloverButton : FastDeliveryButton
{
    private readonly Purchaser purchaser = new(PaymentMethod.Clover) { ToastPositiveMessage = false };

    protected override void Created()
    {
        Object.Add(purchaser);
        base.Created();
    }

    protected override int PriceOf(FurnitureGameObject piece) => FastDeliveryFee.GetClover(piece.RestDeliverySecond);

    protected override void ShowPrice(int price) => purchaser.Price = price;

    protected override void Buy(FurnitureGameObject piece)
    {
        if (!FastDelivery.CheckUnderway(piece))
            return;
        // Set anew at each tap, so that the reward goes to the piece selected now.
        purchaser.OnReward = () => FastDelivery.Deliver(piece);
        purchaser.OnClick();
    }
}
