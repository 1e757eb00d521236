using Game;

namespace Sandbox;

/// <summary>The least that a beam needs: one line over the ground.</summary>
public sealed class StraightPath : PathFollower
{
    public required float Length, Seconds;

    public override async Task StartFollowPath(Vector3 startPoint, CancellationToken token)
    {
        var target = Target!;
        target.Root.Position = startPoint;
        await target.Appear(token);
        await target.Root.TweenPosition(startPoint + Rand.InCircle.Normalized.OnGround * Length, Seconds).CancelledBy(token);
        await target.Disappear(token);
        EndPath();
    }
}
