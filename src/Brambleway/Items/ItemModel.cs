using Engine;
using Vesk.Event;
using Vesk.Isometric;
using Vesk.Persistence;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>
/// Everything of one kind that the player owns or has owned: what stands in the park, what lies in the inventory and what
/// was thrown away. Records are shared: a caller that changes one must save it.
/// </summary>
public abstract partial class ItemModel<TId, TData, TGameObject>(IndexedPersistence<TData> persistence)
    where TId : struct, Enum
    where TData : ItemData<TId>, new()
    where TGameObject : ItemGameObject<TId, TData, TGameObject>
{
    private readonly Dictionary<int, TData> all = [];
    private readonly Dictionary<int, TData> placed = [];
    private readonly Dictionary<int, TData> deleted = [];
    private readonly List<TData> inInventory = [];

    /// <summary>The park object that last showed each record, by instance id.</summary>
    private readonly Dictionary<int, TGameObject> shownBy = [];

    [Inject] private readonly CreateSubject createSubject = null!;
    [Inject] private readonly PlaceSubject placeSubject = null!;
    [Inject] private readonly ReturnToInventorySubject returnToInventorySubject = null!;
    [Inject] private readonly DeleteSubject deleteSubject = null!;
    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly ItemStores stores = null!;
    [Inject] private readonly Isometric isometric = null!;

    /// <summary>By their instance ids, as the other collections.</summary>
    public IReadOnlyDictionary<int, TData> All => all;

    public IReadOnlyDictionary<int, TData> Placed => placed;

    public IReadOnlyDictionary<int, TData> Deleted => deleted;

    public IReadOnlyList<TData> InInventory => inInventory;

    /// <summary>The kinds that the player has got since the editor showed the inventory.</summary>
    public HashSet<TId> News { get; } = [];

    private string Kind => GetType().Name;

    /// <summary>Puts a new thing into the inventory. It is written by the end of the frame, together with what was paid for it.</summary>
    public TData Create(TId id)
    {
        News.Add(id);
        return CreateToPlace(id);
    }

    /// <summary>As <see cref="Create"/>, but the inventory does not show it as new: it goes into the park at once.</summary>
    public TData CreateToPlace(TId id)
    {
        var record = Add(id);
        createSubject.Publish(new(id, record.InstanceId, IsCreateFirst(id)));
        SetCreateFirst(id, false);
        return record;
    }

    /// <summary>Stores a changed record. Its file is written with the next save.</summary>
    public void Save(TData record) => persistence[record.InstanceId] = record;

    /// <summary>Records a first placement or a move. Does not save.</summary>
    public void Place(TGameObject gameObject)
    {
        var wasPlaced = placed.ContainsKey(gameObject.Data.InstanceId);
        if (wasPlaced || TryPlace(gameObject.Data.InstanceId))
            placeSubject.Publish(new(gameObject, FromInventory: !wasPlaced));
    }

    /// <summary>Marks a record as placed without creating an object or publishing an event.</summary>
    public void PlaceAndSave(TData record)
    {
        if (TryPlace(record.InstanceId))
            Save(record);
    }

    /// <summary>Does not save.</summary>
    public void ReturnToInventory(TGameObject gameObject)
    {
        if (!placed.Remove(gameObject.Data.InstanceId, out var record))
            return;
        record.Status = ItemStatus.InInventory;
        inInventory.Add(record);
        returnToInventorySubject.Publish(gameObject);
    }

    /// <summary>
    /// Marks the item as deleted; the record stays, so it still counts as once owned. The caller saves the preferences first, and
    /// then the record.
    /// </summary>
    public void Delete(TGameObject gameObject)
    {
        var instanceId = gameObject.Data.InstanceId;
        if (deleted.ContainsKey(instanceId))
            return;
        if (all.TryGetValue(instanceId, out var record))
        {
            record.Status = ItemStatus.Deleted;
            deleted.Add(instanceId, record);
            preferences.Set(LastDeletedKey, instanceId);
        }
        inInventory.RemoveAll(other => other.InstanceId == instanceId);
        placed.Remove(instanceId);
        deleteSubject.Publish(gameObject);
    }

    /// <summary>Whether the player never had one of these.</summary>
    public bool IsCreateFirst(TId id) => preferences.Get(CreateFirstKeyOf(id), true);

    public void SetCreateFirst(TId id, bool value) => preferences.Set(CreateFirstKeyOf(id), value);

    /// <summary>Groups items by kind, with the most recently acquired kind last.</summary>
    public void SortInInventoryLastToTail()
    {
        var last = inInventory.GroupBy(record => record.Id).ToDictionary(group => group.Key, group => group.Max(record => record.InstanceId));
        inInventory.Sort((a, b) => (last[a.Id], a.InstanceId).CompareTo((last[b.Id], b.InstanceId)));
    }

    /// <summary>Also true if the player has recycled it.</summary>
    public bool IsOwn(TId id) => all.Values.Any(record => Is(record, id));

    public bool IsPlaced(TId id) => placed.Values.Any(record => Is(record, id));

    public bool IsInInventory(TId id) => inInventory.Exists(record => Is(record, id));

    public bool IsInInventory(int instanceId) => inInventory.Exists(record => record.InstanceId == instanceId);

    /// <summary>The first inventory item of a kind that has not been taken out already.</summary>
    public TData? FindSpare(TId id) => inInventory.Find(record => Is(record, id) && !IsInHand(record));

    public int SpareCountOf(TId id) => inInventory.Count(record => Is(record, id) && !IsInHand(record));

    public int InventoryCountOf(TId id) => inInventory.Count(record => Is(record, id));

    /// <summary>Counts what was thrown away as well.</summary>
    public int GetOwnNum() => all.Count;

    /// <inheritdoc cref="GetOwnNum"/>
    public int GetUniqueOwnNum() => all.Values.DistinctBy(record => record.Id).Count();

    /// <summary>The footprint of a thing at a world cell, in isometric cells.</summary>
    public Area CalculateIsoBoundary(TId id, Vector2Int worldCell, bool isFlipped = false) =>
        CalculateIsoBoundaryAt(id, isometric.ConvertToIsometricCell(worldCell), isFlipped);

    /// <summary>The footprint of a thing at an isometric cell.</summary>
    public Area CalculateIsoBoundaryAt(TId id, Vector2Int isometricCell, bool isFlipped = false)
    {
        var size = SizeOf(id);
        return Isometric.FootprintAt(isometricCell, isFlipped ? new(size.y, size.x) : size);
    }

    /// <summary>To be called when an object of the park begins to show a record.</summary>
    internal void Bind(TGameObject gameObject) => shownBy[gameObject.InstanceId] = gameObject;

    protected abstract Vector2Int SizeOf(TId id);

    private TData Add(TId id)
    {
        var record = new TData { Id = id, InstanceId = persistence.NextIndex, Status = ItemStatus.InInventory };
        all.Add(record.InstanceId, record);
        inInventory.Add(record);
        Save(record);
        stores.SaveSoon();
        return record;
    }

    private static bool Is(TData record, TId id) => EqualityComparer<TId>.Default.Equals(record.Id, id);

    private bool IsInHand(TData record) =>
        shownBy.TryGetValue(record.InstanceId, out var thing) && thing.Object.IsActive && thing.Data == record;

    private string CreateFirstKeyOf(TId id) => $"{id}Is{Kind}CreateFirst";

    private bool TryPlace(int instanceId)
    {
        var index = inInventory.FindIndex(record => record.InstanceId == instanceId);
        if (index < 0)
            return false;
        var record = inInventory[index];
        inInventory.RemoveAt(index);
        record.Status = ItemStatus.Placed;
        placed.Add(instanceId, record);
        return true;
    }

    /// <summary>The player got a new thing.</summary>
    public sealed class CreateSubject : Subject<CreateSubject.Event>
    {
        public readonly record struct Event(TId Id, int InstanceId, bool IsFirstCreate);
    }

    /// <summary>A thing was put down: one out of the inventory, or one that stood elsewhere.</summary>
    public sealed class PlaceSubject : Subject<PlaceSubject.Event>
    {
        public readonly record struct Event(TGameObject GameObject, bool FromInventory);
    }

    /// <summary>A placed thing went back into the inventory.</summary>
    public sealed class ReturnToInventorySubject : Subject<TGameObject>;

    /// <summary>A thing was thrown away.</summary>
    public sealed class DeleteSubject : Subject<TGameObject>;
}
