namespace Game;

/// <summary>How to set up a weapon that shoots.</summary>
public sealed class ProjectileWeaponData : GeneralWeaponData
{
    /// <summary>Multiplies the size of its projectiles.</summary>
    public float ProjectileSize = 1;

    public int ProjectilesPerShot = 1;

    /// <summary>The two below replace the weapon's own spread.</summary>
    public bool AddSpread;

    /// <summary>Degrees about each axis.</summary>
    public Vector3 Spread;

    public bool UseRandomSpread;

    /// <summary>Applied in this order, after all values.</summary>
    public List<IProjectileWeaponAdditionalModule> AdditionalModules = [];

    public bool PiercingEnabled;

    /// <summary>Targets that a projectile passes through.</summary>
    public int PiercingTargetCount = 1;

    /// <summary>The share of its damage that it loses in each.</summary>
    public float PiercingDamageDrop;

    public override ProjectileWeaponData Clone()
    {
        var clone = (ProjectileWeaponData)base.Clone();
        clone.AdditionalModules = AdditionalModules.ConvertAll(module => module.Clone());
        return clone;
    }

    public override void ApplyBaseStats(BaseStatsData stats)
    {
        base.ApplyBaseStats(stats);
        foreach (var module in AdditionalModules.OfType<IBaseStatsScalable>())
            module.SetBaseDamageSource(new SingleDataBaseStatsSource(stats));
    }
}
