using Game;

namespace Harness;

public sealed class CheatSamples : SampleArea
{
    public override Sample[] Samples =>
    [
        Sample.Popup("cheats", PopupType.CheatPopup),
        Sample.Popup("cheats-garage", PopupType.CheatPopup).Then(stage => stage.Press("cheats.tab.garage")),
        Sample.Popup("cheats-map", PopupType.CheatPopup).Then(stage => stage.Press("cheats.tab.map")),
        Sample.Popup("cheats-chest", PopupType.CheatPopup).Then(stage => stage.Press("cheats.tab.chest")),
    ];
}
