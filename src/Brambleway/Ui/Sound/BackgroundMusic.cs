using Engine;

namespace Brambleway;

/// <summary>Plays the chosen tune everywhere. It rests after a few rounds: one that never pauses wears out.</summary>
public sealed class BackgroundMusic
{
    private const int RoundsBeforeRest = 2;
    private const float RestSeconds = 30;

    /// <summary>Well below the effects.</summary>
    private const float Volume = .68f;

    private readonly Tweens tweens;
    private readonly AudioChannel channel;

    public BackgroundMusic(IAudioDevice audio, Tweens tweens)
    {
        this.tweens = tweens;
        channel = audio.OpenChannel();
        channel.IsLooping = true;
        channel.Rounds = RoundsBeforeRest;
        channel.RestSeconds = RestSeconds;
        channel.Volume = Volume;
        channel.Clip = SoundLibrary.PlayList[0].Clip;
    }

    public AudioClip Tune => channel.Clip!;

    public bool IsMuted
    {
        set => channel.IsMuted = value;
    }

    /// <summary>A save from elsewhere may name a track that this version does not have: the music then stays.</summary>
    public void Choose(int track)
    {
        if (track >= 0 && track < SoundLibrary.PlayList.Length)
            channel.Clip = SoundLibrary.PlayList[track].Clip;
    }

    public void Play() => channel.Play();

    public Tween FadeOut(float seconds) => Fade(0, seconds);

    public Tween FadeIn(float seconds) => Fade(Volume, seconds);

    private Tween Fade(float to, float seconds) =>
        tweens.Add(channel, "Volume", seconds, () => channel.Volume, to, volume => channel.Volume = volume, float.Lerp).InRealTime();
}
