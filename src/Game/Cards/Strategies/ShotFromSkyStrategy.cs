using ActionKit;

namespace Game;

/// <summary>Rains projectiles on zones of the ground: the first where it is aimed or in the crowd, the others anywhere in reach.</summary>
public sealed class ShotFromSkyStrategy : ShotStrategy
{
    /// <summary>Seconds that a zone outlives the burst.</summary>
    const float FlightDuration = 2.5f;

    /// <summary>The impacts lie on a spiral of four turns, which reaches the zone's rim at about its end.</summary>
    const float SpiralAngle = 8 * MathF.PI, AngleAtRim = 25;

    /// <summary>The height above the weapon from which shots fall.</summary>
    public required float SpawnHeight;

    /// <summary>Looks around whatever the weapon hangs on.</summary>
    [Dormant] public bool ParentAsScanCenter;

    public required LayerSet EnemyMask;

    /// <summary>One mark for each projectile, and the zones, which may carry a <see cref="MovingZone"/>.</summary>
    public required ObjectPool IndicatorPooler, MovingZonePooler;

    /// <summary>Until a card's level brings its own.</summary>
    public ShotFromSkyStrategyDataModule Zones = new() { ZonesCount = 1 };

    readonly CrowdFinder crowds = new();
    readonly List<Transform> roots = [];
    int projectileIndex, projectileCount;

    public override void Apply(List<IAbilityPerformerModule> modules) =>
        Zones = modules.OfType<ShotFromSkyStrategyDataModule>().FirstOrDefault() ?? Zones;

    public override void Perform(Vector3 shootPoint) => Strike(shootPoint, Weapon.Transform.Position);

    public override Vector3 QuickPerform()
    {
        var centre = (ParentAsScanCenter ? Bearer : Weapon.Transform).Position;
        var point = OnGround(crowds.Find(centre, Reach, EnemyMask) ?? Anywhere(centre));
        Strike(point, centre);
        return point;
    }

    protected override void OnProjectileSpawned(Projectile projectile)
    {
        if (roots.Count == 0) return;
        var root = roots[projectileIndex % roots.Count];
        var offset = OnSpiral(projectileIndex++) * Zones.DamageAreaRadius;
        projectile.Transform.Position = (root.Position + offset) with { Y = Weapon.Transform.Position.Y + SpawnHeight };
        if (IndicatorPooler.Take() is not { } mark) return;

        var follow = mark.Get<FollowTarget>();
        if (follow is null) mark.SetParent(root.Object);
        else (follow.Target, follow.Offset) = (root, offset);
        mark.Transform.Position = root.Position + offset;
        mark.Active = true;
        follow?.StartFollowing();
        projectile.Get<PhysicProjectileFollow>()?.SetTarget(mark.Transform);
    }

    void Strike(Vector3 first, Vector3 centre)
    {
        roots.Clear();
        projectileIndex = 0;
        projectileCount = Weapon.ProjectilesPerShot * (Weapon.BurstMode ? Weapon.BurstLength : 1);
        Weapon.DefaultDirection = Vector3.Down;
        Weapon.FireOnce();
        SpawnZone(first);
        for (int i = 1; i < Zones.ZonesCount; i++) SpawnZone(Anywhere(centre));
    }

    void SpawnZone(Vector3 point)
    {
        if (MovingZonePooler.Take() is not { } zone) return;
        zone.Transform.Position = OnGround(point);
        zone.Active = true;
        roots.Add(zone.Transform);
        zone.Get<MovingZone>()?.Initialize(EnemyMask, Zones.ZoneSpeed, Zones.DamageAreaRadius);
        zone.Get<PooledObject>()?.Lifetime = Weapon.BurstInterval * projectileCount + FlightDuration;
    }

    Vector3 OnSpiral(int index)
    {
        if (projectileCount < 2) return Vector3.Zero;
        float angle = SpiralAngle / projectileCount * (index + Rand.Value);
        return new Vector3(MathF.Cos(angle), 0, MathF.Sin(angle)) * (angle / AngleAtRim);
    }

    Vector3 Anywhere(Vector3 centre) => centre + Rand.InCircle.OnGround * Reach;
    Vector3 OnGround(Vector3 point) => point with { Y = Bearer.Position.Y };
}
