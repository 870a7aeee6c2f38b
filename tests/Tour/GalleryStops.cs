using System.Numerics;
using Brambleway;

namespace Tour;

public sealed class GalleryStops : Stops
{
    protected override void Visit()
    {
        GalleryScene.Show(Play.Game);
        Play.Wait(seconds: .5);
        Photograph("park");

        Play.Drag(new Vector2(360, 900), new Vector2(360, 600));
        Play.Stage.Input.Wheel(new Vector2(360, 640), turns: 5);
        Play.Wait(seconds: .2);
        Photograph("near");
    }
}
