using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Shows in a purse what the player can spend in the store.</summary>
public sealed class PocketMoneyView : Component
{
    [Inject] private readonly LocalStore store = null!;

    public static Purse Build(string name) =>
        new(name, Currency.CoinPurse, 0) { Components = [new PocketMoneyView(), new HoverName(Language.Id.PocketMoney.Text())] };

    protected override void Created()
    {
        store.Purchased += OnPurchased;
        store.PurchaseFailed += OnPurchaseFailed;
    }

    protected override void Enabled() => Show();

    protected override void Destroyed()
    {
        store.Purchased -= OnPurchased;
        store.PurchaseFailed -= OnPurchaseFailed;
    }

    private void OnPurchased(IStore.Purchase purchase) => Show();

    /// <summary>The store also counts a new day when it offers something.</summary>
    private void OnPurchaseFailed(string productId, string reason) => Show();

    private void Show() => ((Purse)Object).Amount = store.Balance;
}
