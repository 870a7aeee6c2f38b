using System.Runtime.InteropServices;
using Microsoft.Win32.SafeHandles;

namespace Engine;

/// <summary>
/// A temporary file with the samples of all rendered sounds, of which only those that are played are in memory: each tune alone takes
/// 18 MB.
/// </summary>
internal static class SampleFile
{
    private static readonly Lock Guard = new();
    private static SafeFileHandle? file;
    private static long length;

    /// <summary>Returns where the samples begin.</summary>
    public static long Add(ReadOnlySpan<short> samples)
    {
        var bytes = MemoryMarshal.AsBytes(samples);
        lock (Guard)
        {
            file ??= Create();
            var start = length;
            RandomAccess.Write(file, bytes, start);
            length += bytes.Length;
            return start;
        }
    }

    /// <summary>Reads samples from there on.</summary>
    public static void Read(long start, Span<short> samples)
    {
        var bytes = MemoryMarshal.AsBytes(samples);
        while (bytes.Length > 0 && RandomAccess.Read(file!, bytes, start) is > 0 and var count)
        {
            bytes = bytes[count..];
            start += count;
        }
    }

    /// <summary>The file vanishes with the process, however that ends.</summary>
    private static SafeFileHandle Create()
    {
        var path = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName());
        var created = File.OpenHandle(path, FileMode.CreateNew, FileAccess.ReadWrite, FileShare.None, FileOptions.DeleteOnClose);
        if (!OperatingSystem.IsWindows())
            File.Delete(path);
        return created;
    }
}
