/*
 * Lays out a popup card around a new EquipmentElementDescriptionPopup, whose fields receive the
 * picture and labels through As while the column is built. Only the title term is set here; the
 * item's own texts and picture are not.
 */
namespace Screens;

/// <summary>An item's picture, name, slot and description.</summary>
static class EquipmentCard
{
    const float Tile = 240, Picture = 170;

    public static SceneObject Build()
    {
        var script = new EquipmentElementDescriptionPopup { TouchBlockerCanClose = true };
        var content = Ui.Column(
            Ui.Tile(Theme.Steel, Tile, Ui.Icon(size: Picture).As(out script.EquipmentIcon)),
            Ui.Label(size: Theme.ButtonText).Filling().As(out script.NameOfequipmentText),
            Ui.Label().Tinted(Theme.Sky).As(out script.EquipmentTypeText),
            Ui.Paragraph(size: Theme.LabelText).Filling().As(out script.DescriptionText)).As(out script.MainRoot);
        return Ui.Popup(PopupType.None, "stat.equipmentStat", content, script);
    }
}
