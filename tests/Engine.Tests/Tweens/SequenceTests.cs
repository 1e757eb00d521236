/*
 * Checks sequences, which line up tweens, waits and calls on one time line, by noting the order of
 * callbacks and the position of a single object. Journey is the shared example of three seconds;
 * Note makes a callback that adds its text to the list. Slides are linear, so a position reads
 * directly as a time: 15 is halfway through the slide from 10 to 20. A sequence starts by itself,
 * and the tests drive it with Step and Play.
 */
namespace Engine.Tests;

public class SequenceTests : EngineTest
{
    readonly Transform thing = Objects.New("Thing").Transform;
    readonly List<string> calls = [];

    Action Note(string text) => () => calls.Add(text);

    Tween SlideTo(float x) => thing.TweenX(x, 1).Eased(Ease.Linear);

    /// <summary>To 10 in the first second, to 20 in the second, then a second of rest.</summary>
    Sequence Journey() => Tweens.Sequence()
        .Call(Note("start"))
        .Append(SlideTo(10).OnComplete(Note("at 10")))
        .Append(Tweens.Sequence().Append(SlideTo(20)).Call(Note("at 20")))
        .Wait(1).Call(Note("rested"))
        .Insert(0.9f, Note("nearly"))
        .OnComplete(Note("complete")).OnKill(Note("kill"));

    /// <summary>
    /// A frame of 0.33 s may pass several moments at once, and their callbacks must still run in
    /// order of time.
    /// </summary>
    [Theory]
    [InlineData(FrameTime)]
    [InlineData(0.33f)]
    public void Callbacks_keep_their_order_however_long_the_frames_are(float frameTime)
    {
        // Scaled time would divide the long ones.
        Clock.Scale = 0;
        Journey().Unscaled();
        Play(4, frameTime);
        Assert.Equal(["start", "nearly", "at 10", "at 20", "rested", "complete", "kill"], calls);
        Assert.Equal(20, thing.Position.X);
    }

    [Fact]
    public void Completing_runs_every_callback_still_ahead()
    {
        // "start" has run by then and must not be repeated.
        var journey = Journey();
        Play(0.5f);
        journey.Complete();
        Assert.Equal(["start", "nearly", "at 10", "at 20", "rested", "complete", "kill"], calls);
        Assert.Equal(20, thing.Position.X);
    }

    /// <summary>
    /// A callback exactly at the moment jumped to counts as passed: at 2, "at 20" is left out. 99
    /// is cut to the end at 3 s, where complete and kill still wait for the next frame.
    /// </summary>
    [Theory]
    [InlineData(1.5f, 15, "at 20, rested, complete, kill")]
    [InlineData(2, 20, "rested, complete, kill")]
    [InlineData(99, 20, "complete, kill")]
    public void Jumping_sets_values_runs_no_callback_and_plays_on(float moment, float x, string afterwards)
    {
        Journey().JumpTo(moment);
        Assert.Equal(x, thing.Position.X, 1e-3f);
        Assert.Empty(calls);
        Play(2);
        Assert.Equal(afterwards, string.Join(", ", calls));
    }

    /// <summary>
    /// The jump lands where the number ends. Its setter must get 7, without steps on the way and
    /// without repeats during the wait.
    /// </summary>
    [Fact]
    public void A_number_that_was_jumped_over_gets_its_end_value_once()
    {
        List<float> steps = [];
        Tweens.Sequence().Append(Tweens.Number(0, 7, 1, steps.Add)).Wait(1).JumpTo(1);
        Play(2);
        Assert.Equal([7], steps);
    }

    /// <summary>
    /// The slide starts at 1 s, together with the second wait, so at 1.5 s it is halfway. It ends
    /// at 2 s and does not lengthen the six seconds.
    /// </summary>
    [Fact]
    public void A_joined_tween_starts_with_what_was_appended_last_even_a_wait()
    {
        var sequence = Tweens.Sequence().Wait(1).Wait(5).Join(SlideTo(10));
        sequence.JumpTo(1.5f);
        Assert.Equal((5, 6), (thing.Position.X, sequence.Duration));
    }

