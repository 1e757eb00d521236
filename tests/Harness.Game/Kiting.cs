using ActionKit;
using Content;
using Game;

namespace Harness;

/// <summary>Chooses where to walk: imagines a second of each way, with the enemies in pursuit, and takes the least bad.</summary>
sealed class Kiting
{
    /// <summary>How many ways are weighed, and at how many moments of each, so many seconds apart.</summary>
    const int StickWays = 16, KeyWays = 8, Moments = 4;
    const float Interval = 0.28f;
    /// <summary>How fast it takes an enemy to be, and the distances that it likes to keep.</summary>
    const float ChaseSpeed = 2.6f, EnemyBerth = 3, ShotBerth = 1.8f, WallBerth = 5;
    /// <summary>What one enemy at arm's length costs is 1.</summary>
    const float BossFear = 4, ShotFear = 1.5f, MarkFear = 1.5f, WallFear = 0.4f, ObstacleFear = 1.5f, Steadiness = 0.08f;
    /// <summary>Pickups farther off don't tempt it.</summary>
    const float Sight = 12;
    /// <summary>A little less than the robot's radius, so that an obstacle it leans on does not block every way.</summary>
    const float Shoulders = 0.5f;

    readonly RayHit[] obstacle = new RayHit[1];
    Skill skill = Skill.Machine;
    List<Health> enemies = [];
    List<Projectile> shots = [];
    List<PickableItem> pickups = [];
    List<GroundMark> warnings = [];
    Vector3 heading, least, most;

    /// <param name="underWay">The stick times the seconds for which it stays as it is.</param>
    public Vector2 Steer(Character robot, Skill player, Vector2 underWay = default)
    {
        skill = player;
        Look(robot.Transform.Position);
        float speed = robot.Ability<MovementAbility>()!.MoveSpeed;
        var place = robot.Transform.Position + underWay.OnGround * speed;
        int ways = skill.IsHuman ? KeyWays : StickWays;
        heading = Enumerable.Range(0, ways).Select(i => Quaternion.FromYaw(i * 360f / ways) * Vector3.Forward)
            .MinBy(way => CostOfWay(place, way, speed) - Steadiness * Vector3.Dot(way, heading));
        return new(heading.X, heading.Z);
    }

    /// <summary>An obstacle ends the imagined walk, and costs the more the sooner it comes.</summary>
    float CostOfWay(Vector3 place, Vector3 way, float speed)
    {
        float whole = speed * Moments * Interval;
        var from = Terrain.NearestOpen(place) + Vector3.Up;
        bool isBlocked = Physics.Trace(from, from + way * whole, Shoulders, GameLayers.Obstacles, obstacle) > 0;
        float free = isBlocked ? obstacle[0].Distance : whole;
        return ObstacleFear * Nearness(free, whole)
            + Enumerable.Range(1, Moments).Sum(i => Cost(place + way * MathF.Min(speed * i * Interval, free), i * Interval) / i);
    }

    static float Nearness(float distance, float berth) => MathF.Pow(MathF.Max(0, 1 - distance / berth), 2);

    static bool IsOnScreen(Component thing) =>
        Camera.Main!.WorldToViewport(thing.Transform.Position) is { X: >= 0 and <= 1, Y: >= 0 and <= 1 };

    internal static bool Covers(GroundMark mark, Vector3 place)
    {
        Matrix4x4.Invert(mark.Placement, out var toMark);
        var point = Vector3.Transform(place, toMark).Flat;
        if (mark.Shape == MarkShape.Strip) return MathF.Abs(point.X) < 1 && MathF.Abs(point.Z) < 1;
        return point.Length() < 1 && (mark.Shape == MarkShape.Circle || point.Normalized.Z > MathF.Cos(mark.Angle / 2 * Maths.ToRadians));
    }

    void Look(Vector3 place)
    {
        enemies = Objects.First<EnemySpawnContext>()!.EntityCounter.AliveEntities;
        if (Objects.All<MultiBossEnemyElement>() is [_, ..] elements)
            enemies = [.. enemies, .. elements.Select(element => element.Health).Where(health => !health.IsDead)];
        shots = Objects.All<Projectile>().FindAll(shot => shot.Object.Layer == GameLayers.EnemyShot);
        pickups = Objects.All<PickableItem>();
        if (skill.IsHuman)
        {
            // An arrow points at a boss.
            enemies = enemies.FindAll(enemy => IsOnScreen(enemy) || enemy.Get<BossType>() is not null);
            shots = shots.FindAll(shot => IsOnScreen(shot) && Rand.Value < skill.Alertness);
            pickups = pickups.FindAll(IsOnScreen);
            warnings = Objects.All<GroundMark>()
                .FindAll(mark => mark.Visible && mark.ShownMaterial.Tint == Warnings.Danger && Rand.Value < skill.Alertness);
        }
        least = place - new Vector3(Room(-Vector3.UnitX), 0, Room(-Vector3.UnitZ));
        most = place + new Vector3(Room(Vector3.UnitX), 0, Room(Vector3.UnitZ));

        float Room(Vector3 way) => Physics.Ray(place + Vector3.Up, way, GameLayers.Borders)?.Distance ?? Sight;
    }

    float Cost(Vector3 goal, float seconds)
    {
        var place = Vector3.Clamp(goal, least, most);
        var room = Vector3.Min(goal - least, most - goal);
        float cost = WallFear * MathF.Pow(1 + Nearness(room.X, WallBerth), 2) * MathF.Pow(1 + Nearness(room.Z, WallBerth), 2) / 2;
        foreach (var enemy in enemies)
        {
            float gap = MathF.Max(0, (enemy.Transform.Position - place).Flat.Length() - ChaseSpeed * seconds);
            cost += enemy.Get<BossType>() is null ? Nearness(gap, EnemyBerth) : BossFear * Nearness(gap, skill.BossBerth);
        }
        foreach (var shot in shots)
            cost += ShotFear * Nearness((shot.Transform.Position + shot.Velocity * seconds - place).Flat.Length(), ShotBerth);
        cost += MarkFear * warnings.Count(mark => Covers(mark, place));
        return cost + skill.Greed * pickups.Select(item => (item.Transform.Position - place).Flat.Length()).Append(Sight).Min();
    }
}
