using System.Runtime.InteropServices;

namespace Corvalt;

/// <summary>Turns Ctrl-C, a closed terminal and a request to end into an orderly quit, so that the game is saved.</summary>
sealed class QuitSignals : IDisposable
{
    static readonly PosixSignal[] Signals = [PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP];

    readonly PosixSignalRegistration[] registrations;
    volatile bool received;

    public QuitSignals() => registrations = Array.ConvertAll(Signals, signal => PosixSignalRegistration.Create(signal, Receive));

    public bool Received => received;

    public void Dispose() => Array.ForEach(registrations, registration => registration.Dispose());

    void Receive(PosixSignalContext context)
    {
        // A second Ctrl-C is let through, to end a game that hangs. The other signals come twice by accident.
        context.Cancel = !received || context.Signal != PosixSignal.SIGINT;
        received = true;
    }
}
