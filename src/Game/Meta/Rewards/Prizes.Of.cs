/*
 * Translates the reward kinds of tables and features into a Prize, which the other part of the
 * class can give. Each overload is a switch over one enumeration, and what it does not list ends
 * in Refuse. Nothing is given or saved here, and amounts are not checked: a prize of zero or less
 * is still made, and Add later turns it down, except that a Robot is unlocked even then. Callers
 * must expect null, which both Give methods and Merge accept.
 */
using static Game.ServiceLocator;

namespace Game;

// What each reward enumeration means. They share words, not numbers, so each is read by name.
// None gives no prize; nor does a kind that cannot be given, which is named in the log.
public static partial class Prizes
{
    /// <summary>
    /// Loot has no robot to name, so its type and count are enough for the overload below.
    /// </summary>
    public static Prize? Of(Loot loot) => Of(loot.LootType, loot.Count);

    /// <summary>
    /// Chests become Prize.Chests, which Add books as keys of that chest: a SilverChest with a
    /// count of 2 ends as two silver keys. RandomRobotCards and MissionPoints become tokens, which
    /// carry the name of the kind for their picture; Give returns false for them and changes
    /// nothing, so their own feature has to pay them.
    /// </summary>
    public static Prize? Of(EarnedReward type, int count) => type switch
    {
        EarnedReward.None => null,
        EarnedReward.Coins => new Prize.Coins(count),
        EarnedReward.Gems => new Prize.Gems(count),
        EarnedReward.Trophy => new Prize.Trophies(count),
        EarnedReward.WoodenChest => new Prize.Chests(ChestType.Wood, count),
        EarnedReward.SilverChest => new Prize.Chests(ChestType.Silver, count),
        EarnedReward.GoldenChest => new Prize.Chests(ChestType.Gold, count),
        EarnedReward.LegendaryChest => new Prize.Chests(ChestType.Legendary, count),
        EarnedReward.RandomRobotCards or EarnedReward.MissionPoints => new Prize.Token($"{type}", count),
        _ => Refuse(type),
    };

    /// <param name="robot">Whose cards, for the kinds that are cards or a robot.</param>
    public static Prize? Of(OfferedReward type, int count, RobotNameType robot = RobotNameType.None) => type switch
    {
        OfferedReward.None => null,
        OfferedReward.Coins or OfferedReward.PileOfCoinsOffer or OfferedReward.BigPileOfCoinsOffer => new Prize.Coins(count),
        OfferedReward.Gems => new Prize.Gems(count),
        OfferedReward.Robots when robot != RobotNameType.None => new Prize.Robot(robot, count),
        OfferedReward.RareCards or OfferedReward.EpicCards or OfferedReward.LegendaryCards when robot != RobotNameType.None =>
            new Prize.Cards(robot, count),
        OfferedReward.SilverChest => new Prize.Chests(ChestType.Silver, count),
        OfferedReward.BronzeChest => new Prize.Chests(ChestType.Bronze, count),
        OfferedReward.CommonEquipment or OfferedReward.UncommonEquipment => new Prize.RandomEquipment(RarityType.Common, count),
        OfferedReward.RareEquipment => new Prize.RandomEquipment(RarityType.Rare, count),
        OfferedReward.EpicEquipment => new Prize.RandomEquipment(RarityType.Epic, count),
        OfferedReward.LegendaryEquipment => new Prize.RandomEquipment(RarityType.Legendary, count),
        OfferedReward.WoodKey => new Prize.Keys(ChestType.Wood, count),
        OfferedReward.BronzeKey => new Prize.Keys(ChestType.Bronze, count),
        OfferedReward.SilverKey => new Prize.Keys(ChestType.Silver, count),
        OfferedReward.GoldKey => new Prize.Keys(ChestType.Gold, count),
        OfferedReward.LegendaryKey => new Prize.Keys(ChestType.Legendary, count),
        OfferedReward.SevenDaysValue => new Prize.Token($"{type}", count),
        _ => Refuse(type),
    };

