/*
 * Resolves a type name from an old binary file by looking it up in two fixed tables, so a file can
 * lead only to the listed types and to lists of them. LegacyReader asks BindToType and keeps each
 * answer for the rest of its file; Find does the search and calls itself for the entries of a
 * list. An unknown name ends in a SerializationException, on which MigrationExtensions sets the
 * file aside.
 */
using System.Reflection.Metadata;
using System.Runtime.Serialization;

namespace Game;

/// <summary>Says which of today's records a type name in an old binary file stands for. It knows no other types and loads none.</summary>
sealed class MigrationSerializationBinder : SerializationBinder
{
    /// <summary>
    /// Keys match the stored names exactly, case included, with a plus before a nested type.
    /// Renaming a class of today changes only the right side.
    /// </summary>
    static readonly Dictionary<string, Type> byFullName = new()
    {
        ["ZelvoGames.Missions.UpdateMissionType"] = typeof(UpdateMissionType),
        ["_Corvalt.Scripts.Lands.LandsSaveData.Land"] = typeof(LandProgress),
        ["_Corvalt.Scripts.Lands.LandsSaveData.LandsSaveData"] = typeof(LandsSaveData),
        ["_Corvalt.Scripts.Managers.EquipmentData"] = typeof(EquipmentData),
        ["_Corvalt.Scripts.Managers.EquippedData"] = typeof(EquippedData),
        ["_Corvalt.Scripts.Managers.EquipmentIdTypePair"] = typeof(EquipmentIdTypePair),
        ["_Corvalt.Scripts.Managers.EquipmentSaveData"] = typeof(EquipmentSaveData),
        ["ZElvoGames.Level.SaveSystem.LevelSaveData"] = typeof(LevelSaveData),
        ["GameResultsSaver+ResultData"] = typeof(ResultData),
        ["GameResultsSaver+GameExitType"] = typeof(GameExitType),
        ["LandChestSaveData"] = typeof(LandChestSaveData),
        ["ProgressManager.SerializableRobotTimers"] = typeof(SerializableRobotTimers),
        ["MissionSaveData"] = typeof(MissionSaveData),
        ["ZElvoGames.Managers.EnemyKillCount"] = typeof(EnemyKillCount),
    };

    /// <summary>In whichever namespace or class they stood.</summary>
    static readonly Dictionary<string, Type> byShortName = new()
    {
        ["EscortPassSaveData"] = typeof(EscortPassSaveData),
        ["IslandPassSaveData"] = typeof(IslandPassSaveData),
        ["LootSaveData"] = typeof(LootSaveData),
        ["TypeReward"] = typeof(EarnedReward),
        ["EquipmentType"] = typeof(EquipmentType),
        ["RobotNameType"] = typeof(RobotNameType),
    };

    /// <summary>The assembly is ignored, also within the name of a list.</summary>
    /// <exception cref="SerializationException">No old version stored such a type.</exception>
    public override Type BindToType(string assemblyName, string typeName) =>
        TypeName.TryParse(typeName, out var name) && Find(name) is { } type
            ? type
            : throw new SerializationException($"Expected a type of an old save, not \"{typeName}\".");

    static Type? Find(TypeName name)
    {
        if (name.IsConstructedGenericType)
        {
            bool isList = name.GetGenericTypeDefinition().FullName == typeof(List<>).FullName;
            // Lists may nest, since the entry type is resolved first by the same search. One
            // unknown entry type makes the whole list unknown.
            return isList && name.GetGenericArguments() is [var argument] && Find(argument) is { } entry
                ? typeof(List<>).MakeGenericType(entry)
                : null;
        }
        // The full name goes first. Failing that, the piece after the last dot or plus decides:
        // A.B+TypeReward gives EarnedReward.
        return byFullName.GetValueOrDefault(name.FullName) ?? byShortName.GetValueOrDefault(name.FullName.Split('.', '+')[^1]);
    }
}
