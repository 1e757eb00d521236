namespace Engine;

/// <summary>What the player's hands are doing in this frame. The mouse is the one finger.</summary>
public static class Input
{
    static IInputSource? source;
    static InputSnapshot now, before;

    /// <summary>Remembered; a desktop has one pointer.</summary>
    public static bool MultiTouch { get; set; }

    /// <summary>While this component runs, no key, button, stick or wheel is heard. A key held past that is no new press.</summary>
    public static Component? MutedBy { get; set; }

    /// <summary>Pixels, origin bottom left.</summary>
    public static Vector2 Pointer => now.Pointer;

    public static Vector2 PointerStep => now.Pointer - before.Pointer;
    public static float Wheel => IsHeard ? now.Wheel : 0;
    public static string Text => IsHeard ? now.Text ?? "" : "";
    public static Vector2 LeftStick => IsHeard ? now.LeftStick : default;
    public static Vector2 RightStick => IsHeard ? now.RightStick : default;

    /// <summary>The one that the player used last.</summary>
    public static InputDevice Device { get; private set; }

    static bool IsHeard => MutedBy is not { IsRunning: true };

    public static bool IsDown(Key key) => IsHeard && now[key];
    public static bool WasPressed(Key key) => IsHeard && now[key] && !before[key];

    /// <summary>What the player's own keyboard has on a key that is a letter in the USA. It changes when he takes another layout.</summary>
    public static string NameOf(Key letter) => source?.NameOf(letter) ?? Enum.GetName(letter)!;

    internal static void Read()
    {
        before = now;
        now = source?.Read() ?? default;
        Device = now.DeviceUsedSince(before) ?? Device;
    }

    /// <summary>For a further step of the same frame: the hands are where they were, and what they did has counted.</summary>
    internal static void Hold()
    {
        (now.Wheel, now.Text) = (0, null);
        before = now;
    }

    internal static void Reset(IInputSource? from)
    {
        source = from;
        now = before = default;
        MultiTouch = false;
        Device = default;
        MutedBy = null;
    }
}
