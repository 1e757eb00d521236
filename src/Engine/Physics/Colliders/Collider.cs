namespace Engine;

/// <summary>Gives its object a shape that queries find and that others touch or run into. Sizes are scaled by the transform.</summary>
public abstract class Collider : Component
{
    /// <summary>What stands on or slides along a solid keeps this far from it.</summary>
    internal const float ThinSkin = 0.005f;

    /// <summary>The shape in world space as of the last <see cref="Refresh"/>.</summary>
    internal Convex Shape;

    /// <summary>The box round <see cref="Shape"/>.</summary>
    internal Aabb Extent;

    internal IndexEntry IndexEntry;

    bool stale = true, followsTransform;

    private protected Collider() { }

    /// <summary>Stops nothing and reports touches instead of hits.</summary>
    [field: Authored] public bool IsTrigger { get; set; }

    /// <summary>Its contacts are tested along its way, not only where it ends up: for projectiles, not for what teleports.</summary>
    [field: Authored]
    public bool IsFast
    {
        get;
        set
        {
            field = value;
            if (value && IsRunning) Contacts.Follow(this);
        }
    }

    /// <summary>In the object's own space.</summary>
    [field: Authored] public Vector3 Centre { get; set => Reshape(ref field, value); }

    /// <summary>The world box round it, also while it is switched off.</summary>
    public Bounds Bounds
    {
        get
        {
            Refresh();
            return Bounds.Between(Extent.Min, Extent.Max);
        }
    }

    /// <summary>The body that carries it: on its own object or the nearest above.</summary>
    public Body? Body => InParents<Body>();

    /// <summary>Rises each time it is switched on; whoever remembers a contact can tell by it that this is a new one.</summary>
    public int Activations { get; private set; }

    internal virtual float Skin => ThinSkin;

    /// <summary>Where the way begins that the next contact test follows.</summary>
    internal Vector3 LastTested { get; set; }

    internal bool IsFollowed { get; set; }

    /// <summary>The number of the last contact test in which a script listened to it.</summary>
    internal long HeardIn { get; set; }

    /// <summary>The point itself when it lies inside.</summary>
    public Vector3 ClosestPoint(Vector3 point)
    {
        Refresh();
        var gap = GapFrom(Convex.Sphere(point, 0), float.PositiveInfinity);
        return gap.Distance > 0 ? gap.Point : point;
    }

    protected override void OnActivated()
    {
        Activations++;
        Broadphase.Add(this);
        if (IsFast) Contacts.Follow(this);
    }

    protected override void OnDeactivated() => Broadphase.Remove(this);

    protected override void OnDestroyed() => Transform.Moved.Remove(MarkStale);

    internal void Refresh()
    {
        if (!stale) return;
        if (!followsTransform) Transform.Moved.Add(MarkStale);
        followsTransform = true;
        stale = false;
        Extent = Place(Transform.LocalToWorld);
    }

    /// <summary>The gap from a shape to this one; beyond <paramref name="within"/> it may be given as endless.</summary>
    internal virtual Gap GapFrom(in Convex shape, float within) => Gap.Between(shape, Shape);

    /// <summary>A quick look that spares the exact one: a shape that goes that way cannot touch it before it has come this far.</summary>
    internal virtual float EarliestMeeting(in Convex shape, in Vector3 direction, float distance) => 0;

    internal virtual bool Stops(in Convex shape, Vector3 direction, float distance, out Gap met) =>
        Casting.Meets(shape, direction, distance, Shape, out met);

    /// <summary>Brings <see cref="Shape"/> to that pose and returns the box round it.</summary>
    private protected abstract Aabb Place(in Matrix4x4 pose);

    private protected void Reshape<T>(ref T member, T value)
    {
        member = value;
        MarkStale();
    }

    void MarkStale()
    {
        stale = true;
        IndexEntry.Index?.MarkMoved(this);
    }
}
