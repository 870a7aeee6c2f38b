using Engine;

namespace Brambleway;

public sealed partial class Pet
{
    [Inject] private readonly ItemStores stores = null!;

    /// <summary>Stores a changed record. It is written by the end of the frame, together with what the pet gave.</summary>
    public void Save(Data record)
    {
        persistence[record.InstanceId] = record;
        stores.SaveSoon();
    }

    /// <summary>The same for a change that neither costs nor gives anything, such as a name: it takes one write instead of two.</summary>
    private void SaveAlone(Data record)
    {
        persistence[record.InstanceId] = record;
        stores.SavePetsSoon();
    }

    /// <summary>Reads all records from the store, and leaves out those that it cannot read.</summary>
    public void Initialize()
    {
        persistence.CheckCounter();
        all.Clear();
        all.AddRange(Enumerable.Range(0, persistence.Length).Select(Read).OfType<Data>());
        invited.Clear();
        invited.AddRange(all.Where(record => record.Status != Status.Disinvited));
    }

    /// <summary>Clears the stored records, for a new game. What is in memory stays until <see cref="Initialize"/>.</summary>
    public void Reset() => persistence.Reset();

    /// <summary>The texts of all records by their index; null where one is missing.</summary>
    public string?[] SaveToCloud() => persistence.Export(Read);

    /// <summary>Replaces what is stored, or nothing if one of the texts is damaged. <see cref="Initialize"/> then reads it.</summary>
    public void LoadFromCloud(int nextIndex, IReadOnlyList<string?> texts) => persistence.Replace(nextIndex, texts);

    private Data? Read(int index)
    {
        if (persistence.TryRead(index) is { } record && record.InstanceId == index && Enum.IsDefined(record.Breed))
            return record;
        Logger.Error($"Pet record {index} is missing or invalid", nameof(Pet));
        return null;
    }
}
