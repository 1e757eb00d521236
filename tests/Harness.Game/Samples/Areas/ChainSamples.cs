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
        Sample.Popup("treasure-taken", PopupType.TreasureGemsOfferPopup).Given(stage => OpenTreasure(stage, taken: 1)),
        Sample.Popup("treasure-emptied", PopupType.TreasureGemsOfferPopup).Given(stage => OpenTreasure(stage, taken: 4)),
    ];

    static Sample Page(string name, RobotNameType robot, int taken) =>
        Sample.Popup<SpecialOfferPopup>(name, PopupType.SpecialOfferPopup, popup => popup.InitializeOffer(robot, true))
            .Given(_ => { RobotChains.Records.GetRobotOffer(robot).ReceivedRewardsCount = taken; });

    static void OpenTreasure(SampleStage stage, int taken)
    {
        stage.WinLands(4);
        var treasure = PlayerProfile.GetModelController<TreasureGemsModelController>();
        treasure.SetOfferPurchased(true);
        for (int land = 1; land <= taken; land++) treasure.CollectLocationReward(land);
    }

    static void Unlock(params RobotNameType[] robots)
    {
        foreach (var robot in robots) PlayerProfile.GetModelController<RobotsModelController>().UnlockRobot(robot);
    }
}
