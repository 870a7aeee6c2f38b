using Vesk.Persistence;
using Vesk.Util;

namespace Brambleway;

/// <summary>Fills the slots of one kind, preferring what has been shown least. The kind names the stored counters.</summary>
public sealed class OfferRotation<TId>(string kind, IReadOnlyList<SlotRow<TId>> slots, Preferences preferences, Random random)
    where TId : struct, Enum
{
    /// <summary>Percent of the slots that take the least-shown candidate instead of a random one.</summary>
    public int LessDisplayProb { get; init; } = 60;

    public int DisplayCountOf(TId id) => preferences.Get(KeyOf(id), 0);

    /// <summary>On the very first run the slots' first goods count as shown.</summary>
    public void Load(bool isFirstRun)
    {
        foreach (var slot in slots)
        {
            if (isFirstRun)
                CountDisplay(slot.Id);
            slot.LoadFromSave();
        }
    }

    /// <summary>With fewer candidates than slots, the last slots keep their goods.</summary>
    public void Refill(IEnumerable<TId> shopList)
    {
        var candidates = CandidatesOf(shopList);
        foreach (var slot in slots.Take(candidates.Count))
        {
            var index = random.PercentTrue(LessDisplayProb) ? 0 : random.Next(candidates.Count);
            slot.Id = candidates[index];
            CountDisplay(slot.Id);
            candidates.RemoveAt(index);
        }
    }

    /// <summary>Keeps an item out of the last slot, which is paid with a video.</summary>
    public void SwapOutOfLastSlot(TId id)
    {
        if (slots[^1].Id.Equals(id))
            (slots[0].Id, slots[^1].Id) = (id, slots[0].Id);
    }

    /// <summary>Least shown first, without what is on display as long as enough others are left.</summary>
    private List<TId> CandidatesOf(IEnumerable<TId> shopList)
    {
        var pool = shopList.ToArray();
        random.Shuffle(pool);
        var candidates = pool.OrderBy(DisplayCountOf).ToList();
        foreach (var slot in slots)
        {
            if (candidates.Count > slots.Count)
                candidates.Remove(slot.Id);
        }
        return candidates;
    }

    private void CountDisplay(TId id) => preferences.Set(KeyOf(id), DisplayCountOf(id) + 1);

    private string KeyOf(TId id) => $"{id}Display{kind}Counter";
}
