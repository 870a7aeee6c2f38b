/*
 * Turns measurements into text: a table that compares effects, and a paragraph for each tune. The
 * paragraph is built from a render of the whole tune, one more render for each musician alone, and
 * a search through the written notes for clashes. Spectra come from Spectrum, and loudness is
 * measured on the rendered channels.
 */
using System.Text;
using Sound;

namespace Sounds;

internal static class Report
{
    /// <summary>
    /// Musicians left out of the search for dissonances, where note numbers are compared as
    /// pitches.
    /// </summary>
    private static readonly string[] Noises = ["drum", "brush", "shaker", "wood", "sleigh"];

    /// <summary>One line for each effect, with its nearest neighbour.</summary>
    public static string Of(IReadOnlyList<Facts> effects)
    {
        // The widths here have to match those of the rows below.
        var text = new StringBuilder($"{"",-32}{"s",6}{"LUFS",7}{"peak",6}{"lost",6}{"edge",8}{"Hz",6}{"pure",6}{"flat",6}  nearest\n");
        foreach (var facts in effects)
        {
            // The list needs two effects or more, since MinBy finds null when there is no other.
            var nearest = effects.Where(other => other != facts).MinBy(facts.Distance)!;
            text.AppendLine(
                $"{facts.Name,-32}{facts.Seconds,6:0.00}{facts.Loudness,7:0.0}{facts.Peak,6:0.00}{facts.Lost,6:0.0}{facts.Edge,8:0.0000}" +
                $"{facts.Centre,6:0}{facts.Pure,6:0.00}{facts.Flat,6:0.00}  {nearest.Name} {facts.Distance(nearest):0.00}");
        }
        return text.ToString();
    }

    public static string Of(Tune tune)
    {
        var clip = tune.Render();
        var text = new StringBuilder($"\n{tune.Name}: {clip.Seconds:0.0} s, {Loudness.Whole(clip.Left, clip.Right):0.0} LUFS, ");
        text.AppendLine($"peak {Math.Max(clip.Left.Max(Math.Abs), clip.Right.Max(Math.Abs)):0.00}");
        text.AppendLine($"octaves from 63 Hz: {string.Join(' ', Octaves(clip).Select(level => $"{level:0}"))} dB");
        foreach (var musician in tune.Band.Keys)
        {
            // Renders the tune again for each musician, so the time a report takes grows with the
            // band.
            var alone = Alone(tune, musician).Render();
            text.Append($"{musician} {Loudness.Whole(alone.Left, alone.Right):0.0}, ");
        }
        var rubs = Dissonances(tune);
        text.AppendLine($"\n{rubs.Count} half-step rubs: {string.Join("; ", rubs.Take(30))}");
        return text.ToString();
    }

    /// <summary>One musician at its level in the mix.</summary>
    private static Tune Alone(Tune tune, string musician) => tune with
    {
        Loudness = null,
        Sections = [.. tune.Sections.Select(section => Alone(section, musician))],
    };

    /// <summary>
    /// Sections stay in place even when no part is left in them, so the musician still enters at
    /// the right time.
    /// </summary>
    private static Section Alone(Section section, string musician) =>
        section with { Parts = [.. section.Parts.Where(part => part.Musician == musician)] };

    private static IEnumerable<double> Octaves(Clip clip)
    {
        // Slot n is centred on 62.5 * 2^n Hz, so 1000 Hz falls into slot 4, and whatever lies
        // above the last slot is added to it. Only the left channel is read.
        var octaves = new double[8];
        for (var at = 0; at < clip.Left.Length; at += 8192)
        {
            var spectrum = Spectrum.Of(clip.Left, at, 8192);
            // Bin 8 is about 47 Hz, the first that rounds to slot 0; the lower ones would be
            // clamped into it and swell it.
            for (var i = 8; i < spectrum.Length; i++)
                octaves[Math.Clamp((int)Math.Round(Math.Log2(i * 48_000.0 / 8192 / 62.5)), 0, 7)] += spectrum[i] * spectrum[i];
        }
        // Relative to the strongest octave, which reads 0; one with half its energy reads about
        // -3.
        return octaves.Select(energy => 10 * Math.Log10(energy / octaves.Max()));
    }

    /// <summary>Finds dissonances: notes that overlap for more than a moment, a semitone or a minor ninth apart.</summary>
    private static List<string> Dissonances(Tune tune)
    {
        var notes = tune.Notes().Where(note => !Noises.Contains(note.Musician)).ToList();
        // The difference is signed, so a pair is found only once, from its lower note. In 4/4,
        // note 60 on beat 4 for 2 beats and note 61 on beat 5 for 1 beat share one beat from beat
        // 5, which is reported as bar 2.
        var rubs =
            from low in notes
            from high in notes
            where high.Number - low.Number is 1 or 13
            let start = Math.Max(low.Beat, high.Beat)
            where Math.Min(low.Beat + low.Beats, high.Beat + high.Beats) - start > .26f
            select $"{low.Musician}/{high.Musician} bar {(int)(start / tune.BeatsInBar) + 1}: {low.Number}-{high.Number}";
        // The text names the bar but not the beat, so the same clash repeated within a bar counts
        // once.
        return [.. rubs.Distinct()];
    }
}
