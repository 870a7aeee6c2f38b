namespace Brambleway;

public enum ProductType
{
    Consumable,
    NonConsumable,
    Subscription,
}

/// <summary>Sells products. It never answers inside a call, and reports a purchase again until it is confirmed.</summary>
public interface IStore
{
    event Action<Purchase>? Purchased;

    /// <summary>Carries the product id and the reason.</summary>
    event Action<string, string>? PurchaseFailed;

    bool IsReachable { get; }

    /// <summary>Calls back with null, or with the reason of the failure.</summary>
    void Initialize(IEnumerable<(string ProductId, ProductType Type)> products, Action<string?> completed);

    /// <summary>Null for a product that is unknown or not for sale.</summary>
    Product? Find(string productId);

    void Buy(string productId);

    /// <summary>False if the store could not record it: the purchase is then reported again.</summary>
    bool Confirm(Purchase purchase);

    void ReportUnconfirmed();

    /// <summary>Clears the confirmations of non-consumable purchases, so that they are reported again.</summary>
    void ClearTransactionLog();

    sealed record Product(string Id, decimal Price, string PriceText, string CurrencyCode, bool IsAffordable = true);

    /// <summary>A restored purchase was confirmed before.</summary>
    sealed record Purchase(string TransactionId, string ProductId, bool IsRestore);
}
