/*
 * Moves an enemy through its abilities and checks how motor, model, condition and animator answer.
 * The constructor spawns the walker; a test then sets a direction, a blow or an effect, plays some
 * time and compares position, speed and state. Where the outcome must not depend on the frame
 * rate, 30 and 144 are both tried. The last two tests build characters of their own.
 */
namespace ActionKit.Tests;

public class CharacterTests : EngineTest
{
    readonly Character walker;

    public CharacterTests() => walker = Cast.Spawn(() => Cast.Enemy());

    MovementAbility Movement => walker.Ability<MovementAbility>()!;
    CharacterMotor Motor => walker.Controller!;
    Vector3 Position => walker.Transform.Position;

    [Theory]
    [InlineData(30)]
    [InlineData(144)]
    public void It_answers_within_a_tenth_of_a_second_and_stops_dead_within_half_a_step(int rate)
    {
        // Longer than 1 and pointing upwards: the height must drop out, and the character stays on
        // the ground.
        Movement.Direction = new(3, 5, 0);
        Play(0.1f, 1f / rate);
        Assert.InRange(Motor.CurrentMovement.X, 3.3f, 4.5f);
        Play(0.9f, 1f / rate);
        Assert.Equal((MovementState.Walking, 0), (walker.MovementState.Current, Position.Y));

        float letGoAt = Position.X;
        Movement.Direction = Vector3.Zero;
        Play(0.3f, 1f / rate);
        Assert.InRange(Position.X - letGoAt, 0.1f, 0.4f);
        Assert.Equal((MovementState.Idle, Vector3.Zero), (walker.MovementState.Current, Motor.CurrentMovement));
    }

    [Theory]
    [InlineData(30)]
    [InlineData(144)]
    public void A_volley_throws_it_as_far_as_one_blow_at_any_frame_rate(int rate)
    {
        // Five blows in the same frame count as one and carry it 2 along z; the upward slant must
        // not lift it.
        for (int i = 0; i < 5; i++) Motor.Impact(new(0, 3, 40), force: 18);

        Play(1, 1f / rate);

        Assert.True(Vector3.Distance(new(0, 0, 2), Position) < 0.02f, $"{Position}");
    }

    [Fact]
    public void The_model_turns_to_the_forced_direction_before_the_aim_before_the_way_and_the_root_never()
    {
        var orientation = walker.Ability<OrientationAbility>()!;
        void AssertTurnsTo(float yaw)
        {
            Play(0.6f);
            Assert.Equal(yaw, walker.Model!.Transform.Forward.Yaw, 0.5f);
            Assert.Equal(Quaternion.Identity, walker.Transform.Rotation);
        }

        Movement.Direction = Vector3.Right;
        AssertTurnsTo(90);
        orientation.AimDirection = -Vector3.Right;
        AssertTurnsTo(-90);
        (orientation.ForcedRotation, orientation.ForcedDirection) = (true, new(1, 0, 1));
        AssertTurnsTo(45);
        walker.Freeze();
        // Face still works on a frozen character, and the model does not turn back to the forced
        // 45 degrees afterwards.
        orientation.Face(10);
        AssertTurnsTo(10);
    }

    [Fact]
    public void The_end_of_an_effect_frees_only_those_it_still_holds()
    {
        var stun = walker.GetOrAdd<StunAbility>();
        stun.Stun(1);
        // The shorter stun must not cut the first one short, nor may Unfreeze end a stun: it holds
        // after 0.9 seconds and is over after 1.1.
        stun.Stun(0.1f);
        walker.Unfreeze();
        Movement.Direction = Vector3.Right;
        Play(0.9f);
        Assert.Equal((CharacterCondition.Stunned, Vector3.Zero), (walker.Condition.Current, Position));
        Play(0.2f);
        Assert.True(walker.CanMove);

        stun.Stun(0.1f);
        // The freeze takes over, so the stun that runs out after 0.1 seconds must not free the
        // character.
        walker.Freeze();
        Play(0.2f);
        Assert.Equal(CharacterCondition.Frozen, walker.Condition.Current);

        walker.Health!.Kill();
        walker.Freeze();
        walker.Unfreeze();
        stun.Stun(1);
        Assert.True(walker.IsDead);
    }

