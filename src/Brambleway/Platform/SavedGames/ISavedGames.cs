namespace Brambleway;

/// <summary>An opened saved game, which can be read and committed onto.</summary>
public sealed record SavedGame(string Name);

/// <summary>The service that keeps saved games. It answers later, with null or false for a failure.</summary>
public interface ISavedGames
{
    bool IsReachable { get; }

    /// <summary>A game that was never saved opens empty.</summary>
    void Open(string name, Action<SavedGame?> opened);

    void Read(SavedGame game, Action<byte[]?> read);

    void Commit(SavedGame game, byte[] data, TimeSpan playedTime, string description, Action<bool> written);
}
