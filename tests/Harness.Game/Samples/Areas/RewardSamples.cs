/*
 * Lists samples of the popup for a new level, and one of collected loot. The level samples do not
 * open the popup directly: they give trophies and then let Return switch to the lobby, which leads
 * to the announcement. Reach prepares a chosen step of the trophy road with the earlier ones
 * already collected, so that they are not announced along with it.
 */
using Game;

namespace Harness;

public sealed class RewardSamples : SampleArea
{
    /// <summary>
    /// Steps of the trophy road, used both as the end of the loop in Reach and as an index into
    /// GetSquadData. They must follow that table if its rewards move.
    /// </summary>
    const int FirstChest = 3, FirstRobot = 10;

    /// <summary>
    /// "new-level-robot-owned" unlocks Spectre before reaching the step, so the reward meets a
    /// robot already owned. "new-level-robot-and-key" adds 40 trophies after it, to pass a further
    /// reward, and "new-level-many" skips Reach, so no earlier step is collected.
    /// </summary>
    public override Sample[] Samples =>
    [
        Sample.Popup("new-level", PopupType.ProfileIncreasePopup).Given(stage => Reach(stage, FirstChest)).OpenedBy(Return).Settling(2),
        Sample.Popup("new-level-robot", PopupType.ProfileIncreasePopup).Given(stage => Reach(stage, FirstRobot)).OpenedBy(Return).Settling(2),
        Sample.Popup("new-level-robot-owned", PopupType.ProfileIncreasePopup)
            .Given(stage => { VehicleManager.Robots.UnlockRobot(RobotNameType.Spectre); Reach(stage, FirstRobot); })
            .OpenedBy(Return).Settling(2),
        Sample.Popup("new-level-robot-and-key", PopupType.ProfileIncreasePopup)
            .Given(stage => { Reach(stage, FirstRobot); stage.Give(trophies: 40); }).OpenedBy(Return).Settling(2),
        Sample.Popup("new-level-many", PopupType.ProfileIncreasePopup).Given(stage => stage.Give(trophies: 400)).OpenedBy(Return).Settling(3),
        Sample.Popup<GiftPopup>("collected", PopupType.GiftPopup, popup => popup.InitializeFromLoot(
            [new(EarnedReward.Coins, 12_345), new(EarnedReward.Gems, 40), new(EarnedReward.GoldenChest, 1)], null)),
    ];

    /// <summary>From the battle that brought the trophies. The garage then opens what the new level does, and announces it.</summary>
    static Task Return(SampleStage stage) => ServiceLocator.GetManager<ApplicationManager>().SwitchToLobby(GameState.Lobby);

    /// <summary>With all that comes before that step of the trophy road taken.</summary>
    static void Reach(SampleStage stage, int last)
    {
        var road = PlayerProfile.GetModelController<PathToFameModelController>();
        // Starts at 1 and stops before the chosen step: for 3 it collects steps 1 and 2, for 10
        // steps 1 to 9. The chosen step stays open for the popup.
        for (int step = 1; step < last; step++) road.CollectPathToFameElement(step);
        // The amount is read from the table, so the sample still reaches its step when the
        // thresholds change.
        stage.Give(trophies: ServiceLocator.GetManager<TrophyManager>().GetSquadData()[last].TrophyCount);
    }
}
