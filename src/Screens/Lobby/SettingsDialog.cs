/*
 * Builds three popups: the settings for the lobby, the settings for a battle, and the language
 * choice alone. Both settings popups come from one Build, which creates a SettingsPopup, lets each
 * line hand it a control, and passes it to the popup with the finished content. The controls call
 * back into that script, while the language buttons and the gift code row carry scripts of their
 * own.
 */
namespace Screens;

/// <summary>The settings, and the choice of language on its own.</summary>
static class SettingsDialog
{
    const float RowHeight = 104, IconSize = 76, ControlWidth = 430;

    /// <summary>Each in its own words, so that it is found by whoever cannot read the present one.</summary>
    static readonly Dictionary<string, string> LanguageTitles = new() { ["Russian"] = "Русский" };

    /// <summary>
    /// The profile card and the gift codes appear only here; a battle passes empty lists and gets
    /// just the common section and the version text.
    /// </summary>
    public static SceneObject InLobby() => Build(PopupType.SettingsPopup, top: [ProfileCard.Build()], bottom: [GiftCodes()]);

    public static SceneObject InBattle() => Build(PopupType.SettingsInGamePopup, top: [], bottom: []);

    /// <summary>
    /// Uses the same language buttons as the settings but its own script, so no SettingsPopup is
    /// present and the buttons must not depend on one.
    /// </summary>
    public static SceneObject LanguagesAlone() =>
        Ui.Popup(PopupType.LanguageSettingsPopup, "settings.language", Section(Languages()), new LanguageSettingsPopup())
            .ClosedBy<LanguageSettingsPopup>(popup => popup.OnBackButtonClicked());

    static SceneObject Build(PopupType type, SceneObject[] top, SceneObject[] bottom)
    {
        // One script for each popup built. The out arguments below fill its fields, so a line left
        // out of the column would leave its field unset.
        var script = new SettingsPopup();
        var content = Ui.Column([
            .. top,
            Section(
                Line(SoundSign("icons/music").As(out script.MusicIcon), "settings.music",
                    Volume("Music", popup => popup.OnChangeMusicVolume()).As(out script.MusicSlider)),
                Line(SoundSign("icons/sound").As(out script.SoundIcon), "settings.sound",
                    Volume("Sound", ChangeSound).As(out script.SoundSlider)),
                Line(Ui.Icon("icons/vibration", IconSize), "settings.vibration",
                    Switch("Vibration", popup => popup.ToggleVibration()).As(out script.VibrationSwitch)),
                Line(Ui.Icon("icons/bell", IconSize), "settings.notifications",
                    Switch("Notifications", popup => popup.ToggleNotifications()).As(out script.NotificationSwitch)),
                LanguageLine().As(out script.LanguagePanel)),
            .. bottom,
            Ui.Paragraph(size: Theme.SmallText).As(out script.VersionText),
        ]);
        return Ui.Popup(type, "settings.title", content, script)
            .ClosedBy<SettingsPopup>(popup => popup.OnBackButtonClicked());
    }

    static SceneObject GiftCodes()
    {
        // Passed to the text field as its limit; a longer code in the table could not be typed in
        // full.
        const int LongestCode = 32;
        var checker = new CodeChecker { Config = Assets.Load<GiftCodeCollectionConfig>(GameTables.GiftCodes) };
        // With no width of its own, the field takes what the icon and the button leave of the row.
        var field = Ui.TextField("giftCode.placeholder", LongestCode).Named("GiftCode").Wide(0).Flexible().As(out checker.InputField);
        var redeem = Ui.Button("giftCode.redeem", Theme.Green, textSize: Theme.LabelText).Named("Redeem").Sized(240, RowHeight)
            .Calls<CodeChecker>(it => it.CheckCode());
        return Ui.Row(Ui.Icon("icons/gift", IconSize), field, redeem).Padded(new Padding(Theme.Gap, Theme.Gap, 0, 0)).Filling().With(checker);
    }

    /// <summary>
    /// Stacks the given lines on one shared backing, used for the settings and for the languages
    /// alone.
    /// </summary>
    static SceneObject Section(params SceneObject[] lines) =>
        Ui.Column(gap: Theme.Gap / 2, lines).Padded(Theme.Gap).Backed(Plates.Well()).Filling();

    /// <summary>
    /// The term is the flexible part, which pushes the control to the far end, so controls of equal
    /// width line up from row to row.
    /// </summary>
    static SceneObject Line(SceneObject icon, string term, SceneObject control) =>
        Ui.Row(icon, Ui.Text(term).Aligned(Alignment.Left).Filling().Flexible(), control).High(RowHeight).Filling();

    /// <summary>
    /// Lays two versions of one icon over each other, plain and greyed with a cross. The returned
    /// object carries the switch between them, and the popup's script keeps it as MusicIcon or
    /// SoundIcon.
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
        // Comes before the sound, which would otherwise play at the previous volume.
        popup.OnChangeSoundVolume();
        if (!popup.IsHidden) Audio.Play("sounds/notch");
    }

    /// <summary>
    /// The popup is looked up when the slider changes, not now, because the slider has no popup
    /// above it while it is being built. The handler gets the popup but not the new value.
    /// </summary>
    static SceneObject Volume(string name, Action<SettingsPopup> changed) => Ui.Slider(Theme.Yellow).Named(name).Wide(ControlWidth)
        .Wire(self => self.Require<Slider>().Changed.AddFixed(_ => changed(self.InParents<SettingsPopup>()!)));

    static SceneObject Switch(string name, Action<SettingsPopup> pressed) => Ui.Switch().Named(name).Calls(pressed);

    /// <summary>Names the language in use; pressed, it gives its place to all of them.</summary>
    static SceneObject LanguageLine()
    {
        // Lies within the line that OnLanguageButtonPressed is there to replace, so opening the
        // list takes this button away too.
        var opener = Ui.Button("settings.language.own", Theme.Blue, textSize: Theme.LabelText).Named("Language")
            .Sized(ControlWidth, RowHeight).Calls<SettingsPopup>(popup => popup.OnLanguageButtonPressed());
        var line = Line(Ui.Icon("icons/globe", IconSize), "settings.language", opener);
        // Starts inactive to match the line being visible; the two-state element then shows one of
        // them at a time.
        var panel = Languages().With(new Arrival()).Inactive();
        return Ui.Column(line, panel).Filling().With(new TwoStateActiveElement { Active = panel, Inactive = line });
    }

    /// <summary>
    /// One button for each entry of Texts.Languages, in that order, so a new language needs no
    /// change here.
    /// </summary>
    static SceneObject Languages() => Ui.Row(Texts.Languages.Select(Language));

    static SceneObject Language(string language)
    {
        var chosen = Ui.Image(Plates.Face(Theme.Green, Theme.Radius)).Stretched();
        // A language without an entry shows its key: Russian appears as Русский, but a key such as
        // English appears as it is.
        var title = Ui.Label(LanguageTitles.GetValueOrDefault(language, language)).Stretched(Theme.Gap, Theme.Gap, 0, Theme.Border);
        // The green face lies beneath the title and is the only thing the state toggles, so an
        // unchosen button shows its slate ground. The same look is given to LanguageButton, which
        // can then mark itself as chosen.
        return Ui.Button(Theme.Slate, Theme.Radius, chosen, title).Named(language).Sized(372, RowHeight)
            .With(new TwoStateActiveElement { Active = chosen }).As(out TwoStateActiveElement look)
            .With(new LanguageButton { Language = language, Look = look })
            .Calls<LanguageButton>(button => button.OnChangeLanguageButtonPressed());
    }
}
