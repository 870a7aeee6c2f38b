/*
 * Drives the windows of the game through their openings, tabs, scrolling and pages, and returns
 * the longest frame of each tour. Every public method prepares a game state, opens a park, sends
 * its inputs through Frame, closes the scene and reports. Frame times an input together with the
 * drawing that follows it, and one LongestFrame collects the whole tour. The park's own opening
 * and prewarming come before the first timed frame.
 */
using Brambleway;
using Engine;
using Player;

namespace Bench;

/// <summary>The slowest frame on the main thread while every tab of the shop and the catalog open and scroll to their ends.</summary>
internal static class Shopping
{
    /// <summary>Design units a frame: a quick swipe.</summary>
    private const float ScrollSpeed = 60;

    public static double WorstFrame(BenchGame bench)
    {
        var scene = OpenPark(bench, GameState.Level7WithFriends);
        var longest = new LongestFrame();
        var shop = scene.Container.Get<Shop>();
        foreach (var tab in Enum.GetValues<ShopTab.Id>())
            Browse(bench, longest, $"{tab} of the shop", shop, () => shop.Open(tab));
        // Closed outside a timed frame, so the shop neither counts here nor stays open under the
        // catalog.
        shop.Close();
        var catalog = scene.Container.Get<Catalog>();
        Browse(bench, longest, "the catalog", catalog, () => catalog.Open());
        bench.Game.Stage.Close(scene);
        return longest.Report();
    }

    /// <summary>The same for both tabs of the album and for the closet, with every pet owned.</summary>
    public static double WorstAlbumFrame(BenchGame bench)
    {
        var scene = OpenPark(bench, GameState.OwnsEverything);
        var longest = new LongestFrame();
        var album = scene.Container.Get<Album>();
        foreach (var tab in Enum.GetValues<Album.Tab>())
            Browse(bench, longest, $"{tab} of the album", album, () => album.Open(tab));
        album.Close();
        var closet = scene.Container.Get<Closet>();
        Browse(bench, longest, "the closet", closet, () => closet.Open());
        bench.Game.Stage.Close(scene);
        return longest.Report();
    }

    /// <summary>The same while the map slides in and is painted for the first time.</summary>
    public static double WorstMapFrame(BenchGame bench)
    {
        var scene = OpenPark(bench, GameState.Level7WithFriends);
        var longest = new LongestFrame();
        // The map is also fetched inside the input, so whatever that costs belongs to the opening
        // frame.
        Frame(bench, longest, "opening the map", () => scene.Container.Get<ContextMenus>().CurrentMenu = scene.Container.Get<Map>());
        // Runs for at least one second's worth of frames, and longer while sprites are still being
        // painted. Without the first condition a cache that is idle at once would end the tour
        // during the slide.
        for (var i = 0; i < Clocks.FramesPerSecond || bench.Game.Stage.SpriteCache.IsBusy; i++)
            Frame(bench, longest, "on the map", static () => { });
        bench.Game.Stage.Close(scene);
        return longest.Report();
    }

    /// <summary>The same while the editor opens over a furnished park, and each of its tabs.</summary>
    public static double WorstEditorFrame(BenchGame bench)
    {
        GameStates.Prepare(bench.Game.Application, GameState.Level7WithFriends);
        Estate.Furnish(bench.Game.Application, yards: 4);
        // The overload without a state is needed here: the other would prepare the game again
        // after it was furnished.
        var scene = OpenPark(bench);
        var longest = new LongestFrame();
        var editor = scene.Container.Get<BaseEditor>();
        Frame(bench, longest, "opening the editor", () => editor.Open());
        foreach (var tab in new EditorTab[] { scene.Container.Get<FurnitureTab>(), scene.Container.Get<FenceTab>(), scene.Container.Get<TileTab>() })
        {
            Frame(bench, longest, $"opening {tab.GetType().Name}", () => editor.CurrentTab = tab);
            Rest(bench, longest, $"after opening {tab.GetType().Name}");
        }
        editor.Close();
        bench.Game.Stage.Close(scene);
        return longest.Report();
    }

    private static Scene OpenPark(BenchGame bench, GameState state)
    {
        GameStates.Prepare(bench.Game.Application, state);
        return OpenPark(bench);
    }

    private static Scene OpenPark(BenchGame bench)
    {
        var scene = PlayScene.Open(bench.Game.Application);
        bench.WaitForPrewarming(scene);
        return scene;
    }

    private static void Browse(BenchGame bench, LongestFrame longest, string place, Component window, Action open)
    {
        Frame(bench, longest, $"opening {place}", open);
        Rest(bench, longest, $"after opening {place}");
        // Searched only after the window has opened and rested. A window without a scroller skips
        // the loop, as does one whose content ends where it starts.
        var scroller = window.Object.GetBelow<Scroller>().FirstOrDefault();
        // The offset is read anew for each frame. With an end at 150, frames start at 0, 60 and
        // 120, and the third reaches the end.
        while (scroller != null && scroller.Offset < scroller.End)
            Frame(bench, longest, $"scrolling {place}", () => scroller.GoTo(scroller.Offset + ScrollSpeed, atOnce: true));

        // In a wide window the album is a book.
        while (window.Object.FindActive("NextPage") is Touchable next)
        {
            Frame(bench, longest, $"turning a page of {place}", next.Clicked!);
            Rest(bench, longest, $"after turning a page of {place}");
        }
    }

    private static void Rest(BenchGame bench, LongestFrame longest, string place)
    {
        // Counts frames and not time: half a second at the game's rate. Work that an opening
        // leaves to later frames is caught here, under a place name of its own.
        for (var i = 0; i < Clocks.FramesPerSecond / 2; i++)
            Frame(bench, longest, place, static () => { });
    }

    private static void Frame(BenchGame bench, LongestFrame longest, string place, Action input)
    {
        // The input runs after Begin, so that its work counts. The text for the place was built by
        // the caller before that and does not.
        longest.Begin();
        input();
        bench.Window.Show(bench.Game.Stage);
        longest.End(place);
    }
}
