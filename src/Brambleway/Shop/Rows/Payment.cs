using Vesk.Scheduler;
using Vesk.Third;

namespace Brambleway;

/// <summary>How a row is paid: a currency, rewarded videos or a store product.</summary>
public sealed record Payment(PaymentMethod Method, AdsPurchaser? Ads = null, MemorableTimer? Cooldown = null, IAP.Id? Product = null)
{
    public static implicit operator Payment(PaymentMethod currency) => new(currency);

    public static Payment ByAds(string id, string placement, int watchCount = 1) =>
        new(PaymentMethod.Ads, new(id, placement, watchCount));

    public static Payment InStore(IAP.Id product) => new(PaymentMethod.IAP, Product: product);

    /// <summary>After each purchase the button is disabled for a time given by a tuning value.</summary>
    public Payment WithCooldown(string timerId, string tuningKey) =>
        this with { Cooldown = new RemoteConfigMemorableTimer(timerId, tuningKey) { RestartOnComplete = false } };
}
