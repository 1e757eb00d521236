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
        older.Active = false;
        Step(seconds: 0);
        older.Active = true;
        Note(Tasks.EndOfFrame(), "end").Forget();
        Note(Tasks.NextFrame(), "task").Forget();
        phases.Run(NoteAfter(null, "routine"));
        diary.Clear();

        Step(seconds: 0.05f);

        diary.Shows("fixed fixed early a.frame b.frame routine task late end");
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

        diary.Shows("early real late");
        Assert.Equal((false, true, 0f), (scaled.IsCompleted, real.IsCompleted, Clock.Now));
    }

    [Fact]
    public void Fixed_steps_keep_pace_with_scaled_time_and_a_hitch_is_not_made_up_for()
    {
        var phases = Objects.New("Phases").Add(new Phases(diary));

        Step(frames: 501, seconds: Clock.FixedStep);
        Assert.Equal(501, phases.FixedSteps);
        Step(seconds: 60);
        Assert.Equal(517, phases.FixedSteps);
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

        protected override int Order => -1;

        protected override void OnFrame(float dt) => diary.Note("early");
        protected override void OnLateFrame(float dt) => diary.Note("late");

        protected override void OnFixedStep(float dt)
        {
            FixedSteps++;
            diary.Note("fixed");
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
