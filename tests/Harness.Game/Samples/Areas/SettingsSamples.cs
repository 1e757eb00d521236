using Game;

namespace Harness;

public sealed class SettingsSamples : SampleArea
{
    public override Sample[] Samples =>
    [
        Sample.Popup("settings", PopupType.SettingsPopup).Given(stage => stage.Give(trophies: 37)),
        Sample.Popup("settings-languages", PopupType.SettingsPopup).Then(stage => stage.Press("Language")),
        Sample.Popup("language", PopupType.LanguageSettingsPopup),
        Sample.Popup("rating", PopupType.RateUsPopup),
        Sample.Popup("rating-chosen", PopupType.RateUsPopup).Then(stage => stage.Press("Star4")),
        Sample.Popup("cheats", PopupType.CheatPopup),
        Sample.Popup("cheats-garage", PopupType.CheatPopup).Then(stage => stage.Press("cheats.tab.garage")),
        Sample.Popup("cheats-map", PopupType.CheatPopup).Then(stage => stage.Press("cheats.tab.map")),
        Sample.Popup("cheats-chest", PopupType.CheatPopup).Then(stage => stage.Press("cheats.tab.chest")),
    ];
}
