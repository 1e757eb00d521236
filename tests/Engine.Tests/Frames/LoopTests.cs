/*
 * Checks the order of calls within a frame and how real time is cut into steps of game time.
 * Scripts, routines and tasks write what happens to them into a shared Diary, and Shows compares
 * the notes in order. Phases notes the stages of a frame, Player adds up the input it hears in
 * each step, and Note and NoteAfter turn the end of a task or of a routine's wait into an entry.
 * Tests clear the diary after the set-up where its notes would be in the way.
 */
using System.Collections;

namespace Engine.Tests;

public class LoopTests : EngineTest
{
    readonly Diary diary = new();

    [Fact]
    public void A_frame_runs_its_phases_in_order_and_scripts_by_their_order_then_by_age()
    {
        var older = diary.Object("a");
        diary.Object("b");
        var phases = Objects.New("Phases").Add(new Phases(diary));
        Step(seconds: 0);
        // Switching the older object off and on again must not move it behind the younger one: age
        // counts from its making, not from its latest activation.
        older.Active = false;
        Step(seconds: 0.01f);
        older.Active = true;
        // The waits are begun in another order than they are expected to end, so the diary shows
        // the order of the phases and not that of the calls.
        Note(Tasks.EndOfFrame(), "end").Forget();
        Note(Tasks.NextFrame(), "task").Forget();
        phases.Run(NoteAfter(null, "routine"));
        diary.Clear();

        Step();

        diary.Shows("fixed early a.frame b.frame routine task late end");
    }

    [Fact]
    public void What_is_made_in_a_frame_call_starts_after_its_maker_and_has_its_first_call_a_frame_later()
    {
        diary.Object("a").Require<Witness>().On("frame", a =>
        {
            diary.Object("b");
            a.Enabled = false;
        });
        diary.Clear();

        Step();
        // The new script still starts in the frame of its making, but after its maker's frame
        // call; its own first frame call comes in the next.
        diary.Shows("a.started a.frame b.created b.on a.off b.started");
        Step();
        diary.Shows("b.frame");
    }

    [Fact]
    public void At_time_scale_zero_only_scaled_time_stands_still()
    {
        var phases = Objects.New("Phases").Add(new Phases(diary));
        Clock.Scale = 0;
        Task scaled = Tasks.Delay(0.1f), real = Tasks.RealDelay(0.1f);
        phases.Run(NoteAfter(Wait.Seconds(0.1f), "scaled"));
        phases.Run(NoteAfter(Wait.FixedStep, "stepped"));
        phases.Run(NoteAfter(Wait.RealSeconds(0.1f), "real"));

        Step(seconds: 0.2f);

        // Neither the fixed step nor the waits in scaled time show up, although 0.2 seconds of
        // real time exceed each delay of 0.1.
        diary.Shows("early real late");
        Assert.Equal((false, true, 0f), (scaled.IsCompleted, real.IsCompleted, Clock.Now));
    }

    [Fact]
    public void Fixed_steps_keep_pace_with_scaled_time_and_a_hitch_is_not_made_up_for()
    {
        var phases = Objects.New("Phases").Add(new Phases(diary));

        Step(frames: 501, seconds: Clock.FixedStep);
        // One fixed step for each of 501 frames means that no rounding error builds up into a step
        // lost or gained.
        Assert.Equal(501, phases.FixedSteps);
        Step(seconds: 60);
        // A frame of 60 seconds brings just 5 fixed steps, and the rest of its time is dropped.
        Assert.Equal(506, phases.FixedSteps);
    }

