namespace Vesk.Persistence;

public static class WholeFile
{
    /// <summary>Writes beside the file and swaps it in, so that it is either the old or the new one. Throws if it cannot.</summary>
    public static void Write(string path, byte[] content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using (var stream = File.Create(path + ".new"))
        {
            stream.Write(content);
            stream.Flush(flushToDisk: true);
        }
        File.Move(path + ".new", path, overwrite: true);
    }
}
