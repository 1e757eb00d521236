/*
 * Builds the settings popup in two forms and applies each change to the stored settings, the
 * running game and the controls together. Build makes the tree and fills the fields, which
 * OnActivated then sets from the stored data. Sliders and switches call back into the popup, where
 * writes go through SettingsToChange, so that the data is marked dirty. The language line and the
 * row of languages share one place, and languagePanel decides which of them shows.
 */
namespace Screens;

/// <summary>Volumes, switches and the language, in the lobby and over a paused battle. Every change takes effect at once.</summary>
public sealed class SettingsPopup : GUIPopup
{
    internal const float RowHeight = 104, IconSize = 76, ControlWidth = 430;

    internal TwoStateActiveElement NotificationSwitch = null!;

    Slider musicSlider = null!, soundSlider = null!;
    TwoStateActiveElement musicIcon = null!, soundIcon = null!, vibrationSwitch = null!;

    /// <summary>Active it shows the languages, inactive the button that asks for them.</summary>
    TwoStateActiveElement languagePanel = null!;

    Label versionText = null!;

    static PlayerSettingsModelController Settings => SoundInitializer.Settings;

    /// <summary>
    /// The profile and the gift codes appear only in this form; the one for the battle has neither.
    /// </summary>
    public static SceneObject InLobby() =>
        new SettingsPopup().Build(PopupType.SettingsPopup, top: [ProfileView.Build()], bottom: [CodeChecker.Build()]);

    public static SceneObject InBattle() => new SettingsPopup().Build(PopupType.SettingsInGamePopup, top: [], bottom: []);

    /// <summary>Out of the languages it leads back to the other settings.</summary>
    public override void GoBack()
    {
        // The outer Active is the row of languages and the inner one its state. While the row
        // shows, going back only closes it; the next time the popup itself goes back.
        if (languagePanel.Active is { Active: true }) languagePanel.SetActive(false);
        else base.GoBack();
    }

    internal void SetVibration(bool on)
    {
        // One value goes to the stored settings and to Haptics, so the two cannot differ after a
        // change made here.
        Haptics.Enabled = SettingsToChange().IsVibrationEnabled = on;
        vibrationSwitch.SetActive(on);
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        // Both volumes are read before either slider is set, because a slider's Changed handler
        // writes to the stored settings.
        var settings = Settings.GetPlayerSettingsData();
        (musicSlider.Value, soundSlider.Value) = (settings.MusicVolume, settings.SfxVolume);
        // Called directly, so that the icons and the sound tracks are right even if setting a
        // slider raised no change.
        OnChangeSoundVolume();
        OnChangeMusicVolume();
        SetVibration(settings.IsVibrationEnabled);
        NotificationSwitch.SetActive(settings.IsPushNotificationEnabled);
        languagePanel.SetActive(false);
        versionText.Text = $"{App.Version}({App.Build})";
    }

    internal static SceneObject Section(params SceneObject[] lines) =>
        Ui.Column(gap: Theme.Gap / 2, lines).Padded(Theme.Gap).Backed(Plates.Well()).Filling();

    void OnChangeSoundVolume()
    {
        // The slider is the source here: its value is stored first, then shown and played. At 0
        // the icon turns to its muted form.
        float volume = SettingsToChange().SfxVolume = soundSlider.Value;
        soundIcon.SetActive(volume > 0);
        // One slider governs both tracks, effects and interface. Without a SoundManager the volume
        // is still stored.
        SoundManager.Instance?.SetVolume(SoundTrack.Effects, volume);
        SoundManager.Instance?.SetVolume(SoundTrack.Interface, volume);
    }

    void OnChangeMusicVolume()
    {
        float volume = SettingsToChange().MusicVolume = musicSlider.Value;
        musicIcon.SetActive(volume > 0);
        SoundManager.Instance?.SetVolume(SoundTrack.Music, volume);
    }

    /// <summary>
    /// The switch is left alone here, since the answer comes later; AskForNotifications sets it.
    /// </summary>
    void PushNotificationOn() => AskForNotifications().Forget();

    /// <summary>
    /// Turning off needs no permission, so setting, switch and pending notifications are all dealt
    /// with at once.
    /// </summary>
    void PushNotificationOff()
    {
        SettingsToChange().IsPushNotificationEnabled = false;
        NotificationSwitch.SetActive(false);
        NotificationService.ClearAllNotifications();
    }

    /// <summary>
    /// The stored setting decides the direction, not the look of the switch.
    /// </summary>
    void ToggleVibration() => SetVibration(!Settings.GetPlayerSettingsData().IsVibrationEnabled);

    void ToggleNotifications()
    {
        if (Settings.GetPlayerSettingsData().IsPushNotificationEnabled) PushNotificationOff();
        else PushNotificationOn();
    }

    void OnLanguageButtonPressed()
    {
        // The focus leaves the pressed button before that goes.
        languagePanel.Active?.Active = true;
        // The focus goes to the button of the language in use. If none matches, it is not passed
        // on.
        var inUse = languagePanel.AllInChildren<LanguageButton>().Find(button => button.Language == Texts.Language);
        if (inUse is not null) Focus.PassTo(inUse.Require<Button>());
        // Only now is the line with the pressed button hidden. Doing this first would take away
        // the button that still has the focus.
        languagePanel.SetActive(true);
    }

