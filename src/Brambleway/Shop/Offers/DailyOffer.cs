using Engine;
using Vesk.Persistence;
using Vesk.UI;
using Vesk.Util;

namespace Brambleway;

/// <summary>
/// Offers that are drawn anew each day. Each is a record under the prefix and its index; if one is missing, unreadable or
/// out of range, all are drawn anew. It stands on an element above its rows.
/// </summary>
public abstract class DailyOffer<TSave> : DailyRefillableUIView
    where TSave : struct
{
    private readonly string prefix;

    [Inject] private readonly Preferences preferences = null!;

    private TSave[] slots = [];

    protected DailyOffer(string id, string prefix)
        : base(id) => this.prefix = prefix;

    protected abstract int Count { get; }

    /// <summary>False until the first draw.</summary>
    protected bool HasOffers => slots.Length > 0;

    public TSave this[int index]
    {
        get => slots[index];
        set
        {
            slots[index] = value;
            Save();
        }
    }

    public override void UpdateView()
    {
        if (!HasOffers)
            return;
        foreach (var row in Object.GetBelow<ShopRow>().ToArray())
            row.UpdateView();
    }

    protected abstract TSave[] Draw();

    protected abstract bool IsValid(int index, TSave save);

    protected sealed override void RefillContents()
    {
        slots = Draw();
        Save();
    }

    protected override void Created()
    {
        var stored = Enumerable.Range(0, Count).Select(i => preferences.FindRecord<TSave>(prefix + i)).ToArray();
        if (stored.Index().All(slot => slot.Item is { } save && IsValid(slot.Index, save)))
            slots = [.. stored.Select(save => save!.Value)];
    }

    protected override void Enabled()
    {
        base.Enabled();
        if (HasOffers)
            return;
        RefillContents();
        UpdateView();
    }

    private void Save()
    {
        foreach (var (index, save) in slots.Index())
            preferences.Set(prefix + index, Util.SerializeObjToString(save));
    }
}
