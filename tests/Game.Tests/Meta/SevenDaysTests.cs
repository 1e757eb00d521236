/*
 * Plays the seven-day event through a real game and checks when days open, which deeds count, and
 * what gets paid. Most tests enter the event with StartTheSevenDays and then act through the
 * ordinary model controllers, so progress reaches the event the way it does in play. RestartGame
 * rebuilds the managers between steps, which shows whether a result was saved or only held in
 * memory. Tests about missed days move the clock inside that restart, as if the player had been
 * away.
 */
using static Game.SevenDaysTaskType;

namespace Game.Tests;

public class SevenDaysTests : MetaTest
{
    [Fact]
    public void The_second_land_opens_the_first_day_and_nothing_before_it_counts()
    {
        // Coins are spent while the event is still closed. The count of 0 after the second fight
        // proves that this spending is not credited later.
        Fight(0);
        Wallet.SpendCoins(1000);
        Assert.False(Week.IsSevenDaysActive);

        Fight(1);
        Assert.Equal((1, 5, 0), (Week.LastUnlockedDay, Week.GetTasksForDay(1).Count, Counted(SpendCoins)));
        // Less than twelve hours are left although the day has only just opened, so a day does not
        // last 24 hours from its unlocking.
        Assert.Equal(new TimeSpan(11, 59, 59), Week.GetTimeUntilNextDay());
    }

    [Fact]
    public void Each_counter_hears_only_its_own_events()
    {
        StartTheSevenDays();
        // This collection knows SpiderLord as its sole boss. It replaces the registered manager
        // only after the ordinary spiders are dead, and must be initialized before the next kills
        // are sorted by it.
        var enemies = new EnemyCollectionManager();
        enemies.Config.TypeConfigPairs.Add(new() { Type = ConcreteEnemyType.SpiderLord, Config = new BossStatsConfigProvider() });
        Kill(ConcreteEnemyType.Spider, 7);
        ServiceLocator.AddManager(Objects.New("Enemies").With(enemies), overwrite: true);
        Finish(enemies.InitializeAsync());
        Kill(ConcreteEnemyType.SpiderLord, 2);
        // Every kind of advertisement is viewed once, yet the expected count is 1, so the other
        // kinds must leave WatchAds alone.
        foreach (var ad in Enum.GetValues<AdType>()) Controller<AdModelController>().ViewAd(ad);
        Wallet.SpendCoins(30);
        Wallet.SpendGems(4);
        Wallet.AddGems(9);
        Controller<PlayerProgressionModelController>().OnOpenChest(ChestType.Silver, 3);
        Controller<PlayerProgressionModelController>().OnOpenChest(ChestType.Wood, 2);
        Vehicles.AddCards(RobotNameType.Alfa, 6);
        // Rocky's card must not raise AlfaCards, which stays at 6. The star bought next and the
        // robot level after it make up the 2 for UpgradeRobot.
        Vehicles.AddCards(RobotNameType.Rocky, 1);
        Vehicles.TryBuyStar(RobotNameType.Rocky);
        Robots.IncreaseRobotLevel();

        SevenDaysTaskType[] types =
        [
            KillEnemies, DefeatBoss, WatchAds, SpendCoins, SpendGems, OpenSilverChest, OpenAnyChest, AlfaCards, UpgradeRobot, CompleteLand,
        ];
        // Seven spiders and two bosses stay apart as 7 and 2, while three silver and two wooden
        // chests add up to 5 for OpenAnyChest. The nine gems added leave SpendGems at 4. No line
        // here finishes a land, so the 2 for CompleteLand stem from StartTheSevenDays.
        Assert.Equal([7, 2, 1, 30, 4, 3, 5, 6, 2, 2], types.Select(Counted));
    }

    [Fact]
    public void A_start_counts_once_although_the_managers_are_rebuilt()
    {
        StartTheSevenDays();
        RestartGame();
        // Runs the late initialization by hand on top of the restart. The count must still be 1,
        // and that single start must also complete the task of day 2 once that day is unlocked.
        Finish(Week.PostInitializeAsync());
        Assert.Equal(1, Counted(EnterGame));
        Week.UnlockDay(2);
        Assert.True(Week.GetTaskSave("day2_EnterGame").IsCompleted);
    }

