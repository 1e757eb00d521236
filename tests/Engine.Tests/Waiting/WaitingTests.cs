/*
 * Pins down when routines and tasks resume, stop and report errors, and how that depends on the
 * object that owns them. The tests start work, move time with Step, Play or Finish, and compare
 * the notes in the diary or the state of a task. Notes that one Shows has checked do not come back
 * in the next.
 */
using System.Collections;

namespace Engine.Tests;

public class WaitingTests : EngineTest
{
    readonly Diary diary = new();
    readonly Script owner = Objects.New("Owner").Add<Plain>();

    [Fact]
    public void A_routine_outlasts_its_disabled_script_but_not_a_blink_of_its_object()
    {
        // Run carries the routine to its first yield at once, so 0 is noted before the two steps
        // add 1 and 2.
        var routine = owner.Run(Count());
        owner.Enabled = false;
        Step(2);
        diary.Shows("0 1 2");

        owner.Object.Active = false;
        // Started on an inactive object, Count does not even note its 0; an error is logged
        // instead.
        owner.Run(Count());
        owner.Object.Active = true;
        Step();

        diary.Shows("");
        Assert.True(routine.IsOver);
        ExpectError("inactive object");
    }

    [Fact]
    public void A_routine_that_stops_all_goes_on_to_its_next_wait_and_can_start_a_successor()
    {
        owner.Run(Restarting());
        // In the first step the successor notes 0 as it starts, and the stopped routine still
        // reaches its next yield. The second step adds 1, but no "never".
        Step(2);

        diary.Shows("0 still 1");

        IEnumerator Restarting()
        {
            yield return null;
            owner.StopAll();
            owner.Run(Count());
            diary.Note("still");
            yield return null;
            diary.Note("never");
        }
    }

    [Fact]
    public void An_error_reaches_whoever_awaits_it_and_otherwise_the_log()
    {
        var awaited = Tasks.FromRoutine(owner, Failing("awaited"));
        owner.Run(Failing("in a routine"));
        Tasks.FromRoutine(owner, Failing("forgotten")).Forget();
        Tasks.NextFrame(new CancellationToken(canceled: true)).Forget();

        Assert.Equal("awaited", Assert.Throws<InvalidOperationException>(() => Finish(awaited)).Message);
        ExpectError("in a routine");
        ExpectError("forgotten");
    }

    [Fact]
    public void A_cancelled_wait_ends_in_the_task_phase_and_not_inside_the_cancelling()
    {
        var wait = Tasks.Delay(100, owner.LifeToken).Quietly();
        owner.Object.Active = false;
        // Had deactivation cancelled the token, this step would have completed the wait and the
        // check below would fail.
        Step();

        Objects.DestroyNow(owner.Object);
        Assert.False(wait.IsCompleted);
        Step();

        Assert.True(wait.IsCompleted && wait.Result);
    }

    [Fact]
    public void A_beat_repeats_until_it_is_cancelled()
    {
        int beats = 0;
        var beat = Tasks.Every(0.25f, () => beats++, owner.LifeToken);
        // 0.875 / 0.25 = 3.5, so the end falls midway between the third beat and the fourth.
        Play(0.875f, ExactFrame);
        Assert.Equal(3, beats);

        Objects.DestroyNow(owner.Object);
        Play(0.5f, ExactFrame);
        Assert.Equal((3, true), (beats, beat.IsCanceled));
    }

    [Fact]
    public void Every_awaiter_of_a_made_object_runs_before_that_object_starts()
    {
        var making = Make();
        Use("first").Forget();
        Use("second").Forget();

        // Both users already await making when it completes, so they continue between the creation
        // of the object and its start.
        Step();

        diary.Shows("a.created a.on first second a.started");

        async Task Make()
        {
            await Task.WhenAll(Tasks.NextFrame(), Tasks.Frames(1));
            diary.Object("a");
        }

        async Task Use(string who)
        {
            await making;
            diary.Note(who);
        }
    }

    static IEnumerator Failing(string message)
    {
        yield return Wait.Seconds(0);
        throw new InvalidOperationException(message);
    }

    IEnumerator Count()
    {
        for (int i = 0; ; i++)
        {
            diary.Note($"{i}");
            yield return null;
        }
    }

    sealed class Plain : Script;
}
