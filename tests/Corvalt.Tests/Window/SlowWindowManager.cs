using System.Runtime.InteropServices;

namespace Corvalt.Tests;

/// <summary>Grants windows the size and place that they ask for, but takes its time, as all window managers do on a busy machine.</summary>
sealed class SlowWindowManager : IDisposable
{
    const int MapRequest = 20, ConfigureRequest = 23;
    const uint PlaceAndSize = 15;
    const nint AskedFirst = 1 << 20;

    static readonly TimeSpan Delay = TimeSpan.FromMilliseconds(100);

    readonly nint display;
    readonly Thread thread;
    volatile bool isClosing;

    /// <param name="name">Of a display without another.</param>
    public SlowWindowManager(string name)
    {
        nint text = Marshal.StringToCoTaskMemUTF8(name);
        display = Xlib.OpenDisplay(text);
        Marshal.FreeCoTaskMem(text);
        Xlib.Listen(display, Xlib.RootWindow(display), AskedFirst);
        Xlib.Flush(display);
        thread = new Thread(Serve);
        thread.Start();
    }

    public void Dispose()
    {
        isClosing = true;
        thread.Join();
        Xlib.CloseDisplay(display);
    }

    void Serve()
    {
        for (; !isClosing; Thread.Sleep(1))
        {
            while (CountWaiting(display) > 0)
            {
                TakeNext(display, out var wish);
                if (wish.Type is MapRequest or ConfigureRequest) Thread.Sleep(Delay);
                if (wish.Type == MapRequest) Xlib.Show(display, wish.Window);
                if (wish.Type == ConfigureRequest) Configure(display, wish.Window, (uint)wish.Wanted & PlaceAndSize, ref wish.X);
            }
        }
    }

    [DllImport(Xlib.Name, EntryPoint = "XPending")]
    static extern int CountWaiting(nint display);

    [DllImport(Xlib.Name, EntryPoint = "XNextEvent")]
    static extern void TakeNext(nint display, out Wish next);

    /// <param name="changes">Begins with the place and the size, of which only those count that are wanted.</param>
    [DllImport(Xlib.Name, EntryPoint = "XConfigureWindow")]
    static extern void Configure(nint display, nint window, uint wanted, ref int changes);

    /// <summary>What a window asks for, in the room of the largest event. Its place and size stand from X on.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 192)]
    struct Wish
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(40)] public nint Window;
        [FieldOffset(48)] public int X;
        [FieldOffset(88)] public nint Wanted;
    }
}
