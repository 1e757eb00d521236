namespace ActionKit;

/// <summary>A weapon whose shots are projectiles out of a pool.</summary>
public partial class ProjectileWeapon : Weapon
{
    const float FullCircle = 360;

    public int ProjectilesPerShot = 1;

    /// <summary>The whole opening of a shot in degrees; y is the one about the vertical.</summary>
    public Vector3 Spread;

    /// <summary>Anywhere within the spread instead of evenly across it.</summary>
    public bool RandomSpread;

    /// <summary>The projectiles of a shot start in a row, <see cref="SpawnOffset"/> apart.</summary>
    public bool SideBySide;

    /// <summary>In the weapon's own space.</summary>
    public Vector3 SpawnOffset, DefaultDirection = Vector3.Forward;

    /// <summary>Multiply the projectile's own size and speed.</summary>
    public float ProjectileScale = 1, SpeedMultiplier = 1;

    /// <summary><see cref="KnockbackForce"/> counts instead of the projectile's own.</summary>
    public bool OverrideKnockback;

    public Vector3 KnockbackForce;

    /// <summary>Its projectiles pass through <see cref="PierceCount"/> targets and end in the next.</summary>
    public bool Piercing;

    public int PierceCount = 1;

    /// <summary>The share of its damage that a projectile loses in each target.</summary>
    public float PierceDrop;

    [Authored] SimplePool? pool;

    bool filled;

    /// <summary>It is active and set up, and gets its direction next.</summary>
    public Signal<Projectile> ProjectileSpawned { get; } = new();

    /// <summary>Unless set, the one on the weapon's object.</summary>
    public SimplePool Pool
    {
        get => pool ??= Require<SimplePool>();
        set => pool = value;
    }

    public override void Initialization()
    {
        base.Initialization();
        if (filled) return;
        filled = true;
        Pool.Fill();
    }

    /// <summary>One projectile of a shot; none when the pool is spent.</summary>
    /// <param name="triggerObjectActivation">Tells the object that its spawn is complete.</param>
    public virtual SceneObject? SpawnProjectile(
        Vector3 spawnPosition, int projectileIndex, int totalProjectiles, bool triggerObjectActivation = true)
    {
        if (Pool.Take() is not { } spawned) return null;

        var heading = HeadingFrom(spawnPosition);
        if (SideBySide) spawnPosition += heading * SpawnOffset * (projectileIndex - (totalProjectiles - 1) / 2f);
        if (Place(spawned, spawnPosition) is { } projectile)
            Send(projectile, spawnPosition, Scattered(heading * DefaultDirection, projectileIndex, totalProjectiles));
        if (triggerObjectActivation) spawned.Get<PooledObject>()?.NotifySpawnComplete();
        return spawned;
    }

    protected override void Fire()
    {
        var (muzzle, givenAim) = (NextMuzzle(), Aim);
        if (Aim.TargetBounds is null && InLineOfSight(muzzle) is { } sighted) Aim = Aim with { Target = sighted };
        var start = StartOfShot(muzzle);
        for (int i = 0, count = ProjectilesPerShot; i < count && IsRunning; i++) SpawnProjectile(start, i, count);
        ShotFeedback?.PlayAt(muzzle, HeadingFrom(start) * DefaultDirection);
        if (IsRunning) Aim = givenAim;
    }

    /// <summary>Activates a taken object there.</summary>
    /// <returns>Its projectile, which only lacks its direction; none for an object that is something else.</returns>
    protected Projectile? Place(SceneObject taken, Vector3 position)
    {
        taken.Transform.Position = position;
        var projectile = taken.Get<Projectile>();
        if (projectile is not null) SetUp(projectile);
        taken.Active = true;
        if (projectile is not null) ProjectileSpawned.Raise(projectile);
        return projectile;
    }

    /// <summary>Gives a projectile that is still inactive all it gets from the weapon, but for place and direction.</summary>
    protected void SetUp(Projectile projectile)
    {
        if (OverridesDamage) projectile.SetDamage(Damage);
        if (OverridesDamage || HitMultipliers.Count > 0) projectile.SetHitMultipliers(HitMultipliers);
        projectile.Scale = ProjectileScale;
        projectile.Weapon = this;
        projectile.SetPiercing(Piercing, PierceCount, PierceDrop);
        projectile.SpeedMultiplier = SpeedMultiplier;
        if (OverrideKnockback) projectile.SetKnockback(KnockbackForce);
        projectile.Owner = Owner?.Object;
        if (projectile is BallisticProjectile lobbed) ThrowOntoTarget(lobbed);
    }

    Vector3 Scattered(Vector3 direction, int index, int count)
    {
        if (Spread == Vector3.Zero) return direction;
        var turn = Quaternion.FromEuler(Angle(Spread.X), Angle(Spread.Y), Angle(Spread.Z));
        var level = Quaternion.FromYaw(direction.Yaw);
        return level * turn * Quaternion.Conjugate(level) * direction;

        float Angle(float opening)
        {
            if (RandomSpread) return Rand.Range(-opening / 2, opening / 2);
            if (count < 2) return 0;

            // The two ends of a full circle are one direction.
            return MathF.Abs(opening) >= FullCircle ? FullCircle * index / count : opening * (index / (count - 1f) - 0.5f);
        }
    }
}
