
namespace Brambleway;

/// <content>Reads the records when a game is loaded, and exchanges them with the cloud save.</content>
public abstract partial class ItemModel<TId, TData, TGameObject>
{
    /// <summary>
    /// The instance id of the last deleted thing, stored with the money for it. If the game is killed before the record's file is
    /// written, the next start deletes the thing from there. Ids are never given out twice, so it can stay.
    /// </summary>
    private string LastDeletedKey => $"{Kind}LastDeleted";

    /// <summary>Clears the stored records, for a new game. What is in memory stays until <see cref="Initialize"/>.</summary>
    public void Reset()
    {
        preferences.Remove(LastDeletedKey);
        persistence.Reset();
    }

    /// <summary>Reads all records from the store, and leaves out those that it cannot read.</summary>
    public void Initialize()
    {
        all.Clear();
        placed.Clear();
        deleted.Clear();
        inInventory.Clear();
        persistence.CheckCounter();
        FinishDeletion();
        for (var i = 0; i < persistence.Length; i++)
        {
            if (persistence.TryRead(i) is { } record)
                Sort(record);
            else
                Logger.Error($"{Kind} initialize temp null", Kind);
        }
    }

    /// <summary>The texts of all records by their index; null where one is missing.</summary>
    public virtual string?[] SaveToCloud() => persistence.Export(persistence.TryRead);

    /// <summary>Replaces what is stored, or nothing if one of the texts is damaged. <see cref="Initialize"/> then reads it.</summary>
    public virtual void LoadFromCloud(int nextIndex, IReadOnlyList<string?> texts)
    {
        preferences.Remove(LastDeletedKey);
        persistence.Replace(nextIndex, texts);
    }

    private void FinishDeletion()
    {
        if (persistence.TryRead(preferences.Get(LastDeletedKey, -1)) is not { Status: not ItemStatus.Deleted } record)
            return;
        record.Status = ItemStatus.Deleted;
        Save(record);
    }

    private void Sort(TData record)
    {
        if (!Enum.IsDefined(record.Status))
            return;
        if (!Enum.IsDefined(record.Id))
            Logger.Error($"There is no {Kind} {record.Id}: it is left in the store", Kind);
        else if (record.InstanceId < 0 || record.InstanceId >= persistence.Length)
            Logger.Error($"{Kind} {record.InstanceId} is left out: a new thing would get the same instance id", Kind);
        else if (!all.TryAdd(record.InstanceId, record))
            Logger.Error($"{Kind} initialize all alreay has instance id key", Kind);
        else if (record.Status == ItemStatus.InInventory)
            inInventory.Add(record);
        else
            (record.Status == ItemStatus.Placed ? placed : deleted).Add(record.InstanceId, record);
    }
}