    [Fact]
    public void A_slowdown_leaves_the_speed_values_alone_and_a_revival_undoes_all()
    {
        Movement.WalkSpeed = 4;
        Movement.MoveSpeed *= 2;
        Movement.Direction = Vector3.Right;
        walker.GetOrAdd<SlowdownAbility>().Slow(seconds: 9, factor: 0.1f);
        // Replaces the earlier slowdown, factor and duration alike: 8 * 0.5 = 4 for one second,
        // then the full 8, although the first had 9 seconds to run.
        walker.GetOrAdd<SlowdownAbility>().Slow(seconds: 1, factor: 0.5f);
        Play(0.9f);
        Assert.Equal(4, Motor.CurrentMovement.X, 0.01f);
        Play(1);
        Assert.Equal(8, Motor.CurrentMovement.X, 0.01f);

        walker.GetOrAdd<SlowdownAbility>().Slow(seconds: 9, factor: 0.5f);
        walker.GetOrAdd<StunAbility>().Stun(9);
        // Copied while slowed and stunned: the copy keeps the doubled speed of 8 but starts with
        // factor 1. The revival also takes the walker itself back to its walk speed of 4.
        var copy = Objects.Copy(walker.Object).Require<MovementAbility>();
        walker.Health!.Revive();

        Assert.Equal((4, 1, true), (Movement.MoveSpeed, Movement.SpeedFactor, walker.CanMove));
        Assert.Equal((4, 8, 1), (copy.WalkSpeed, copy.MoveSpeed, copy.SpeedFactor));
    }

    [Fact]
    public void A_robot_falls_to_the_ground_and_is_stopped_by_a_wall()
    {
        Objects.Build(Cast.Ground);
        Objects.Build(() => Cast.Wall(12, 0, 1, 40));
        var robot = Objects.Build(() => Cast.Robot(), position: new(10, 2, 0)).Require<Character>();
        Play(1);
        Assert.Equal(0, robot.Transform.Position.Y, 0.05f);

        robot.Ability<MovementAbility>()!.Direction = Vector3.Right;
        Play(0.1f);
        Assert.True(robot.Controller!.CurrentMovement.X > 0);
        Play(1);
        // The direction still points at the wall; the motor reports the movement that took place,
        // not the one wanted.
        Assert.Equal(Vector3.Zero, robot.Controller.CurrentMovement);
    }

    [Fact]
    public void Only_parameters_of_the_set_reach_the_animator_also_when_the_set_comes_late()
    {
        var graph = new AnimationGraph(AnimationClip.Loop("Idle", 1)).While("Walking", AnimationClip.Loop("Walk", 1).PacedBy("Speed", 5));
        var animator = new Animator { Graph = graph };
        var actor = Cast.Spawn(() =>
        {
            var built = Cast.Enemy().With(animator);
            built.Require<Character>().ExternalAnimatorSet = true;
            return built;
        }, z: 9);
        actor.Ability<MovementAbility>()!.Direction = Vector3.Right / 2;
        // With Speed as the sole parameter the Walking flag is withheld, so the graph stays in
        // Idle while the character walks.
        actor.AnimatorParameters = [AnimatorKeys.Speed];
        Play(1);
        Assert.Equal("Idle", animator.State);
        Assert.Equal(2.5f, animator.GetFloat("Speed"), 0.1f);

        // The character has been walking all along, so the flag must reach the animator without a
        // new change of state.
        actor.AnimatorParameters = [AnimatorKeys.Walking];
        Step(2);
        Assert.Equal("Walk", animator.State);
    }
}
