namespace Brambleway;

/// <summary>Remote values by key, for switches and the pacing of interstitials.</summary>
public interface IRemoteSettings
{
    R3.Observable<R3.Unit> Updates { get; }

    bool Has(string key);

    T Read<T>(string key, T fallback)
        where T : IParsable<T>;
}
