/*
 * Plays thousands of random steps to find losses that single tests miss. The main loop picks a
 * deed, which notes what it expects, acts and compares; CheckHoldings then tests the rules that
 * hold after any deed. At intervals the game restarts, and a JSON snapshot from before must equal
 * the one after. Try records whether a deed worked, so that the end can demand both a success and
 * a refusal of each recorded deed.
 */
using Newtonsoft.Json;

namespace Game.Tests;

/// <summary>Presses everything in any order. Each deed checks that what it paid for came, or that it cost nothing.</summary>
public class RandomPlayerTests : MetaTest
{
    const int Steps = 10_000, StepsPerRestart = 400;

    /// <summary>So many steps a player fights on each land, so that there are poor times and rich ones.</summary>
    const int StepsPerLand = 900;

    static readonly RobotNameType[] AllRobots = Enum.GetValues<RobotNameType>()[1..];

    /// <summary>
    /// The fixed seed repeats the same run. Adding a deed or one more draw changes all the steps
    /// after it.
    /// </summary>
    readonly Random chance = new(7);
    readonly HashSet<(string Deed, bool Worked)> seen = [];
    int step;

    static EquipmentManager Equipment => Manager<EquipmentManager>();
    static List<EquipmentIdTypePair> Items => Equipment.GetEquipment().AllEquipmentItems;

    [Fact]
    public void Nothing_goes_below_zero_or_is_spent_in_vain_or_is_lost_in_a_restart()
    {
        Action[] deeds =
        [
            Battle, LevelUp, StarUp, FindItem, Wear, Merge, Forge, TakeLandChest, TakeMission, TakeFromSevenDays, TakePatrol,
            ClaimLevelRewards, TakeFromPasses, PassTime,
        ];
        // The counter is a field because Battle uses it to decide how far the player has come.
        for (step = 1; step <= Steps; step++)
        {
            Pick(deeds)();
            CheckHoldings();
            Lines.RemoveAll(line => line.Level == LogLevel.Info);
            if (step % StepsPerRestart != 0) continue;

            string before = Holdings();
            RestartGame();
            Assert.Equal(before, Holdings());
        }

        // A deed that never worked, or was never refused, has proved nothing.
        Assert.All(seen, one => Assert.Contains((one.Deed, !one.Worked), seen));
    }

    /// <summary>
    /// Serialised to text so that nested objects are compared by content and not by reference.
    /// </summary>
    static string Holdings() => JsonConvert.SerializeObject(new object[]
    {
        Wallet.CoinsAmount, Wallet.GemsAmount, Road.TrophyCount, Robots.GetGlobalLevel(), AllRobots.Select(Robots.GetRobot),
        Equipment.GetEquipment(), Controller<LandsModelController>().Progress, IslandPass.GetPassEntries(),
        Manager<EscortPassManager>().GetPassEntries(), Enum.GetValues<ChestType>().Select(ChestKeys.Of),
    });

    /// <summary>
    /// The index counts within the slot, not in the whole list: the third item overall has index 0
    /// if it is the first of its slot. Worn items are stored with the same kind of index.
    /// </summary>
    static List<ForgeIndex> Owned(EquipmentType slot) =>
        [.. Items.Where(item => item.EquipmentType == slot).Select((item, index) => new ForgeIndex(item.Id, slot, index))];

    static void CheckHoldings()
    {
        Assert.True(Wallet.CoinsAmount >= 0 && Wallet.GemsAmount >= 0 && Controller<EnergyModelController>().EnergyCount >= 0);
        Assert.DoesNotContain(AllRobots, robot => Vehicles.GetRobotCardsAmount(robot) < 0);
        Assert.InRange(Robots.GetGlobalLevel(), 1, Vehicles.GetMaxLevelFromAbilitiesConfig());
        Assert.InRange(OpenLands, 1, Lands.All.Count);
        foreach (var worn in Equipment.GetEquipment().EquipedItems) Assert.Equal(worn.Id, Owned(worn.EquipmentType)[worn.Index].Id);
    }

    T Pick<T>(IReadOnlyList<T> items) => items[chance.Next(items.Count)];
    bool Toss() => chance.Next(2) == 0;

    /// <summary>1 if it worked.</summary>
    int Try(bool worked, [System.Runtime.CompilerServices.CallerMemberName] string deed = "")
    {
        // The caller's name is the key of the deed. The 1 or 0 returned lets one formula cover
        // both outcomes, such as coins - bought * price.
        seen.Add((deed, worked));
        return worked ? 1 : 0;
    }

    void Battle()
    {
        // From step 900 on the second land may be chosen too, if it is open, and so on for each
        // further 900 steps.
        Fight(chance.Next(Math.Min(OpenLands, 1 + step / StepsPerLand)), waves: chance.Next(4), madness: Toss());
        Controller<BestiaryEnemyKillsModelController>().AddEnemyKills(new(TierType.Tier1, ConcreteEnemyType.Spider), chance.Next(90));
    }

    void LevelUp()
    {
        // Read before buying, as a purchase moves the price on to the next level.
        var (coins, level, price) = (Wallet.CoinsAmount, Robots.GetGlobalLevel(), NextLevelPrice);
        int bought = Try(Vehicles.TryBuyLevel(Pick(AllRobots)));
        Assert.Equal((coins - bought * price, level + bought), (Wallet.CoinsAmount, Robots.GetGlobalLevel()));
    }

