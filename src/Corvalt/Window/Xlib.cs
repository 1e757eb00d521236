using System.Runtime.InteropServices;

namespace Corvalt;

/// <summary>What the game asks of X11 past Raylib. Only for Linux, where the window needs the library anyway.</summary>
static unsafe partial class Xlib
{
    public const string Name = "libX11.so.6";

    public const int KeyPress = 2, ButtonPress = 4, ButtonRelease = 5, FocusIn = 9, Expose = 12, ClientMessage = 33;
    public const uint AnyKeyboard = 0x100;

    /// <summary>The connection of the game's own window; 0 where there is none.</summary>
    [LibraryImport("libGL.so.1", EntryPoint = "glXGetCurrentDisplay")]
    public static partial nint CurrentDisplay();

    /// <summary>Lets anybody see an event as it is decoded, before the window's owner does.</summary>
    [LibraryImport(Name, EntryPoint = "XESetWireToEvent")]
    public static partial delegate* unmanaged<nint, nint, byte*, int> SetDecoder(
        nint display, int eventType, delegate* unmanaged<nint, nint, byte*, int> decoder);

    /// <param name="name">None for the display of the environment.</param>
    [LibraryImport(Name, EntryPoint = "XOpenDisplay")]
    public static partial nint OpenDisplay(nint name);

    [LibraryImport(Name, EntryPoint = "XCloseDisplay")]
    public static partial void CloseDisplay(nint display);

    [LibraryImport(Name, EntryPoint = "XDefaultRootWindow")]
    public static partial nint RootWindow(nint display);

    /// <summary>The one of a display's screens that its name chose, as ":0.1" does.</summary>
    [LibraryImport(Name, EntryPoint = "XDefaultScreen")]
    public static partial int ScreenOf(nint display);

    [LibraryImport(Name, EntryPoint = "XInternAtom", StringMarshalling = StringMarshalling.Utf8)]
    public static partial nint Atom(nint display, string name, int onlyIfExists = 0);

    [LibraryImport(Name, EntryPoint = "XGetWindowProperty")]
    public static partial void GetProperty(
        nint display, nint window, nint property, nint offset, nint length, int delete, nint type,
        out nint actualType, out int format, out nint count, out nint left, out nint* values);

    [LibraryImport(Name, EntryPoint = "XSendEvent")]
    public static partial void Send(nint display, nint window, int propagate, nint mask, Message* message);

    [LibraryImport(Name, EntryPoint = "XNextEvent")]
    public static partial void NextEvent(nint display, Event* next);

    [LibraryImport(Name, EntryPoint = "XLookupKeysym")]
    public static partial nint KeyOf(Event* pressed, int index);

    /// <summary>What a key types by itself; 0 for a layout that is not there.</summary>
    /// <param name="code">Counts the keys of the keyboard.</param>
    [LibraryImport(Name, EntryPoint = "XkbKeycodeToKeysym")]
    public static partial nint KeyAt(nint display, byte code, int layout, int level = 0);

    [LibraryImport(Name, EntryPoint = "XkbGetState")]
    public static partial int GetKeyboard(nint display, uint device, out Keyboard state);

    [LibraryImport(Name, EntryPoint = "XFlush")]
    public static partial void Flush(nint display);

    [LibraryImport(Name, EntryPoint = "XFree")]
    public static partial void Free(void* memory);

    [LibraryImport(Name, EntryPoint = "XDisplayWidth")]
    public static partial int Width(nint display, int screen);

    [LibraryImport(Name, EntryPoint = "XDisplayHeight")]
    public static partial int Height(nint display, int screen);

    [LibraryImport(Name, EntryPoint = "XDefaultVisual")]
    public static partial nint Visual(nint display, int screen);

    [LibraryImport(Name, EntryPoint = "XDefaultDepth")]
    public static partial int Depth(nint display, int screen);

    [LibraryImport(Name, EntryPoint = "XDefaultGC")]
    public static partial nint Pen(nint display, int screen);

    [LibraryImport(Name, EntryPoint = "XCreateSimpleWindow")]
    public static partial nint NewWindow(
        nint display, nint parent, int x, int y, int width, int height, int border, nint borderColour, nint colour);

    [LibraryImport(Name, EntryPoint = "XStoreName", StringMarshalling = StringMarshalling.Utf8)]
    public static partial void SetTitle(nint display, nint window, string title);

    /// <summary>
    /// Makes it a dialog of that window, or with the root window one of no other: a window manager puts it in the middle.
    /// </summary>
    [LibraryImport(Name, EntryPoint = "XSetTransientForHint")]
    public static partial void MakeDialog(nint display, nint window, nint owner);

    [LibraryImport(Name, EntryPoint = "XSetWMProtocols")]
    public static partial void SetProtocols(nint display, nint window, nint* atoms, int count);

    [LibraryImport(Name, EntryPoint = "XSelectInput")]
    public static partial void Listen(nint display, nint window, nint mask);

    [LibraryImport(Name, EntryPoint = "XMapRaised")]
    public static partial void Show(nint display, nint window);

    [LibraryImport(Name, EntryPoint = "XCreateImage")]
    public static partial nint NewImage(
        nint display, nint visual, int depth, int format, int offset, nint pixels, int width, int height, int padding, int lineBytes);

    [LibraryImport(Name, EntryPoint = "XPutImage")]
    public static partial void Draw(
        nint display, nint window, nint pen, nint image, int fromX, int fromY, int toX, int toY, int width, int height);

    /// <summary>Any event, in the room of the largest.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 192)]
    public struct Event
    {
        [FieldOffset(0)] public int Type;

        /// <summary>Where a button was pressed in the window.</summary>
        [FieldOffset(64)] public int X;
        [FieldOffset(68)] public int Y;
    }

    [StructLayout(LayoutKind.Explicit, Size = 32)]
    public struct Keyboard
    {
        /// <summary>The one in use, of those that the player switches between.</summary>
        [FieldOffset(0)] public byte Layout;
    }

    /// <summary>What programs and window managers tell each other.</summary>
    [StructLayout(LayoutKind.Sequential, Size = 192)]
    public struct Message
    {
        public int Type;
        public nint Serial;
        public int IsSent;
        public nint Display, Window, Kind;
        public int Format;
        public nint First, Second, Third, Fourth, Fifth;
    }
}
