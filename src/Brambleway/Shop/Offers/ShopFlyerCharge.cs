using Art;
using Engine;
using Vesk.Localize;
using Vesk.Persistence;
using Vesk.Third;
using Vesk.Util;

namespace Brambleway;

public sealed class ShopFlyerCharge() : ShopCharges<ShopFlyerCharge.FlyerChargeSave>(
    "flyerCharge",
    "ShopFlyerCharge",
    Flyers(3, daily: 3, PaymentMethod.Coin, price: 90),
    Flyers(3, daily: 5, Payment.ByAds("shop_flyer_charge", AdsPlacement.ShopFlyerCharge)
        .WithCooldown("shopFlyerChargeButton", TuningKey.FlyerTimer)),
    Flyers(10, daily: 3, PaymentMethod.Clover, price: 10))
{
    [Inject] private readonly FlyerPersistence flyers = null!;

    protected override IntPersistence StockOf(int index) => flyers;

    protected override bool HasRoomFor(int index, Charge charge) => charge.Payment.Method == PaymentMethod.Coin
        ? flyers.Value < FlyerPersistence.CoinPurchaseMax
        : flyers.Value + charge.Amount <= flyers.GetMax();

    private static Charge Flyers(int amount, int daily, Payment payment, int price = 0) =>
        new(Language.Id.Flyer, Picture(Math.Min(amount, 7)), Tone.Sky, amount, daily, payment, price);

    /// <summary>In the high frames of the narrowest cards, a fan would be small.</summary>
    private static PaintSurface Picture(int count)
    {
        const float highFrame = 1.4f;
        var fan = Icon.Paint(pen => Heaps.Fan(pen, Currency.Flyer, count), breadth: count > 3 ? 1.85f : 1.15f);
        var cascade = Icon.Paint(pen => Heaps.Cascade(pen, Currency.Flyer, count), breadth: .66f);
        return (pen, box) => (box.Height > box.Width * highFrame ? cascade : fan)(pen, box);
    }

    [Stored("ShopFlyerCharge+FlyerChargeSave")]
    public struct FlyerChargeSave : IChargeSave
    {
        [Stored("restPurchasable")] public int restPurchasable;

        public int Rest { readonly get => restPurchasable; set => restPurchasable = value; }
    }
}
