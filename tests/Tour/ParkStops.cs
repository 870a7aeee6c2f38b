/*
 * Photographs the park after opening, dragging and zooming, then again with 8 and with 20 yards.
 * Both helpers wait a second, so a picture can follow them directly.
 */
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
        Photograph("below");
        Zoom(20);
        Photograph("near");
        Zoom(-20);
        Photograph("far");
        Buy(8);
        Zoom(-20);
        Photograph("8-yards");
        Buy(20);
        Zoom(-20);
        Photograph("20-yards");
    }

    private void Zoom(float turns)
    {
        Play.Stage.Input.Wheel(new(360, 640), turns);
        Play.Wait(seconds: 1);
    }

    private void Buy(int yards)
    {
        var park = Play.Application.Get<MyArea>();
        // Counts from 1 each time, so the argument is the total wanted and not the number to add.
        for (var id = 1; id <= yards; id++)
            park.Contract((MyArea.Id)id);
        Play.Wait(seconds: 1);
    }
}
