namespace Engine;

/// <summary>The interleaved samples of a clip, in the file for them; in memory only if that can't be written.</summary>
internal sealed class StoredSamples
{
    private readonly long start;
    private readonly short[]? unwritten;

    public StoredSamples(ReadOnlySpan<short> samples)
    {
        Count = samples.Length;
        try
        {
            start = SampleFile.Add(samples);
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
            SampleFile.Read(start + sizeof(short) * first, into);
        else
            unwritten.AsSpan(first, into.Length).CopyTo(into);
    }
}
