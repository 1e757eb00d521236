namespace Corvalt;

/// <summary>How large the window's client area may be.</summary>
static class WindowSize
{
    public static readonly (int Width, int Height) Usual = (1280, 720), Least = (270, 320), Most = (8192, 8192);

    /// <summary>What a title bar and a task bar take from the monitor.</summary>
    const int Bars = 64;

    /// <summary>What the window takes of a large monitor.</summary>
    const float Share = 0.8f;

    public static bool IsAllowed(int width, int height) =>
        width >= Least.Width && height >= Least.Height && width <= Most.Width && height <= Most.Height;

    /// <summary>
    /// Most of the monitor, and no less than the usual size as the desktop enlarges things, unless the monitor is too small for that.
    /// </summary>
    public static (int Width, int Height) FittedTo(int monitorWidth, int monitorHeight, float desktopScale)
    {
        float scale = desktopScale;
        if (monitorWidth > 0 && monitorHeight > 0)
        {
            float whole = Math.Min((float)monitorWidth / Usual.Width, (float)monitorHeight / Usual.Height);
            float free = Math.Min((float)monitorWidth / Usual.Width, (monitorHeight - Bars * desktopScale) / Usual.Height);
            scale = Math.Min(Math.Max(scale, Share * whole), free);
        }
        scale = Math.Max(scale, (float)Least.Height / Usual.Height);
        return (Maths.RoundToInt(Usual.Width * scale), Maths.RoundToInt(Usual.Height * scale));
    }
}
