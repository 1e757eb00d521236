/*
 * Checks the set bonuses a player gets (explosions on kills, armour, critical hits) and the
 * factors that raise a touch hit. The bonus tests share one path: bonus data makes an applier for
 * a player object, Finish takes what Apply returns, and the test then reads health or multipliers.
 * The test of factors needs no applier and strikes directly.
 */
using ActionKit;

namespace Game.Tests;

public class SetBonusTests : EffectsTest
{
    [Theory]
    [InlineData(EquipmentSetBonusType.FireExplosion, StatusEffectType.Fire)]
    [InlineData(EquipmentSetBonusType.ShockExplosion, StatusEffectType.Shock)]
    [InlineData(EquipmentSetBonusType.PoisonExplosion, StatusEffectType.Poison)]
    public void Every_third_kill_of_the_player_explodes(EquipmentSetBonusType set, StatusEffectType effect)
    {
        var data = (EnemyExplodeOnDeathData)Assets.Load(Content.StatusEffects.SetBonuses).GetBonusDataByType(set)!;
        (data.EveryNEnemies, data.ExplosiveDamage, data.ExplosionRadius, data.StatusEffect.Damage) = (3, 40, 2, 2);
        var applier = data.GetBonusApplier(Cast.Spawn(() => Cast.Player(), z: -20).Object);
        ((ISetBonusModifiable)applier).SetModifier(1.5f);
        Finish(applier.Apply());

        List<float> losses = [];
        for (int kill = 1; kill <= 7; kill++)
        {
            float x = 20 * kill;
            // The modifier of 1.5 widens the radius from 2 to 3, which brings near, at 3.2, into
            // the blast while far, at 3.7, stays out.
            var (victim, near, far) = (Enemy(x: x), Enemy(x: x, z: 3.2f), Enemy(x: x, z: -3.7f));
            // Kill 2 does not count for the player, so his third kill is number 4 and his sixth is
            // number 7.
            victim.Health!.Killer = kill == 2 ? Killer.NonPlayer : Killer.Player;
            victim.Health.Kill();
            Play(0.3f);
            losses.Add(100 - near.Health!.Current);
            Assert.Equal((losses[^1] > 0, 100), (Effects.HasEffect(near, effect), far.Health!.Current));
        }
        // 63 is the blast, 40 * 1.5 = 60, plus one tick of the effect, 2 * 1.5 = 3.
        Assert.Equal([0, 0, 0, 63, 0, 0, 63], losses);
        // The modifier must not be written back into the data.
        Assert.Equal(2, data.StatusEffect.Damage);
    }

    [Fact]
    public void Armour_adds_up()
    {
        var robot = Cast.Spawn(() => Cast.Player().With(new Armor()));
        robot.Require<Armor>().UpdateArmorValue(0.2f);
        Finish(new ArmorBonusData { PercentageIncrease = 0.1f }.GetBonusApplier(robot.Object).Apply());
        robot.Health!.Damage(100);
        // 0.2 + 0.1 stops 30 of 100 damage; multiplied, the two would stop 28.
        Assert.Equal(30, robot.Health.Current, 3);
    }

    [Fact]
    public void Each_handler_gets_one_critical_roll_and_the_template_none()
    {
        Template gun = new(Gun);
        var robot = Cast.Spawn(() => Cast.Player()
            .With(new WeaponHandler { InitialTemplate = gun }).With(new WeaponHandler { InitialTemplate = gun }));
        Step();
        Finish(new CriticalHitBonusData().GetBonusApplier(robot.Object).Apply());
        // Single fails unless a weapon holds exactly one multiplier, and Distinct shows that the
        // two weapons do not share it.
        Assert.Equal(2, robot.GetAll<WeaponHandler>().Select(handler => handler.CurrentWeapon!.HitMultipliers.Single()).Distinct().Count());
        Assert.Empty(gun.Peek<Weapon>()!.HitMultipliers);
    }

    [Fact]
    public void Factors_against_bosses_and_the_burning_multiply()
    {
        var (boss, minion) = (Enemy(), Enemy());
        boss.Object.With(new BossType()).With(new EnemyTypeMarker { Type = KnownBoss() });
        Effects.ApplyEffect(boss, Effect(StatusEffectType.Fire), null);
        var hit = Objects.New("Hit").Add(new TouchDamage
        {
            HitMultipliers = [new BossDamageMultiplier(1.2f), new BurningDamageMultiplier(1.5f), new PoisonedDamageMultiplier(7)],
        });
        hit.Strike(boss.Health!);
        hit.Strike(minion.Health!);
        // 10 * 1.2 * 1.5 = 18; the factor 7 stays out because the boss is not poisoned.
        Assert.Equal(18, boss.Health!.LastDamage, 3);
        Assert.Equal(10, minion.Health!.LastDamage);
    }
}
