/*
 * Checks how values from outside reach the game: tuning numbers through SaveDataDispatcher, and
 * switches through RemoteConfig. The tests write tuning.json into the data folder before the
 * game's first step, so that the file is there when the values are fetched. Readers hear of the
 * values through OnDispatchComplete, at the latest after about ten seconds, and built-in values
 * hold until others arrive.
 */
using Engine;
using Player;
using R3;
using Vesk.Third;

namespace Brambleway.Tests;

public sealed class TuningTests : ServiceTest
{
    /// <summary>
    /// Values are judged one by one: in the first row the price of 12 is taken although the timer
    /// of 0 beside it is refused. Negative numbers, text and fractions are refused too, and a file
    /// that is no object changes nothing.
    /// </summary>
    [Theory]
    [InlineData("""{ "make_yarn_price": 12, "box_ads_timer": 0 }""", 12)]
    [InlineData("""{ "make_yarn_price": -1, "box_ads_timer": "soon" }""", 10)]
    [InlineData("""{ "make_yarn_price": 1.5, "weather_sunny_prob": 0, "weather_snowing_prob": 0 }""", 10)]
    [InlineData("[1, 2]", 10)]
    [InlineData("\0{garbage", 10)]
    public void A_value_that_makes_no_sense_keeps_its_default(string file, int price)
    {
        using var errors = new ExpectedErrors("tuning.json");
        File.WriteAllText(Path.Combine(Play.DataFolder, "tuning.json"), file);
        Play.Step();
        var values = Get<SaveDataDispatcher>();
        // A bad file still counts as an answer, so the game does not wait for a better one.
        Assert.True(values.IsReady);
        Assert.Equal([price, 120, 70], ((TuningKey[])[TuningKey.MakeYarnPrice, TuningKey.BoxAdsTimer, TuningKey.WeatherSnowingProb]).Select(values.GetIntValue));
    }

    [Fact]
    public void A_switch_can_be_off()
    {
        File.WriteAllText(Path.Combine(Play.DataFolder, "tuning.json"), """{ "game_data": false, "game_ios_data": false, "ads_timer": 0 }""");
        Play.Step();
        // The false in the file is read as the number 0 and not refused as a value of the wrong
        // type.
        Assert.Equal(0, Get<SaveDataDispatcher>().GetIntValue(TuningKey.GameData));
    }

    [Fact]
    public void Readers_are_called_once_after_ten_seconds_and_a_later_result_still_counts()
    {
        var values = Get<SaveDataDispatcher>();
        var calls = 0;
        File.WriteAllText(Path.Combine(Play.DataFolder, "tuning.json"), """{ "make_yarn_price": 12 }""");
        // The result comes after 11 seconds, later than the limit. At 9.9 seconds nobody was
        // called, at 10.2 the limit calls the readers once without values, and at 11.2 the price
        // is 12 without a second call.
        Get<LocalRemoteValues>().Delay = 11;
        using var reading = values.OnDispatchComplete.Subscribe(_ => calls++);
        Play.Wait(seconds: 9.9);
        Assert.Equal(0, calls);
        Play.Wait(seconds: .3);
        Assert.Equal(1, calls);
        Assert.False(values.IsReady);
        Play.Wait(seconds: 1);
        Assert.Equal(1, calls);
        Assert.Equal(12, values.GetIntValue(TuningKey.MakeYarnPrice));
    }

    [Fact]
    public void A_yarn_in_the_making_is_not_finished_by_a_start_without_tuning_values()
    {
        Play.Begin(GameState.TutorialsDone);
        Making().ResetAndStart();
        Get<ItemStores>().Save();
        KillAndStartAgain();
        // Set before Start, so that the new game gets no answer at all when it asks for its
        // values.
        Get<LocalCloudServices>().Mode = StandInMode.Silent;
        Play.Start();
        Play.Wait(seconds: 1);
        // Nearly the whole time is still left. A duration taken as 0 for want of values would have
        // finished the yarn at once.
        Assert.InRange(Making().Minute, 18, 20);

        // Looked up at each call, since the timer after the restart belongs to another game.
        Vesk.Scheduler.MemorableTimer Making() => Get<CostumeShop>().MakeYarn.Timer;
    }

    [Fact]
    public void Switches_leave_their_targets_alone_until_the_config_is_updated()
    {
        var settings = AddRemoteSettings();
        var config = Play.Application.Single<RemoteConfig>().Get<RemoteConfig>().Add("group", "b").Add("hidden", true);
        Element[] targets = [new("A"), new("B"), new("C") { Active = false }];
        Play.Show(new Element
        {
            Children = targets,
            Components =
            [
                new StringRemoteActivator("group", "a", targets[0]),
                new StringRemoteActivator("group", "b", targets[1]),
                new BoolRemoteDeactivator("hidden", targets[2]),
            ],
        });
        // Publishing alone must not move the targets. Only HandleRemoteUpdate below brings group
        // "a", which swaps A and B, and C appears because "hidden" is no longer published.
        settings.Publish(new() { ["group"] = "a", ["remoteId"] = "y" });
        Play.Wait(seconds: 2);
        Assert.Equal([true, true, false], targets.Select(target => target.Active));
        config.ForceRemoteId("x");
        config.HandleRemoteUpdate();
        Play.Wait(seconds: 1.6);
        Assert.Equal([true, false, true], targets.Select(target => target.Active));
        // The forced id wins over the "y" that was published with the values.
        Assert.Equal("x", config.RemoteId);
    }

    [Fact]
    public void When_the_fetch_fails_the_built_in_values_hold_and_the_game_goes_on_after_ten_seconds()
    {
        // A dispatcher of the test's own, beside the one in the game, but on the same clocks, so
        // that Wait moves its time limit as well.
        var values = new SaveDataDispatcher(Play.Stage.Clocks);
        var isComplete = false;
        using var completion = values.OnDispatchComplete.Subscribe(_ => isComplete = true);
        // The exception must not leave Fetch. As no result ever comes, only the time limit can
        // complete the dispatch, between 9.5 and 10.5 seconds.
        values.Fetch(new Unreachable());
        Play.Wait(seconds: 9.5);
        Assert.False(isComplete);
        Play.Wait(seconds: 1);
        Assert.True(isComplete);
        Assert.Equal(TuningKey.MakeYarnPrice.BuiltIn, values.GetIntValue(TuningKey.MakeYarnPrice));
    }

    /// <summary>
    /// Fails at once inside the call and never invokes the callback, unlike a source that reports a
    /// failure later.
    /// </summary>
    private sealed class Unreachable : IRemoteValues
    {
        public void Fetch(string environmentId, Action<IReadOnlyDictionary<TuningKey, int>?> completed) => throw new HttpRequestException();
    }
}
