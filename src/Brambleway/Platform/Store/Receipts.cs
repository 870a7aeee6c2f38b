using System.Text.Json;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>
/// The store's file of purchases. A consumable is removed when it is confirmed; non-consumables stay for restoring.
/// </summary>
public sealed class Receipts(string path)
{
    private readonly SafeFile file = new(path);

    private List<Receipt> All => field ??= Read();

    /// <summary>False if the receipt cannot be written: the purchase has then not happened.</summary>
    public bool TryAdd(string productId, bool lasts)
    {
        var receipt = new Receipt(Guid.NewGuid().ToString("N"), productId, lasts);
        All.Add(receipt);
        if (Save())
            return true;
        All.Remove(receipt);
        return false;
    }

    public IStore.Purchase[] Unconfirmed() =>
        [.. All.Where(receipt => !receipt.IsConfirmed).Select(receipt => new IStore.Purchase(receipt.TransactionId, receipt.ProductId))];

    public void Confirm(string transactionId)
    {
        All.Find(receipt => receipt.TransactionId == transactionId)?.IsConfirmed = true;
        All.RemoveAll(receipt => receipt is { IsConfirmed: true, Lasts: false });
        Save();
    }

    public void ForgetConfirmations() => All.ForEach(receipt => receipt.IsConfirmed = false);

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

    private sealed record Receipt(string TransactionId, string ProductId, bool Lasts)
    {
        public bool IsConfirmed { get; set; }
    }
}
