namespace Game;

/// <summary>Drops a volley of damage spots round the robot. Removed, it leaves those that are out to see out their time.</summary>
public sealed class SpawnDamageableSpotsAction : DamagingAction<SpawnDamageableSpotsModification>
{
    /// <summary>Has a <see cref="DamageSpotsSpawner"/> on its root.</summary>
    public required AssetRef<Template> DamageableSpotReference;

    public Vector3 Offset;

    DamageSpotsSpawner spawner = null!;

    public override void Apply()
    {
        spawner = Objects.Create<DamageSpotsSpawner>(AssetLoaderService.GetSceneObjectAsset(DamageableSpotReference), Robot.Object);
        spawner.Initialize();
    }

    public override void Perform() => spawner.Spawn(CurrentModification.SpawnData, Offset);

    protected override SpawnDamageableSpotsModification Clone(SpawnDamageableSpotsModification record) => record.Clone();
    protected override void Scale(SpawnDamageableSpotsModification clone, BaseStatsData stats) => clone.SpawnData.ApplyBaseStats(stats);
}

/// <summary>One level of <see cref="SpawnDamageableSpotsAction"/>.</summary>
public sealed class SpawnDamageableSpotsModification
{
    public DamageVolley SpawnData = new();

    public SpawnDamageableSpotsModification Clone() => new() { SpawnData = SpawnData.Clone() };
}
