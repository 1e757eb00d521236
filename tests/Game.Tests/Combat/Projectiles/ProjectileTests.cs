/*
 * Checks how projectiles fly, turn, hurt, hold victims, bounce and expire, and how landing markers
 * go with them. Most tests mount a gun whose builder makes the bullet under test, fit a module if
 * one is needed, fire, and run the clock. Results are read from Flying, the shots in the air, or
 * from Lost, the damage that a dummy has taken. A bullet's hit costs 10 here and its life is about
 * 2 s, which many of the expected numbers rest on.
 */
using ActionKit;

namespace Game.Tests;

public class ProjectileTests : ShootingRange
{
    [Fact]
    public void A_boomerang_turns_after_its_time_and_expires_after_twice_that()
    {
        var gun = Gun(() => Bullet(new Projectile { Speed = 10 }));
        // The turning time grows with the distance: 0.8 gives 1 s and 1.6 gives 2 s. The second
        // pass fits the same gun again, so the new distance must replace the old one.
        foreach (var (distance, seconds) in new[] { (0.8f, 1), (1.6f, 2) })
        {
            Fire(Fit(gun, new ReverseDirectionProjectileModule { DistanceToReverse = distance }));
            var (boomerang, thrown) = (Flying[0], Clock.Now);
            PlayUntil(() => boomerang.Direction.Z < 0);
            Assert.Equal(seconds, Clock.Now - thrown, 0.04f);
            PlayUntil(() => !boomerang.IsRunning);
            // The way back takes as long as the way out, so the shot ends at 2 s and then at 4 s.
            Assert.Equal(2 * seconds, Clock.Now - thrown, 0.04f);
        }
    }

    [Fact]
    public void A_model_beyond_the_last_is_the_last()
    {
        var gun = Gun(() =>
        {
            SceneObject[] models = [Objects.New("A"), Objects.New("B"), Objects.New("C")];
            return Bullet().Holding(models).With(new MultipleModelStatesProjectile { ModelStates = models });
        });
        // With three models, index 7 is held to the last, index 2, so only C is shown.
        Fire(Fit(gun, new ProjectileMultipleModelStatsModule { StateIndex = 7 }));
        Assert.Equal([false, false, true], Flying[0].Object.Children.Select(model => model.Active));
    }

    /// <summary>
    /// The frame rates differ so that the number of hits is shown to depend on time and not on
    /// frames.
    /// </summary>
    [Theory, InlineData(20), InlineData(60), InlineData(144)]
    public void A_flickering_projectile_hurts_at_once_and_then_at_its_weapons_beat(float framesInASecond)
    {
        var gun = Gun(() => Bullet(new Projectile { Speed = 0 }).As(out Collider area)
            .With(new FlickeringDamageOnTouch { DamageOnTouchColliders = [area], StartWhenEnabled = true }));
        gun.Object.Add(new ProjectileWeaponFlickering());
        Fit(gun, new FlickeringProjectileModule { DamageCooldown = 0.15f });
        (gun.Piercing, gun.PierceCount) = (true, 99);
        // The gun stands on the dummy's spot and the bullet has speed 0, so the two stay in touch
        // throughout.
        gun.Transform.Position = new(0, 1, 5);
        var dummy = Dummy(0, 5);

        Fire(gun);
        Step();
        Assert.Equal(10, Lost(dummy));
        Play(1.4f, 1 / framesInASecond);
        // In 1.4 s the beat of 0.15 s comes round 9 times, as 1.4 / 0.15 is about 9.3. With the
        // first hit that makes 10 × 10 = 100.
        Assert.Equal(100, Lost(dummy));
    }

