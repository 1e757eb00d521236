using System.Runtime.InteropServices;

namespace Corvalt;

/// <summary>
/// When the X server goes, as at a log-out, Xlib ends the process in the middle of whichever call noticed it.
/// It calls one handler first, and that is the game's last chance to save.
/// </summary>
sealed unsafe class DisplayLoss : IDisposable
{
    static Action? lastWords;

    /// <param name="beforeExit">Must not touch the window. Never called where there is no X11.</param>
    public DisplayLoss(Action beforeExit)
    {
        lastWords = beforeExit;
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad(Xlib.Name, out nint library)) return;
        var setHandler = (delegate* unmanaged<delegate* unmanaged<nint, int>, nint>)NativeLibrary.GetExport(library, "XSetIOErrorHandler");
        setHandler(&OnLost);
    }

    public void Dispose() => lastWords = null;

    [UnmanagedCallersOnly]
    static int OnLost(nint display)
    {
        if (Interlocked.Exchange(ref lastWords, null) is not { } beforeExit) return 0;
        Log.Warning("The display has gone; the game saves and quits.");
        Guard.Run(static quit => quit(), beforeExit);
        return 0;
    }
}
