namespace ActionKit;

/// <summary>Knows where one can stand. Whatever is spawned, dropped or landed on the ground asks it for the place.</summary>
public sealed class Terrain : KitSingleton<Terrain>
{
    /// <summary>The radius of the robot and of most things that are put down.</summary>
    public const float UsualRadius = 0.6f;

    /// <summary>The height above the ground at which obstacles are felt for.</summary>
    const float FeelingHeight = 0.5f;

    /// <summary>Thinner than the robot, so that an obstacle which it merely leans on is not in the way to it.</summary>
    const float FeelerRadius = 0.5f;

    static readonly RayHit[] met = Scenes.Scratch<RayHit>(1);

    /// <summary>The layers of what stands in the way within the area. Shots and leaps pass over it.</summary>
    public LayerSet Obstacles;

    /// <summary>The field, or the arena while there is one; none on an endless map.</summary>
    public Bounds? Area { get; set; }

    /// <summary>The nearest place, at the point's own height, where a body of that radius is in the area and in no obstacle.</summary>
    public static Vector3 NearestOpen(Vector3 point, float radius = UsualRadius)
    {
        if (Instance is not { } terrain) return point;
        var place = point.XZ;
        if (terrain.Area is { } area) place = Vector2.Clamp(place, area.Min.XZ + new Vector2(radius), area.Max.XZ - new Vector2(radius));
        return Physics.PushOut(new(place.X, FeelingHeight, place.Y), radius, terrain.Obstacles) with { Y = point.Y };
    }

    /// <summary>No obstacle stands on the straight way between two places.</summary>
    public static bool IsClear(Vector3 start, Vector3 end) => Instance is not { } terrain
        || Physics.Trace(start with { Y = FeelingHeight }, end with { Y = FeelingHeight }, FeelerRadius, terrain.Obstacles, met) == 0;
}
