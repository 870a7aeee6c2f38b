using Engine;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>Plays effects by id, one looping effect, and the music. Stores the on/off settings.</summary>
public sealed class SoundPlayer
{
    private const string CurrentTrackKey = "vesk_current_bgm";
    private const string MuteEffectKey = "vesk_effect";

    /// <summary>Nothing vibrates here, but a save may come from a phone.</summary>
    private const string MuteHapticKey = "vesk_haptic";

    private const string MuteLoopEffectKey = "vesk_loop_effect";
    private const string MuteMusicKey = "vesk_bgm";
    private const string VolumeKey = "volume";

    private const float JingleVolume = .7f;

    /// <summary>Seconds of silence after which a rising effect restarts at its lowest step.</summary>
    private const float RiseResetSeconds = 1.5f;

    private readonly IAudioDevice audio;
    private readonly Random random;
    private readonly Clocks clocks;
    private readonly Tweens tweens;
    private readonly Preferences preferences;
    private readonly AudioChannel effects;
    private readonly BackgroundMusic music;
    private readonly AudioChannel jingles;
    private string? lastPlayRequestEffectId;
    private Effect? rising;
    private double roseAt;
    private int step;

    public SoundPlayer(
        IAudioDevice audio, Random random, Clocks clocks, Tweens tweens, Preferences preferences)
    {
        this.audio = audio;
        this.random = random;
        this.clocks = clocks;
        this.tweens = tweens;
        this.preferences = preferences;
        effects = audio.OpenChannel();
        LoopEffect = audio.OpenChannel();
        LoopEffect.IsLooping = true;
        jingles = audio.OpenChannel();
        music = new(audio, tweens);
        ApplySavedSetting();
    }

    /// <summary>While set, every request to play is dropped.</summary>
    public bool IsLock { get; set; }

    /// <summary>The channel of the looping effect; callers change its volume and pitch.</summary>
    public AudioChannel LoopEffect { get; }

    public IReadOnlyList<PlayListElement> BgmPlayList => SoundLibrary.PlayList;

    /// <summary>The number of the track. A new one is heard from the next <see cref="PlayBGM"/> on.</summary>
    public int CurrentBGM
    {
        get => preferences.Get(CurrentTrackKey, 0);
        set
        {
            if (value < 0 || value >= BgmPlayList.Count)
                return;
            preferences.Set(CurrentTrackKey, value);
            music.Choose(value);
        }
    }

    /// <summary>Mutes everything, for example during an ad, and leaves the stored switches alone.</summary>
    public bool IsSilenced
    {
        get;
        set
        {
            field = value;
            ApplyMutes();
        }
    }

    public bool MuteEffect
    {
        get => IsStored(MuteEffectKey);
        set => Store(MuteEffectKey, value);
    }

    public bool MuteLoopEffect
    {
        get => IsStored(MuteLoopEffectKey);
        set => Store(MuteLoopEffectKey, value);
    }

    public bool MuteBGM
    {
        get => IsStored(MuteMusicKey);
        set => Store(MuteMusicKey, value);
    }

    /// <summary>Of effects and music together, in percent. It belongs to the machine, so cloud saves don't carry it.</summary>
    public int Volume
    {
        get => Math.Clamp(preferences.Get(VolumeKey, 100), 0, 100);
        set
        {
            preferences.Set(VolumeKey, value);
            ApplyVolume();
        }
    }

    /// <summary>Renders the sounds on workers, so that their first play is not delayed.</summary>
    public void Prepare() => SoundLibrary.Prepare(music.Tune);

    /// <summary>Plays an effect over others, or optionally only if none is playing.</summary>
    public void PlayOneShotEffect(string? id, float delay = 0, bool ignorePlaying = true)
    {
        if (IsLock || (!ignorePlaying && effects.IsPlaying) || GetAudioClip(id) is not { } clip)
            return;
        lastPlayRequestEffectId = id;
        effects.PlayOnce(clip, delay);
    }

    /// <summary>Plays an effect if none is playing, but never twice in a row.</summary>
    public void PlayUnrepeated(string id)
    {
        if (lastPlayRequestEffectId != id)
            PlayOneShotEffect(id, ignorePlaying: false);
    }

