/*
 * Checks that spent energy returns with time, whether the game is closed, paused or running. Each
 * test stamps LastUpdateTime, spends energy, moves the wall clock and reads the count after a
 * restart or a little over a second of play.
 */
namespace Game.Tests;

public class EnergyRestoreTests : GameTest
{
    static EnergyModelController Energy => Controller<EnergyModelController>();

    /// <summary>
    /// A point returns for each full five minutes, up to 25: 4.99 minutes bring none and 14 bring
    /// two. Spending -5 gives 30, which is above that limit and must be kept.
    /// </summary>
    [Theory]
    [InlineData(10, 4.99, 15, false)]
    [InlineData(10, 14, 17, true)]
    [InlineData(3, 60, 25, true)]
    [InlineData(25, 60 * 24 * 365 * 50, 25, true)]
    [InlineData(0, 60, 25, false)]
    [InlineData(-5, 60, 30, false)]
    public void Energy_comes_back_while_the_game_is_closed(int spent, double minutesAway, int expected, bool restartsClock)
    {
        var left = Energy.LastUpdateTime = Clock.Utc;
        Energy.SpendEnergy(spent);
        RestartGame(whileClosed: () => WallClock.Advance(TimeSpan.FromMinutes(minutesAway)));

        Assert.Equal(expected, Energy.EnergyCount);
        // The stamp moves only when energy was restored; otherwise the time already waited would
        // be lost.
        Assert.Equal(restartsClock ? Clock.Utc : left, Energy.LastUpdateTime);
    }

    [Fact]
    public void Restarts_neither_lose_begun_minutes_nor_pay_twice()
    {
        Energy.LastUpdateTime = Clock.Utc;
        Energy.SpendEnergy(10);
        // Three minutes bring nothing, six one point and nine still only one.
        foreach (int expected in (int[])[15, 16, 16])
        {
            RestartGame(whileClosed: () => WallClock.Advance(TimeSpan.FromMinutes(3)));
            Assert.Equal(expected, Energy.EnergyCount);
        }
    }

    [Fact]
    public void A_clock_set_back_and_forth_neither_gives_nor_takes()
    {
        var start = Energy.LastUpdateTime = Clock.Utc;
        Energy.SpendEnergy(10);
        foreach (var (minutes, expected) in ((int, int)[])[(-600, 15), (0, 15), (5, 16)])
        {
            // Set from the start each time, not added up, so the last case is five minutes after
            // the spending.
            WallClock.AdjustTime(start.AddMinutes(minutes));
            Play(1.1f);
            Assert.Equal(expected, Energy.EnergyCount);
        }
    }

    [Fact]
    public void A_rest_in_a_stopped_battle_brings_energy_before_the_battle_goes_on()
    {
        Energy.LastUpdateTime = Clock.Utc;
        Energy.SpendEnergy(10);
        // Stops game time, so the hour can only be counted by the wall clock.
        Clock.Scale = 0;
        WallClock.Advance(TimeSpan.FromHours(1));
        Play(1.1f);
        Assert.Equal(25, Energy.EnergyCount);
    }

    [Fact]
    public void A_listener_that_throws_does_not_stop_the_restoring()
    {
        static void Spill(ChangeableValue<int> change) => throw new InvalidOperationException("Spilt");

        Energy.LastUpdateTime = Clock.Utc;
        Energy.SpendEnergy(10);
        Energy.OnEnergyUpdated.Add(Spill);
        WallClock.Advance(TimeSpan.FromMinutes(5));
        Play(1.1f);
        ExpectError("Spilt");

        Energy.OnEnergyUpdated.Remove(Spill);
        WallClock.Advance(TimeSpan.FromMinutes(5));
        Play(1.1f);
        // Ten minutes make two points, including the one whose listener threw.
        Assert.Equal(17, Energy.EnergyCount);
    }
}
