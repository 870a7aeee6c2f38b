/*
 * Furnishes the show yard before the scene opens, then photographs it as it appears, zoomed out
 * and zoomed in.
 */
using Brambleway;
using Player;

namespace Tour;

public sealed class YardStops : Stops
{
    protected override void Visit()
    {
        ShowYard.Furnish(Play.Application);
        PlayScene.Open(Play.Application);
        Play.Wait(seconds: 3);
        Photograph("furnished");
        Play.Stage.Input.Wheel(new(360, 640), turns: -4);
        Play.Wait(seconds: 1);
        Photograph("whole");
        Play.Stage.Input.Wheel(new(360, 640), turns: 9);
        Play.Wait(seconds: 1);
        Photograph("near");
    }
}
