/*
 * Ties a row to a stored flag for its id: a payment sets the flag through Owned, and State reads
 * it back.
 */
using Engine;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>Sells something once.</summary>
public abstract class UnlockRow<TId>(string name, TId id, Payment payment, CardStyle style)
    : ShopRow(name, payment, new UprightCard(style))
    where TId : struct, Enum
{
    [Inject] private readonly LevelContentsScriptableDictionary levelContents = null!;

    public TId Id => id;

    /// <summary>
    /// The flag is asked first, so an owned id reports Owned whatever the base state would be.
    /// </summary>
    public override RowState State => Owned.IsOwn(id) ? RowState.Owned : base.State;

    protected abstract EnumOwnPersistence<TId> Owned { get; }

    protected LevelContentsScriptableDictionary LevelContents => levelContents;

    protected abstract void ShowPicture();

    protected override void OnPaymentSuccess() => Owned.SetOwn(id);

    protected override void Created()
    {
        base.Created();
        ShowPicture();
    }
}
