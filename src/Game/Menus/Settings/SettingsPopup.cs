using ActionKit;

namespace Game;

/// <summary>Volumes, switches and the language, in the lobby and over a paused battle. Every change takes effect at once.</summary>
public sealed class SettingsPopup : GUIPopup
{
    public Slider MusicSlider = null!, SoundSlider = null!;
    public TwoStateActiveElement MusicIcon = null!, SoundIcon = null!;

    /// <summary>A template leaves out the switches that mean nothing on its device.</summary>
    public TwoStateActiveElement? VibrationSwitch, NotificationSwitch, CameraShakeSwitch;

    public Label VersionText = null!;

    static PlayerSettingsModelController Settings => PlayerProfile.GetModelController<PlayerSettingsModelController>();

    public void OnChangeSoundVolume()
    {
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

    public void VibrationOn() => SetVibration(true);
    public void VibrationOff() => SetVibration(false);

    public void PushNotificationOn() => SetNotifications(true);
    public void PushNotificationOff() => SetNotifications(false);

    public void ToggleCameraShake()
    {
        CameraShake.Enabled = !CameraShake.Enabled;
        CustomPlayerPrefs.SetBool(GamePrefs.CAMERA_SHAKE, CameraShake.Enabled, isSaveImmediately: true);
        CameraShakeSwitch?.SetActive(CameraShake.Enabled);
    }

    public void OnBackButtonClicked()
    {
        Hide(isNeedUnscaledDeltaTime: true);
        UIEffectManager.PlayClickDefaultButtonEffects();
    }

    protected override void OnActivated()
    {
        var settings = Settings.GetPlayerSettingsData();
        (MusicSlider.Value, SoundSlider.Value) = (settings.MusicVolume, settings.SfxVolume);
        OnChangeSoundVolume();
        OnChangeMusicVolume();
        SetVibration(settings.IsVibrationEnabled);
        NotificationSwitch?.SetActive(settings.IsPushNotificationEnabled);
        CameraShakeSwitch?.SetActive(CameraShake.Enabled);
        VersionText.Text = $"{App.Version}({App.Build})";
    }

    static PlayerSettingsData SettingsToChange()
    {
        Settings.MarkAsDirty();
        return Settings.GetPlayerSettingsData();
    }

    void SetVibration(bool on)
    {
        Haptics.Enabled = SettingsToChange().IsVibrationEnabled = on;
        VibrationSwitch?.SetActive(on);
    }

    void SetNotifications(bool on)
    {
        SettingsToChange().IsPushNotificationEnabled = on;
        NotificationSwitch?.SetActive(on);
    }
}
