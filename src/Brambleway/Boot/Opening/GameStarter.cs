using Engine;
using Vesk.Analysis;
using Vesk.Animation;
using Vesk.Application;
using Vesk.Event;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway;

/// <summary>Runs the opening: the clouds move aside and the camera zooms in.</summary>
public sealed class GameStarter(Element cover) : Component
{
    private const float CoverSeconds = .2f;

    /// <summary>Softens the change from the splash to the clouds, and lets these be seen from the first frame.</summary>
    private const float CoverOpacity = .5f;

    private const float CloudSeconds = 1.8f;
    private const float ZoomSeconds = 1.2f;

    [Inject] private readonly ParkSetup park = null!;
    [Inject] private readonly OpeningTutorial tutorial = null!;
    [Inject] private readonly MainCamera mainCamera = null!;
    [Inject] private readonly SplashScreen splashScreen = null!;
    [Inject] private readonly CloudTransition cloudTransition = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly ResumeLoadNotifier resumeLoadNotifier = null!;
    [Inject] private readonly Analytics analytics = null!;
    [Inject] private readonly StartGameSubject startGameSubject = null!;
    [Inject] private readonly TransitEndSubject transitEndSubject = null!;

    /// <summary>Whether play began with the first tutorial done; false for the whole first session.</summary>
    public bool IsStart { get; private set; }

    /// <summary>Whether the opening is over, also on a first run.</summary>
    public bool IsTransitEnd { get; private set; }

    protected override void FirstFrame()
    {
        try
        {
            park.PlaceAll();
        }
        finally
        {
            // After an error, play goes on with what has been placed.
            mainCamera.Camera.Size = mainCamera.ZoomMax;
            StartRoutine(Open());
        }
    }

    /// <summary>The sprites of the first view are painted behind the splash, if there is one.</summary>
    private IEnumerable<Wait> Open()
    {
        if (splashScreen.IsShowing)
        {
            yield return Wait.NextFrame;
            yield return Wait.Until(() => !Stage.SpriteCache.IsBusy);
        }
        splashScreen.Hide();
        Uncover();
        CallLater(EndTransition, ZoomSeconds);
        soundPlayer.PlayBGM();
        resumeLoadNotifier.On = true;
        analytics.LogScreenEvent("world");
    }

    private void Uncover()
    {
        cover.Active = true;
        cover.Opacity = CoverOpacity;
        cover.FadeTo(0, CoverSeconds).OnEnd(() => cover.Active = false);
        mainCamera.Camera.ZoomTo(mainCamera.UsualSize, ZoomSeconds);
        cloudTransition.FadeOut(CloudSeconds);
    }

    private void EndTransition()
    {
        IsTransitEnd = true;
        tutorial.Start();
        if (tutorialManager.IsDoneTutorialSequence(TutorialManager.Sequence.Welcome))
        {
            IsStart = true;
            startGameSubject.Publish(new());
        }
        transitEndSubject.Publish(new());
    }

    /// <summary>Published when play begins; on a first run, the end of the first tutorial is published instead.</summary>
    public sealed class StartGameSubject : Subject<StartGameSubject.Event>
    {
        public readonly record struct Event;
    }

    /// <summary>The clouds are gone and the camera is near.</summary>
    public sealed class TransitEndSubject : Subject<TransitEndSubject.Event>
    {
        public readonly record struct Event;
    }
}
