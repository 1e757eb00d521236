/*
 * Checks what the item popup tells about an item and what its operation button reports. Each test
 * shows a fresh popup, hands it an item id, an index and the operations on offer, and then reads
 * the labels beneath it. Gear to compare with is put on through the equipment manager before the
 * popup is initialized, so that the description has something to measure against.
 */
namespace Screens.Tests;

public class ItemDescriptionTests : GameTest
{
    const string FireItem = "flamethrower++";

    [Fact]
    public void An_item_shows_its_gains_and_reports_one_operation()
    {
        var popup = (ItemPopup)Finish(GUIManager.ShowPopup(PopupType.ItemPopup))!;
        List<(EquipmentOperationType, string, int)> reported = [];
        popup.OnOperationPerformed.Add((operation, id, index) => reported.Add((operation, id, index)));
        popup.Initialize(FireItem, 3, [EquipmentOperationType.Equip]);
        Play(0.5f);

        Assert.Equal("+320", popup.Description.EquipmentStatsView.CountText.Text);
        Assert.Equal("+30", popup.Description.StatusEffectsView!.CountText.Text);
        Assert.Single(popup.AllInChildren<EquipmentOperationButton>());
        // The press and the direct call ask for the same operation twice. The list must still hold
        // one entry, carrying the index 3 that Initialize received.
        Press("item.equip");
        popup.OnOperationButtonClicked(EquipmentOperationType.Equip);
        Assert.Equal([(EquipmentOperationType.Equip, FireItem, 3)], reported);
    }

    /// <summary>
    /// The shown item is worth 320 and 30. Against a worn 160 the gain turns green, against 560
    /// red. The arc coil's effect of 20 falls to 0, since the new weapon does not have it. The set
    /// line counts worn pieces of the shown item's own set, so another rarity of the same family
    /// counts as 1.
    /// </summary>
    [Theory]
    [InlineData("arc-coil+", "<color=white>+160 →</color> <color=green>+320</color>", "<color=white>+20 →</color> <color=red>0</color>", 0)]
    [InlineData("flamethrower+++", "<color=white>+560 →</color> <color=red>+320</color>",
        "<color=white>+50 →</color> <color=red>+30</color>", 1)]
    public void An_item_to_be_worn_is_measured_against_the_one_that_it_replaces(string worn, string gain, string effect, int piecesOfItsSet)
    {
        Manager<EquipmentManager>().AddItemTo(worn);
        Manager<EquipmentManager>().EquipItem(EquipmentType.LeftHandWeapon, worn, 0);
        var popup = (ItemPopup)Finish(GUIManager.ShowPopup(PopupType.ItemPopup))!;
        popup.Initialize(FireItem, 0, [EquipmentOperationType.Equip]);
        Assert.Equal(gain, popup.Description.EquipmentStatsView.CountText.Text);
        string[] lines = [.. popup.AllInChildren<Label>().Select(label => label.Text)];
        Assert.Contains(effect, lines);
        Assert.Contains($"Set bonus: {piecesOfItsSet} of 4 pieces equipped", lines);
    }

    [Theory]
    [InlineData(FireItem, true)]
    [InlineData("arc-coil++", false)]
    public void An_item_that_would_break_a_whole_set_names_its_bonus(string item, bool breaksSet)
    {
        // Four worn pieces make the set whole. A higher arc coil takes the place of the lower one
        // and keeps it whole, while the flamethrower pushes out a piece and breaks it.
        foreach (string piece in new[] { "arc-coil", "rail-gun", "dynamo-shell", "hover-disc" })
        {
            Manager<EquipmentManager>().AddItemTo(piece);
            Manager<EquipmentManager>().EquipItem(Manager<EquipmentManager>().GetEquipmentById(piece).Type, piece, 0);
        }
        var popup = (ItemPopup)Finish(GUIManager.ShowPopup(PopupType.ItemPopup))!;
        popup.Initialize(item, 0, [EquipmentOperationType.Equip]);
        Assert.Equal(breaksSet, popup.AllInChildren<Label>().Any(label => label.Text == "You lose the set bonus: Thunderstorm"));
    }
}
