/*
 * Checks what missions, the monthly calendar, the daily bonus and the seven days event keep, and
 * when they reset. Day and week missions share one controller but must not disturb each other. The
 * calendar tests set the clock to exact UTC times, because its next day depends on a fixed hour
 * and not on midnight.
 */
using static Game.UpdateMissionType;

namespace Game.Tests;

public sealed class MissionStateTests : ProfileTest
{
    static MissionsModelController Missions => Controller<MissionsModelController>();
    static MonthRewardsModelController Calendar => Controller<MonthRewardsModelController>();

    [Fact]
    public void New_missions_replace_only_those_of_their_period()
    {
        Missions.SetMissionsProgress([Mission("A", Day), Mission("B", Week), Mission("C", Day)]);

        // D replaces A and C, the other daily missions, and leaves the weekly B. An empty list
        // names no period and so removes nothing.
        Missions.SetMissionsProgress([Mission("D", Day)]);
        Missions.SetMissionsProgress([]);
        // Passes the controller its own missions, which must not be lost while the old ones are
        // being replaced.
        Missions.SetMissionsProgress(Missions.GetMissionsProgress());

        Assert.Equal(["B", "D"], Missions.GetMissionsProgress().Select(mission => mission.MissionId));
    }

    [Fact]
    public void A_new_day_neither_reopens_the_weeks_rewards_nor_changes_its_coin_unit()
    {
        AddManager(new CoinUnitManager { Config = new() { CoinUnitsByLocations = [100, 150] } });
        foreach (var period in new[] { Day, Week })
        {
            Missions.SetRewardCollected(2, period);
            Assert.Equal(100, Missions.GetCurrentMetadata(period));
        }
        // Opening a second land makes 150 the current unit. The day takes it over at its reset,
        // while the week keeps the 100 it had.
        Controller<LandsModelController>().OpenNewLand();

        Missions.ResetRewardsCollected(Day);

        Assert.False(Missions.IsRewardCollected(2, Day));
        Assert.Equal([false, false, true, false], Enumerable.Range(0, 4).Select(index => Missions.IsRewardCollected(index, Week)));
        Assert.Equal((150, 100), (Missions.GetCurrentMetadata(Day), Missions.GetCurrentMetadata(Week)));
    }

    /// <summary>
    /// A day is given only if 11:00 UTC lies between the two times. From 11:00 to 10:59 the next
    /// morning it does not, and passing midnight does not help. A clock set back gives nothing.
    /// </summary>
    [Theory]
    [InlineData("03-05 10:59", "03-05 11:00", true)]
    [InlineData("03-05 11:00", "03-06 10:59", false)]
    [InlineData("03-05 23:59", "03-06 00:01", false)]
    [InlineData("03-05 12:00", "03-02 12:00", false)]
    [InlineData("03-05 12:00", "04-20 12:00", true)]
    public void The_calendar_gives_its_next_day_once_eleven_UTC_has_passed(string collected, string asked, bool given)
    {
        WallClock.AdjustTime(DateTimeOffset.Parse($"2026-{collected}Z"));
        Assert.True(Calendar.TryCollectDayReward(0, 30));

        WallClock.AdjustTime(DateTimeOffset.Parse($"2026-{asked}Z"));

        // Day 0 is already collected and day 2 would skip one, so both are refused; only day 1 can
        // be given. After 46 days it is still the next in line.
        Assert.Equal([false, false, given], new[] { 0, 2, 1 }.Select(day => Calendar.TryCollectDayReward(day, 30)).ToList());
    }

    [Fact]
    public void The_last_day_of_the_calendar_begins_it_anew_and_ends_the_daily_bonus()
    {
        var bonus = Controller<DailyBonusModelController>();
        // Activated before the handlers are added, so this change does not appear in the list.
        bonus.ActivateDailyBonus();
        List<string> heard = [];
        bonus.OnDailyBonusStateChanged.Add(() => heard.Add($"bonus {bonus.HasDailyBonusCalendar()}"));
        Calendar.OnRewardStatusUpdated.Add(waiting => heard.Add($"waiting {waiting}"));

        Calendar.TryCollectDayReward(0, 2);
        WallClock.Advance(TimeSpan.FromDays(1));
        Calendar.UpdateRewardStatus();
        Calendar.TryCollectDayReward(1, 2);
        // Raises the event again but does not bring the bonus back, because the calendar's last
        // day has ended it; hence the closing "bonus False".
        bonus.SetActive(true);

        Assert.Equal(["waiting False", "waiting True", "bonus False", "waiting False", "bonus False"], heard);
        // The second day of a calendar of two was the last, so day 0 is open again.
        Assert.False(Calendar.IsDayRewardCollected(0));
    }

    [Theory]
    [InlineData(2, true, false, 40)]
    [InlineData(1, true, false, 0)]
    [InlineData(2, false, false, 0)]
    [InlineData(2, true, true, 0)]
    public void The_seven_days_count_only_while_they_run_and_after_two_lands(int lands, bool active, bool over, int counted)
    {
        var week = Controller<SevenDaysModelController>();
        // SetProgress stores the lands whether or not the event is running, which lets the cases
        // choose the three conditions independently. Progress counts only with two lands, an
        // active event and days left.
        week.SetProgress(SevenDaysTaskType.CompleteLand, lands);
        (week.GetStatusData().IsActive, week.GetStatusData().IsAllDaysCompleted) = (active, over);

        Assert.Equal(counted > 0, week.AddProgressWithAvailability(SevenDaysTaskType.SpendGems, 40));
        Assert.Equal(counted, week.GetProgressValue(SevenDaysTaskType.SpendGems));
    }

    static MissionSaveData Mission(string id, UpdateMissionType period) => new() { MissionId = id, UpdateType = period };
}
