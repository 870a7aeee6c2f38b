/*
 * Photographs the park with its map closed, the open map, a locked place, the map at level 7 in
 * each language, and the map in winter. The locked place has to come before the level is raised,
 * and snow is stopped at the start so that it shows only in the last picture.
 */
using Brambleway;
using Player;

namespace Tour;

public sealed class MapStops : Stops
{
    public override Shape[] Shapes => [Shape.Wide, Shape.Phone];

    protected override void Visit()
    {
        ShowYard.Furnish(Play.Application);
        PlayScene.Open(Play.Application);
        Play.Wait(seconds: 1);
        Play.Get<SnowingPlayer>().Stop();
        Play.Wait(seconds: 3);
        Photograph("closed");
        Play.Tap("MapButton");
        Play.Wait(seconds: 1);
        Photograph();
        Play.Tap("Map/Container/Fountain");
        Play.Wait(seconds: .4);
        Photograph("locked");
        GameStates.SetLevel(Play.Application, 7);
        Play.Tap("MapButton");
        Play.Wait(seconds: 1);
        InEveryLanguage("level7");
        Play.Get<Map>().GoBack();
        Play.Get<SnowingPlayer>().Play(SnowingPlayer.Endless);
        Play.Wait(seconds: 7);
        Play.Tap("MapButton");
        Play.Wait(seconds: 1);
        Photograph("winter");
    }
}
