namespace Engine;

/// <summary>Where an object stands. Space is left-handed: x right, y up, z into the picture. Angles are degrees.</summary>
public class Transform : Component
{
    [Authored] Vector3 localPosition;
    [Authored] Quaternion localRotation = Quaternion.Identity;
    [Authored] Vector3 localScale = Vector3.One;

    Matrix4x4 localToWorld;

    // Whatever lies below a stale transform is stale too, so a second move in a frame costs nothing.
    bool stale = true;

    // Made for its first listener: few have one, and every object has a transform.
    Signal? moved;

    /// <summary>Raised when it or a parent moves, once for each reading of <see cref="LocalToWorld"/>.</summary>
    internal Signal Moved => moved ??= new();

    public Transform? Parent => Object.Parent?.Transform;

    public virtual Vector3 LocalPosition
    {
        get => localPosition;
        set => Write(ref localPosition, value);
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set => Write(ref localRotation, value);
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set => Write(ref localScale, value);
    }

    public Vector3 Position
    {
        get => Parent?.PointToWorld(LocalPosition) ?? LocalPosition;
        set => LocalPosition = Parent?.PointToLocal(value) ?? value;
    }

    public Quaternion Rotation
    {
        get => Parent is { } parent ? parent.Rotation * localRotation : localRotation;
        set => LocalRotation = Parent is { } parent ? Quaternion.Conjugate(parent.Rotation) * value : value;
    }

    /// <summary>The product of all scales above it; exact unless a stretched parent holds a turned child.</summary>
    public Vector3 WorldScale => Parent is { } parent ? parent.WorldScale * localScale : localScale;

    public Vector3 Euler { get => Rotation.Euler; set => Rotation = Quaternion.FromEuler(value); }
    public Vector3 LocalEuler { get => localRotation.Euler; set => LocalRotation = Quaternion.FromEuler(value); }

    public Vector3 Forward { get => DirectionToWorld(Vector3.Forward); set => Rotation = Quaternion.LookRotation(value); }
    public Vector3 Right { get => DirectionToWorld(Vector3.Right); set => Rotation = Quaternion.FromTo(Vector3.Right, value); }
    public Vector3 Up { get => DirectionToWorld(Vector3.Up); set => Rotation = Quaternion.FromTo(Vector3.Up, value); }

    public ref readonly Matrix4x4 LocalToWorld
    {
        get
        {
            if (stale) Recompute();
            return ref localToWorld;
        }
    }

    public Vector3 PointToWorld(Vector3 local) => Vector3.Transform(local, LocalToWorld);

    /// <summary>An axis that is scaled to nothing gives 0.</summary>
    public Vector3 PointToLocal(Vector3 world)
    {
        var offset = (Parent?.PointToLocal(world) ?? world) - LocalPosition;
        return Divide(Quaternion.Conjugate(localRotation) * offset, localScale);
    }

    public Vector3 DirectionToWorld(Vector3 local) => Rotation * local;
    public Vector3 DirectionToLocal(Vector3 world) => Quaternion.Conjugate(Rotation) * world;

    public void Translate(Vector3 step, Space space = Space.Own) => Position += space == Space.Own ? DirectionToWorld(step) : step;

    public void Rotate(Vector3 euler, Space space = Space.Own)
    {
        var turn = Quaternion.FromEuler(euler);
        if (space == Space.Own) LocalRotation = Quaternion.Normalize(localRotation * turn);
        else Rotation = Quaternion.Normalize(turn * Rotation);
    }

    /// <summary>A point right on top of it leaves the rotation as it is.</summary>
    public void LookAt(Vector3 point)
    {
        var direction = (point - Position).Normalized;
        if (direction != Vector3.Zero) Forward = direction;
    }

    internal void SetWorld(Vector3 position, Quaternion rotation, Vector3 scale)
    {
        Position = position;
        Rotation = rotation;
        LocalScale = Parent is { } parent ? Divide(scale, parent.WorldScale) : scale;
    }

    internal virtual void OnParentChanged() => MarkStale();

    /// <summary>A child came, went, changed its place or its flag, or is about to be destroyed.</summary>
    internal virtual void OnChildrenChanged() { }

    /// <summary>The tree from here down has become active; none of its callbacks has run yet.</summary>
    internal virtual void OnTreeWaking()
    {
        foreach (var child in Object.ChildList)
            if (child.ActiveInScene) child.Transform.OnTreeWaking();
    }

    internal void MarkStale()
    {
        if (stale) return;
        stale = true;
        moved?.Raise();
        foreach (var child in Object.ChildList) child.Transform.MarkStale();
    }

    void Write<T>(ref T member, T value)
    {
        if (Object.RefusesWrites()) return;
        member = value;
        MarkStale();
    }

    void Recompute()
    {
        var local = Matrix4x4.CreateFromQuaternion(localRotation);
        local.X *= localScale.X;
        local.Y *= localScale.Y;
        local.Z *= localScale.Z;
        local.Translation = LocalPosition;
        localToWorld = Parent is { } parent ? local * parent.LocalToWorld : local;
        stale = false;
    }

    static Vector3 Divide(Vector3 a, Vector3 b) => Vector3.ConditionalSelect(Vector3.Equals(b, Vector3.Zero), Vector3.Zero, a / b);
}

/// <summary>Whose axes a step or a turn follows.</summary>
public enum Space { Own, World }
