using Boards;
using Brambleway;
using SkiaSharp;
using Vesk.Localize;

namespace Tour;

/// <summary>Every shared move and effect, each at several moments.</summary>
public sealed class EffectStops : Stops
{
    private static readonly SKRectI Middle = SKRectI.Create(180, 200, 360, 440);
    private static readonly SKRectI Above = SKRectI.Create(720, 740);

    protected override void Visit()
    {
        EffectsBoard.Show(Play.Game);
        Play.Wait(seconds: 4);
        Photograph("board");
        Try(
            ("Show up", .36), ("Punch", .3), ("Jump", .64), ("Jelly", .6), ("Shake", .4), ("Shake longly", .84), ("Blink", .94), ("Leave", .5));
        Turn("pages");
        Try(("Great", 1.3), ("Number", 1.4), ("Gain", 1));
        Play.Application.Get<Language>().ChangeLanguage(SystemLanguage.Japanese);
        Try(("Good", 1.3));
        Play.Application.Get<Language>().ChangeLanguage(SystemLanguage.Spanish);
        Try(("Oops", 1.3));
        Play.Tap("Runs");
        Try("Coins", Above, seconds: 2.4, moments: 8);
        Try("Clovers", Above, seconds: 2.4, moments: 4);
        Try("Fireworks", Above, seconds: 2, moments: 8);
        Play.Tap("News");
        Play.Wait(seconds: 1);
        Photograph("news");
        Play.Tap("Option/Option");
        Play.Wait(seconds: 1);

        Turn("controls");
        Play.Wait(seconds: 2.45);
        Film("glint", SKRectI.Create(200, 1040, 280, 100), seconds: .7, moments: 6);
        Play.Tap("Gift");
        Play.Stage.Input.Press(new(284, 990));
        Play.Wait(seconds: 1.2);
        Photograph("held");
        Play.Stage.Input.Release();
    }

    private void Turn(string name)
    {
        Play.Drag(new(600, 1150), new(200, 1150), seconds: .1);
        Film(name, SKRectI.Create(0, 640, 720, 640), seconds: .36, moments: 4);
    }

    private void Try(params (string Button, double Seconds)[] moves)
    {
        foreach (var (button, seconds) in moves)
            Try(button, Middle, seconds, moments: 8);
    }

    private void Try(string button, SKRectI part, double seconds, int moments)
    {
        Play.Tap(button);
        Film(button.ToLowerInvariant().Replace(' ', '-'), part, seconds, moments);
        Play.Wait(seconds: .2);
    }
}
