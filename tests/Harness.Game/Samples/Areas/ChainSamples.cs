/*
 * Lists samples that show a robot's chain of offers at several points of progress, and the gem
 * treasure before purchase, partly taken and emptied. OfferSamples spreads All into its own list,
 * so entries added here appear there. An entry names a popup and the player state to write for it:
 * Page writes the chain's progress, Unlock the robots owned, OpenTreasure a bought treasure.
 */
using Game;
using static Game.RobotNameType;

namespace Harness;

/// <summary>The robots' chains and the gem treasure, among the <see cref="OfferSamples"/>.</summary>
static class ChainSamples
{
    public static Sample[] All =>
    [
        Page("chain-first", Rocky, taken: 0),
        Page("chain-later", Dred, taken: 3).Given(_ => Unlock(Jackie, Dred, Spider)),
        Page("chain-bonus", Spider, taken: 2).Given(_ => Unlock(Spider)),
        Page("chain-done", Rocky, taken: 6),
        Sample.Popup("chain-greeting", PopupType.ChainOfferPopup).Given(_ => Unlock(Dred)).OpenedBy(_ =>
            GUIManager.ShowPopupOnce<ChainOfferPopup>(PopupType.ChainOfferPopup, popup => popup.InitializeWithRobot(Dred))),
        Sample.Popup<UIElementDescriptionPopup>("chain-gift", PopupType.UIElementDescriptionPopup,
            popup => popup.InitializeScreen(null, "reward.equipment", 1, OfferedReward.EpicEquipment, Dred)),
        Sample.Popup("treasure", PopupType.TreasureGemsOfferPopup).Given(stage => stage.WinLands(4)),
        Sample.Popup("treasure-taken", PopupType.TreasureGemsOfferPopup).Given(OpenTreasure),
        Sample.Popup("treasure-emptied", PopupType.TreasureGemsOfferPopup).Given(OpenTreasure).Then(stage => stage.Press("TakeAll")),
    ];

    /// <summary>
    /// Progress is written straight into the robot's chain record, so "chain-later" shows Dred's
    /// chain with ReceivedRewardsCount at 3. Callers may chain a further Given to add other state,
    /// as "chain-later" does with its unlocked robots.
    /// </summary>
    static Sample Page(string name, RobotNameType robot, int taken) =>
        Sample.Popup<SpecialOfferPopup>(name, PopupType.SpecialOfferPopup, popup => popup.InitializeOffer(robot, true))
            .Given(_ => { RobotChains.Records.GetRobotOffer(robot).ReceivedRewardsCount = taken; });

    static void OpenTreasure(SampleStage stage)
    {
        // The treasure is marked as purchased before its first location reward is collected, which
        // leaves later ones for "treasure-emptied" to take by pressing TakeAll.
        stage.WinLands(4);
        var treasure = PlayerProfile.GetModelController<TreasureGemsModelController>();
        treasure.SetOfferPurchased(true);
        treasure.CollectLocationReward(1);
    }

    static void Unlock(params RobotNameType[] robots)
    {
        foreach (var robot in robots) PlayerProfile.GetModelController<RobotsModelController>().UnlockRobot(robot);
    }
}
