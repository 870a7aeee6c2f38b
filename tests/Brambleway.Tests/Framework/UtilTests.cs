/*
 * Checks the helpers for random draws, indexes, division and dates. Random results are counted
 * over many draws from a fixed seed and compared as shares, so a run can be repeated exactly. The
 * other tests compare single values, with special care for empty lists, negative numbers and the
 * turn of a day.
 */
using Engine;
using Microsoft.Extensions.Time.Testing;
using Vesk.Persistence;
using Vesk.Util;
using static Vesk.Util.MoreUtil;
using static Vesk.Util.Util;

namespace Brambleway.Tests;

public sealed class UtilTests
{
    /// <summary>
    /// With this many draws the standard deviation of a share is below .005, so a tolerance of .02
    /// leaves ample room.
    /// </summary>
    private const int Draws = 12_000;

    private readonly Random random = new(Seed: 1);

    /// <summary>
    /// The first weight counts as one more than given: 0 and 5 become 1 and 5 of 6. That is also
    /// why the first is drawn when all weights are 0.
    /// </summary>
    [Theory]
    [InlineData(new[] { 0, 0, 0 }, new[] { 1f, 0, 0 })]
    [InlineData(new[] { 0, 5 }, new[] { 1 / 6f, 5 / 6f })]
    [InlineData(new[] { 5, 0 }, new[] { 1f, 0 })]
    [InlineData(new[] { 1, 0, 4 }, new[] { 2 / 6f, 0, 4 / 6f })]
    public void Weighted_draws_give_the_first_one_chance_more(int[] weights, float[] chances)
    {
        var counts = new int[weights.Length];
        for (var i = 0; i < Draws; i++)
            counts[random.IndexOfProbabilisticRandom(weights)]++;

        // Certain and impossible results must match exactly; only real chances get a tolerance.
        for (var i = 0; i < counts.Length; i++)
            Assert.Equal(chances[i], counts[i] / (float)Draws, tolerance: chances[i] is 0 or 1 ? 0 : 0.02f);
        Assert.Equal(-1, random.IndexOfProbabilisticRandom([]));
    }

    [Fact]
    public void Draws_with_exceptions_go_on_to_the_next_that_is_allowed()
    {
        string[] letters = ["a", "b", "c"];
        // A draw of the excluded 0 moves on to 1, which therefore gets two of three chances
        // instead of half.
        var afterGap = Enumerable.Range(0, Draws).Count(_ => random.GetRandomIndex(letters, [0]) == 1);

        Assert.Equal(2 / 3f, afterGap / (float)Draws, tolerance: 0.02f);
        Assert.Equal("b", random.GetRandomElement(letters, ["a", "c"]));
        Assert.Null(random.GetRandomElement(letters, letters));
        Assert.Equal(-1, random.GetRandomIndex(letters, [0, 1, 2]));
        // Asking for more indexes than there are gives each of them once, and a negative number
        // gives none.
        Assert.Equal([0, 1, 2], random.GetRandomIndexes(letters, 5).Order());
        Assert.Empty(random.GetRandomIndexes(letters, -1));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(3, 0.03)]
    [InlineData(100, 1)]
    public void Percent_draws_match_their_probability(int percent, double share)
    {
        Assert.Equal(share, Enumerable.Range(0, Draws).Count(_ => random.PercentTrue(percent)) / (double)Draws, tolerance: 0.01);
        // The cast selects the overload for float, which must agree with the one for int.
        Assert.Equal(share, Enumerable.Range(0, Draws).Count(_ => random.PercentTrue((float)percent)) / (double)Draws, tolerance: 0.01);
    }

    /// <summary>
    /// Going round also works several times over and backwards: -5 in a list of 4 is 3. For an
    /// empty list the circular index comes back unchanged, and the clamped one is -1.
    /// </summary>
    [Theory]
    [InlineData(4, 4, 0, 3)]
    [InlineData(4, 9, 1, 3)]
    [InlineData(4, -1, 3, 0)]
    [InlineData(4, -4, 0, 0)]
    [InlineData(4, -5, 3, 0)]
    [InlineData(1, -7, 0, 0)]
    [InlineData(0, 5, 5, -1)]
    public void Indexes_go_round_or_stop_at_the_ends(int count, int index, int circular, int clamped)
    {
        Assert.Equal(circular, new int[count].GetCircularIndex(index));
        Assert.Equal(clamped, new int[count].GetClampedIndex(index));
    }

    [Fact]
    public void Numbers_are_divided_without_a_remainder()
    {
        // The remainder goes to the front. There is no result when a part would be empty or when
        // there are no parts.
        Assert.Equal([4, 3, 3], DivideFairly(10, 3)!);
        Assert.Null(DivideFairly(2, 3));
        Assert.Null(DivideFairly(2, 0));
        // 7 percent of 250 are 17.5, and the fraction is dropped.
        Assert.Equal(17, ApplyPercent(250, 7));
    }

    [Fact]
    public void A_date_is_stamped_as_its_moment_and_reads_back_in_local_time()
    {
        var preferences = new Preferences(Path.Combine(Path.GetTempPath(), "none", "preferences.json"));
        var local = new DateTime(2024, 1, 1, 0, 0, 0, DateTimeKind.Utc).ToLocalTime();
        preferences.Stamp(local, "stamp");

        // For a local time, DateTime.ToBinary stores the UTC ticks and marks the kind in the
        // highest bits, which makes the number negative. It is therefore the same in every time
        // zone.
        Assert.Equal("-8584975396854775808", preferences.Get("stamp", ""));
        Assert.Equal((local, DateTimeKind.Local), (preferences.DateTimeFromStamp("stamp"), preferences.DateTimeFromStamp("stamp").Kind));
        Assert.Throws<FormatException>(() => preferences.DateTimeFromStamp("missing"));
    }

    [Fact]
    public void A_full_hour_of_today_may_lie_in_tomorrow()
    {
        // One second before the end of a leap day, hour 24 has to lead into March.
        var clocks = new Clocks(new FakeTimeProvider(new DateTimeOffset(2024, 2, 29, 23, 59, 59, TimeSpan.Zero)));

        Assert.Equal(new DateTime(2024, 2, 29, 0, 0, 0), clocks.GetToday(0));
        Assert.Equal(new DateTime(2024, 3, 1, 0, 0, 0), clocks.GetToday(24));
        Assert.Equal(clocks.GetToday(24), clocks.GetTomorrow(0));
    }
}
