using Game;

namespace Content.Tests;

public sealed class PopupRules : Rules
{
    /// <summary>At run time a missing popup only fails to open, so each that the player can reach is named here.</summary>
    static readonly PopupType[] Reachable =
    [
        PopupType.ConfirmPopup, PopupType.SettingsPopup, PopupType.SettingsInGamePopup,
        PopupType.LandsPopup, PopupType.LandInformationPopup, PopupType.RobotSelectPopup, PopupType.RobotStatsPopup,
    ];

    public void S1_every_popup_and_screen_carries_its_own_type()
    {
        foreach (var (type, address) in GamePopups.Container.Popups)
            if (Assets.Load(address).Peek<GUIPopup>()?.Type != type) Breaches.Add($"{address}: expected a popup of type {type}");
        foreach (var (type, address) in GameScreens.Container.Screens)
            if (Assets.Load(address).Peek<GUIScreen>()?.Type != type) Breaches.Add($"{address}: expected a screen of type {type}");
    }

    public void S1_no_popup_that_a_button_leads_to_is_missing() => Breaches.AddRange(Reachable
        .Except(GamePopups.Container.Popups.Keys)
        .Select(type => $"{type}: expected a line in {nameof(GamePopups)} that builds it"));
}
