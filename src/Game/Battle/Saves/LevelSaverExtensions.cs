/*
 * Collects pickups and field loot from the scene for the parts of SavedBattle, and wraps the
 * finished battle text in a record of the current run.
 */
using ActionKit;

namespace Game;

/// <summary>What the savers of all game modes collect.</summary>
public static class LevelSaverExtensions
{
    /// <summary>
    /// A marker whose object has no IStateRestorer is skipped, so that pickup is not saved.
    /// </summary>
    public static List<PickableSaveData> GetPickableSaveData() =>
    [
        .. from marker in Objects.All<PickableItemTypeMarker>()
           let restorer = marker.Get<IStateRestorer>()
           where restorer is not null
           select new PickableSaveData { Type = marker.Type, Data = restorer.GetData() },
    ];

    /// <summary>
    /// Without loot this is an empty list, not null, so restoring still calls LootSpawner.Resume.
    /// </summary>
    public static List<FieldLootSaveData> GetFieldLootSaveData() => Objects.All<FieldLoot>()
        .ConvertAll(loot => new FieldLootSaveData { WindowStart = loot.WindowStart, Position = loot.Transform.Position });

    /// <summary>The same place, and the same robot with its revivals.</summary>
    public static LevelSaveData GetLevelSaveData(string levelDataJson)
    {
        var run = CurrentRun.Record;
        // RobotSaveDataJson is not set here: SavedBattle.Write fills it in its second pass over
        // the parts.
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
