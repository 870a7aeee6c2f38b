using System.Collections.Concurrent;
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Sound;

/// <summary>
/// A piece of music whose last notes ring over its next round. Name: the key of its title among the words of the game. Swing: how
/// late the off-beats come, .5 is straight. Loudness: in LUFS, for the whole piece; none leaves the levels as they are mixed.
/// </summary>
public sealed record Tune(
    string Name, float Bpm, int BeatsInBar, float Swing, float? Loudness, Dictionary<string, Musician> Band,
    params Section[] Sections)
{
    /// <summary>So many samples ring on after the last bar.</summary>
    public const int Ring = 3 * Wave.Rate;

    /// <summary>More workers would need more memory, and leave none for the game.</summary>
    private static readonly ParallelOptions Workers = new() { MaxDegreeOfParallelism = Math.Clamp(Environment.ProcessorCount / 2, 1, 4) };

    /// <summary>Grace notes come before the first beat.</summary>
    private const float LeadSeconds = .12f;

    /// <summary>
    /// No note rings longer. The waves of two parts are in memory at once, but the shorter a part, the more often the same note is played anew.
    /// </summary>
    private const int PartLength = 4 * Wave.Rate;

    private int Length => (int)MathF.Round(Sections.Sum(section => section.Bars.Length) * BeatsInBar * 60 / Bpm * Wave.Rate);

    public List<Note> Notes()
    {
        var chords = Chords().ToList();
        var readers = Band.ToDictionary(
            musician => musician.Key, musician => new PartReader(musician.Key, musician.Value, chords, BeatsInBar));
        var notes = new List<Note>();
        var bar = 0;
        foreach (var section in Sections)
        {
            foreach (var (musician, text) in section.Parts)
                notes.AddRange(readers[musician].Read(text, bar, section.Bars.Length));
            bar += section.Bars.Length;
        }
        return notes;
    }

    public Clip Render()
    {
        var strokes = Notes().SelectMany(Strokes).ToList();
        float[] left = new float[Length + Ring], right = new float[Length + Ring];
        Mix(strokes, left, right);
        Master.Polish(left, right, presence: .75f);
        if (Loudness is { } wanted)
            Master.Raise(left, right, wanted - Sound.Loudness.Whole(left, right));
        Master.Limit(left, right, loops: false);
        return new Clip(left.FadeOut(.5f), right.FadeOut(.5f));
    }

    private IEnumerable<Chord> Chords()
    {
        var bar = 0;
        foreach (var line in Sections.SelectMany(section => section.Bars))
        {
            var names = line.Split(' ');
            for (var i = 0; i < names.Length; i++)
                yield return Chord.Read(names[i], (bar + i / (float)names.Length) * BeatsInBar);
            bar++;
        }
    }

    /// <summary>Humanises a written note by varying its time and force.</summary>
    private IEnumerable<Stroke> Strokes(Note note, int index)
    {
        var musician = Band[note.Musician];
        var rng = new Rng((uint)index * 13 + 7);
        var at = LeadSeconds + Seconds(note.Beat) + note.Strum + musician.Late + .0045f * rng.Bell();
        var force = Math.Clamp(note.Force * (1 + .07f * rng.Bell()), .15f, 1);
        // Quantises force to sixths and length to twelfths of a beat, so that similar notes share one wave.
        var layer = Math.Clamp((int)MathF.Round(force * 6), 1, 6);
        var beats = musician.Held ? MathF.Round(note.Beats * 12) / 12 : 0;
        var start = Wave.Samples(at);
        var gain = force / (layer / 6f) * musician.Level;
        if (musician.Wide)
        {
            yield return new(start, new(musician, note.Number, layer, beats, 0, IsBound: false), gain, Pan: -.75f);
            yield return new(start, new(musician, note.Number, layer, beats, 3, IsBound: false), gain, Pan: .75f);
        }
        else
        {
            var isBound = note.IsBound && musician.Bind != null;
            yield return new(start, new(musician, note.Number, layer, beats, (uint)index % 2, isBound), gain, musician.Pan);
        }
    }

    private float Seconds(float beat)
    {
        var whole = MathF.Floor(beat);
        var part = beat - whole;
        part = part < .5f ? part * 2 * Swing : Swing + (part - .5f) * 2 * (1 - Swing);
        return (whole + part) * 60 / Bpm;
    }

    private float[] Play(Tone tone)
    {
        var play = tone.IsBound ? tone.Musician.Bind! : tone.Musician.Play;
        var wave = play(Pitch.Hz(tone.Number), tone.Layer / 6f, tone.Beats * 60 / Bpm, tone.Take);
        return wave.Length <= PartLength ? wave : throw new InvalidOperationException($"A note of {Name} rings for {wave.Length / Wave.Rate} s.");
    }

    /// <summary>Part by part: the waves of all notes together would take more memory than the tune.</summary>
    private void Mix(List<Stroke> strokes, float[] left, float[] right)
    {
        var waves = new ConcurrentDictionary<Tone, float[]>();
        var room = new Room(.85f, 3000);
        for (var start = 0; start < left.Length; start += PartLength)
        {
            var length = Math.Min(PartLength, left.Length - start);
            var heard = strokes.Where(stroke => stroke.At > start - PartLength && stroke.At < start + length).ToList();
            var tones = heard.Select(stroke => stroke.Tone).ToHashSet();
            foreach (var ended in waves.Keys.Where(tone => !tones.Contains(tone)))
                waves.TryRemove(ended, out _);

            // They would otherwise stay in memory beside the new ones.
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
            Parallel.ForEach(tones.Where(tone => !waves.ContainsKey(tone)), Workers, tone => waves[tone] = Play(tone));
            var part = new Part(left.AsSpan(start, length), right.AsSpan(start, length));
            foreach (var stroke in heard)
                part.Add(stroke, waves[stroke.Tone], stroke.At - start);
            part.AddReverb(room);
        }
    }

    private sealed record Tone(Musician Musician, int Number, int Layer, float Beats, uint Take, bool IsBound);

    private readonly record struct Stroke(int At, Tone Tone, float Gain, float Pan);

    private readonly ref struct Part(Span<float> left, Span<float> right)
    {
        private readonly Span<float> left = left;
        private readonly Span<float> right = right;
        private readonly float[] sentLeft = new float[left.Length];
        private readonly float[] sentRight = new float[left.Length];

        /// <summary>Adds what is heard here of a note that may begin earlier and end later.</summary>
        public void Add(Stroke stroke, float[] wave, int at)
        {
            int first = Math.Max(0, at), end = Math.Min(left.Length, at + wave.Length);
            if (first >= end)
                return;
            var heard = wave.AsSpan(first - at, end - first);
            var (toLeft, toRight) = Sound.Mix.Sides(stroke.Pan);
            AddScaled(heard, toLeft * stroke.Gain, left[first..]);
            AddScaled(heard, toRight * stroke.Gain, right[first..]);
            AddScaled(heard, toLeft * stroke.Gain * stroke.Tone.Musician.Room, sentLeft.AsSpan(first));
            AddScaled(heard, toRight * stroke.Gain * stroke.Tone.Musician.Room, sentRight.AsSpan(first));
        }

        public void AddReverb(Room room) => room.Run(sentLeft, sentRight, left, right);

        [MethodImpl(MethodImplOptions.AggressiveOptimization)]
        private static void AddScaled(ReadOnlySpan<float> wave, float gain, Span<float> sum)
        {
            var wide = Vector<float>.Count;
            var n = 0;
            for (; n <= wave.Length - wide; n += wide)
                (new Vector<float>(sum[n..]) + new Vector<float>(wave[n..]) * gain).CopyTo(sum[n..]);
            for (; n < wave.Length; n++)
                sum[n] += wave[n] * gain;
        }
    }
}
