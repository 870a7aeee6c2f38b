using System.Text.Json;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>The store's file of purchases. Non-consumables can be restored; of a consumable only its price counts in the end.</summary>
public sealed class Receipts(string path)
{
    private readonly SafeFile file = new(path);

    /// <summary>What all purchases have cost, in whole units of money.</summary>
    public int Spent => All.Sum(static receipt => receipt.Price);

    private List<Receipt> All => field ??= Read();

    /// <summary>False if the receipt cannot be written: the purchase has then not happened.</summary>
    public bool TryAdd(string productId, int price, bool lasts)
    {
        var receipt = new Receipt(Guid.NewGuid().ToString("N"), productId, lasts, price);
        All.Add(receipt);
        if (Save())
            return true;
        All.Remove(receipt);
        return false;
    }

    public IStore.Purchase[] Unconfirmed() =>
    [
        .. All.Where(static receipt => !receipt.IsConfirmed)
            .Select(static receipt => new IStore.Purchase(receipt.TransactionId, receipt.ProductId, receipt.IsRestored)),
    ];

    /// <summary>False if the receipt cannot be written: the purchase then stays unconfirmed.</summary>
    public bool Confirm(string transactionId)
    {
        var receipt = All.First(receipt => receipt.TransactionId == transactionId);
        receipt.IsConfirmed = true;
        return receipt.IsConfirmed = Save();
    }

    /// <summary>Makes the non-consumables that were confirmed unconfirmed again, also for a start after a crash.</summary>
    public void Restore()
    {
        foreach (var receipt in All.Where(static receipt => receipt is { Lasts: true, IsConfirmed: true }))
        {
            receipt.IsConfirmed = false;
            receipt.IsRestored = true;
        }
        Save();
    }

    private List<Receipt> Read() =>
    [
        .. (file.Recover(stream => JsonSerializer.Deserialize<Receipt[]>(stream) ?? []) ?? [])
            .Where(receipt => receipt is { TransactionId: not null, ProductId: not null }),
    ];

    /// <summary>Writes twice, so that the backup is current too: an older one would lose a purchase or deliver it again.</summary>
    private bool Save()
    {
        if (!file.TryWrite(Write))
            return false;
        file.TryWrite(Write);
        return true;
    }

    private void Write(Stream stream) => JsonSerializer.Serialize(stream, All);

    /// <summary>Receipts from before there was pocket money have no price.</summary>
    private sealed record Receipt(string TransactionId, string ProductId, bool Lasts, int Price = 0)
    {
        public bool IsConfirmed { get; set; }

        public bool IsRestored { get; set; }
    }
}
