namespace Engine;

/// <summary>A stereo sound. A worker renders its interleaved 16-bit samples on first use, in memory that it may use for others afterwards.</summary>
public sealed class AudioClip(string name, Func<ReadOnlySpan<short>> render)
{
    public const int SamplesPerSecond = 48_000;

    /// <summary>Longer clips are music.</summary>
    private const int LongestEffect = 30 * 2 * SamplesPerSecond;

    private readonly Lazy<StoredSamples> samples = new(() =>
    {
        var stored = new StoredSamples(render());

        // A tune leaves 80 MB of garbage. The game allocates so little that it would stay for the rest of the session.
        if (stored.Count > LongestEffect)
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
        return stored;
    });

    private bool isAsked;

    public string Name => name;

    /// <summary>Whether the samples can be read without waiting.</summary>
    public bool IsReady => samples.IsValueCreated;

    /// <summary>Samples of one channel.</summary>
    public int Length => samples.Value.Count / 2;

    /// <summary>Samples of one channel until the sound has faded out.</summary>
    public int HeardLength => samples.Value.HeardCount / 2;

    /// <summary>So many of the last samples are heard over the start of a loop's next round.</summary>
    public int Ring { get; init; }

    /// <summary>Renders the samples on a worker ahead of playback.</summary>
    public void Prepare()
    {
        if (!IsReady && !Interlocked.Exchange(ref isAsked, true))
            Task.Run(() => samples.Value);
    }

    /// <summary>Reads interleaved samples from that one of a channel on.</summary>
    internal void Read(int first, Span<short> into) => samples.Value.Read(2 * first, into);
}
