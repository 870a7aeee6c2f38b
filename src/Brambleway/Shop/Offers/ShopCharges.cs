using Engine;
using Vesk.Localize;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>Consumables that can be bought a few times a day.</summary>
public abstract class ShopCharges<TSave>(string id, string prefix, params Charge[] charges) : DailyOffer<TSave>(id, prefix)
    where TSave : struct, IChargeSave
{
    protected override int Count => charges.Length;

    public Table Build(int columns)
    {
        var cards = ShopSection.Grid(columns, charges.Select((charge, index) => new ChargeRow(this, index, charge).Card));
        cards.Add(this);
        return cards;
    }

    protected abstract IntPersistence StockOf(int index);

    /// <summary>Whether the player may still receive the offer's amount.</summary>
    protected virtual bool HasRoomFor(int index, Charge charge) => true;

    protected override TSave[] Draw() => [.. charges.Select(charge => new TSave { Rest = charge.MaxPurchasable })];

    protected override bool IsValid(int index, TSave save) => save.Rest >= 0 && save.Rest <= charges[index].MaxPurchasable;

    private sealed class ChargeRow(ShopCharges<TSave> offer, int index, Charge charge)
        : ShopRow($"{charge.Title}For{charge.Payment.Method}", charge.Payment, pictureHeight: 200)
    {
        public override RowState State => Rest > 0 ? RowState.Open : RowState.SoldOut;

        public override int Price => charge.NeededMoney;

        private int Rest => offer[index].Rest;

        protected override void Created()
        {
            base.Created();
            Card.SetPicture(new Icon($"Charge {charge.Title} {charge.Amount}", charge.Picture, 190));
            (Card.Title, Card.Hue, Card.Count) = (charge.Title.Text(), charge.Hue, $"X {charge.Amount}");
            if (Method == PaymentMethod.Clover)
                Purchaser!.NegativeSoundId = null;
        }

        protected override void RefuseSoldOut()
        {
            if (Method == PaymentMethod.Coin)
                base.RefuseSoldOut();
            else
                Toaster.ToastNegative(Language.Id.NoMoreLeft.Text());
        }

        protected override void Describe() => Card.Stock = $"{charge.MaxPurchasable - Rest}/{charge.MaxPurchasable}";

        protected override bool MayBuy()
        {
            var hasRoom = offer.HasRoomFor(index, charge);
            if (!hasRoom)
                Refuse(Language.Id.AlreadyPurchasedMax);
            return hasRoom;
        }

        protected override void OnPaymentSuccess()
        {
            offer.StockOf(index).AddValue(charge.Amount);
            offer[index] = new() { Rest = Math.Max(0, Rest - 1) };
        }
    }
}
