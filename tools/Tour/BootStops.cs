/*
 * Starts the game from nothing and photographs the splash, the clouds and the park, then shows the
 * loading dog, a return after a pause, the splash in each language and the offline message. The
 * stages build on each other, so their order matters. Where the length of loading isn't known, it
 * waits for a condition; where a moment of an animation is wanted, it waits a fixed time.
 */
using Brambleway;
using Engine;
using Vesk.Localize;

namespace Tour;

/// <summary>From the start of the game to the open park, and what covers it later.</summary>
public sealed class BootStops : Stops
{
    public override Shape[] Shapes => [Shape.Wide, Shape.Phone];

    protected override void Visit()
    {
        Play.Game.Start();
        Play.Step(3);
        Photograph("first");
        Play.WaitForWorkers(() => !Play.Stage.SpriteCache.IsBusy, "the pictures of the splash");
        Play.Wait(seconds: 2.6);
        Photograph("splash");
        Play.WaitForWorkers(() => Play.Stage.Find("Play") != null, "the park");
        Play.Wait(seconds: .15);
        Photograph("clouds");
        // Together with the wait before, this is half a second after the Play button appears,
        // while the clouds are still moving.
        Play.Wait(seconds: .35);
        Photograph("clouds-part");
        Play.WaitForWorkers(() => Play.Get<GameStarter>().IsTransitEnd, "the clouds to part");
        Play.Wait(seconds: 1);
        Photograph("open");

        Play.Get<LoadingDog>().Show();
        Play.Wait(seconds: 1);
        Photograph("loading");
        Play.Get<LoadingDog>().Hide();

        Play.Stage.Tell(ApplicationEvent.Paused);
        // The calendar moves between the two events, so the game sees an absence of 121 seconds
        // that the tour doesn't have to play.
        Play.Calendar.Advance(TimeSpan.FromSeconds(121));
        Play.Stage.Tell(ApplicationEvent.Resumed);
        Play.Wait(seconds: .8);
        Photograph("return");

        // The return brings an advertisement, which would cover the splash.
        Play.Wait(seconds: 2);
        Play.Tap("Advertisement/Close");
        Play.Wait(seconds: 1);
        var splash = Play.Application.Get<BramblewaySplashScreen>();
        splash.Show();
        // Set by hand, as the splash is shown here without a start of the game behind it.
        splash.Progress = .6f;
        Play.Wait(seconds: 1);
        foreach (var language in LanguageSelectDialog.Languages)
        {
            Speak(language);
            Play.WaitForWorkers(() => !Play.Stage.SpriteCache.IsBusy, "the post");
            Play.Wait(seconds: .3);
            // Text is read after Speak, so that it comes in the new language; played again in each
            // round, it replaces the last one.
            Play.Application.Get<LoadingTextView>().Play(Language.Id.TryingToConnectToTimeServer.Text());
            Photograph($"splash-{language}");
        }
        Play.Wait(seconds: 1.6);
        InEveryLanguage("offline");
        Play.Tap("TryAgain");
        Play.Wait(seconds: .4);
        Photograph("offline-again");
    }
}
