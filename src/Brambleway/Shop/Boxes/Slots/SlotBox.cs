using Art;
using Engine;
using Vesk.Analysis;
using Vesk.Localize;
using Vesk.Persistence;
using Vesk.Util;
using static Brambleway.SlotRewardAdsDialog;

namespace Brambleway;

/// <summary>
/// A box with four stored slots that are won in the <see cref="SlotRewardAdsDialog"/>. A subclass gives the candidates,
/// the stored record and the event.
/// </summary>
public abstract class SlotBox(SlotBox.Info info) : Component
{
    [Inject] private readonly SlotRewardAdsDialog dialog = null!;
    [Inject] private readonly SlotRewardTable table = null!;
    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly ItemStores stores = null!;
    [Inject] private readonly Analytics analytics = null!;
    [Inject] private readonly Random random = null!;

    private readonly SlotReward[] slots = new SlotReward[SlotCount];

    public Info Details => info;

    public IReadOnlyList<SlotReward> SlotRewards => slots;

    /// <summary>Called after each slot that is won.</summary>
    public Action? OnRewardComplete { get; set; }

    protected Random Random => random;

    /// <summary>The slot that a spin has drawn and not given yet.</summary>
    private string DrawnKey => info.KeyPrefix + "Drawn";

    public bool IsOpenedRewardRest() => slots.Any(slot => slot.IsOpen);

    public void Open()
    {
        if (!MayOpen())
            return;
        for (var i = 0; i < SlotCount; i++)
            slots[i] = slots[i].IsOpen ? Renew(slots[i]) : slots[i];
        Save();
        dialog
            .SetReward(new(info.Sprite, info.Title, info.DetailText, slots, OnDraw, OnReward))
            .SetAdsPlacementName(info.Placement)
            .Show();
    }

    public virtual void RefillContents()
    {
        GiveDrawn();
        var options = SlotOptions();
        for (var i = 0; i < SlotCount; i++)
            slots[i] = (options[i].Length == 0 ? options[0][0] : Pick(options[i])) with { IsOpen = true };
        random.Shuffle(slots);
        Save();
    }

    /// <summary>The candidates of each slot, at the player's level.</summary>
    protected abstract SlotReward[][] SlotOptions();

    protected virtual bool MayOpen() => true;

    protected virtual SlotReward Pick(SlotReward[] options) => random.GetProbabilisticRandomElement(options);

    /// <summary>Called for each open slot when the player opens the box; replaces a reward that has become worthless since the refill.</summary>
    protected virtual SlotReward Renew(SlotReward slot) => slot;

    protected abstract object ToRecord(SlotReward slot);

    /// <summary>Reads the ids, and whether the slot is open. Null if nothing is stored, or something unreadable.</summary>
    protected abstract SlotReward? Find(string key);

    protected SlotReward? Find<TRecord>(string key, Func<TRecord, SlotReward> convert)
        where TRecord : struct => preferences.FindRecord<TRecord>(key) is { } record ? convert(record) : null;

    protected virtual void Publish(SlotReward won)
    {
    }

    /// <summary>Loads the slots; missing, unreadable or out-of-range ones refill the box.</summary>
    protected override void Created()
    {
        var stored = Enumerable.Range(0, SlotCount).Select(i => Find(info.KeyPrefix + i)).OfType<SlotReward>().Where(IsInRange).ToArray();
        if (stored.Length < SlotCount)
        {
            RefillContents();
            return;
        }
        var candidates = SlotOptions().SelectMany(options => options).ToList();
        for (var i = 0; i < SlotCount; i++)
            slots[i] = FindReward(candidates, stored[i]) with { IsOpen = stored[i].IsOpen };
    }

    protected override void FirstFrame() => GiveDrawn();

    private static bool IsInRange(SlotReward stored) => stored.Id switch
    {
        RewardId.Furniture => Enum.IsDefined(stored.FurnitureId),
        RewardId.Costume => Enum.IsDefined(stored.CostumeId),
        _ => Enum.IsDefined(stored.Id),
    };

    private SlotReward FindReward(List<SlotReward> candidates, SlotReward stored)
    {
        var index = candidates.FindIndex(candidate => candidate.Id == stored.Id && stored.Id switch
        {
            RewardId.Furniture => candidate.FurnitureId == stored.FurnitureId,
            RewardId.Costume => candidate.CostumeId == stored.CostumeId,
            _ => true,
        });
        if (index < 0)
            Logger.Error("Can not find Reward", GetType().Name);
        return candidates[Math.Max(0, index)];
    }

    private void Save()
    {
        for (var i = 0; i < SlotCount; i++)
            preferences.Set(info.KeyPrefix + i, Util.SerializeObjToString(ToRecord(slots[i])));
    }

    /// <summary>Only the first spin is free. The event asks whether a skip pays for the others, so it is logged while that is known.</summary>
    private void OnDraw(int slotId)
    {
        if (slots.Any(slot => !slot.IsOpen))
            analytics.LogAdsEvent(info.AdsEvent);
        preferences.Set(DrawnKey, slotId);
        stores.Save();
    }

    /// <summary>Gives what was drawn in a spin that the end of the game cut short.</summary>
    private void GiveDrawn()
    {
        var drawn = preferences.Get(DrawnKey, -1);
        if (drawn is >= 0 and < SlotCount && slots[drawn].IsOpen)
            OnReward(drawn);
    }

    private void OnReward(int slotId)
    {
        var won = slots[slotId];
        table.Grant(won);
        slots[slotId] = won with { IsOpen = false };
        preferences.Remove(DrawnKey);
        Save();
        stores.Save();
        OnRewardComplete?.Invoke();
        Publish(won);
    }

    /// <summary>A slot's key is the prefix followed by its index.</summary>
    public sealed record Info(
        string KeyPrefix, string Placement, string AdsEvent, Action<Pen> Sprite, Language.Id Title, Language.Id DetailText);
}
