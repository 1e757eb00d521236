using Game;

namespace Content;

/// <summary>Fire, poison, shock and freeze: their tables, looks, sounds and explosions.</summary>
public static class StatusEffects
{
    public static readonly AssetRef<EquipmentSetBonusCollectionConfig> SetBonuses = "set-bonuses";

    static readonly AssetRef<StatusEffectsConfig> Beats = "status-effects";
    static readonly AssetRef<StatusEffectVisualConfig> Visuals = "status-effect-visuals";

    public static void Register(Catalogue catalogue)
    {
        catalogue.AddData<StatusEffectsConfig>(Beats.Address);
        catalogue.AddData<StatusEffectVisualConfig>(Visuals.Address);
        catalogue.AddData<EquipmentSetBonusCollectionConfig>(SetBonuses.Address);
        StatusLooks.Register(catalogue);
        KillExplosions.Register(catalogue);
    }

    /// <summary>The manager with all it needs, so that no scene has to wire it.</summary>
    public static SceneObject Manager() => Objects.New(nameof(StatusEffectsManager))
        .With(new StatusEffectUpdater()).As(out StatusEffectUpdater updater)
        .With(new EffectsVisualApplier { Config = Assets.Load(Visuals) }).As(out EffectsVisualApplier visuals)
        .With(new StatusEffectsManager
        {
            Config = Assets.Load(Beats), Updater = updater, VisualApplier = visuals, IsImmune = EnemyTypeMarkerExtensions.IsImmune,
        });
}
