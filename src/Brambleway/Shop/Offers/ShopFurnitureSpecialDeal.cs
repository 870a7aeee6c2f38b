using Art;
using Engine;
using Vesk.Analysis;
using Vesk.Event;
using Vesk.Localize;
using Vesk.Third;
using Vesk.Tutorial;
using Vesk.Util;
using Id = Brambleway.Furniture.Id;

namespace Brambleway;

/// <summary>Nine pieces a day, each sold once: six for recycle coins, three for clovers.</summary>
public sealed class ShopFurnitureSpecialDeal()
    : DailyOffer<ShopFurnitureSpecialDeal.DealSave>("specialDeal", "ShopFurnitureSpecialDeal")
{
    private const int DealsByRecycle = 6;

    private static readonly Id[] FirstSet =
    [
        Id.Fountain, Id.RockingChair, Id.BlueBeachChair,
        Id.WoodParasol, Id.CoconutJuice, Id.IceCreamBoard,
        Id.VendingMachine, Id.PartyGarland, Id.BlueBeachChair,
    ];

    [Inject] private readonly SpecialDealDraw draw = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;

    protected override int Count => FirstSet.Length;

    private bool IsWelcomeDone => tutorialManager.IsDoneTutorialSequence(TutorialManager.Sequence.Welcome);

    public ShopSection Build()
    {
        var refresh = new RefreshButton(Payment.ByAds("shop_special_deal_refresh", AdsPlacement.ShopSpecialDeal), OnWatchAdsComplete);
        var board = ShopSection.Deals(Enumerable.Range(0, Count).Select(index => new DealRow(this, index)));
        return new ShopSection("SpecialDeal", Language.Id.ShopSpecialDeal.Text(), Tone.Coral, board) { Components = [this] }
            .WithDiscount().With(refresh.Button);
    }

    public void OnWatchAdsComplete()
    {
        if (!IsWelcomeDone)
            return;
        RefillContents();
        UpdateView();
    }

    protected override DealSave[] Draw() =>
        [.. (HasOffers && IsWelcomeDone ? draw.Draw() : FirstSet).Select(piece => new DealSave { key = piece, isOpen = true })];

    protected override bool IsValid(int index, DealSave save) => Enum.IsDefined(save.key);

    [Stored("ShopFurnitureSpecialDeal+DealSave")]
    public struct DealSave
    {
        [Stored("key")] public Id key;
        [Stored("isOpen")] public bool isOpen;
    }

    public sealed record Settings
    {
        public (int Normal, int Rare, int Unique) RecyclePrices { get; init; } = (50, 150, 400);

        public (int Normal, int Rare, int Unique) CloverPrices { get; init; } = (20, 40, 90);

        /// <summary>Percent of the rare-or-unique offers.</summary>
        public int UniqueProbability { get; init; } = 25;

        public int PriceOf(Grade grade, PaymentMethod currency)
        {
            var prices = currency == PaymentMethod.RecycleCoin ? RecyclePrices : CloverPrices;
            return grade switch { Grade.Unique => prices.Unique, Grade.Rare => prices.Rare, _ => prices.Normal };
        }
    }

    /// <summary>A deal was bought.</summary>
    public sealed class PurchaseCompleteSubject : Subject<PurchaseCompleteSubject.Event>
    {
        public readonly record struct Event(PaymentMethod PaymentMethod, Id FurnitureId);
    }

    private sealed class DealRow(ShopFurnitureSpecialDeal deals, int index)
        : ShopRow($"Deal{index}", index < DealsByRecycle ? PaymentMethod.RecycleCoin : PaymentMethod.Clover, new UprightCard(CardStyles.Deal))
    {
        [Inject] private readonly Furniture furniture = null!;
        [Inject] private readonly FurnitureScriptableDictionary furnitureDic = null!;
        [Inject] private readonly Settings settings = null!;
        [Inject] private readonly Membership membership = null!;
        [Inject] private readonly Analytics analytics = null!;
        [Inject] private readonly PurchaseCompleteSubject purchaseCompleteSubject = null!;

        public override RowState State => deals[index].isOpen ? RowState.Open : RowState.SoldOut;

        public override int Price => Discount.InTens(settings.PriceOf(Piece.Grade, Method), membership.DiscountRate);

        private FurnitureScriptableDictionary.Value Piece => furnitureDic.Get(deals[index].key);

        protected override void Describe()
        {
            if (IsNew(Piece.Id))
                Card.ShowFurniture(Piece);
            Card.Title = Piece.Name.Text();
        }

        protected override void RefuseSoldOut()
        {
            Toaster.ToastPurchaseAlready();
            SoundPlayer.PlayOneShotEffect(SoundId.Negative);
        }

        protected override void OnPaymentSuccess()
        {
            var name = Language.GetTranslated(Piece.Name, SystemLanguage.English);
            var method = Method == PaymentMethod.RecycleCoin ? "recycle" : "clover";
            analytics.LogEvent("purchase_furniture", ("name", name), ("method", method));
            furniture.Create(Piece.Id);
            deals[index] = deals[index] with { isOpen = false };
            purchaseCompleteSubject.Publish(new(Method, Piece.Id));
        }
    }
}
