using ActionKit;

namespace Game;

/// <summary>Sends each projectile of its weapon along a path that begins at the nearest enemy, or anywhere in reach.</summary>
public sealed class PathFollowerInvoker : ProjectileWeaponListener
{
    const int MostEnemiesSeen = 10;

    /// <summary>A pool of <see cref="PathFollowRunner"/>s.</summary>
    public required ObjectPool Pooler;

    public LayerSet EnemyMask;
    public float MaxScanDistance;

    /// <summary>Looks around whatever the weapon hangs on.</summary>
    public bool ParentAsScanCenter;

    /// <summary>The projectile dies at the end of the path, with all that follows from that.</summary>
    [Dormant] public bool KillTargetIfPossible = true;

    public PathFollower? PathFollower;

    readonly Collider[] seen = new Collider[MostEnemiesSeen];

    public void SetPathFollower(PathFollower? follower) => PathFollower = follower;

    protected override void OnProjectileSpawned(Projectile projectile)
    {
        if (PathFollower is null || Pooler.Take()?.Require<PathFollowRunner>() is not { } runner) return;
        runner.Object.Active = true;
        runner.StartPathFollow(runner.CopyOf(PathFollower), projectile.Object, Start(), KillTargetIfPossible);
    }

    Vector3 Start()
    {
        var weapon = Weapon!.Object;
        var centre = (ParentAsScanCenter ? weapon.Parent ?? weapon : weapon).Transform.Position;
        int count = Physics.InSphere(centre, MaxScanDistance, EnemyMask, seen);
        if (count == 0) return centre + Rand.InSphere.XY.OnGround * MaxScanDistance;

        var nearest = seen[0].Transform.Position;
        foreach (var enemy in seen.AsSpan(1, count - 1))
        {
            var position = enemy.Transform.Position;
            if (Vector3.DistanceSquared(position, centre) < Vector3.DistanceSquared(nearest, centre)) nearest = position;
        }
        return nearest with { Y = centre.Y };
    }
}
