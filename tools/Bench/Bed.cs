using Brambleway;
using Desktop;
using Engine;
using Player;
using R3;

namespace Bench;

/// <summary>The game in a real window, which is driven by hand.</summary>
internal sealed class Bed : IDisposable
{
    private readonly bool ownsFolder;

    /// <summary>Without a folder of somebody who has played, the game is a new one.</summary>
    public Bed(string? folder = null)
    {
        ownsFolder = folder == null;
        Folder = folder ?? Directory.CreateTempSubdirectory("brambleway").FullName;
        ObservableSystem.RegisterUnhandledExceptionHandler(exception => throw exception);
        Window = new DesktopWindow("Bench", height: 960);
        Game = new App(Window, new SoundRecorder(), TimeProvider.System, new Random(1), Folder, ScenePlayer.NoNetwork);
    }

    public string Folder { get; }

    public DesktopWindow Window { get; }

    public App Game { get; }

    /// <summary>Shows frames until what waits hidden has been painted, as in the first seconds of every game.</summary>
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
