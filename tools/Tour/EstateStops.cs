using Brambleway;
using Player;

namespace Tour;

/// <summary>A park of 20 yards.</summary>
public sealed class EstateStops : Stops
{
    protected override void Visit()
    {
        Estate.Furnish(Play.Application, yards: 20);
        PlayScene.Open(Play.Application);
        Play.Wait(seconds: 3);
        Photograph("home");
        Play.Stage.Input.Wheel(new(360, 640), turns: -8);
        Play.Wait(seconds: 1);
        Photograph("far");
        Play.Stage.Input.Wheel(new(360, 640), turns: -30);
        Play.Wait(seconds: 1);
        Photograph("farthest");
    }
}
