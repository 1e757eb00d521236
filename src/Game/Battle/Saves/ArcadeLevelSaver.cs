namespace Game;

/// <summary>Saves a battle on a walled field.</summary>
public class ArcadeLevelSaver : LevelSaver
{
    /// <summary>With the fields that a derived mode adds filled in.</summary>
    protected virtual ArcadeLevelSaveData NewRecord() => new();

    protected override LevelSaveData Collect()
    {
        var battle = NewRecord();
        battle.ElementNumber = SpentElements;
        battle.ElapsedTime = SpawnContext.ElapsedTime;
        battle.LastElapsedSaveTime = LastElapsedTimeSave;
        battle.CurrentWave = SpawnContext.CurrentStageIndex;
        battle.CameraSaveData = CameraRestorer.GetData();
        battle.EnemiesSaveData = Enemies;
        battle.PickablesSaveData = LevelSaverExtensions.GetPickableSaveData();
        battle.BoosterSaveData = BoosterRestorer.GetData();
        return LevelSaverExtensions.GetLevelSaveData(CompactJson.Write(battle));
    }
}
