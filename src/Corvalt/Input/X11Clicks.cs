using System.Runtime.InteropServices;

namespace Corvalt;

/// <summary>
/// Hears every press of a mouse button. Raylib queues key presses but keeps only a button's last state, which loses a
/// touchpad's tap in a slow frame. Xlib lets anybody see an event as it is decoded, before the window's owner does.
/// </summary>
static unsafe partial class X11Clicks
{
    const int ButtonPress = 4;

    /// <summary>By X's numbers, from 1; the numbers after these are the wheel.</summary>
    static readonly Key[] Buttons = [Key.MouseLeft, Key.MouseMiddle, Key.MouseRight];

    static delegate* unmanaged<nint, nint, WireEvent*, int> decode;
    static Action<Key, Vector2>? listener;

    /// <summary>Lasts until the window closes. Does nothing on other window systems.</summary>
    /// <param name="pressed">Gets the button and its place in the window, origin top left.</param>
    public static void Listen(Action<Key, Vector2> pressed)
    {
        if (!OperatingSystem.IsLinux() || CurrentDisplay() is not (not 0 and var display)) return;
        listener = pressed;
        decode = SetDecoder(display, ButtonPress, &Overhear);
    }

    [UnmanagedCallersOnly]
    static int Overhear(nint display, nint decoded, WireEvent* wire)
    {
        if (wire->Button >= 1 && wire->Button <= Buttons.Length) listener?.Invoke(Buttons[wire->Button - 1], new Vector2(wire->X, wire->Y));
        return decode(display, decoded, wire);
    }

    [LibraryImport("libGL.so.1", EntryPoint = "glXGetCurrentDisplay")]
    private static partial nint CurrentDisplay();

    [LibraryImport("libX11.so.6", EntryPoint = "XESetWireToEvent")]
    private static partial delegate* unmanaged<nint, nint, WireEvent*, int> SetDecoder(
        nint display, int eventType, delegate* unmanaged<nint, nint, WireEvent*, int> decoder);

    /// <summary>A button event as the X protocol lays it out.</summary>
    [StructLayout(LayoutKind.Explicit)]
    struct WireEvent
    {
        [FieldOffset(1)] public byte Button;
        [FieldOffset(24)] public short X;
        [FieldOffset(26)] public short Y;
    }
}