    /// <summary>
    /// A step covers about 1/60 of a second of game time: 1/30 at scale 2 is 1/15, hence 4 steps.
    /// 1/59.9 is slightly more than 1/60 and still makes one, and a frame without game time has one
    /// step of zero.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 1)]
    [InlineData(1 / 144f, 1, 1)]
    [InlineData(1 / 59.9f, 1, 1)]
    [InlineData(1 / 60f, 1.5f, 2)]
    [InlineData(1 / 30f, 2, 4)]
    [InlineData(1 / 20f, 1, 3)]
    [InlineData(1 / 20f, 0, 1)]
    public void A_frame_with_much_game_time_runs_in_equal_steps_and_what_the_player_did_counts_once(float seconds, float scale, int steps)
    {
        var player = Objects.New("Player").Add<Player>();
        Clock.Scale = scale;
        Hands.Hold(Key.Space);
        Hands.State.Wheel = 1;
        Hands.State.Text = "a";
        Hands.State.Pointer = new(5, 0);

        Step(seconds: seconds);

        Assert.Equal(Enumerable.Repeat(seconds * scale / steps, steps), player.Steps, (a, b) => MathF.Abs(a - b) < 1e-6f);
        // A held key is seen in every step, but the press, the wheel, the text and the pointer's
        // way count in one, or a slow frame would multiply them.
        Assert.Equal((1, steps, 1, "a", 5), (player.Presses, player.HeldFor, player.Notches, player.Typed, player.Way));
        Assert.Equal(seconds * scale, Clock.Now, 1e-6f);
        Assert.Equal(seconds, Clock.RealNow, 1e-6f);
    }

    [Fact]
    public void A_pace_that_changes_within_a_frame_counts_for_the_rest_of_it()
    {
        var player = Objects.New("Player").Add<Player>();

        foreach (float pace in (float[])[2, 2, 0]) player.Paces.Enqueue(pace);
        Step(seconds: 0.05f);

        // The first step uses 1/60 of the 3/60 real seconds. At pace 2 the next two use 1/120
        // each, which leaves 1/60; at pace 0 that becomes a single step of zero.
        Assert.Equal([1 / 60f, 1 / 60f, 1 / 60f, 0], player.Steps, (a, b) => MathF.Abs(a - b) < 1e-6f);
        Assert.Equal(0.05f, Clock.RealNow, 1e-6f);
    }

    [Fact]
    public void Routines_and_tasks_leave_the_end_of_the_frame_in_the_order_they_came()
    {
        var owner = Objects.New("Owner").Add<Plain>();
        Note(Tasks.EndOfFrame(), "1").Forget();
        owner.Run(NoteAfter(Wait.EndOfFrame, "2"));
        Note(Tasks.EndOfFrame(), "3").Forget();

        Step();

        diary.Shows("1 2 3");
    }

    [Fact]
    public void A_wait_begun_while_input_is_handled_ends_in_the_next_frame()
    {
        Task? wait = null;
        // The first reading of the input begins the wait, and ??= keeps later readings from
        // replacing it.
        Restart(options => options with { Input = new OnRead(() => wait ??= Tasks.NextFrame()) });

        Step();
        Assert.False(wait!.IsCompleted);
        Step();
        Assert.True(wait.IsCompleted);
    }

    async Task Note(Task wait, string what)
    {
        await wait;
        diary.Note(what);
    }

    IEnumerator NoteAfter(Wait? wait, string what)
    {
        yield return wait;
        diary.Note(what);
    }

    sealed class Plain : Script;

    sealed class Phases(Diary diary) : Script
    {
        public int FixedSteps { get; private set; }

        /// <summary>
        /// Puts these calls before those of the witnesses, although the object is made after them.
        /// </summary>
        protected override int Order => -1;

        protected override void OnFrame(float dt) => diary.Note("early");
        protected override void OnLateFrame(float dt) => diary.Note("late");

        protected override void OnFixedStep(float dt)
        {
            FixedSteps++;
            diary.Note("fixed");
        }
    }

    /// <summary>Notes what it hears of the player in each step, and sets the pace of time after it.</summary>
    sealed class Player : Script
    {
        public Queue<float> Paces { get; } = [];
        public List<float> Steps { get; } = [];
        public int Presses { get; private set; }
        public int HeldFor { get; private set; }
        public float Notches { get; private set; }
        public float Way { get; private set; }
        public string Typed { get; private set; } = "";

        protected override void OnFrame(float dt)
        {
            Steps.Add(dt);
            if (Input.WasPressed(Key.Space)) Presses++;
            if (Input.IsDown(Key.Space)) HeldFor++;
            Notches += Input.Wheel;
            Way += Input.PointerStep.X;
            Typed += Input.Text;
            // The pace changes after the step has been noted, so it applies from the next step on.
            // With the queue empty the scale stays as it is.
            if (Paces.TryDequeue(out float pace)) Clock.Scale = pace;
        }
    }

    sealed class OnRead(Action act) : IInputSource
    {
        public InputSnapshot Read()
        {
            act();
            return default;
        }
    }
}
