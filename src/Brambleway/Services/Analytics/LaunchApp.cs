/*
 * Logs the launch once the game data and the analytics are both ready, and each pause and resume
 * as it happens.
 */
using Brambleway;
using Engine;
using Vesk.Analysis;

namespace Vesk.Application;

/// <summary>Logs launch, pause and resume.</summary>
public sealed class LaunchApp : Component
{
    [Inject] private readonly Analytics analytics = null!;
    [Inject] private readonly GameDataLoader loader = null!;

    protected override void FirstFrame() => StartRoutine(LogLaunch());

    protected override void Paused() => Log("pause");

    protected override void Resumed() => Log("resume");

    /// <summary>The counting may begin long after the start.</summary>
    private IEnumerable<Wait> LogLaunch()
    {
        // Launch waits for its conditions; a pause or resume that comes before the analytics are
        // ready is dropped by Log, not queued.
        yield return Wait.Until(() => loader.IsDone && analytics.IsInitialized);
        analytics.LogEvent("launch");
    }

    private void Log(string happened)
    {
        if (analytics.IsInitialized)
            analytics.LogEvent(happened);
    }
}