    /// <summary>
    /// These sequences last no time at all. A loop without length would never leave its frame, so
    /// it is held to one round each: three steps, three calls.
    /// </summary>
    [Fact]
    public void Calls_alone_run_in_the_next_frame_and_a_loop_of_them_takes_a_frame_each()
    {
        var once = Tweens.Sequence().Call(Note("once"));
        Tweens.Sequence().Call(Note("again")).Looped();
        Assert.Empty(calls);
        Step();
        Assert.True(once.IsComplete);
        Step(2);
        Assert.Equal(["once", "again", "again", "again"], calls);
    }

    /// <summary>
    /// A round takes two seconds. After 2.5 s a restarted loop is at 5 again, while one going back
    /// is at its moment 1.5, hence 15. By 4.5 s the first has begun at 0, 2 and 4 s; the other
    /// passes its start only at 0 and 4 s.
    /// </summary>
    [Theory]
    [InlineData(false, 5, 3)]
    [InlineData(true, 15, 2)]
    public void A_looping_sequence_keeps_its_first_start_values(bool backAndForth, float inSecondLoop, int starts)
    {
        var sequence = Tweens.Sequence().Call(Note("start")).Append(SlideTo(10)).Append(SlideTo(20));
        _ = backAndForth ? sequence.BackAndForth() : sequence.Looped();
        Step();
        Play(2.5f);
        Assert.Equal(inSecondLoop, thing.Position.X, 1e-2f);
        Play(2);
        Assert.Equal(5, thing.Position.X, 1e-2f);
        Assert.Equal(starts, calls.Count);
    }

    [Theory]
    [InlineData(false, "kill")]
    [InlineData(true, "later complete kill")]
    public void A_call_may_end_its_own_sequence(bool complete, string expected)
    {
        // The sequence must exist before the call is added, as the call is one of its own methods.
        // Killing drops what lies ahead, while completing still runs "later" first, and neither
        // may end it twice.
        var sequence = Tweens.Sequence().OnComplete(Note("complete")).OnKill(Note("kill"));
        sequence.Call(complete ? sequence.Complete : sequence.Kill).Wait(0.001f).Call(Note("later"));
        Step(3);
        Assert.Equal(expected, string.Join(' ', calls));
    }

    /// <summary>
    /// Neither the callback of the part nor the end of the sequence may follow, since the sequence
    /// alone runs its time.
    /// </summary>
    [Fact]
    public void Completing_a_part_only_sets_its_end_value()
    {
        var part = SlideTo(10).OnComplete(Note("part"));
        var sequence = Tweens.Sequence().Append(part);
        part.Complete();
        Assert.Equal((10, true), (thing.Position.X, sequence.IsActive));
        Assert.Empty(calls);
    }

    [Fact]
    public void A_sequence_outlives_one_of_its_targets_but_not_all()
    {
        var other = Objects.New("Other");
        // The second of the lost target still passes, so after 1.5 s the slide is about halfway.
        // The range allows for a frame more or less.
        var sequence = Tweens.Sequence().Append(other.Transform.TweenX(1, 1)).Append(SlideTo(10)).Looped();
        Objects.Destroy(other);
        Play(1.5f);
        Assert.InRange(thing.Position.X, 4, 6);
        Objects.Destroy(thing.Object);
        Step(2);
        Assert.False(sequence.IsActive);
    }

    [Fact]
    public void An_endless_part_plays_until_its_target_has_its_tweens_killed()
    {
        // After the wait, 2.5 s remain for rounds of one second, which ends in the middle of the
        // third. Killing by target must reach from the part to the whole sequence.
        var sequence = Tweens.Sequence().Wait(1).Append(SlideTo(10).Looped());
        Step();
        Play(3.5f);
        Assert.Equal(5, thing.Position.X, 1e-2f);
        Tweens.KillOf(thing);
        Assert.False(sequence.IsActive);
    }
}
