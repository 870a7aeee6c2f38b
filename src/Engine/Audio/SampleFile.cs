using System.IO.MemoryMappedFiles;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// A temporary file with the samples of all rendered sounds, mapped into memory. The system reads in only what is played: each
/// tune alone takes 15 MB.
/// </summary>
internal static unsafe class SampleFile
{
    private static readonly Lock Guard = new();
    private static FileStream? file;

    /// <summary>Returns where the samples stand as long as the process lives.</summary>
    public static nint Add(ReadOnlySpan<short> samples)
    {
        try
        {
            lock (Guard)
                return Map(MemoryMarshal.AsBytes(samples));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            var copy = (nint)NativeMemory.Alloc((nuint)samples.Length, sizeof(short));
            samples.CopyTo(new Span<short>((void*)copy, samples.Length));
            return copy;
        }
    }

    private static nint Map(ReadOnlySpan<byte> samples)
    {
        file ??= Create();
        var start = file.Length;
        file.Position = start;
        file.Write(samples);
        file.Flush();
        using var mapped = MemoryMappedFile.CreateFromFile(
            file, mapName: null, capacity: 0, MemoryMappedFileAccess.Read, HandleInheritability.None, leaveOpen: true);
        var view = mapped.CreateViewAccessor(start, samples.Length, MemoryMappedFileAccess.Read);

        // The pointer is never released, and keeps the view.
        byte* first = null;
        view.SafeMemoryMappedViewHandle.AcquirePointer(ref first);
        return (nint)first + (nint)view.PointerOffset;
    }

    /// <summary>The file vanishes with the process, however that ends.</summary>
    private static FileStream Create()
    {
        var path = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName());
        var created = new FileStream(path, FileMode.CreateNew, FileAccess.ReadWrite, FileShare.None, 1, FileOptions.DeleteOnClose);
        if (!OperatingSystem.IsWindows())
            File.Delete(path);
        return created;
    }
}
