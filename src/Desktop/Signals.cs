using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>
/// The system asks the game to end: with the player's session, or by Ctrl+C. It then leaves as if its window had been closed,
/// and saves.
/// </summary>
internal sealed class Signals : IDisposable
{
    private readonly PosixSignalRegistration[] registrations;
    private volatile bool asksToEnd;

    public Signals() => registrations =
    [
        .. new[] { PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP }
            .Select(signal => PosixSignalRegistration.Create(signal, Answer)),
    ];

    public bool AsksToEnd => asksToEnd;

    public void Dispose()
    {
        foreach (var registration in registrations)
            registration.Dispose();
    }

    /// <summary>Runs on another thread. A second signal is not cancelled, so the system ends the process.</summary>
    private void Answer(PosixSignalContext context) => (context.Cancel, asksToEnd) = (!asksToEnd, true);
}
