/*
 * Tests what is saved or kept going when an enemy is out of sight, and how baked bone animations
 * advance. The culling test moves one enemy out of the camera's view and back. The animation tests
 * build clips with Clip and a player with Player, then read the frame shown from the x of the leg
 * bone, which must exist before the player is added.
 */
using ActionKit;

namespace Game.Tests;

public class CullingTests : SpotTest
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_leaves_the_view_is_switched_off_until_it_returns(bool cullRenderer)
    {
        Objects.New("Camera").At(0, 0, -10).Add<Camera>();
        var manager = Objects.New("Culling").Add<TargetCullingManager>();
        ServiceLocator.Register(manager);
        Finish(manager.InitializeAsync());
        var (body, shadow, animator) = (Objects.New("Body").With(new MeshView()), Objects.New("Shadow"), new Animator());
        var enemy = Objects.New("Enemy").Holding(body, shadow).With(animator)
            .With(new CullingTarget { MeshRenderer = body.Require<MeshView>(), CullRenderer = cullRenderer, ObjectsToCull = [shadow] });

        // The camera is 10 away, so 50 to the side is far outside its view and 1 is well within
        // it.
        enemy.At(50, 0);
        Step();
        // The animator and the shadow go off either way. The body goes only when CullRenderer asks
        // for it.
        Assert.Equal((false, !cullRenderer, false), (animator.Enabled, body.Active, shadow.Active));
        enemy.At(1, 0);
        Step();
        Assert.Equal((true, true, true), (animator.Enabled, body.Active, shadow.Active));
    }

    /// <summary>
    /// 0 + 0.2 and 0.05 + 0.15 both make a loop of 0.2 s, or 12 steps at 60 a second. The 123 steps
    /// hold ten such loops with 3 to spare, twenty at double speed and none at speed 0.
    /// </summary>
    [Theory]
    [InlineData(new[] { 0, 0.1f, 0.2f }, 1, 10)]
    [InlineData(new[] { 0.05f, 0.1f, 0.15f }, 1, 10)]
    [InlineData(new[] { 0, 0.1f, 0.2f }, 2, 20)]
    [InlineData(new[] { 0, 0.1f, 0.2f }, 0, 0)]
    public void A_baked_loop_lasts_as_long_as_its_first_and_last_time_together(float[] times, float speed, int rounds)
    {
        var walk = Clip("Walk", loops: true, times);
        walk.Speed = speed;
        var bone = Player(Objects.New("Enemy"), walk).Object.Children[0].Transform;

        int seen = 0;
        for (int i = 0; i < 123; i++)
        {
            float before = bone.LocalPosition.X;
            Step();
            // Only the arrival at the third frame counts, as the bone rests there for several
            // steps.
            if (bone.LocalPosition.X == 3 && before != 3) seen++;
        }
        Assert.Equal(rounds, seen);
    }

    [Fact]
    public void A_condition_switches_the_animation_which_runs_on_unseen_and_holds_its_last_pose()
    {
        var enemy = Enemy(0).Character!;
        var player = Player(enemy.Object, Clip("Walk", loops: true, 0), Clip("Freeze", loops: false, 0, 0.1f, 0.5f));
        var bone = enemy.Object.Find("Leg")!.Transform;
        enemy.Object.Add(new CharacterStateAnimationApplier
        {
            Character = enemy, Player = player, TriggerState = CharacterCondition.Frozen, TargetAnimation = "Freeze",
        });

        enemy.Freeze();
        player.IsVisible = false;
        Play(0.4f);
        // The clip has been running for 0.4 s, but the bone is not moved while the player is
        // unseen.
        Assert.Equal(0, bone.LocalPosition.X);

        player.IsVisible = true;
        // Asking for the clip already running must not restart it, and an unknown name must change
        // nothing. 0.4 + 0.2 s is past the last frame at 0.5 s, whereas a restarted clip would
        // show the second.
        player.ChangeCurrentAnimation("Freeze");
        player.ChangeCurrentAnimation("Unknown");
        Play(0.2f);
        Assert.Equal(3, bone.LocalPosition.X);
        Play(1);
        // Freeze does not loop, so its last pose stays long after its end.
        Assert.Equal(3, bone.LocalPosition.X);
    }

    /// <summary>The leg's x is the number of the frame, from 1.</summary>
    static AnimatedBones.Animation Clip(string name, bool loops, params float[] times) => new()
    {
        Name = name, IsLoop = loops,
        Frames = [.. times.Select((time, i) => new AnimatedBones.Frame(time, [new("Leg", new(i + 1, 0, 0), Quaternion.Identity)]))],
    };

    static AnimationPlayer Player(SceneObject owner, params AnimatedBones.Animation[] clips) =>
        owner.Holding(Objects.New("Leg")).Add(new AnimationPlayer { Animations = new() { Animations = [.. clips] } });
}
