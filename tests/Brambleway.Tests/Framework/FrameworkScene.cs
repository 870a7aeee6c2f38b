/*
 * Runs the framework's components without a window or real time. Open builds a new container and
 * stage over the same folder and calendar, so saves and time carry over from one launch to the
 * next. Close must come before another Open, which replaces the stage without disposing it.
 */
using Engine;
using Microsoft.Extensions.Time.Testing;
using Player;
using Vesk;
using Vesk.Util;

namespace Brambleway.Tests;

/// <summary>One object with the components under test, in a game that can be paused, closed and opened again.</summary>
internal sealed class FrameworkScene : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();
    private Container container = null!;
    private Stage? stage;

    public FakeTimeProvider Calendar { get; } = new(new DateTimeOffset(2024, 1, 1, 9, 0, 0, TimeSpan.Zero));

    /// <summary>
    /// Without a network by default, so a test asks time servers only if it says so.
    /// </summary>
    public NTPTime.Settings Network { get; init; } = new() { HasNetwork = () => false };

    public Stage Stage => stage!;

    public T Get<T>(string? id = null) => container.Get<T>(id);

    public void Open(params Component[] components)
    {
        container = new Container();
        stage = new Stage(container, new MemoryWindow(), Calendar);
        FrameworkInstaller.Install(container, folder.FullName, Network);
        container.Single<SaveDataDispatcher>();
        container.Start();
        stage.Show(container, new SceneObject("Game")
        {
            Children = [.. FrameworkInstaller.Build(container), new("Tested") { Components = components }],
        });
    }

    public void Play(double seconds)
    {
        // Time moves before each frame, in steps of one frame, rounded to a whole number of
        // frames.
        for (var i = Math.Round(seconds * Clocks.FramesPerSecond); i > 0; i--)
        {
            Calendar.Advance(TimeSpan.FromSeconds(1.0 / Clocks.FramesPerSecond));
            Stage.Frame();
        }
    }

    public void Minimise(double seconds)
    {
        Stage.Tell(ApplicationEvent.Paused);
        // Jumps the clock without running frames, between the two events, so the pause has exactly
        // this length.
        Calendar.AdjustTime(Calendar.GetUtcNow().AddSeconds(seconds));
        Stage.Tell(ApplicationEvent.Resumed);
    }

    public void Close(double seconds)
    {
        // Quitting comes first, while the components still exist to store their state.
        Stage.Tell(ApplicationEvent.Quitting);
        Stage.Dispose();
        Calendar.AdjustTime(Calendar.GetUtcNow().AddSeconds(seconds));
    }

    public void Dispose()
    {
        stage?.Dispose();
        // Throws if the folder is already gone, so a scene is disposed only once.
        folder.Delete(recursive: true);
    }
}
