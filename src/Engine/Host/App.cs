namespace Engine;

/// <summary>The running program, as the game may know it.</summary>
public static partial class App
{
    /// <summary>False from the quit notifications on, while the objects are torn down.</summary>
    public static bool IsRunning { get; private set; }

    public static bool IsDevelopment { get; private set; }

    /// <summary>Rises with each engine of this process, so that static state can tell that it is left over from another.</summary>
    public static int Launch { get; private set; }

    /// <summary>The window is out of focus or minimised: no frame is stepped and sound is held.</summary>
    public static bool IsPaused { get; private set; }

    /// <summary>Off for a window that nobody watches, which may never own the focus.</summary>
    public static bool PausesWithoutFocus { get; set; }

    /// <summary>The host looks at it after each frame, and then disposes the engine.</summary>
    public static bool WantsToQuit { get; private set; }

    /// <summary>Asked when the player closes the window. False keeps it open, so that he can read what he must know before.</summary>
    public static Func<bool>? Closing { get; set; }

    /// <summary>Asks the host to close after this frame.</summary>
    public static void Quit() => WantsToQuit = true;

    /// <summary>The host asks this when the player closes the window.</summary>
    public static bool MayClose()
    {
        Tasks.EnterLoop();
        bool mayClose = true;
        Guard.Run(closing => mayClose = closing?.Invoke() ?? true, Closing);
        return mayClose;
    }

    /// <summary>Does what closing the window does.</summary>
    public static void Leave()
    {
        if (MayClose()) Quit();
    }

    /// <summary>The host calls this when the window gains or loses the focus; only a change is passed on.</summary>
    public static void SetFocus(bool focused)
    {
        if (IsPaused != focused || (!focused && !PausesWithoutFocus)) return;

        Tasks.EnterLoop();
        IsPaused = !focused;
        Audio.Device?.Hold(IsPaused);
        if (focused)
        {
            Scripts.Notify(static s => s.NotifyPause(false));
            Scripts.Notify(static s => s.NotifyFocus(true));
        }
        else
        {
            UiInput.ReleaseAll();
            Scripts.Notify(static s => s.NotifyFocus(false));
            Scripts.Notify(static s => s.NotifyPause(true));
            Preferences.Save();
        }
    }

    internal static void Reset(EngineOptions options)
    {
        Launch++;
        IsRunning = PausesWithoutFocus = true;
        IsPaused = WantsToQuit = false;
        IsDevelopment = options.IsDevelopment;
        Closing = null;
        ResetDevice(options);
    }

    internal static void Close()
    {
        Scripts.Notify(static s => s.NotifyQuit());
        Preferences.Save();
        IsRunning = false;
    }
}
