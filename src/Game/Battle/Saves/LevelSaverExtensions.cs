using ActionKit;

namespace Game;

/// <summary>What the savers of all game modes collect.</summary>
public static class LevelSaverExtensions
{
    /// <summary>A boss counts on any layer: it stands on another during its entrance.</summary>
    public static List<EnemySaveData> GetEnemiesSaveData(LayerSet layers) =>
    [
        .. from marker in Objects.All<EnemyTypeMarker>()
           where (layers.Has(marker.Object.Layer) || marker.Get<BossType>() is not null) && marker.Get<Health>() is { Current: > 0 }
           let restorer = marker.Get<IStateRestorer>()
           where restorer is not null
           select new EnemySaveData { Tier = marker.Tier, Type = marker.Type, DataJson = restorer.GetData() },
    ];

    public static List<PickableSaveData> GetPickableSaveData() =>
    [
        .. from marker in Objects.All<PickableItemTypeMarker>()
           let restorer = marker.Get<IStateRestorer>()
           where restorer is not null
           select new PickableSaveData { Type = marker.Type, Data = restorer.GetData() },
    ];

    public static List<FieldLootSaveData> GetFieldLootSaveData() => Objects.All<FieldLoot>()
        .ConvertAll(loot => new FieldLootSaveData { WindowStart = loot.WindowStart, Position = loot.Transform.Position });

    /// <summary>The same place, and the same robot with its revivals.</summary>
    public static LevelSaveData GetLevelSaveData(string levelDataJson)
    {
        var run = CurrentRun.Record;
        return new()
        {
            LocationId = run.LocationId,
            MadnessMode = run.MadnessMode,
            RobotTypeIndex = run.RobotTypeIndex,
            RobotLevel = run.RobotLevel,
            LevelDataJson = levelDataJson,
            Revivals = run.Revivals,
        };
    }
}
