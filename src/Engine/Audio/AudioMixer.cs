namespace Engine;

/// <summary>Mixes all channels. The game calls the channels on the main thread; the audio device reads on another.</summary>
public sealed class AudioMixer : IAudioDevice
{
    private readonly Lock gate = new();
    private readonly List<AudioChannel> channels = [];
    private readonly Limiter limiter = new();
    private float heardVolume = 1;

    /// <summary>Raised when a clip becomes audible: after its delay, and not on a muted channel.</summary>
    public event Action<AudioClip>? Started;

    public float Volume { get; set; } = 1;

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
        ApplyVolume(samples);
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

    /// <summary>A change is spread over the samples, so that it doesn't click.</summary>
    private void ApplyVolume(Span<float> samples)
    {
        var (from, to) = (heardVolume, Volume);
        heardVolume = to;
        if (from == 1 && to == 1)
            return;
        for (var i = 0; i < samples.Length; i++)
            samples[i] *= float.Lerp(from, to, (float)i / samples.Length);
    }
}
