using Game;
using ActionKit;
using Content;

namespace Harness;

/// <summary>Chooses where to walk: imagines a second of each way, with the enemies in pursuit, and takes the least bad.</summary>
sealed class Kiting
{
    /// <summary>How many ways are weighed, and at how many moments of each, so many seconds apart.</summary>
    const int StickWays = 16, KeyWays = 8, Moments = 4;
    const float Interval = 0.28f;
    /// <summary>An enemy that stands is taken to start walking this fast.</summary>
    const float LeastChaseSpeed = 1.5f;
    /// <summary>The distances that it likes to keep.</summary>
    const float EnemyBerth = 3, ShotBerth = 1.8f, MarkBerth = 0.6f, WallBerth = 5;
    /// <summary>What one enemy at arm's length costs is 1.</summary>
    const float BossFear = 4, ShotFear = 3, MarkFear = 3, WallFear = 0.4f, ObstacleFear = 1.5f, Steadiness = 0.08f;
    /// <summary>This share of the field's width along each border is shunned a little, so that it keeps to open ground.</summary>
    const float VergeShare = 0.3f, VergeFear = 1.2f;
    /// <summary>Stands for the distance to a border where there is none.</summary>
    const float Boundless = 50;
    /// <summary>Each step by which its quarry is beyond this distance costs that much.</summary>
    const float GunReach = 7, Zeal = 0.05f;
    /// <summary>The same for a cargo, which moves on only with the robot near it.</summary>
    const float WardReach = 4.5f, Loyalty = 0.12f;
    /// <summary>Pickups farther off don't tempt it.</summary>
    const float Sight = 12;
    /// <summary>A little less than the robot's radius, so that an obstacle it leans on does not block every way.</summary>
    const float Shoulders = 0.5f;

    /// <summary>The points round a place that should all be off the red ground.</summary>
    static readonly Vector3[] Footprint =
        [Vector3.Zero, .. Enumerable.Range(0, 4).Select(side => Vector3.FromYaw(side * 90) * MarkBerth)];

    static readonly RayHit[] obstacle = Scenes.Scratch<RayHit>(1);

    readonly Outlook seen = new();
    Skill skill = Skill.Machine;
    Vector3 heading, least, most;

    /// <param name="underWay">The seconds for which the stick stays as it is.</param>
    public Vector2 Steer(Character robot, Skill player, Vector2 stick = default, float underWay = 0)
    {
        skill = player;
        Look(robot);
        float speed = robot.Ability<MovementAbility>()!.MoveSpeed;
        var place = robot.Transform.Position.Flat + stick.OnGround * speed * underWay;
        int count = skill.IsHuman ? KeyWays : StickWays;
        var ways = Enumerable.Range(0, count).Select(i => Vector3.FromYaw(i * 360f / count));
        // Where the ground all round is red, the answer is to stand.
        if (seen.Marks.Count > 0) ways = ways.Append(Vector3.Zero);
        heading = ways.MinBy(way => CostOfWay(place, way, speed, underWay) - Steadiness * Vector3.Dot(way, heading));
        return new(heading.X, heading.Z);
    }

    static float Nearness(float distance, float berth) => distance < berth ? (1 - distance / berth) * (1 - distance / berth) : 0;

    void Look(Character robot)
    {
        var place = robot.Transform.Position;
        seen.Look(robot, skill);
        least = place.Flat - new Vector3(Room(-Vector3.UnitX), 0, Room(-Vector3.UnitZ));
        most = place.Flat + new Vector3(Room(Vector3.UnitX), 0, Room(Vector3.UnitZ));

        float Room(Vector3 way) => Physics.Ray(place + Vector3.Up, way, GameLayers.Borders)?.Distance ?? Boundless;
    }

    /// <summary>An obstacle ends the imagined walk, and costs the more the sooner it comes.</summary>
    float CostOfWay(Vector3 place, Vector3 way, float speed, float delay)
    {
        float whole = speed * Moments * Interval;
        var from = Terrain.NearestOpen(place) + Vector3.Up;
        bool isBlocked = way != Vector3.Zero && Physics.Trace(from, from + way * whole, Shoulders, GameLayers.Obstacles, obstacle) > 0;
        float free = isBlocked ? obstacle[0].Distance : whole;
        float cost = ObstacleFear * Nearness(free, whole);
        for (int i = 1; i <= Moments; i++)
        {
            var goal = place + way * MathF.Min(speed * i * Interval, free);
            var reached = Vector3.Clamp(goal, least, most);
            cost += (Cramp(goal) + Danger(reached, way * speed, delay + i * Interval) + Longing(reached)) / i;
            // Red ground hurts later, so it matters most where the walk ends.
            cost += Redness(reached) * i / Moments;
        }
        return cost;
    }

    float Cramp(Vector3 goal)
    {
        var room = Vector3.Min(goal - least, most - goal);
        var verge = (most - least) * VergeShare;
        return WallFear * MathF.Pow((1 + Nearness(room.X, WallBerth)) * (1 + Nearness(room.Z, WallBerth)), 2) / 2
            + VergeFear * (Nearness(room.X, verge.X) + Nearness(room.Z, verge.Z));
    }

    float Danger(Vector3 place, Vector3 pace, float seconds)
    {
        float cost = 0;
        foreach (var (body, speed, isBoss) in seen.Bodies)
        {
            float gap = MathF.Max(0, Vector3.Distance(body, place) - MathF.Max(speed, LeastChaseSpeed) * seconds);
            cost += isBoss ? BossFear * Nearness(gap, skill.BossBerth) : Nearness(gap, EnemyBerth);
        }
        foreach (var (shot, velocity) in seen.Shots)
            cost += ShotFear * Nearness(NearestPass(shot + velocity * seconds - place, velocity - pace), ShotBerth);
        return cost;
    }

    float Redness(Vector3 place)
    {
        float cost = 0;
        foreach (var mark in seen.Marks)
            foreach (var offset in Footprint)
                if (mark.Covers(place + offset)) cost += MarkFear / Footprint.Length;
        return cost;
    }

    /// <summary>How near a shot came since the moment before: a fast one passes between two moments.</summary>
    static float NearestPass(Vector3 offset, Vector3 velocity)
    {
        float ago = velocity == Vector3.Zero ? 0 : Math.Clamp(Vector3.Dot(offset, velocity) / velocity.LengthSquared(), 0, Interval);
        return (offset - velocity * ago).Length();
    }

    float Longing(Vector3 place)
    {
        float nearest = Sight;
        foreach (var (item, lure) in seen.Pickups) nearest = MathF.Min(nearest, Vector3.Distance(item, place) * lure);
        float outOfReach = seen.Quarry is { } quarry ? MathF.Max(0, Vector3.Distance(quarry, place) - GunReach) : 0;
        float astray = seen.Ward is { } ward ? MathF.Max(0, Vector3.Distance(ward, place) - WardReach) : 0;
        return skill.Greed * nearest + Zeal * outOfReach + Loyalty * astray;
    }
}
