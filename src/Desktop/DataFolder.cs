using Vesk.Test;

namespace Desktop;

/// <summary>Where the player's data lies.</summary>
public static class DataFolder
{
    /// <summary>
    /// Returns the folder if it can be written to. Else the game goes on with a copy of it, or begins anew if it cannot even be
    /// read; that is lost with the machine's other temporary files.
    /// </summary>
    public static string Open(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
            using (File.Create(Path.Combine(folder, ".writable"), 1, FileOptions.DeleteOnClose))
                return folder;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Logger.Error($"Nothing will be saved: {exception.Message}", nameof(DataFolder));
            return Copy(folder);
        }
    }

    private static string Copy(string folder)
    {
        var copy = Directory.CreateTempSubdirectory("brambleway").FullName;
        try
        {
            if (Directory.Exists(folder))
            {
                foreach (var file in Directory.EnumerateFiles(folder))
                    File.Copy(file, Path.Combine(copy, Path.GetFileName(file)));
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
