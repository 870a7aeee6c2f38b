using Engine;

namespace Desktop;

/// <summary>
/// Notifies the stage once when the game pauses and once when it resumes, also after system sleep. The uptime includes the time asleep.
/// </summary>
public sealed class Pauses(Stage stage, Func<TimeSpan> uptime)
{
    /// <summary>Longer than the game stalls while it loads on a slow machine.</summary>
    private static readonly TimeSpan ShortestSleep = TimeSpan.FromSeconds(30);

    private TimeSpan? lastFrame;

    public bool IsPaused { get; private set; }

    /// <summary>To be called every frame.</summary>
    public void NoticeSleep()
    {
        var now = uptime();
        if (now - lastFrame is { } slept && slept > ShortestSleep)
            Pause(ago: slept);
        lastFrame = now;
    }

    public void Pause(TimeSpan ago = default)
    {
        if (IsPaused)
            return;
        IsPaused = true;
        stage.Input.CancelAll();

        // Before the listeners save.
        stage.Keyboard.EndTyping();
        stage.Tell(ApplicationEvent.Paused, ago);
    }

    public void Resume()
    {
        if (!IsPaused)
            return;
        IsPaused = false;

        // The player may have travelled: without this, midnight would stay that of the former time zone.
        TimeZoneInfo.ClearCachedData();
        stage.Tell(ApplicationEvent.Resumed);
    }
}
