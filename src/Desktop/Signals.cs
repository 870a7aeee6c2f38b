using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>Handles logout and Ctrl+C like closing the window: the game saves and quits.</summary>
internal sealed class Signals : IDisposable
{
    private readonly PosixSignalRegistration[] registrations;
    private volatile bool asksToEnd;

    public Signals() => registrations =
    [
        .. new[] { PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP }
            .Select(signal => PosixSignalRegistration.Create(signal, OnSignal)),
    ];

    public bool AsksToEnd => asksToEnd;

    public void Dispose()
    {
        foreach (var registration in registrations)
            registration.Dispose();
    }

    /// <summary>Runs on another thread. A second signal is not cancelled, so the system ends the process.</summary>
    private void OnSignal(PosixSignalContext context)
    {
        context.Cancel = !asksToEnd;
        asksToEnd = true;
    }
}
