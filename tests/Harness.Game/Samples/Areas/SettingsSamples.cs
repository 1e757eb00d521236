/*
 * Lists ways to show the settings, language and rating popups; trophies are given before a popup
 * opens, while buttons are pressed only once it has opened and settled.
 */
using Game;

namespace Harness;

public sealed class SettingsSamples : SampleArea
{
    public override Sample[] Samples =>
    [
        Sample.Popup("settings", PopupType.SettingsPopup).Given(stage => stage.Give(trophies: 37)),
        Sample.Popup("settings-languages", PopupType.SettingsPopup).Then(stage => stage.Press("Language")).IgnoringEscape(),
        Sample.Popup("language", PopupType.LanguageSettingsPopup),
        Sample.Popup("rating", PopupType.RateUsPopup),
        Sample.Popup("rating-chosen", PopupType.RateUsPopup).Then(stage => stage.Press("Star4")),
    ];
}