    public void PlayLoopEffect(string? id, float delay = 0)
    {
        if (IsLock || GetAudioClip(id) is not { } clip)
            return;
        LoopEffect.Clip = clip;
        LoopEffect.Play(delay);
    }

    /// <summary>Repeats one clip of the effect at an interval in seconds. A later lock does not stop it.</summary>
    public void PlayIntervalEffect(string? id, int iteration, float interval, bool ignoreTimeScale = false)
    {
        if (IsLock || iteration <= 0 || GetAudioClip(id) is not { } clip)
            return;
        var pause = TimeSpan.FromSeconds(Math.Max(interval, 1f / Clocks.FramesPerSecond));
        effects.PlayOnce(clip);
        Observable.Interval(pause, ignoreTimeScale ? clocks.Real : clocks.Game)
            .Take(iteration - 1)
            .Subscribe(_ => effects.PlayOnce(clip));
    }

    /// <summary>One of the takes of an effect; the next step of one that rises.</summary>
    public AudioClip? GetAudioClip(string? id)
    {
        if (string.IsNullOrEmpty(id) || !SoundLibrary.Effects.TryGetValue(id, out var effect))
            return null;
        return effect.Clip[effect.Rises ? NextStep(effect) : random.Next(effect.Clip.Length)];
    }

    /// <summary>The sound of a commercial: heard while the game is silenced, unless the player has switched effects off.</summary>
    public void PlayJingle(string id, float delay)
    {
        if (!MuteEffect && GetAudioClip(id) is { } clip)
            jingles.PlayOnce(clip, delay, JingleVolume);
    }

    public void StopJingle() => jingles.Stop();

    public void StopLoopEffect() => LoopEffect.Stop();

    public void PlayBGM()
    {
        if (!IsLock)
            music.Play();
    }

    /// <summary>Fades the music out, switches the track and fades it in again.</summary>
    public void FadeToTrack(int track, float seconds) => music.FadeOut(seconds).OnEnd(() =>
    {
        CurrentBGM = track;
        PlayBGM();
        music.FadeIn(seconds);
    });

    public Tween FadeVolumeLoopEffect(float to, float duration) =>
        MoveLoopEffect("Volume", duration, () => LoopEffect.Volume, to, volume => LoopEffect.Volume = volume);

    public Tween FadeOutPitchLoopEffect(float duration) =>
        MoveLoopEffect("Pitch", duration, () => LoopEffect.Pitch, to: 0, pitch => LoopEffect.Pitch = pitch);

    /// <summary>Applies the stored settings, also after another save has been loaded.</summary>
    public void ApplySavedSetting()
    {
        music.Choose(CurrentBGM);
        foreach (var key in (ReadOnlySpan<string>)[MuteEffectKey, MuteLoopEffectKey, MuteMusicKey, MuteHapticKey])
            Store(key, IsStored(key));
        ApplyVolume();
    }

    private bool IsStored(string key) => preferences.Get(key, 0) == 1;

    private void ApplyMutes()
    {
        effects.IsMuted = IsSilenced || MuteEffect;
        LoopEffect.IsMuted = IsSilenced || MuteLoopEffect;
        music.IsMuted = IsSilenced || MuteBGM;
    }

    /// <summary>Squared, because half the amplitude sounds like much more than half as loud.</summary>
    private void ApplyVolume() => audio.Volume = MathF.Pow(Volume / 100f, 2);

    private void Store(string key, bool value)
    {
        preferences.Set(key, value ? 1 : 0);
        ApplyMutes();
    }

    private int NextStep(Effect effect)
    {
        var now = clocks.Real.Seconds;
        step = effect == rising && now - roseAt < RiseResetSeconds ? Math.Min(step + 1, effect.Clip.Length - 1) : 0;
        rising = effect;
        roseAt = now;
        return step;
    }

    private Tween MoveLoopEffect(string property, float seconds, Func<float> get, float to, Action<float> set)
    {
        tweens.Stop(LoopEffect);
        return tweens.Add(LoopEffect, property, seconds, get, to, set, float.Lerp).InRealTime();
    }

    /// <summary>The takes of one effect, or the steps of one that rises.</summary>
    public sealed record Effect(string Id, AudioClip[] Clip, bool Rises);

    public readonly record struct PlayListElement(string Name, AudioClip Clip);
}
