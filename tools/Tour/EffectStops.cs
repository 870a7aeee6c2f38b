/*
 * Plays the effects of a board one by one and films each in a few moments. Furnish prepares the
 * park before the board is shown over it, and Turn swipes from one page of buttons to the next, so
 * the buttons named in Visit must be on the page that is open. Both forms of Try tap a button,
 * film at once and then let the effect run out. The seconds given with each button are the length
 * of its film.
 */
using System.Numerics;
using Boards;
using Brambleway;
using Engine;
using Player;
using SkiaSharp;

namespace Tour;

/// <summary>Every shared tween and effect, each at several moments.</summary>
public sealed class EffectStops : Stops
{
    /// <summary>
    /// Left, top, width and height: the part reaches from (120, 180) to (600, 680).
    /// </summary>
    private static readonly SKRectI Animal = SKRectI.Create(120, 180, 480, 500);
    /// <summary>
    /// Width and height alone, so this part starts at the top left corner.
    /// </summary>
    private static readonly SKRectI Above = SKRectI.Create(720, 740);

    public override Shape[] Shapes => [Shape.Phone];

    protected override void Visit()
    {
        Furnish();
        EffectsBoard.Show(Play.Game);
        Play.Wait(seconds: 6);
        // Falling snow would differ from film to film and blur what the effect itself does.
        Play.Get<SnowingPlayer>().Stop();
        Play.Paint();
        LookAt(Play.Find("SpringMat").Get<FurnitureGameObject>().GetSpriteCenter() - new Vector2(0, .35f), MainCamera.ZoomMin);
        Photograph("board");
        Try(("Show up", .36), ("Punch", .3), ("Jump", .64), ("Jelly", .6), ("Shake", .4), ("Blink", .94), ("Leave", .3));
        Turn("pages");
        Try(("Great", .56), ("Number", .56), ("Gain", .48));
        // The next two words are filmed in other languages, Good in Japanese and Oops in Spanish.
        Speak(SystemLanguage.Japanese);
        Try(("Good", .56));
        Speak(SystemLanguage.Spanish);
        Try(("Oops", .8));
        Speak(SystemLanguage.English);
        Play.Tap("Runs");
        Try("Coins", Above, seconds: 1.1, moments: 4);
        Try("Clovers", Above, seconds: 1.1, moments: 4);
        Play.Tap("News");
        Play.Wait(seconds: 1);
        Photograph("news");
        Play.Wait(seconds: 1.5);
        Film("fireworks", SKRectI.Create(720, 800), seconds: 1.2, moments: 4);
        Play.Tap("Option/Option");
        Play.Wait(seconds: 1);

        Turn("controls");
        var reflection = (Element)Play.Find("Gift").FindActive("Reflection")!;
        // Two waits are needed. X may already be below 0 in the middle of a glint, so the film
        // waits until it has passed 0 and then until it has jumped back, which is the start of a
        // new one.
        Play.WaitUntil(() => reflection.AnchoredPosition.X > 0, "the end of a glint");
        Play.WaitUntil(() => reflection.AnchoredPosition.X < 0, "the next glint");
        Film("glint", SKRectI.Create(150, 1050, 380, 120), seconds: .54, moments: 6);
        Play.Tap("Gift");
        // The pointer stays down through the wait and the photograph, until the release below.
        Play.Stage.Input.Press(new(284, 1010));
        Play.Wait(seconds: 1.2);
        Photograph("held");
        Play.Stage.Input.Release();
    }

    /// <summary>A picnic corner for the board's animal to sit in.</summary>
    private void Furnish()
    {
        GameStates.Prepare(Play.Application, GameState.TutorialsDone);
        Play.Application.Get<Cafe.NamePersistence>().Value = "Sunny Scoops";
        var yard = new Gardener(Play.Application);
        yard.Put(Furniture.Id.SpringMat, 15, 15);
        yard.Put(Furniture.Id.CherryBlossomTree, 12, 7);
        yard.Put(Furniture.Id.PinkFlower, 15, 20);
        yard.Put(Furniture.Id.YellowFlower, 20, 15);
        yard.Put(Furniture.Id.RoundBush, 11, 17);
    }

    private void Turn(string name)
    {
        // A quick swipe of 400 pixels to the left. Filming starts right after it, while the pages
        // still move, and covers the window from 640 down to 1280.
        Play.Drag(new(600, 1150), new(200, 1150), seconds: .1);
        Film(name, SKRectI.Create(0, 640, 720, 640), seconds: .36, moments: 4);
    }

    private void Try(params (string Button, double Seconds)[] moves)
    {
        foreach (var (button, seconds) in moves)
            Try(button, Animal, seconds, moments: 8);
    }

    private void Try(string button, SKRectI part, double seconds, int moments)
    {
        Play.Tap(button);
        // The button's words become the film's name: "Show up" gives "show-up".
        Film(button.ToLowerInvariant().Replace(' ', '-'), part, seconds, moments);
        Play.Wait(seconds: 1.5);
    }
}
