using System.Runtime.InteropServices;

namespace Corvalt;

/// <summary>
/// Hears every press of a mouse button. Raylib queues key presses but keeps only a button's last state, which loses a
/// touchpad's tap in a slow frame.
/// </summary>
static unsafe class X11Clicks
{
    /// <summary>By X's numbers, from 1; the numbers after these are the wheel.</summary>
    static readonly Key[] Buttons = [Key.MouseLeft, Key.MouseMiddle, Key.MouseRight];

    static delegate* unmanaged<nint, nint, byte*, int> decode;
    static Action<Key, Vector2>? listener;

    /// <summary>Lasts until the window closes. Does nothing on other window systems.</summary>
    /// <param name="pressed">Gets the button and its place in the window, origin top left.</param>
    public static void Listen(Action<Key, Vector2> pressed)
    {
        if (!OperatingSystem.IsLinux() || Xlib.CurrentDisplay() is not (not 0 and var display)) return;
        listener = pressed;
        decode = Xlib.SetDecoder(display, Xlib.ButtonPress, &Overhear);
    }

    [UnmanagedCallersOnly]
    static int Overhear(nint display, nint decoded, byte* wire)
    {
        var press = (WireEvent*)wire;
        if (press->Button >= 1 && press->Button <= Buttons.Length)
            listener?.Invoke(Buttons[press->Button - 1], new Vector2(press->X, press->Y));
        return decode(display, decoded, wire);
    }

    /// <summary>A button event as the X protocol lays it out.</summary>
    [StructLayout(LayoutKind.Explicit)]
    struct WireEvent
    {
        [FieldOffset(1)] public byte Button;
        [FieldOffset(24)] public short X;
        [FieldOffset(26)] public short Y;
    }
}
