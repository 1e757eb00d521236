/*
 * Builds the settings popup in two variants that share one layout: the lobby's has the profile
 * card on top, the one for battle does not. Build makes the SettingsPopup script first, lets the
 * helpers write their icons, sliders and switch into its fields, and then hands it to the popup.
 * Controls reach the script through callbacks when they are used, while the language buttons carry
 * a script of their own.
 */
using Game;

namespace Content;

/// <summary>The settings. A desktop neither vibrates nor notifies, so those two switches are left out.</summary>
static class SettingsDialog
{
    const float RowHeight = 112, IconSize = 76;

    /// <summary>Each in its own words, so that it is found by whoever cannot read the present one.</summary>
    static readonly Dictionary<string, string> LanguageTitles = new() { ["Russian"] = "Русский" };

    public static SceneObject InLobby() => Build(PopupType.SettingsPopup, ProfileCard.Build());

    public static SceneObject InBattle() => Build(PopupType.SettingsInGamePopup);

    /// <summary>
    /// The objects in top go before the sections of the column; without them, as in battle, the
    /// column starts with the sound section.
    /// </summary>
    static SceneObject Build(PopupType type, params SceneObject[] top)
    {
        // Must exist before the content, since the As calls below fill its fields while the column
        // is being built.
        var script = new SettingsPopup();
        var content = Ui.Column([
            .. top,
            Section(
                Line(SoundSign("icons/music").As(out script.MusicIcon), "settings.music",
                    Volume("Music", popup => popup.OnChangeMusicVolume()).As(out script.MusicSlider)),
                Line(SoundSign("icons/sound").As(out script.SoundIcon), "settings.sound",
                    Volume("Sound", ChangeSound).As(out script.SoundSlider)),
                Line(Ui.Icon("icons/shake", IconSize), "settings.shake",
                    Ui.Switch().Named("Shake").Calls<SettingsPopup>(popup => popup.ToggleCameraShake()).As(out script.CameraShakeSwitch))),
            Section(Ui.Text("settings.language"), Ui.Row(Texts.Languages.Select(Language))),
            Ui.Paragraph(size: Theme.SmallText).As(out script.VersionText),
        ]);
        return Ui.Popup(type, "settings.title", content, script)
            .ClosedBy<SettingsPopup>(popup => popup.OnBackButtonClicked());
    }

    static SceneObject Section(params SceneObject[] lines) =>
        Ui.Column(gap: Theme.Gap / 2, lines).Padded(Theme.Gap).Backed(Plates.Well()).Filling();

    /// <summary>
    /// The term is the flexible part of the row, so it takes the width left over and the controls
    /// line up at the far end.
    /// </summary>
    static SceneObject Line(SceneObject icon, string term, SceneObject control) =>
        Ui.Row(icon, Ui.Text(term).Aligned(Alignment.Left).Filling().Flexible(), control).High(RowHeight).Filling();

    /// <summary>
    /// Lays two versions of one icon in the same box, the plain one for sound heard and a slate one
    /// with a small cross for muted. The TwoStateActiveElement holds both, and the caller stores it
    /// in the script to switch between them.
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
        // Comes before the sound, so that the notch is played after the popup has dealt with the
        // new volume.
        popup.OnChangeSoundVolume();
        if (!popup.IsHidden) Audio.Play("sounds/notch");
    }

    /// <summary>
    /// The handler looks for the SettingsPopup among the slider's parents at the time of a change,
    /// not while building, when the slider is not yet inside the popup. It must therefore end up
    /// beneath one.
    /// </summary>
    static SceneObject Volume(string name, Action<SettingsPopup> changed) => Ui.Slider(Theme.Yellow).Named(name).Wide(430)
        .Wire(self => self.Require<Slider>().Changed.AddFixed(_ => changed(self.InParents<SettingsPopup>()!)));

    static SceneObject Language(string language)
    {
        var chosen = Ui.Image(Plates.Face(Theme.Green, Theme.Radius)).Stretched();
        // A language without an entry in LanguageTitles is shown by its key, so "Russian" reads
        // "Русский" and a missing one reads as its own identifier.
        var title = Ui.Label(LanguageTitles.GetValueOrDefault(language, language)).Stretched(Theme.Gap, Theme.Gap, 0, Theme.Border);
        // The green face is the Active side of the look, with no Inactive counterpart, so the
        // slate button itself stands for a language not chosen. The look is fetched back by As
        // because LanguageButton needs a reference to it.
        return Ui.Button(Theme.Slate, Theme.Radius, chosen, title).Named(language).Sized(372, RowHeight)
            .With(new TwoStateActiveElement { Active = chosen }).As(out TwoStateActiveElement look)
            .With(new LanguageButton { Language = language, Look = look })
            .Calls<LanguageButton>(button => button.OnChangeLanguageButtonPressed());
    }
}
