using System.Diagnostics;
using Raylib_cs;

namespace Corvalt;

/// <summary>An engine in a window, with input, sound and picture. There is one at a time; disposing it is quitting.</summary>
public sealed class GameWindow : IDisposable
{
    public const string Title = "Corvalt";

    /// <summary>
    /// Paused, the window looks for events this often, and repaints at every tenth look in case it was uncovered. Until the first of
    /// these, the pause page arrives, as does whatever a new size of the window or an attempt to close it brings.
    /// </summary>
    const int NapMilliseconds = 40, NapsPerRepaint = 10;

    /// <summary>Seconds between two looks at what seldom changes.</summary>
    const double LookEvery = 0.5;

    /// <summary>Set this environment variable to see the log lines that are meant for who develops the game.</summary>
    const string DevelopmentVariable = "CORVALT_DEVELOPMENT";

    /// <summary>Disposed in the opposite order of their making.</summary>
    readonly Stack<IDisposable> parts = [];

    readonly string dataFolder;
    readonly FramePacer pacer = new(static () => NativeWindow.RefreshRate);
    readonly Devices devices;

    /// <summary>None for a window whose size was asked for.</summary>
    readonly WindowMemory? memory;

    readonly Stopwatch sinceLook = new();
    int naps;
    PointerShape pointer;

    /// <summary>Returns with the first scene on the screen. Where no window can be had, it logs why and ends the process.</summary>
    /// <exception cref="ContentException">The scene, or something it needs, is missing or wrong.</exception>
    /// <param name="change">For a caller that brings hands or chance of its own.</param>
    public GameWindow(
        Catalogue catalogue, AssetRef<SceneDefinition> firstScene, PlayOptions options, Func<EngineOptions, EngineOptions>? change = null)
    {
        dataFolder = options.DataFolder;
        Display = Own(new Display(options.Size, options.Quality));
        try
        {
            if (options.Size is null) memory = Own(new WindowMemory(dataFolder));
            devices = new Devices();
            var engine = new EngineOptions
            {
                DataFolder = options.DataFolder,
                Catalogue = catalogue,
                Input = devices,
                Audio = Own(new SoundCard()).Device,
                ScreenSize = NativeWindow.Size,
                SystemCulture = SystemCulture.Current,
                OpenUrl = Browser.Open,
                Notify = DesktopNotifications.Show,
                IsDevelopment = Environment.GetEnvironmentVariable(DevelopmentVariable) is { Length: > 0 },
            };
            var host = Own(EngineHost.Start(change?.Invoke(engine) ?? engine));
            Own(new DisplayLoss(host.Dispose));
            App.PausesWithoutFocus = options.Seconds is null;

            Enter(firstScene);
            Display.Draw();
            NativeWindow.Show();

            // A window manager may give it another size as it appears.
            TakeEvents();
            if (Raylib.IsWindowResized())
            {
                NativeWindow.FitBuffers();
                Layout.AllNow();
                Display.Draw();
            }
            Display.Present();
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    public Display Display { get; }

    /// <summary>Plays in real time until the player quits or <paramref name="done"/> says so.</summary>
    public void RunUntil(Func<bool> done)
    {
        pacer.TakeStep();
        LookAround();
        while (!IsClosed() && !App.WantsToQuit && !done())
        {
            App.SetFocus(NativeWindow.HasFocus && !devices.HaveLostGamepad());
            if (sinceLook.Elapsed.TotalSeconds > LookEvery) LookAround();
            if (App.IsPaused)
            {
                Nap();
                continue;
            }

            naps = 0;
            pacer.WaitForNextFrame();
            Frame(pacer.TakeStep());
        }
    }

    /// <summary>One whole frame, at once: events, a step of that length, the picture.</summary>
    public void Frame(float seconds)
    {
        long start = Stopwatch.GetTimestamp();
        TakeEvents();
        Loop.Step(seconds);
        if (pointer != Touches.Shape) NativeWindow.SetPointer(pointer = Touches.Shape);
        if (NativeWindow.IsMinimised) return;
        Display.Draw(start);
        Display.Present();
    }

    public void Dispose()
    {
        while (parts.TryPop(out var part)) Guard.Run(static p => p.Dispose(), part);
    }

    static void Enter(AssetRef<SceneDefinition> scene)
    {
        var load = Scenes.LoadAsync(scene);
        while (!load.IsDone) Loop.Step(0);
        load.GetAwaiter().GetResult();
    }

    bool IsClosed()
    {
        if (!NativeWindow.WasClosed) return false;
        if (App.MayClose()) return true;
        naps = 0;
        NativeWindow.BringForward();
        return false;
    }

    void LookAround()
    {
        sinceLook.Restart();
        FullScreen.Follow();
        memory?.Step();
        KeyNames.Refresh();
        if (Summons.Take(dataFolder)) NativeWindow.BringForward();
    }

    void TakeEvents()
    {
        devices.Poll();
        Screen.Resize(NativeWindow.Size.Width, NativeWindow.Size.Height);
    }

    void Nap()
    {
        devices.Forget();
        Thread.Sleep(NapMilliseconds);
        LocalNotifications.Step();
        TakeEvents();
        pacer.TakeStep();
        if (Raylib.IsWindowResized()) naps = 0;
        bool isArriving = ++naps <= NapsPerRepaint;
        if (isArriving) Loop.Linger(NapMilliseconds / 1000f);
        if (NativeWindow.IsMinimised || (!isArriving && naps % NapsPerRepaint != 0)) return;
        Layout.AllNow();
        Display.Draw();
        Display.Present();
    }

    T Own<T>(T part) where T : IDisposable
    {
        parts.Push(part);
        return part;
    }
}
