/*
 * Lists samples of what surrounds a chest: single reward cards, the opening popup, the description
 * of contents, a robot being won, the mega chest filled by watched ads, and the chest scene
 * itself. Private helpers build the recurring kinds and return a Sample, so an entry can still
 * chain further steps to it. Opened builds on Opening, adding the press and the wait that carry
 * the popup from a closed chest to its finished state.
 */
using Game;

namespace Harness;

public sealed class ChestSamples : SampleArea
{
    /// <summary>
    /// Entries paid with keys add their keys in a Given of their own, six bronze or two wooden. The
    /// scenes "scene-opening" and "scene-dealing" settle for different times, 8.5 and 4.1, to show
    /// different moments. "scene-one-card" turns on IsCardsReward first and then fills the card
    /// itself, so its content does not depend on a draw.
    /// </summary>
    public override Sample[] Samples =>
    [
        Card("chest-card-robot", OfferedReward.EpicCards, 12, RobotNameType.Dred),
        Card("chest-card-item", OfferedReward.LegendaryEquipment, 1),
        Card("chest-card-coins", OfferedReward.Coins, 12_500),

        Opening("chest-closed", ChestType.Legendary, 1, ChestPayment.Gems).IgnoringEscape(),
        Opened("chest-opened", ChestType.Gold, 1, ChestPayment.Gems),
        Opened("chest-opened-ten", ChestType.Legendary, 10, ChestPayment.Gems),
        Opened("chest-opened-keys", ChestType.Bronze, 1, ChestPayment.Keys).Given(_ => Prizes.Give(new Prize.Keys(ChestType.Bronze, 6))),
        Opened("chest-opened-last-key", ChestType.Wood, 1, ChestPayment.Keys).Given(_ => Prizes.Give(new Prize.Keys(ChestType.Wood, 2))),

        Sample.Popup("chest-contents", PopupType.ChestDescriptionPopup).Given(stage => stage.WinLands(8))
            .OpenedBy(_ => ChestDescriptionPopup.ShowContents(ChestType.Legendary)),
        Sample.Popup<ChestDescriptionPopup>("chest-on-land", PopupType.ChestDescriptionPopup,
            popup => popup.InitializeRoots(30, (int)ChestType.Silver, canBuy: true, null, isFromLands: true, freeOpen: false)),

        Robot("chest-robot-epic", new(RobotNameType.Spectre, 3)),
        Robot("chest-robot-legendary", new(RobotNameType.Alfa, 1)).Given(RobotSamples.FightWithFourShots),
        Robot("chest-robot-rare", new(RobotNameType.Jackie, 10)),

        Mega("mega-new", watched: 0, taken: 0),
        Mega("mega-climbing", watched: 17, taken: 2),
        Mega("mega-full", watched: 40, taken: 4),

        Sample.Scene("scene-opening", async () => await ChestSceneRoot.Open(ChestType.Gold)).Settling(8.5f),
        Sample.Scene("scene-dealing", async () => await ChestSceneRoot.Open(ChestType.Silver)).Settling(4.1f),
        Sample.Scene("scene-by-hand", async () => await ChestSceneRoot.Open(ChestType.Legendary, byHand: true)),
        Sample.Scene("scene-one-card", async () => await ChestSceneRoot.Open(ChestType.Wood))
            .Given(_ => DebugManager.Current.IsCardsReward = true)
            .Then(_ => Objects.First<CardsRootUI>()!.InitializeCard(OfferedReward.EpicEquipment, 1, RobotNameType.Rocky)),
    ];

    /// <summary>
    /// Both counts are stored exactly as given, so the caller must choose a pair that belongs
    /// together, such as 17 watched and 2 taken.
    /// </summary>
    static Sample Mega(string name, int watched, int taken) => Sample.Popup(name, PopupType.ChestForAdsPopup).Given(_ =>
    {
        Controller<MegaChestModelController>().SetWatchedAdsCount(watched);
        Controller<MegaChestModelController>().SetRewardReceivedCount(taken);
    });

    /// <summary>
    /// The 3000 gems are given whatever the payment. Opening goes through ChestLootPopup.Open
    /// because the chest, the count and the payment are passed there.
    /// </summary>
    static Sample Opening(string name, ChestType chest, int count, ChestPayment payment) => Sample.Popup(name, PopupType.ChestLootPopup)
        .Given(stage => stage.Give(gems: 3000)).OpenedBy(_ => ChestLootPopup.Open(chest, count, payment));

    static Sample Opened(string name, ChestType chest, int count, ChestPayment payment) => Opening(name, chest, count, payment).Then(stage =>
    {
        // Pressing only starts the opening. The returned task ends when DoneButton reacts, so the
        // sample waits for the end of the opening, whether one chest or ten, instead of for a
        // fixed time. The cast holds because Opening shows a ChestLootPopup.
        stage.Press("Start");
        return Tasks.Until(() => ((ChestLootPopup)stage.Shown).DoneButton.Reacts);
    });

    /// <summary>
    /// Presents the robot on the chest screen's own RobotWonStage, without opening a chest, so name
    /// and amount are fixed. The stage is looked up after the screen is shown and must exist by
    /// then.
    /// </summary>
    static Sample Robot(string name, Prize.Robot robot) => Sample.Screen(name, ScreenType.Chest, GameState.Chest).Settling(3.5f)
        .Then(_ => Objects.First<RobotWonStage>()!.Present(robot.Name, robot.Amount, isNew: true));

    /// <summary>
    /// Rocky stands in the robot argument when the caller names none, as for coins or equipment.
    /// </summary>
    static Sample Card(string name, OfferedReward type, int amount, RobotNameType robot = RobotNameType.Rocky) =>
        Sample.Popup<SingleCardsPopup>(name, PopupType.SingleCardsPopup, popup => popup.InitializeCard(type, amount, robot)).Settling(2.2f);
}
