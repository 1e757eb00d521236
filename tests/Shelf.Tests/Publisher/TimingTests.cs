/*
 * Checks delayed calls, timed operations, tweens and the curves behind them. Tick moves the clocks
 * by a chosen time and then ticks the library, which makes the calls that are due, so no test has
 * to wait in real time. Callbacks note words or rates in Heard, which shows both how often and in
 * what order they ran.
 */
using OrvennaGames.PlexaCore;

namespace Shelf.Tests;

public sealed class TimingTests : LibraryTest
{
    static readonly TimeSpan Second = TimeSpan.FromSeconds(1);

    [Fact]
    public void A_callback_has_one_entry_which_can_be_moved_removed_and_revived()
    {
        Action moved = Says("moved"), revived = Says("revived"), repeats = Says("repeats");
        DelayedCall.Once(moved);
        // Scheduling the same callback again moves its entry to five seconds instead of adding
        // another.
        DelayedCall.Once(moved, 5 * Second);
        DelayedCall.Once(revived);
        Assert.True(DelayedCall.Remove(revived));
        DelayedCall.Once(revived);
        DelayedCall.Every(repeats, Second);

        // A repeating call runs once in a tick, even if three intervals have passed. Its next turn
        // counts from this tick: it is due at 4 seconds, so it stays silent at 3.5 and runs at 5.
        Tick(3);
        AssertHeard("revived repeats");
        Tick(0.5);
        Tick(1.5);
        AssertHeard("moved repeats");
        Assert.True(DelayedCall.Remove(repeats));
        // Has already run, so there is no entry left to remove.
        Assert.False(DelayedCall.Remove(moved));
        Tick(5);
        AssertHeard("");
    }

    [Fact]
    public void A_safe_call_that_throws_is_reported_and_stopped_and_an_unsafe_one_leaves_the_tick()
    {
        void Report(ExceptionEvent report) => Heard.Add(report.exception.Message);
        Stats.Add<ExceptionEvent>(Report);
        DelayedCall.Every(() => throw new InvalidOperationException("broke"));
        DelayedCall.Once(Says("next"));
        Tick();
        // The second tick shows that the faulty repeating call is gone: "broke" is heard only
        // once.
        Tick();
        Stats.Remove<ExceptionEvent>(Report);
        AssertHeard("broke next");

        DelayedCall.UnsafeOnce(() => throw new FormatException());
        Assert.Throws<FormatException>(DelayedCall.Tick);
    }

    [Fact]
    public void Calls_from_other_threads_are_all_made_on_the_one_that_ticks()
    {
        const int Count = 2000;
        var threads = new List<int>();
        // Using i makes each callback a separate delegate. Without it all would be equal, and a
        // callback has only one entry, so they would merge into one. The list needs no lock
        // because only the ticking thread adds to it.
        var scheduling = Task.Run(() => Parallel.For(0, Count, i =>
            DelayedCall.Once(() => threads.Add(i < 0 ? 0 : Environment.CurrentManagedThreadId))));
        while (!scheduling.IsCompleted) DelayedCall.Tick();
        // Picks up calls scheduled between the loop's last tick and the end of the task.
        DelayedCall.Tick();
        Assert.Equal(Enumerable.Repeat(Environment.CurrentManagedThreadId, Count), threads);
    }

    [Fact]
    public void An_operation_completes_once_and_never_before_a_tick()
    {
        var operation = TimedOperation.Create("fade", Says("done")).Start(started => Heard.Add(started.name));
        // Only asks for completion, which happens at the next tick; asking twice still gives one
        // "done".
        operation.Complete();
        operation.Complete();
        Assert.False(operation.IsComplete);
        Tick();
        // Does nothing more, because the operation has completed by now.
        operation.CompleteImmediately();
        AssertHeard("fade done");
    }

