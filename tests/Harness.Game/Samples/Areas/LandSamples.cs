/*
 * Lists samples of the map of lands, the popup about a single land, and the two popups that
 * explain madness and runs. Progress is made with WinLands before the popup opens, so one map
 * popup serves a new player, one midway and one who has won ten lands. The madness map is reached
 * from the ordinary one, by its switch.
 */
using Game;

namespace Harness;

public sealed class LandSamples : SampleArea
{
    public override Sample[] Samples =>
    [
        Sample.Popup("map-new", PopupType.LandsPopup),
        Sample.Popup("map-robot", PopupType.LandsPopup).Given(stage => stage.WinLands(4)).Settling(4),
        Sample.Popup("map-far", PopupType.LandsPopup).Given(stage => stage.WinLands(6).Give(gems: 20)).Settling(4),
        Land("land-first", index: 0, locked: false),
        Land("land-locked", index: 4, locked: true),
        Sample.Popup("madness-map", PopupType.LandsPopup).Given(stage => stage.WinLands(6)).Settling(4)
            .Then(stage => ((LandsPopup)stage.Shown).OnMadnessSwitchPressed()),
        Land("madness-land", index: 6, locked: false, madness: true).Given(stage => stage.WinLands(6)),
        Sample.Popup("map-end", PopupType.LandsPopup).Given(stage => stage.WinLands(10)).Settling(4),
        Land("land-random", index: 10, locked: false).Given(stage => stage.WinLands(10)),
        Land("madness-random", index: 10, locked: false, madness: true).Given(stage => stage.WinLands(10)),
        Sample.Popup("madness-info", PopupType.MadnessInfoPopup),
        Sample.Popup("about-runs", PopupType.RogueLikeInfoPopup),
    ];

    /// <summary>
    /// The land is looked up inside the lambda, when the popup is initialized and not when the list
    /// is built. The index counts from zero, so 10 means the eleventh entry, used by the samples
    /// that have won ten lands. The locked flag is passed as given and is not worked out from
    /// progress.
    /// </summary>
    static Sample Land(string name, int index, bool locked, bool madness = false) =>
        Sample.Popup<LandInformationPopup>(name, PopupType.LandInformationPopup,
            popup => popup.InitializeScreen(Manager<LandsManager>().All[index], locked, madness));
}
