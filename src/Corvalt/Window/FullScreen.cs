using Raylib_cs;

namespace Corvalt;

/// <summary>
/// The window over its whole monitor, which keeps its resolution: the change is quick, and other windows stay where they are.
/// </summary>
static class FullScreen
{
    /// <summary>However it came about: a window manager has keys of its own for it.</summary>
    public static bool IsOn => Window == Monitor;

    static (Vector2 Place, int Width, int Height) Window => (Raylib.GetWindowPosition(), Raylib.GetScreenWidth(), Raylib.GetScreenHeight());

    static (Vector2 Place, int Width, int Height) Monitor
    {
        get
        {
            if (OperatingSystem.IsWindows() && WindowsMonitor.Current is { } known) return known;
            int monitor = Raylib.GetCurrentMonitor();
            return (Raylib.GetMonitorPosition(monitor), Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        }
    }

    public static void Toggle()
    {
        if (X11FullScreen.Toggle()) return;
        Raylib.ToggleBorderlessWindowed();

        // Raylib would also keep it above whatever window the player turns to.
        Raylib.ClearWindowState(ConfigFlags.TopmostWindow);
    }

    /// <summary>Fits the window anew after the monitor has changed its size, where no window manager does that.</summary>
    public static void Follow()
    {
        if (!Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode) || NativeWindow.IsMinimised || IsOn) return;
        var (place, width, height) = Monitor;
        Raylib.SetWindowPosition((int)place.X, (int)place.Y);
        Raylib.SetWindowSize(width, height);
    }
}