    /// <summary>
    /// The first rate is told on starting, then one for each half second of a loop that lasts one
    /// second. Where a loop ends and the next begins, yoyo tells 1 and turns back, while plain
    /// repetition tells the 0 of the new loop. Zero loops means endless: six ticks give seven rates
    /// and no "done".
    /// </summary>
    [Theory]
    [InlineData(1, false, 0, "0 0.5 1 done")]
    [InlineData(1, false, 1, "0 0.5 1 done")]
    [InlineData(2, true, 0, "0 0.5 1 0.5 0 done")]
    [InlineData(2, false, 0, "0 0.5 0 0.5 1 done")]
    [InlineData(0, true, 0, "0 0.5 1 0.5 0 0.5 1")]
    public void A_tween_runs_through_its_loops(int loops, bool yoyo, float delay, string rates)
    {
        var tween = Telling().SetLoops(loops, yoyo).SetDelay(delay).Start();
        for (int i = 0; i < 6; i++) Tick(0.5);
        tween.Dispose(complete: false);
        AssertHeard(rates);
    }

    [Fact]
    public void A_tween_that_is_ended_early_completes_despite_its_delay_and_a_faulty_callback()
    {
        var tween = Telling().SetDelay(0.3f).OnUpdate(_ => throw new FormatException()).Start();
        // Ends the tween before its delay is over: it jumps to rate 1 and completes. The exception
        // becomes one warning, and the second Dispose has no effect.
        tween.Dispose(complete: true);
        tween.Dispose(complete: true);
        AssertHeard("done");
        Assert.Equal(1, tween.rate);
        Assert.Single(Lines, line => line.Level == LogLevel.Warning);
    }

    [Fact]
    public void A_tween_that_restarts_itself_takes_each_tick_once()
    {
        int rounds = 0;
        // The discard only turns the conditional into a statement. A quarter of a second would
        // hold two rounds of 0.1, but time left over is not passed to the restarted tween, so two
        // ticks give two rounds.
        var tween = Rudoda.Play(0.1f).OnComplete(done => _ = ++rounds < 10 ? done.Restart() : done);
        Tick(0.25);
        Tick(0.25);
        tween.Dispose();
        Assert.Equal(2, rounds);
    }

    [Fact]
    public void Every_curve_runs_from_0_to_1_without_a_jump_and_its_three_forms_mirror_each_other()
    {
        // The enumeration lists curves in threes from 1 up to ShakeSin: a basic form, its mirror
        // image and the two joined.
        for (int first = 1; first < (int)Easings.Functions.ShakeSin; first += 3)
        {
            float Curve(int form, float p) => Easings.Interpolate(p, (Easings.Functions)(first + form));
            Assert.Equal(0, Curve(0, 0), 0.001f);
            Assert.Equal(1, Curve(0, 1), 0.001f);
            // Sixty-fourths are exact in binary, so p really reaches 1.
            for (float p = 0; p <= 1; p += 1f / 64)
            {
                Assert.Equal(1 - Curve(0, 1 - p), Curve(1, p), 0.002f);
                // The joined form runs the first form at half size up to 0.5 and the second from
                // there on. For a square curve, p = 0.5 gives 0.25 / 2 = 0.125 at 0.25.
                Assert.Equal(Curve(0, p) / 2, Curve(2, p / 2), 0.002f);
                Assert.Equal(0.5f + Curve(1, p) / 2, Curve(2, 0.5f + p / 2), 0.002f);
            }
        }
        // An undefined curve returns the rate unchanged.
        Assert.Equal(0.3f, Easings.Interpolate(0.3f, (Easings.Functions)99));
        // Covers about three periods on each side of zero, so the reduction to one period is
        // tested as well.
        for (float x = -20; x < 20; x += 0.01f) Assert.Equal(MathF.Sin(x), FastTrigonometry.Sin(x), 0.0011f);
    }

    Rudoda Telling() => new Rudoda().ResetTime(1).OnUpdate(tween => Heard.Add($"{tween.rate}")).OnComplete(_ => Heard.Add("done"));
}
