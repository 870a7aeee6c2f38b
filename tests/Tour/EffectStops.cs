/*
 * Opens a board of effects and films them one after another, each started by a tap on its name.
 * The short ones are cropped to the middle of the window, while coins, clovers and fireworks take
 * its whole width.
 */
using Brambleway;
using SkiaSharp;

namespace Tour;

/// <summary>Every shared move and effect, each at several moments.</summary>
public sealed class EffectStops : Stops
{
    private static readonly SKRectI Middle = SKRectI.Create(180, 200, 360, 440);

    protected override void Visit()
    {
        EffectsBoard.Show(Play.Game);
        Play.Wait(seconds: 4);
        Photograph("board");
        // Each name is the label to tap, paired with the seconds to film; a longer effect needs a
        // larger number or its end is missed.
        foreach (var (name, seconds) in new[]
        {
            ("Show up", .36), ("Punch", .3), ("Jump", .64), ("Jelly", .6), ("Shake", .4), ("Shake longly", .84), ("Blink", .94), ("Leave", .5),
            ("Great", 1.3), ("Good", 1.3), ("Oops", 1.3), ("Number", 1.4), ("Balloon", 1),
        })
        {
            Play.Tap(name);
            // The label becomes part of a file name, so "Shake longly" turns into "shake-longly".
            Film(name.ToLowerInvariant().Replace(' ', '-'), Middle, seconds, moments: 8);
            Play.Wait(seconds: .2);
        }

        Play.Tap("Runs");
        Play.Tap("Coins");
        Film("coins", SKRectI.Create(720, 660), seconds: 2.2, moments: 6);
        Play.Wait(seconds: 1);
        Play.Tap("Clovers");
        Film("clovers", SKRectI.Create(720, 660), seconds: 2.2, moments: 4);
        Play.Tap("Fireworks");
        Film("fireworks", SKRectI.Create(720, 660), seconds: 2, moments: 8);
        Play.Tap("News");
        Play.Wait(seconds: 1);
        Photograph("news");
    }
}
