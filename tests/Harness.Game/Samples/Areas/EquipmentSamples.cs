using Game;

namespace Harness;

public sealed class EquipmentSamples : SampleArea
{
    public override Sample[] Samples =>
    [
        Sample.Popup<EquipmentElementDescriptionPopup>("equipment-card", EquipmentElementDescriptionPopup.Address, Describe),
    ];

    static void Describe(EquipmentElementDescriptionPopup card)
    {
        var item = Manager<EquipmentManager>().GetEquipmentById("flamethrower++");
        card.EquipmentIcon.Sprite = Assets.Load(item.IconReference);
        card.NameOfequipmentText.Text = Texts.Translate(item.NameKey);
        card.EquipmentTypeText.Text = Texts.Translate("tab.gear");
        card.DescriptionText.Text = Texts.Translate("ui.vehicle.rarityType.epic.title");
    }
}
