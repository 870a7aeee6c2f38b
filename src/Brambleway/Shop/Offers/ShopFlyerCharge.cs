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
        new(Language.Id.Flyer, amount > 3 ? Many() : Three(), CafeNook.NoticeBoard, Tone.Sky, amount, daily, payment, price);

    private static PaintSurface Three()
    {
        var fan = Icon.Paint(pen => Heaps.Fan(pen, Currency.Flyer, 3), breadth: 1.15f);
        return ByFrame(fan, fan, Icon.Paint(pen => Heaps.Cascade(pen, Currency.Flyer), breadth: .66f));
    }

    /// <summary>Each flyer is as large as on the cards that sell three.</summary>
    private static PaintSurface Many() => ByFrame(
        Icon.Paint(pen => Heaps.Fan(pen, Currency.Flyer, 10, spread: 8.5f), breadth: 1.5f),
        Icon.Paint(pen => pen.At(0, 1, 0, .87f, () => Heaps.Fans(pen, Currency.Flyer, spread: 9, drop: 35, 5, 5))),
        Icon.Paint(pen => pen.At(0, 3, 0, .72f, () => Heaps.Fans(pen, Currency.Flyer, spread: 8, drop: 33, 3, 3, 4)), breadth: .66f));

    /// <summary>In the high frames of the narrowest cards, a fan would be small.</summary>
    private static PaintSurface ByFrame(PaintSurface low, PaintSurface square, PaintSurface high) => (pen, box) =>
    {
        var shape = box.Width / box.Height;
        var paint = shape > 1.45f ? low : shape > .85f ? square : high;
        paint(pen, box);
    };

    [Stored("ShopFlyerCharge+FlyerChargeSave")]
    public struct FlyerChargeSave : IChargeSave
    {
        [Stored("restPurchasable")] public int restPurchasable;

        public int Rest { readonly get => restPurchasable; set => restPurchasable = value; }
    }
}
