using System.Runtime.InteropServices;

namespace Corvalt;

/// <summary>
/// Lets an X11 window manager fill the monitor with the window. Only it can put the desktop's panels below the game and whatever the player
/// turns to above it, and it keeps the window fitted when the monitor changes.
/// </summary>
static unsafe class X11FullScreen
{
    const int Toggled = 2, FromProgram = 1, MostAtoms = 1024;

    /// <summary>The two masks by which a message to the root window reaches the window manager.</summary>
    const nint ToManager = 1 << 19 | 1 << 20;

    static delegate* unmanaged<nint, nint, byte*, int> decode;
    static uint window;

    /// <summary>Raylib does not tell the window's number, but each event of the window does.</summary>
    public static void Watch()
    {
        if (OperatingSystem.IsLinux() && Xlib.CurrentDisplay() is not 0 and var display)
            decode = Xlib.SetDecoder(display, Xlib.FocusIn, &Overhear);
    }

    /// <returns>False where no window manager does it.</returns>
    public static bool Toggle()
    {
        if (window == 0 || Xlib.CurrentDisplay() is not (not 0 and var display)) return false;
        nint root = Xlib.RootWindow(display), fullScreen = Xlib.Atom(display, "_NET_WM_STATE_FULLSCREEN");
        if (!Supported(display, root).Contains(fullScreen)) return false;

        var message = new Xlib.Message
        {
            Type = Xlib.ClientMessage, Window = (nint)window, Kind = Xlib.Atom(display, "_NET_WM_STATE"), Format = 32,
            First = Toggled, Second = fullScreen, Fourth = FromProgram,
        };
        Xlib.Send(display, root, 0, ToManager, &message);
        Xlib.Flush(display);
        return true;
    }

    [UnmanagedCallersOnly]
    static int Overhear(nint display, nint decoded, byte* wire)
    {
        window = *(uint*)(wire + 4);
        return decode(display, decoded, wire);
    }

    static nint[] Supported(nint display, nint root)
    {
        nint list = Xlib.Atom(display, "_NET_SUPPORTED");
        Xlib.GetProperty(display, root, list, 0, MostAtoms, 0, type: 0, out _, out _, out nint count, out _, out nint* atoms);
        if (atoms is null) return [];
        var found = new ReadOnlySpan<nint>(atoms, (int)count).ToArray();
        Xlib.Free(atoms);
        return found;
    }
}
