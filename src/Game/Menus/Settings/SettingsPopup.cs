/*
 * Keeps the stored player settings, the controls that show them and the services that obey them in
 * step. On activation the stored values are loaded into the controls, and volumes and vibration
 * then pass through the same methods that answer the player's input. Writes go through
 * SettingsToChange, which marks the settings as dirty. Switching notifications on differs: the
 * service is asked first, and the switch then shows whatever is stored.
 */
using ActionKit;

namespace Game;

/// <summary>Volumes, switches and the language, in the lobby and over a paused battle. Every change takes effect at once.</summary>
public sealed class SettingsPopup : GUIPopup
{
    public Slider MusicSlider = null!, SoundSlider = null!;
    public TwoStateActiveElement MusicIcon = null!, SoundIcon = null!;
    public TwoStateActiveElement VibrationSwitch = null!, NotificationSwitch = null!;

    /// <summary>Active it shows the languages, inactive the button that asks for them.</summary>
    public TwoStateActiveElement LanguagePanel = null!;

    public Label VersionText = null!;

    static PlayerSettingsModelController Settings => PlayerProfile.GetModelController<PlayerSettingsModelController>();

    public void OnChangeSoundVolume()
    {
        // The slider is the source here, so it must hold the right value before this is called.
        // Zero turns the icon off; without a SoundManager the volume is still stored.
        float volume = SettingsToChange().SfxVolume = SoundSlider.Value;
        SoundIcon.SetActive(volume > 0);
        SoundManager.Instance?.SetVolume(SoundTrack.Effects, volume);
        SoundManager.Instance?.SetVolume(SoundTrack.Interface, volume);
    }

    public void OnChangeMusicVolume()
    {
        float volume = SettingsToChange().MusicVolume = MusicSlider.Value;
        MusicIcon.SetActive(volume > 0);
        SoundManager.Instance?.SetVolume(SoundTrack.Music, volume);
    }

    public void PushNotificationOn() => AskForNotifications().Forget();

    public void PushNotificationOff()
    {
        SettingsToChange().IsPushNotificationEnabled = false;
        NotificationSwitch.SetActive(false);
        NotificationService.ClearAllNotifications();
    }

    /// <summary>
    /// Goes by the stored value, not by the look of the switch.
    /// </summary>
    public void ToggleVibration() => SetVibration(!Settings.GetPlayerSettingsData().IsVibrationEnabled);

    public void ToggleNotifications()
    {
        if (Settings.GetPlayerSettingsData().IsPushNotificationEnabled) PushNotificationOff();
        else PushNotificationOn();
    }

    public void OnLanguageButtonPressed()
    {
        // The focus leaves the pressed button before that goes.
        LanguagePanel.Active?.Active = true;
        // If no button matches the language in use, the focus is not passed on, but the panel
        // still switches.
        var inUse = LanguagePanel.AllInChildren<LanguageButton>().Find(button => button.Language == Texts.Language);
        if (inUse is not null) Focus.PassTo(inUse.Require<Button>());
        LanguagePanel.SetActive(true);
    }

    public void OnBackButtonClicked() => HideWithClick(isNeedUnscaledDeltaTime: true);

    protected override void OnActivated()
    {
        // Both sliders are filled before either handler runs, because the handlers write the
        // slider values back into the settings.
        var settings = Settings.GetPlayerSettingsData();
        (MusicSlider.Value, SoundSlider.Value) = (settings.MusicVolume, settings.SfxVolume);
        OnChangeSoundVolume();
        OnChangeMusicVolume();
        SetVibration(settings.IsVibrationEnabled);
        NotificationSwitch.SetActive(settings.IsPushNotificationEnabled);
        LanguagePanel.SetActive(false);
        VersionText.Text = $"{App.Version}({App.Build})";
    }

    static PlayerSettingsData SettingsToChange()
    {
        Settings.MarkAsDirty();
        return Settings.GetPlayerSettingsData();
    }

    internal void SetVibration(bool on)
    {
        // Assigns from right to left: the settings are marked and changed, then the haptics
        // follow.
        Haptics.Enabled = SettingsToChange().IsVibrationEnabled = on;
        VibrationSwitch.SetActive(on);
    }

    async Task AskForNotifications()
    {
        await NotificationService.RequestNotificationsPermission();
        // The request may outlast the popup, so a destroyed one is left alone. The setting is read
        // again after the wait, so a refusal need not be handled here.
        if (!IsDestroyed) NotificationSwitch.SetActive(Settings.GetPlayerSettingsData().IsPushNotificationEnabled);
    }
}
