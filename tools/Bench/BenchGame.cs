using Brambleway;
using Desktop;
using Engine;
using Player;
using R3;

namespace Bench;

/// <summary>Runs the game in a real window, with frames stepped by the benchmark.</summary>
internal sealed class BenchGame : IDisposable
{
    private readonly bool ownsFolder;

    /// <summary>Starts a new game unless a data folder is given.</summary>
    public BenchGame(bool isWide, string? folder = null)
    {
        IsWide = isWide;
        ownsFolder = folder == null;
        Folder = folder ?? Directory.CreateTempSubdirectory("brambleway").FullName;
        ObservableSystem.RegisterUnhandledExceptionHandler(exception => throw exception);
        Window = new DesktopWindow("Bench", place: new(0, 0, Size.Width, Size.Height, IsMaximized: false));
        Game = new App(Window, new SoundRecorder(), TimeProvider.System, new Random(1), Folder, ScenePlayer.NoNetwork);

        // Elsewhere the start waits for the player's consent.
        Game.Application.Get<LocalConsent>().Region = "US";
    }

    /// <summary>Whether the window is that of a desktop, and not in the shape of a phone.</summary>
    public bool IsWide { get; }

    public (int Width, int Height) Size => IsWide ? (1920, 1080) : (540, 960);

    public string Folder { get; }

    public DesktopWindow Window { get; }

    public App Game { get; }

    /// <summary>Shows frames until the hidden windows are prewarmed, as in the first seconds of every game.</summary>
    public void WaitForPrewarming(Scene park)
    {
        var prewarmer = park.Root.GetBelow<Prewarmer>().First();
        Window.WarmUp(park.Stage);
        while (!prewarmer.IsDone || Window.IsWarmingUp)
            Window.Show(park.Stage);
    }

    public void Dispose()
    {
        Game.Dispose();
        Window.Dispose();
        if (ownsFolder)
            Directory.Delete(Folder, recursive: true);
    }
}
