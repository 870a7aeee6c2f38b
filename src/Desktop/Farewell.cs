using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>
/// Ctrl+C in the terminal and the end of the session ask the game to leave, so that it saves what was played: else they would
/// end it where it stands.
/// </summary>
internal sealed class Farewell(Action leave) : IDisposable
{
    private readonly PosixSignalRegistration[] signals =
    [
        .. new[] { PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP }.Select(signal =>
            PosixSignalRegistration.Create(signal, context =>
            {
                context.Cancel = true;
                leave();
            })),
    ];

    public void Dispose()
    {
        foreach (var signal in signals)
            signal.Dispose();
    }
}
