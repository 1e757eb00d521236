using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Corvalt;

/// <summary>Turns Ctrl-C, a closed terminal and a request to end into an orderly quit, so that the game is saved.</summary>
sealed class QuitSignals : IDisposable
{
    static readonly PosixSignal[] Signals = [PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP];

    /// <summary>A game that has not ended by then hangs, as while the display does.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(5);

    readonly Stopwatch sinceFirst = new();
    readonly PosixSignalRegistration[] registrations;
    volatile bool received;

    public QuitSignals() => registrations = Array.ConvertAll(Signals, signal => PosixSignalRegistration.Create(signal, Receive));

    public bool Received => received;

    public void Dispose() => Array.ForEach(registrations, registration => registration.Dispose());

    void Receive(PosixSignalContext context)
    {
        // A second one is let through, to end a game that hangs. At once only Ctrl-C: the other signals come twice by accident.
        context.Cancel = !received || (context.Signal != PosixSignal.SIGINT && sinceFirst.Elapsed < Patience);
        if (!received) sinceFirst.Start();
        received = true;
    }
}
