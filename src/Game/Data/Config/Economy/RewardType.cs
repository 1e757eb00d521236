/*
 * Repeats the numbers of OfferedReward, under the names that its EnumMember attributes give:
 * BronzeChest there is MedChest here, both 11. A cast between them relies on that match.
 */
namespace Game;

/// <summary>What offers and chests give.</summary>
public enum RewardType
{
    None = 0, Coins = 1, Gems = 2, Robots = 3,
    RareRobot = 7, EpicRobot = 8, LegendaryRobot = 9, SilverChest = 10, MedChest = 11,
    RareEquipment = 12, EpicEquipment = 13, LegendaryEquipment = 14, CommonEquipment = 16,
    BlueKey = 17, GreenKey = 18, DarkBlueKey = 19, PinkKey = 20, OrangeKey = 21, SevenDaysValue = 22,

    // Dormant.
    Runes = 4, PileOfCoinsOffer = 5, BigPileOfCoinsOffer = 6, UncommonEquipment = 15,
}
