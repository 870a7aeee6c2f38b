using Sound;

namespace Brambleway.Tests;

public sealed class TuneTests
{
    [Fact]
    public void Every_tune_lasts_a_minute_or_more_and_loops_without_a_seam()
    {
        Assert.True(Tunes.All.Length >= 3);
        Assert.Empty(Tunes.All.SelectMany(Faults));
    }

    private static IEnumerable<string> Faults(Tune tune)
    {
        var (left, right) = tune.Render();
        if (left.Length / Wave.Rate is < 60 or > 90)
            yield return $"{tune.Name} lasts {left.Length / Wave.Rate} s";
        if (Math.Max(Jump(left), Jump(right)) > 3)
            yield return $"{tune.Name} clicks where it begins again";
        if (Loudness.Whole(left, right) is < -22 or > -19)
            yield return $"{tune.Name} has {Loudness.Whole(left, right):0.0} LUFS";
        if (Math.Max(left.Max(Math.Abs), right.Max(Math.Abs)) > .71f)
            yield return $"{tune.Name} is too loud somewhere";
    }

    /// <summary>How sharply the wave bends at the seam, against the sharpest bends in the second around it.</summary>
    private static float Jump(float[] wave)
    {
        float[] around = [.. wave[^(Wave.Rate / 2)..], .. wave[..(Wave.Rate / 2)]];
        float Bend(int i) => Math.Abs(around[i - 1] - 2 * around[i] + around[i + 1]);
        var seam = Enumerable.Range(around.Length / 2 - 1, 2).Max(Bend);
        return seam / Enumerable.Range(1, around.Length - 2).Select(Bend).Order().ElementAt(around.Length * 99 / 100);
    }
}
