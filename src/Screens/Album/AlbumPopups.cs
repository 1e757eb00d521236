namespace Screens;

/// <summary>The album of enemies and cards, and an entry of each.</summary>
static class AlbumPopups
{
    public static PopupList All => new()
    {
        [PopupType.CollectionPopup] = CollectionPopup.Build,
        [PopupType.EnemyDescriptionPopup] = EnemyDescriptionPopup.Build,
        [PopupType.AbilityDescriptionPopup] = AbilityDescriptionPopup.Build,
    };
}
