using System.Runtime.Serialization;

namespace Game;

/// <summary>What offers and chests give. Some go by another name in tables and published offers.</summary>
public enum OfferedReward
{
    None = 0, Coins = 1, Gems = 2, Robots = 3, SilverChest = 10, SevenDaysValue = 22,
    RareEquipment = 12, EpicEquipment = 13, LegendaryEquipment = 14, CommonEquipment = 16,
    [EnumMember(Value = "MedChest")] BronzeChest = 11,

    // Those of a robot.
    [EnumMember(Value = "RareRobot")] RareCards = 7,
    [EnumMember(Value = "EpicRobot")] EpicCards = 8,
    [EnumMember(Value = "LegendaryRobot")] LegendaryCards = 9,

    // Each opens the chest of its name.
    [EnumMember(Value = "BlueKey")] WoodKey = 17,
    [EnumMember(Value = "GreenKey")] BronzeKey = 18,
    [EnumMember(Value = "DarkBlueKey")] SilverKey = 19,
    [EnumMember(Value = "PinkKey")] GoldKey = 20,
    [EnumMember(Value = "OrangeKey")] LegendaryKey = 21,

    // Dormant.
    Runes = 4, PileOfCoinsOffer = 5, BigPileOfCoinsOffer = 6, UncommonEquipment = 15,
}
