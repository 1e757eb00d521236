/*
 * Checks state that depends on time in the escort mode, the lottery and the robot offers. The
 * tests set or advance WallClock, call a controller and compare the stored times with Clock.Utc,
 * which stands still unless moved. The constructor runs before each case and gives the escort mode
 * a maximum of three attempts.
 */
namespace Game.Tests;

public sealed class EventStateTests : ProfileTest
{
    public EventStateTests() => AddManager(new EscortModeManager { Config = new() { MaxAttemptsCount = 3 } });

    static EscortModeProgressionModelController Escort => Controller<EscortModeProgressionModelController>();
    static RobotOffersModelController Offers => Controller<RobotOffersModelController>();

    /// <summary>
    /// hoursUsed is how far the stored time moves. After 9 hours one attempt returns, the time
    /// moves by 8 and the ninth hour counts towards the next. After 17 hours the maximum of 3 is
    /// reached and the time stays where it was. A clock set back changes nothing.
    /// </summary>
    [Theory]
    [InlineData(7.9, 1, 0)]
    [InlineData(9, 2, 8)]
    [InlineData(17, 3, 0)]
    [InlineData(900, 3, 0)]
    [InlineData(-17, 1, 0)]
    public void An_escort_attempt_comes_back_every_eight_hours_and_the_rest_carries_over(double hours, int attempts, int hoursUsed)
    {
        var start = Clock.Utc;
        (Escort.RemainingAttempts, Escort.LastAttemptUpdateTime) = (1, start);
        WallClock.AdjustTime(start.AddHours(hours));

        Escort.UpdateAttempts();

        Assert.Equal((attempts, start.AddHours(hoursUsed)), (Escort.RemainingAttempts, Escort.LastAttemptUpdateTime));
    }

    [Fact]
    public void A_new_player_has_all_attempts_and_the_wait_starts_with_the_first_one_used()
    {
        var start = Clock.Utc;
        Assert.True(Escort.UseAttempt());
        WallClock.Advance(TimeSpan.FromHours(1));

        Assert.Equal([true, true, false], [Escort.UseAttempt(), Escort.UseAttempt(), Escort.UseAttempt()]);
        // The time is still that of the first use; the two attempts used an hour later did not
        // move it.
        Assert.Equal((0, start), (Escort.RemainingAttempts, Escort.LastAttemptUpdateTime));
    }

    [Fact]
    public void An_escort_goal_is_new_only_once()
    {
        var mission = Escort.GetGoalSaveData()[0];

        // CompleteGoal returns whether the goal was already complete, so false marks the first
        // completion.
        Assert.Equal([false, true], [mission.CompleteGoal(2), mission.CompleteGoal(2)]);
        Assert.Equal([false, false, true], Escort.GetGoalSaveData()[0].CompletedGoals);
    }

    /// <summary>
    /// Slot 3 is always cleared and slot 9, the last of ten, stays won. Slots 10 and -1 lie outside
    /// the range and are ignored without an exception.
    /// </summary>
    [Theory]
    [InlineData(9, true)]
    [InlineData(10, false)]
    [InlineData(-1, false)]
    public void A_new_round_of_the_lottery_offers_every_prize_again_but_the_last(int slot, bool lastIsWon)
    {
        var lottery = Controller<LotteryModelController>();
        lottery.CollectSlot(3);
        lottery.CollectSlot(slot);
        lottery.IncrementDraws();
        WallClock.Advance(TimeSpan.FromDays(2));

        lottery.ResetDataPersistent();

        Assert.Equal([.. new bool[9], lastIsWon], lottery.GetSlotStates());
        Assert.Equal((0, Clock.Utc), (lottery.GetCurrentDraw(), lottery.LastResetDate));
    }

    [Fact]
    public void The_robots_offers_end_at_local_midnight_also_after_a_restart()
    {
        // Nine hours ahead, the noon UTC of the test clock is 21:00 local time, which leaves the
        // three hours expected below. Reaching midnight exactly already counts as expired.
        WallClock.SetLocalTimeZone(TimeZoneInfo.CreateCustomTimeZone("East", TimeSpan.FromHours(9), null, null));
        Assert.True(Offers.IsGlobalTimerExpired());

        Offers.StartGlobalTimer();
        RestartProfile();

        Assert.Equal((false, TimeSpan.FromHours(3)), (Offers.IsGlobalTimerExpired(), Offers.GetGlobalRemainingTime()));
        WallClock.Advance(TimeSpan.FromHours(3));
        Assert.True(Offers.IsGlobalTimerExpired());
    }

    /// <summary>
    /// A zone one minute back adds its 60 seconds, and they stay. Two hours back add nothing;
    /// instead each reading comes out one second lower than the one before.
    /// </summary>
    [Theory]
    [InlineData(1, 60, 60)]
    [InlineData(120, -1, -2)]
    public void A_zone_with_an_earlier_day_does_not_prolong_the_offers(int minutesBack, int firstGain, int secondGain)
    {
        Offers.StartGlobalTimer();
        var before = Offers.GetGlobalRemainingTime();

        WallClock.SetLocalTimeZone(TimeZoneInfo.CreateCustomTimeZone("West", TimeSpan.FromMinutes(-minutesBack), null, null));

        // The two readings are not interchangeable: the clock stands still between them, yet the
        // second may differ, so an extra call here would change the result.
        Assert.Equal(firstGain, (Offers.GetGlobalRemainingTime() - before).TotalSeconds);
        Assert.Equal(secondGain, (Offers.GetGlobalRemainingTime() - before).TotalSeconds);
    }
}
