/*
 * Tests what prizes really give by measuring the player rather than the prize. Gained takes a
 * snapshot with Holdings, runs an action, takes another and writes the differences as text; Check
 * does this for each member of a reward enumeration. The last test covers UnseenPrizes, which
 * stores prizes until they are taken, including entries in an older format.
 */
namespace Game.Tests;

public class PrizeTests : GameTest
{
    /// <summary>
    /// Differs from 1 so that a reward which ignores the count stands out, as the seven days' Chest
    /// does with "Bronze 1".
    /// </summary>
    const int Count = 3;

    [Fact]
    public void Every_member_of_every_reward_enumeration_gives_the_right_thing_or_nothing()
    {
        Check<EarnedReward>(type => Prizes.Of(type, Count),
            "Coins: Coins 3", "Gems: Gems 3", "SilverChest: Silver 3", "LegendaryChest: Legendary 3", "GoldenChest: Gold 3",
            "Trophy: Trophies 3", "WoodenChest: Wood 3");
        Check<TypeRewardTrophy>(type => Prizes.Of(type, Count),
            "Coins: Coins 3", "GoldChest: Gold 3", "SilverChest: Silver 3", "unlockingDred: Dred 3, has Dred 1",
            "unlockingSpectre: Spectre 3, has Spectre 1", "unlockingMiner: Miner 3, has Miner 1", "EpicChest: Legendary 3",
            "unlockingSpider: Spider 3, has Spider 1", "BronzeChest: Bronze 3", "Gems: Gems 3");
        Check<OfferedReward>(type => Prizes.Of(type, Count, RobotNameType.Jackie),
            "Coins: Coins 3", "Gems: Gems 3", "Robots: Jackie 3, has Jackie 1", "PileOfCoinsOffer: Coins 3", "BigPileOfCoinsOffer: Coins 3",
            "RareCards: Jackie 3", "EpicCards: Jackie 3", "LegendaryCards: Jackie 3", "SilverChest: Silver 3", "BronzeChest: Bronze 3",
            "RareEquipment: Rare items 3", "EpicEquipment: Epic items 3", "LegendaryEquipment: Legendary items 3",
            "UncommonEquipment: Common items 3", "CommonEquipment: Common items 3", "WoodKey: Wood 3", "BronzeKey: Bronze 3",
            "SilverKey: Silver 3", "GoldKey: Gold 3", "LegendaryKey: Legendary 3");
        Check<SevenDaysRewardType>(type => Prizes.Of(type, Count), "Coins: Coins 3", "Gems: Gems 3", "Chest: Bronze 1", "Cards: Alfa 3");
        Check<BiomeRewardType>(type => Prizes.Of(new BiomeReward(type, Count, default, ChestType.Gold, RobotNameType.Dred)),
            "Chest: Gold 3", "RobotCard: Dred 3", "Coins: Coins 3", "Gems: Gems 3");
        // The checks share one player, so "has" appears only when a robot is first unlocked.
        // Spectre was unlocked further up and can show nothing but its cards here.
        Check<LotterySlotType>(type => Prizes.Of(type, Count),
            "Gems: Gems 3", "Coins: Coins 3", "RareKeys: Silver 3", "RareEquip: Rare items 3", "EpicKeys: Gold 3",
            "EpicEquip: Epic items 3", "LegendaryKeys: Legendary 3", "Robot: Spectre 3");
    }

    [Fact]
    public void What_is_owed_is_given_once_also_when_its_owner_goes()
    {
        var owner = Objects.New("Owner").Add<Beckon>();
        // Owing changes nothing yet and the null is skipped; destroying the owner's object is what
        // pays the rest.
        Assert.Equal("", Gained(() => Prizes.Owe(owner, [new Prize.Gems(2), null, new Prize.Energy(4)])));
        Assert.Equal("Gems 2, Energy 4", Gained(() => Objects.DestroyNow(owner.Object)));
        // Negative and zero amounts must leave the holdings untouched.
        Assert.Equal("", Gained(() => Prizes.Give([new Prize.Coins(-5), new Prize.Keys(ChestType.Gold, 0)])));
    }

