/*
 * Checks how a WeaponHandler takes up, aims, fires and swaps its character's weapon. The tests
 * build a shooter and take one step, before which CurrentWeapon is null; then they press through
 * the handler, the weapon or an InputManager and let time run. A shot costs a target 10 and a blow
 * 7, so the loss tells the number of hits.
 */
using static ActionKit.Tests.ShootingRange;

namespace ActionKit.Tests;

public class WeaponHandlerTests : EngineTest
{
    [Fact]
    public void The_first_weapon_comes_after_all_have_woken_and_stays_through_death()
    {
        var handler = Shooter(() => Gun(new()), kind: CharacterKind.Player);
        int changes = 0;
        // Added before the first step, so the count of 1 below is the first weapon's arrival, and
        // death and revival add none.
        handler.WeaponChanged.Add(() => changes++);
        Assert.Null(handler.CurrentWeapon);

        Step();
        handler.Character.Health!.Kill();
        handler.Character.Health.Revive();
        Step();
        Assert.Equal(1, changes);
        Assert.Same(handler.Character, handler.CurrentWeapon!.Owner);
    }

    [Fact]
    public void A_new_initial_weapon_replaces_the_held_one_only_if_it_is_active()
    {
        var handler = Shooter(() => Gun(new()));
        handler.Transform.Position = new(7, 0, 7);
        Step();
        var first = handler.CurrentWeapon!;

        handler.InitialWeapon = Objects.Copy(handler.InitialWeapon!.Object).Require<Weapon>();
        // Switched off before the next step, in which the handler would otherwise take the copy
        // up.
        handler.InitialWeapon.Object.Active = false;
        Step();
        Assert.Same(first, handler.CurrentWeapon);

        var second = handler.InitialWeapon = Objects.Copy(first.Object).Require<Weapon>();
        Step();
        Assert.Same(second, handler.CurrentWeapon);
        Assert.Equal(handler.Transform.Position, second.Transform.Position);
        Assert.True(first.IsDestroyed);

        handler.ChangeWeapon(handler.InitialTemplate);
        Step();
        // A weapon that was handed in is only put away, while the first, built from the template,
        // was destroyed.
        Assert.False(second.Object.Active || second.IsDestroyed);
    }

    [Fact]
    public void The_shoot_button_fires_a_players_weapon_except_while_it_is_frozen()
    {
        var input = Objects.New("Input").Add<InputManager>();
        var handler = Shooter(() => Gun(new() { TimeBetweenUses = 0.3f, BurstMode = true }), kind: CharacterKind.Player);
        int shots = 0;
        Step();
        handler.CurrentWeapon!.Shot.Add(_ => shots++);

        input.PressShoot();
        Step(2);
        handler.Character.Freeze();
        Play(2);
        Assert.Equal(1, shots);

        handler.Character.Unfreeze();
        Play(0.55f);
        input.ReleaseShoot();
        Play(2);
        // One shot before the freeze, then two whole bursts of 3: the button still held counts
        // again, but the interrupted burst is not finished. A third burst would start after 0.6 s,
        // later than the release at 0.55.
        Assert.Equal(7, shots);
    }

    /// <summary>
    /// The places are between the muzzles and the shooter, close beside it, behind it and far off.
    /// The target is only 0.24 high and the muzzles are at 1.2, so each shot has to be aimed from
    /// its own muzzle.
    /// </summary>
    [Theory]
    [InlineData(0, 0.7f)]
    [InlineData(0.6f, 0.3f)]
    [InlineData(0, -1.5f)]
    [InlineData(-9, 3)]
    public void Both_high_muzzles_hit_a_tiny_target_wherever_it_stands(float x, float z)
    {
        var target = Target(x, z, radius: 0.12f);
        var handler = Shooter(TwoCannons, new CharacterAutoAim());
        Step();
        handler.CurrentWeapon!.Tap();
        Play(1.5f, 1f / 30);
        Assert.Equal(20, target.Lost());
    }

    /// <summary>
    /// The muzzles are 0.94 aside, more than the radii of target and shot together, 0.6, so
    /// parallel shots would miss. At 0.9 the target's centre is even nearer than the muzzles.
    /// </summary>
    [Theory]
    [InlineData(0.9f)]
    [InlineData(16)]
    public void Without_a_target_both_muzzles_hit_what_stands_straight_ahead(float distance)
    {
        var target = Target(0, distance);
        var handler = Shooter(TwoCannons);
        List<int> sides = [];
        Step();
        ((ProjectileWeapon)handler.CurrentWeapon!).ProjectileSpawned.Add(shot => sides.Add(Math.Sign(shot.Transform.Position.X)));
        handler.CurrentWeapon.Tap();
        Play(1.5f);
        Assert.Equal([-1, 1], sides);
        Assert.Equal(20, target.Lost());
    }

    [Fact]
    public void Each_blow_of_a_melee_weapon_hits_once_what_is_in_the_aimed_direction()
    {
        var (aimedAt, ahead) = (Target(-1.5f, 0), Target(0, 1.5f));
        var handler = Shooter(() => Objects.New("Claw").With(
            new MeleeWeapon { TargetLayers = LayerSet.Of(TargetLayer), TimeBetweenUses = 0.1f, ActiveTime = 0.3f, Damage = 7 }));
        Step();
        handler.AimAt(aimedAt.Transform);
        handler.InputStart();
        Play(0.25f);
        handler.InputStop();
        Play(1);
        // Blows at 0, 0.1 and 0.2 s make 3 times 7. They overlap, being active for 0.3 s, yet none
        // hits the same target twice.
        Assert.Equal((21, 0), (aimedAt.Lost(), ahead.Lost()));

        var latecomer = Target(-1, 0);
        Play(1);
        Assert.Equal(0, latecomer.Lost());
    }

    [Fact]
    public void A_shot_flashes_at_its_muzzle_kicks_that_cannon_and_sparks_on_its_target()
    {
        List<Vector3> places = [];
        // Shot and impact write to one list, so its order is also the order of events.
        SceneObject Noting(SceneObject noted) => noted.With(new FeedbackPlayer(new InvokeFeedback(play => places.Add(play.Position))));

        Target(0, 8);
        var handler = Shooter(() => Noting(Gun(new() { Muzzles = [new("MuzzleR", "ShootR")] })));
        var animator = handler.Character.Animator = handler.Object.Add(new Animator
        {
            Graph = new AnimationGraph().Layer().On("ShootR", AnimationClip.Once("Kick", 1)),
        });
        handler.Character.AnimatorParameters = [StableHash.Of("ShootR")];
        Step();
        var gun = (ProjectileWeapon)handler.CurrentWeapon!;
        gun.ShotFeedback = gun.Require<FeedbackPlayer>();
        gun.ProjectileSpawned.Add(shot => shot.ImpactFeedback = Noting(shot.Object).Require<FeedbackPlayer>());

        animator.Enabled = false;
        gun.Tap();
        Play(1);
        // The shot sets the parameter even while the animator is switched off.
        Assert.Equal(1, animator.GetFloat("ShootR"));
        Assert.Equal(2, places.Count);
        Assert.Equal(new(0.94f, 1.2f, 1), places[0]);
        // The front of the target, 8 less 0.5, and not the shot's centre, which is about 0.1 short
        // of it.
        Assert.Equal(7.5f, places[1].Z, 0.05f);
    }

    /// <summary>
    /// A burst takes the muzzles in turn, so one tap fires both.
    /// </summary>
    static SceneObject TwoCannons() => Gun(new() { BurstMode = true, BurstLength = 2, Muzzles = [new("MuzzleL"), new("MuzzleR")] });
}
