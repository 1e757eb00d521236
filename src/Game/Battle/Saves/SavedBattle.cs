using static Game.ISavedState;
using static Game.ResumeStep;

namespace Game;

/// <summary>
/// What the save of a battle holds, in the order in which it comes back, over several frames. Each part says whether a battle can go on
/// from it, writes itself and restores itself. Those of a single mode stand by the record that only this mode has.
/// </summary>
public static class SavedBattle
{
    /// <summary>Seconds in which nothing hurts who is back: whatever touches him would bite at once, however lately it has.</summary>
    public const float Grace = 1;

    static readonly SavedPart[] parts =
    [
        new SavedPart<BattleSaveData, LevelSaver>(Opening)
        {
            Write = (saver, save) => save.LastElapsedSaveTime = saver.LastElapsedTimeSave,
            Restore = (saver, saved) => saver.Initialize(saved.LastElapsedSaveTime),
        },
        new SavedPart<BattleSaveData, CameraStateRestorer>(Opening)
        {
            FindFault = saved => FaultInOptional<CameraStateRestorer.SaveData>(saved.CameraSaveData),
            Write = (camera, save) => save.CameraSaveData = camera.GetData(),
            Restore = (camera, saved) => camera.Restore(saved.CameraSaveData ?? ""),
        },
        new SavedPart<EscortLevelSaveData, CollectedLootContainer>(Opening)
        {
            Write = (loot, save) => save.LootSaveData = loot.GetLootSaveData(),
            Restore = (loot, saved) => loot.Initialize(saved.LootSaveData),
        },
        new SavedPart<InfinityMapLevelSaveData, InfinityMapHandler>(Opening)
        {
            Write = (map, save) => save.MapSeed = map.MapSeed,
            Restore = (map, saved) => map.MapSeed = saved.MapSeed,
        },
        new SavedPart<IMadnessSaveData, MadnessController>(Opening)
        {
            Write = (madness, save) => save.Modifiers = [.. madness.GetAppliedModifiers()],
            Restore = (madness, saved) => madness.Restore(saved.Modifiers),
        },
        new SavedPart<LandLevelSaveData, IngameTutor>(Opening)
        {
            Write = (tutor, save) => save.Lessons = tutor.GetUntaught(),
            Restore = (tutor, saved) => tutor.Restore(saved.Lessons),
        },

        new SavedPart<BattleSaveData, EnemySpawnContext>(Field)
        {
            FindFault = saved => saved is { ElapsedTime: <= 0, ElementNumber: > 0 }
                ? "expected a place on the timeline."
                : FaultAmong(saved.EnemiesSaveData),
            Write = (timeline, save) => save.Capture(timeline.GetSaveData()),
            Restore = (timeline, saved) => timeline.Resume(saved),
        },
        new SavedPart<BattleSaveData, BossBorderPlacer>(Field)
        {
            Write = (fence, save) => (save.Arena, save.IsArenaUpright) = (fence.Arena, fence.IsUpright),
            Restore = (fence, saved) => (fence.Arena, fence.IsUpright) = (saved.Arena, saved.IsArenaUpright),
        },
        new SavedPart<BattleSaveData, StrayPickups>(Field)
        {
            Write = (field, save) => save.IsArenaTidy = field.IsTidy,
            Restore = (field, saved) => field.IsTidy = saved.IsArenaTidy ?? saved.Arena is not null,
        },
        new SavedPart<EscortLevelSaveData, CargoHolder>(Field)
        {
            FindFault = saved => saved.CurrentCargoHealth > 0 ? null : "expected a whole cargo.",
            Write = (holder, save) =>
                (save.CurrentCargoHealth, save.MaximumCargoHealth) = (holder.HealthToSave, holder.Cargo.Health.Maximum),
            Restore = (holder, saved) =>
                holder.Resume(saved.MaximumCargoHealth > 0 ? saved.CurrentCargoHealth / saved.MaximumCargoHealth : 1),
        },
        new SavedPart<BattleSaveData, PickableItemsManager>(Field)
        {
            FindFault = saved => FaultAmong(saved.PickablesSaveData),
            Write = (pickups, save) => save.PickablesSaveData = [.. LevelSaverExtensions.GetPickableSaveData(), .. pickups.GetAwaited()],
            Restore = (pickups, saved) => pickups.Initialize(saved.PickablesSaveData),
        },
        new SavedPart<BattleSaveData, LootSpawner>(Field)
        {
            Write = (_, save) => save.FieldLootSaveData = LevelSaverExtensions.GetFieldLootSaveData(),
            Restore = (loot, saved) =>
            {
                if (saved.FieldLootSaveData is { } standing) loot.Resume(standing, saved.ClockAtSave);
            },
        },
        new SavedPart<BattleSaveData, BoostersStateRestorer>(Field)
        {
            FindFault = saved => FaultInOptional<BoosterSaveData>(saved.BoosterSaveData),
            Write = (boosters, save) => save.BoosterSaveData = boosters.GetData(),
            Restore = (boosters, saved) => boosters.Restore(saved.BoosterSaveData ?? ""),
        },

        // They fill its magazine, and it then takes back what was in it.
        new SavedPart<LevelSaveData, BoosterController>(Robot)
        {
            Write = (_, _) => { },
            Restore = (boosters, _) => boosters.Restore(),
        },

        // With its level and its cards.
        new SavedPart<LevelSaveData, RobotStateRestorer>(Robot)
        {
            FindFault = saved => FaultIn<RobotStateRestorer.SaveData>(saved.RobotSaveDataJson),
            Write = (robot, save) => save.RobotSaveDataJson = robot.GetData(),
            Restore = (robot, saved) => robot.Restore(saved.RobotSaveDataJson ?? ""),
        },
    ];

    /// <summary>Asked in the lobby, before anybody is told of a battle to go on with. None if all is well.</summary>
    public static string? FindFault(LevelSaveData run)
    {
        if (LocationOf(run) is null) return $"there is no location \"{run.LocationId}\".";
        if (Read(run) is not { } battle) return "expected a readable battle.";
        return parts.Select(part => part.FaultIn(battle) ?? part.FaultIn(run)).FirstOrDefault(fault => fault is not null);
    }

    /// <summary>None for a fresh battle.</summary>
    public static BattleSaveData? Read(LevelSaveData run) => LocationOf(run)?.GameModeType switch
    {
        GameModeType.InfinityMap => SaneValues.ReadOrNone<InfinityMapLevelSaveData>(run.LevelDataJson),
        GameModeType.Escort => SaneValues.ReadOrNone<EscortLevelSaveData>(run.LevelDataJson),
        _ => SaneValues.ReadOrNone<LandLevelSaveData>(run.LevelDataJson),
    };

    /// <param name="battle">The empty record of the battle's mode.</param>
    public static LevelSaveData Write(BattleSaveData battle)
    {
        foreach (var part in parts) part.WriteInto(battle);
        var run = LevelSaverExtensions.GetLevelSaveData(CompactJson.Write(battle));
        foreach (var part in parts) part.WriteInto(run);
        return run;
    }

    /// <param name="record">The <see cref="LevelSaveData"/> for the robot, otherwise what <see cref="Read"/> returned.</param>
    public static void Restore(ResumeStep step, object? record)
    {
        if (record is null) return;
        foreach (var part in parts)
            if (part.Step == step) part.RestoreFrom(record);
    }

    static Location? LocationOf(LevelSaveData run) =>
        ServiceLocator.GetManager<LocationManager>().GetLocation(run.LocationId, isMadness: false);
}
