/*
 * Holds the tables of long-term progress to their rules: trophy road, passes, escort, missions,
 * seven days, calendar, lottery and bestiary. Each test narrows a table with At or Each and states
 * its rules with Must, which returns the same place so that rules can be chained. Rises means
 * strictly rising and is also true of an empty or single-item list, so some tests check the count
 * beside it. Several numbers depend on each other, such as mission points and milestones, and have
 * to be changed together.
 */
using Game;
using static Game.MissionType;
using static Game.EarnedReward;
using Road = Game.TypeRewardTrophy;

namespace Content.Tests;

public sealed class ProgressionRules : Rules
{
    /// <summary>
    /// The draw of missions is checked against these types below; taking one out makes that rule
    /// harder to meet.
    /// </summary>
    static readonly MissionType[] AlwaysEligible = [CollectGolds, ClimbTheRanks, DoPatrol, OpenChests, CompleteLands];

    Place<MissionsConfig> Missions => Table<MissionsConfig>(GameTables.Missions);
    Place<SevenDaysConfig> SevenDays => Table<SevenDaysConfig>(GameTables.SevenDays);

    public void The_trophy_road_rises_from_nothing_and_every_step_gives_something()
    {
        // The count is tested before steps[0] is read, so a road that is too short gives a breach
        // and no exception at that point. Two steps at the same number of trophies fail.
        Table<PathToGloryConfig>(GameTables.TrophyRoad).At(t => t.TrophyElements)
            .Must(steps => steps.Count >= 15 && steps[0].TrophyCount == 0).Must(steps => Rises(steps.Select(step => step.TrophyCount)))
            .Must(steps => steps.Count(step => step.RewardType == Road.unlockingSpectre) == 1)
            .Must(steps => steps.Count(step => step.RewardType == Road.unlockingSpider) == 1)
            .Each(steps => steps).Must(step => step.RewardType is not (Road.None or Road.Roboto) && step.RewardCount > 0)
            .Must(step => step.RewardCount == 1
                || step.RewardType is not (Road.BronzeChest or Road.SilverChest or Road.GoldChest or Road.EpicChest));
    }

    public void Passes_rise_and_give_what_they_can_grant()
    {
        // The three rewards of a row are put in one array so that a single rule covers them, and a
        // breach names the row rather than the reward.
        Table<IslandPassConfig>(GameTables.IslandPass).Must(t => Rises(t.PassRewards.Select(row => row.Level))).Each(t => t.PassRewards)
            .Must(row => new[] { row.FreeReward, row.GoldenReward, row.EpicReward }
                .All(reward => reward.Type is Coins or Gems or WoodenChest or SilverChest or GoldenChest or LegendaryChest));
        Table<EscortPassConfig>(GameTables.EscortPass).Must(t => Rises(t.PassRewards.Select(row => row.Stage))).Each(t => t.PassRewards)
            .Must(row => row.Type is Coins or Gems);
    }

    /// <summary>
    /// SequenceEqual makes the order count: the cargo goals have to be listed as 0, 0.5, 0.8. Goals
    /// of another kind are passed over there, but their rewards are still checked.
    /// </summary>
    public void An_escort_mission_has_three_stars_for_a_cargo_in_ever_better_shape() =>
        Table<EscortModeConfig>(GameTables.Escort).Must(t => t.Missions.Count == 6).Each(t => t.Missions)
            .Must(mission => mission.LocationId.Contains("escort") && mission.InitialCargoHealth > 0)
            .Must(mission => mission.Goals.OfType<CargoHealthMissionGoal>().Select(goal => goal.MinHealthPercentage).SequenceEqual([0, 0.5f, 0.8f]))
            .Each(mission => mission.Goals).Must(goal => goal.Reward is { Type: Coins or Gems, Amount: > 0 });

    /// <summary>
    /// The gold of the first leg is left out. Consolation rewards of 20 in all need more than 80
    /// gold on the later legs: 81 passes and 80 fails.
    /// </summary>
    public void An_escort_pays_for_the_way_and_little_to_who_gives_up_at_once() => Table<EscortModeConfig>(GameTables.Escort)
        .Each(t => t.Missions).Must(mission => 4 * mission.LoseRewards.Sum(reward => reward.Amount) < mission.Pickables.Skip(1)
            .SelectMany(leg => leg.Items).Where(item => item.Type == PickableItemType.Gold).Sum(item => item.Amount));

    public void A_day_and_a_week_can_always_draw_five_missions()
    {
        // Mission ids have to differ across both pools, not just within one. AdViewCount is not in
        // AlwaysEligible, so it and at least four types from there make up the five that
        // PickAmount asks for.
        Missions.At(t => t.MissionContainers)
            .Must(pools => Exactly(pools.Select(pool => pool.UpdateType), UpdateMissionType.Day, UpdateMissionType.Week))
            .Must(pools => Unique(pools.SelectMany(pool => pool.Missions).Select(mission => mission.MissionId)))
            .Each(pools => pools).Must(pool => pool.PickAmount == 5).Must(pool => pool.Missions.Exists(m => m.MissionType == AdViewCount))
            .Must(pool => pool.Missions.Select(mission => mission.MissionType).Intersect(AlwaysEligible).Count() >= 4);
    }

