using Vesk.Test;

namespace Desktop;

/// <summary>The folder of the player's data, locked against a second copy of the game until it is disposed.</summary>
public sealed class DataFolder(string path, FileStream? lockFile) : IDisposable
{
    public string Path { get; } = path;

    /// <summary>Whether it is a copy, because the player's folder cannot be written to.</summary>
    public bool IsTemporary => lockFile == null;

    /// <summary>
    /// Null if another copy of the game has the folder open. If it cannot be written to, the game goes on in a temporary
    /// copy of it, or begins anew if it cannot even be read.
    /// </summary>
    public static DataFolder? Open(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
            File.Create(Join(folder, $".writable-{Environment.ProcessId}"), 1, FileOptions.DeleteOnClose).Dispose();
            return Lock(folder) is { } lockFile ? new(folder, lockFile) : null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Logger.Error($"Nothing will be saved: {exception.Message}", nameof(DataFolder));
            return new(Copy(folder), null);
        }
    }

    public void Dispose() => lockFile?.Dispose();

    private static string Join(string folder, string name) => System.IO.Path.Combine(folder, name);

    /// <summary>The system releases the lock when the process ends, also after a crash.</summary>
    private static FileStream? Lock(string folder)
    {
        try
        {
            return File.Open(Join(folder, ".lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException)
        {
            return null;
        }
    }

    private static string Copy(string folder)
    {
        var copy = Directory.CreateTempSubdirectory("brambleway").FullName;
        try
        {
            if (Directory.Exists(folder))
            {
                foreach (var file in new DirectoryInfo(folder).EnumerateFiles())
                    file.CopyTo(Join(copy, file.Name));
            }
            return copy;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Logger.Error($"A new game begins: {exception.Message}", nameof(DataFolder));
            return Directory.CreateTempSubdirectory("brambleway").FullName;
        }
    }
}
