/*
 * Moves old sound, vibration and push settings from preferences into the player's profile, then
 * applies the profile to the sound manager and haptics. Migration has to come first, or old
 * volumes would not be heard in this run.
 */
using ActionKit;
using static Game.MigrationExtensions;

namespace Game;

/// <summary>Brings volumes and vibration back as the player left them.</summary>
public sealed class SoundInitializer : Script, ISaveMigratable, IAsyncInitializable
{
    public static PlayerSettingsModelController Settings => PlayerProfile.GetModelController<PlayerSettingsModelController>();

    public Task MigrateAsync(CancellationToken token)
    {
        // Changed is called only when an old value was found, so a profile with nothing to migrate
        // is not marked dirty.
        if (GetBoolFromCustomPrefsAndDeleteKey(GamePrefs.VIBRATION_ENABLED, out bool vibrates)) Changed().IsVibrationEnabled = vibrates;
        if (GetBoolFromCustomPrefsAndDeleteKey(GamePrefs.PUSHNOTIFICATION_ENABLED, out bool on)) Changed().IsPushNotificationEnabled = on;
        if (GetFloatFromCustomPrefsAndDeleteKey(GamePrefs.MUSIC_KEY, out float music)) Changed().MusicVolume = music;
        if (GetFloatFromCustomPrefsAndDeleteKey(GamePrefs.SOUNDS_KEY, out float effects)) Changed().SfxVolume = effects;
        return Task.CompletedTask;
    }

    public Task InitializeAsync()
    {
        var settings = Settings.GetPlayerSettingsData();
        var sound = ServiceLocator.GetManager<SoundManager>();
        sound.SetVolume(SoundTrack.Music, settings.MusicVolume);
        sound.SetVolume(SoundTrack.Effects, settings.SfxVolume);
        // Interface sounds have no setting of their own and follow the effects volume.
        sound.SetVolume(SoundTrack.Interface, settings.SfxVolume);
        Haptics.Enabled = settings.IsVibrationEnabled;
        return Task.CompletedTask;
    }

    /// <summary>
    /// Marks the settings for saving and returns them for the caller to write to.
    /// </summary>
    static PlayerSettingsData Changed()
    {
        Settings.MarkAsDirty();
        return Settings.GetPlayerSettingsData();
    }
}
