using ActionKit;

namespace Game;

/// <summary>Sees one projectile through one path, and goes back to its pool when either ends.</summary>
public sealed class PathFollowRunner : Script
{
    readonly Action onPathEnd;
    CancellationTokenSource run = new();
    PathFollower? follower;
    (PathFollower Original, PathFollower Copy)? kept;
    Flight flight;
    bool kills;

    public PathFollowRunner() => onPathEnd = OnPathEnd;

    /// <summary>The copy of its last path serves again, if that was followed to its end.</summary>
    public PathFollower CopyOf(PathFollower original)
    {
        if (kept is not { } last || last.Original != original) kept = last = (original, original.SmartClone());
        return last.Copy;
    }

    /// <summary>Ends the path that it was on.</summary>
    public void StartPathFollow(PathFollower? pathFollower, SceneObject target, Vector3 start, bool killTargetIfPossible)
    {
        Abandon();
        if (pathFollower is null)
        {
            Object.Active = false;
            return;
        }
        follower = pathFollower;
        flight = Flight.Of(target);
        kills = killTargetIfPossible;
        follower.SetTarget(target.Get<IMovableObject>() ?? new MovableSceneObject(target));
        follower.OnPathFollowEnd.Add(onPathEnd);
        follower.StartFollowPath(start, run.Token).Forget();
    }

    protected override void OnFrame(float dt)
    {
        if (follower is not null && flight.IsOver) Object.Active = false;
    }

    protected override void OnDeactivated() => Abandon();

    void OnPathEnd()
    {
        LetGo();
        if (kills && !flight.IsForgotten) flight.Object.Get<Health>()?.Kill();
        Object.Active = false;
    }

    void Abandon()
    {
        if (follower is null) return;
        LetGo();
        run.Cancel();
        run.Dispose();
        (run, kept) = (new(), null);
    }

    void LetGo()
    {
        follower?.OnPathFollowEnd.Remove(onPathEnd);
        follower = null;
    }
}
