namespace ActionKit;

/// <summary>Finds a way round a wall without a map: picks the nearer end, and keeps to that side until the way is clear.</summary>
struct Detour
{
    /// <summary>Units ahead at which a wall is noticed.</summary>
    const float Foresight = 2.5f;

    /// <summary>Units by which a free direction must lead further than the blocked one.</summary>
    const float Gain = 1.5f;

    /// <summary>Degrees between the directions that are tried.</summary>
    const float Turn = 22.5f;

    /// <summary>The feeler is thinner than the body, so that it is clear of a wall that the body leans on.</summary>
    const float FeelerShare = 0.7f;

    static readonly RayHit[] nearest = Scenes.Scratch<RayHit>(1);

    /// <summary>1 passes the wall on the right, -1 on the left, 0 has none ahead.</summary>
    int side;

    Collider? wall;

    /// <summary>The direction in which to walk for now.</summary>
    public Vector3 Lead(CharacterMotor motor, Vector3 course)
    {
        var walls = motor.SolidWalls;
        if (walls == LayerSet.None) return course;

        float radius = motor.Radius * FeelerShare, distance = course.Length();
        var from = motor.Transform.Position + Vector3.Up * (2 * radius);
        var ahead = course.Normalized;

        // On its way along a wall it looks all the way, or it would turn back as soon as the wall lay at a slant.
        var met = Feel(ahead, side == 0 ? MathF.Min(distance, Foresight) : distance);
        if (met is not { } hit || (hit.Collider != wall && hit.Distance > 2 * Foresight))
        {
            (side, wall) = (0, null);
            return course;
        }

        wall = hit.Collider;
        if (side == 0) side = Vector3.Cross(ahead, wall.Bounds.Centre - from).Y > 0 ? -1 : 1;
        for (float angle = Turn; angle < 360; angle += Turn)
        {
            var direction = Vector3.FromYaw(ahead.Yaw + side * angle);
            if (Feel(direction, hit.Distance + Gain) is null) return direction;
        }
        return course;

        RayHit? Feel(Vector3 direction, float reach) =>
            Physics.Trace(from, from + direction * reach, radius, walls, nearest, triggers: false) > 0 ? nearest[0] : null;
    }
}