    [Fact]
    public void A_hook_pulls_its_victim_towards_the_shooter()
    {
        var gun = Gun(() =>
        {
            // The knockback direction is left to a script, and ProjectilePullTarget is given the
            // same TouchDamage to work on.
            var hook = Bullet().As(out TouchDamage tip).With(new ProjectilePullTarget { DamageOnTouch = tip });
            (tip.Knockback, tip.KnockbackDirection) = (KnockbackStyle.AddForce, KnockbackDirection.Script);
            tip.KnockbackForce = new(0, 0, 9);
            return hook;
        });
        gun.Owner = Shooter;
        var dummy = Dummy(0, 5);
        Fire(gun);
        Play(1);
        // The dummy began at 5, so 4.7 or less means that it was pulled, and 1 or more that it was
        // not dragged all the way to the shooter.
        Assert.InRange(dummy.Transform.Position.Z, 1, 4.7f);
    }

    [Fact]
    public void A_whirlwind_holds_one_victim_at_a_time_and_sets_the_last_down_when_it_ends()
    {
        // The stun of 9 s outlasts the test, so a victim can only be let go by the next catch or
        // by the end of the shot.
        var gun = Gun(() => Bullet().As(out TouchDamage tip)
            .With(new StunCharacterInAir { DamageOnTouch = tip, StunOffsetPosition = new(0, 3, 0), SpinSpeed = 100, StunDuration = 9 }));
        (gun.Piercing, gun.PierceCount) = (true, 9);
        var (first, second) = (Dummy(0, 3).Character!, Dummy(0, 8).Character!);

        Fire(gun);
        Play(0.5f);
        Assert.Equal((false, 3), (first.CanMove, first.Transform.Position.Y));
        Play(0.5f);
        // The shot pierces the first victim and goes on to the second, and catching that one sets
        // the first down.
        Assert.Equal((true, 0, false), (first.CanMove, first.Transform.Position.Y, second.CanMove));
        Play(1.5f);
        // At 2.5 s the shot has expired; the last victim is back on the ground, with the turn from
        // the spinning undone.
        Assert.Equal((true, 0, Quaternion.Identity), (second.CanMove, second.Transform.Position.Y, second.Transform.Rotation));
    }

    [Fact]
    public void A_victim_that_goes_from_one_whirlwind_to_another_ends_on_the_ground()
    {
        var gun = Gun(() => Bullet().As(out TouchDamage tip)
            .With(new StunCharacterInAir { DamageOnTouch = tip, StunOffsetPosition = new(0, 0.5f, 0), StunDuration = 1.2f }));
        (gun.Piercing, gun.PierceCount) = (true, 9);
        var victim = Dummy(0, 3);

        Fire(gun);
        Play(0.7f);
        Fire(gun);
        Play(1);
        // Two hits make 20. The height is 0.5 and not 1, so the second lift must not be added to
        // the first.
        Assert.Equal((20, 0.5f, false), (Lost(victim), victim.Transform.Position.Y, victim.Character!.CanMove));
        Play(2);
        // The ground height has to be the one from before the first lift; taken at the second
        // catch, it would leave the victim hanging at 0.5.
        Assert.Equal((0, true), (victim.Transform.Position.Y, victim.Character.CanMove));
    }

    [Fact]
    public void Each_throw_of_a_spread_is_marked_where_it_lands_until_it_has()
    {
        var gun = MarkedGun(() => Bullet(new BallisticProjectile { LaunchForce = 6 }));
        (gun.ProjectilesPerShot, gun.Spread) = (2, new(0, 60, 0));

        Fire(gun);
        // Both lists are taken while the shots fly, because the marks are gone once they land.
        var (throws, marks) = (Flying, Objects.All<ProjectileOnGroundTarget>());
        // Distance is level speed times falling time, √(2h / g). From a height of 1, for example,
        // that is 6 × 0.45, or about 2.7.
        Assert.Equal(6 * MathF.Sqrt(2 * MuzzleHeight / 9.81f), marks[0].Transform.Position.Flat.Length(), 0.001f);
        PlayUntil(() => Objects.All<ProjectileOnGroundTarget>().Count == 0);

        // A mark lies 0.1 above the point where its throw ends, and the two lists run in the same
        // order.
        for (int i = 0; i < 2; i++) Near(throws[i].Transform.Position + Vector3.Up * 0.1f, marks[i].Transform.Position, within: 0.02f);
    }

