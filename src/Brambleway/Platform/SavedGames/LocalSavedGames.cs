using Engine;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>Keeps saved games in a folder, which may be a synced one or a stick. The later commit wins.</summary>
public sealed class LocalSavedGames(Clocks clocks, [Inject("DataFolder")] string dataFolder) : StandIn(clocks), ISavedGames
{
    /// <summary>A larger file is not one of ours, and reads as empty.</summary>
    public const int MostBytes = 32 << 20;

    public string Folder { get; set; } = Path.Combine(dataFolder, "cloud");

    public bool IsReachable { get; set; } = true;

    public void Open(string name, Action<SavedGame?> opened) => Answer(works => opened(works && IsReachable ? new(name) : null));

    public void Read(SavedGame game, Action<byte[]?> read) => Answer(works =>
    {
        var file = new FileInfo(Path.Combine(Folder, game.Name));
        byte[] data = [];
        var isRead = works && Try(() =>
        {
            if (file is { Exists: true, Length: > 0 and <= MostBytes })
                data = File.ReadAllBytes(file.FullName);
        });
        read(isRead ? data : null);
    });

    /// <summary>Writes inside the call, so that a read that follows finds the new content.</summary>
    public void Commit(SavedGame game, byte[] data, TimeSpan playedTime, string description, Action<bool> written)
    {
        var path = Path.Combine(Folder, game.Name);
        var isWritten = Mode != StandInMode.Fails && IsReachable && Try(() => SafeFile.Replace(path, data));
        if (isWritten)
            Try(() => SafeFile.Replace(path + ".txt", System.Text.Encoding.UTF8.GetBytes($"{description}\nPlayed: {playedTime}\n")));
        Answer(_ => written(isWritten));
    }

    private static bool Try(Action access) => SafeFile.Try(access, reason => Logger.Warning(reason, nameof(LocalSavedGames)));
}
