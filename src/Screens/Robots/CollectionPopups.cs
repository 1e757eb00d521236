/*
 * Maps popup types to the methods that build their scenes; the entries are method references, so
 * reading the list builds no scene.
 */
namespace Screens;

/// <summary>Robots, cards and the album.</summary>
static class CollectionPopups
{
    public static PopupList All => new()
    {
        [PopupType.AbilityDescriptionPopup] = AbilityDescriptionPopup.Build,
        [PopupType.CollectionPopup] = AlbumDialog.Build,
        [PopupType.EnemyDescriptionPopup] = EnemyDialog.Build,
        [PopupType.FragmentDescriptionPopup] = ItemDialog.Build,
        [PopupType.RobotSelectPopup] = RobotSelectPopup.Build,
        [PopupType.RobotStatsPopup] = RobotStatsPopup.Build,
    };
}