    /// <summary>
    /// Passes the robot on, since cards and robots need one. With RobotNameType.None the guards of
    /// those cases fail and the reward ends in Refuse, so a row without its robot gives null and a
    /// warning instead of cards for nobody. Kinds such as coins ignore the robot.
    /// </summary>
    public static Prize? Of(AutoModeRewardData reward) => Of(reward.rewardType, reward.count, reward.robotNameType);

    /// <summary>
    /// The names differ from those of ChestType: EpicChest gives a legendary chest. For the
    /// unlocking kinds TrophyManager finds the robot, and the count becomes the number of its
    /// cards, so a count of 0 still unlocks the robot but adds no cards. Roboto and DailyChallenges
    /// are only shown, as tokens.
    /// </summary>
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

    /// <summary>
    /// Takes the amount as it stands in the table. Only the overload for a whole BiomeData
    /// multiplies coins by the current coin unit: 5 coins stay 5 here, but become 1000 there when
    /// the unit is 200. Coins, gems and chests carry the icon of the table, while cards leave
    /// Picture unset. Cards without a robot are refused.
    /// </summary>
    public static Prize? Of(BiomeReward reward) => reward.RewardType switch
    {
        BiomeRewardType.None => null,
        BiomeRewardType.Coins => new Prize.Coins(reward.RewardAmount) { Picture = reward.RewardIconReference },
        BiomeRewardType.Gems => new Prize.Gems(reward.RewardAmount) { Picture = reward.RewardIconReference },
        BiomeRewardType.Chest => new Prize.Chests(reward.ChestType, reward.RewardAmount) { Picture = reward.RewardIconReference },
        BiomeRewardType.RobotCard when reward.RobotName != RobotNameType.None => new Prize.Cards(reward.RobotName, reward.RewardAmount),
        _ => Refuse(reward.RewardType),
    };

    /// <summary>All that a land bundle holds now. Its table counts coins in coin units.</summary>
    public static List<Prize?> Of(BiomeData bundle) => [.. bundle.Rewards.Select(reward => Of(reward) switch
    {
        Prize.Coins units => units with { Amount = units.Amount * GetManager<CoinUnitManager>().GetCurrentCoinUnit() },
        var prize => prize,
    })];

    /// <summary>
    /// The rarity of a key slot is not the name of its chest: rare means silver, epic means gold,
    /// and only legendary keeps its word. The robot slot stands for Spectre, with the amount as the
    /// number of cards. This switch has no silent case, so a type that is not listed is logged.
    /// </summary>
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

    /// <summary>The name of the picture of a chest's key, for <see cref="SpriteManager"/>; that of the wooden one for no chest.</summary>
    public static string KeyPictureOf(ChestType chest) => chest switch
    {
        ChestType.Legendary => "OrangeKey",
        ChestType.Gold => "PinkKey",
        ChestType.Silver => "DarkBlueKey",
        ChestType.Bronze => "GreenKey",
        _ => "BlueKey",
    };

    /// <summary>The kind of reward that the cards of a robot of that rarity are.</summary>
    public static OfferedReward CardsOf(RarityType rarity) => rarity switch
    {
        RarityType.Legendary => OfferedReward.LegendaryCards,
        RarityType.Epic => OfferedReward.EpicCards,
        _ => OfferedReward.RareCards,
    };

    /// <summary>The kind of reward that an item of that rarity is.</summary>
    public static OfferedReward ItemsOf(RarityType rarity) => rarity switch
    {
        RarityType.Legendary => OfferedReward.LegendaryEquipment,
        RarityType.Epic => OfferedReward.EpicEquipment,
        RarityType.Rare => OfferedReward.RareEquipment,
        _ => OfferedReward.CommonEquipment,
    };

    /// <summary>
    /// Generic, so that one method serves all these enumerations and can still name the one at
    /// fault. It returns a Prize so that it can stand as the last arm of a switch.
    /// </summary>
    static Prize? Refuse<T>(T kind) where T : Enum
    {
        // An offer of Robots without a robot reads "OfferedReward.Robots"; a value that has no
        // name appears as its number.
        Log.Warning($"[{nameof(Prizes)}] {typeof(T).Name}.{kind} names nothing that can be given.");
        // Null lets a list go on: the other prizes are still given, and Merge leaves this one out.
        return null;
    }
}