    [Fact]
    public void No_marker_shows_for_a_straight_shot_or_over_an_abyss_and_none_outstays_an_expired_throw()
    {
        Fire(MarkedGun(Bullet));
        Assert.Empty(Objects.All<ProjectileOnGroundTarget>());

        var mortar = MarkedGun(() => Bullet(new BallisticProjectile { LaunchForce = 50 }));
        // Straight up at 50, the throw would need some 10 s to come down, so it expires in the air
        // long before landing.
        mortar.DefaultDirection = Vector3.Up;
        Fire(mortar);
        Assert.Single(Objects.All<ProjectileOnGroundTarget>());
        Play(2.1f);
        // Without a floor there is nowhere to land. The empty list also shows that the expired
        // throw's marker has gone.
        Floor.Active = false;
        Fire(mortar);
        Assert.Empty(Objects.All<ProjectileOnGroundTarget>());
    }

    /// <summary>
    /// Heights count from a floor at 2. A shot 3.9 above it is raised to 4.5 and loses its downward
    /// part; one at 4.1 keeps its height and direction.
    /// </summary>
    [Theory]
    [InlineData(3.9f, 4.5f, 0)]
    [InlineData(4.1f, 4.1f, -1)]
    public void A_projectile_close_to_the_ground_is_levelled_off(float height, float then, float sinking)
    {
        var redirect = AddManager(new ProjectileRedirectManager { GroundLayer = LayerSet.Of(Cast.GroundLayer), ScanOffset = new(0, 9, 0) });
        (Floor.Transform.Position, Floor.Active) = (new(0, 2, 0), false);
        LevelBus.Raise(new LevelEvent(LevelEventKind.SpawnComplete, Shooter));
        // The floor appears only after the event was raised, so the manager must still find it in
        // the 0.4 s that follow.
        Floor.Active = true;
        Play(0.4f);

        // With speed 0 the shot does not sink by itself, so a change in height can only come from
        // the levelling.
        var shot = Objects.Build(() => Bullet(new Projectile { Speed = 0, Direction = new(0, -1, 2) }).With(new GroundAlignedProjectile()),
            position: new(0, 2 + height, 0)).Require<Projectile>();
        Step();

        Assert.Equal(2 + then, shot.Transform.Position.Y, 0.001f);
        Assert.Equal((new Vector3(0, sinking, 2), 8.5f), (shot.Direction, redirect.GetMinimumOffGroundHeight()));
    }

    [Fact]
    public void A_snake_swings_about_its_way_and_hits_what_it_meets_there()
    {
        var (onCrest, onLine) = (Dummy(-2, 5), Dummy(0, 5));
        // At 5 units out the swing is 2 × sin(5 × π / 10) = 2, its crest. The shot meets the dummy
        // 2 to the side and misses the one on the straight line.
        Fire(Gun(() => Bullet().With(new SnakeProjectileTrajectory { Amplitude = 2, Multiplier = MathF.PI / 10 })));
        Play(1);
        Assert.Equal((10, 0), (Lost(onCrest), Lost(onLine)));
    }

    [Fact]
    public void A_bounce_reflects_square_to_the_axes_and_only_on_the_way_out()
    {
        var shot = Objects.Build(() => Bullet(new Projectile { Direction = Vector3.Right }).With(new ScreenBorderBouncingProjectile()),
            position: new(20, 0, 0)).Require<ScreenBorderBouncingProjectile>();
        // The point at x = 20 lies outside this slanted edge: -0.8 × 20 + 8 = -8. A true mirror
        // image of the direction would be (-0.28, 0.96, 0), but the bounce turns it straight back
        // along x.
        Plane[] edge = [new(new Vector3(-0.8f, 0.6f, 0), 8)];

        // After the first pass the shot is still beyond the edge but heading inwards, so the
        // second must change neither direction nor position.
        for (int i = 0; i < 2; i++)
        {
            shot.Bounce(edge);
            Assert.Equal((-Vector3.Right, 18), (shot.Projectile.Direction, shot.Transform.Position.X));
        }
    }

