namespace Game;

// What each reward enumeration means. They share words, not numbers, so each is read by name.
// None gives no prize; nor does a kind that cannot be given, which is named in the log.
public static partial class Prizes
{
    public static Prize? Of(Loot loot) => Of(loot.LootType, loot.Count);

    public static Prize? Of(TypeReward type, int count) => type switch
    {
        TypeReward.None => null,
        TypeReward.Coins => new Prize.Coins(count),
        TypeReward.Gems => new Prize.Gems(count),
        TypeReward.Trophy => new Prize.Trophies(count),
        TypeReward.WoodenChest => new Prize.Chests(ChestType.Wood, count),
        TypeReward.SilverChest => new Prize.Chests(ChestType.Silver, count),
        TypeReward.GoldenChest => new Prize.Chests(ChestType.Gold, count),
        TypeReward.LegendaryChest => new Prize.Chests(ChestType.Legendary, count),
        TypeReward.RandomRobotCards or TypeReward.MissionPoints => new Prize.Token($"{type}", count),
        _ => Refuse(type),
    };

    /// <param name="robot">Whose cards, for the kinds that are cards or a robot.</param>
    public static Prize? Of(RewardType type, int count, RobotNameType robot = RobotNameType.None) => type switch
    {
        RewardType.None => null,
        RewardType.Coins or RewardType.PileOfCoinsOffer or RewardType.BigPileOfCoinsOffer => new Prize.Coins(count),
        RewardType.Gems => new Prize.Gems(count),
        RewardType.Robots when robot != RobotNameType.None => new Prize.Robot(robot, count),
        RewardType.RareRobot or RewardType.EpicRobot or RewardType.LegendaryRobot when robot != RobotNameType.None =>
            new Prize.Cards(robot, count),
        RewardType.SilverChest => new Prize.Chests(ChestType.Silver, count),
        RewardType.MedChest => new Prize.Chests(ChestType.Bronze, count),
        RewardType.CommonEquipment or RewardType.UncommonEquipment => new Prize.RandomEquipment(RarityType.Common, count),
        RewardType.RareEquipment => new Prize.RandomEquipment(RarityType.Rare, count),
        RewardType.EpicEquipment => new Prize.RandomEquipment(RarityType.Epic, count),
        RewardType.LegendaryEquipment => new Prize.RandomEquipment(RarityType.Legendary, count),
        RewardType.BlueKey => new Prize.Keys(ChestType.Wood, count),
        RewardType.GreenKey => new Prize.Keys(ChestType.Bronze, count),
        RewardType.DarkBlueKey => new Prize.Keys(ChestType.Silver, count),
        RewardType.PinkKey => new Prize.Keys(ChestType.Gold, count),
        RewardType.OrangeKey => new Prize.Keys(ChestType.Legendary, count),
        RewardType.SevenDaysValue => new Prize.Token($"{type}", count),
        _ => Refuse(type),
    };

    public static Prize? Of(AutoModeRewardData reward) => Of(reward.rewardType, reward.count, reward.robotNameType);

    public static Prize? Of(TypeRewardTrophy type, int count) => type switch
    {
        TypeRewardTrophy.None => null,
        TypeRewardTrophy.Coins => new Prize.Coins(count),
        TypeRewardTrophy.Gems => new Prize.Gems(count),
        TypeRewardTrophy.BronzeChest => new Prize.Chests(ChestType.Bronze, count),
        TypeRewardTrophy.SilverChest => new Prize.Chests(ChestType.Silver, count),
        TypeRewardTrophy.GoldChest => new Prize.Chests(ChestType.Gold, count),
        TypeRewardTrophy.EpicChest => new Prize.Chests(ChestType.Legendary, count),
        TypeRewardTrophy.unlockingDred or TypeRewardTrophy.unlockingSpectre or TypeRewardTrophy.unlockingMiner
            or TypeRewardTrophy.unlockingSpider => new Prize.Robot(TrophyManager.GetRobotNameFromRewardType(type), count),
        TypeRewardTrophy.Roboto or TypeRewardTrophy.DailyChallenges => new Prize.Token($"{type}", count),
        _ => Refuse(type),
    };

