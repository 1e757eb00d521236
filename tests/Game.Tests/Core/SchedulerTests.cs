/*
 * Drives a Scheduler frame by frame and counts the calls it makes. The constructor adds an
 * UpdateService and the Scheduler under test; tests then schedule Count, move time with Play or
 * Step, and compare the shared counter.
 */
namespace Game.Tests;

public sealed class SchedulerTests : ProfileTest
{
    readonly Scheduler scheduler;
    int calls;

    public SchedulerTests()
    {
        AddManager(new UpdateService());
        scheduler = AddManager(new Scheduler());
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 1)]
    public void While_time_stands_only_an_unscaled_call_comes_and_it_comes_once(bool unscaled, int expected)
    {
        Clock.Scale = 0;
        scheduler.CallMethodWithDelay(this, Count, 1, unscaled);
        Play(0.9f);
        Assert.Equal(0, calls);
        // By now 3.9 unscaled seconds have gone, room for three calls a second apart, so a count
        // of 1 shows there is no repeat.
        Play(3);
        Assert.Equal(expected, calls);
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void A_call_goes_with_its_owner(bool isDestroyed, int expected)
    {
        var owner = AddManager(new ApplicationStateManager());
        owner.CallAfter(0.5f, unscaled: false, Count);
        Play(0.2f);
        if (isDestroyed) Objects.DestroyNow(owner.Object);
        Play(1);
        Assert.Equal((expected, 0), (calls, scheduler.Calls.Count));
    }

    [Fact]
    public void Scheduling_a_pair_again_retimes_it_and_a_pause_keeps_its_time()
    {
        scheduler.ScheduleMethod(this, Count, 1);
        Play(0.75f, ExactFrame);
        // The new interval counts from here: 1.75 of 2 seconds pass before the pause. The five
        // paused seconds add nothing, and 2.25 more make 4, hence two calls. Had the pause dropped
        // the 1.75, there would be one.
        scheduler.ScheduleMethod(this, Count, 2);
        Play(1.75f, ExactFrame);
        scheduler.PauseMethod(this, Count);
        Play(5, ExactFrame);
        Assert.Equal(0, calls);

        scheduler.UnpauseAllMethodForTarget(this);
        Play(2.25f, ExactFrame);
        Assert.Equal(2, calls);
    }

    [Fact]
    public void Unscheduling_wins_over_what_is_scheduled_in_the_same_frame()
    {
        scheduler.ScheduleMethod(this, Count);
        scheduler.UnscheduleAllMethodForTarget(this);
        // Even this later request is dropped, as the unscheduling holds for the whole frame.
        scheduler.ScheduleMethod(this, Count);
        Step(3);
        Assert.Equal(0, calls);
    }

    [Fact]
    public void A_faulty_call_is_logged_once_and_holds_up_no_other()
    {
        scheduler.CallMethodWithDelay(this, () => throw new InvalidOperationException("faulty"), 0);
        scheduler.ScheduleMethod(this, Count);
        Step(3);

        // Count has no interval and so runs in all three frames, the one with the fault included.
        Assert.Equal(3, calls);
        Assert.Single(Lines, line => line.Text == "faulty");
        ExpectError("faulty");
    }

    void Count() => calls++;
}
