using Art;
using Vesk.Scheduler;
using Vesk.Third;
using Vesk.UI;

namespace Brambleway;

/// <summary>How a row is paid: in a currency, with rewarded videos or in the store. Exactly one of the purchasers is set.</summary>
public sealed class Payment
{
    private Payment() { }

    public Purchaser? Currency { get; private init; }

    public AdsPurchaser? Ads { get; private init; }

    public IAPPurchaser? Store { get; private init; }

    /// <summary>Runs after each purchase by video, and disables the button meanwhile.</summary>
    public MemorableTimer? Cooldown { get; private set; }

    public PaymentMethod Method => Currency?.Method ?? (Ads != null ? PaymentMethod.Ads : PaymentMethod.IAP);

    public static implicit operator Payment(PaymentMethod currency) => new() { Currency = new(currency) };

    public static Payment ByAds(string id, string placement, int watchCount = 1) => new() { Ads = new(id, placement, watchCount) };

    public static Payment InStore(IAP.Id product) => new() { Store = new(product) };

    /// <summary>The length is a tuning value.</summary>
    public Payment WithCooldown(string timerId, TuningKey tuningKey)
    {
        Cooldown = new RemoteConfigMemorableTimer(timerId, tuningKey) { RestartOnComplete = false };
        return this;
    }

    /// <summary>A tap asks whether the player may buy, takes the payment and delivers the goods.</summary>
    public Button BuildButton(Func<bool> mayBuy, Action deliver)
    {
        if (Currency != null)
        {
            Currency.Guard = mayBuy;
            Currency.OnReward = deliver;
            return Currency.BuildButton();
        }

        if (Ads != null)
        {
            Ads.WatchedLastAds = deliver;
            return new("Buy", "", Theme.Extra, Icons.Ad)
            {
                Components = [Ads, new AdsButton { AdsPurchaser = Ads }],
                Clicked = () => RequestIfAllowed(Ads.RequestAds),
            };
        }

        Store!.Rewarded = deliver;
        var button = Store.BuildButton();
        button.Color = Theme.Pay;
        button.Add(Store);
        button.Clicked = () => RequestIfAllowed(Store.RequestIAP);
        return button;

        void RequestIfAllowed(Action request)
        {
            if (mayBuy())
                request();
        }
    }
}
