/*
 * Checks the life of status effects on a victim: when they tick, which of two wins, what ends them
 * and how weapons pass them on. Most tests hand an effect to Effects.ApplyEffect and play time,
 * then compare health, HasEffect and the number of looks on the character. The weapon tests set
 * effects through an applier and fire, so the effect arrives with a hit. Health starts at 100
 * unless a test says otherwise.
 */
using ActionKit;
using static Game.StatusEffectType;

namespace Game.Tests;

public class StatusEffectTests : EffectsTest
{
    /// <summary>
    /// The bare name Fire means the inherited method that fires a weapon, so the effect needs a
    /// name of its own here.
    /// </summary>
    const StatusEffectType Burning = StatusEffectType.Fire;

    /// <summary>
    /// Inactive looks count too, so 0 means that none is left on the character, not merely that
    /// they are hidden.
    /// </summary>
    static int Looks(Character character) => character.AllInChildren<StatusEffectLook>(inactiveToo: true).Count;

    [Fact]
    public void Fire_ticks_at_once_and_then_at_its_beat()
    {
        Effects.Config = new() { Effects = [new() { StatusEffectType = Burning, DamageInterval = 1 }] };
        var enemy = Enemy();
        Effects.ApplyEffect(enemy, Effect(Burning, damage: 5), null);
        // A frame of no length: the first tick must not wait for a beat.
        Step(seconds: 0);

        List<float> seen = [enemy.Health!.Current];
        for (int second = 1; second <= 3; second++)
        {
            Play(1, ExactFrame);
            seen.Add(enemy.Health.Current);
        }
        // Ticks fall at 0, 1 and 2 seconds; by 3 the effect has run out.
        Assert.Equal([95, 90, 85, 85], seen);
        Assert.False(Effects.HasEffect(enemy, Burning));
        Assert.Equal(0, Looks(enemy));
    }

    [Fact]
    public void With_the_authored_beats_three_effects_on_one_victim_all_hurt()
    {
        var enemy = Enemy();
        HashSet<NumberColour> colours = [];
        enemy.Health!.Hit.Add(hit => colours.Add(hit.Colour));
        // None is applied as well and must add neither a colour nor a look, which is why three are
        // expected from four calls.
        foreach (var type in new[] { Burning, Poison, Shock, None }) Effects.ApplyEffect(enemy, Effect(type, damage: 1), null);
        Play(2);
        Assert.Equal([NumberColour.Fire, NumberColour.Poison, NumberColour.Shock], colours.Order());
        Assert.Equal(3, Looks(enemy));
    }

    [Fact]
    public void Of_two_fires_only_the_one_that_hurts_more_burns()
    {
        var enemy = Enemy();
        List<float> ticks = [];
        enemy.Health!.Hit.Add(hit => ticks.Add(hit.Amount));
        foreach (float damage in new[] { 2, 1, 2, 5, 3 })
        {
            Effects.ApplyEffect(enemy, Effect(Burning, damage), null);
            Play(0.2f);
        }
        // The 1 and the 3 never tick, because a stronger fire is burning when they arrive. The 5
        // takes over from the 2, and one look serves throughout.
        Assert.Equal([2, 2, 5], ticks);
        Assert.Equal(1, Looks(enemy));
    }

    [Fact]
    public void Effects_take_nothing_from_other_damage_and_lose_nothing_to_it()
    {
        const int Hits = 100;
        var enemy = Enemy(health: 1000);
        float ticked = 0;
        // Colour tells ticks from the plain hits of the loop.
        enemy.Health!.Hit.Add(hit => ticked += hit.Colour != NumberColour.Plain ? hit.Amount : 0);
        foreach (var type in new[] { Burning, Poison, Shock }) Effects.ApplyEffect(enemy, Effect(type, damage: 1, seconds: 1), null);
        for (int i = 0; i < Hits; i++)
        {
            // Every tenth keeps all other damage off for a while, as blasts do.
            enemy.Health.Damage(1, invincibleSeconds: i % 10 == 0 ? FrameTime : 0);
            Step();
        }
        // Six ticks of 1 and a hundred hits of 1 leave 894. A tick blocked by the invincible
        // frames, or a plain hit swallowed because of a tick, would change one of the sums.
        Assert.Equal((6, 1000 - 6 - Hits), (ticked, enemy.Health.Current));
    }

