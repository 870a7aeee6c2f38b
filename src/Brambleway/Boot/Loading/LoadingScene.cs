using Engine;
using Vesk.Localize;
using Vesk.Privacy;
using Vesk.Util;

namespace Brambleway;

/// <summary>What has to be done before the park can be seen, behind the splash.</summary>
public static class LoadingScene
{
    /// <summary>The splash shows for at least four seconds: the play scene takes another one.</summary>
    private const float Delay = 3;

    public static Scene Open(Container application)
    {
        application.Start();
        var splash = application.Get<BramblewaySplashScreen>();
        var data = new DataLoading { LoadingText = Text(Language.Id.FindingThings) };
        var pictures = new PicturePainting { LoadingText = Text(Language.Id.PaintingPark) };
        var waitsForAllSteps = application.Get<Vesk.Persistence.CloudManager>().IsReserveLoad;
        AsyncSceneTransfer.HaveToDo[] steps =
        [
            new GameIniter(),
            data,
            new ConsentHaveToDo(),
            new SplashScreenPlayer(splash.Artwork) { LoadingText = Text(Language.Id.SweepingPaths) },
            new SplashScreenDelay(Delay) { LoadingText = Text(Language.Id.WakingGuests) },
            new NTPHaveToDo { LoadingText = Text(Language.Id.TryingToConnectToTimeServer) },

            // Otherwise the scene is built, and its pictures are known, only after all steps.
            .. waitsForAllSteps ? (AsyncSceneTransfer.HaveToDo[])[] : [pictures],
        ];
        var transfer = new AsyncSceneTransfer(steps, data, pictures, () => PlayScene.Build(application))
        {
            WaitsForAllSteps = waitsForAllSteps,
        };
        application.Get<LoadingTextView>().Follow(transfer);
        return application.Get<Stage>().Show(new Container(application), new SceneObject("Loading")
        {
            Children =
            [
                .. steps.Select(step => new SceneObject(step.GetType().Name) { Components = [step] }),
                new SceneObject("SceneTransfer") { Components = [transfer] },
            ],
        });

        string Text(Language.Id id) => application.Get<Language>().GetTranslated(id);
    }
}
