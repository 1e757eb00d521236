using Raylib_cs;
using SkiaSharp;

namespace Corvalt;

/// <summary>The desktop's window and its OpenGL context. It knows nothing of the engine.</summary>
static class NativeWindow
{
    /// <summary>A window manager grants a size some time after it was asked for; the start waits no longer than this.</summary>
    const int ResizeMilliseconds = 500;

    /// <summary>The client area in pixels.</summary>
    public static (int Width, int Height) Size => (Raylib.GetRenderWidth(), Raylib.GetRenderHeight());

    /// <summary>More than 1 where the desktop measures windows and the pointer in points.</summary>
    public static float PixelsPerPoint => (float)Raylib.GetRenderWidth() / Math.Max(1, Raylib.GetScreenWidth());

    public static bool IsMinimised => Raylib.IsWindowMinimized();
    public static bool HasFocus => Raylib.IsWindowFocused() && !IsMinimised;
    public static bool WasClosed => Raylib.WindowShouldClose();

    /// <summary>Pictures a second of the monitor that shows the window; 0 if it does not say.</summary>
    public static int RefreshRate => Raylib.GetMonitorRefreshRate(Raylib.GetCurrentMonitor());

    /// <summary>Opens it hidden, so that the player sees neither a jump in size nor an empty frame.</summary>
    public static void Open(string title, (int Width, int Height)? size)
    {
        // Without AlwaysRun Raylib blocks while minimised, and the game would never hear that it should pause and save.
        var flags = ConfigFlags.HiddenWindow | ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow;

        // Elsewhere a window has all its pixels anyway, and this flag only makes Raylib's sizes disagree after a resize.
        if (OperatingSystem.IsMacOS()) flags |= ConfigFlags.HighDpiWindow;
        Raylib.SetConfigFlags(flags);

        var (width, height) = size ?? WindowSize.Usual;
        RaylibLog.Watch(() => Raylib.InitWindow(width, height, title));
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(WindowSize.Least.Width, WindowSize.Least.Height);
        if (!OperatingSystem.IsMacOS()) WindowIcon.Set();
        X11FullScreen.Watch();
        if (size is null) FitToMonitor();
    }

    public static void Show() => Raylib.ClearWindowState(ConfigFlags.HiddenWindow);

    /// <summary>Shows it to a player who has started the game a second time.</summary>
    public static void BringForward()
    {
        if (IsMinimised) Raylib.RestoreWindow();
        Raylib.SetWindowFocused();
    }

    /// <summary>Returns when the window has that size, or when it becomes clear that it gets none.</summary>
    public static void Place(int x, int y, int width, int height)
    {
        Raylib.SetWindowSize(width, height);
        Raylib.SetWindowPosition(x, y);

        // Raylib takes the size in points for granted. Only that in pixels comes from the window itself.
        var scale = OperatingSystem.IsMacOS() ? Raylib.GetWindowScaleDPI() : Vector2.One;
        var wanted = ((int)(width * scale.X), (int)(height * scale.Y));
        SpinWait.SpinUntil(() =>
        {
            Raylib.PollInputEvents();
            return Size == wanted;
        }, ResizeMilliseconds);
        FitBuffers();
    }

    /// <summary>A driver notices a new size only after a picture, and would cut the next one. So this shows an empty one.</summary>
    public static void FitBuffers()
    {
        Raylib.ClearBackground(Color.Black);
        Raylib.SwapScreenBuffer();
    }

    public static void SetPointer(PointerShape shape) => Raylib.SetMouseCursor(shape switch
    {
        PointerShape.Hand => MouseCursor.PointingHand,
        PointerShape.Beam => MouseCursor.IBeam,
        _ => MouseCursor.Default,
    });

    public static void Close() => Raylib.CloseWindow();

    /// <summary>What has been drawn and not yet presented.</summary>
    public static unsafe SKBitmap ReadPicture(int width, int height)
    {
        byte* pixels = Rlgl.ReadScreenPixels(width, height);
        var picture = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque);
        new ReadOnlySpan<byte>(pixels, picture.ByteCount).CopyTo(picture.GetPixelSpan());
        Raylib.MemFree(pixels);
        return picture;
    }

    static void FitToMonitor()
    {
        int monitor = Raylib.GetCurrentMonitor();
        var room = new Vector2(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        float desktopScale = OperatingSystem.IsMacOS() ? 1 : Math.Max(1, Raylib.GetWindowScaleDPI().Y);
        var (width, height) = WindowSize.FittedTo((int)room.X, (int)room.Y, desktopScale);
        if ((width, height) == WindowSize.Usual) return;

        var corner = Raylib.GetMonitorPosition(monitor) + (room - new Vector2(width, height)) / 2;
        Place((int)corner.X, (int)corner.Y, width, height);
    }
}
