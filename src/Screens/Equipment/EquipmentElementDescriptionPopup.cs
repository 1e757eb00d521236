namespace Screens;

/// <summary>
/// A plain card for an item: its picture, name, slot and description, which its opener fills in. It only closes:
/// the game describes and handles items with <see cref="ItemPopup"/>.
/// </summary>
[Dormant]
public sealed class EquipmentElementDescriptionPopup : NoticePopup
{
    public const string Address = "popups/equipment-card";

    const float TileSize = 240, PictureSize = 170;

    internal Label NameOfEquipmentText = null!, DescriptionText = null!, EquipmentTypeText = null!;
    internal Image EquipmentIcon = null!;

    public static SceneObject Build()
    {
        var popup = new EquipmentElementDescriptionPopup { TouchBlockerCanClose = true };
        var content = Ui.Column(
            Ui.Tile(Theme.Steel, TileSize, Ui.Icon(size: PictureSize).As(out popup.EquipmentIcon)),
            Ui.Label(size: Theme.ButtonText).Filling().As(out popup.NameOfEquipmentText),
            Ui.Label().Tinted(Theme.Sky).As(out popup.EquipmentTypeText),
            Ui.Paragraph(size: Theme.LabelText).Filling().As(out popup.DescriptionText));
        return Ui.Popup(PopupType.None, "gear.item", content, popup);
    }
}
