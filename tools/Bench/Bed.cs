using Brambleway;
using Desktop;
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

    public void Dispose()
    {
        Game.Dispose();
        Window.Dispose();
        if (ownsFolder)
            Directory.Delete(Folder, recursive: true);
    }
}
