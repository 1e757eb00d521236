/*
 * Checks when a TouchDamage strikes, whom it spares and what a strike does besides costing health.
 * The constructor puts a victim with 100 health at x = 1 inside a trigger area of radius 5 around
 * the origin, so contact exists from the first step. Each strike costs exactly 1 point unless a
 * test changes that, which lets Lost double as a count of hits. Tests either let physics find the
 * contact through Step and Play or call Strike directly to leave contacts out of it.
 */
namespace ActionKit.Tests;

public class TouchDamageTests : EngineTest
{
    readonly Character victim;
    readonly SphereCollider area = new() { Radius = 5, IsTrigger = true };
    readonly TouchDamage touch = new() { MinDamage = 1, MaxDamage = 1, TargetLayers = Cast.Enemies };

    public TouchDamageTests()
    {
        victim = Cast.Spawn(() => Cast.Enemy(health: 100), x: 1);
        Objects.New("Area").With(area).With(touch);
    }

    float Lost => 100 - victim.Health!.Current;

    [Theory]
    [InlineData(ContactKinds.All, 0, 1)]
    [InlineData(ContactKinds.All, 0.3f, 4)]
    [InlineData(ContactKinds.TriggerEnter, 0.3f, 1)]
    [InlineData(ContactKinds.TriggerStay, 0, 1)]
    [InlineData(ContactKinds.CollisionEnter | ContactKinds.CollisionStay, 0.3f, 0)]
    [InlineData(ContactKinds.None, 0.3f, 0)]
    public void A_second_in_the_area_costs_that_many_hits(ContactKinds contacts, float window, int hits)
    {
        // A second collider gives the area two contacts with one victim, which must not double the
        // hits. With a window of 0.3 the hits fall at about 0, 0.3, 0.6 and 0.9 seconds, hence 4;
        // with a window of 0 staying inside costs nothing more. Collision kinds give 0 because the
        // area is a trigger.
        victim.Object.Add(new SphereCollider());
        (touch.Contacts, touch.InvincibilityDuration) = (contacts, window);

        Play(1);

        Assert.Equal(hits, Lost);
    }

    [Fact]
    public void Coming_back_or_switching_either_side_on_again_is_a_new_entry_and_a_pause_is_not()
    {
        Step();
        victim.Transform.Position = new(20, 0, 0);
        Step();
        victim.Transform.Position = new(1, 0, 0);
        Step();
        Assert.Equal(2, Lost);

        area.Enabled = false;
        area.Enabled = true;
        // Hardly any time passes between the two switches, yet each counts as an entry of its own:
        // 2 + 1 + 1 = 4.
        Step(seconds: 0.001f);
        victim.Object.Active = false;
        victim.Object.Active = true;
        Step();
        Assert.Equal(4, Lost);

        // Steps of zero seconds must not make the contact look lost, or the steps after them would
        // count as a new entry.
        Step(3, seconds: 0);
        Step(3);
        Assert.Equal(4, Lost);
    }

    [Fact]
    public void Who_entered_while_invincible_is_hit_when_that_ends()
    {
        int told = 0;
        touch.HitDamageable.Add(_ => told++);
        victim.Health!.Damage(10, invincibleSeconds: 0.5f);

        Play(0.4f);
        Assert.Equal(0, told);
        // The window ends at 0.5 seconds while the victim is still inside, so the hit lands
        // without a new entry: 10 + 1 = 11 lost, told once.
        Play(0.4f);
        Assert.Equal((1, 11), (told, Lost));
    }

    [Fact]
    public void The_owner_is_spared_and_a_corpse_hurts_nobody()
    {
        touch.Owner = victim.Object;
        // The spikes reach the victim and target its layer, so the death of their bearer is what
        // keeps them harmless.
        var corpse = Cast.Spawn(() => Cast.Player().Holding(
            Objects.New("Spikes").With(new SphereCollider { Radius = 5 }).With(new TouchDamage { TargetLayers = Cast.Enemies })));
        corpse.Health!.Kill();

        Step(5);

        Assert.Equal(0, Lost);
    }

