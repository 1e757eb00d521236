/*
 * Checks single components on a small stage, without a whole battle. Each test builds the objects
 * it needs, lets a few frames or seconds pass so that the components can act, and compares the
 * outcome. Managers and helper objects are put up before the characters that depend on them, as
 * components find them without being handed a reference.
 */
using ActionKit;

namespace Game.Tests;

public class AddOnTests : EffectsTest
{
    [Theory, InlineData(true), InlineData(false)]
    public void Auto_shoot_follows_the_target_and_a_pause_ends_it_only_if_it_may_change(bool mayChange)
    {
        var input = Objects.New("Input").Add<InputManager>();
        Cast.Spawn(() => Cast.Player().With(new CharacterAutoAim { TargetLayers = Cast.Enemies }).As(out CharacterAutoAim aim)
            .With(new CharacterAutoShoot { AutoAim = aim, AllowedToChange = mayChange }));
        int presses = 0;
        // The button reports every change of state, so just the change to ButtonDown is counted.
        // Holding it for a second stays one press.
        input.ShootButton.Changed += () => presses += input.ShootButton.State == ButtonState.ButtonDown ? 1 : 0;
        var enemy = Enemy(z: 4);
        Play(1);
        Assert.Equal((1, true), (presses, input.ShootButton.IsHeld));

        // Letting go by hand does not last: while the target stands, auto shoot presses again
        // within 0.3 seconds.
        input.ReleaseShoot();
        Play(0.3f);
        Assert.True(input.ShootButton.IsHeld);
        // The end of a pause releases the button if AllowedToChange is true. With false the
        // shooting goes on, hence the negated expectation.
        LevelBus.Raise(new LevelEvent(LevelEventKind.UnPause));
        Play(0.3f);
        Assert.Equal(!mayChange, input.ShootButton.IsHeld);
        // Without a target the button is released in both cases.
        enemy.Health!.Kill();
        Play(0.3f);
        Assert.False(input.ShootButton.IsHeld);
    }

    /// <summary>
    /// The limit itself is deadly: at -15 the enemy dies, at -14.9 it lives.
    /// </summary>
    [Theory, InlineData(-15, true), InlineData(-14.9f, false)]
    public void Whoever_falls_too_deep_dies_as_nobodys_kill(float height, bool dies)
    {
        Objects.New("Observer").Add<CharacterHeightObserver>();
        var enemy = Enemy();
        enemy.Health!.Revive();
        enemy.Transform.Position = Vector3.Up * height;
        Step();
        // The killer is NonPlayer, so the fall is not credited to the robot. For a survivor both
        // values are false.
        Assert.Equal((dies, dies), (enemy.IsDead, enemy.Health.Killer == Killer.NonPlayer));
    }

    [Fact]
    public void A_drop_table_keeps_the_first_entry_of_each_type_also_when_replaced_or_copied()
    {
        var table = Objects.New("Chest").Add<CharacterDropPickableOnDeath>();
        table.SetPossibleDrop([new(PickableItemType.Gem, 1)]);
        // This replaces the whole earlier table, so the gem is gone. The second gold entry, with
        // 80, is dropped in favour of the first, which leaves 50 and 30.
        table.SetPossibleDrop([new(PickableItemType.Gold, 50), new(PickableItemType.XP, 30), new(PickableItemType.Gold, 80)]);
        // The copy is taken after the replacement, so it must carry the filtered entries and not
        // the first table.
        var copy = Objects.Copy(table.Object).Require<CharacterDropPickableOnDeath>();
        Assert.Equal([50, 30], copy.PossibleDrop.Select(drop => drop.DropChance));
    }

    [Fact]
    public void The_robot_heals_by_itself_from_its_spawn_on_but_not_right_after_a_hit()
    {
        Objects.New("Heal").Add(new CharacterAutoHealApplier { HealAmount = 2 });
        var level = Objects.New("Level").Add(new LevelManager { PlayerTemplates = [new(() => Cast.Player())] });
        // Initialise is a routine and has to be run to its end, because it spawns the robot that
        // LevelManager.Player returns below.
        Finish(Tasks.FromRoutine(level, level.Initialise()));
        var health = LevelManager.Player!.Health!;

        health.Damage(50);
        float hurt = health.Current;
        Play(0.4f);
        Assert.Equal(hurt, health.Current);
        // By now 2.2 seconds have passed since the hit. A gain of 6 to 8 is three or four heals of
        // 2.
        Play(1.8f);
        Assert.InRange(health.Current - hurt, 6, 8);
    }

