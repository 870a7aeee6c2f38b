using Brambleway;
using Player;

namespace Tour;

public sealed class MapStops : Stops
{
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
        Photograph("open");
        GameStates.SetLevel(Play.Application, 7);
        Play.Wait(seconds: 1);
        InEveryLanguage("level7");
    }
}
