namespace Engine;

/// <summary>
/// A sound of two channels; its samples, left and right in turn, are made by a worker when they are first needed. Sixteen
/// bits are enough for the ear, and music is long.
/// </summary>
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

    /// <summary>Lets a worker make the samples, so that nobody has to wait for them.</summary>
    public void Prepare()
    {
        if (!IsReady && !Interlocked.Exchange(ref isAsked, true))
            Task.Run(() => samples.Value);
    }
}
