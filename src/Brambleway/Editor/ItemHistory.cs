using Vesk.Serializable;

namespace Brambleway;

/// <summary>Notices where pieces of one kind have been put, and returns them to where they were.</summary>
public sealed class ItemHistory<TId, TData, TObject>(
    ItemModel<TId, TData, TObject> model, GameObjectList<TId, TData, TObject> placed, Func<TId, TObject?> spawn) : IItemHistory
    where TId : struct, Enum
    where TData : ItemData<TId>, new()
    where TObject : ItemGameObject<TId, TData, TObject>
{
    /// <summary>Null for a piece in the inventory.</summary>
    private readonly Dictionary<int, Spot?> spots = [];

    public EditStep? TakeChanges()
    {
        List<(TData Record, Spot? Before)> changes = [];
        foreach (var record in model.All.Values)
        {
            Spot? now = record.Status == ItemStatus.Placed ? new(record.WorldCellIndex, record.IsFlipped) : null;
            if (spots.TryGetValue(record.InstanceId, out var before) && before != now)
                changes.Add((record, before));
            spots[record.InstanceId] = now;
        }
        return changes.Count == 0
            ? null
            : new(
                () => MoveBack(changes),
                () => changes.Exists(static change => change.Record.Status != ItemStatus.Deleted),
                [.. changes.Select(static change => change.Before?.Cell ?? change.Record.WorldCellIndex)]);
    }

    /// <summary>Only what had been taken out of the inventory is put away: animals forget what they want when their seat is.</summary>
    private Editable[] MoveBack(List<(TData Record, Spot? Before)> changes)
    {
        List<Editable> returned = [];
        foreach (var (record, before) in changes)
        {
            if (before == null)
                placed.Find(record)?.DropToOldBox();
        }
        foreach (var (record, before) in changes)
        {
            if (before is not { } spot || record.Status == ItemStatus.Deleted || (placed.Find(record) ?? spawn(record.Id)) is not { } thing)
                continue;
            thing.ShowAt(record, spot.Cell, spot.IsFlipped);
            returned.Add(thing);
        }
        return [.. returned];
    }

    private readonly record struct Spot(Vector2Int Cell, bool IsFlipped);
}
