using Engine;
using Vesk.Analysis;
using Vesk.Localize;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Sells fences or tiles by the bundle. A video buys two bundles. A limit of 0 means no limit.</summary>
public abstract class ShopBundle<TId>(string kind, string name, int instanceId, TId first, Payment payment, int maxPurchasable)
    : SlotRow<TId>(name, $"lastShop{kind}{instanceId}", first, payment, pictureHeight: 240)
    where TId : struct, Enum
{
    private readonly string restKey = $"Shop{kind}RestPurchasable{instanceId}";

    [Inject] private readonly Membership membership = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly Analytics analytics = null!;

    public int RestPurchasable
    {
        get => Math.Clamp(Preferences.Get(restKey, maxPurchasable), 0, maxPurchasable);
        set => Preferences.Set(restKey, Math.Clamp(value, 0, maxPurchasable));
    }

    public int Bundle => Value.Bundle * (Method == PaymentMethod.Ads ? 2 : 1);

    public override int Price => Method == PaymentMethod.Coin
        ? Prices.InTens(Value.Price, membership.DiscountRate)
        : Prices.Rounded(Value.Price, membership.DiscountRate);

    public override RowState State =>
        !tutorialManager.IsDoneTutorialSequence(TutorialManager.Sequence.Welcome) ? RowState.Closed
        : IsLimited && RestPurchasable == 0 ? RowState.SoldOut
        : RowState.Open;

    protected abstract BundleDictionary<TId> Catalog { get; }

    private BundleDictionary<TId>.Value Value => Catalog.Get(Id);

    private bool IsLimited => maxPurchasable > 0;

    private string EnglishName => Language.GetTranslated(Value.Name, SystemLanguage.English);

    public void RefillPurchasable()
    {
        RestPurchasable = maxPurchasable;
        UpdateView();
    }

    protected abstract void CreateOne();

    protected override bool CanSell(TId goods) => Catalog.GetShopList(int.MaxValue).Contains(goods);

    protected override void Bind()
    {
        Card.ShowItem(Value);
        AdsPurchaser?.Id = $"{EnglishName}_shop".ToLowerInvariant().Replace(' ', '_');
    }

    protected override void Describe()
    {
        base.Describe();
        Card.Title = Value.Name.Text() + (Bundle == 1 ? "" : $" x {Bundle}");
        Card.Stock = IsLimited ? $"{maxPurchasable - RestPurchasable}/{maxPurchasable}" : "";
    }

    protected override void OnPaymentSuccess()
    {
        for (var i = 0; i < Bundle; i++)
            CreateOne();
        if (IsLimited)
            RestPurchasable--;
        analytics.LogEvent($"purchase_{kind.ToLowerInvariant()}", 1, "name", EnglishName);
    }
}
