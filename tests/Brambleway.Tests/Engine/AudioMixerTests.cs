/*
 * Checks the mixer by reading its output directly and measuring how loud it is, without any sound
 * device. Each read moves the sound on by the time it covers, so the order and length of the reads
 * are the clock of every test. Levels are fractions of the full range, and the hum at a constant
 * .5 makes each change in volume easy to see.
 */
using Engine;

namespace Brambleway.Tests;

public sealed class AudioMixerTests
{
    private const float Half = .5f;

    private readonly AudioMixer mixer = new();
    private readonly AudioChannel channel;
    private readonly AudioClip hum = new("hum", () => Enumerable.Repeat((short)(short.MaxValue * Half), 9600).ToArray());

    public AudioMixerTests()
    {
        channel = mixer.OpenChannel();
        channel.Clip = hum;
        // The length is known only when the function has delivered its samples, so they are there
        // before the first read.
        _ = hum.Length;
    }

    [Fact]
    public void A_loop_sounds_on_until_it_is_muted_or_stopped()
    {
        channel.IsLooping = true;
        channel.Play();
        Assert.Equal(Half, Loudest(seconds: 1), .01f);

        channel.IsMuted = true;
        // Passes over the moment in which the sound fades. Only the tenth of a second after it
        // must be silent.
        Loudest(seconds: .1f);
        Assert.Equal(0, Loudest(seconds: .1f), .001f);
        channel.IsMuted = false;
        Loudest(seconds: .1f);
        Assert.Equal(Half, Loudest(seconds: .1f), .01f);

        channel.Stop();
        Assert.False(channel.IsPlaying);
        Loudest(seconds: .1f);
        Assert.Equal(0, Loudest(seconds: .1f), .001f);
    }

    [Fact]
    public void A_new_volume_is_reached_without_a_jump()
    {
        channel.IsLooping = true;
        channel.Play();
        Loudest(seconds: 1);
        mixer.Volume = .5f;
        // These are 1000 samples for each ear. The volume glides within them from the old level,
        // .5, to half of it, .25.
        var samples = new float[2000];

        mixer.Read(samples);

        Assert.Equal(Half, samples[0], .01f);
        Assert.Equal(Half / 2, samples[^1], .01f);
        Assert.Equal(Half / 2, Loudest(seconds: .1f), .01f);
    }

    [Fact]
    public void A_sound_waits_for_its_delay_and_ends()
    {
        channel.PlayOnce(hum, delay: .25f, volume: .5f);

        float[] heard = [.. Enumerable.Range(0, 5).Select(_ => Loudest(seconds: .1f))];

        // The hum lasts .1 seconds and so sounds from .25 to .35. It touches the third and the
        // fourth reading, and each of these reports its peak of .5 * .5.
        Assert.Equal([0, 0, Half / 2, Half / 2, 0], heard.Select(loudness => MathF.Round(loudness, 2)));
        Assert.False(channel.IsPlaying);
    }

    [Fact]
    public void Music_rings_over_its_next_round_rests_after_two_and_begins_again()
    {
        // A tenth of a second at a quarter of full level, then one of ring at an eighth.
        short[] samples = [.. Enumerable.Repeat((short)(short.MaxValue / 4), 9600), .. Enumerable.Repeat((short)(short.MaxValue / 8), 9600)];
        channel.Clip = new AudioClip("tune", () => samples) { Ring = 4800 };
        channel.IsLooping = true;
        channel.Rounds = 2;
        channel.RestSeconds = .2f;
        _ = channel.Clip.Length;

        channel.Play();
        float[] heard = [.. Enumerable.Range(0, 5).Select(_ => Loudest(seconds: .1f))];

        // A new round over the ring of the one before gives .25 + .125 = .375. The ring alone is
        // .125, and .25 again marks the new beginning after the rest.
        Assert.Equal([.25f, .375f, .375f, .125f, .25f], heard.Select(loudness => MathF.Round(loudness, 3)));
    }

    [Fact]
    public void A_loop_begins_without_a_click_and_a_one_shot_keeps_its_attack()
    {
        channel.IsLooping = true;
        channel.Play();
        Assert.True(SharpestStep() < .01f);

        channel.Stop();
        // Lets the stopped loop fade out first, so that the step measured next is the attack of
        // the hum alone.
        Loudest(seconds: .1f);
        channel.PlayOnce(hum);
        Assert.Equal(Half, SharpestStep(), .01f);
    }

    [Fact]
    public void Many_sounds_at_once_stay_within_the_range()
    {
        for (var i = 0; i < 100; i++)
            channel.PlayOnce(hum);
        // Simply added up, the hundred sounds would reach 50.
        Assert.InRange(Loudest(seconds: .1f), .9f, 1);
    }

    [Fact]
    public void A_peak_turns_the_volume_down_without_bending_the_wave()
    {
        // The whole-number division i / 2 gives both ears the same value. One tone peaks at about
        // .92, so two exceed the full range.
        var tone = new AudioClip("tone", () => Enumerable.Range(0, 96_000).Select(i => (short)(30_000 * Math.Sin(i / 2 * .05))).ToArray());
        _ = tone.Length;
        channel.PlayOnce(tone);
        channel.PlayOnce(tone);

        // Passes over the time in which the volume is still being turned down.
        Read(seconds: .5f);
        var heard = Read(seconds: .1f);

        var highest = heard.Max();
        Assert.InRange(highest, .9f, 1);
        // For a sine, the root mean square is the peak divided by the root of 2, about .707.
        // Cut-off peaks would flatten the wave and raise this ratio.
        Assert.Equal(1 / Math.Sqrt(2), Math.Sqrt(heard.Average(sample => sample * sample)) / highest, .01);
    }

    private float Loudest(float seconds) => Read(seconds).Max(Math.Abs);

    private float SharpestStep()
    {
        // The samples of both ears alternate, so every second one is taken to compare neighbours
        // in time on one side.
        float[] left = [.. Read(seconds: .05f).Where((_, i) => i % 2 == 0)];
        return left.Zip(left.Skip(1), (before, after) => Math.Abs(after - before)).Max();
    }

    private float[] Read(float seconds)
    {
        var samples = new float[2 * (int)(seconds * AudioClip.SamplesPerSecond)];
        mixer.Read(samples);
        return samples;
    }
}
