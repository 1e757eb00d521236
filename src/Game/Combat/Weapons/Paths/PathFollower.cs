namespace Game;

/// <summary>Moves one object along a path at a time. Public fields are its settings; it keeps nothing else for the next run.</summary>
public abstract class PathFollower
{
    /// <summary>The path was followed to its end and the target has disappeared; not after a cancellation.</summary>
    public Signal OnPathFollowEnd { get; } = new();

    protected IMovableObject? Target { get; private set; }

    public void SetTarget(IMovableObject target) => Target = target;

    public abstract Task StartFollowPath(Vector3 startPoint, CancellationToken token);

    public PathFollower SmartClone() => Copier.Copy(this);

    protected void EndPath() => OnPathFollowEnd.Raise();
}

/// <summary>A path that is a function of time: the target appears at its start and disappears at its end.</summary>
public abstract class TimedPathFollower : PathFollower
{
    /// <summary>Seconds.</summary>
    protected abstract float Duration { get; }

    public sealed override async Task StartFollowPath(Vector3 startPoint, CancellationToken token)
    {
        if (Target is not { } target) return;
        target.Reset();
        target.Root.Position = startPoint + OffsetAt(0);
        if (await target.Appear(token).Quietly()) return;
        // One wait for the whole path: a wait for each frame would be garbage for each frame.
        float elapsed = 0;
        if (Duration > 0) await Tasks.Until(Advance, CancellationToken.None);
        if (IsLost()) return;
        if (!await target.Disappear(token).Quietly() && !token.IsCancellationRequested) EndPath();

        bool IsLost() => token.IsCancellationRequested || !target.Root.IsLive();

        bool Advance()
        {
            if (IsLost()) return true;
            elapsed += Clock.Delta;
            target.Root.Position = startPoint + OffsetAt(Maths.Clamp01(elapsed / Duration));
            return elapsed >= Duration;
        }
    }

    /// <param name="share">Of the duration, 0 to 1.</param>
    protected abstract Vector3 OffsetAt(float share);
}
