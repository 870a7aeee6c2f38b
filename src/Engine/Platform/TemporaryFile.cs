using Microsoft.Win32.SafeHandles;

namespace Engine;

/// <summary>
/// Takes what can be made anew, but would fill the memory. Only this game can see the file, and it is gone when the game ends. Workers write
/// and read it at the same time.
/// </summary>
public sealed class TemporaryFile : IDisposable
{
    /// <summary>The player's saves need some, too.</summary>
    private const long LeastFreeSpace = 512 << 20;

    private readonly SafeFileHandle handle;
    private long length;

    internal TemporaryFile()
    {
        if (IsAlmostFull())
            throw new IOException($"There is not enough space in {Folder}.");
        var path = Path.Combine(Folder, $"{Guid.NewGuid():N}.tmp");
        handle = File.OpenHandle(path, FileMode.CreateNew, FileAccess.ReadWrite, FileShare.Delete, FileOptions.DeleteOnClose);

        // Elsewhere than on Windows, it would outlive a crash.
        File.Delete(path);
    }

    /// <summary>Where these files lie. The system's own folder for them may be in memory.</summary>
    public static string Folder { get; set; } = Path.GetTempPath();

    internal long Length => Interlocked.Read(ref length);

    /// <summary>Returns its place in the file.</summary>
    internal long Add(ReadOnlySpan<byte> bytes)
    {
        var place = Interlocked.Add(ref length, bytes.Length) - bytes.Length;
        RandomAccess.Write(handle, bytes, place);
        return place;
    }

    internal void Read(long place, Span<byte> bytes)
    {
        while (bytes.Length > 0)
        {
            var count = RandomAccess.Read(handle, bytes, place);
            if (count == 0)
                throw new EndOfStreamException();
            bytes = bytes[count..];
            place += count;
        }
    }

    /// <summary>Gives its space back. What was in it can't be read any more.</summary>
    internal void Empty() => RandomAccess.SetLength(handle, 0);

    public void Dispose() => handle.Dispose();

    /// <summary>Windows tells it only of its own disks.</summary>
    private static bool IsAlmostFull()
    {
        try
        {
            return new DriveInfo(Folder).AvailableFreeSpace < LeastFreeSpace;
        }
        catch (ArgumentException)
        {
            return false;
        }
    }
}
