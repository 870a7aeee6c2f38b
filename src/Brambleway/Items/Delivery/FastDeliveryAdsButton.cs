namespace Brambleway;

/// <summary>The price is a number of advertisements; each tap shows one.</summary>
public sealed class FastDeliveryAdsButton : FastDeliveryButton
{
    protected override int PriceOf(FurnitureGameObject piece) => FastDelivery.AdsFeeOf(piece);

    protected override string Describe(int price) => $"x{price}";

    protected override void Buy(FurnitureGameObject piece, int price) => FastDelivery.WatchAd(piece);
}
