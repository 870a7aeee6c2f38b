using Art;
using Engine;
using SkiaSharp;
using Vesk.Tutorial;
using Vesk.Util;

namespace Brambleway;

/// <summary>Builds the game from the platform's services; the program and the tests both start it this way.</summary>
public sealed class App : IDisposable
{
    /// <summary>Lets the splash appear before loading begins.</summary>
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
        Stage = new Stage(application, window, calendar)
        {
            SurroundPicture = Wallpaper.Render,
            ShaderSamples = ShaderSamples(),
        };
        TemporaryFile.Folder = dataFolder;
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

    /// <summary>The light of the tutorials needs large textures, so a game without further tutorials does without its samples.</summary>
    private IEnumerable<Action<SKCanvas>> ShaderSamples()
    {
        yield return Dimmer.DrawSample;
        yield return PageBend.DrawSample;
        yield return SeasonMist.DrawSample;
        if (application.Get<TutorialManager>().IsDone)
            yield break;
        foreach (var sample in Spotlight.Samples())
            yield return sample;
    }
}
