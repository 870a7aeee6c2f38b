/*
 * Claims daily gifts in the normal and the Christmas calendar under a fake clock and checks coins,
 * clovers and the badge on the button. The clock starts two days before the next month begins, so
 * that a run of claims crosses into it. Tests move the clock themselves, and CloseEverything
 * clears the dialogs that a claim leaves open.
 */
using Microsoft.Extensions.Time.Testing;
using Player;
using Vesk.Persistence;
using Vesk.UI;

namespace Brambleway.Tests;

public sealed class CalendarTests : IDisposable
{
    private ScenePlayer play = new(calendar: new FakeTimeProvider(new DateTimeOffset(2024, 1, 30, 9, 0, 0, TimeSpan.Zero)));

    public CalendarTests()
    {
        play.Application.Get<GameDataLoader>().Load();
        play.Begin(GameState.TutorialsDone);
    }

    [Theory]
    [InlineData("DailyReward", 300 + 600 + 900 + 1200 + 1500 + 2000, 150, "IsRewardedDailyReward25")]
    [InlineData("ChristmasDailyReward", 1000, 50, "2023ChristmasIsRewardedDailyReward25")]
    public void A_calendar_pays_once_a_day_over_the_end_of_a_month_and_then_leaves(string name, int coins, int clovers, string lastKey)
    {
        for (var day = 1; day <= 25; day++)
        {
            play.Tap($"{name}Button");
            play.Wait(seconds: .4);
            // The place is taken before the first tap, since the button may be gone after it. The
            // second tap then hits the same pixel and must not pay again.
            var claim = play.PixelOf(play.Find($"{name}Dialog/Container/Panel/Answers/Claim").Get<Engine.HitArea>());
            play.TapAt(claim);
            play.TapAt(claim);
            CloseEverything();
            // Three days are skipped after the third gift. The run still reaches the 25th, as
            // gifts follow the claims and not the days.
            play.Calendar.Advance(TimeSpan.FromDays(day == 3 ? 4 : 1));
        }
        Assert.Equal((1700 + coins, clovers), (play.Get<CoinPersistence>().Value, play.Get<CloverPersistence>().Value));
        Assert.True(new Preferences(Path.Combine(play.DataFolder, "preferences.json")).Get(lastKey, false));
        Assert.Null(play.Stage.Find($"{name}Button"));
    }

    [Fact]
    public void A_claimed_gift_survives_a_kill_and_the_same_day_of_another_month_gives_the_next()
    {
        play.Get<DailyRewardDialog>().OnClaimClick();
        using var earlier = play;
        // No quit event is sent, so the new game knows only what the claim itself had saved.
        play = new(dataFolder: earlier.DataFolder, calendar: earlier.Calendar);
        play.Application.Get<GameDataLoader>().Load();
        play.OpenPark();

        Assert.Equal(2000, play.Get<CoinPersistence>().Value);
        Assert.False(play.Get<DailyRewardDialog>().IsRewardableExist());
        // A badge of 0 means that nothing waits, -1 that a gift does.
        Assert.Equal(0, ((IconButton)play.Find("DailyRewardButton")).Badge);

        play.Stage.Tell(Engine.ApplicationEvent.Paused);
        // 60 days lead to the 30th again, so comparing only the day of the month would miss the
        // new gift.
        play.Calendar.Advance(TimeSpan.FromDays(60));
        Assert.Equal(30, play.Stage.Clocks.Now.Day);
        play.Stage.Tell(Engine.ApplicationEvent.Resumed);
        play.Wait(seconds: 1);
        Assert.Equal(-1, ((IconButton)play.Find("DailyRewardButton")).Badge);
    }

    [Theory]
    [InlineData("DailyReward")]
    [InlineData("ChristmasDailyReward")]
    public void Midnight_brings_the_next_gift_to_the_open_calendar_and_to_its_button(string name)
    {
        var answers = $"{name}Dialog/Container/Panel/Answers";
        play.Tap($"{name}Button");
        play.Wait(seconds: .4);
        play.Tap($"{answers}/Claim");
        CloseEverything();
        play.Tap($"{name}Button");
        play.Wait(seconds: .4);
        Assert.Null(play.Find(answers).FindActive("Claim"));

        // The dialog stays open here, so it and the button have to notice the new day themselves.
        play.Calendar.Advance(TimeSpan.FromDays(1));
        play.Wait(seconds: 1);
        Assert.Equal(-1, ((IconButton)play.Find($"{name}Button")).Badge);
        play.Tap($"{answers}/Claim");
        Assert.Equal(0, ((IconButton)play.Find($"{name}Button")).Badge);
    }

    public void Dispose() => play.Dispose();

    private void CloseEverything()
    {
        // The pattern fails on an empty list, which ends the loop. The limit of five tries keeps a
        // dialog that does not close from hanging the test.
        for (var tries = 0; play.Get<OverlayList>().Showing is [.., var top] && tries < 5; tries++)
        {
            play.Wait(seconds: .2);
            top.Hide();
        }
        play.Wait(seconds: .3);
    }
}
