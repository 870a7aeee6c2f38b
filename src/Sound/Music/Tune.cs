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
        var waves = new ConcurrentDictionary<Tone, float[]>();
        Parallel.ForEach(strokes.Select(stroke => stroke.Tone).Distinct(), Workers, tone => waves[tone] = Play(tone));
        float[] left = new float[Length + Ring], right = new float[Length + Ring];
        MixSlices(strokes, waves, left, right);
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
        return play(Pitch.Hz(tone.Number), tone.Layer / 6f, tone.Beats * 60 / Bpm, tone.Take);
    }

    /// <summary>
    /// Workers mix slices in turn, reusing their buffers. Each slice starts early, so that reverb and filters have settled and the
    /// slices join seamlessly.
    /// </summary>
    private static void MixSlices(
        List<Stroke> strokes, IReadOnlyDictionary<Tone, float[]> waves, float[] left, float[] right)
    {
        const int slices = 24;
        var early = Wave.Samples(1.2f);
        Parallel.For(0, slices, Workers, () => new Slice(left.Length / slices + 1 + early), (slice, _, mix) =>
        {
            var from = (int)((long)left.Length * slice / slices);
            var to = (int)((long)left.Length * (slice + 1) / slices);
            mix.Clear();
            foreach (var stroke in strokes)
                mix.Add(stroke, waves[stroke.Tone], stroke.At - from + early);
            mix.Finish();
            mix.Left.AsSpan(early, to - from).CopyTo(left.AsSpan(from));
            mix.Right.AsSpan(early, to - from).CopyTo(right.AsSpan(from));
            return mix;
        }, static _ => { });
    }

    private sealed record Tone(Musician Musician, int Number, int Layer, float Beats, uint Take, bool IsBound);

    private readonly record struct Stroke(int At, Tone Tone, float Gain, float Pan);

    private sealed class Slice(int length)
    {
        private readonly float[] sentLeft = new float[length];
        private readonly float[] sentRight = new float[length];

        public float[] Left { get; } = new float[length];

        public float[] Right { get; } = new float[length];

        public void Clear()
        {
            foreach (var wave in (float[][])[Left, Right, sentLeft, sentRight])
                Array.Clear(wave);
        }

        public void Add(Stroke stroke, float[] wave, int at)
        {
            int first = Math.Max(0, at), end = Math.Min(length, at + wave.Length);
            if (first >= end)
                return;
            var part = wave.AsSpan(first - at, end - first);
            var (left, right) = Mix.Sides(stroke.Pan);
            AddScaled(part, left * stroke.Gain, Left.AsSpan(first));
            AddScaled(part, right * stroke.Gain, Right.AsSpan(first));
            AddScaled(part, left * stroke.Gain * stroke.Tone.Musician.Room, sentLeft.AsSpan(first));
            AddScaled(part, right * stroke.Gain * stroke.Tone.Musician.Room, sentRight.AsSpan(first));
        }

        public void Finish()
        {
            new Room(.85f, 3000).Run(sentLeft, sentRight, Left, Right);
            Master.Polish(Left, Right, presence: .75f);
        }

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
