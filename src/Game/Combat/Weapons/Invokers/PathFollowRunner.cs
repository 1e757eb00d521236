/*
 * Ties a path follower, a cancellation source and a target's flight together for one run. The run
 * stops when the path reports its end, the flight is over or the object is deactivated; Abandon
 * then clears the state, so the runner can start again.
 */
using ActionKit;

namespace Game;

/// <summary>Sees one projectile through one path, and goes back to its pool when either ends.</summary>
public sealed class PathFollowRunner : Script
{
    PathFollower? follower;
    CancellationTokenSource? run;
    Flight flight;
    bool kills;

    /// <summary>Ends the path that it was on.</summary>
    public void StartPathFollow(PathFollower? pathFollower, SceneObject target, Vector3 start, bool killTargetIfPossible)
    {
        // Must come before the new state is set, because it cancels and clears whatever the fields
        // hold.
        Abandon();
        if (pathFollower is null)
        {
            Object.Active = false;
            return;
        }

        (follower, run, flight, kills) = (pathFollower, new(), Flight.Of(target), killTargetIfPossible);
        follower.SetTarget(target.Get<IMovableObject>() ?? new MovableSceneObject(target));
        // Subscribed before the start, so that a path which ends at once is still noticed.
        follower.OnPathFollowEnd += OnPathEnd;
        follower.StartFollowPath(start, run.Token).Forget();
    }

    protected override void OnFrame(float dt)
    {
        if (follower is not null && flight.IsOver) Object.Active = false;
    }

    protected override void OnDeactivated() => Abandon();

    void OnPathEnd()
    {
        // The flight is read before deactivation, which leads to Abandon and resets it.
        if (kills && !flight.IsForgotten) flight.Object.Get<Health>()?.Kill();
        Object.Active = false;
    }

    void Abandon()
    {
        // Unsubscribed before the cancel, so that an end raised by it cannot reach OnPathEnd and
        // kill the target.
        follower?.OnPathFollowEnd -= OnPathEnd;
        run?.Cancel();
        run?.Dispose();
        (follower, run, flight) = (null, null, default);
    }
}
