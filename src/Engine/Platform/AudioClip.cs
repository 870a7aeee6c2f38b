namespace Engine;

/// <summary>A sound of two channels. Its samples are made by a worker when they are first needed.</summary>
public sealed class AudioClip(string name, Func<(float[] Left, float[] Right)> make)
{
    public const int SamplesPerSecond = 48_000;

    private readonly Lazy<(float[] Left, float[] Right)> samples = new(make);

    public string Name => name;

    /// <summary>Whether the samples can be read without waiting.</summary>
    public bool IsReady => samples.IsValueCreated;

    public float[] Left => samples.Value.Left;

    public float[] Right => samples.Value.Right;

    public int Length => Left.Length;

    public void Prepare()
    {
        if (!IsReady)
            Task.Run(() => samples.Value);
    }
}
