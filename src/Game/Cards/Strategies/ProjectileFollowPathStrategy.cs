namespace Game;

/// <summary>Only fires; where the projectiles go is up to the weapon. A tap reports the nearest enemy, or any point in reach.</summary>
public sealed class ProjectileFollowPathStrategy : ShotStrategy
{
    /// <summary>Looks around whatever the weapon hangs on.</summary>
    [Dormant] public bool ParentAsScanCenter;

    public LayerSet EnemyMask;

    public override void Perform(Vector3 shootPoint) => Weapon.FireOnce();

    public override Vector3 QuickPerform()
    {
        var centre = (ParentAsScanCenter ? Bearer : Weapon.Transform).Position;
        var point = Physics.Nearest(centre, Reach, EnemyMask)?.Transform.Position ?? centre + Rand.InSphere.XY.OnGround * Reach;
        Weapon.FireOnce();
        return point with { Y = Bearer.Position.Y };
    }
}
