using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// The interleaved samples of a clip. They lie in a file, of which only what is played is in memory: each tune alone takes 18 MB.
/// </summary>
internal sealed class StoredSamples
{
    /// <summary>The rest of a sound is an echo that nobody notices when it is below this share of the loudest sample, -40 dB.</summary>
    private const float Faint = .01f;

    private static readonly Lazy<TemporaryFile> File = new(static () => new(), LazyThreadSafetyMode.PublicationOnly);

    private readonly long start;

    /// <summary>Set if the file can't be written.</summary>
    private readonly short[]? unwritten;

    public StoredSamples(ReadOnlySpan<short> samples)
    {
        Count = samples.Length;
        HeardCount = CountHeard(samples);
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

    /// <summary>Without the faint end.</summary>
    public int HeardCount { get; }

    /// <summary>Fills as much of the span as there are samples from the first one on.</summary>
    public void Read(int first, Span<short> into)
    {
        into = into[..Math.Min(into.Length, Count - first)];
        if (unwritten == null)
            File.Value.Read(start + sizeof(short) * first, MemoryMarshal.AsBytes(into));
        else
            unwritten.AsSpan(first, into.Length).CopyTo(into);
    }

    private static int CountHeard(ReadOnlySpan<short> samples)
    {
        var loudest = 0;
        foreach (var sample in samples)
            loudest = Math.Max(loudest, Math.Abs((int)sample));
        var count = samples.Length;
        while (count > 0 && Math.Abs((int)samples[count - 1]) <= loudest * Faint)
            count--;
        return count;
    }
}
