using System.Text;

namespace Brambleway.Tests;

/// <summary>A copy of a data folder.</summary>
public sealed class SavedFiles(SortedDictionary<string, byte[]> files)
{
    /// <summary>Parts of keys: clocks, counters, flags for reports, and what is drawn at random.</summary>
    private static readonly string[] Incidental =
    [
        "Stamp", "totalPlayTime", "launchCounter", "NextIndex", "TutorialManagerTutorial", "CreateFirst", "DecorPoints",
        "SlotRewardSaves", "SpawnerPos", "TileData", "Hunger", "IsGen", "vesk_current_bgm",
    ];

    /// <summary>Equal for saves that differ in nothing that a tutorial depends on.</summary>
    public string Progress => field ??= string.Join('\n', files
        .Where(file => file.Key.EndsWith(".json", StringComparison.Ordinal))
        .SelectMany(file => Encoding.UTF8.GetString(file.Value).Split('\n'))
        .Where(line => !Incidental.Any(line.Contains))
        .Select(line => line.TrimEnd(','))
        .Order(StringComparer.Ordinal));

    /// <summary>Without the game's temporary files, which come and go while it runs.</summary>
    public static SavedFiles Of(string folder) => new(new(
        Directory.GetFiles(folder)
            .Where(path => Path.GetExtension(path) != ".tmp")
            .ToDictionary(path => Path.GetFileName(path), File.ReadAllBytes),
        StringComparer.Ordinal));

    public void Restore(string folder)
    {
        Directory.Delete(folder, recursive: true);
        Directory.CreateDirectory(folder);
        foreach (var (name, bytes) in files)
            File.WriteAllBytes(Path.Combine(folder, name), bytes);
    }
}
