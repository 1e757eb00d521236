using System.Reflection;
using Game;

namespace Content.Tests;

public sealed class PopupRules : Rules
{
    /// <summary>At run time a missing popup only fails to open, so each that the player can reach is named here.</summary>
    static readonly PopupType[] Reachable =
    [
        PopupType.ConfirmPopup, PopupType.SettingsPopup, PopupType.SettingsInGamePopup,
        PopupType.LandsPopup, PopupType.LandInformationPopup, PopupType.RobotSelectPopup, PopupType.RobotStatsPopup,
        PopupType.ContinueGamePopup, PopupType.EnergyPopup, PopupType.ProfileIncreasePopup, PopupType.WavesPopup,
    ];

    public void Every_popup_and_screen_carries_its_own_type()
    {
        foreach (var (type, address) in GamePopups.Container.Popups)
            if (Assets.Load(address).Peek<GUIPopup>()?.Type != type) Breaches.Add($"{address}: expected a popup of type {type}");
        foreach (var (type, address) in GameScreens.Container.Screens)
            if (Assets.Load(address).Peek<GUIScreen>()?.Type != type) Breaches.Add($"{address}: expected a screen of type {type}");
    }

    public void The_script_of_a_popup_or_screen_is_given_every_part_that_it_needs()
    {
        var nullability = new NullabilityInfoContext();
        Breaches.AddRange(
            from part in TemplateWalk.Components()
            where part.Component is GUIPopup or GUIScreen
            from field in part.Component.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance)
            where field.GetValue(part.Component) is null && nullability.Create(field).ReadState == NullabilityState.NotNull
            select $"{part.Where}: expected its builder to set {field.Name}");
    }

    public void No_popup_that_a_button_leads_to_is_missing() => Breaches.AddRange(Reachable
        .Except(GamePopups.Container.Popups.Keys)
        .Select(type => $"{type}: expected a line in {nameof(GamePopups)} that builds it"));
}
