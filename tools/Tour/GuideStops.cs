/*
 * Shows the tutorial guide's button, finger and panel at chosen tasks. Show starts a task and
 * reports progress by code, so none of them has to be played, while Tap goes through the real
 * buttons. Both end with a photograph.
 */
using Brambleway;
using Player;
using Vesk.Tutorial;
using Id = Vesk.Tutorial.FeatureGuide.Feature.Id;

namespace Tour;

public sealed class GuideStops : Stops
{
    public override string Name => "tutorial-guide";

    private FeatureGuide Guide => Play.Application.Get<FeatureGuide>();

    protected override void Visit()
    {
        GameStates.Prepare(Play.Application, GameState.Level7WithFriends);
        // Started before the park opens, so the guide's button is there in the first picture.
        Guide.StartFeature(Id.GetCoinFromTipJar);
        Play.OpenPark();
        Photograph("button");
        Play.Wait(seconds: 2);
        Photograph("finger");
        Tap("FeatureGuideButton", then: "first");

        // The progress of 3 leaves this task unfinished, which shows the counter midway. The next
        // ones are given a progress of 1.
        Show(Id.SellIceCream7, done: 3, "counting");
        Show(Id.PlaceTile, done: 1, "flyers");
        Show(Id.OpenNewMyArea1, done: 1, "bench");
        Tap("GuideClaimButton", then: "bench-claimed");
        Play.Wait(seconds: 2);
        Guide.StartFeature(Id.BuyChocolateCherryTopping);
        InEveryLanguage("toppings", pause: .2);
        Speak(SystemLanguage.English);

        Show(Id.CaptureScreen, done: 1, "last");
        Play.Tap("GuideClaimButton");
        Play.Wait(seconds: 4);
        Photograph("repeat-begins");
        // Progress now goes to the task that followed the claim, not to one started here.
        Guide.DoneCurrentFeatureTask(3);
        Play.Wait(seconds: 3.2);
        Photograph("button-done");
        Tap("EditButton", then: "editor");
    }

    private void Show(Id id, int done, string name)
    {
        Guide.StartFeature(id);
        Guide.DoneCurrentFeatureTask(done);
        Play.Wait(seconds: .5);
        Photograph(name);
    }

    private void Tap(string path, string then)
    {
        Play.Tap(path);
        Play.Wait(seconds: 1);
        Photograph(then);
    }
}
