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
        Press("item.equip");
        popup.OnOperationButtonClicked(EquipmentOperationType.Equip);
        Assert.Equal([(EquipmentOperationType.Equip, FireItem, 3)], reported);
    }

    [Theory]
    [InlineData("arc-coil+", "<color=white>+160 →</color> <color=green>+320</color>", 0)]
    [InlineData("flamethrower+++", "<color=white>+560 →</color> <color=red>+320</color>", 1)]
    public void An_item_to_be_worn_is_measured_against_the_one_that_it_replaces(string worn, string gain, int piecesOfItsSet)
    {
        Manager<EquipmentManager>().AddItemTo(worn);
        Manager<EquipmentManager>().EquipItem(EquipmentType.LeftHandWeapon, worn, 0);
        var popup = (ItemPopup)Finish(GUIManager.ShowPopup(PopupType.ItemPopup))!;
        popup.Initialize(FireItem, 0, [EquipmentOperationType.Equip]);
        Assert.Equal(gain, popup.Description.EquipmentStatsView.CountText.Text);
        Assert.Contains(popup.AllInChildren<Label>(), label => label.Text == $"Set bonus: {piecesOfItsSet} of 4 pieces equipped");
    }
}
