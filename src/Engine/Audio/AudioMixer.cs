namespace Engine;

/// <summary>Mixes all channels. The game calls the channels on the main thread; the audio device reads on another.</summary>
public sealed class AudioMixer : IAudioDevice
{
    private readonly Lock gate = new();
    private readonly List<AudioChannel> channels = [];
    private readonly Limiter limiter = new();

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
        limiter.Run(samples);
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
