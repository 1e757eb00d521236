namespace Engine;

public enum ScreenOrientation { Portrait = 1, PortraitUpsideDown = 2, LandscapeLeft = 3, LandscapeRight = 4, AutoRotation = 5 }

/// <summary>The window's client area in pixels, origin bottom left. Read by polling.</summary>
public static class Screen
{
    public static int Width { get; private set; } = 1;
    public static int Height { get; private set; } = 1;
    public static Vector2 Size => new(Width, Height);
    public static Rect SafeArea => new(Vector2.Zero, Size);
    public static ScreenOrientation Orientation => Height > Width ? ScreenOrientation.Portrait : ScreenOrientation.LandscapeLeft;

    /// <summary>The share of that size at which the world is drawn.</summary>
    public static float RenderScale { get; set; } = 1;

    // Wishes that only a phone could grant: remembered, and without effect on a window.
    public static bool NeverSleep { get; set; }
    public static ScreenOrientation WantedOrientation { get; set; }
    public static HashSet<ScreenOrientation> AutoRotatesTo { get; } = [];

    /// <summary>Called by the host. A minimised window reports no area and keeps its last one.</summary>
    public static void Resize(int width, int height)
    {
        if (width > 0 && height > 0) (Width, Height) = (width, height);
    }

    internal static void Reset(int width, int height)
    {
        Resize(width, height);
        (NeverSleep, RenderScale) = (false, 1);
        WantedOrientation = ScreenOrientation.AutoRotation;
        AutoRotatesTo.Clear();
    }
}
