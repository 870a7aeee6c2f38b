namespace Engine;

/// <summary>Mixes all channels. The game calls the channels on the main thread; the audio device reads on another.</summary>
public sealed class AudioMixer : IAudioDevice
{
    /// <summary>The soft limiter's threshold: louder sums are compressed towards 1 instead of clipping.</summary>
    private const float Knee = .7f;

    private readonly Lock gate = new();
    private readonly List<AudioChannel> channels = [];

    /// <summary>Raised when a clip becomes audible: after its delay, and not on a muted channel.</summary>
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

    /// <summary>Mixes the next interleaved stereo samples.</summary>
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

    /// <summary>Advances playback without producing output.</summary>
    public void Skip(int samples)
    {
        lock (gate)
        {
            foreach (var channel in channels)
                channel.Skip(samples);
        }
    }
}
