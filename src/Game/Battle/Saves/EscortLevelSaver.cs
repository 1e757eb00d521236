namespace Game;

/// <summary>Saves an escort, though not while its cargo is broken: nobody could go on from there.</summary>
public sealed class EscortLevelSaver : LevelSaver
{
    public CargoHolder CargoHolder = null!;
    public CollectedLootContainer CollectedLoot = null!;

    protected override bool CanSave => base.CanSave && !CargoHolder.Cargo.Health.IsDead;

    /// <summary>The clock may have passed a point that the timeline takes in the next frame only: its pickups have yet to come.</summary>
    float ClockBeforeNextPoint =>
        SpawnContext.RemainingSpawnElements.OfType<CargoElement>().FirstOrDefault() is { IsStop: false, HasCalled: false } next
            ? MathF.Min(SpawnContext.ElapsedTime, MathF.BitDecrement(next.StartTime))
            : SpawnContext.ElapsedTime;

    protected override LevelSaveData Collect() => LevelSaverExtensions.GetLevelSaveData(CompactJson.Write(new EscortLevelSaveData
    {
        ElementNumber = SpentElements,
        ElapsedTime = ClockBeforeNextPoint,
        LastElapsedSaveTime = LastElapsedTimeSave,
        CurrentSplineIndex = SpawnContext.CurrentStageIndex,
        CurrentCargoHealth = CargoHolder.Cargo.Health.Current,
        CameraSaveData = CameraRestorer.GetData(),
        EnemiesSaveData = Enemies,
        PickablesSaveData = LevelSaverExtensions.GetPickableSaveData(),
        LootSaveData = CollectedLoot.GetLootSaveData(),
        BoosterSaveData = BoosterRestorer.GetData(),
    }));
}
