/*
 * Lists samples of equipment: description popups, the gear screen with its merge and forge panels,
 * and the popups that announce a result. Most gear screens start from OwnEveryFamily, which
 * spreads a varied but repeatable inventory over the grid. Fill then works the open screen as a
 * player would, pressing a panel's button and clicking cells. WearSet and Describe serve the two
 * single-item popups.
 */
using Game;

namespace Harness;

public sealed class EquipmentSamples : SampleArea
{
    public override Sample[] Samples =>
    [
        Sample.Popup<EquipmentElementDescriptionPopup>("equipment-card", EquipmentElementDescriptionPopup.Address, Describe),
        Sample.Popup<ItemPopup>("item", PopupType.ItemPopup, popup => popup.Initialize(
            "flamethrower++", 0, [EquipmentOperationType.Equip])).Given(_ => WearSet()),
        GearScreen("gear-empty").Given(stage => stage.Give(trophies: 160)),
        GearScreen("gear-owned").Given(OwnEveryFamily),
        GearScreen("gear-merge").Given(OwnEveryFamily).Then(stage => Fill(stage, "merge", 2)).IgnoringEscape(),
        GearScreen("gear-forge").Given(OwnEveryFamily).Then(stage => Fill(stage, "ui.equipment.reforge.title", 3)).IgnoringEscape(),
        Sample.Popup<EquipmentMergePopup>("gear-merged", PopupType.EquipmentMergePopup, popup => popup.Initialize("arc-coil+", "arc-coil++")),
        Sample.Popup<EquipmentMergePopup>("gear-forged", PopupType.EquipmentForgePopup, popup => popup.Initialize(null, "long-rifle+++")),
    ];

    static Sample GearScreen(string name) => Sample.Screen(name, ScreenType.EquipmentSelectScreen, GameState.Equipment);

    static void WearSet()
    {
        // Adds each piece before wearing it, and asks the manager for its type, since EquipItem
        // wants the type as well as the id. The four pieces go to index 0 of their types.
        var equipment = Manager<EquipmentManager>();
        foreach (string piece in new[] { "arc-coil+", "rail-gun", "dynamo-shell", "hover-disc" })
        {
            equipment.AddItemTo(piece);
            equipment.EquipItem(equipment.GetEquipmentById(piece).Type, piece, 0);
        }
    }

    /// <summary>One of each family, in all rarities by turns; three things worn, and three copies to merge.</summary>
    static void OwnEveryFamily(SampleStage stage)
    {
        var equipment = Manager<EquipmentManager>();
        // Four neighbours in the table count as one family, so this relies on the order of
        // AllEquipments.
        foreach (var (number, family) in equipment.Config.AllEquipments.Chunk(4).Index())
        {
            // The remainder steps through the family: family 0 gives its item 0, family 3 its item
            // 3, and family 4 begins again at 0. Dividing by the family's own length keeps the
            // index valid when the last chunk is shorter than four.
            var item = family[number % family.Length];
            equipment.AddItemTo(item.Id);
            int index = number % 5;
            // Families 3, 10, 17 and so on are left unreviewed, so the grid holds reviewed and
            // unreviewed items together.
            if (number % 7 != 3) equipment.ReviewEquipment(item.Type, index);
            // Index 1 falls to families 1, 6, 11 and so on; of these, items of type Motion stay
            // unworn. Changing either remainder changes which things are worn.
            if (index == 1 && item.Type != EquipmentType.Motion) equipment.EquipItem(item.Type, item.Id, index);
        }
        // Added after the loop, on top of any copy it gave, so that there are equal items to
        // merge.
        equipment.AddItemTo("arc-coil+", 3);
    }

    /// <summary>Opens a panel and puts the first cells into its ring.</summary>
    static void Fill(SampleStage stage, string panelButton, int cells)
    {
        // The panel comes first, because the clicks below are meant for its ring. Callers use this
        // in Then, when stage.Shown is already the EquipmentScreen that the cast needs.
        stage.Press(panelButton);
        foreach (var cell in ((EquipmentScreen)stage.Shown).EquipmentGrid.Elements.Take(cells)) cell.RaiseOnClickedEvent();
    }

    /// <summary>
    /// Fills the card's fields directly from the configuration of one item, so nothing needs to be
    /// owned or worn.
    /// </summary>
    static void Describe(EquipmentElementDescriptionPopup card)
    {
        var equipment = Manager<EquipmentManager>();
        var item = equipment.GetEquipmentById("flamethrower");
        card.EquipmentIcon.Sprite = Assets.Load(item.IconReference);
        card.NameOfEquipmentText.Text = Texts.Translate(item.NameKey);
        card.EquipmentTypeText.Text = Texts.Translate("Left cannon");
        // The heading is formatted with 0 worn out of the number of slots, followed by the set's
        // own description. The item must belong to a set, as the lookup is taken to be non-null.
        card.DescriptionText.Text = Texts.Format("item.setBonus", 0, EquipmentConfig.Slots.Count) + "\n"
            + EquipmentSetInfoView.Describe(equipment.GetEquipmentSetDataByInvolvedEquipment(item.Id)!);
    }
}
