/*
 * Turns events of other models into progress of the seven-day tasks. Gains go through Add, which
 * raises the total in the model and then the tasks; standings such as lands or robot level go
 * through SetCounter, which overwrites both. Worn equipment is counted afresh and written to its
 * open tasks alone.
 */
namespace Game;

// What the player does, as the tasks count it.
public sealed partial class SevenDaysManager
{
    /// <summary>The managers are rebuilt after the tutorial, which is no second entry.</summary>
    static int? countedLaunch;

    public Task InitializeAsync()
    {
        var lands = LandsManager.Model;
        var bestiary = BestiaryManager.Kills;
        var ads = AdErrand.Ads;
        var wallet = Till.Wallet;
        var progression = ProgressManager.Progression;
        var robots = VehicleManager.Robots;
        var equipment = EquipmentManager.Model;
        var escort = EscortModeManager.Progression;

        Listen(lands.OnNewLandOpened, CountLands);
        Listen(bestiary.OnEnemyKilled, CountKills);
        Listen(ads.OnAdViewed, CountAd);
        Listen(wallet.OnCoinsAmountChanged, CountCoins);
        Listen(wallet.OnGemsAmountChanged, CountGems);
        Listen(progression.OnChestOpened, CountChests);
        Listen(robots.OnAnyRobotUpgraded, CountRobotLevel);
        Listen(robots.OnStarsChanged, CountRobotLevel);
        Listen(robots.OnCardsChanged, CountCards);
        Listen(equipment.OnAnyEquipmentEquipped, CheckEquipment);
        Listen(escort.OnNewMissionUnlocked, CountEscorts);
        return Task.CompletedTask;
    }

    /// <summary>
    /// Counts exact matches only: an epic item does not serve a task that wants rare ones. None
    /// stands for common, and every other WantedRarity needs a namesake in RarityType, or
    /// Enum.Parse throws.
    /// </summary>
    static int WornCount(WantedRarity wanted)
    {
        var rarity = wanted == WantedRarity.None ? RarityType.Common : Enum.Parse<RarityType>($"{wanted}");
        var equipment = ServiceLocator.GetManager<EquipmentManager>();
        return equipment.GetEquipment().EquipedItems
            .Count(worn => equipment.TryGetEquipmentById(worn.Id, out var item) && item.Rarity == rarity);
    }

    /// <summary>Counts only gains, and only while the event runs.</summary>
    void Add(SevenDaysTaskType type, int amount)
    {
        // The order matters: the model is asked first, and the tasks move only if it accepted the
        // amount.
        if (amount > 0 && Model.AddProgressWithAvailability(type, amount)) IncreaseTaskProgress(type, amount);
    }

    void SetCounter(SevenDaysTaskType type, int value)
    {
        Model.SetProgress(type, value);
        foreach (int index in OpenTasks(type)) SetProgress(index, value);
    }

    void CountGameEntry()
    {
        // Null before the first call, so the first launch always counts.
        if (countedLaunch == App.Launch) return;
        countedLaunch = App.Launch;
        Model.AddProgressWithAvailability(SevenDaysTaskType.EnterGame, 1);
        IncreaseTaskProgress(SevenDaysTaskType.EnterGame, 1);
    }

    void CountKills(EnemyTierType enemy, int count)
    {
        if (!Model.IsAvailable()) return;
        // A boss counts as a boss only, not among the enemies too. Without the collection manager,
        // every kill is an ordinary one.
        bool isBoss = ServiceLocator.TryGetManager(out EnemyCollectionManager? enemies)
            && enemies.GetConfigProvider(enemy.EnemyType) is BossStatsConfigProvider;
        Add(isBoss ? SevenDaysTaskType.DefeatBoss : SevenDaysTaskType.KillEnemies, count);
    }

    void CountAd(AdType type)
    {
        if (type == AdType.Rewarded) Add(SevenDaysTaskType.WatchAds, 1);
    }

    /// <summary>
    /// Spending makes Delta negative: -250 counts as 250, while a gain turns negative and is
    /// dropped by Add. Saturating stops a huge sum at the largest int instead of wrapping round.
    /// </summary>
    void CountCoins(ChangeableValue<long> coins) => Add(SevenDaysTaskType.SpendCoins, int.CreateSaturating(-coins.Delta));
    void CountGems(ChangeableValue<long> gems) => Add(SevenDaysTaskType.SpendGems, int.CreateSaturating(-gems.Delta));

    void CountChests(ChestType chest, int count)
    {
        Add(SevenDaysTaskType.OpenAnyChest, count);
        // Counted besides the line above, so 3 silver chests add 3 to both counters.
        if (chest == ChestType.Silver) Add(SevenDaysTaskType.OpenSilverChest, count);
    }

    void CountCards(int gained, RobotNameType robot)
    {
        if (robot == RobotNameType.Alfa) Add(SevenDaysTaskType.AlfaCards, gained);
    }

    void CountRobotLevel()
    {
        int highest = Enum.GetValues<RobotNameType>().Where(robot => robot != RobotNameType.None)
            .Max(robot => new RobotStanding(robot).Rank);
        // Only a new highest rank is written, so the counter never falls here.
        if (highest > Model.GetProgressValue(SevenDaysTaskType.UpgradeRobot)) SetCounter(SevenDaysTaskType.UpgradeRobot, highest);
    }

    void CountLands()
    {
        SetCounter(SevenDaysTaskType.CompleteLand, CompletedLands);
        CheckSevenDaysModeActivation();
    }

    // The newest open mission is the one not yet won.
    void CountEscorts() => SetCounter(
        SevenDaysTaskType.CompleteEscortMission, EscortModeManager.Progression.DataCount - 1);

    void CheckEquipment()
    {
        bool changed = false;
        foreach (int index in OpenTasks(SevenDaysTaskType.EquipEquipment))
        {
            var task = GetTaskData(Saved[index].TaskId);
            // Capped at what the task requires; taking an item off can lower it again.
            int worn = Math.Min(WornCount(task.EquipmentRarity), task.RequiredCount);
            if (worn == Saved[index].Progress) continue;
            SetProgress(index, worn);
            changed = true;
        }
        // Raised once after the loop, however many tasks changed.
        if (changed) InvokeOnSevenDaysTasksUpdated();
    }
}
