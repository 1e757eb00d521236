using Game;

namespace Screens.Tests;

public class ItemDescriptionTests : GameTest
{
    const string FireItem = "flamethrower++";

    [Fact]
    public void An_item_shows_its_gains_and_reports_one_operation()
    {
        var popup = (InfoOfFramentPopup)Finish(GUIManager.ShowPopup(PopupType.FragmentDescriptionPopup))!;
        List<(EquipmentOperationType, string, int)> reported = [];
        popup.OnOperationPerformed += (operation, id, index) => reported.Add((operation, id, index));
        popup.Initialize(FireItem, 3, [EquipmentOperationType.Equip]);
        Play(0.5f);

        Assert.Equal("+80", popup.Description.EquipmentStatsView.CountText.Text);
        Assert.Equal("+30", popup.Description.StatusEffectsView!.CountText.Text);
        Assert.Single(popup.AllInChildren<EquipmentOperationButton>());
        Press("item.equip");
        popup.OnOperationButtonClicked(EquipmentOperationType.Equip);
        Assert.Equal([(EquipmentOperationType.Equip, FireItem, 3)], reported);
    }
}
