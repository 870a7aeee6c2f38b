namespace Brambleway;

/// <summary>Delivers tuning values that replace the built-in ones.</summary>
public interface IRemoteValues
{
    enum Origin
    {
        Default,
        Cached,
        Remote,
    }

    void Fetch(string environmentId, Action<Response> completed);

    sealed record Response(Origin Origin, IReadOnlyDictionary<string, int> Numbers);
}
