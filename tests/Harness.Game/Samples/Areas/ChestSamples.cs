using Game;

namespace Harness;

public sealed class ChestSamples : SampleArea
{
    public override Sample[] Samples =>
    [
        Card("chest-card-robot", RewardType.EpicRobot, 12, RobotNameType.Dred),
        Card("chest-card-item", RewardType.LegendaryEquipment, 1),
        Card("chest-card-coins", RewardType.Coins, 12_500),
    ];

    static Sample Card(string name, RewardType type, int amount, RobotNameType robot = RobotNameType.Rocky) =>
        Sample.Popup<SingleCardsPopup>(name, PopupType.SingleCardsPopup, popup => popup.InitializeCard(type, amount, robot)).Settling(2.2f);
}
