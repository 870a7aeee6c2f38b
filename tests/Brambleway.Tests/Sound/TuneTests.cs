/*
 * Checks the arrangement and the sound of the tunes in Tunes.All. The first test works on the
 * written notes and looks for stretches of bars with few musicians. The second renders the tunes
 * to samples, and Faults yields a sentence for each broken limit, so one failing run lists them
 * together.
 */
using Sound;

namespace Brambleway.Tests;

public sealed class TuneTests
{
    /// <summary>So that a long session doesn't tire the player.</summary>
    [Fact]
    public void In_every_tune_all_but_one_or_two_musicians_rest_for_a_few_bars_once_or_twice() => Assert.All(Tunes.All, tune =>
    {
        // Counts the different musicians in a bar. The .01 keeps a beat that is rounded to just
        // below a bar line in its proper bar.
        var bars = tune.Notes()
            .SelectMany(note => Enumerable.Range((int)(note.Beat / tune.BeatsInBar + .01f), BarsOf(note)).Select(bar => (bar, note.Musician)))
            .Distinct()
            .CountBy(playing => playing.bar)
            .ToDictionary();
        var isAiry = Enumerable.Range(0, bars.Keys.Max() + 1).Select(bar => bars.GetValueOrDefault(bar) <= 2 ? '1' : '0');
        var stretches = string.Concat(isAiry).Split('0', StringSplitOptions.RemoveEmptyEntries);
        Assert.InRange(stretches.Length, 1, 2);
        Assert.All(stretches, stretch => Assert.InRange(stretch.Length, 2, 4));

        // The .1 keeps a note that ends on the bar line out of the next bar: with four beats in a
        // bar, beat 2 plus 2 beats gives 1 bar, plus 3 beats gives 2.
        int BarsOf(Note note) => 1 + (int)((note.Beat % tune.BeatsInBar + note.Beats - .1f) / tune.BeatsInBar);
    });

    [Fact]
    public void Every_tune_lasts_ninety_seconds_or_more_has_no_hole_and_rings_out()
    {
        Assert.True(Tunes.All.Length >= 3);
        Assert.Empty(Tunes.All.SelectMany(Faults));
    }

    private static IEnumerable<string> Faults(Tune tune)
    {
        var (left, right) = tune.Render();
        var body = left.Length - Tune.Ring;
        if (body / Wave.Rate is < 90 or > 120)
            yield return $"{tune.Name} lasts {body / Wave.Rate} s";
        if (Loudness.Whole(left, right) is < -22 or > -19)
            yield return $"{tune.Name} has {Loudness.Whole(left, right):0.0} LUFS";
        if (Math.Max(left.Max(Math.Abs), right.Max(Math.Abs)) > .71f)
            yield return $"{tune.Name} is too loud somewhere";
        if (Level(left[..480]) > -60 || Level(left[^4800..]) > -60)
            yield return $"{tune.Name} clicks where it begins or ends";
        float[] middle = [.. left.Zip(right, (one, other) => (one + other) / 2)];
        // A remainder of a second or less is dropped, as its level would say little.
        var bars = middle[..body].Chunk((int)(tune.BeatsInBar * 60 / tune.Bpm * Wave.Rate)).Where(bar => bar.Length > Wave.Rate).ToList();
        var usual = bars.Average(Level);
        foreach (var (number, bar) in bars.Index())
        {
            if (Level(bar) < usual - 3)
                yield return $"{tune.Name} is quiet in bar {number + 1} ({Level(bar) - usual:0.0} dB)";
            if (bar.Chunk(Wave.Rate / 2).Any(part => part.Length == Wave.Rate / 2 && Level(part) < usual - 10))
                yield return $"{tune.Name} nearly falls silent in bar {number + 1}";
            // The modulo compares the last bar with the first.
            if (MathF.Abs(Level(bar) - Level(bars[(number + 1) % bars.Count])) > 4)
                yield return $"{tune.Name} changes its level abruptly after bar {number + 1}";
        }
    }

    /// <summary>
    /// The tiny addend makes pure silence -120 dB instead of minus infinity.
    /// </summary>
    private static float Level(float[] wave) => 10 * MathF.Log10(wave.Average(sample => sample * sample) + 1e-12f);
}
