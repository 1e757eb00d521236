namespace Engine;

/// <summary>A capsule that walks: along walls, up slopes and steps, down with gravity. Writing its transform teleports it.</summary>
public sealed class CharacterMover : CapsuleCollider
{
    /// <summary>Units a second; no fall gets faster.</summary>
    const float FastestFall = 50;

    /// <summary>How far behind an edge, and from how high, it feels for the surface there.</summary>
    const float BehindEdge = 0.01f, AboveEdge = 0.1f;

    /// <summary>The steepest slope it walks up, in degrees.</summary>
    public float SlopeLimit = 45;

    /// <summary>The highest step it walks up, and the deepest it walks down without falling.</summary>
    public float StepOffset = 0.3f;

    /// <summary>How far it keeps from walls and ground.</summary>
    public float SkinWidth = 0.02f;

    /// <summary>Solids on these layers stop it, if they also touch its own layer.</summary>
    public LayerSet Obstacles = LayerSet.All;

    float fallSpeed;
    Vector3 leftAt;

    /// <summary>The last move ended on something it can stand on.</summary>
    public bool IsGrounded { get; private set; }

    internal override float Skin => SkinWidth;

    /// <summary>The least height of a normal that is still a floor; a slope of just the limit is one.</summary>
    float Flattest => MathF.Max(MathF.Cos(SlopeLimit * Maths.ToRadians) - Casting.Met, Casting.Met);

    /// <summary>One frame's walk, in units a second. The velocity's height is ignored: gravity sees to that.</summary>
    public void MoveWithSpeed(Vector3 velocity)
    {
        if (!IsRunning || Clock.Delta <= 0) return;
        AcceptTeleport();
        fallSpeed = MathF.Min(fallSpeed - Physics.Gravity.Y * Clock.Delta, FastestFall);
        Move(velocity with { Y = -fallSpeed } * Clock.Delta);
    }

    /// <summary>Goes as much of the way as it can, without gravity.</summary>
    public void Move(Vector3 displacement)
    {
        if (!IsRunning) return;
        AcceptTeleport();

        var probe = new Probe(this, Object, Obstacles);
        probe.Escape();
        if (displacement.Y > 0) probe.Slide(Vector3.Up * displacement.Y);
        Walk(ref probe, displacement.Flat);
        IsGrounded = displacement.Y <= 0 && Descend(ref probe, -displacement.Y);

        if (IsGrounded) fallSpeed = 0;
        Transform.Position += probe.Moved;
        leftAt = Transform.Position;
    }

    void AcceptTeleport()
    {
        if (Vector3.Distance(Transform.Position, leftAt) <= StepOffset) return;
        fallSpeed = 0;
        IsGrounded = false;
        leftAt = Transform.Position;
    }

    void Walk(ref Probe probe, Vector3 way)
    {
        var (start, stepping) = (probe, probe);
        if (!probe.Walk(way, Flattest) || !IsGrounded || StepOffset <= 0) return;

        stepping.Advance(Vector3.Up * StepOffset);
        stepping.Walk(way, Flattest);
        if (stepping.Advance(Vector3.Down * (stepping.Moved.Y - start.Moved.Y + StepOffset)) is not { } landing) return;

        bool getsFarther = Vector3.Dot(stepping.Moved - probe.Moved, way.Normalized) > Casting.Met;
        if (getsFarther && landing.Point.Y - start.Bottom <= StepOffset + Casting.Met && Carries(landing)) probe = stepping;
    }

    /// <summary>Tells whether it ends on its feet. Once there it keeps to the ground, or it would hop down every slope.</summary>
    bool Descend(ref Probe probe, float drop)
    {
        var feeler = probe;
        float reach = drop + (IsGrounded ? StepOffset : 0) + Casting.Met;
        if (feeler.Advance(Vector3.Down * reach) is { } below && Carries(below))
        {
            probe = feeler;
            return true;
        }

        // Wedged between steep sides it stands as well; else it would gather speed there and shoot down once it is free.
        float height = probe.Bottom;
        return probe.Slide(Vector3.Down * drop) && drop > Casting.Met && height - probe.Bottom < Casting.Met;
    }

    // On the edge of a step the capsule's round foot gives a steep normal; what counts is the surface behind the edge.
    bool Carries(RayHit hit)
    {
        if (hit.Normal.Y >= Flattest) return true;
        var above = hit.Point - hit.Normal.Flat.Normalized * BehindEdge + Vector3.Up * AboveEdge;
        return hit.Collider.Stops(Convex.Sphere(above, 0), Vector3.Down, 2 * AboveEdge, out var top) && top.Normal.Y >= Flattest;
    }
}