    /// <summary>
    /// For writing only: each call marks the settings dirty. Code that merely reads asks Settings
    /// for the data directly.
    /// </summary>
    static PlayerSettingsData SettingsToChange()
    {
        Settings.MarkAsDirty();
        return Settings.GetPlayerSettingsData();
    }

    async Task AskForNotifications()
    {
        await NotificationService.RequestNotificationsPermission();
        // The popup may be gone by the time the player has answered. If it is not, the switch
        // shows what is stored, so a request that left the setting off leaves the switch off.
        if (!IsDestroyed) NotificationSwitch.SetActive(Settings.GetPlayerSettingsData().IsPushNotificationEnabled);
    }

    SceneObject Build(PopupType type, SceneObject[] top, SceneObject[] bottom)
    {
        var vibration = Line(Ui.Icon("icons/vibration", IconSize), "settings.vibration",
            Ui.Switch().Named("Vibration").Calls<SettingsPopup>(it => it.ToggleVibration()).As(out vibrationSwitch));
        // Where vibration cannot be felt the row is hidden, not left out: vibrationSwitch must
        // exist, because OnActivated sets it in any case.
        vibration.Active = Haptics.AreFelt;
        var content = Ui.Column([
            .. top,
            Section(
                Line(SoundSign("icons/music").As(out musicIcon), "settings.music",
                    Volume("Music", it => it.OnChangeMusicVolume()).As(out musicSlider)),
                Line(SoundSign("icons/sound").As(out soundIcon), "settings.sound",
                    Volume("Sound", ChangeSound).As(out soundSlider)),
                vibration,
                Line(Ui.Icon("icons/bell", IconSize), "settings.notifications",
                    Ui.Switch().Named("Notifications").Calls<SettingsPopup>(it => it.ToggleNotifications()).As(out NotificationSwitch)),
                LanguageLine().As(out languagePanel)),
            .. bottom,
            Ui.Row(Keycaps.Letter("F11"),
                Ui.Column(gap: 0, Ui.Title("hud.hint.screen", Theme.BodyText), Ui.Label(size: Theme.SmallText).As(out versionText))
                    .Aligned(Alignment.Left).Flexible(),
                Ui.Button("settings.quit", Theme.Slate, textSize: Theme.LabelText).Named("Quit").Sized(240, RowHeight)
                    .Calls<SettingsPopup>(_ => App.Leave())).Padded(new Padding(Theme.Gap, 0)).Filling(),
        ]);
        // The popup attaches itself to the tree that it has just built, and the focus is given to
        // the music slider.
        return Ui.Popup(type, "settings.title", content, this).Focusing(musicSlider);
    }

    static SceneObject Line(SceneObject icon, string term, SceneObject control) =>
        Ui.Row(icon, Ui.Text(term).Aligned(Alignment.Left).Filling().Flexible(), control).High(RowHeight).Filling();

    /// <summary>
    /// Stacks two forms of one icon, plain and crossed out; the volume handlers switch between them
    /// by whether the volume is above 0.
    /// </summary>
    static SceneObject SoundSign(AssetRef<Sprite> icon)
    {
        var muted = Ui.Icon(icon, IconSize).Tinted(Theme.Slate.Top).Holding(Ui.Icon("icons/close", IconSize * 0.6f)
            .Tinted(Theme.Bad).Anchored(Alignment.BottomRight));
        return Ui.Box().Sized(IconSize).Holding(Ui.Icon(icon, IconSize).As(out var heard), muted)
            .With(new TwoStateActiveElement { Active = heard, Inactive = muted });
    }

    /// <summary>Lets the new volume be heard, unless the popup itself is setting the slider as it opens.</summary>
    static void ChangeSound(SettingsPopup popup)
    {
        // The volume is applied first, so that the notch sounds at the new level.
        popup.OnChangeSoundVolume();
        if (!popup.IsHidden) Audio.Play("sounds/notch");
    }

    /// <summary>
    /// The popup is looked up at each change, not while building, when the slider is not yet inside
    /// it. A slider made here must therefore end up beneath a SettingsPopup.
    /// </summary>
    static SceneObject Volume(string name, Action<SettingsPopup> changed) => Ui.Slider(Theme.Yellow).Named(name).Wide(ControlWidth)
        .Wire(self => self.Require<Slider>().Changed.AddFixed(_ => changed(self.InParents<SettingsPopup>()!)));

    /// <summary>Names the language in use; pressed, it gives its place to all of them.</summary>
    static SceneObject LanguageLine()
    {
        var opener = Ui.Button("settings.language.own", Theme.Blue, textSize: Theme.LabelText).Named("Language")
            .Sized(ControlWidth, RowHeight).Calls<SettingsPopup>(it => it.OnLanguageButtonPressed());
        var line = Line(Ui.Icon("icons/globe", IconSize), "settings.language", opener);
        // The row starts inactive, so that the line with the opener is what shows first.
        var panel = LanguageButton.All().With(new Arrival()).Inactive();
        // For a moment both are active, and must not stretch the popup.
        return Ui.Box().High(RowHeight).Filling().Holding(line.Stretched(), panel.Pinned(Alignment.Centre))
            .With(new TwoStateActiveElement { Active = panel, Inactive = line });
    }
}
