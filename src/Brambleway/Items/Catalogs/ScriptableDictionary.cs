namespace Brambleway;

/// <summary>A read-only table with one row for each id.</summary>
public abstract class ScriptableDictionary<TId, TValue>(IEnumerable<TValue> rows, Func<TValue, TId> idOf)
    where TId : struct, Enum
    where TValue : struct
{
    private readonly OrderedDictionary<TId, TValue> values = new(rows.Select(row => KeyValuePair.Create(idOf(row), row)));

    /// <summary>Returns an empty entry for an id without a row.</summary>
    public TValue Get(TId id) => values.GetValueOrDefault(id);

    /// <summary>All ids, in the order of the table.</summary>
    public List<TId> KeysToList() => [.. values.Keys];

    public List<TId> KeysToList(Func<TValue, bool> isListed) =>
        [.. values.Where(row => isListed(row.Value)).Select(row => row.Key)];

    /// <summary>For tuning a table; an id without a row is ignored.</summary>
    public void Rewrite(TId id, Func<TValue, TValue> change)
    {
        if (values.TryGetValue(id, out var row))
            values[id] = change(row);
    }
}
