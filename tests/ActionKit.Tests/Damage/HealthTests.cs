/*
 * Checks how Health takes damage, dies, revives and wakes up, using an enemy with 30 health that
 * the constructor spawns afresh for each test case. Listeners on Hit and Died, and Ears on the
 * raised events, write down what they hear, so some tests compare the order of events as well as
 * the final state. Delays, windows and refills are tested by moving time on with Play to just
 * before and just after the moment that matters.
 */
namespace ActionKit.Tests;

public class HealthTests : EngineTest
{
    readonly Character enemy;

    public HealthTests() => enemy = Cast.Spawn(() => Cast.Enemy(health: 30));

    Health Health => enemy.Health!;

    [Fact]
    public void A_lethal_hit_is_told_unclamped_and_death_comes_after_it()
    {
        List<string> told = [];
        Health.Hit.Add(hit => told.Add($"hit {hit.Health.Current} by {hit.Amount}"));
        Health.Died.Add(h => told.Add($"died {h.Current} {enemy.Condition.Current} {h.Object.Active}"));
        using var numbers = new Ear<DamageTakenEvent>(e => told.Add($"number {e.Amount}"));
        using var lives = new Ear<LifeEvent>(e => told.Add($"{e.Kind}"));
        Health.DamageMultiplier = 2;
        enemy.Object.Add(new DamageResistance { DamageMultiplier = 0.25f });

        // 100 * 2 * 0.25 = 50 damage against 30 health. Hit listeners see the raw -20, Died
        // listeners already see 0 on an object that is still active, and it is switched off before
        // Damage returns.
        Health.Damage(100);

        Assert.Equal(["hit -20 by 50", "number 50", "died 0 Dead True", "Death"], told);
        Assert.False(enemy.Object.Active);
    }

    [Fact]
    public void Each_life_has_one_death_and_each_revival_is_told()
    {
        using var lives = new Ear<LifeEvent>();
        // Both listeners kill again from inside the hit and the death, so the death must be
        // settled before they run or it would be told twice.
        Health.Hit.Add(hit => hit.Health.Kill());
        Health.Died.Add(h => h.Kill());

        Health.Revive();
        Health.Damage(50);
        Health.Damage(50);

        Assert.Equal([LifeEventKind.Revive, LifeEventKind.Death], lives.Heard.Select(e => e.Kind));
    }

    [Theory]
    [InlineData(true, false, true)]
    [InlineData(false, true, false)]
    public void The_invulnerable_can_be_killed_and_the_immune_cannot(bool invulnerable, bool immune, bool dies)
    {
        (Health.Invulnerable, Health.Immune) = (invulnerable, immune);
        // Reviving after the flags are set shows that a revival does not clear them.
        Health.Revive();

        Health.Damage(5);
        Assert.Equal(30, Health.Current);
        Health.Kill();
        Assert.Equal(dies, Health.IsDead);
    }

    [Fact]
    public void A_corpse_and_its_copy_wake_up_whole_and_without_a_word()
    {
        var unused = enemy.Object.Add(new SphereCollider { Enabled = false });
        Health.Kill();
        Assert.False(enemy.Require<CapsuleCollider>().Enabled);
        using var lives = new Ear<LifeEvent>();

        // The array is filled before the loop begins, so the copy is taken from a corpse and has
        // to recover from that state by itself.
        foreach (var corpse in new[] { Objects.Copy(enemy.Object), enemy.Object })
        {
            corpse.Active = true;
            Assert.True(corpse.Require<Health>() is { IsDead: false, Current: 30, Character.CanMove: true });
            Assert.True(corpse.Require<CapsuleCollider>().IsRunning);
        }
        // Waking turns on what death turned off, and this collider was off before.
        Assert.False(unused.Enabled);
        Assert.Empty(lives.Heard);
    }

    [Fact]
    public void What_was_written_before_the_first_waking_stays()
    {
        var sleeper = Objects.Build(() => Cast.Enemy().Inactive()).Require<Health>();
        (sleeper.Current, sleeper.Maximum) = (500, 200);

        sleeper.Object.Active = true;

        Assert.Equal(500, sleeper.Current);
    }

    [Fact]
    public void A_window_keeps_off_all_damage_and_runs_on_game_time()
    {
        Health.Damage(1, invincibleSeconds: 0.5f);
        Clock.Scale = 0;
        Play(1);
        Clock.Scale = 1;
        Play(0.4f);
        // The second at scale 0 does not count, so 0.4 of the 0.5 seconds have passed and this hit
        // is refused. The next comes at 0.6 seconds: 30 - 1 - 4 = 25.
        Health.Damage(2);
        Play(0.2f);
        Health.Damage(4);

        Assert.Equal(25, Health.Current);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_corpse_leaves_after_its_delay_unless_it_was_revived(bool revived)
    {
        Health.RemovalDelay = 1;
        Health.Kill();
        Play(0.9f);
        Assert.True(enemy.Object.Active);

        // Reviving at 0.9 seconds has to call off the removal due at 1 second.
        if (revived) Health.Revive();
        Play(0.2f);

        Assert.Equal(revived, enemy.Object.Active);
    }

    [Fact]
    public void A_refill_waits_after_a_hit_stops_at_the_maximum_and_leaves_the_dead_alone()
    {
        enemy.Object.Add(new HealthRefill { AmountPerBurst = 4 });
        Play(0.4f);
        Health.Damage(10);
        Play(0.4f);
        Assert.Equal(20, Health.Current);
        // By 1.1 seconds after the hit two bursts of 4 have come: 20 + 8 = 28. A third would make
        // 32 and is cut to 30.
        Play(0.7f);
        Assert.Equal(28, Health.Current);
        Play(1);
        Assert.Equal(30, Health.Current);

        Health.DeactivateOnDeath = false;
        Health.Kill();
        Play(1);
        Assert.Equal(0, Health.Current);
    }

    [Fact]
    public void A_flash_fades_is_weaker_under_steady_fire_and_is_not_taken_into_the_pool()
    {
        var mesh = enemy.Model!.Add<MeshView>();
        Health.Damage(1, flickerSeconds: 0.1f);
        Assert.True(mesh.ShownMaterial.Flash > 0.5f);
        Play(0.2f);
        Assert.Equal(0, mesh.ShownMaterial.Flash);
        Health.Damage(1, flickerSeconds: 0.1f);
        Assert.InRange(mesh.ShownMaterial.Flash, 0.1f, 0.5f);

        // The lethal hit asks for a flash too, but the enemy must go inactive without one, or it
        // would still be lit when used again.
        Health.Damage(100, flickerSeconds: 0.1f);
        Assert.Equal(0, mesh.ShownMaterial.Flash);
    }
}
