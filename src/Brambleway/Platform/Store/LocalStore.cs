/*
 * Sells products for pocket money and keeps the purchases as receipts. Products have to be
 * registered by a successful Initialize before Find or Buy knows them. Buy waits for its answer
 * and opens a confirmation sheet; paying there adds a receipt and then reports the unconfirmed
 * receipts through Purchased, while every refusal goes to PurchaseFailed. A receipt keeps being
 * reported until Confirm marks it.
 */
using System.Globalization;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>A store that takes pocket money, never real money. A purchase is in the receipt file before it is reported.</summary>
public sealed class LocalStore(
    Stage stage,
    PlatformScreens screens,
    PocketMoney pocketMoney,
    Language language,
    [Inject("DataFolder")] string dataFolder)
    : StandIn(stage.Clocks), IStore
{
    private readonly Receipts receipts = new(Path.Combine(dataFolder, "receipts.json"));
    private Dictionary<string, ProductType> registered = [];
    /// <summary>
    /// Null while no sheet is open. Buy refuses a purchase while it is set, so each way out of the
    /// sheet has to go through CloseSheet.
    /// </summary>
    private Element? sheet;

    public event Action<IStore.Purchase>? Purchased;

    public event Action<string, string>? PurchaseFailed;

    public bool IsReachable { get; set; } = true;

    /// <summary>Ids of products that a test has taken off sale.</summary>
    public HashSet<string> Withdrawn { get; } = [];

    /// <summary>Never negative, although a loaded game may have earned less than was spent.</summary>
    public int Balance => Math.Max(0, pocketMoney.Earned - receipts.Spent);

    public void Initialize(IEnumerable<(string ProductId, ProductType Type)> products, Action<string?> completed) =>
        Answer(isSuccess =>
        {
            // The sequence is read only when the answer comes, and a duplicate product id makes
            // ToDictionary throw. After a failure the earlier registration stays.
            if (isSuccess)
                registered = products.ToDictionary();
            // Runs after a failure too, and before the callback, so that the balance already
            // includes today when the caller looks at it.
            pocketMoney.CountDays();
            completed(isSuccess ? null : "PurchasingUnavailable");
        });

    /// <summary>
    /// A price above the balance still gives a product, only marked as not affordable: with a
    /// balance of 3 and a price of 5 the sheet can open and show the shortfall.
    /// </summary>
    public IStore.Product? Find(string productId) =>
        registered.ContainsKey(productId) && !Withdrawn.Contains(productId) && StoreListing.Find(productId) is { Price: var price }
            ? new(productId, price, price.ToString(CultureInfo.InvariantCulture), "USD", price <= Balance)
            : null;

    public void Buy(string productId) => Answer(isSuccess =>
    {
        if (!isSuccess || Find(productId) is not { } product)
            PurchaseFailed?.Invoke(productId, "ProductUnavailable");
        else if (sheet != null)
            PurchaseFailed?.Invoke(productId, "ExistingPurchasePending");
        else
            Offer(product);
    });

    public bool Confirm(IStore.Purchase purchase) => receipts.Confirm(purchase.TransactionId);

    public void ReportUnconfirmed() => Answer(isSuccess =>
    {
        if (isSuccess)
            Report();
    });

    public void ClearTransactionLog()
    {
        if (Mode == StandInMode.Fails || !IsReachable)
            throw new IOException("The store cannot be reached.");
        // The receipts change before the report is requested, because Report reads them when the
        // answer arrives.
        receipts.Restore();
        ReportUnconfirmed();
    }

    private void Offer(IStore.Product product)
    {
        var body = StoreSheet.Build(
            StoreListing.Find(product.Id)!,
            Balance,
            language.Compose(Language.Id.PocketMoneyShort, Balance, product.Price),
            () => Pay(product),
            Cancel);
        sheet = screens.OpenDialog("StoreSheet", body, Cancel, isQuestion: true);

        void Cancel()
        {
            CloseSheet();
            PurchaseFailed?.Invoke(product.Id, "UserCancelled");
        }
    }

    private void Pay(IStore.Product product)
    {
        CloseSheet();
        // The balance is compared again, since it may have changed while the sheet was open, and
        // no receipt is written if it is too low. The cast loses nothing, as listed prices are
        // whole numbers.
        var isPaid = product.Price <= Balance
            && receipts.TryAdd(product.Id, (int)product.Price, lasts: registered[product.Id] != ProductType.Consumable);
        // The receipt is already stored, so the answer's success is ignored; a mode or delay can
        // only hold the report back.
        if (isPaid)
            AnswerAtOnce(_ => Report());
        else
            PurchaseFailed?.Invoke(product.Id, "PaymentDeclined");
    }

    /// <summary>Called with the answer, not with the request: a purchase may have been confirmed in between.</summary>
    private void Report()
    {
        // Unconfirmed returns a new array, so a handler may confirm a purchase during the loop.
        foreach (var purchase in receipts.Unconfirmed())
            Purchased?.Invoke(purchase);
    }

    private void CloseSheet()
    {
        screens.Close(sheet!);
        sheet = null;
    }
}
