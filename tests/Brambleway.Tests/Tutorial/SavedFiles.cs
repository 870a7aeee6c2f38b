using System.Text;

namespace Brambleway.Tests;

/// <summary>A copy of a data folder.</summary>
public sealed class SavedFiles(SortedDictionary<string, byte[]> files)
{
    /// <summary>Equal for saves that differ only in what the clock changes.</summary>
    public string Progress => string.Join('\n', files.Select(file => $"@@{file.Key} {Encoding.UTF8.GetString(file.Value)}"));

    public static SavedFiles Of(string folder) => new(new(
        Directory.GetFiles(folder).ToDictionary(path => Path.GetFileName(path), File.ReadAllBytes), StringComparer.Ordinal));

    public void Restore(string folder)
    {
        Directory.Delete(folder, recursive: true);
        Directory.CreateDirectory(folder);
        foreach (var (name, bytes) in files)
            File.WriteAllBytes(Path.Combine(folder, name), bytes);
    }
}
