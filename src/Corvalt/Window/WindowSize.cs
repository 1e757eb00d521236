namespace Corvalt;

/// <summary>How large the window's client area may be.</summary>
static class WindowSize
{
    public static readonly (int Width, int Height) Usual = (1280, 720), Least = (270, 320), Most = (8192, 8192);

    /// <summary>What a title bar and a task bar take from the monitor.</summary>
    const int Bars = 64;

    public static bool IsAllowed(int width, int height) =>
        width >= Least.Width && height >= Least.Height && width <= Most.Width && height <= Most.Height;

    /// <summary>The usual size as the desktop enlarges things, shrunk in proportion if the monitor is too small for that.</summary>
    public static (int Width, int Height) FittedTo(int monitorWidth, int monitorHeight, float desktopScale)
    {
        float scale = desktopScale;
        if (monitorWidth > 0 && monitorHeight > 0)
            scale = Math.Min(scale, Math.Min((float)monitorWidth / Usual.Width, (monitorHeight - Bars * desktopScale) / Usual.Height));
        scale = Math.Max(scale, (float)Least.Height / Usual.Height);
        return (Maths.RoundToInt(Usual.Width * scale), Maths.RoundToInt(Usual.Height * scale));
    }
}
