/*
 * Plays through the gallery scene in one go: taps on animals, a toy and a language, then a drag
 * and zoom, a window, the strangers and a search by keyboard. The state carries over from picture
 * to picture, so the order of the steps matters.
 */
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

        Play.Tap("Corgi");
        Play.Tap("Yarn");
        Play.Tap("한국어");
        Play.Wait(seconds: .8);
        Photograph("played");

        Play.Drag(new Vector2(360, 900), new Vector2(360, 700));
        Play.Stage.Input.Wheel(new Vector2(360, 640), turns: 7);
        Play.Wait(seconds: .2);
        Photograph("near");

        Play.Tap("Menu");
        Play.Wait(seconds: 1);
        Photograph("window");

        Play.Tap("Strangers");
        Play.Tap("Place");
        Play.Wait(seconds: 1);
        Photograph("strangers");
        Play.Tap("Strangers");

        Play.Tap("Search");
        // The text goes in after the tap on Search, and Enter sends it off.
        Play.Stage.Keyboard.Type("tom");
        Play.Stage.Keyboard.Press(Engine.EditKey.Enter);
        Play.Wait(seconds: 1);
        Photograph("found");
    }
}
