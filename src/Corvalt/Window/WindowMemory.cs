using Raylib_cs;

namespace Corvalt;

/// <summary>Opens the window as the player left it: its place, and whether it was maximised or filled the screen.</summary>
sealed class WindowMemory : IDisposable
{
    public const string FileName = "window.txt";

    enum Spread { None, Maximised, FullScreen }

    /// <summary>Where the window stands while it is not spread.</summary>
    readonly record struct Place(int X, int Y, int Width, int Height);

    readonly string file;
    Place place, lastSeen;
    Spread spread;

    /// <summary>The window is still to be spread as it was left: only one with focus can be.</summary>
    bool isWaiting;

    /// <summary>For a window that is still hidden.</summary>
    public WindowMemory(string folder)
    {
        file = Path.Combine(folder, FileName);
        place = Now;
        Files.Attempt(Recall);
    }

    static Place Now
    {
        get
        {
            var corner = Raylib.GetWindowPosition();
            return new((int)corner.X, (int)corner.Y, Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        }
    }

    static Spread SpreadNow => FullScreen.IsOn ? Spread.FullScreen : Raylib.IsWindowMaximized() ? Spread.Maximised : Spread.None;

    /// <summary>Has to be called now and then: once the window is spread, it no longer says how large it was.</summary>
    public void Step()
    {
        if (!NativeWindow.HasFocus) return;
        if (!isWaiting) spread = SpreadNow;
        else if (spread == Spread.FullScreen) FullScreen.Toggle();
        else if (spread == Spread.Maximised) Raylib.MaximizeWindow();
        isWaiting = false;
        if (spread == Spread.None) Note(Now);
    }

    public void Dispose()
    {
        if (!isWaiting && !NativeWindow.IsMinimised && (spread = SpreadNow) == Spread.None) place = Now;
        Files.Attempt(() => File.WriteAllText(file, $"{place.X} {place.Y} {place.Width} {place.Height} {spread}"));
    }

    /// <summary>While the window spreads, it has for a moment its new corner and its old size.</summary>
    void Note(Place seen)
    {
        if (seen == lastSeen) place = seen;
        lastSeen = seen;
    }

    void Recall()
    {
        if (!File.Exists(file) || Read(File.ReadAllText(file)) is not var (stored, how) || !IsOnScreen(stored)) return;
        (place, spread, isWaiting) = (stored, how, how != Spread.None);
        NativeWindow.Place(place.X, place.Y, place.Width, place.Height);
    }

    static (Place, Spread)? Read(string text) =>
        text.Split(' ') is [var x, var y, var width, var height, var spread]
        && int.TryParse(x, out int left) && int.TryParse(y, out int top)
        && int.TryParse(width, out int across) && int.TryParse(height, out int down) && WindowSize.IsAllowed(across, down)
        && Enum.TryParse(spread, out Spread how)
            ? (new(left, top, across, down), how)
            : null;

    /// <summary>The monitor may have gone since, or have become smaller.</summary>
    static bool IsOnScreen(Place place) => Enumerable.Range(0, Raylib.GetMonitorCount()).Any(monitor =>
    {
        var inside = new Vector2(place.X, place.Y) - Raylib.GetMonitorPosition(monitor);
        return inside.X >= 0 && inside.Y >= 0
            && inside.X + place.Width <= Raylib.GetMonitorWidth(monitor) && inside.Y + place.Height <= Raylib.GetMonitorHeight(monitor);
    });
}
