/*
 * Plays small animation graphs on a figure with a single bone and checks its pose, its state and
 * the events it hears. Walker builds the figure: an Animator on the root, a child called Arm, and
 * a Feet script that collects the numbers of Step events. Tests set parameters or triggers, let
 * time pass with Play or Step, and then compare. Most share Graph, whose clips are chosen so that
 * each moves the arm in a way of its own and can be told from the others.
 */
namespace Engine.Tests;

public class AnimatorTests : EngineTest
{
    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 1);

    static readonly AnimationClip Walk = AnimationClip.Loop("Walk", 1).Move("Arm", Beat.Roll, x: 1).PacedBy("Pace")
        .Event(0, "Step", 0).Event(0.5f, "Step", 1);

    /// <summary>
    /// Event times are fractions of the clip, so 1 means the end, after half a second.
    /// </summary>
    static readonly AnimationClip Bite = AnimationClip.Once("Bite", 0.5f).Turn("Arm", Beat.Hold, y: 90).Event(1, "Step", 9);
    static readonly AnimationClip Fall = AnimationClip.Once("Fall", 0.5f).Grow("Arm", Ease.InQuad, -1);
    static readonly AnimationClip Recoil = AnimationClip.Once("Recoil", 0.5f).Move("Arm", _ => new(0, 0, -1));

    /// <summary>
    /// The order of the rules counts: Fall comes after Bite and so wins over it. Recoil has a layer
    /// to itself and plays on top of whatever the first layer does.
    /// </summary>
    static readonly AnimationGraph Graph = new AnimationGraph(Idle)
        .While("Walking", Walk).On("Bite", Bite).While(When.Is("Lives", -1), Fall)
        .Layer().On("Shoot", Recoil);

    readonly Animator animator = Walker(Graph).Require<Animator>();

    Transform Arm => animator.Object.Children[0].Transform;
    List<int> Steps => animator.Object.Require<Feet>().Steps;

    /// <summary>
    /// The arm is built at height 2, so an offset added to the built pose can be told from one that
    /// replaces it. The handler finds Feet through the root passed to it, on which the test of
    /// copies relies.
    /// </summary>
    static SceneObject Walker(AnimationGraph graph) => Objects.Build(() =>
        Objects.New("Walker").Holding(Objects.New("Arm").At(0, 2)).With(new Animator { Graph = graph }).With(new Feet())
            .Wire(root => root.Require<Animator>().On("Step", root.Require<Feet>().OnStep)));

    static void AssertNear(Vector3 expected, Vector3 actual) => Assert.True(Vector3.Distance(expected, actual) < 1e-3f, $"{actual}");

    [Fact]
    public void Layers_add_their_movements_to_the_pose_that_was_built()
    {
        animator.SetBool("Walking", true);
        animator.SetTrigger(StableHash.Of("Shoot"));
        // A parameter that the graph does not know must do no harm.
        animator.SetFloat("Unknown", 3);
        Play(0.25f);
        // Walking gives x 0.25 after a quarter of its one-second loop, the build gives y 2 and
        // Recoil gives z -1. Half a second later Recoil is over and z is back at 0.
        AssertNear(new(0.25f, 2, -1), Arm.LocalPosition);
        Play(0.5f);
        AssertNear(new(0.75f, 2, 0), Arm.LocalPosition);
    }

    [Fact]
    public void Rebinding_brings_back_the_rest_pose_and_the_first_parameters()
    {
        animator.SetBool("Walking", true);
        Play(0.4f);
        Assert.Equal("Walk", animator.State);

        animator.Rebind();
        // Checked before any further step, as the pose must return at once and not with the next
        // frame.
        AssertNear(new(0, 2, 0), Arm.LocalPosition);
        Step();

        Assert.Equal(("Idle", 1f), (animator.State, animator.GetFloat("Pace")));
    }

    [Fact]
    public void A_change_of_state_is_blended()
    {
        animator.SetBool("Walking", true);
        Play(0.75f);
        animator.SetBool("Walking", false);
        Step(3);
        // The walk left the arm at 0.75 and rest is 0, so a value between them after three steps
        // proves a gradual change.
        Assert.InRange(Arm.LocalPosition.X, 0.3f, 0.7f);
        Play(0.25f);
        AssertNear(new(0, 2, 0), Arm.LocalPosition);
    }

    [Fact]
    public void A_trigger_plays_once_and_gives_way_only_to_a_later_rule()
    {
        animator.SetBool("Walking", true);
        animator.SetTrigger("Bite");
        Play(0.25f);
        Assert.Equal(90, Arm.LocalEuler.Y, 0.01f);
        Play(0.5f);
        Assert.Equal("Walk", animator.State);
        // 9 comes from the end of Bite, then 0 from the walk that begins anew. A quarter of a
        // second into it, the event at its middle is not yet due.
        Assert.Equal([9, 0], Steps);

        animator.SetInt("Lives", -1);
        animator.SetTrigger("Bite");
        Play(1);
        // Fall adds -1 to a scale of 1, so the arm ends at 0.
        Assert.Equal(("Fall", Vector3.Zero), (animator.State, Arm.LocalScale));
    }

    [Fact]
    public void What_vanishes_is_never_seen_smaller_in_slow_motion()
    {
        // The size jumps from 1 to 0 halfway. At a twentieth of the speed, any smoothing of that
        // jump would show up as sizes in between.
        var burst = AnimationClip.Once("Burst", 0.5f).Grow("Arm", new Beat(t => t < 0.5f ? 0 : -1), 1);
        var arm = Walker(new AnimationGraph(burst)).Children[0].Transform;
        Clock.Scale = 0.05f;
        List<float> sizes = [];
        PlayUntil(() =>
        {
            sizes.Add(arm.LocalScale.X);
            return arm.LocalScale.X == 0;
        });
        Assert.Equal([1, 0], sizes.Distinct());
    }

    [Fact]
    public void No_event_is_lost_in_a_step_longer_than_the_loop()
    {
        animator.SetBool("Walking", true);
        animator.SetFloat("Pace", 3);
        animator.Speed = 45;
        Step();
        // Pace 3 times speed 45 plays 135 loops a second, which is 2.25 loops in a sixtieth. The
        // events at 0, 0.5, 1, 1.5 and 2 must all be heard, in order.
        Assert.Equal([0, 1, 0, 1, 0], Steps);
    }

    [Theory]
    [InlineData(false, 1, false, 0)]
    [InlineData(true, 0, false, 0)]
    [InlineData(true, 0, true, 0.75f)]
    public void Disabling_it_or_stopping_its_clock_holds_motion_and_events(bool enabled, float scale, bool unscaled, float x)
    {
        (animator.Enabled, Clock.Scale, animator.Unscaled) = (enabled, scale, unscaled);
        // Set after the clock and the switch, so that no movement can begin before the hold
        // applies. Only the unscaled animator moves while the clock stands still.
        animator.SetBool("Walking", true);
        Play(0.75f);
        Assert.Equal(x, Arm.LocalPosition.X, 1e-3f);
        Assert.Equal(x > 0, Steps.Count > 0);
    }

    [Fact]
    public void A_copy_made_in_mid_stride_has_its_own_bones_and_handlers_and_the_true_rest_pose()
    {
        animator.SetBool("Walking", true);
        Play(0.25f);
        var copy = Objects.Copy(animator.Object);
        copy.Require<Animator>().SetTrigger("Bite");
        Play(1);
        // A rest pose taken from the copied stride would leave x at 0.25.
        AssertNear(new(0, 2, 0), copy.Children[0].Transform.LocalPosition);
        Assert.Equal([9], copy.Require<Feet>().Steps);
        // The original walks on to 1.25 loops and hears only its own steps, without the copy's 9.
        Assert.Equal([0, 1, 0], Steps);
    }

    [Fact]
    public void An_object_from_the_pool_begins_at_rest_even_if_it_left_while_culled()
    {
        animator.SetTrigger("Bite");
        Play(0.25f);
        animator.SetTrigger("Shoot");
        // Disabled in the middle of Bite with Shoot still pending, the animator cannot finish
        // either. Both the turned arm and the waiting trigger must be gone after the object
        // returns.
        animator.Enabled = false;
        animator.Object.Active = false;
        animator.Object.Active = true;
        animator.Enabled = true;
        Step(5);
        Assert.Equal(("Idle", Quaternion.Identity, new(0, 2, 0)), (animator.State, Arm.LocalRotation, Arm.LocalPosition));
    }

    [Fact]
    public void A_trigger_waits_for_the_transition_that_uses_it()
    {
        var graph = new AnimationGraph(Idle).Transition(Bite, Fall).Transition(Fall, Idle, When.Triggered("Rise"));
        var boss = Walker(graph).Require<Animator>();
        boss.Play("Bite");
        // Set while Bite plays, where no rule uses it. It must stay set until Fall is reached, and
        // be used up by the step that leaves Fall.
        boss.SetTrigger("Rise");
        PlayUntil(() => boss.State == "Fall");
        Step();
        Assert.Equal(("Idle", 0), (boss.State, boss.GetFloat("Rise")));
    }

    [Fact]
    public void What_no_clip_moves_is_left_to_other_code()
    {
        var arm = Walker(new AnimationGraph(Walk)).Children[0].Transform;
        // Walk moves the arm but does not turn it, so a turn set from outside must last.
        arm.LocalEuler = new(0, 40, 0);
        Play(0.25f);
        Assert.Equal(40, arm.LocalEuler.Y, 0.01f);
    }

    [Fact]
    public void A_missing_bone_is_named_in_the_log()
    {
        // The figure has only an Arm, so this clip looks for a bone that is not there.
        Walker(new AnimationGraph(AnimationClip.Loop("Wag", 1).Turn("Tail", Beat.Sway, y: 20)));
        Step();
        ExpectError("\"Tail\"");
    }

    sealed class Feet : Script
    {
        public List<int> Steps { get; } = [];

        public void OnStep(int foot) => Steps.Add(foot);
    }
}
