/*
 * Lets a simulated regular play a newcomer's first thirty minutes, then checks the pace recorded
 * in the timeline and whether the result survives a cloud load.
 */
using Player;

namespace Brambleway.Tests;

public sealed class PlaythroughTests
{
    /// <summary>
    /// Latest minute at which each milestone may be reached; reaching it exactly on the minute
    /// still passes.
    /// </summary>
    private static readonly (string Milestone, int Minutes)[] Deadlines =
        [("Level 2", 8), ("Level 3", 15), ("Yards bought: 1", 20), ("Tasks done: 10", 25)];

    [Fact]
    public void The_first_half_hour_is_busy_and_leads_to_friends_a_yard_and_a_costume_that_survive_a_cloud_load()
    {
        using var play = new ScenePlayer { IsNewcomer = true };
        var timeline = new Timeline();
        play.Start();

        new Regular(play, timeline).PlayUntil(TimeSpan.FromMinutes(30));

        var report = string.Join('\n', [.. timeline.Reached.Select(milestone => $"{milestone}"), .. timeline.Summarize()]);
        foreach (var (milestone, minutes) in Deadlines)
        {
            // A milestone that was not reached counts as the longest possible time, so it fails as
            // late, with the whole report, and not as a missing key.
            var time = timeline.Reached.GetValueOrDefault(milestone, TimeSpan.MaxValue);
            Assert.True(time.TotalMinutes <= minutes, $"{milestone} is late.\n{report}");
        }
        Assert.True(timeline.Reached["Level 3"] - timeline.Reached["Level 2"] > TimeSpan.FromMinutes(4), $"Level 2 is too short.\n{report}");
        Assert.True(timeline.Hours[0] is { Wild: >= 2, Seated: >= 2, Costumes: >= 1, IdleSeconds: < 180, LongestLull: < 10 }, report);

        // The play takes too long to repeat for a test of its own.
        CloudTrip.AssertGameTravels(play);
    }
}
