using Engine;

namespace Brambleway.Tests;

public sealed class AudioMixerTests
{
    private const float Half = .5f;

    private readonly AudioMixer mixer = new();
    private readonly AudioChannel channel;
    private readonly AudioClip hum = new("hum", () => [.. Enumerable.Repeat((short)(short.MaxValue * Half), 9600)]);

    public AudioMixerTests()
    {
        channel = mixer.OpenChannel();
        channel.Clip = hum;
        _ = hum.Length;
    }

    [Fact]
    public void A_loop_sounds_on_until_it_is_muted_or_stopped()
    {
        channel.IsLooping = true;
        channel.Play();
        Assert.Equal(Half, Loudest(seconds: 1), .01f);

        channel.IsMuted = true;
        Loudest(seconds: .1f);
        Assert.Equal(0, Loudest(seconds: .1f), .001f);
        channel.IsMuted = false;
        Loudest(seconds: .1f);
        Assert.Equal(Half, Loudest(seconds: .1f), .01f);

        channel.Stop();
        Assert.False(channel.IsPlaying);
        Loudest(seconds: .1f);
        Assert.Equal(0, Loudest(seconds: .1f));
    }

    [Fact]
    public void A_sound_waits_for_its_delay_and_ends()
    {
        channel.PlayOnce(hum, delay: .25f, volume: .5f);

        float[] heard = [.. Enumerable.Range(0, 5).Select(_ => Loudest(seconds: .1f))];

        Assert.Equal([0, 0, Half / 2, Half / 2, 0], heard.Select(loudness => MathF.Round(loudness, 2)));
        Assert.False(channel.IsPlaying);
    }

    [Fact]
    public void Many_sounds_at_once_stay_within_the_range()
    {
        for (var i = 0; i < 100; i++)
            channel.PlayOnce(hum);
        Assert.InRange(Loudest(seconds: .1f), .9f, 1);
    }

    private float Loudest(float seconds)
    {
        var samples = new float[2 * (int)(seconds * AudioClip.SamplesPerSecond)];
        mixer.Read(samples);
        return samples.Max(Math.Abs);
    }
}
