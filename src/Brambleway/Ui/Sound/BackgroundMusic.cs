using Engine;

namespace Brambleway;

/// <summary>Plays the chosen tune, and the kitchen's own. A tune rests after a few rounds: one that never pauses wears out.</summary>
public sealed class BackgroundMusic
{
    private const int ParkTrack = 0;
    private const int WinterTrack = 1;
    private const int KitchenTrack = 2;
    private const float KitchenFadeSeconds = 1;
    private const int RoundsBeforeRest = 2;
    private const float RestSeconds = 30;

    /// <summary>Well below the effects.</summary>
    private const float Volume = .68f;

    private readonly Tweens tweens;
    private readonly AudioChannel chosen;
    private readonly AudioChannel kitchen;

    public BackgroundMusic(IAudioDevice audio, Tweens tweens)
    {
        this.tweens = tweens;
        chosen = OpenChannel(audio, ParkTrack);
        kitchen = OpenChannel(audio, KitchenTrack);
    }

    /// <summary>The chosen tune, and then the kitchen's, unless the chosen one is heard there, too.</summary>
    public IReadOnlyList<AudioClip> Tunes => HasKitchenTune ? [chosen.Clip!, kitchen.Clip!] : [chosen.Clip!];

    public bool IsMuted
    {
        set => chosen.IsMuted = kitchen.IsMuted = value;
    }

    /// <summary>
    /// The game itself selects the park's tune at first, and the winter's when its event begins: that one stays until the player chooses
    /// another. Any other is the player's choice, and is heard in the kitchen, too.
    /// </summary>
    private bool HasKitchenTune =>
        chosen.Clip == SoundLibrary.PlayList[ParkTrack].Clip || chosen.Clip == SoundLibrary.PlayList[WinterTrack].Clip;

    /// <summary>A save from elsewhere may name a track that this version does not have: the music then stays.</summary>
    public void Choose(int track)
    {
        if (track >= 0 && track < SoundLibrary.PlayList.Length)
            chosen.Clip = SoundLibrary.PlayList[track].Clip;
    }

    public void Play() => chosen.Play();

    public Tween FadeOut(float seconds) => Fade(chosen, 0, seconds);

    public Tween FadeIn(float seconds) => Fade(chosen, Volume, seconds);

    public void FadeToKitchen()
    {
        if (!HasKitchenTune || !chosen.IsPlaying)
            return;
        if (!kitchen.IsPlaying)
            kitchen.Play(delay: KitchenFadeSeconds);
        Pause(chosen);
        Resume(kitchen);
    }

    /// <summary>Each tune goes on where it was paused, or a player with many orders would only hear their beginnings.</summary>
    public void FadeToPark()
    {
        Pause(kitchen);
        Resume(chosen);
    }

    private static AudioChannel OpenChannel(IAudioDevice audio, int track)
    {
        var channel = audio.OpenChannel();
        channel.IsLooping = true;
        channel.Rounds = RoundsBeforeRest;
        channel.RestSeconds = RestSeconds;
        channel.Volume = Volume;
        channel.Clip = SoundLibrary.PlayList[track].Clip;
        return channel;
    }

    private void Pause(AudioChannel tune) => Fade(tune, 0, KitchenFadeSeconds).OnEnd(() => tune.Pitch = 0);

    private void Resume(AudioChannel tune)
    {
        tune.Pitch = 1;
        Fade(tune, Volume, KitchenFadeSeconds);
    }

    private Tween Fade(AudioChannel tune, float to, float seconds) =>
        tweens.Add(tune, "Volume", seconds, () => tune.Volume, to, volume => tune.Volume = volume, float.Lerp).InRealTime();
}
