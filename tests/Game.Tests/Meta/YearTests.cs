/*
 * Simulates a long run of visits and compares the tally of everything paid with totals worked out
 * beforehand. Visit collects from each source and books the gain in paid through Count, and
 * TakeMissions does so for one mission period. Since the tally runs over all visits, a reward paid
 * twice or missed on any of them shows in the final comparison.
 */
namespace Game.Tests;

/// <summary>A player takes all there is, three times a day for a year, and may travel and tamper with the clock in between.</summary>
public class YearTests : MetaTest
{
    const int Days = 365, VisitsPerDay = 3, VisitsPerRestart = 40, VisitsPerTampering = 5;

    static readonly TimeSpan BetweenVisits = TimeSpan.FromDays(1) / VisitsPerDay;
    /// <summary>
    /// Offsets from UTC in hours, including ones that are not whole. Neighbouring entries are up to
    /// 26 hours apart, so a journey can change the local date in either direction.
    /// </summary>
    static readonly double[] Zones = [0, -12, 14, 5.75, -3.5, 9];

    /// <summary>How often each kind of thing has paid.</summary>
    readonly Dictionary<string, int> paid = [];

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void Everything_pays_exactly_once(bool travels, bool setsClockBack)
    {
        StartTheSevenDays();
        Visit();
        // Starts at 1 because the first visit has just been made; together they are 365 * 3 =
        // 1095.
        for (int visit = 1; visit < Days * VisitsPerDay; visit++)
        {
            MoveClock(BetweenVisits);
            if (travels) SetZone(Zones[visit % Zones.Length]);
            if (visit % VisitsPerRestart == 0) RestartGame();
            Visit();
            if (!setsClockBack || visit % VisitsPerTampering != 0) continue;

            // Between 1 and 1000 hours, different from one tampering to the next: visit 5 gives 1
            // + 185 = 186 hours.
            var back = TimeSpan.FromHours(1 + visit * 37 % 1000);
            MoveClock(-back);
            // Every 45th visit also restarts while the clock is wrong, so that the earlier time is
            // what the managers start with.
            if (visit % (VisitsPerRestart + VisitsPerTampering) == 0) RestartGame();
            Visit();
            // Puts back exactly what was taken, so the year keeps its length. The two extra visits
            // must add nothing to the totals.
            MoveClock(back);
            Visit();
        }

        // From a Wednesday noon on, the visits touch 53 weeks. Eight hours of patrol bring 48 finds.
        const int Weeks = 53, PerPeriod = 5;
        // Patrol pays on one visit fewer than the rest because no time has passed before the
        // first. Both sides are sorted by key so that the order of booking does not matter.
        Assert.Equal(new Dictionary<string, int>
        {
            ["calendar"] = Days,
            ["Day missions"] = Days * PerPeriod,
            ["Day prizes"] = Days * PerPeriod,
            ["Week missions"] = Weeks * PerPeriod,
            ["Week prizes"] = Weeks * PerPeriod,
            ["day gifts"] = 7,
            ["tasks"] = Week.Config.GetAllTasks().Count,
            ["patrol coins"] = (Days * VisitsPerDay - 1) * 48 * Manager<OffersManager>().GetAutoModeGoldCount(),
            ["land keys"] = Days * VisitsPerDay,
        }.OrderBy(entry => entry.Key), paid.OrderBy(entry => entry.Key));
        Assert.True(Week.IsAllDaysCompleted);
    }

    [Fact]
    public void A_week_that_ended_with_a_day_is_not_drawn_again_for_a_clock_set_back()
    {
        TakeMissions(UpdateMissionType.Week);
        MoveClock(TimeSpan.FromDays(7));
        // Refreshes only the day missions in the new week. That alone must settle that the old
        // week is over.
        Missions.RefreshMissions(UpdateMissionType.Day);
        MoveClock(TimeSpan.FromDays(-7));
        TakeMissions(UpdateMissionType.Week);
        MoveClock(TimeSpan.FromDays(7));
        TakeMissions(UpdateMissionType.Week);
        // The week is taken three times, but only two of them may find five prizes.
        Assert.Equal(2 * 5, paid["Week prizes"]);
    }

    void Count(string what, long amount) => paid[what] = paid.GetValueOrDefault(what) + (int)amount;

    void Visit()
    {
        Play(1.25f, frameTime: 0.25f);
        var calendar = Controller<MonthRewardsModelController>();
        // The number of gifts received is also the index of the next one, so the loop collects
        // until a day is refused.
        while (calendar.TryCollectDayReward(calendar.GetData().TotalReceivedRewards, Manager<MonthRewardManager>().MaxDaysCount()))
            Count("calendar", 1);

        TakeMissions(UpdateMissionType.Day);
        TakeMissions(UpdateMissionType.Week);

        foreach (var type in Enum.GetValues<SevenDaysTaskType>()) Week.IncreaseTaskProgress(type, 100_000);
        // Days 0 and 8 lie outside the week and must be refused, which the total of 7 confirms.
        Count("day gifts", Enumerable.Range(0, 9).Count(Week.TryCollectDayUnlockReward));
        Count("tasks", Week.Config.GetAllTasks().Count(task => Week.CollectTaskReward(task.TaskId)));

        // Read only now, after the other rewards are in, so that the difference is the patrol's
        // alone.
        long coins = Wallet.CoinsAmount;
        Patrol.CollectRewards();
        Count("patrol coins", Wallet.CoinsAmount - coins);

        int keys = ChestKeys.Of(ChestType.Wood);
        Lands.CollectLandChest(Lands.All[0].LocationId);
        Count("land keys", ChestKeys.Of(ChestType.Wood) - keys);
        // Drops the information lines that would pile up over the year and keeps the more serious
        // ones.
        Lines.RemoveAll(line => line.Level == LogLevel.Info);
    }

    void TakeMissions(UpdateMissionType period)
    {
        Missions.RefreshMissions(period);
        var ids = Missions.GetMissionSaves(period).ConvertAll(saved => saved.MissionId);
        Missions.IncreaseMissionProgress(ids, int.MaxValue);
        // Counted before the missions are completed, since completing claims them and would leave
        // nothing to count.
        Count($"{period} missions", Missions.GetUnclaimedMissions(period));
        ids.ForEach(Missions.CompleteMission);
        foreach (var (index, _) in Missions.GetUnclaimedProgressRewards(period))
        {
            Missions.SetProgressRewardCollected(index, period);
            Count($"{period} prizes", 1);
        }
    }
}
