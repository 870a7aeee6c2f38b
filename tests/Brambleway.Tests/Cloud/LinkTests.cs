/*
 * Tests the links that lead out of the game, and the clovers and questions that go with them. Each
 * test brings the park into a known state, taps its way to a link and lets game time pass with
 * Step or Wait. The Browser and Clipboard delegates are replaced where a test has to catch what
 * would leave the game. The test framework makes a new instance for each case, so the player is
 * not shared, and Dispose ends it.
 */
using Engine;
using Player;
using Vesk.Engage;
using Vesk.Persistence;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway.Tests;

public sealed class LinkTests : IDisposable
{
    private readonly ScenePlayer play = new();

    /// <summary>
    /// Read afresh on each use, so a condition that waits for the clovers sees them change.
    /// </summary>
    private int Clovers => play.Get<CloverPersistence>().Value;

    public void Dispose() => play.Dispose();

    [Fact]
    public void The_page_pays_once_after_the_visit()
    {
        play.Begin(GameState.Level7WithFriends);
        // The numbers are the clovers before the visit. The first round goes from 120 to 140, the
        // second starts and ends at 140, so the 20 are paid once.
        foreach (var before in (int[])[120, 140])
        {
            play.TapAndWait("DropDownMenu/Button");
            play.TapAndWait("PhotoPageButton");
            // Checked before Ok is tapped: opening the card alone must not pay.
            Assert.Equal(before, Clovers);
            play.TapAndWait("LinkCard/Container/Panel/Ok");
            Assert.Equal(140, Clovers);
            play.Wait(seconds: 2);
        }
        Assert.True(play.Get<Preferences>().Get("instagramTravelLinkTagIsRewarded", false));
    }

    [Fact]
    public void The_invitation_is_copied_and_pays_after_nine_seconds()
    {
        var copied = "";
        // Catches the copied text in a variable. The delegate must be in place before Copy is
        // tapped.
        play.Application.Get<LocalLinks>().Clipboard = text => copied = text;
        play.Application.Get<LinkSettings>().Invitation = "https://example.org/park";
        play.Begin(GameState.Level7WithFriends);
        play.TapAndWait("InviteFriendButton");
        Assert.Equal("", copied);
        play.TapAndWait("ShareSheet/Container/Panel/Copy");
        play.TapAndWait("ShareSheet/Container/Panel/Ok");
        Assert.EndsWith("on me: https://example.org/park", copied);
        // The two waits enclose the moment of payment. The taps before them take time as well, so
        // the waits add up to less than the nine seconds in the test's name.
        play.Wait(seconds: 7);
        Assert.Equal(120, Clovers);
        play.Wait(seconds: 1);
        Assert.Equal(140, Clovers);
        Assert.True(play.Get<Preferences>().Get("InviteFriendReward", false));

    }

    /// <summary>The purse of the park lies behind the shop.</summary>
    [Fact]
    public void Clovers_that_come_while_the_shop_is_open_do_not_fly_over_it()
    {
        play.Begin(GameState.Level7WithFriends);
        play.TapAndWait("InviteFriendButton");
        // Leaves the sheet by the back key, without Copy or Ok. The clovers come all the same, and
        // by then the shop is open.
        play.Stage.Input.PressBack();
        play.OpenShop(ShopTab.Id.Furniture);
        play.WaitUntil(() => Clovers == 140, "the clovers");
        // Gives an icon a few frames to appear after the payment, otherwise its absence would
        // prove little.
        play.Step(5);
        Assert.Null(play.Find("UIRewardEffects").FindActive("Icon"));
    }

    [Fact]
    public void The_invitation_waits_for_its_level_except_after_the_closet()
    {
        play.Begin(GameState.TutorialsDone);
        var button = play.Find("InviteFriendButton").Get<InviteFriendButton>();
        Assert.False(button.IsShowing);
        // Each pair holds a window and whether the button shows once that window has closed. The
        // shop comes a second time to show that the closet's effect does not last.
        foreach (var (window, returns) in ((Window, bool)[])[(play.Get<Shop>(), false), (play.Get<Closet>(), true), (play.Get<Shop>(), false)])
        {
            window.Show();
            play.Step();
            window.Hide();
            play.Step();
            Assert.Equal(returns, button.IsShowing);
        }
    }

