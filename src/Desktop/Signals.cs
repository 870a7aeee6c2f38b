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

    /// <summary>Comes on a thread of its own. Whoever asks twice has waited in vain: then the system ends the game.</summary>
    private void Answer(PosixSignalContext context) => (context.Cancel, asksToEnd) = (!asksToEnd, true);
}
