using Engine;
using Vesk.Persistence;
using Vesk.Util;

namespace Brambleway;

/// <summary>A row whose goods can be exchanged; it remembers them under its key.</summary>
public abstract class SlotRow<TId>(string name, string key, TId first, Payment payment, ShopCard card) : ShopRow(name, payment, card)
    where TId : struct, Enum
{
    [Inject] private readonly Preferences preferences = null!;

    private TId id = first;

    public TId Id
    {
        get => id;
        set
        {
            id = value;
            preferences.Set(key, Util.SerializeObjToString(value));
            UpdateView();
        }
    }

    /// <summary>Null if nothing is stored, or nothing that this row can sell.</summary>
    public TId? Saved => preferences.FindRecord<TId>(key) is { } saved && CanSell(saved) ? saved : null;

    protected Preferences Preferences => preferences;

    public void LoadFromSave()
    {
        if (Saved is { } saved)
            Id = saved;
    }

    protected virtual bool CanSell(TId goods) => Enum.IsDefined(goods);

    /// <summary>Builds the picture; called only when the goods have changed.</summary>
    protected abstract void Bind();

    protected override void Describe()
    {
        if (IsNew(id))
            Bind();
    }
}
