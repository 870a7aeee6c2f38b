using Brambleway;
using Engine;
using Player;

namespace Bench;

/// <summary>The slowest frame on the main thread while every tab of the shop and the catalog open and scroll to their ends.</summary>
internal static class Shopping
{
    /// <summary>Design units a frame: a quick swipe.</summary>
    private const float ScrollSpeed = 60;

    public static double WorstFrame(Bed bed)
    {
        var scene = OpenPark(bed, GameState.Level7WithFriends);
        var shop = scene.Container.Get<Shop>();
        var worst = Enum.GetValues<ShopTab.Id>().Max(tab => Browse(bed, shop, () => shop.Open(tab)));
        shop.Close();
        var catalog = scene.Container.Get<Catalog>();
        worst = Math.Max(worst, Browse(bed, catalog, catalog.Open));
        bed.Game.Stage.Close(scene);
        return worst;
    }

    /// <summary>The same for both tabs of the album and for the closet, with every pet owned.</summary>
    public static double WorstAlbumFrame(Bed bed)
    {
        var scene = OpenPark(bed, GameState.OwnsEverything);
        var album = scene.Container.Get<Album>();
        var worst = Enum.GetValues<Album.Tab>().Max(tab => Browse(bed, album, () => album.Open(tab)));
        album.Close();
        var closet = scene.Container.Get<Closet>();
        worst = Math.Max(worst, Browse(bed, closet, closet.Open));
        bed.Game.Stage.Close(scene);
        return worst;
    }

    private static Scene OpenPark(Bed bed, GameState state)
    {
        GameStates.Prepare(bed.Game.Application, state);
        var scene = PlayScene.Open(bed.Game.Application);
        bed.WaitForPrewarming(scene);
        return scene;
    }

    private static double Browse(Bed bed, Component window, Action open)
    {
        var worst = Frame(bed, open);
        for (var i = 0; i < Clocks.FramesPerSecond / 2; i++)
            worst = Math.Max(worst, Frame(bed, static () => { }));
        var scroller = window.Object.GetBelow<Scroller>().FirstOrDefault();
        while (scroller != null && scroller.Offset < scroller.End)
            worst = Math.Max(worst, Frame(bed, () => scroller.GoTo(scroller.Offset + ScrollSpeed, atOnce: true)));
        return worst;
    }

    private static double Frame(Bed bed, Action input)
    {
        var before = ThreadTime.Milliseconds;
        input();
        bed.Window.Show(bed.Game.Stage);
        return ThreadTime.Milliseconds - before;
    }
}
