using System.Net.Sockets;
using System.Runtime.InteropServices;

namespace Corvalt;

/// <summary>Linux's sound server, which may be restarted or end while the game runs.</summary>
static partial class PulseServer
{
    /// <summary>No program minds this signal, and the runtime leaves it alone.</summary>
    const int Urgent = 23;

    /// <summary>Between two signals: the first may come a little too early.</summary>
    const int Milliseconds = 20;

    static int listener;

    /// <summary>False also where it is not on this machine, or there is none.</summary>
    public static bool IsThere
    {
        get
        {
            if (!OperatingSystem.IsLinux()) return false;
            if (Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") is not { Length: > 0 } folder) return false;
            using var socket = new Socket(AddressFamily.Unix, SocketType.Stream, ProtocolType.Unspecified);
            try
            {
                socket.Connect(new UnixDomainSocketEndPoint(Path.Combine(folder, "pulse", "native")));
                return true;
            }
            catch (Exception error) when (error is SocketException or ArgumentException)
            {
                return false;
            }
        }
    }

    /// <summary>For the thread that hears from the server.</summary>
    public static void NoteListener()
    {
        if (OperatingSystem.IsLinux()) listener = CurrentThread();
    }

    /// <summary>
    /// Closing the device waits for that thread, which would itself wait for the next word of a server that has gone. A signal frees it.
    /// </summary>
    /// <returns>To be disposed when the device is closed.</returns>
    public static IDisposable? WakeListener()
    {
        if (!OperatingSystem.IsLinux()) return null;

        // Any function that takes nothing can take the signal.
        SetHandler(Urgent, NativeLibrary.GetExport(NativeLibrary.Load("libc.so.6"), "getppid"));
        return new Timer(static _ => _ = Signal(Environment.ProcessId, listener, Urgent), null, Milliseconds, Milliseconds);
    }

    [LibraryImport("libc", EntryPoint = "gettid")]
    private static partial int CurrentThread();

    [LibraryImport("libc", EntryPoint = "signal")]
    private static partial nint SetHandler(int signal, nint handler);

    [LibraryImport("libc", EntryPoint = "tgkill")]
    private static partial int Signal(int process, int thread, int signal);
}