    public void Five_missions_fill_the_bar_of_milestones()
    {
        // Each mission names exactly one reward, worth 20 points, so five of them reach 100, the
        // highest milestone allowed below. An id that matches no reward makes Find return null,
        // which the pattern refuses.
        foreach (var pool in Missions.Each(t => t.MissionContainers))
            pool.Each(p => p.Missions).Must(mission => mission.PossibleRewardIds is [var id]
                && pool.Value.PossibleRewards.Find(reward => reward.Id == id) is { Type: MissionPoints, Amount: 20 });

        // Chests with the same RequiredPoints have to be a pair, one LegendaryChest and one of
        // another type. A lone chest gives a single true or false and fails; a bar with no chests
        // passes if it has completion rewards.
        var bars = Table<MissionCompletionConfig>(GameTables.Milestones).Must(t => t.Containers.Count == 3).Each(t => t.Containers)
            .Must(bar => bar.CompletionRewards.Count + bar.ChestRewards.Count > 0)
            .Must(bar => bar.ChestRewards.GroupBy(chest => chest.RequiredPoints)
                .All(pair => Exactly(pair.Select(chest => chest.Type == LegendaryChest), true, false)));
        bars.Each(bar => bar.CompletionRewards).Concat(bars.Each(bar => bar.ChestRewards)).ToArray()
            .Must(prize => prize.RequiredPoints is 20 or 40 or 60 or 80 or 100)
            .Must(prize => prize.Type is Coins or Gems or SilverChest or GoldenChest or LegendaryChest);
    }

    public void The_seven_days_can_be_completed()
    {
        // The pattern needs at least two entries, as the first and the last are matched
        // separately.
        SevenDays.At(t => t.ProgressValues)
            .Must(bar => bar is [{ MaxValue: 100 }, .., { MaxValue: 600 }] && Rises(bar.Select(p => p.MaxValue)));
        // The targets have to add up to at least 600, the last mark of the bar. Tasks of one type
        // and rarity must ask for more each time in listed order: 1, 3, 5 passes and 1, 3, 3
        // fails. The text given as second argument to Must replaces the quoted lambda in the
        // breach.
        SevenDays.At(t => t.GetAllTasks())
            .Must(tasks => Unique(tasks.Select(task => task.TaskId))).Must(tasks => tasks.Sum(task => task.Target) >= 600)
            .Must(tasks => tasks.GroupBy(task => (task.TaskType, task.EquipmentRarity), task => task.RequiredCount).All(Rises))
            .Each(tasks => tasks).Must(task => task.TaskId != "")
            .Must(task => task.DescriptionKey
                == (task.TaskType == SevenDaysTaskType.CompleteLand ? "" : $"task.{task.TaskType}.{task.RequiredCount}"),
                "the text \"task.TYPE.COUNT\", and none for a land")
            .Must(task => task.TaskType is not (SevenDaysTaskType.None or SevenDaysTaskType.OpenChests))
            .Must(task => task is not { TaskType: SevenDaysTaskType.UpgradeRobot, RequiredCount: > 5 })
            .Must(task => task.TaskType != SevenDaysTaskType.EquipEquipment
                || task is { RequiredCount: <= 4, EquipmentRarity: not WantedRarity.Uncommon });
    }

    public void Each_of_the_seven_days_has_its_gift_and_the_last_is_Alfa()
    {
        // Days have to be listed in order, not merely be present. The range 0 to 4 binds
        // RewardAmount only for a chest.
        SevenDays.At(t => t.DayUnlockRewards).Must(days => days.Select(day => day.DayNumber).SequenceEqual([1, 2, 3, 4, 5, 6, 7]))
            .Must(days => days[^1].RewardType == SevenDaysRewardType.Cards)
            .Each(days => days).Must(day => day.RewardType != SevenDaysRewardType.Chest || day.RewardAmount is >= 0 and <= 4);
    }

    public void The_calendar_has_four_weeks_and_ends_with_Jackie() => Table<MonthRewardsConfig>(GameTables.Calendar)
        .Must(t => t.DayRewardData.Count == 28).Must(t => t.DayRewardData[^1].Type == LegendaryChest);

    /// <summary>
    /// The count stands before Slots[^1], so the last slot is read only when there are ten.
    /// </summary>
    public void The_lottery_has_ten_slots_and_the_last_is_the_robot() => Table<LotteryConfig>(GameTables.Lottery)
        .Must(t => t.DrawCosts.Count > 0).Must(t => t.Slots.Count == 10 && t.Slots[^1].Type == LotterySlotType.Robot)
        .Each(t => t.Slots).Must(slot => slot.Weight > 0);

    /// <summary>
    /// Except takes None out of the expected ranks, so a new value of EnemyUnitType needs its own
    /// entry. The list of kills is checked for rows because Rises would accept an empty one.
    /// </summary>
    public void Every_rank_of_enemy_has_rising_mastery() => Table<BestiaryManagerConfig>(GameTables.Bestiary)
        .At(t => t.UnitMasteryLevelUpgradeCountList)
        .Must(ranks => Exactly(ranks.Select(rank => rank.UnitType), Enum.GetValues<EnemyUnitType>().Except([EnemyUnitType.None])))
        .Each(ranks => ranks).Must(rank => rank.UpgradeEnemyKillList.Count > 0)
        .Must(rank => Rises(rank.UpgradeEnemyKillList.Select(l => l.KillCount)));
}
