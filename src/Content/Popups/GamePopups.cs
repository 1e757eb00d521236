/*
 * Ties popup types to the functions that build them, and derives from that one table the
 * catalogue's templates, the container's references and the answer of Has. Register passes the
 * builders on uncalled, and Container hands out references to the same addresses, so a popup added
 * to the table reaches both.
 */
using Game;

namespace Content;

/// <summary>Every popup that is built, one a line.</summary>
public static class GamePopups
{
    static readonly Dictionary<PopupType, Func<SceneObject>> All = new()
    {
        [PopupType.ConfirmPopup] = ConfirmDialog.Build,
        [PopupType.ContinueGamePopup] = ContinueDialog.Build,
        [PopupType.EnergyPopup] = EnergyDialog.Build,
        [PopupType.ProfileIncreasePopup] = RewardDialogs.LevelUp,
        [PopupType.AutoModeRewardPopup] = RewardDialogs.Collected,
        [PopupType.AbilityDescriptionPopup] = AbilityDialog.Build,
        [PopupType.FragmentDescriptionPopup] = ItemDialog.Build,
        [PopupType.RobotSelectPopup] = RobotSelectDialog.Build,
        [PopupType.RobotStatsPopup] = RobotStatsDialog.Build,
        [PopupType.SettingsPopup] = SettingsDialog.InLobby,
        [PopupType.SettingsInGamePopup] = SettingsDialog.InBattle,
        [PopupType.LandsPopup] = LandsMap.Build,
        [PopupType.LandInformationPopup] = LandDialog.Build,
        [PopupType.WavesPopup] = WaveBreak.Build,
    };

    /// <summary>
    /// Builds a new container and dictionary at each read, so a change made to one does not show in
    /// the next.
    /// </summary>
    public static PopupsContainer Container => new() { Popups = All.Keys.ToDictionary(type => type, AddressOf) };

    public static bool Has(PopupType type) => All.ContainsKey(type);

    public static void Register(Catalogue catalogue)
    {
        foreach (var (type, build) in All) catalogue.AddTemplate(AddressOf(type).Address, build);
    }

    /// <summary>
    /// Shared by Container and Register so that a reference and its template cannot drift apart:
    /// ConfirmPopup gives "popups/ConfirmPopup" in both.
    /// </summary>
    static AssetRef<Template> AddressOf(PopupType type) => $"popups/{type}";
}
