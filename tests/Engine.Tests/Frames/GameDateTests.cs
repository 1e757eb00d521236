/*
 * Checks the game's date, Clock.Utc, against a machine clock that the player may turn at will. The
 * date never goes back, yet it must move on after the machine's time has been far ahead, and
 * turning the clock repeatedly must gain little or nothing. Turn shifts the machine's time, and
 * QuitAndStart carries the date over into a new run through the preferences.
 */
namespace Engine.Tests;

public sealed class GameDateTests : EngineTest
{
    static readonly TimeSpan Day = TimeSpan.FromDays(1);

    public static TheoryData<double, bool> Excursions => new MatrixTheoryData<double, bool>([2, 30, 365, 300_000], [false, true]);

    [Theory]
    [MemberData(nameof(Excursions))]
    public void After_a_clock_has_run_ahead_once_time_passes_as_ever(double daysAhead, bool isClosed)
    {
        var start = Clock.Utc;
        Turn(daysAhead * Day);
        var latest = Clock.Utc;
        Turn(-daysAhead * Day);
        // The date stays at the latest time seen, while the machine's is back at the start.
        Assert.Equal((latest, start), (Clock.Utc, Clock.MachineUtc));

        // The machine's time is now behind the date, by up to 300,000 days, and still every 8
        // hours count in full, for ten days.
        for (int hours = 8; hours <= 240; hours += 8)
        {
            if (isClosed) QuitAndStart();
            Turn(TimeSpan.FromHours(8));
            Assert.Equal(latest.AddHours(hours), Clock.Utc);
        }
    }

    [Theory]
    [InlineData(365, 100)]
    [InlineData(365, 364, 50, 200, 10)]
    [InlineData(365, -20, 30, -365)]
    public void However_often_a_clock_has_been_wrong_no_wait_lasts_longer_than_a_week_more(params int[] daysOff)
    {
        var real = Clock.MachineUtc;
        foreach (int days in daysOff)
        {
            // The days count from the real time and not from the turn before, so 365 followed by
            // 364 is a step back of one day.
            WallClock.AdjustTime(real.AddDays(days));
            QuitAndStart();
        }
        WallClock.AdjustTime(real);
        QuitAndStart();
        var date = Clock.Utc;
        for (int day = 1; day <= 8; day++)
        {
            Turn(Day);
            QuitAndStart();
        }
        // Eight real days have to bring at least one day of the date, so a wait of a day lasts at
        // most a week longer.
        Assert.InRange(Clock.Utc - date, Day, 8 * Day);
    }

    [Theory]
    [InlineData(3, 2)]
    [InlineData(30, 16)]
    [InlineData(365, 200)]
    public void After_a_clock_has_run_ahead_an_absence_ends_every_wait(int daysAhead, int daysAway)
    {
        Turn(daysAhead * Day);
        Turn(-daysAhead * Day);
        var left = Clock.Utc;
        QuitAndStart();
        Turn(daysAway * Day);
        // An absence after such an excursion counts for up to 7 days: 2 days away give 2, while 16
        // or 200 give 7. The day after it counts in full again.
        Assert.Equal(Math.Min(daysAway, 7), (Clock.Utc - left).TotalDays, tolerance: 0.01);
        Turn(Day);
        Assert.Equal(Math.Min(daysAway, 7) + 1, (Clock.Utc - left).TotalDays, tolerance: 0.01);
    }

    [Theory]
    [InlineData(-9)]
    [InlineData(0.5)]
    [InlineData(9)]
    [InlineData(365)]
    public void Turning_it_to_and_fro_gains_nothing(double days)
    {
        Turn(days * Day);
        var date = Clock.Utc;
        for (int turn = 1; turn <= 10; turn++)
        {
            // Odd turns undo the first one and even turns repeat it; turns 3, 6 and 9 are followed
            // by a new run.
            Turn((turn % 2 == 0 ? days : -days) * Day);
            if (turn % 3 == 0) QuitAndStart();
            Assert.Equal(date, Clock.Utc);
        }
    }

    [Fact]
    public void However_a_clock_is_turned_within_a_month_the_date_runs_ahead_by_no_more_than_another()
    {
        const int Month = 30;
        var start = Clock.Utc;
        // The fixed seed makes the 5000 turns the same in every run.
        var chance = new Random(1);
        var last = start;
        for (int turn = 0; turn < 5000; turn++)
        {
            WallClock.AdjustTime(start.AddDays(Month * chance.NextDouble()));
            Assert.True(Clock.Utc >= last);
            last = Clock.Utc;
        }
        Assert.InRange(last, start, start.AddDays(2 * Month));
    }

    [Fact]
    public void While_the_machine_s_time_has_been_followed_before_that_of_the_frames_counts()
    {
        foreach (int days in new[] { 100, -100, 5, -5 }) Turn(days * Day);
        var date = Clock.Utc;
        Play(10);
        Assert.Equal(10, (Clock.Utc - date).TotalSeconds, tolerance: 0.1);
    }

    [Theory]
    [InlineData("")]
    [InlineData("nonsense")]
    [InlineData("9999-12-31T23:59:59.0000000Z 9999-12-31T23:59:59.0000000Z")]
    [InlineData("0001-01-01T00:00:01.0000000Z 2026-03-04T12:00:00.0000000Z")]
    public void A_stored_date_that_is_nonsense_leaves_one_to_reckon_with(string stored)
    {
        Preferences.SetString("game_date", stored);
        Restart();
        // A date taken over from the year 9999 would make AddYears throw, so this also proves that
        // it was rejected.
        Assert.True(Clock.Utc >= Clock.MachineUtc && Clock.Utc.AddYears(100) > Clock.Local);
    }

    void Turn(TimeSpan by)
    {
        // The frame comes first, so that the clock has seen the time before the turn.
        Step();
        WallClock.AdjustTime(WallClock.GetUtcNow() + by);
    }

    void QuitAndStart()
    {
        // The date has to be stored before the restart, for the next run starts from what it finds
        // in the preferences.
        Clock.RunOnFrom(Clock.Utc);
        Clock.StoreDate();
        Restart();
    }
}
