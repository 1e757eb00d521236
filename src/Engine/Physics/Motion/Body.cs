namespace Engine;

/// <summary>
/// Carries the colliders on and below its object, and lets its scripts hear their contacts. Unless kinematic it flies and falls
/// in fixed steps, and its first solid collider is stopped by ground and walls. It neither turns, bounces nor pushes others.
/// </summary>
[Dormant]
public sealed class Body : Component
{
    static readonly List<Collider> carried = [];

    /// <summary>Moved only by code, and through everything.</summary>
    public bool IsKinematic;

    public bool UsesGravity = true;

    /// <summary>Speed lost along a surface for each unit of speed that the surface stops.</summary>
    public float Friction = 0.6f;

    /// <summary>Units a second.</summary>
    public Vector3 Velocity;

    bool wasStopped;

    internal bool IsListed { get; set; }

    /// <summary>At once; unless it is kinematic, only as far as ground and walls let it.</summary>
    public void MoveTo(Vector3 position)
    {
        if (IsKinematic || Solid() is not { } solid)
        {
            Transform.Position = position;
            return;
        }

        var probe = new Probe(solid, Object, LayerSet.All);
        probe.Escape();
        probe.Slide(position - Transform.Position);
        Transform.Position += probe.Moved;
    }

    protected override void OnActivated() => Bodies.Join(this);

    internal void Step(float dt)
    {
        foreach (var collider in Carried())
            if (!collider.IsFollowed) Contacts.Follow(collider);

        // In free flight half the pull before the move and half after it give the exact parabola that throwers aim with.
        var pull = UsesGravity ? Physics.Gravity * dt : Vector3.Zero;
        var latePull = wasStopped ? Vector3.Zero : pull / 2;
        Velocity += pull - latePull;
        wasStopped = false;
        Transform.Position += Solid() is { } solid ? Fly(solid, dt) : Velocity * dt;
        if (!wasStopped) Velocity += latePull;
    }

    Vector3 Fly(Collider solid, float seconds)
    {
        // The floor and both walls of a corner.
        const int MostSurfaces = 3;

        var probe = new Probe(solid, Object, LayerSet.All);
        probe.Escape();
        for (int i = 0; i < MostSurfaces && probe.Advance(Velocity * seconds) is { } hit; i++)
        {
            seconds -= hit.Distance / Velocity.Length();
            float stopped = MathF.Max(0, -Vector3.Dot(Velocity, hit.Normal));
            Velocity = Vector3.MoveTowards(Velocity + hit.Normal * stopped, Vector3.Zero, Friction * stopped);
            wasStopped = true;
        }
        return probe.Moved;
    }

    Collider? Solid()
    {
        foreach (var collider in Carried())
            if (collider is { IsRunning: true, IsTrigger: false } && collider.Body == this) return collider;
        return null;
    }

    List<Collider> Carried()
    {
        carried.Clear();
        Object.AllInChildren(carried);
        return carried;
    }
}
