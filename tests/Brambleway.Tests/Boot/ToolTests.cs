/*
 * Opens the play scene for each test and tries the helpers meant for testers: the QA panel, the
 * level bench, the platform switcher, the cell display and the advertisement trial. The
 * constructor opens the scene and steps once, so every test starts with its objects in place, and
 * Dispose ends the player.
 */
using Engine;
using Player;

namespace Brambleway.Tests;

public sealed class ToolTests : IDisposable
{
    private readonly ScenePlayer play = new();

    public ToolTests()
    {
        PlayScene.Open(play.Application);
        play.Step();
    }

    [Fact]
    public void Players_see_no_tools()
    {
        var qa = play.Find("QABuild");
        // Switching the object off and on again and calling UpdateView gives the panel several
        // chances to appear; it must stay hidden after all of them.
        qa.Active = false;
        qa.Active = true;
        play.Get<QABuild>().UpdateView();
        play.Step();
        Assert.False(qa.Find("Panel").Active);
        Assert.Null(play.Stage.Find("Monitoring"));
        Assert.Null(play.Stage.Find("FPS"));
    }

    [Fact]
    public void Testers_get_a_full_purse()
    {
        var (coins, yarn) = (play.Application.Get<CoinPersistence>(), play.Application.Get<FurBallPersistence>());
        play.Get<QABuild>().OnInCreaseCurrency();
        Assert.Equal(101_700, coins.Value);
        Assert.Equal(yarn.GetMax(), yarn.Value);
    }

    [Fact]
    public void Testers_switch_the_snow_and_reach_the_top_level()
    {
        var qa = play.Get<QABuild>();
        var snow = play.Get<SnowingPlayer>();
        // The same button starts and stops the snow: the first click must start it, the second
        // must stop it.
        qa.OnSnowModeClick();
        Assert.True(snow.IsPlaying);
        qa.OnSnowModeClick();
        qa.OnMaxLevelClick();
        Assert.False(snow.IsPlaying);
        Assert.Equal(User.Level.Lv13, play.Get<User>().CurrentLevel);
    }

    /// <summary>
    /// Each row pairs a level with the experience at which it begins, so level 3 must be set with
    /// exactly 3100.
    /// </summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(3, 3100)]
    public void The_test_bench_goes_to_the_start_of_a_level(int level, int experience)
    {
        play.Stage.Scenes[^1].Container.Make<RuntimeTest>().LevelUp(level);
        Assert.Equal((level, experience), ((int)play.Get<User>().CurrentLevel, play.Get<User>().Experience));
    }

    [Fact]
    public void The_platform_switcher_refuses_an_object_that_starts_active()
    {
        using var errors = new ExpectedErrors("ios object must be deactivate on awake");
        // The "Store" object is passed as it was built, without being made inactive, which is what
        // the expected error complains about.
        play.Find("Park").Add(new PlatformSwitcher(android: [], ios: [new("Store")], editor: []));
    }

    [Fact]
    public void Every_cell_around_the_middle_shows_its_numbers()
    {
        play.Find("Park").Add(new SceneObject("Cells") { Components = [new CellDisplayer(new(1, 1))] });
        play.Step();
        var tiles = play.Find("TestTilePool").Children.Where(static tile => tile.Active).ToArray();
        // Ordinal order puts "-" before "0" and "1", so "w(-1,1)" comes before "w(0,0)". Inactive
        // tiles of the pool were filtered out beforehand.
        Assert.Equal(
            ["w(-1,-1)", "w(-1,0)", "w(-1,1)", "w(0,0)", "w(1,-1)", "w(1,0)", "w(1,1)"],
            tiles.Select(static tile => ((Label)tile.Find("WorldText")).Text).Order(StringComparer.Ordinal));
    }

    [Fact]
    public void An_advertisement_is_tried_out()
    {
        var status = new Label("Status");
        var ads = new TestISRewardAds(status);
        play.Show(status, new Element("Try") { Components = [ads] });
        play.Wait(seconds: .2);
        ads.OnClick();
        // The waits follow the steps of the trial: 5.1 seconds after the click the label still
        // reads "Request Show", claiming turns it to "Reward Success", and 2.1 seconds later that
        // message is gone.
        play.Wait(seconds: 5.1);
        Assert.Equal("Request Show", status.Text);
        play.Tap("Advertisement/Claim");
        Assert.Equal("Reward Success", status.Text);
        play.Wait(seconds: 2.1);
        Assert.Equal("Status", status.Text);
    }

    public void Dispose() => play.Dispose();
}
