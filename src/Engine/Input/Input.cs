namespace Engine;

/// <summary>What the player's hands are doing in this frame. The mouse is the one finger.</summary>
public static class Input
{
    static IInputSource? source;
    static InputSnapshot now, before;

    /// <summary>Remembered; a desktop has one pointer.</summary>
    public static bool MultiTouch { get; set; }

    /// <summary>Pixels, origin bottom left.</summary>
    public static Vector2 Pointer => now.Pointer;

    public static Vector2 PointerStep => now.Pointer - before.Pointer;
    public static float Wheel => now.Wheel;
    public static string Text => now.Text ?? "";
    public static Vector2 LeftStick => now.LeftStick;
    public static Vector2 RightStick => now.RightStick;

    public static bool IsDown(Key key) => now[key];
    public static bool WasPressed(Key key) => now[key] && !before[key];
    public static bool WasReleased(Key key) => !now[key] && before[key];

    internal static void Read()
    {
        before = now;
        now = source?.Read() ?? default;
    }

    internal static void Reset(IInputSource? from)
    {
        source = from;
        now = before = default;
        MultiTouch = false;
    }
}
