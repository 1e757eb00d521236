namespace Game;

/// <summary>
/// A plain card for an item, which its opener fills in. It only closes: the game describes and handles items
/// with <see cref="InfoOfFramentPopup"/>.
/// </summary>
public sealed class EquipmentElementDescriptionPopup : NoticePopup
{
    public const string Address = "popups/equipment-card";

    public SceneObject MainRoot = null!;
    public Label NameOfequipmentText = null!, DescriptionText = null!, EquipmentTypeText = null!;
    public Image EquipmentIcon = null!;
}
