using ActionKit;
using Content;
using Game;

namespace Harness;

/// <summary>Chooses where to walk: imagines a second of each way, with the enemies in pursuit, and takes the least bad.</summary>
sealed class Kiting
{
    /// <summary>How many ways are weighed, and at how many moments of each, so many seconds apart.</summary>
    const int Ways = 16, Moments = 4;
    const float Interval = 0.28f;
    /// <summary>How fast it takes an enemy to be, and the distances that it likes to keep.</summary>
    const float ChaseSpeed = 2.6f, EnemyBerth = 3, BossBerth = 9, ShotBerth = 1.8f, WallBerth = 5;
    /// <summary>What one enemy at arm's length costs is 1.</summary>
    const float BossFear = 4, ShotFear = 1.5f, WallFear = 0.4f, Greed = 0.03f, Steadiness = 0.08f;
    /// <summary>Pickups farther off don't tempt it.</summary>
    const float Sight = 12;

    List<Health> enemies = [];
    List<Projectile> shots = [];
    List<PickableItem> pickups = [];
    Vector3 heading, least, most;

    public Vector2 Steer(Character robot)
    {
        var (place, speed) = (robot.Transform.Position, robot.Ability<MovementAbility>()!.MoveSpeed);
        Look(place);
        heading = Enumerable.Range(0, Ways).Select(i => Quaternion.FromYaw(i * 360f / Ways) * Vector3.Forward)
            .MinBy(way => Enumerable.Range(1, Moments).Sum(i => Cost(place + way * speed * i * Interval, i * Interval) / i)
                - Steadiness * Vector3.Dot(way, heading));
        return new(heading.X, heading.Z);
    }

    static float Nearness(float distance, float berth) => MathF.Pow(MathF.Max(0, 1 - distance / berth), 2);

    void Look(Vector3 place)
    {
        enemies = Objects.First<EnemySpawnContext>()!.EntityCounter.AliveEntities;
        shots = Objects.All<Projectile>().FindAll(shot => shot.Object.Layer == GameLayers.EnemyShot);
        pickups = Objects.All<PickableItem>();
        least = place - new Vector3(Room(-Vector3.UnitX), 0, Room(-Vector3.UnitZ));
        most = place + new Vector3(Room(Vector3.UnitX), 0, Room(Vector3.UnitZ));

        float Room(Vector3 way) => Physics.Ray(place + Vector3.Up, way, GameLayers.Walls)?.Distance ?? Sight;
    }

    float Cost(Vector3 goal, float seconds)
    {
        var place = Vector3.Clamp(goal, least, most);
        var room = Vector3.Min(goal - least, most - goal);
        float cost = WallFear * MathF.Pow(1 + Nearness(room.X, WallBerth), 2) * MathF.Pow(1 + Nearness(room.Z, WallBerth), 2) / 2;
        foreach (var enemy in enemies)
        {
            float gap = MathF.Max(0, (enemy.Transform.Position - place).Flat.Length() - ChaseSpeed * seconds);
            cost += enemy.Get<BossType>() is null ? Nearness(gap, EnemyBerth) : BossFear * Nearness(gap, BossBerth);
        }
        foreach (var shot in shots)
            cost += ShotFear * Nearness((shot.Transform.Position + shot.Velocity * seconds - place).Flat.Length(), ShotBerth);
        return cost + Greed * pickups.Select(item => (item.Transform.Position - place).Flat.Length()).Append(Sight).Min();
    }
}