    [Fact]
    public void Before_the_costume_tutorial_the_invitation_is_there_only_until_something_hides_it()
    {
        // Prepare is used instead of Begin so that the tutorial's flag can be cleared before the
        // park opens.
        GameStates.Prepare(play.Application, GameState.Level7WithFriends);
        play.Application.Get<Preferences>().Set(TutorialManager.KeyOf(TutorialManager.Sequence.Furball), false);
        play.OpenPark();
        var button = play.Find("InviteFriendButton").Get<InviteFriendButton>();
        Assert.True(button.IsShowing);
        play.Get<Shop>().Show();
        play.Step();
        play.Get<Shop>().Hide();
        play.Step();
        Assert.False(button.IsShowing);
    }

    [Theory]
    [InlineData("https://example.org/a", true)]
    [InlineData("http://example.org/", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("/bin/sh", false)]
    public void Only_web_addresses_reach_the_browser(string address, bool opens)
    {
        var links = play.Application.Get<LocalLinks>();
        var opened = false;
        // Stands in for the browser and only notes that it was called. A refused address must
        // leave the flag false, and an exception from Open would fail the case too.
        links.Browser = _ => opened = true;
        links.Open(address);
        Assert.Equal(opens, opened);
    }

    [Fact]
    public void Link_buttons_open_their_addresses_and_the_pop_up_stops_time_until_it_has_folded()
    {
        play.Begin(GameState.TutorialsDone);
        var opened = new List<string>();
        var settings = play.Get<LinkSettings>();
        // Keeps only the path of each address. It is in escaped form, which is why the space in
        // "our park" is expected as %20 below.
        play.Get<LocalLinks>().Browser = address => opened.Add(address.AbsolutePath);
        settings.PopUp = "https://example.org/news";
        settings.PhotoProfiles = "https://example.org/";
        settings.Page = "our park";
        var popUp = new Layers("PopUp");
        var dialog = new LinkDialog(popUp);
        play.Find("Hud").Add(new Column("Links")
        {
            Components = [dialog],
            Children =
            [
                popUp,
                new Button("Help", "Help", Theme.Go) { Components = [new GoLink("https://example.org/help")] },
                new Button("Page", "Page", Theme.Go) { Components = [new Instagram(), new HashTagButton()] },
            ],
        });
        play.Step(2);

        play.TapAndWait("Links/Help");
        play.TapAndWait("Links/Page");
        dialog.Show();
        play.Wait(seconds: .4);
        // The dialog folds after this call. A tenth of a second later it still shows and game
        // speed is 0; two tenths after that it is gone and the speed is 1 again.
        dialog.GoLink();
        play.Wait(seconds: .1);

        Assert.Equal(["/help", "/our%20park", "/news"], opened);
        Assert.True(dialog.IsShowing);
        Assert.Equal(0, play.Stage.Clocks.GameSpeed);
        play.Wait(seconds: .2);
        Assert.False(dialog.IsShowing);
        Assert.Equal(1, play.Stage.Clocks.GameSpeed);
    }

    [Fact]
    public void The_rating_is_asked_for_at_its_levels_until_it_is_given()
    {
        play.Begin(GameState.Level7WithFriends);
        // Null means that no question is expected. "Later" at level 4 leaves it open, so it
        // returns at level 6, and after "Rate" it stays away at level 10.
        foreach (var (level, answer) in ((int, string?)[])[(4, "Later"), (5, null), (6, "Rate"), (10, null)])
        {
            var popUp = play.Get<LevelContentsUnlockPopUp>();
            popUp.Bind(level);
            popUp.Show();
            play.Wait(seconds: 1);
            popUp.Hide();
            play.Wait(seconds: .5);
            Assert.Equal(answer != null, play.Get<RateUs>().IsShowing);
            if (answer != null)
                play.TapAndWait($"RateUs/Container/Panel/Answers/{answer}");
        }
        Assert.NotNull(play.Stage.Find("LinkCard"));
    }
}
