using Engine;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>Copies the saved game into a folder beside it, before something replaces the game.</summary>
public sealed class SaveBackup(Preferences preferences, Clocks clocks)
{
    /// <summary>Older copies for the same reason are deleted.</summary>
    private const int MostCopies = 3;

    /// <summary>The folder is named after the reason and the time. False if the copy cannot be made.</summary>
    public bool Keep(string reason) =>
        SafeFile.Try(() => Copy(reason), fault => Logger.Error($"The saved game cannot be copied: {fault}", nameof(SaveBackup)));

    private void Copy(string reason)
    {
        var copy = Directory.CreateDirectory(Path.Combine(preferences.Folder, $"{reason}-{clocks.Now:yyyyMMdd-HHmmss}"));
        foreach (var file in Directory.EnumerateFiles(preferences.Folder, "*.json*"))
            File.Copy(file, Path.Combine(copy.FullName, Path.GetFileName(file)), overwrite: true);
        DeleteOld(reason, copy.FullName);
    }

    /// <summary>A copy that cannot be deleted does no harm.</summary>
    private void DeleteOld(string reason, string newest)
    {
        // If the clock was set back, the new copy would be the first in this order.
        var earlier = Directory.GetDirectories(preferences.Folder, $"{reason}-*").Where(other => other != newest);
        foreach (var old in earlier.Order(StringComparer.Ordinal).SkipLast(MostCopies - 1))
        {
            SafeFile.Try(
                () => Directory.Delete(old, recursive: true),
                fault => Logger.Warning($"An old copy of the saved game stays: {fault}", nameof(SaveBackup)));
        }
    }
}
