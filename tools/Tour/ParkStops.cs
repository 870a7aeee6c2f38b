/*
 * Photographs the park from several distances and places, ending in snow. Each picture starts from
 * where the camera was left by the one before, so the drags and zooms depend on their order.
 */
using System.Numerics;
using Brambleway;

namespace Tour;

public sealed class ParkStops : Stops
{
    public override Shape[] Shapes => [Shape.Wide, Shape.Phone];

    protected override void Visit()
    {
        PlayScene.Open(Play.Application);
        Play.Wait(seconds: 3);

        // The weather is drawn at random.
        Play.Get<SnowingPlayer>().Stop();
        Play.Wait(seconds: 7);

        // The path to the stand fades in once it is painted.
        Play.Paint();
        Play.Wait(seconds: 1);
        Photograph();
        Play.Drag(Middle + new Vector2(0, 250), Middle - new Vector2(0, 250));
        Play.Wait(seconds: 1);
        Photograph("below");
        // Takes back the 500 of the first drag and goes 125 further, and 140 sideways.
        Play.Drag(Middle - new Vector2(0, 250), Middle + new Vector2(140, 375));
        Zoom(20);
        Photograph("near");
        Zoom(-20);
        Photograph("far");
        Play.Get<MainCamera>().Focus(Play.Get<Areas>().GetArea(Areas.Id.My)!.Home);
        LetItSnow();
        Photograph("snow");
    }
}
