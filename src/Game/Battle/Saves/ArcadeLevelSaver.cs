namespace Game;

/// <summary>Saves a battle on a walled field.</summary>
public class ArcadeLevelSaver : LevelSaver
{
    public CameraStateRestorer CameraRestorer = null!;
    public LayerSet EnemiesLayers;

    protected override LevelSaveData Collect()
    {
        string battle = CompactJson.Write(new ArcadeLevelSaveData
        {
            ElementNumber = SpentElements,
            ElapsedTime = SpawnContext.ElapsedTime,
            LastElapsedSaveTime = LastElapsedTimeSave,
            CurrentWave = SpawnContext.CurrentStageIndex,
            CameraSaveData = CameraRestorer.GetData(),
            EnemiesSaveData = [.. LevelSaverExtensions.GetEnemiesSaveData(EnemiesLayers), .. SpawnContext.WaitingBosses],
            PickablesSaveData = LevelSaverExtensions.GetPickableSaveData(),
        });
        return LevelSaverExtensions.GetLevelSaveData(battle);
    }
}
