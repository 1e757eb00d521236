using Game;

namespace Harness;

public sealed class RewardSamples : SampleArea
{
    public override Sample[] Samples =>
    [
        Sample.Popup("new-level", PopupType.ProfileIncreasePopup).Given(ReachChest).OpenedBy(Return).Settling(2),
        Sample.Popup("new-level-many", PopupType.ProfileIncreasePopup).Given(stage => stage.Give(trophies: 400)).OpenedBy(Return).Settling(3),
        Sample.Popup<AutoModeCollectRewardPopup>("collected", PopupType.AutoModeCollectRewardPopup, popup => popup.InitializeFromLoot(
            [new(TypeReward.Coins, 12_345), new(TypeReward.Gems, 40), new(TypeReward.GoldenChest, 1)], null)),
    ];

    /// <summary>From the battle that brought the trophies. The garage then opens what the new level does, and announces it.</summary>
    static Task Return(SampleStage stage) => ServiceLocator.GetManager<ApplicationManager>().SwitchToLobby(GameState.Lobby);

    /// <summary>The first level that brings more than money, with those before it taken.</summary>
    static void ReachChest(SampleStage stage)
    {
        const int Chest = 3;
        var road = PlayerProfile.GetModelController<PathToFameModelController>();
        for (int step = 1; step < Chest; step++) road.CollectPathToFameElement(step);
        stage.Give(trophies: ServiceLocator.GetManager<TrophyManager>().GetSquadData()[Chest].TrophyCount);
    }
}
