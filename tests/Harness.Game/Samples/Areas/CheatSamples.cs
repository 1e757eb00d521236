/*
 * Shows the cheat popup as it first opens, then three of its tabs, each reached by pressing the
 * tab's button by its text key once the popup is up.
 */
using Game;

namespace Harness;

public sealed class CheatSamples : SampleArea
{
    public override Sample[] Samples =>
    [
        Sample.Popup("cheats", PopupType.CheatScreenPopup),
        Sample.Popup("cheats-garage", PopupType.CheatScreenPopup).Then(stage => stage.Press("cheats.tab.garage")),
        Sample.Popup("cheats-map", PopupType.CheatScreenPopup).Then(stage => stage.Press("cheats.tab.map")),
        Sample.Popup("cheats-chest", PopupType.CheatScreenPopup).Then(stage => stage.Press("cheats.tab.chest")),
    ];
}
