namespace Engine;

/// <summary>Adds up what sounds on all channels. The game calls those on its thread, the loudspeaker reads on another.</summary>
public sealed class AudioMixer : IAudioDevice
{
    /// <summary>Up to here the sum stays as it is; above, it bends towards 1 instead of breaking off.</summary>
    private const float Knee = .7f;

    private readonly Lock gate = new();
    private readonly List<AudioChannel> channels = [];

    /// <summary>A clip begins to be heard: after its delay, and not on a muted channel.</summary>
    public event Action<AudioClip>? Started;

    public AudioChannel OpenChannel()
    {
        lock (gate)
        {
            var channel = new AudioChannel(gate, clip => Started?.Invoke(clip));
            channels.Add(channel);
            return channel;
        }
    }

    /// <summary>The next samples, left and right in turn.</summary>
    public void Read(Span<float> samples)
    {
        samples.Clear();
        lock (gate)
        {
            foreach (var channel in channels)
                channel.Add(samples);
        }
        foreach (ref var sample in samples)
        {
            var beyond = Math.Abs(sample) - Knee;
            if (beyond > 0)
                sample = MathF.CopySign(Knee + (1 - Knee) * MathF.Tanh(beyond / (1 - Knee)), sample);
        }
    }

    /// <summary>Lets time pass unheard.</summary>
    public void Skip(int samples)
    {
        lock (gate)
        {
            foreach (var channel in channels)
                channel.Skip(samples);
        }
    }
}
