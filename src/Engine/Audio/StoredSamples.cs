using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// The interleaved samples of a clip. They lie in a file, of which only what is played is in memory: each tune alone takes 18 MB.
/// </summary>
internal sealed class StoredSamples
{
    private static readonly Lazy<TemporaryFile> File = new(static () => new(), LazyThreadSafetyMode.PublicationOnly);

    private readonly long start;

    /// <summary>Set if the file can't be written.</summary>
    private readonly short[]? unwritten;

    public StoredSamples(ReadOnlySpan<short> samples)
    {
        Count = samples.Length;
        try
        {
            start = File.Value.Add(MemoryMarshal.AsBytes(samples));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            unwritten = samples.ToArray();
        }
    }

    public int Count { get; }

    /// <summary>Fills as much of the span as there are samples from the first one on.</summary>
    public void Read(int first, Span<short> into)
    {
        into = into[..Math.Min(into.Length, Count - first)];
        if (unwritten == null)
            File.Value.Read(start + sizeof(short) * first, MemoryMarshal.AsBytes(into));
        else
            unwritten.AsSpan(first, into.Length).CopyTo(into);
    }
}
