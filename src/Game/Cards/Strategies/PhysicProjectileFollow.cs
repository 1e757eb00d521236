/*
 * Each frame with a live target turns the gap to it into the projectile's StepOffset, along the
 * enabled axes only.
 */
using ActionKit;

namespace Game;

/// <summary>Lets a thrown projectile drift towards a target, on top of its flight.</summary>
public sealed class PhysicProjectileFollow : Script
{
    public bool FollowX, FollowZ;
    [Dormant] public bool FollowY;

    BallisticProjectile projectile = null!;
    Transform? target;

    public void SetTarget(Transform? transform) => target = transform;

    protected override void OnCreated() => projectile = Require<BallisticProjectile>();
    /// <summary>
    /// Otherwise a reused projectile would start out drifting towards its former target.
    /// </summary>
    protected override void OnDeactivated() => target = null;

    protected override void OnFrame(float dt)
    {
        if (!target.IsLive()) return;
        Vector3 axes = new(FollowX ? 1 : 0, FollowY ? 1 : 0, FollowZ ? 1 : 0);
        // Proportional to the gap: 5 units at a 0.02 step give 0.1, so the pull weakens as it
        // closes.
        projectile.StepOffset = (target.Position - Transform.Position) * axes * Clock.FixedStep;
    }
}
