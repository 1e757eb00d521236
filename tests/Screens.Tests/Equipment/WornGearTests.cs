/*
 * Compares the robot's numbers in a battle fought bare with those in a battle fought in one full
 * set of gear. The gains that the equipment manager reports must explain the whole difference,
 * apart from the set's own bonus. For sets whose bonus is an explosion, the test goes on to kill
 * enemies and looks for the status effect, first from the blast and then from the gun. All
 * measuring is done on the live robot, so it has to happen inside a battle.
 */
using ActionKit;

namespace Screens.Tests;

/// <summary>What an item's description promises is found in a real battle. The five sets hold all twenty families.</summary>
public class WornGearTests() : BattleTest(enter: false)
{
    static EquipmentManager Equipment => Manager<EquipmentManager>();
    static Weapon Gun => Robot.Require<WeaponHandler>().CurrentWeapon!;

    [Theory]
    [InlineData("bastion", 0, StatusEffectType.None)]
    [InlineData("inferno", 1, StatusEffectType.Fire)]
    [InlineData("storm", 2, StatusEffectType.Shock)]
    [InlineData("venom", 3, StatusEffectType.Poison)]
    [InlineData("hunter", 3, StatusEffectType.None)]
    public void Each_item_of_a_set_adds_its_number_and_the_whole_its_bonus(string setId, int rarity, StatusEffectType effect)
    {
        EnterBattle(FirstLand);
        // These are taken before anything is worn, as the baseline for all the comparisons below.
        var (bare, bareRolls) = (Numbers(), Gun.HitMultipliers.OfType<CriticalHitMultiplier>().Count());
        float bareWound = Wound();

        var set = Equipment.SetsConfig.EquipmentSets.Single(it => it.Id == setId);
        // ToList makes the gear go on here, before the next battle; a lazy query would put it on
        // only when the gains are first read. The order of the families fixes what gains[0] to
        // gains[3] mean further down.
        var gains = new[] { set.LeftHands, set.RightHands, set.Bodies, set.Motions }.Select(family => Wear(family[rarity])).ToList();
        ReturnToLobby();
        EnterBattle(FirstLand);

        Assert.All(gains, gain => Assert.True(gain > 0));
        // Both hands add to damage, the body to maximum health and the motion part to walking
        // speed, which is the order of the vector in Numbers.
        Assert.InRange(Vector3.Distance(bare + new Vector3(gains[0] + gains[1], gains[2], gains[3]), Numbers()), 0, 0.001f);
        // With bastion a blow that took 10 from the bare robot takes 8.5; with the other sets it
        // takes the same as before.
        Assert.Equal(bareWound * (setId == "bastion" ? 0.85f : 1), Wound(), 0.01f);
        Assert.Equal(bareRolls + (setId == "hunter" ? 1 : 0), Gun.HitMultipliers.OfType<CriticalHitMultiplier>().Count());
        if (Equipment.GetEquipmentBonusDataByEquipped() is not EnemyExplodeOnDeathData explosion)
        {
            Assert.Equal(StatusEffectType.None, effect);
            return;
        }

        // First the blast, with the gun silent; then the gun's own effect, on an enemy that no blast has reached.
        var effects = Manager<StatusEffectsManager>();
        Robot.Require<WeaponHandler>().Enabled = false;
        // If EveryNEnemies were 3, the witnesses of kills 1 and 2 would stay clean and the third
        // would catch the effect. Each round has a new witness one unit from the victim, and the
        // old one is switched off so that it plays no part in later rounds.
        for (int kill = 1; kill <= explosion.EveryNEnemies; kill++)
        {
            var (victim, witness) = (EnemyAt(new(0, 0, 4)), EnemyAt(new(1, 0, 4)));
            victim.Health!.Killer = Killer.Player;
            victim.Health.Kill();
            Play(0.3f);
            Assert.Equal(kill == explosion.EveryNEnemies, effects.HasEffect(witness, effect));
            witness.Object.Active = false;
        }
        Play(1);
        Robot.Require<WeaponHandler>().Enabled = true;
        // It stands behind the robot, on the other side from the blasts, so the effect it catches
        // comes from the gun.
        var target = EnemyAt(new(0, 0, -4));
        PlayUntil(() => effects.HasEffect(target, effect), mostSeconds: 4);
    }

    static Vector3 Numbers() => new(Gun.Damage, Robot.Health!.Maximum, Robot.Require<MovementAbility>().WalkSpeed);

    /// <summary>What a blow of 10 takes from the robot.</summary>
    static float Wound()
    {
        float before = Robot.Health!.Current;
        Robot.Health.Damage(10);
        return before - Robot.Health.Current;
    }

    /// <returns>The gain that its description shows.</returns>
    static float Wear(string id)
    {
        // The slot comes from the item's own data. Despite its name, the method that returns the
        // gain also serves bodies and motion parts, where the number is health or speed.
        var slot = Equipment.GetEquipmentById(id).Type;
        Equipment.AddItemTo(id);
        Equipment.EquipItem(slot, id, 0);
        return Equipment.GetAdditionalDamageByType(id, slot);
    }

    static Character EnemyAt(Vector3 offset)
    {
        // The new enemy is found as the difference between the markers before and after the spawn,
        // and Single fails if there is not exactly one. Its large health keeps it from dying
        // before an effect can be seen on it.
        var earlier = Objects.All<EnemyTypeMarker>();
        Spawns.SpawnEnemy(GameEnemies.All.First(kind => kind is { Land: FirstLand, IsBoss: false }).Type, TierType.Tier1);
        var enemy = Objects.All<EnemyTypeMarker>().Except(earlier).Single().Require<Character>();
        enemy.Transform.Position = Robot.Transform.Position + offset;
        enemy.Health!.SetFull(10_000);
        return enemy;
    }
}
