using Game;

namespace Harness;

public sealed class RewardSamples : SampleArea
{
    public override Sample[] Samples =>
    [
        Sample.Popup("new-level", PopupType.ProfileIncreasePopup).Given(stage => stage.Give(trophies: 6)).Settling(2),
        Sample.Popup("new-level-many", PopupType.ProfileIncreasePopup).Given(stage => stage.Give(trophies: 400)).Settling(3),
        Sample.Popup<AutoModeCollectRewardPopup>("collected", PopupType.AutoModeRewardPopup, popup => popup.InitializeFromLoot(
            [new(TypeReward.Coins, 12_345), new(TypeReward.Gems, 40), new(TypeReward.GoldenChest, 1)], null)),
    ];
}
