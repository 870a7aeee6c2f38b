namespace Brambleway;

public sealed class FastDeliveryCloverButton : FastDeliveryButton
{
    protected override int PriceOf(FurnitureGameObject piece) => FastDelivery.CloverFeeOf(piece);

    protected override string Describe(int price) => $"{price}";

    protected override void Buy(FurnitureGameObject piece, int price) => FastDelivery.Buy(piece, price);
}
