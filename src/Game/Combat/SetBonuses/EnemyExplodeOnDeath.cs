namespace Game;

/// <summary>Every so many enemies that the player kills explode.</summary>
public sealed class EnemyExplodeOnDeathData : EquipmentBonusData
{
    /// <summary>With an <see cref="OnEnemyKilledActionPerformer"/> on its root.</summary>
    public AssetRef<Template> PerformerReference;

    /// <summary>With a <see cref="SpawnExplosiveAction"/> on its root.</summary>
    public AssetRef<Template> ExplosiveActionReference;

    public int EveryNEnemies;

    /// <summary>Its damage for a robot of level 1: it grows with the robot, as do the ticks of the effect.</summary>
    public float ExplosiveDamage;

    public float ExplosionRadius;
    public Vector3 KnockbackForce;
    public StatusEffectData StatusEffect = new();

    public override IBonusApplier GetBonusApplier(SceneObject source) => new EnemyExplodeOnDeathApplier(this, source);
}

public sealed class EnemyExplodeOnDeathApplier(EnemyExplodeOnDeathData data, SceneObject source) : IBonusApplier, ISetBonusModifiable
{
    float strength = 1;

    /// <summary>Scales damage, radius and the effect's ticks, but not how long the effect lasts.</summary>
    public void SetModifier(float modifier) => strength = modifier;

    public async Task Apply()
    {
        var templates = await Task.WhenAll(
            AssetLoaderService.GetSceneObjectAssetAsync(data.PerformerReference),
            AssetLoaderService.GetSceneObjectAssetAsync(data.ExplosiveActionReference));
        if (!source.IsLive()) return;

        var action = Objects.Create<SpawnExplosiveAction>(templates[1], source);
        Configure(action.GetExplosionArea());
        action.Initialize();

        var performer = Objects.Create<OnEnemyKilledActionPerformer>(templates[0], source);
        performer.DeathToPerform = data.EveryNEnemies;
        performer.SetAction(action);
    }

    void Configure(ExplosionArea area)
    {
        float growth = VehicleManager.BaseDamageInBattle ?? 1;
        area.Damage = data.ExplosiveDamage * strength * growth;
        area.Radius = data.ExplosionRadius * strength;
        area.KnockbackForce = data.KnockbackForce;
        area.ApplyStatusEffects(data.StatusEffect.Times(strength * growth));
        area.UpdateStats();
    }
}
