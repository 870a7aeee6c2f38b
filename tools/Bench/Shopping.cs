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
        var shop = scene.Container.Get<Shop>();
        var worst = Enum.GetValues<ShopTab.Id>().Max(tab => Browse(bench, shop, () => shop.Open(tab)));
        shop.Close();
        var catalog = scene.Container.Get<Catalog>();
        worst = Math.Max(worst, Browse(bench, catalog, () => catalog.Open()));
        bench.Game.Stage.Close(scene);
        return worst;
    }

    /// <summary>The same for both tabs of the album and for the closet, with every pet owned.</summary>
    public static double WorstAlbumFrame(BenchGame bench)
    {
        var scene = OpenPark(bench, GameState.OwnsEverything);
        var album = scene.Container.Get<Album>();
        var worst = Enum.GetValues<Album.Tab>().Max(tab => Browse(bench, album, () => album.Open(tab)));
        album.Close();
        var closet = scene.Container.Get<Closet>();
        worst = Math.Max(worst, Browse(bench, closet, () => closet.Open()));
        bench.Game.Stage.Close(scene);
        return worst;
    }

    /// <summary>The same while the map slides in and is painted for the first time.</summary>
    public static double WorstMapFrame(BenchGame bench)
    {
        var scene = OpenPark(bench, GameState.Level7WithFriends);
        var worst = Frame(bench, () => scene.Container.Get<ContextMenus>().CurrentMenu = scene.Container.Get<Map>());
        for (var i = 0; i < Clocks.FramesPerSecond || bench.Game.Stage.SpriteCache.IsBusy; i++)
            worst = Math.Max(worst, Frame(bench, static () => { }));
        bench.Game.Stage.Close(scene);
        return worst;
    }

    private static Scene OpenPark(BenchGame bench, GameState state)
    {
        GameStates.Prepare(bench.Game.Application, state);
        var scene = PlayScene.Open(bench.Game.Application);
        bench.WaitForPrewarming(scene);
        return scene;
    }

    private static double Browse(BenchGame bench, Component window, Action open)
    {
        var worst = Frame(bench, open);
        for (var i = 0; i < Clocks.FramesPerSecond / 2; i++)
            worst = Math.Max(worst, Frame(bench, static () => { }));
        var scroller = window.Object.GetBelow<Scroller>().FirstOrDefault();
        while (scroller != null && scroller.Offset < scroller.End)
            worst = Math.Max(worst, Frame(bench, () => scroller.GoTo(scroller.Offset + ScrollSpeed, atOnce: true)));
        return Math.Max(worst, TurnPages(bench, window));
    }

    /// <summary>In a wide window the album is a book.</summary>
    private static double TurnPages(BenchGame bench, Component window)
    {
        var worst = 0.0;
        while (window.Object.FindActive("NextPage") is Touchable next)
        {
            worst = Math.Max(worst, Frame(bench, next.Clicked!));
            for (var i = 0; i < Clocks.FramesPerSecond / 2; i++)
                worst = Math.Max(worst, Frame(bench, static () => { }));
        }
        return worst;
    }

    private static double Frame(BenchGame bench, Action input)
    {
        var before = ThreadTime.Milliseconds;
        input();
        bench.Window.Show(bench.Game.Stage);
        return ThreadTime.Milliseconds - before;
    }
}
