/*
 * Takes the engine's static services through one run: Start resets them from the options, in an
 * order that lets later ones read earlier ones, and Dispose stores the player's state before it
 * resets them again. The static field running admits one host at a time and makes a second Dispose
 * do nothing. Both methods enter the Tasks loop, and Dispose ends by restoring the caller's
 * synchronisation context.
 */
using System.Globalization;

namespace Engine;

/// <summary>One life of the engine. There is one at a time; disposing it is quitting.</summary>
public sealed class EngineHost : IDisposable
{
    static EngineHost? running;

    /// <summary>
    /// Taken while Start constructs the host, before its Tasks.EnterLoop.
    /// </summary>
    readonly SynchronizationContext? outerContext = SynchronizationContext.Current;

    EngineHost() { }

    /// <exception cref="DataFolderException">The data folder cannot be written to.</exception>
    public static EngineHost Start(EngineOptions options)
    {
        if (running is not null) throw new InvalidOperationException("An engine is running already; dispose it first.");

        Files.Reset(options.DataFolder, options.FileSystem);
        JointSave.SettleInterrupted();
        Preferences.Reset();
        App.Reset(options);
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;

        Clock.Reset(options.WallClock);
        Rand.Seed(options.Seed);
        Assets.Reset(options.Catalogue);
        Texts.Reset(options.SystemCulture.TwoLetterISOLanguageName);
        Haptics.Reset();
        // Reads the stored plan from Preferences and compares it with Clock, so both must be reset
        // earlier.
        LocalNotifications.Reset(options.Notify);
        Physics.Reset(options.Catalogue.Layers);
        Screen.Reset(options.ScreenSize.Width, options.ScreenSize.Height);
        // Copies Screen.Size; with Screen set later, the first Read would see a resized window.
        Input.Reset(options.Input);
        UiInput.Reset();

        running = new EngineHost();
        Tasks.EnterLoop();
        Audio.Reset(options.Audio);
        return running;
    }

    public void Dispose()
    {
        if (running != this) return;
        Tasks.EnterLoop();

        // Puts a changed plan into Preferences, so it must precede Preferences.Save.
        LocalNotifications.Store();
        App.Close();
        Scenes.Reset();
        Destruction.Reset();
        Layout.Reset();
        UiInput.Reset();
        UiPainter.Reset();
        UiParticles.Reset();
        Preferences.Save();

        Scripts.Reset();
        CameraDirector.Reset();
        Routines.Reset();
        Tweens.Reset();
        Animator.Reset();
        ParticleEffect.Reset();
        Trail.Reset();
        EndOfFrame.Reset();
        Audio.Reset(device: null);
        Tasks.Reset();

        SynchronizationContext.SetSynchronizationContext(outerContext);
        running = null;
    }
}
