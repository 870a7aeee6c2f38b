using Microsoft.Win32.SafeHandles;

namespace Engine;

/// <summary>A file that only this game can see, and that is gone when it ends. Workers write and read it at the same time.</summary>
internal sealed class PictureFile : IDisposable
{
    private readonly SafeFileHandle handle;
    private long length;

    public PictureFile(string folder)
    {
        var path = Path.Combine(folder, $"pictures.{Guid.NewGuid():N}.tmp");
        handle = File.OpenHandle(path, FileMode.CreateNew, FileAccess.ReadWrite, FileShare.Delete, FileOptions.DeleteOnClose);

        // Elsewhere than on Windows, it would outlive a crash.
        File.Delete(path);
    }

    public long Length => Interlocked.Read(ref length);

    /// <summary>Returns its place in the file.</summary>
    public long Add(ReadOnlySpan<byte> bytes)
    {
        var place = Interlocked.Add(ref length, bytes.Length) - bytes.Length;
        RandomAccess.Write(handle, bytes, place);
        return place;
    }

    public void Read(long place, Span<byte> bytes)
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

    public void Dispose() => handle.Dispose();
}