    [Fact]
    public void Multipliers_multiply_and_only_a_critical_one_that_came_up_marks_the_hit()
    {
        using var hits = new Ear<DamageTakenEvent>();
        touch.HitMultipliers = [new Doubling(), new CriticalHitMultiplier(chance: 0, factor: 5)];
        touch.Strike(victim.Health!);
        touch.HitMultipliers.Add(new CriticalHitMultiplier(chance: 1, factor: 3));
        // The first strike gives 1 * 2 = 2, as a critical chance of 0 does not come up. The copy
        // must carry the multipliers along to reach 1 * 2 * 3 = 6, now marked critical.
        Objects.Copy(touch.Object).Require<TouchDamage>().Strike(victim.Health!);

        Assert.Equal([(2, false), (6, true)], hits.Heard.Select(hit => (hit.Amount, hit.Critical)));
    }

    [Theory]
    [InlineData(null, 1)]
    [InlineData(5, -1)]
    public void A_hit_pushes_away_from_the_owner_or_from_the_area_if_it_has_none(int? owner, int way)
    {
        // With an owner at x = 5 the victim at x = 1 is pushed towards negative x; without one,
        // the area at the origin pushes it towards positive x.
        if (owner is { } x) touch.Owner = Objects.New("Owner").At(x, 0, 0);
        touch.SetKnockback(KnockbackStyle.AddForce, KnockbackDirection.OwnerPosition, new(0, 0, 9));

        Play(0.2f);

        Assert.Equal(way, MathF.Sign(victim.Transform.Position.X - 1));
    }

    [Fact]
    public void A_harmless_area_pulls_the_way_its_listener_says()
    {
        touch.SetDamage(0);
        (touch.Knockback, touch.KnockbackDirection) = (KnockbackStyle.AddForce, KnockbackDirection.Script);
        touch.KnockbackForce = new(0, 0, 9);
        // The listener sets the direction anew at each hit, pointing back to the origin and longer
        // the farther away the victim is, so the pull weakens as it arrives.
        touch.HitDamageable.Add(health => touch.ScriptDirection = -7 * health.Transform.Position);

        Play(1);

        Assert.Equal(0, victim.Transform.Position.X, 0.05f);
        Assert.Equal(0, Lost);
    }

    [Fact]
    public void Repeats_outlast_the_area_but_not_the_life()
    {
        (touch.Repeats, touch.RepeatCount, touch.RepeatInterval) = (true, 3, 0.2f);
        Step();
        // The first hit is in by now, and the 3 repeats follow at 0.2 second intervals although
        // their area is gone: 1 + 3 = 4.
        area.Object.Active = false;
        Play(2);
        Assert.Equal(4, Lost);

        touch.Strike(victim.Health!);
        // Revival restores full health and must drop the repeats still pending from the strike, or
        // they would hurt the new life.
        victim.Health!.Revive();
        Play(2);
        Assert.Equal(0, Lost);
    }

    [Fact]
    public void A_kill_zone_takes_all_on_its_layers_however_many()
    {
        var player = Cast.Spawn(() => Cast.Player());
        // The 150 enemies stand in a grid of 15 by 10, well inside the box of 100, so a limit on
        // contacts per step would leave survivors.
        var crowd = Enumerable.Range(0, 150).Select(i => Cast.Spawn(() => Cast.Enemy(), i % 15, i / 15)).ToList();
        Objects.New("Pit").With(new BoxCollider { Size = new(100) }).With(new KillZone { TargetLayers = Cast.Enemies });

        Step();

        Assert.All(crowd, enemy => Assert.True(enemy.IsDead));
        Assert.False(player.IsDead);
    }

    sealed class Doubling : IHitMultiplier
    {
        public float GetMultiplier(Health health) => 2;
    }
}