    [Fact]
    public void A_finished_day_opens_the_next_whose_tasks_count_the_last_deed_once()
    {
        StartTheSevenDays();
        // Finishes four of the five tasks of day 1, leaving SpendCoins as the one that closes the
        // day.
        foreach (var type in new[] { EnterGame, KillEnemies, DefeatBoss, OpenAnyChest }) Week.IncreaseTaskProgress(type, 100);
        // The same spending finishes day 1 and opens day 2. The new day's task must show 1600: 0
        // would mean the deed was lost in the change, 3200 that it was counted twice.
        Wallet.SpendCoins(1600);
        Assert.Equal((2, 1600), (Week.LastUnlockedDay, Week.GetTaskSave("day2_SpendCoins").Progress));
        Assert.True(Week.GetTaskSave("day2_CompleteLand").IsCompleted);
    }

    [Fact]
    public void Only_a_finished_task_pays_and_only_once()
    {
        StartTheSevenDays();
        Assert.False(Week.CollectTaskReward("day1_SpendCoins"));
        Wallet.SpendCoins(1000);
        // Read after the spending and before the reward, so that the difference at the end is the
        // reward alone. A second payment after the restart would show up here too.
        long coins = Wallet.CoinsAmount;
        Assert.True(Week.CollectTaskReward("day1_SpendCoins"));
        RestartGame();
        Assert.False(Week.CollectTaskReward("day1_SpendCoins"));
        Assert.Equal(coins + Week.GetTaskData("day1_SpendCoins").RewardAmount, Wallet.CoinsAmount);
    }

    [Fact]
    public void Worn_items_finish_their_task_for_good()
    {
        StartTheSevenDays();
        Week.UnlockDay(4);
        var equipment = Manager<EquipmentManager>();
        // The index doubles as the expected progress: 0 before the first slot is filled, 1 before
        // the second. Both slots together finish the task.
        foreach (var (before, slot) in EquipmentConfig.Slots.Take(2).Index())
        {
            Assert.Equal((before, false), State());
            string id = equipment.GetRandomItemId(slot, RarityType.Common)!;
            equipment.AddItemTo(id);
            equipment.EquipItem(slot, id, 0);
        }
        // Takes everything off behind the manager's back. Progress that was worked out anew from
        // worn items would fall to 0 after the restart, but it must stay at 2 and completed.
        equipment.GetEquipment().EquipedItems.Clear();
        RestartGame();
        Assert.Equal((2, true), State());

        // The var pattern matches whatever it is given, so it merely names the save and the
        // default branch is not reached.
        static (int, bool) State() => Week.GetTaskSave("day4_EquipEquipment") is var task ? (task.Progress, task.IsCompleted) : default;
    }