    [Fact]
    public void The_freeze_that_ends_later_counts()
    {
        var enemy = Enemy();
        int added = 0;
        Effects.Updater!.OnStatusEffectAdded.Add((_, _) => added++);
        // The ends fall at 2, then 0.5 + 1 = 1.5, then 1 + 3 = 4. The second is earlier than the
        // first and is not added, so two additions are expected.
        foreach (float seconds in new[] { 2, 1, 3 })
        {
            Effects.ApplyEffect(enemy, Effect(Freeze, seconds: seconds), null);
            Play(0.5f, ExactFrame);
        }
        // Called at 1.5 seconds, this must not cut the effect short: the enemy is still frozen at
        // 3.75 and moves again at 4.
        enemy.Unfreeze();
        Play(2.25f, ExactFrame);
        Assert.Equal((2, 1, CharacterCondition.Frozen), (added, Looks(enemy), enemy.Condition.Current));
        Play(0.25f, ExactFrame);
        Assert.True(enemy.CanMove);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void An_enemy_that_is_reused_in_the_same_frame_starts_clean(bool dies)
    {
        var enemy = Cast.Spawn(Content.CommonSpider.Body);
        Effects.ApplyEffect(enemy, Effect(Burning, damage: 1), null);
        Effects.ApplyEffect(enemy, Effect(Freeze), null);
        Step();
        Assert.False(enemy.Animator!.Enabled);
        if (dies) enemy.Health!.Kill();
        // Off and on again without a frame between, so the clean-up cannot rely on a later update
        // noticing that the enemy was gone.
        enemy.Object.Active = false;
        enemy.Object.Active = true;
        enemy.Health!.Initialise();
        Play(1);

        // Full health after a second shows that the old fire no longer ticks, and the animator
        // that the freeze had stopped runs again.
        Assert.Equal((30, true, true, 0), (enemy.Health.Current, enemy.CanMove, enemy.Animator.Enabled, Looks(enemy)));
        // A new fire must still take hold: leftovers of the old one could make it look like a
        // duplicate.
        Effects.ApplyEffect(enemy, Effect(Burning, damage: 1), null);
        Step();
        Assert.Equal((29, 1), (enemy.Health.Current, Looks(enemy)));
    }

    [Fact]
    public void Victims_may_die_of_a_tick_or_be_destroyed()
    {
        Character[] victims = [Enemy(health: 1), Enemy(), Enemy()];
        foreach (var victim in victims)
            foreach (var type in new[] { Burning, Poison }) Effects.ApplyEffect(victim, Effect(type, damage: 5), null);
        // Destroyed while its effects are pending, so the next update meets a victim that no
        // longer exists and must still serve the one after it.
        Objects.DestroyNow(victims[1].Object);
        Step();
        // The first victim dies of one tick of 5 with a second effect still on it. The third has
        // lost 5, not 10, so just one of its two effects has ticked in this frame.
        Assert.Equal((true, false, 95), (victims[0].IsDead, Effects.HasEffect(victims[0], Burning), victims[2].Health!.Current));
    }

    [Fact]
    public void Resistances_and_hazards_are_spared()
    {
        var (boss, hazard) = (Enemy(), Enemy());
        // The boss resists the poison passed here but still burns; the other enemy's type keeps
        // off both effects.
        boss.Object.Add(new EnemyTypeMarker { Type = KnownBoss(Poison) });
        hazard.Object.Add(new EnemyTypeMarker { Type = ConcreteEnemyType.Nemesis });
        foreach (var victim in new[] { boss, hazard })
            foreach (var type in new[] { Burning, Poison }) Effects.ApplyEffect(victim, Effect(type), null);
        Assert.Equal((true, false, 0), (Effects.HasEffect(boss, Burning), Effects.HasEffect(boss, Poison), Looks(hazard)));
    }

    [Fact]
    public void A_reused_projectile_carries_only_what_its_weapon_has_now()
    {
        var gun = Held(Gunner());
        var (applier, enemy) = (gun.Object.Add<ProjectileWeaponStatusEffectApplier>(), Enemy(z: 3));
        applier.Apply([Effect(Shock)]);
        Fire(gun);
        Assert.True(Effects.HasEffect(enemy, Shock));

        enemy.Health!.Revive();
        // An empty list has to replace the former one, or the next shot would still carry the
        // shock.
        applier.Apply([]);
        Fire(gun);
        // Revived to 100, the enemy loses 1 to the plain hit and nothing to an effect.
        Assert.Equal((99, false), (enemy.Health.Current, Effects.HasEffect(enemy, Shock)));
    }

    [Fact]
    public void Ice_travels_with_its_victim_and_goes_home_when_that_dies()
    {
        var (home, enemy) = (Objects.New("Home"), Enemy());
        var ice = Objects.New("Ice", home).Add<FrozenCharacterVisualization>();
        ice.SetCharacter(enemy);
        Assert.Equal(enemy.Object, ice.Object.Parent);
        // The ice must leave at the moment of death, with no frame in between; otherwise it would
        // stay a child of the dead enemy.
        enemy.Health!.Kill();
        Assert.Equal((home, false), (ice.Object.Parent, ice.Object.Active));
    }

    [Fact]
    public void A_blade_hands_out_its_newest_effects()
    {
        var blade = Held(Gunner(() => Objects.New("Blade").With(new MeleeWeapon { TargetLayers = Cast.Enemies })));
        var (applier, enemy) = (blade.Object.Add<MeleeWeaponStatusEffectsApplier>(), Enemy(z: 1.2f));
        foreach (var type in new[] { Shock, Poison })
        {
            // Applying replaces the former set instead of adding to it, so the blow brings poison
            // and no shock.
            applier.Apply([Effect(type)]);
            Step(2);
        }
        Fire(blade);
        Assert.Equal((false, true), (Effects.HasEffect(enemy, Shock), Effects.HasEffect(enemy, Poison)));
    }
}