    void StarUp()
    {
        var robot = Pick(AllRobots);
        int cards = Vehicles.GetRobotCardsAmount(robot), stars = Vehicles.GetUnlockedAbilityStars(robot);
        int price = Vehicles.GetNextAbilityCardsRequirement(robot), bought = Try(Vehicles.TryBuyStar(robot));
        Assert.Equal(cards - bought * price, Vehicles.GetRobotCardsAmount(robot));
        Assert.Equal(stars + bought, Vehicles.GetUnlockedAbilityStars(robot));
    }

    void FindItem()
    {
        if (Items.Count < 60) Equipment.AddItemTo(Pick(Equipment.Config.AllEquipments).Id, chance.Next(1, 4));
    }

    void Wear()
    {
        if (Owned(Pick(EquipmentConfig.Slots)) is not { Count: > 0 } owned) return;
        var item = Pick(owned);
        Equipment.ReviewEquipment(item.Type, item.Index);
        if (Toss()) Equipment.EquipItem(item.Type, item.Id, item.Index);
        else Equipment.UnequipItem(item.Type, item.Id);
    }

    void Merge()
    {
        if (Owned(Pick(EquipmentConfig.Slots)) is not { Count: > 0 } owned) return;
        var first = Pick(owned);
        // The next two positions may lie past the end of the slot or hold other items, so refusals
        // occur as well as merges.
        int[] copies = [first.Index, first.Index + 1, first.Index + 2];
        Combine(() => Equipment.MergeItems(first.Id, first.Type, copies), nameof(Merge));
    }

    void Forge()
    {
        if (EquipmentConfig.Slots.SelectMany(Owned).ToList() is not { Count: > 0 } owned) return;
        // The three picks may name the same item more than once, and such a forge must not consume
        // anything wrongly.
        Combine(() => Equipment.ForgeItems(Pick(Enum.GetValues<RarityType>()), [Pick(owned), Pick(owned), Pick(owned)]), nameof(Forge));
    }

    /// <summary>
    /// Takes the deed's name because the default would record "Combine" for both callers. Success
    /// removes three items and adds one, so the count falls by 2 and the new item is last; a
    /// refusal changes nothing.
    /// </summary>
    void Combine(Func<string?> threeIntoOne, string deed)
    {
        int count = Items.Count;
        string? made = threeIntoOne();
        Assert.Equal(count - 2 * Try(made is not null, deed), Items.Count);
        if (made is not null) Assert.Equal(Equipment.GetEquipmentById(made).Id, Items[^1].Id);
    }

    void TakeLandChest()
    {
        if (Lands.All[chance.Next(OpenLands)] is not { LandChest: { CostType: not ChestCostType.Gems } chest } land) return;
        // Readiness is read before collecting. The key arrives some time later, hence the wait,
        // and the final check demands exactly one, or none if the chest was not ready.
        int keys = ChestKeys.Of(chest.ChestType), due = Try(Lands.IsChestReady(land.LocationId));
        Lands.CollectLandChest(land.LocationId);
        if (due > 0) PlayUntil(() => ChestKeys.Of(chest.ChestType) > keys);
        Assert.Equal(keys + due, ChestKeys.Of(chest.ChestType));
    }

    void TakeMission()
    {
        var period = Toss() ? UpdateMissionType.Day : UpdateMissionType.Week;
        Missions.RefreshMissions(period);
        var saved = Pick(Missions.GetMissionSaves(period));
        int points = Missions.GetProgressValue(period);
        // Comparing for equality is enough, because progress stops at the target. A mission
        // already collected or unfinished must add no points.
        int due = Try(!saved.IsCollected && saved.Progress == Missions.GetMissionData(saved.MissionId).Target);
        Missions.CompleteMission(saved.MissionId);
        Assert.Equal(points + due * Missions.GetMissionReward(saved.RewardId).Amount, Missions.GetProgressValue(period));
    }

    void TakeFromSevenDays()
    {
        // The range goes from -1 to 9, so days that do not exist are tried as well. It runs before
        // the money is read, which keeps its pay out of the sum below.
        Week.TryCollectDayUnlockReward(chance.Next(-1, 10));
        var task = Pick(Week.Config.GetAllTasks());
        long money = Wallet.CoinsAmount + Wallet.GemsAmount;
        int taken = Try(Week.CollectTaskReward(task.TaskId));
        // Rewards other than coins and gems count as 0, so taking them must leave the money as it
        // was.
        int pay = task.RewardType is SevenDaysRewardType.Coins or SevenDaysRewardType.Gems ? task.RewardAmount : 0;
        Assert.Equal(money + taken * pay, Wallet.CoinsAmount + Wallet.GemsAmount);
    }

    void TakePatrol()
    {
        if (Toss()) Patrol.CollectRewards();
        else if (Toss()) Patrol.RestartTimers();
        else Patrol.CollectRewardsFromList(Patrol.GenerateRewardsFor2Hours());
    }

    void TakeFromPasses()
    {
        var escort = Manager<EscortPassManager>();
        var stage = Pick(escort.GetPassEntries());
        stage.IsFreeCollected = Toss();
        escort.UpdatePassProgress(stage);
        IslandPass.SetGoldenPassBought(Toss());
        IslandPass.UpdateReceivedRewardCount();
        Trophies.UpdateReceivedRewardCount();
    }

    void PassTime()
    {
        // Time may also run backwards, by up to 200 minutes, and the time zone jumps, so daily
        // limits are tested against both.
        MoveClock(TimeSpan.FromMinutes(chance.Next(-200, 400)));
        SetZone(chance.Next(-12, 15));
        Play(1.25f, frameTime: 0.25f);
    }
}
