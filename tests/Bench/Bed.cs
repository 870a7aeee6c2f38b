/*
 * Builds the game with a fixed random seed and a temporary folder of its own, and clears both up
 * with the window.
 */
using Brambleway;
using Desktop;
using Player;
using R3;

namespace Bench;

/// <summary>The game in a real window, which is driven by hand.</summary>
internal sealed class Bed : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("brambleway");

    public Bed()
    {
        // Exceptions that subscriptions leave unhandled are thrown on.
        ObservableSystem.RegisterUnhandledExceptionHandler(exception => throw exception);
        Window = new DesktopWindow("Bench", height: 960);
        Game = new App(Window, new SoundRecorder(), TimeProvider.System, new Random(1), folder.FullName, ScenePlayer.NoNetwork);
    }

    public DesktopWindow Window { get; }

    public App Game { get; }

    public void Dispose()
    {
        // The game goes before the window it was given.
        Game.Dispose();
        Window.Dispose();
        folder.Delete(recursive: true);
    }
}
