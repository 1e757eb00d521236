using ActionKit;
using Content;
using Game;

namespace Benchmarks;

/// <summary>The real battle at the most it must bear: a crowd that cannot die presses on the robot, and shots fly in through it.</summary>
sealed class CrowdedBattle : BattleTest
{
    public const int Enemies = 300, Shots = 200;

    /// <summary>Steps until the crowd has closed in and the pools are full.</summary>
    public const int WarmUpSteps = 2000;

    /// <summary>How far from the robot the shots start.</summary>
    const float ShotRing = 14;

    static readonly ConcreteEnemyType[] Kinds =
        [.. Enumerable.Repeat(ConcreteEnemyType.Spider, 8), ConcreteEnemyType.Golem, ConcreteEnemyType.FireMage];

    readonly ProjectileWeapon weapon;

    public CrowdedBattle(int enemies = Enemies)
    {
        var spawns = Spawns;
        Pilot.PlayUntil(() => spawns.HasEnemies);
        Robot.Health!.Immune = true;
        spawns.Enabled = false;
        while (spawns.EntityCounter.Count < enemies) spawns.SpawnEnemy(Kinds[spawns.EntityCounter.Count % Kinds.Length], TierType.Tier1);
        foreach (var enemy in spawns.EntityCounter.AliveEntities) enemy.SetFull(1e6f);
        weapon = (ProjectileWeapon)Robot.Ability<WeaponHandler>()!.CurrentWeapon!;
    }

    /// <summary>Experience that nobody has fetched, all over the field and out of the robot's reach.</summary>
    public static void Scatter(int crystals)
    {
        // Laid out like a sunflower's seeds: drawing on chance would make it another battle than the one without them.
        const float GoldenAngle = 137.5f, Nearest = 8, Farthest = 26;

        var template = Assets.Load<Template>(GamePickups.Address(PickableItemType.XP));
        for (int i = 0; i < crystals; i++)
        {
            var crystal = Objects.Create(template);
            float distance = float.Lerp(Nearest, Farthest, (float)i / crystals);
            crystal.Transform.Position = Robot.Transform.Position + Vector3.FromYaw(GoldenAngle * i) * distance;
            crystal.Require<PooledObject>().NotifySpawnComplete();
        }
    }

    public void ShootAndStep()
    {
        Shoot();
        Step();
    }

    /// <summary>Makes up for the shots that have hit or flown away.</summary>
    public void Shoot()
    {
        var shots = weapon.Pool.Objects;
        int flying = 0;
        for (int i = 0; i < shots.Count; i++) flying += shots[i].Active ? 1 : 0;

        // What the robot aims is traced from the robot on, and would end in the crowd before it has flown.
        weapon.Aim = default;
        for (; flying < Shots; flying++)
        {
            var turn = Quaternion.FromYaw(Rand.Range(0f, 360));
            var way = turn * Vector3.Forward;
            var start = Robot.Transform.Position + Vector3.Up - way * ShotRing;
            weapon.SpawnProjectile(start, 0, 1)!.Require<Projectile>().SetDirection(way, turn);
        }
    }
}
