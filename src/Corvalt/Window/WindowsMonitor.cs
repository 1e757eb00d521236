using System.Runtime.InteropServices;
using Raylib_cs;

namespace Corvalt;

/// <summary>
/// The monitor of the game's window as Windows itself tells it. Raylib asks for the monitor's mode instead, and under Wine a running
/// program never hears of a new one.
/// </summary>
static unsafe partial class WindowsMonitor
{
    const uint Nearest = 2;

    /// <summary>None if it has just gone.</summary>
    public static (Vector2 Place, int Width, int Height)? Current
    {
        get
        {
            var info = new Info { Size = sizeof(Info) };
            return Read(OfWindow((nint)Raylib.GetWindowHandle(), Nearest), &info) != 0
                ? (new Vector2(info.Left, info.Top), info.Right - info.Left, info.Bottom - info.Top)
                : null;
        }
    }

    [LibraryImport("user32.dll", EntryPoint = "MonitorFromWindow")]
    private static partial nint OfWindow(nint window, uint otherwise);

    [LibraryImport("user32.dll", EntryPoint = "GetMonitorInfoW")]
    private static partial int Read(nint monitor, Info* info);

    /// <summary>What follows the corners tells the room beside the task bar.</summary>
    [StructLayout(LayoutKind.Sequential)]
    struct Info
    {
        public int Size, Left, Top, Right, Bottom;
        readonly int workLeft, workTop, workRight, workBottom, flags;
    }
}