    /// <summary>
    /// Three days away lead from day 1 to day 4, as each missed day is opened. After seven or eight
    /// days only day 2 opens, and a clock set back by two days leaves day 1 in place.
    /// </summary>
    [Theory]
    [InlineData(3, 4)]
    [InlineData(7, 2)]
    [InlineData(8, 2)]
    [InlineData(-2, 1)]
    public void Missed_days_are_made_up_but_only_one_at_once_when_the_whole_week_is_past(int daysAway, int day)
    {
        StartTheSevenDays();
        RestartGame(() => MoveClock(TimeSpan.FromDays(daysAway)));
        Play(8);
        Assert.Equal((day, 5), (Week.LastUnlockedDay, Week.GetTasksForDay(day).Count));
        Assert.Equal(new TimeSpan(11, 59, 59), Week.GetTimeUntilNextDay());
    }

    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(6)]
    [InlineData(7)]
    [InlineData(8)]
    [InlineData(15)]
    public void However_seldom_somebody_comes_no_day_waits_for_longer_than_a_day_and_the_end_pays_all_once(int daysBetween)
    {
        StartTheSevenDays();
        Wallet.SpendCoins(1000);
        // High enough for every progress stop that pays coins, since the sum expected below
        // includes all of them.
        Controller<SevenDaysModelController>().SetProgressValue(600);

        // Prizes of theirs would be paid meanwhile.
        foreach (var period in Enum.GetValues<UpdateMissionType>())
            MissionManager.Model.SetMissionsProgress(Missions.GetMissionSaves(period).ConvertAll(saved => saved with { Progress = 0 }));
        long coins = Wallet.CoinsAmount;

        for (int visit = 1; !Week.IsAllDaysCompleted; visit++)
        {
            // Bounds the loop as well as the claim: a ninth visit fails the test instead of
            // letting it run on.
            Assert.InRange(visit, 1, 8);
            RestartGame(() => MoveClock(TimeSpan.FromDays(daysBetween)));
            Play(8);
            Assert.True(Week.GetTimeUntilNextDay() < TimeSpan.FromDays(1));
        }

        // Tasks left unfinished pay nothing, so the expected sums are built from the completed
        // ones, each of which must have been collected without a press.
        var finished = Enumerable.Range(1, 7).SelectMany(Week.GetTasksForDay).Where(task => task.IsCompleted).ToList();
        Assert.All(finished, task => Assert.True(task.IsCollected));
        coins += Week.Config.DayUnlockRewards.Where(gift => gift.RewardType == SevenDaysRewardType.Coins).Sum(gift => gift.RewardAmount)
            + Week.Config.ProgressValues.Where(stop => stop.RewardType == SevenDaysRewardType.Coins).Sum(stop => stop.RewardAmount)
            + Earned(SevenDaysRewardType.Coins);

        // Alfa comes once, and then one of her cards.
        var all = (coins, true, 1 + Earned(SevenDaysRewardType.Cards), 1);
        Assert.Equal(all, Held());
        // Another restart after the end must not pay anything a second time, so the same four
        // holdings are compared again.
        RestartGame();
        Play(3);
        Assert.Equal(all, Held());

        int Earned(SevenDaysRewardType type) => finished.Select(saved => Week.GetTaskData(saved.TaskId))
            .Where(task => task.RewardType == type).Sum(task => task.RewardAmount);

        static (long, bool, int, int) Held() => (Wallet.CoinsAmount, Robots.IsRobotUnlocked(RobotNameType.Alfa),
            Robots.GetRobotCardsAmount(RobotNameType.Alfa), ChestKeys.Of(ChestType.Legendary));
    }

    /// <summary>
    /// Both cases end the event and hide its button. Six gifts taken leave one waiting, and then
    /// the announcement is withheld.
    /// </summary>
    [Theory]
    [InlineData(7, 1)]
    [InlineData(6, 0)]
    public void The_end_is_announced_only_when_no_gift_waits(int giftsTaken, int announcements)
    {
        int heard = 0;
        void Hear() => heard++;
        StartTheSevenDays();
        Week.UnlockDay(7);
        for (int day = 1; day <= giftsTaken; day++) Assert.True(Week.TryCollectDayUnlockReward(day));
        // Being on day 7 with the gifts taken is not yet the end; the clock has to pass that day
        // first.
        Play(2);
        Assert.False(Week.IsAllDaysCompleted);

        SevenDaysManager.OnAllDaysCompleted.Add(Hear);
        MoveClock(TimeSpan.FromDays(7));
        Play(3);
        // The event is static and would otherwise keep calling this handler in later tests.
        SevenDaysManager.OnAllDaysCompleted.Remove(Hear);
        Assert.Equal((true, false, announcements), (Week.IsAllDaysCompleted, Week.IsSevenDaysActive, heard));
        Assert.False(Objects.First<LobbyScreen>()!.SevenDaysButton.Active);
    }

    /// <summary>
    /// For a chest the amount selects the kind and not the number: 1 gives one silver key, while 9
    /// and -1 fall back to one wooden key.
    /// </summary>
    [Theory]
    [InlineData(1, ChestType.Silver)]
    [InlineData(9, ChestType.Wood)]
    [InlineData(-1, ChestType.Wood)]
    public void The_amount_of_a_chest_is_its_kind(int amount, ChestType chest)
    {
        Week.GiveReward(SevenDaysRewardType.Chest, amount);
        Assert.Equal(1, ChestKeys.Of(chest));
    }

    /// <summary>
    /// Reads the running count kept for a type, not the progress of a single day's task.
    /// </summary>
    static int Counted(SevenDaysTaskType type) => Controller<SevenDaysModelController>().GetProgressValue(type);

    static void Kill(ConcreteEnemyType enemy, int count) =>
        Controller<BestiaryEnemyKillsModelController>().AddEnemyKills(new(TierType.Tier1, enemy), count);
}
