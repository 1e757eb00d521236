namespace Game;

/// <summary>Moves one object along a path, once. Public fields are its settings; all else belongs to one run.</summary>
public abstract class PathFollower
{
    /// <summary>The path was followed to its end and the target has disappeared; not after a cancellation.</summary>
    public event Action? OnPathFollowEnd;

    protected IMovableObject? Target { get; private set; }

    public void SetTarget(IMovableObject target) => Target = target;

    public abstract Task StartFollowPath(Vector3 startPoint, CancellationToken token);

    public PathFollower SmartClone() => Copier.Copy(this);

    protected void EndPath() => OnPathFollowEnd?.Invoke();
}
