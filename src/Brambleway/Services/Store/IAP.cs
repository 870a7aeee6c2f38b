using System.Globalization;
using Brambleway;
using Engine;
using Vesk.Event;
using Vesk.Persistence;
using Vesk.UI;

namespace Vesk.Third;

/// <summary>Buys products from the store. A purchase is confirmed only when its grant is on disk.</summary>
public sealed partial class IAP : Component
{
    /// <summary>Set when the game may lack what was bought: an earlier one was loaded, or the preferences are lost.</summary>
    public const string RestoreKey = "RestorePurchases";

    [Inject] private readonly IStore store = null!;
    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly ItemStores itemStores = null!;
    [Inject] private readonly SplashScreen splashScreen = null!;
    [Inject] private readonly InitializedSubject initializedSubject = null!;
    [Inject] private readonly UnityServiceInitializer.InitializedSubject unityServiceInitializeSubject = null!;

    private readonly List<IapItem> items = [.. Enum.GetValues<Id>().Select(id => new IapItem(id))];
    private bool isInitialized;

    public IReadOnlyList<IapItem> Items => items;

    public bool IsInitialized() => isInitialized;

    public bool IsBuyable() => isInitialized && store.IsReachable;

    public int IndexOf(Id id) => items.FindIndex(item => item.Id == id);

    public void InitializePurchasing()
    {
        if (isInitialized)
            Log("Purchasing is alreay initialize");
        else
            store.Initialize(items.Select(item => (item.ProductId, item.ProductType)), OnInitialized);
    }

    /// <summary>False if no purchase was started; then the callback is not called.</summary>
    public bool Buy(Id id, BoolEvent onPurchaseProcessComplete)
    {
        if (items.ElementAtOrDefault(IndexOf(id)) is not { } item)
            return false;
        item.OnPurchaseProcessComplete = onPurchaseProcessComplete;
        return BuyProductID(item.ProductId);
    }

    public bool BuyProductID(string productId)
    {
        if (!isInitialized)
        {
            Log("BuyProductID FAIL. Not initialized.");
            return false;
        }

        if (store.Find(productId) == null)
        {
            Log("BuyProductID: FAIL. Not purchasing product, either is not found or is not available for purchase");
            return false;
        }

        Log($"Purchasing product asychronously: '{productId}'");
        store.Buy(productId);
        return true;
    }

    /// <summary>Returns the products of a destroyed purchaser to their restore handlers.</summary>
    public void Forget(BoolEvent onPurchaseProcessComplete)
    {
        foreach (var item in items.Where(item => item.OnPurchaseProcessComplete == onPurchaseProcessComplete))
            item.OnPurchaseProcessComplete = null;
    }

    /// <summary>Asks the store for purchases that were paid and not delivered.</summary>
    public void RequestUndelivered()
    {
        if (!isInitialized)
            return;
        if (preferences.Has(RestoreKey) && RestorePurchases())
            preferences.Remove(RestoreKey);
        else
            store.ReportUnconfirmed();
    }

    /// <summary>False if the store could not be asked. What it still holds arrives later, as ordinary purchases.</summary>
    public bool RestorePurchases()
    {
        if (!isInitialized)
            return false;
        try
        {
            store.ClearTransactionLog();
            return true;
        }
        catch (Exception exception)
        {
            Logger.Warning($"Restoring failed: {exception.Message}", nameof(IAP));
            return false;
        }
    }

    /// <summary>Empty while the store is not initialised, and for a product that it does not offer.</summary>
    public string GetLocalPriceText(Id id, Typefaces fonts) =>
        isInitialized && items.ElementAtOrDefault(IndexOf(id)) is { } item && store.Find(item.ProductId) is { } product
            ? FormatPrice(product, fonts)
            : "";

    public bool IsAffordable(Id id) => store.Find(items[IndexOf(id)].ProductId)?.IsAffordable != false;

    public static string FormatPrice(IStore.Product product, Typefaces fonts)
    {
        var number = product.Price.ToString(CultureInfo.CurrentCulture);
        if (!fonts.HasAll(product.PriceText))
            return $"{product.CurrencyCode} {number}";
        var start = product.PriceText.IndexOf(number, StringComparison.Ordinal);
        return start < 0 ? product.PriceText : product.PriceText.Insert(start, " ");
    }

    protected override void Created()
    {
        store.Purchased += OnPurchased;
        store.PurchaseFailed += OnPurchaseFailed;
        Own(unityServiceInitializeSubject.Stream.Where(isSuccess => isSuccess && !isInitialized).Subscribe(_ => InitializePurchasing()));
    }

    protected override void Quitting() => isInitialized = false;

    private static void Log(string line) => Logger.Debug(line, nameof(IAP));

    private void OnInitialized(string? failure)
    {
        isInitialized |= failure == null;
        initializedSubject.Publish(failure == null);
        if (failure != null)
            Log($"OnInitializeFailed InitializationFailureReason:{failure}");
        RequestUndelivered();
    }

    /// <summary>
    /// A mark is saved with the grant, so that a crash before the confirmation cannot grant twice. A restored purchase gives only what
    /// is missing, and may still have its mark from then.
    /// </summary>
    private void OnPurchased(IStore.Purchase purchase)
    {
        var mark = $"IAPGranted{purchase.TransactionId}";
        if (items.Find(row => row.ProductId == purchase.ProductId) is not { } item)
        {
            Log("PURCHASE FAILED");
            return;
        }
        if ((purchase.IsRestore || !preferences.Has(mark)) && !TryGrant(item, purchase.IsRestore, mark))
            return;
        if (itemStores.Save() && store.Confirm(purchase))
            preferences.Remove(mark);
    }

    private bool TryGrant(IapItem item, bool isRestore, string mark)
    {
        Action? grant = null;
        if (item.OnPurchaseProcessComplete is { } purchaser)
            grant = () => purchaser(true);
        else if (!splashScreen.IsShowing && item.OnUnclaimed is { } onUnclaimed)
            grant = () => onUnclaimed(isRestore);
        if (grant == null)
            return false;

        // Before the grant, which may save by itself.
        preferences.Set(mark, true);
        grant();
        return true;
    }

    private void OnPurchaseFailed(string productId, string reason)
    {
        Log($"OnPurchaseFailed : {reason}");
        items.Find(item => item.ProductId == productId)?.OnPurchaseProcessComplete?.Invoke(false);
    }

    /// <summary>The store is ready, or has failed to start.</summary>
    public sealed class InitializedSubject : Subject<bool>;
}
