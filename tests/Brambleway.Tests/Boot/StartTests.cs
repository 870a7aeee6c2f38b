/*
 * Runs the game from launch to the laid park inside a ScenePlayer and checks what opens, what
 * survives a restart and what the splash screen shows. Prepare builds a player on the temporary
 * folder, and calling it again in the same test acts as a restart on the same data. Laid then sums
 * up the tiles and fences of the player that is current. xUnit makes a new instance for each test
 * case, so no two cases share a folder, and Dispose ends the last player before it deletes the
 * folder.
 */
using System.Runtime.CompilerServices;
using Engine;
using Player;
using R3;
using Vesk.UI;
using Vesk.Util;

namespace Brambleway.Tests;

/// <summary>From the start of the program to the open park.</summary>
public sealed class StartTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("brambleway");
    /// <summary>
    /// Null until a test assigns it, which Play_opens_in_any_case uses to tell whether its switch
    /// has already made a player. Dispose needs it set.
    /// </summary>
    private ScenePlayer play = null!;

    private string Preferences => Path.Combine(folder.FullName, "preferences.json");

    /// <summary>
    /// Plays two runs on one folder. The first must lay the whole park and raise "start" and "end"
    /// once each, in that order; the second must find the same park and the same coins.
    /// </summary>
    [Fact]
    public void A_new_player_finds_a_fenced_lawn_and_keeps_everything_from_then_on()
    {
        Prepare();
        var events = new List<string>();
        play.Application.Get<GameStarter.StartGameSubject>().Stream.Subscribe(_ => events.Add("start"));
        play.Start();
        play.Get<GameStarter.TransitEndSubject>().Stream.Subscribe(_ => events.Add("end"));
        Assert.False(play.Get<GameStarter>().IsStart);
        play.Wait(seconds: 1.5);

        Assert.Equal(["start", "end"], events);
        Assert.Equal(("169 of 169", "32 of 32"), Laid());
        Assert.InRange(Get<Tile>().Placed.Values.Count(tile => tile.Id == Tile.Id.SummerGrass2), 4, 6);
        // The balance is moved away from what a new game starts with; otherwise the comparison
        // after the restart would also pass if nothing had been saved.
        Get<CoinPersistence>().AddValue(5);
        var coins = Get<CoinPersistence>().Value;
        play.Stage.Tell(ApplicationEvent.Quitting);

        Prepare();
        play.Start();
        play.Wait(seconds: 1.5);
        Assert.Equal(("169 of 169", "32 of 32"), Laid());
        Assert.Equal(coins, Get<CoinPersistence>().Value);
    }

    /// <summary>
    /// Two absences are reported, one while analytics is silent and one after it works, yet the
    /// expected list holds a single pause and a single resume. Recording begins after Start, so the
    /// launch event has to arrive later than that.
    /// </summary>
    [Fact]
    public void Launches_and_absences_are_logged_once_analytics_is_ready()
    {
        Prepare();
        Get<LocalAnalytics>().Mode = StandInMode.Silent;
        play.Start();
        var events = play.RecordEvents();
        play.Stage.Tell(ApplicationEvent.Paused);
        play.Stage.Tell(ApplicationEvent.Resumed);
        Get<LocalAnalytics>().Mode = StandInMode.Works;
        play.Step(2);
        play.Stage.Tell(ApplicationEvent.Paused);
        play.Stage.Tell(ApplicationEvent.Resumed);
        // Screen views are dropped because only the launch and the absences matter here.
        Assert.Equal(["launch", "pause", "resume"], events.Select(sent => sent.Name).Where(name => name != "screen_view"));
    }

    /// <summary>
    /// The tent and the 3 coins are saved explicitly before quitting, so the next start does find
    /// data on the disk and has to discard it: no furniture, and the default number of coins.
    /// </summary>
    [Fact]
    public void A_game_left_during_the_first_tutorial_starts_anew()
    {
        Prepare();
        Get<Furniture>().Create(Furniture.Id.Tent);
        Get<CoinPersistence>().Value = 3;
        Get<ItemStores>().Save();
        play.Stage.Tell(ApplicationEvent.Quitting);

        Prepare();
        play.Start();
        Assert.Equal(0, Get<Furniture>().GetOwnNum());
        Assert.Equal(Get<CoinPersistence>().GetDefault(), Get<CoinPersistence>().Value);
    }

    /// <summary>The game opens, whatever it finds on the disk and in the network.</summary>
    [Theory]
    [InlineData("damaged preferences")]
    [InlineData("damaged fences")]
    [InlineData("nothing can be written")]
    [InlineData("dead dead")]
    [InlineData("lying silent")]
    public void Play_opens_in_any_case(string trouble)
    {
        // The two network cases expect no logged error, so they get null, which a using
        // declaration accepts and skips at the end.
        using var errors = trouble is "dead dead" or "lying silent" ? null : new ExpectedErrors("SafeFile");
        using var servers = new TimeServers();
        switch (trouble)
        {
            case "damaged preferences":
                File.WriteAllText(Preferences, "{ \"UserLevel\": ");
                break;
            case "damaged fences":
                File.WriteAllText(Path.Combine(folder.FullName, "fence.json"), "[]");
                break;
            case "nothing can be written":
                // A folder that occupies the name of the ".json.new" file keeps a file of that
                // name from being created, so writing fails without any change to access rights.
                foreach (var file in (string[])["preferences", "plain", "furniture", "fence", "tile"])
                    Directory.CreateDirectory(Path.Combine(folder.FullName, $"{file}.json.new"));
                break;
            default:
                // Each word of the case opens one server: "lying silent" gives a lying one and a
                // silent one. The time-outs of 50 milliseconds and the single retry keep the real
                // waiting short.
                Prepare(new()
                {
                    Servers = [.. trouble.Split(' ').Select(servers.Open)],
                    ConnectTimeOut = TimeSpan.FromMilliseconds(50),
                    MaxConnectTimeOut = TimeSpan.FromMilliseconds(50),
                    MaxRetry = 1,
                    HasNetwork = () => true,
                });
                break;
        }
        // The file cases get their player only now, after the damage is on the disk. The network
        // cases already have one, and a second Prepare would replace it with a player without
        // their settings.
        if (play == null)
            Prepare();
        play!.Start();
        play.Wait(seconds: 1.5);
        Assert.True(play.Get<GameStarter>().IsStart);
        Assert.Equal(("169 of 169", "32 of 32"), Laid());
    }

    /// <summary>A listener that throws stands for any failure in that step.</summary>
    [Fact]
    public void Play_opens_after_an_error_while_the_park_is_laid()
    {
        using var errors = new ExpectedErrors("An unforeseen failure.");
        play = new ScenePlayer(dataFolder: folder.FullName) { IsNewcomer = true };
        PlayScene.Open(play.Application);
        // Subscribed only after the scene is opened, so the failure strikes a later write. The
        // event is static and outlives this test, which is why Throw removes itself.
        Vesk.Persistence.SafeFile.Written += Throw;
        play.WaitUntil(() => play.Get<GameStarter>().IsTransitEnd, "the opening");

        static void Throw(string path)
        {
            // Removed before throwing, so exactly one write fails and later writes go through.
            Vesk.Persistence.SafeFile.Written -= Throw;
            throw new InvalidOperationException("An unforeseen failure.");
        }
    }

    [Fact]
    public void The_splash_shows_the_loading_step_and_changes_its_posts()
    {
        Prepare();
        var texts = new List<string>();
        var posts = new HashSet<string>();
        var fullest = 0f;
        play.Game.Start();
        // The callback runs repeatedly until it returns true, which happens once the splash screen
        // is no longer showing. Until then each call samples the texts, the posts and the
        // progress.
        play.WaitForWorkers(
            () =>
            {
                if (!play.Application.Get<SplashScreen>().IsShowing)
                    return true;
                var text = ((Label)play.Find("SplashScreen/Container/Loading/Text")).Text;
                // A text is added only if it differs from the last one, so many samples of one
                // step leave one entry and the list shows the order of the steps.
                if (text != "" && texts.LastOrDefault() != text)
                    texts.Add(text);
                // The posts go into a set, so the later count of 2 means two different texts,
                // however often each was sampled.
                if (((Label)play.Find("Post/Line")).Text is var post and not "")
                    posts.Add(post);
                Assert.False(play.Find(nameof(NoInternetConnectionDialog)).Get<NoInternetConnectionDialog>().IsShowing);
                fullest = Math.Max(fullest, Get<BramblewaySplashScreen>().Progress);
                return false;
            },
            "the park");

        Assert.Equal(["Finding where you left everything....", "Sweeping the paths....", "Waking up the guests...."], texts);
        Assert.Equal(1, fullest);
        Assert.Equal(2, posts.Count);
        Assert.InRange(play.Stage.Clocks.Real.Seconds, 4, 6);
    }

    /// <summary>
    /// The sizes run from nearly square to very wide: 1280 by 1024 is a ratio of 1.25, and 1728 by
    /// 720 is 2.4.
    /// </summary>
    [Theory]
    [InlineData(1024, 768)]
    [InlineData(1280, 1024)]
    [InlineData(1600, 900)]
    [InlineData(1728, 720)]
    public void A_landscape_window_shows_the_title_beside_the_post(int width, int height)
    {
        Prepare();
        play.Game.Start();
        play.Stage.View.Resize(width, height);
        play.Step(2);
        var (screen, post) = (Place("SplashScreen"), Place("Post"));
        foreach (var part in (Area[])[Place("Heading"), Place("Loading")])
        {
            Assert.False(part.Overlaps(post));
            Assert.InRange(part.Left, screen.Left, screen.Right);
            // The lower bound comes first, so Bottom is the smaller number: heights grow upwards
            // here.
            Assert.InRange(part.Top, screen.Bottom, screen.Top);
        }
        Assert.InRange(post.Right, screen.Left, screen.Right);
        Assert.InRange(post.Top, screen.Bottom, screen.Top);

        Area Place(string name) => ((Element)play.Find(name)).WorldArea;
    }

    [Fact]
    public void The_first_post_appears_as_a_whole()
    {
        Prepare();
        play.Game.Start();
        play.Step();
        var post = (Element)play.Find("Post");
        // One step after the start the post may be at most .01 opaque; .4 seconds after the paint
        // it must be exactly 1.
        Assert.InRange(post.Opacity, 0, .01f);
        play.Paint();
        play.Wait(seconds: .4);
        Assert.Equal(1, post.Opacity);
    }

    /// <summary>Also parts of windows that are built when they are first opened.</summary>
    [Fact]
    public void The_play_scene_binds_all_that_components_inject()
    {
        Prepare();
        play.Start();
        var park = play.Stage.Scenes[^1].Container;
        // Abstract and open generic types are left out, since no object of them can be made.
        var components = typeof(PlayScene).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(Component)) && type is { IsAbstract: false, ContainsGenericParameters: false });
        // The objects are made without running a constructor, so only the injection is tried.
        // Record.Exception gives null on success and OfType drops the nulls, so a failure lists
        // the messages of all components that could not be injected, not just the first.
        Assert.Empty(components
            .Select(type => Record.Exception(() => park.Inject(RuntimeHelpers.GetUninitializedObject(type)))?.Message)
            .OfType<string>());
    }

    [Fact]
    public void A_missing_scene_object_is_named_in_the_error()
    {
        Prepare();
        // The scene root has no children, so the search for "Game" must fail, and the message must
        // quote the name.
        var bindings = new PlayBindings(new Container(play.Application), new SceneObject("Empty"));
        var exception = Assert.Throws<InvalidOperationException>(() => bindings.Found<GameStarter>("Game"));
        Assert.Contains("\"Game\"", exception.Message);
    }

    public void Dispose()
    {
        play.Dispose();
        folder.Delete(recursive: true);
    }

    /// <summary>
    /// Reads from the application rather than the scene, so it also works before Start.
    /// </summary>
    private T Get<T>() => play.Application.Get<T>();

    /// <summary>Ends the game that runs, and prepares the next one on the same data.</summary>
    private void Prepare(NTPTime.Settings? network = null)
    {
        // The old player is ended before the new one opens the same folder; on the first call
        // there is none.
        play?.Dispose();
        play = new ScenePlayer(dataFolder: folder.FullName, network: network);
    }

    /// <summary>
    /// Gives placed and owned counts as text, such as "169 of 169", so a failed comparison shows
    /// both numbers.
    /// </summary>
    private (string Tiles, string Fences) Laid()
    {
        var (tile, fence) = (Get<Tile>(), Get<Fence>());
        return ($"{tile.Placed.Count} of {tile.GetOwnNum()}", $"{fence.Placed.Count} of {fence.GetOwnNum()}");
    }
}
