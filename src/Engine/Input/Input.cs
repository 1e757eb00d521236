namespace Engine;

/// <summary>What the player's hands are doing in this frame. The mouse is the one finger.</summary>
public static class Input
{
    /// <summary>Pixels by which a desk that is knocked may move a mouse that lies on it.</summary>
    const float Nudge = 4;

    /// <summary>Seconds in which a window that has changed its size finds the pointer elsewhere, though nobody has moved it.</summary>
    const float Reshaping = 0.5f;

    static IInputSource? source;
    static InputSnapshot now, before;

    /// <summary>Where the mouse has lain since another device was used.</summary>
    static Vector2 resting;

    static Vector2 windowSize;
    static float reshapedAt;

    /// <summary>Remembered; a desktop has one pointer.</summary>
    public static bool MultiTouch { get; set; }

    /// <summary>While this component runs, no key, button, stick or wheel is heard. A key held past that is no new press.</summary>
    public static Component? MutedBy { get; set; }

    /// <summary>Pixels, origin bottom left.</summary>
    public static Vector2 Pointer => now.Pointer;

    public static Vector2 PointerStep => now.Pointer - before.Pointer;

    /// <summary>The player has moved the mouse in this frame: it was not just nudged, nor has the window changed beneath it.</summary>
    public static bool IsPointerMoved { get; private set; }

    /// <summary>In real time: when that happened last.</summary>
    public static float PointerMovedAt { get; private set; }

    public static float Wheel => IsHeard ? now.Wheel : 0;
    public static string Text => IsHeard ? now.Text ?? "" : "";
    public static Vector2 LeftStick => IsHeard ? now.LeftStick : default;
    public static Vector2 RightStick => IsHeard ? now.RightStick : default;

    /// <summary>The one that the player used last.</summary>
    public static InputDevice Device { get; private set; }

    static bool IsHeard => MutedBy is not { IsRunning: true };

    public static bool IsDown(Key key) => IsHeard && now[key];
    public static bool WasPressed(Key key) => IsHeard && IsStruck(key);

    /// <summary>What the player's own keyboard has on a key that is a letter in the USA. It changes when he takes another layout.</summary>
    public static string NameOf(Key letter) => source?.NameOf(letter) ?? Enum.GetName(letter)!;

    /// <summary>Pressed in this frame, heard or not.</summary>
    internal static bool IsStruck(Key key) => now[key] && !before[key];

    internal static void Read()
    {
        before = now;
        now = source?.Read() ?? default;
        NoticePointer();
        Device = now.DeviceUsedSince(before, IsPointerMoved) ?? Device;
        if (Device == InputDevice.Mouse || now.DeviceUsedSince(before, isPointerMoved: false) is not null) resting = now.Pointer;
    }

    static void NoticePointer()
    {
        if (windowSize != Screen.Size) (windowSize, reshapedAt) = (Screen.Size, Clock.RealNow);
        if (Clock.RealNow < reshapedAt + Reshaping && Device != InputDevice.Mouse) resting = now.Pointer;
        IsPointerMoved = PointerStep != Vector2.Zero
            && (Device == InputDevice.Mouse || Vector2.Distance(now.Pointer, resting) > Nudge);
        if (IsPointerMoved) PointerMovedAt = Clock.RealNow;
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
        (resting, windowSize, reshapedAt, IsPointerMoved, PointerMovedAt) =
            (default, Screen.Size, -Reshaping, false, float.NegativeInfinity);
        MutedBy = null;
    }
}
