using Engine;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Runs the stage at sixty frames a second, also when fewer can be drawn, and never faster.</summary>
public sealed class Loop(DesktopWindow window, Loudspeaker loudspeaker, Stage stage)
{
    private const ulong SecondInNanoseconds = 1_000_000_000;

    /// <summary>After a longer stall the game skips the missed frames instead of catching up.</summary>
    private const ulong MostFramesAtOnce = 6;

    private const int RestMilliseconds = 50;

    /// <summary>The splash is painted and the play scene is built by then.</summary>
    private const int FramesBeforeWarmUp = 30;

    private readonly WindowInput input = new(window, stage);
    private readonly Pauses pauses = new(stage, static () => Uptime.Now);
    private ulong start;
    private ulong passed;
    private bool isInFrame;

    /// <summary>Runs until the player quits, or for the given number of frames.</summary>
    public void Run(int frames = int.MaxValue)
    {
        using var signals = new Signals();
        using var liveResize = new LiveResize(Step);
        Begin();
        for (var shown = 0; shown < frames && !stage.HasQuit && !signals.AsksToEnd; shown++)
        {
            if (!input.Handle())
                stage.Quit();
            if (shown == FramesBeforeWarmUp)
                window.WarmUp(stage);
            if (input.IsMinimized)
                Rest();
            else
                Step();
        }
        Pause();
        stage.Tell(ApplicationEvent.Quitting);
    }

    private void Begin()
    {
        start = SDL_GetTicksNS();
        passed = 0;
    }

    private void Step()
    {
        // A button that switches to full screen makes the system ask for the next frame in the middle of this one.
        if (isInFrame)
            return;
        isInFrame = true;
        pauses.NoticeSleep();
        Resume();
        var due = (SDL_GetTicksNS() - start) * Clocks.FramesPerSecond / SecondInNanoseconds + 1;
        passed = Math.Max(passed, due - Math.Min(due, MostFramesAtOnce));
        for (; passed + 1 < due; passed++)
            stage.Frame();
        window.Show(stage);
        isInFrame = false;
        passed++;
        WaitUntil(start + passed * SecondInNanoseconds / Clocks.FramesPerSecond);
    }

    /// <summary>Waits while the window is minimised; the game's clocks are paused meanwhile.</summary>
    private void Rest()
    {
        Pause();
        SDL_Delay(RestMilliseconds);
    }

    private void Pause()
    {
        if (pauses.IsPaused)
            return;
        loudspeaker.Rest();
        pauses.Pause();
    }

    private void Resume()
    {
        if (!pauses.IsPaused)
            return;
        loudspeaker.Resume();
        Begin();
        pauses.Resume();
    }

    private static void WaitUntil(ulong time)
    {
        var now = SDL_GetTicksNS();
        if (now < time)
            SDL_DelayPrecise(time - now);
    }
}
