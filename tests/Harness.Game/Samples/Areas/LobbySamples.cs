/*
 * Lists samples of the lobby in the states that change what it suggests next, and of popups that
 * open over it. Most entries adjust trophies, cards, coins or gems before the screen opens; two
 * then call IgnoreGifts so that waiting gifts do not take the suggestion. The continue popups take
 * a longer way: they start in a battle, save it and switch to the lobby, which is where the popup
 * is expected.
 */
using Game;

namespace Harness;

public sealed class LobbySamples : SampleArea
{
    /// <summary>
    /// Three entries set Rocky's cards to zero and vary the purse: "lobby-talent" has 500 coins and
    /// 300 trophies, "lobby-reward" only 100 coins, and "lobby-best-chest" 100 coins with 300 gems.
    /// Changing one amount can turn one suggestion into another.
    /// </summary>
    public override Sample[] Samples =>
    [
        Sample.Screen("lobby-new", ScreenType.Lobby, GameState.Lobby),
        Sample.Screen("lobby-veteran", ScreenType.Lobby, GameState.Lobby)
            .Given(stage => stage.WinLands(8).Give(coins: 1_234_567, gems: 12_345, trophies: 900))
            .Given(_ => MonthRewardManager.Calendar.TryCollectDayReward(0, maxDaysCount: 28)).Given(_ => Till.Energy.SpendEnergy(5)),
        Sample.Screen("lobby-robot-next", ScreenType.Lobby, GameState.Lobby).Given(stage => stage.Give(trophies: 170)),
        Sample.Screen("lobby-stronger-robot", ScreenType.Lobby, GameState.Lobby).Given(RobotSamples.StopBeforeSpectre)
            .Given(_ => Controller<RobotsModelController>().IncreaseAbilityStars(RobotNameType.Spectre, 2))
            .Then(_ => IgnoreGifts()),
        Sample.Screen("lobby-gear", ScreenType.Lobby, GameState.Lobby).Given(stage => stage.Give(trophies: 170))
            .Given(_ => FeatureTutorialType.Equipment.EndGuideWithGift())
            .Given(_ => Manager<EquipmentManager>().AddItemTo("siege-mortar")),
        Sample.Screen("lobby-chest", ScreenType.Lobby, GameState.Lobby).Given(_ => ChestKeys.Set(ChestType.Bronze, 1)),
        Sample.Screen("lobby-talent", ScreenType.Lobby, GameState.Lobby).Given(stage => stage.Give(trophies: 300))
            .Given(_ => Controller<RobotsModelController>().GetRobot(RobotNameType.Rocky).CardsAmount = 0)
            .Given(_ => Controller<CurrenciesModelController>().SetCoins(500)),
        Sample.Screen("lobby-reward", ScreenType.Lobby, GameState.Lobby)
            .Given(_ => Controller<RobotsModelController>().GetRobot(RobotNameType.Rocky).CardsAmount = 0)
            .Given(_ => Controller<CurrenciesModelController>().SetCoins(100)),
        Sample.Screen("lobby-best-chest", ScreenType.Lobby, GameState.Lobby)
            .Given(_ => Controller<RobotsModelController>().GetRobot(RobotNameType.Rocky).CardsAmount = 0)
            .Given(_ => Controller<CurrenciesModelController>().SetCoins(100))
            .Given(_ => Controller<CurrenciesModelController>().SetGems(300))
            .Then(_ => IgnoreGifts()),
        About("about-gear", "ui.feature.equipment", "icons/gear"),
        About("about-talents", "ui.feature.talents", "icons/chip"),
        Sample.Scene("widgets", WidgetShelf.Open),
        Sample.Popup("continue", PopupType.ContinueGamePopup).InBattle().OpenedBy(LeaveSavedBattle).IgnoringEscape(),
        Sample.Popup("continue-fallen", PopupType.ContinueGamePopup).InBattle().OpenedBy(LeaveFallenRobot).IgnoringEscape(),
    ];

    /// <summary>What the garage calls to when all its gifts are taken.</summary>
    public static void IgnoreGifts()
    {
        // Clears the mark on the buttons found at this moment, so the lobby must already be shown;
        // the samples call this from Then.
        foreach (var button in Objects.First<LobbyScreen>()!.AllInChildren<Button>()) button.Gives = false;
        // The suggestion was chosen while gifts were still marked, so it has to be worked out
        // again after the marks are gone.
        Objects.First<NextStep>()!.Refresh();
    }

    /// <summary>
    /// One term yields both texts: "ui.feature.equipment" is the body, and
    /// "ui.feature.equipment.title" the heading. Both keys must exist for a new entry.
    /// </summary>
    static Sample About(string name, string term, AssetRef<Sprite> picture) => Sample.Popup<TutorialInfoPopup>(name,
        PopupType.TutorialInfoPopup, popup => popup.Initialize($"{term}.title", term, picture));

    static async Task LeaveFallenRobot(SampleStage stage)
    {
        // The robot falls before the save is written, so the saved battle is one with a fallen
        // robot. The rest is the same path as for a living one.
        BattleTest.Robot.Health!.Kill();
        await LeaveSavedBattle(stage);
    }

    static async Task LeaveSavedBattle(SampleStage stage)
    {
        // Waits for the first enemies, so that the save holds a battle under way and not an empty
        // field.
        await Tasks.Until(() => BattleTest.Spawns.HasEnemies);
        // Saving must come before the switch, while the battle's LevelSaver can still be found.
        Objects.First<LevelSaver>()!.Save();
        // Entering the lobby is the last step here; no call in this method shows the popup itself.
        await Manager<ApplicationManager>().SwitchToLobby(GameState.Lobby);
    }
}
