using Art;
using Engine;
using Vesk.Util;

namespace Brambleway;

/// <summary>The game, put together from what the machine gives it; program and tests start it alike.</summary>
public sealed class App : IDisposable
{
    /// <summary>The player sees the splash before anything else takes time.</summary>
    private const int FramesBeforeLoading = 2;

    private readonly Container application = new();

    public App(
        IWindow window,
        IAudioDevice audio,
        TimeProvider calendar,
        Random random,
        string dataFolder,
        NTPTime.Settings? network = null)
    {
        Stage = new Stage(application, window, calendar) { SurroundPicture = () => Wallpaper.Render(Fonts.Latin.Typeface.Value) };
        application.Instance(audio).Instance(random);
        GlobalInstaller.Install(application, dataFolder, network ?? new());
        ApplicationScene.Open(application);
    }

    public Stage Stage { get; }

    public Container Application => application;

    /// <summary>Shows the splash, and then opens the play scene when everything is loaded.</summary>
    public void Start()
    {
        application.Get<BramblewaySplashScreen>().Show();
        Observable.TimerFrame(FramesBeforeLoading).Subscribe(_ => LoadingScene.Open(application));
    }

    public void Dispose()
    {
        Stage.Dispose();
        application.Dispose();
    }
}
