namespace Game;

/// <summary>One volley of damage spots: where they go and what they do there.</summary>
public sealed class DamageVolley
{
    /// <summary>Per hit.</summary>
    public float Damage;

    /// <summary>Without one nothing is spawned.</summary>
    public ISpawnerBehaviour? Spawner;

    [Dormant] public IContinuesSpawnerBehaviour? ContinuesBehaviour;

    /// <summary>All spots of this record share it, and so its beat.</summary>
    public IDamageSpotBehaviour? DamageSpotBehaviour;

    public DamageVolley Clone() => Copier.Copy(this);

    /// <inheritdoc cref="GeneralWeaponData.ApplyBaseStats"/>
    public void ApplyBaseStats(BaseStatsData stats) => Damage *= stats.AbilityDamageFactor;
}
