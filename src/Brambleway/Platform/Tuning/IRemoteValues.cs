namespace Brambleway;

/// <summary>Delivers tuning values that replace the built-in ones.</summary>
public interface IRemoteValues
{
    /// <summary>Calls back with what differs from the built-in values, or with null after a failure.</summary>
    void Fetch(string environmentId, Action<IReadOnlyDictionary<TuningKey, int>?> completed);
}