    [Fact]
    public void Every_kind_of_prize_waits_to_be_seen_and_so_do_those_of_older_versions()
    {
        List<Prize> all =
        [
            new Prize.Coins(1), new Prize.Gems(2), new Prize.Energy(3), new Prize.Trophies(4), new Prize.Keys(ChestType.Gold, 5),
            new Prize.Cards(RobotNameType.Dred, 6), new Prize.Robot(RobotNameType.Alfa, 7), new Prize.Equipment("ram-cannon", 8),
            new Prize.RandomEquipment(RarityType.Epic, 9), new Prize.Token("MissionPoints", 10),
        ];
        // A new public kind nested in Prize fails here until it is added to the list, so none can
        // miss the round trip through storage.
        Assert.Equal(typeof(Prize).GetNestedTypes().Except([typeof(Prize.Chests)]), all.Select(prize => prize.GetType()));
        CustomPlayerPrefs.SetString("UnseenPrizes",
            """[{"rewardType":1,"count":20,"robotNameType":0},{"Kind":"Gone","Amount":1},{"rewardType":9,"count":2,"robotNameType":7}]""");
        UnseenPrizes.Add([.. all, new Prize.Chests(ChestType.Gold, 2)]);
        // Stored entries come first and equal kinds merge: 20 + 1 coins make 21, and 5 gold keys
        // plus 2 gold chests make 7 keys. The stored kind "Gone" is dropped, and taking empties
        // the store.
        Assert.Equal(
            [new Prize.Coins(21), new Prize.Cards(RobotNameType.Alfa, 2), .. all[1..4], new Prize.Keys(ChestType.Gold, 7), .. all[5..]],
            UnseenPrizes.Take());
        Assert.False(UnseenPrizes.Any);
    }

    /// <summary>
    /// Members that give nothing are left out of the result, so a new member that gives something
    /// fails until it is listed. The expected texts must follow the order of the enumeration's
    /// values.
    /// </summary>
    static void Check<T>(Func<T, Prize?> prizeOf, params string[] expected) where T : struct, Enum => Assert.Equal(expected,
        from type in Enum.GetValues<T>()
        let gain = Gained(() => Prizes.Give(prizeOf(type), "test"))
        where gain != ""
        select $"{type}: {gain}");

    /// <summary>
    /// Pairs the two snapshots by position, so Holdings must return the same names in the same
    /// order both times. A loss would show as a negative number.
    /// </summary>
    static string Gained(Action give)
    {
        var before = Holdings();
        give();
        return string.Join(", ", Holdings().Zip(before).Where(pair => pair.First != pair.Second)
            .Select(pair => $"{pair.First.Name} {pair.First.Count - pair.Second.Count}"));
    }

    static List<(string Name, long Count)> Holdings()
    {
        var (robots, equipment) = (Controller<RobotsModelController>(), Manager<EquipmentManager>());
        var names = Manager<VehicleManager>().Looks.Select(robot => robot.RobotNameType).ToList();
        // Items are counted by rarity, because a random item has no id that a test could expect.
        var items = equipment.GetEquipment().AllEquipmentItems.ConvertAll(item => equipment.GetEquipmentById(item.Id).Rarity);
        return
        [
            .. Enum.GetValues<Currency>().Select(currency => ($"{currency}", Till.Balance(currency))),
            ("Trophies", Controller<PathToFameModelController>().TrophyCount),
            .. Enum.GetValues<ChestType>().Select(chest => ($"{chest}", (long)ChestKeys.Of(chest))),
            .. names.Select(robot => ($"{robot}", (long)robots.GetRobotCardsAmount(robot))),
            .. names.Select(robot => ($"has {robot}", robots.IsRobotUnlocked(robot) ? 1L : 0)),
            .. Enum.GetValues<RarityType>().Select(rarity => ($"{rarity} items", items.LongCount(item => item == rarity))),
        ];
    }
}