    [Theory]
    [InlineData(50)]
    [InlineData(70)]
    public void Bouncing_shots_stay_in_the_picture_of_a_flat_or_a_steep_camera(float pitch)
    {
        var camera = Objects.New("Camera").Turned(pitch, 0, 0).Add(new Camera());
        // Placed 25 back along its own view, the camera looks at the origin at either pitch.
        camera.Transform.Position = camera.Transform.Forward * -25;
        Finish(AddManager(new CullingManager()).InitializeAsync());
        var gun = Fit(Gun(() => Bullet(new Projectile { Speed = 300 })), new ScreenBounceProjectileModule());
        (gun.ProjectilesPerShot, gun.Spread) = (7, new(0, 360, 0));

        Fire(gun);
        // Ends just before the bullets' life does, so that all seven can still be counted and
        // looked up in the picture.
        Play(1.9f);

        Assert.Equal(7, Flying.Count);
        foreach (var seen in Flying.Select(shot => camera.WorldToViewport(shot.Transform.Position)))
            Assert.True(seen is { X: > 0 and < 1, Y: > 0 and < 1 }, $"Out of sight at {seen}.");
    }

    [Fact]
    public void An_enemys_shot_is_drawn_to_its_brains_target_on_the_level()
    {
        var gun = Gun(() => Bullet(new Projectile { Speed = 0 }).With(new ProjectileDirectionChangeToTarget { ChangeDirectionSpeed = 2 }));
        // The brain is disabled so that it does not pick another target than the one set below.
        gun.Owner = Cast.Spawn(() => Cast.Enemy().With(new Brain { Enabled = false }), z: -9);
        gun.Owner.Brain!.Target = Dummy(9, 0).Transform;
        Fire(gun);
        Play(1);
        // The shot set out along (0, 0, 1), and one second at speed 2 towards the dummy adds (2,
        // 0, 0). The height stays 0 although the dummy is lower than the muzzle.
        Near(new(2, 0, 1), Flying[0].Direction);
    }

    [Fact]
    public void A_fading_projectile_outstays_its_lifetime_by_the_fading()
    {
        Fire(Gun(() => Bullet().With(new LifeTimeModifiersApplier { Duration = 0.5f })));
        // Life of 2 s plus 0.5 s of fading ends at 2.5 s, between the two checks.
        Play(2.4f);
        Assert.Single(Flying);
        Play(0.2f);
        Assert.Empty(Flying);
    }

    [Fact]
    public void An_orbit_starts_where_it_stood_and_guards_stop_after_their_time()
    {
        var moon = Objects.New("Moon").At(0, 0, 3).Add(new RotateAroundTarget { RotationSpeed = 30 });
        var guards = Objects.New("Guards").Add(new GuardsRoot { Duration = 2, Speed = 45 });
        moon.SetTarget(Shooter.Transform);
        Play(3);

        // 30 degrees a second for 3 s is a quarter turn, from 3 ahead to 3 at the side.
        Near(new(3, 0, 0), moon.Transform.Position, within: 0.01f);
        Assert.False(guards.Enabled);
        // At 45 degrees a second, 2 s give 90 degrees; the margin allows for the last frame.
        // Without the stop it would be 135 after 3 s.
        Assert.InRange(guards.Transform.Forward.Yaw, 90, 92);
    }

    /// <summary>
    /// The markers hang on a child of the gun with a pool of their own. As fetches that pool first,
    /// because the predictor needs it when it is created.
    /// </summary>
    ProjectileWeapon MarkedGun(Func<SceneObject> projectile) => Mount<ProjectileWeapon>(() => GunOf(new(projectile)).Holding(
        Objects.New("Markers")
            .With(new SimplePool { Builder = new(() => Objects.New("Marker").With(new ProjectileOnGroundTarget())) })
            .As(out SimplePool pool)
            .With(new ProjectileWeaponTargetPredictor { TargetPooler = pool })));
}
