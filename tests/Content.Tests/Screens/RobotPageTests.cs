/*
 * Walks through the robot screen and four popups in three window sizes, then tries the item
 * popup's figures and its button on their own. In the walk, Open shows a popup, fills it, hands it
 * to Check and leaves it with Escape, while Check keeps a picture and tests the buttons. The
 * popups follow one another, so one has to be gone before the next opens.
 */
using Game;

namespace Content.Tests;

public class RobotPageTests : GameTest
{
    const string FireItem = "flamethrower++";

    [Theory]
    [InlineData(540, 960, "English")]
    [InlineData(540, 1200, "Russian")]
    [InlineData(1600, 900, "Russian")]
    public void The_robot_screen_and_its_popups_fit_the_window(int width, int height, string language)
    {
        Screen.Resize(width, height);
        Texts.SetLanguage(language);
        Controller<RobotsModelController>().UnlockRobot(RobotNameType.Dred);
        Application.CurrentGameState = GameState.SelectVehicle;
        Play(1);
        Manager<GarageManager>().UpdateGarageVehicle(RobotNameType.Dred);
        Check("robots", GUIScreenManager.Instance!.ActiveScreen!);

        Open<RobotSelectPopup>(PopupType.RobotSelectPopup, _ => { });
        Open<RobotStatsPopup>(PopupType.RobotStatsPopup, popup => popup.Initialize(RobotNameType.Rocky));
        var card = Assets.Load<CardAbilityConfig>(GameTables.Cards).Abilities[1];
        Open<AbilityDescriptionPopup>(PopupType.AbilityDescriptionPopup, popup => popup.InitializeEvo(card, card, card));
        Open<InfoOfFramentPopup>(PopupType.FragmentDescriptionPopup, popup =>
            popup.Initialize(FireItem, 0, [EquipmentOperationType.Equip, EquipmentOperationType.Merge, EquipmentOperationType.Forge]));

        void Open<T>(PopupType type, Action<T> fill) where T : GUIPopup
        {
            var popup = (T)Finish(GUIManager.ShowPopup(type))!;
            fill(popup);
            Check($"{type}", popup);
            // The half second lets the closing run out before the popup is required to be
            // destroyed.
            Hands.Tap(Key.Escape);
            Play(0.5f);
            Assert.True(popup.IsDestroyed, $"{type} cannot be left.");
        }

        void Check(string name, Component shown)
        {
            Play(0.8f);
            using var picture = Picture(Theme.Night.Top);
            picture.Keep($"{name}-{width}x{height}");
            // What lies in a scroll view may be outside the window until it is scrolled to, so its
            // buttons are left out. Of the others, one that is switched off may be out of reach.
            var buttons = shown.AllInChildren<Button>().Where(button => button.Focusable && button.InParents<ScrollView>() is null);
            Assert.All(buttons, button => Assert.True(button.IsReachable || !button.Interactable, $"{button} is out of reach."));
        }
    }

    [Fact]
    public void An_item_shows_its_gains_and_reports_one_operation()
    {
        var popup = (InfoOfFramentPopup)Finish(GUIManager.ShowPopup(PopupType.FragmentDescriptionPopup))!;
        List<(EquipmentOperationType, string, int)> reported = [];
        popup.OnOperationPerformed += (operation, id, index) => reported.Add((operation, id, index));
        popup.Initialize(FireItem, 3, [EquipmentOperationType.Equip]);
        Play(0.5f);

        Assert.Equal("+160", popup.Description.EquipmentStatsView.CountText.Text);
        Assert.Equal("+30", popup.Description.StatusEffectsView!.CountText.Text);
        Assert.Single(popup.AllInChildren<EquipmentOperationButton>());
        Press("item.equip");
        // Asks for the operation a second time, after the press above. The list must still hold
        // one entry, with the id and the index 3 unchanged, so this request has to go unreported.
        popup.OnOperationButtonClicked(EquipmentOperationType.Equip);
        Assert.Equal([(EquipmentOperationType.Equip, FireItem, 3)], reported);
    }
}
