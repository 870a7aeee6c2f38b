namespace Brambleway;

/// <summary>The price is a number of advertisements; each tap shows one.</summary>
public sealed class FastDeliveryAdsButton : FastDeliveryButton
{
    protected override int PriceOf(FurnitureGameObject piece) => FastDelivery.AdsLeftFor(piece);

    protected override void ShowPrice(int price) => ((Button)Object).Words = $"x{price}";

    protected override void Buy(FurnitureGameObject piece) => FastDelivery.WatchAd(piece);
}