    [Fact]
    public void Controls_are_shown_by_type_and_of_two_only_the_first()
    {
        // Stick and Spare are both registered as Movement below, and the first one represents the
        // type.
        SceneObject[] all = [Objects.New("Stick"), Objects.New("Spare"), Objects.New("Skill")];
        var controls = Objects.New("Controls").Add(new ControlsManager
        {
            ControlsObjects =
            [
                new(PlayerControlsType.Movement, all[0]), new(PlayerControlsType.Movement, all[1]),
                new(PlayerControlsType.UseSkill, all[2]),
            ],
        });

        // This switches off Stick and Skill but does not reach Spare, which is why the middle
        // value stays true at the end.
        controls.SetAllControlsActive(false);
        controls.SetControlActiveByType(PlayerControlsType.UseSkill, true);
        // No control is registered for Shooting, and asking for it must simply do nothing.
        controls.SetControlActiveByType(PlayerControlsType.Shooting, true);

        Assert.Equal([false, true, true], all.Select(control => control.Active));
    }

    [Fact]
    public void A_hazards_gun_and_touch_hit_for_their_share_of_the_robots_health()
    {
        // The same modifier is given to the manager's config and to ConfigureWeapon, so that the
        // lookup finds the multiplier.
        var modifier = Enum.GetValues<MadnessModifier>()[1];
        // A base health of 300 times 0.1 gives the 30 expected of both the gun and the spikes.
        AddManager(new MadnessManager { Config = { Modifiers = [new() { Type = modifier, BaseDamageMultiplier = 0.1f }] } })
            .SetBaseDamage(default(CommonStats) with { Health = 300 });
        var hazard = Cast.Spawn(() => Cast.Enemy()
            .With(new WeaponHandler { InitialTemplate = new(Gun) }).As(out WeaponHandler handler)
            .Holding(Objects.New("Spikes").With(new TouchDamage()).As(out TouchDamage spikes))
            .With(new ConfigureWeapon { ReferenceModifier = modifier, TargetWeaponHandler = handler, TargetDamageArea = spikes }));
        Step();

        Assert.Equal((30, 30), (Held(hazard).Damage, hazard.Object.Find("Spikes")!.Require<TouchDamage>().MaxDamage));
    }

    [Fact]
    public void A_dungeons_enemy_gets_its_stats_and_a_health_bar()
    {
        // The bars' manager must be registered and initialised before the enemy is set up, since
        // the enemy gets its bar from it.
        ServiceLocator.AddManager(Objects.Build(Content.EnemyStaging.HealthBars));
        ServiceLocator.GetManager<HealthBarManager>().Initialize();
        var enemy = Cast.Spawn(() => Cast.Enemy().With(new HealthBarMarker()));
        var initializer = new EnemyStatsInitializer { Stats = new() { Health = 70 } };
        initializer.Initialize(new(), Objects.New("Pool").Add(new SimplePool { Builder = new(() => Cast.Enemy()) }));

        initializer.InitializeEnemy(enemy);

        Assert.Equal(70, enemy.Health!.Maximum);
        Assert.NotNull(enemy.Require<HealthBarMarker>().Bar);
    }

    [Fact]
    public void Stats_are_written_by_name()
    {
        var robot = Gunner();
        var stats = robot.Object.Add(new CharacterStatsContainer { Character = robot, Abilities = [.. robot.Abilities] });
        robot.Health!.Current = 50;
        // Writes 200 under every name, so one pass covers all the stats, including those that have
        // no effect here.
        foreach (var name in Enum.GetValues<StatsName>()) stats.SetValue(name, 200);
        // Current health rises with the written health from 50 to 100 and is not filled up to 200.
        // Speed and time between shots take the value as it is.
        Assert.Equal((100, 200, 200), (robot.Health.Current, robot.Require<MovementAbility>().MoveSpeed, Held(robot).TimeBetweenUses));
        // Health reads back as written, while Damage still reads 0 after the same write.
        Assert.Equal((200, 0), (stats.GetValue(StatsName.Health), stats.GetValue(StatsName.Damage)));
    }
}
