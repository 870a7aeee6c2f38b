using Sound;

namespace Brambleway.Tests;

public sealed class TuneTests
{
    [Fact]
    public void Every_tune_lasts_ninety_seconds_or_more_has_no_thin_bar_and_rings_out()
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
        var bars = middle[..body].Chunk((int)(tune.BeatsInBar * 60 / tune.Bpm * Wave.Rate)).Where(bar => bar.Length > Wave.Rate).ToList();
        var usual = bars.Average(Level);
        foreach (var (number, bar) in bars.Index().Where(bar => Level(bar.Item) < usual - 3))
            yield return $"{tune.Name} is thin in bar {number + 1} ({Level(bar) - usual:0.0} dB)";
    }

    private static float Level(float[] wave) => 10 * MathF.Log10(wave.Average(sample => sample * sample) + 1e-12f);
}
