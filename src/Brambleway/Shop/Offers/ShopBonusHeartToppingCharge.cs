/*
 * Offers two treats, each once for coins and once for a video. ForCoins and ForAd set the terms,
 * and Treats adds what all four share. The base class draws, stores and sells the offers, and
 * calls back with an offer's index to find its stock and the room in it. The order of the
 * constructor arguments therefore matters: StockOf and the base's paired cards both count on it.
 */
using Art;
using Engine;
using Vesk.Localize;
using Vesk.Persistence;
using Vesk.Third;
using Vesk.Util;

namespace Brambleway;

/// <summary>Dog snacks in the first two offers, catnip in the other two.</summary>
public sealed class ShopBonusHeartToppingCharge() : ShopCharges<ShopBonusHeartToppingCharge.ToppingChargeSave>(
    "toppingCharge",
    "ShopBonusHeartToppingCharge",
    ForCoins(Language.Id.DogSnack, ToppingPiece.DogSnack),
    ForAd(Language.Id.DogSnack, ToppingPiece.DogSnack,
        "shop_topping_charge_dogsnack", AdsPlacement.DogSnackCharge, "shopDogSnackChargeButton"),
    ForCoins(Language.Id.Catnip, ToppingPiece.Catnip),
    ForAd(Language.Id.Catnip, ToppingPiece.Catnip,
        "shop_topping_charge_catnip", AdsPlacement.CatnipCharge, "shopCatnipChargeButton"))
{
    [Inject] private readonly DogSnack.AmountPersistence dogSnacks = null!;
    [Inject] private readonly Catnip.AmountPersistence catnip = null!;

    /// <summary>
    /// Indices 0 and 1 are the dog snacks, 2 and 3 the catnip, as listed in the constructor.
    /// </summary>
    protected override IntPersistence StockOf(int index) => index < 2 ? dogSnacks : catnip;

    protected override bool HasRoomFor(int index, Charge charge)
    {
        var stock = (BonusTopping.Stock)StockOf(index);
        // For coins only the present stock counts, so a purchase may end above the coin limit. For
        // a video the amount is added first and the sum must stay below the maximum: if that were
        // 20, a stock of 13 could take 6 more, but 14 could not.
        return charge.Payment.Method == PaymentMethod.Coin
            ? stock.Value < stock.GetCoinPurchaseMax()
            : stock.Value + charge.Amount < stock.GetMax();
    }

    private static Charge ForCoins(Language.Id title, ToppingPiece piece) => Treats(title, piece, daily: 3, PaymentMethod.Coin, price: 120);

    private static Charge ForAd(Language.Id title, ToppingPiece piece, string id, string placement, string timerId) =>
        Treats(title, piece, daily: 5, Payment.ByAds(id, placement).WithCooldown(timerId, TuningKey.ToppingTimer), price: 0);

    private static Charge Treats(Language.Id title, ToppingPiece piece, int daily, Payment payment, int price) =>
        new(title, Picture(piece), CafeNook.Floor, Tone.Pink, Amount: 6, daily, payment, price);

    private static PaintSurface Picture(ToppingPiece piece)
    {
        // Bowl and guests are chosen once, outside the painter; only the choice between bowl and
        // mat waits for the shape of the box.
        var bowl = Icon.Paint(pen => Heaps.Bowl(pen, piece.Sign), breadth: 1.15f);
        string[] guests = piece == ToppingPiece.DogSnack ? ["Corgi", "Milo", "Buddy", "Skipy"] : ["Cheese", "Tom", "Chou", "Milky"];
        return (pen, box) =>
        {
            if (box.Width > box.Height * FeedingMat.LeastBreadth)
                FeedingMat.Draw(pen, box, piece.Sign, guests);
            else
                bowl(pen, box);
        };
    }

    [Stored("ShopBonusHeartToppingCharge+ToppingChargeSave")]
    public struct ToppingChargeSave : IChargeSave
    {
        [Stored("restPurchasable")] public int restPurchasable;

        /// <summary>
        /// The property serves the base class through IChargeSave, while the value lives in the
        /// field that has the stored name.
        /// </summary>
        public int Rest { readonly get => restPurchasable; set => restPurchasable = value; }
    }
}