    /// <param name="amount">Of a chest, the number of its <see cref="ChestType"/>; an unknown number means wood.</param>
    public static Prize? Of(SevenDaysRewardType type, int amount) => type switch
    {
        SevenDaysRewardType.None => null,
        SevenDaysRewardType.Coins => new Prize.Coins(amount),
        SevenDaysRewardType.Gems => new Prize.Gems(amount),
        SevenDaysRewardType.Chest => new Prize.Keys(Enum.IsDefined((ChestType)amount) ? (ChestType)amount : ChestType.Wood),
        SevenDaysRewardType.Cards => new Prize.Cards(RobotNameType.Alfa, amount),
        _ => Refuse(type),
    };

    public static Prize? Of(BiomeReward reward) => reward.RewardType switch
    {
        BiomeRewardType.None => null,
        BiomeRewardType.Coins => new Prize.Coins(reward.RewardAmount) { Picture = reward.RewardIconReference },
        BiomeRewardType.Gems => new Prize.Gems(reward.RewardAmount) { Picture = reward.RewardIconReference },
        BiomeRewardType.Chest => new Prize.Chests(reward.ChestType, reward.RewardAmount) { Picture = reward.RewardIconReference },
        BiomeRewardType.RobotCard when reward.RobotName != RobotNameType.None => new Prize.Cards(reward.RobotName, reward.RewardAmount),
        _ => Refuse(reward.RewardType),
    };

    public static Prize? Of(LotterySlotType type, int amount) => type switch
    {
        LotterySlotType.Coins => new Prize.Coins(amount),
        LotterySlotType.Gems => new Prize.Gems(amount),
        LotterySlotType.RareKeys => new Prize.Keys(ChestType.Silver, amount),
        LotterySlotType.EpicKeys => new Prize.Keys(ChestType.Gold, amount),
        LotterySlotType.LegendaryKeys => new Prize.Keys(ChestType.Legendary, amount),
        LotterySlotType.RareEquip => new Prize.RandomEquipment(RarityType.Rare, amount),
        LotterySlotType.EpicEquip => new Prize.RandomEquipment(RarityType.Epic, amount),
        LotterySlotType.Robot => new Prize.Robot(RobotNameType.Spectre, amount),
        _ => Refuse(type),
    };

    /// <summary>The key that opens a chest; the blue one for no chest.</summary>
    public static RewardType KeyOf(ChestType chest) => chest switch
    {
        ChestType.Legendary => RewardType.OrangeKey,
        ChestType.Gold => RewardType.PinkKey,
        ChestType.Silver => RewardType.DarkBlueKey,
        ChestType.Bronze => RewardType.GreenKey,
        _ => RewardType.BlueKey,
    };

    /// <summary>The kind of reward that the cards of a robot of that rarity are.</summary>
    public static RewardType CardsOf(RarityType rarity) => rarity switch
    {
        RarityType.Legendary => RewardType.LegendaryRobot,
        RarityType.Epic => RewardType.EpicRobot,
        _ => RewardType.RareRobot,
    };

    /// <summary>The kind of reward that an item of that rarity is.</summary>
    public static RewardType ItemsOf(RarityType rarity) => rarity switch
    {
        RarityType.Legendary => RewardType.LegendaryEquipment,
        RarityType.Epic => RewardType.EpicEquipment,
        RarityType.Rare => RewardType.RareEquipment,
        _ => RewardType.CommonEquipment,
    };

    static Prize? Refuse<T>(T kind) where T : Enum
    {
        Log.Warning($"[{nameof(Prizes)}] {typeof(T).Name}.{kind} names nothing that can be given.");
        return null;
    }
}
