/*
 * Turns a list of charges into shop rows with a daily limit. DailyOffer keeps one record per
 * charge, by index, and its Rest counts the purchases left. Each ChargeRow reads that record
 * through its offer, checks for room before buying, and after payment adds to the stock and writes
 * the record back, which saves it. Build gives each charge a card, BuildPairs puts two on one;
 * both add this component to the table, so that it stands above the rows it updates.
 */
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
        var cards = ShopSection.Grid(columns, charges.Select((charge, index) => new ChargeRow(this, index, charge, CardOf(charge)).Card));
        cards.Add(this);
        return cards;
    }

    /// <summary>Each two offers sell the same goods, so they share a card.</summary>
    public Table BuildPairs()
    {
        // The pair's number is doubled to get the index of its first charge: the second pair
        // starts at 2, so its rows use the records 2 and 3.
        var pairs = charges.Chunk(2).Select((pair, index) => PairCard(pair, index * 2));
        var cards = ShopSection.Grid(columns: 1, pairs);
        cards.Add(this);
        cards.Add(new PairColumns());
        return cards;
    }

    protected abstract IntPersistence StockOf(int index);

    /// <summary>Whether the player may still receive the offer's amount.</summary>
    protected virtual bool HasRoomFor(int index, Charge charge) => true;

    /// <summary>
    /// A new day gives each charge its full limit back; nothing is random here.
    /// </summary>
    protected override TSave[] Draw() => [.. charges.Select(charge => new TSave { Rest = charge.MaxPurchasable })];

    /// <summary>
    /// A stored rest can exceed the limit if that has been lowered: 5 left of a limit that is now 3
    /// is rejected, and DailyOffer then draws all offers anew.
    /// </summary>
    protected override bool IsValid(int index, TSave save) => save.Rest >= 0 && save.Rest <= charges[index].MaxPurchasable;

    private static UprightCard CardOf(Charge charge)
    {
        var card = new UprightCard(CardStyles.Charge) { Title = $"{charge.Title.Text()} X {charge.Amount}", Scenery = PlaceOf(charge) };
        card.SetPicture(PictureOf(charge));
        return card;
    }

    private Card PairCard(Charge[] pair, int first)
    {
        // Title, amount and picture come from the first charge alone, so both of a pair must agree
        // in them; only the rows below differ.
        var goods = pair[0];
        var amount = new Label("Count", $"X {goods.Amount}", FontSize.Small) { Wraps = false };
        var picture = new Layers("Picture")
        {
            Height = 210,
            Children =
            [
                PlaceOf(goods),
                PictureOf(goods),
            ],
        };
        var title = new Label("Name", goods.Title.Text());
        var buttons = new Row("Buttons") { Gap = Gaps.M };
        foreach (var (i, charge) in pair.Index())
            buttons.Add(new ChargeRow(this, first + i, charge, new BareCard()).Card);
        var sale = new Column { Grow = 1, Align = .5f, Children = [title, buttons] };
        return new($"{goods.Title}") { Wide = true, Grow = 1, Children = [new PairOffer(picture, new("Amount", amount) { Active = true }, sale)] };
    }

    private static Drawing PlaceOf(Charge charge) => StorePictures.Nook(charge.Place, charge.Hue);

    private static Drawing PictureOf(Charge charge) => new($"Charge {charge.Title} {charge.Amount}", charge.Picture) { Inset = 8 };

    private sealed class PairColumns : Component
    {
        /// <summary>The width from which on two pairs fit beside each other.</summary>
        private const float RoomForTwo = 1200;

        /// <summary>
        /// Compares first and leaves when the number of columns still fits, so the table and its
        /// offers are changed only when the width crosses the limit. At 1199 there is one column,
        /// at 1200 there are two, with each offer stacked.
        /// </summary>
        protected override void Updated(float seconds)
        {
            var table = (Table)Object;
            var columns = table.Width < RoomForTwo ? 1 : 2;
            if (columns == table.Columns)
                return;
            table.Columns = columns;
            foreach (var offer in table.Children.SelectMany(static card => card.Children).OfType<PairOffer>())
                offer.IsStacked = columns > 1;
        }
    }

    private sealed class ChargeRow(ShopCharges<TSave> offer, int index, Charge charge, ShopCard card)
        : ShopRow($"{charge.Title}For{charge.Payment.Method}", charge.Payment, card)
    {
        public override RowState State => Rest > 0 ? RowState.Open : RowState.SoldOut;

        public override int Price => charge.NeededMoney;

        /// <summary>
        /// Fails before the first draw, when there are no records yet; DailyOffer.UpdateView leaves
        /// the rows alone until then.
        /// </summary>
        private int Rest => offer[index].Rest;

        protected override void Created()
        {
            base.Created();
            Card.StockTitle = Language.Id.ShopToday.Text();
            if (Method == PaymentMethod.Clover)
                Purchaser!.NegativeSoundId = null;
            AdsPurchaser?.NegativeSoundId = null;
        }

        protected override void RefuseSoldOut()
        {
            // Only coin offers use the refusal of the base row; the others say that none are left
            // today.
            if (Method == PaymentMethod.Coin)
                base.RefuseSoldOut();
            else
                Toaster.ToastNegative(Language.Id.NoMoreLeft.Text());
        }

        /// <summary>
        /// Counts what has been bought, not what is left: with a limit of 3 and 1 left it reads
        /// 2/3.
        /// </summary>
        protected override void Describe() => Card.Stock = $"{charge.MaxPurchasable - Rest}/{charge.MaxPurchasable}";

        protected override bool MayBuy()
        {
            // Asked before payment, so that the player doesn't pay for goods that the stock has no
            // room for.
            var hasRoom = offer.HasRoomFor(index, charge);
            if (!hasRoom)
                Refuse(Language.Id.AlreadyPurchasedMax);
            return hasRoom;
        }

        protected override void OnPaymentSuccess()
        {
            offer.StockOf(index).AddValue(charge.Amount);
            // The record is a struct, so a whole new one is assigned; the indexer's setter then
            // saves. Any further field of TSave would be reset here. Stopping at 0 keeps the
            // record within what IsValid accepts.
            offer[index] = new() { Rest = Math.Max(0, Rest - 1) };
        }
    }
}
