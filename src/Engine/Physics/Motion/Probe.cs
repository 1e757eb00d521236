namespace Engine;

/// <summary>A copy of a collider's shape, skin included, that tries out a move among the solids before its object makes it.</summary>
struct Probe
{
    /// <summary>Enough for a floor and both walls of a corner, with some to spare for curves.</summary>
    const int MostTurns = 6;

    /// <summary>Shorter moves are not made.</summary>
    const float Shortest = 1e-5f;

    readonly SceneObject owner;
    readonly LayerSet obstacles;
    readonly Vector3 start;
    Convex shape;

    /// <param name="owner">Nothing on or below it is in the way.</param>
    public Probe(Collider collider, SceneObject owner, LayerSet obstacles)
    {
        collider.Refresh();
        this.owner = owner;
        this.obstacles = obstacles & Physics.Layers.Touching(collider.Object.Layer);
        shape = collider.Shape with { Radius = collider.Shape.Radius + collider.Skin };
        start = shape.Centre;
    }

    public readonly Vector3 Moved => shape.Centre - start;
    public readonly float Bottom => shape.Extent.Min.Y;

    /// <summary>Comes out of whatever it was put into or was run over by, the shortest way.</summary>
    public void Escape()
    {
        for (int turn = 0; turn < MostTurns; turn++)
        {
            var before = shape.Centre;
            foreach (var other in Broadphase.Near(shape.Extent, obstacles))
                if (IsInTheWay(other) && other.GapFrom(shape, 0) is { Distance: < -Casting.Met } gap)
                    shape.Centre -= gap.Normal * gap.Distance;
            if (shape.Centre == before) return;
        }
    }

    /// <summary>Goes straight until something stops it.</summary>
    public RayHit? Advance(Vector3 way)
    {
        float distance = way.Length();
        if (!(distance > Shortest)) return null;

        var direction = way / distance;
        RayHit? first = null;
        foreach (var other in Broadphase.Near(shape.Extent.Along(way).Grown(Casting.Met), obstacles))
            if (IsInTheWay(other) && other.Stops(shape, direction, distance, out var met))
                (first, distance) = (new RayHit(other, met), met.Distance);
        shape.Centre += direction * distance;
        return first;
    }

    /// <summary>Goes on along whatever it meets; tells whether it met anything.</summary>
    public bool Slide(Vector3 way) => Slide(way, flattest: null);

    /// <summary>
    /// Follows a level way: up slopes whose normal rises by at least <paramref name="flattest"/> without losing speed, along all
    /// else as along an upright wall. Tells whether it met such a wall.
    /// </summary>
    public bool Walk(Vector3 way, float flattest) => Slide(way, flattest);

    bool Slide(Vector3 way, float? flattest)
    {
        Vector3 wanted = way, lastWall = Vector3.Zero;
        for (int turn = 0; turn < MostTurns && Advance(way) is { } hit; turn++)
        {
            way -= way.Normalized * hit.Distance;
            if (hit.Normal.Y >= flattest)
            {
                way.Y = -Vector3.Dot(way.Flat, hit.Normal) / hit.Normal.Y;
                continue;
            }

            var wall = flattest is null ? hit.Normal : hit.Normal.Flat.Normalized;
            if (flattest is not null) way = way.Flat;
            way = Deflect(way, wall, lastWall);
            lastWall = wall;

            // Turning back is what makes things tremble in corners.
            if (Vector3.Dot(way, wanted) <= 0) break;
        }
        return lastWall != Vector3.Zero;
    }

    static Vector3 Deflect(Vector3 way, Vector3 wall, Vector3 lastWall)
    {
        var along = way - wall * Vector3.Dot(way, wall);
        if (Vector3.Dot(along, lastWall) >= -Gap.Tiny) return along;

        var crease = Vector3.Cross(wall, lastWall).Normalized;
        return crease * Vector3.Dot(way, crease);
    }

    readonly bool IsInTheWay(Collider other) => !other.IsTrigger && !other.Object.IsWithin(owner);
}
