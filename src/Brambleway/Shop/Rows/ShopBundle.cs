using Art;
using Engine;
using Vesk.Analysis;
using Vesk.Localize;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Sells fences or tiles by the bundle. A video buys two bundles. A limit of 0 means no limit.</summary>
public abstract class ShopBundle<TId>(string kind, string name, int instanceId, TId first, Payment payment, int maxPurchasable)
    : SlotRow<TId>(name, $"lastShop{kind}{instanceId}", first, payment, new UprightCard(CardStyles.Bundle))
    where TId : struct, Enum
{
    private readonly string restKey = $"Shop{kind}RestPurchasable{instanceId}";

    [Inject] private readonly Membership membership = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly Analytics analytics = null!;

    private Photo? photo;

    /// <summary>The goods at the moment of the tap: the shop may restock while the player watches the video.</summary>
    private TId ordered;

    public int RestPurchasable
    {
        get => Math.Clamp(Preferences.Get(restKey, maxPurchasable), 0, maxPurchasable);
        set => Preferences.Set(restKey, Math.Clamp(value, 0, maxPurchasable));
    }

    public int Bundle => BundleOf(Id);

    public override int Price => Method == PaymentMethod.Coin
        ? Discount.InTens(Value.Price, membership.DiscountRate)
        : Discount.Rounded(Value.Price, membership.DiscountRate);

    public override RowState State => (tutorialManager.IsDoneTutorialSequence(TutorialManager.Sequence.Welcome), IsSoldOut) switch
    {
        (false, _) => RowState.Closed,
        (_, true) => RowState.SoldOut,
        _ => RowState.Open,
    };

    protected abstract BundleDictionary<TId> Catalog { get; }

    private BundleDictionary<TId>.Value Value => Catalog.Get(Id);

    /// <summary>
    /// Short fences are smaller than long ones, whose picture fills the card. In landscape, the height of the picture sees to that, or its
    /// small width leaves no room for it. Below them is room for the line of facts.
    /// </summary>
    private Insets AroundPicture =>
        Value.Size is not { x: 1, y: 2 } ? new(8, 8, 8, 6) : Stage.View.IsLandscape ? new(10, 12, 10, 10) : new(26, 12, 26, 10);

    private bool IsLimited => maxPurchasable > 0;

    private bool IsSoldOut => IsLimited && RestPurchasable == 0;

    public void RefillPurchasable()
    {
        RestPurchasable = maxPurchasable;
        UpdateView();
    }

    protected abstract void Create(TId goods);

    /// <summary>What the player can build with a bundle.</summary>
    protected abstract DrawPicture DrawingOf(TId goods);

    protected override void Created()
    {
        base.Created();
        FitToWindow(() => photo?.Inset = AroundPicture);
    }

    protected override bool CanSell(TId goods) => Catalog.GetShopList(int.MaxValue).Contains(goods);

    protected override void Bind()
    {
        var goods = $"{Id}";
        if (YardScenes.Has(goods))
        {
            Card.ShowItem(Value, new Drawing($"Yard {goods}", GoodsOf(goods)));
            Card.Scenery = new Drawing($"Land {goods}", LandOf(goods));
        }
        else
        {
            photo = new($"Bundle/{Value.Key}", DrawingOf(Id)) { Inset = AroundPicture };
            Card.ShowItem(Value, photo);
            ShowSeason();
        }
        AdsPurchaser?.Id = $"{EnglishNameOf(Id)}_shop".ToLowerInvariant().Replace(' ', '_');
    }

    protected override void Describe()
    {
        base.Describe();
        Card.Title = Value.Name.Text() + (Bundle == 1 ? "" : $" x {Bundle}");
        Card.StockTitle = IsLimited ? Language.Id.ShopBought.Text() : "";
        Card.Stock = IsLimited ? $"{maxPurchasable - RestPurchasable}/{maxPurchasable}" : "";
    }

    protected override bool MayBuy()
    {
        ordered = Id;
        return true;
    }

    protected override void OnPaymentSuccess()
    {
        for (var i = 0; i < BundleOf(ordered); i++)
            Create(ordered);
        if (IsLimited)
            RestPurchasable--;
        analytics.LogEvent($"purchase_{kind.ToLowerInvariant()}", ("name", EnglishNameOf(ordered)));
    }

    /// <summary>Goods for coupons stand among falling petals, those for candy in falling snow.</summary>
    private void ShowSeason()
    {
        Card.Scenery = Method switch
        {
            PaymentMethod.BestFriendCoupon => new Drawing("Petals", YardScenes.DrawPetals),
            PaymentMethod.ChristmasCandy => new Drawing("Snowfall", YardScenes.DrawSnowfall),
            _ => Value.Grade == Grade.Unique ? ItemMarks.GardenFor(Value.Grade) : null,
        };
        if (Method == PaymentMethod.ChristmasCandy && Value.Grade == Grade.Normal)
            Card.Ground = Theme.Frost.Mix(Theme.Normal, .15f);
    }

    /// <summary>Static, since the cache keeps the drawing.</summary>
    private static PaintSurface GoodsOf(string goods) => (pen, box) => YardScenes.DrawGoods(pen, box, goods);

    /// <inheritdoc cref="GoodsOf"/>
    private static PaintSurface LandOf(string goods) => (pen, box) => YardScenes.DrawLand(pen, box, goods);

    private int BundleOf(TId goods) => Catalog.Get(goods).Bundle * (Method == PaymentMethod.Ads ? 2 : 1);

    private string EnglishNameOf(TId goods) => Language.GetTranslated(Catalog.Get(goods).Name, SystemLanguage.English);
}
