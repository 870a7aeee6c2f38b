using Brambleway;

namespace Tour;

public sealed class ParkStops : Stops
{
    protected override void Visit()
    {
        PlayScene.Open(Play.Application);
        Play.Wait(seconds: 3);
        Photograph("fresh");
        Play.Drag(new(360, 900), new(360, 400));
        Play.Wait(seconds: 1);
        Photograph("below");
        Play.Drag(new(360, 400), new(500, 1000));
        Zoom(20);
        Photograph("near");
        Zoom(-20);
        Photograph("far");
        Play.Stage.View.Resize(1600, 900);
        Play.Wait(seconds: 1);
        Photograph("wide");
    }

    private void Zoom(float turns)
    {
        Play.Stage.Input.Wheel(new(360, 640), turns);
        Play.Wait(seconds: 1);
    }
}
