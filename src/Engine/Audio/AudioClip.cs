namespace Engine;

/// <summary>A stereo sound. A worker renders its interleaved samples on first use; they are 16-bit to keep music small.</summary>
public sealed class AudioClip(string name, Func<short[]> make)
{
    public const int SamplesPerSecond = 48_000;

    private readonly Lazy<short[]> samples = new(make);
    private bool isAsked;

    public string Name => name;

    /// <summary>Whether the samples can be read without waiting.</summary>
    public bool IsReady => samples.IsValueCreated;

    public short[] Samples => samples.Value;

    /// <summary>Samples of one channel.</summary>
    public int Length => Samples.Length / 2;

    /// <summary>Renders the samples on a worker ahead of playback.</summary>
    public void Prepare()
    {
        if (!IsReady && !Interlocked.Exchange(ref isAsked, true))
            Task.Run(() => samples.Value);
    }
}
