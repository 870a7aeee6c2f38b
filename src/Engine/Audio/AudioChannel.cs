using System.Numerics;

namespace Engine;

/// <summary>
/// Plays one main clip, which can loop, and any number of overlapping one-shots. Volume, pitch and mute apply to all of them and
/// can change during playback.
/// </summary>
public sealed class AudioChannel(Lock gate, Action<AudioClip> started)
{
    /// <summary>Above this many simultaneous voices, the oldest is stopped.</summary>
    private const int MostVoices = 24;

    /// <summary>How quickly the loudness follows a change, so that a mute or a stop doesn't click.</summary>
    private const float Glide = 1 / 250f;

    private readonly List<Voice> voices = [];
    private Voice? own;

    /// <summary>The clip that <see cref="Play"/> starts. Changing it does not affect a sound that is playing.</summary>
    public AudioClip? Clip { get; set; }

    public bool IsLooping { get; set; }

    /// <summary>After so many rounds a loop is silent for <see cref="RestSeconds"/>; 0 lets it never rest.</summary>
    public int Rounds { get; set; }

    public float RestSeconds { get; set; }

    public bool IsMuted { get; set; }

    public float Volume { get; set; } = 1;

    /// <summary>Playback speed: 1 is normal, 0 is paused.</summary>
    public float Pitch { get; set; } = 1;

    /// <summary>
    /// Also true while a sound waits for its delay, and while the channel is muted. The faint end of a one-shot doesn't count: it would
    /// swallow the next sound.
    /// </summary>
    public bool IsPlaying
    {
        get
        {
            lock (gate)
                return voices.Exists(static voice => voice is { IsStopped: false, HasFaded: false });
        }
    }

    private float Loudness => IsMuted ? 0 : Volume;

    /// <summary>Starts the channel's own clip from its beginning.</summary>
    public void Play(float delay = 0)
    {
        if (Clip == null)
            return;
        lock (gate)
        {
            if (own != null)
                own.IsStopped = true;
            own = Start(new Voice(Clip, IsLooping, Rounds, RestSeconds), delay);
        }
    }

    /// <summary>Plays a one-shot on top of whatever is playing.</summary>
    public void PlayOnce(AudioClip clip, float delay = 0, float volume = 1, float pitch = 1)
    {
        lock (gate)
            Start(new Voice(clip) { Volume = volume, Pitch = pitch, Loudness = Loudness * volume }, delay);
    }

    public void Stop()
    {
        lock (gate)
        {
            foreach (var voice in voices)
                voice.IsStopped = true;
        }
    }

    internal void Add(Span<float> samples)
    {
        foreach (var voice in voices)
        {
            voice.Clip.Prepare();
            if (Begins(voice, samples.Length / 2) && voice.Clip.IsReady)
                Add(voice, samples);
            else if (voice.IsStopped)
                voice.HasEnded = true;
            voice.Wait = Math.Max(0, voice.Wait - samples.Length / 2);
        }
        voices.RemoveAll(voice => voice.HasEnded);
    }

    internal void Skip(int samples)
    {
        foreach (var voice in voices)
        {
            if (voice.IsStopped)
                voice.HasEnded = true;
            else if (Begins(voice, samples))
                voice.Move((samples - voice.Wait) * Pitch * voice.Pitch);
            voice.Wait = Math.Max(0, voice.Wait - samples);
        }
        voices.RemoveAll(voice => voice.HasEnded);
    }

    private Voice Start(Voice voice, float delay)
    {
        if (voices.Count >= MostVoices)
            voices.RemoveAt(0);
        voice.Wait = (int)(delay * AudioClip.SamplesPerSecond);
        voices.Add(voice);
        return voice;
    }

    /// <summary>Whether the voice plays within the next samples; raises the start event the first time.</summary>
    private bool Begins(Voice voice, int samples)
    {
        if (voice.Wait >= samples)
            return false;
        if (!voice.HasBegun && !voice.IsStopped && Loudness > 0)
            started(voice.Clip);
        voice.HasBegun = true;
        return true;
    }

    private void Add(Voice voice, Span<float> samples)
    {
        var wanted = voice.IsStopped ? 0 : Loudness * voice.Volume;
        var step = Pitch * voice.Pitch;
        for (var i = 2 * voice.Wait; i < samples.Length && !voice.HasEnded; i += 2)
        {
            voice.Loudness += (wanted - voice.Loudness) * Glide;
            var heard = voice.Read() * (voice.Loudness / short.MaxValue);
            samples[i] += heard.X;
            samples[i + 1] += heard.Y;
            voice.Move(step);
        }
        voice.HasEnded |= voice.IsStopped && voice.Loudness < .0005f;
    }

    private sealed class Voice(AudioClip clip, bool loops = false, int rounds = 0, float restSeconds = 0)
    {
        private readonly PlayedPart sound = new(clip);

        /// <summary>Of a loop, what still rings from the round before.</summary>
        private readonly PlayedPart? ring = clip.Ring > 0 ? new(clip) : null;

        /// <summary>Samples of one channel into this round, or into the rest after the last one.</summary>
        private double position;

        private int round;

        public AudioClip Clip => clip;

        public float Volume { get; init; } = 1;

        public float Pitch { get; init; } = 1;

        /// <summary>Samples until it begins.</summary>
        public int Wait { get; set; }

        /// <summary>Zero at the start of a loop, which may begin in the middle of its sound. One-shots keep their attack.</summary>
        public float Loudness { get; set; }

        public bool HasBegun { get; set; }

        public bool IsStopped { get; set; }

        public bool HasEnded { get; set; }

        public bool HasFaded => !loops && clip.IsReady && position >= clip.HeardLength;

        private bool IsResting => rounds > 0 && round == rounds;

        private int RoundLength => loops ? clip.Length - clip.Ring : clip.Length;

        public Vector2 Read()
        {
            var at = (int)position;
            var length = RoundLength;
            var heard = Vector2.Zero;
            if (!IsResting)
            {
                var afterLast = loops ? 0 : at;
                var next = at + 1 < length ? at + 1 : afterLast;
                heard = Vector2.Lerp(sound[at], sound[next], (float)(position - at));
            }
            return round > 0 && at < clip.Ring ? heard + ring![length + at] : heard;
        }

        /// <summary>Never reads a loop's length before it is rendered: that would block, and music renders slowly.</summary>
        public void Move(double samples)
        {
            position += samples;
            if (!loops)
                HasEnded |= position >= clip.Length;
            else if (clip.IsReady)
                StartNextRound();
        }

        private void StartNextRound()
        {
            while (position >= (IsResting ? restSeconds * AudioClip.SamplesPerSecond : RoundLength))
            {
                position -= IsResting ? restSeconds * AudioClip.SamplesPerSecond : RoundLength;
                round = IsResting ? 0 : round + 1;
            }
        }
    }
}
