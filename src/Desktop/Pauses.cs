using Engine;

namespace Desktop;

/// <summary>Notifies the stage once when the game pauses and once when it resumes, also after system sleep.</summary>
public sealed class Pauses(Stage stage)
{
    private static readonly TimeSpan ShortestSleep = TimeSpan.FromSeconds(5);

    /// <summary>When the uptime was 0, by the calendar. It jumps by the length of each sleep.</summary>
    private DateTimeOffset? uptimeOrigin;

    public bool IsPaused { get; private set; }

    /// <summary>To be called every frame. The calendar runs on while the machine sleeps, the uptime does not.</summary>
    public void NoticeSleep(TimeSpan uptime)
    {
        var origin = stage.Clocks.Calendar.GetUtcNow() - uptime;
        if (origin - uptimeOrigin is { } slept && slept > ShortestSleep)
            Pause(ago: slept);
        uptimeOrigin = origin;
    }

    public void Pause(TimeSpan ago = default)
    {
        if (IsPaused)
            return;
        IsPaused = true;
        stage.Input.CancelAll();
        stage.Tell(ApplicationEvent.Paused, ago);
    }

    public void Resume()
    {
        if (!IsPaused)
            return;
        IsPaused = false;
        stage.Tell(ApplicationEvent.Resumed);
    }
}
