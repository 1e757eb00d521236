// Writes the files of an old version with the runtime's own BinaryFormatter, which shares no code with the game's reader.
// Run it in this folder: dotnet run write.cs
#:package System.Runtime.Serialization.Formatters@10.0.15
#:property EnableUnsafeBinaryFormatterSerialization=true
#:property PublishAot=false
#:property Nullable=disable
#:property NoWarn=SYSLIB0011;CS0649;NU1510
using System.Runtime.Serialization.Formatters.Binary;
using _Corvalt.Scripts.Lands.LandsSaveData;
using _Corvalt.Scripts.Managers;
using Elsewhere;
using ZElvoGames.Level.SaveSystem;
using ZelvoGames.Missions;

// Half an hour before the harness's WallClock starts. The UTC kind is stored along with the ticks.
var morning = new DateTime(2026, 3, 4, 11, 30, 0, DateTimeKind.Utc);
EquipmentIdTypePair boots = new() { Id = "jet-boots", EquipmentType = EquipmentType.Motion, IsReviewed = true };
EquipmentIdTypePair vest = new() { Id = "scout-vest", EquipmentType = EquipmentType.Body };
// Shares its Id with boots but is an object of its own, so a file with both holds two records, not
// one and a reference.
EquippedData worn = new() { Id = "jet-boots", EquipmentType = EquipmentType.Motion, IsReviewed = true, Index = 3 };

Write("eq", new EquipmentData { EquipedItems = [worn], AllEquipmentItems = [boots] });
// Both robots hold the same vest object, so the graph stores it once and refers to it the second
// time. Jackie's EquipedItems stays null, which is not an empty list.
Write("rsEqs", new List<EquipmentSaveData>
{
    new() { RobotType = RobotNameType.Rocky, EquipmentData = new() { EquipedItems = [worn], AllEquipmentItems = [vest, boots] } },
    new() { RobotType = RobotNameType.Jackie, EquipmentData = new() { AllEquipmentItems = [vest] } },
});
// A List is written with its backing array and its size: here 8 slots, of which 3 count and 5 are
// null. A reader must go by the size.
Write("lands", new LandsSaveData
{
    Lands = new(capacity: 8) { new() { Completed = true, MadnessCompleted = true }, new() { Completed = true }, new() },
});
Write("landChests", new List<LandChestSaveData> { new() { LocationId = "forest", LastOpenTime = morning } });
// Adding one struct to a new list gives room for four, so three all-default missions follow the
// real one in the array.
Write("mProgress", new List<MissionSaveData>
{
    new() { MissionId = "week_LevelUp", RewardId = "points", Progress = 2, StartTime = morning, UpdateType = UpdateMissionType.Week },
});
Write("ipProgress", new List<IslandPassSaveData> { new() { Level = 2, IsFreeCollected = true, IsEpicCollected = true } });
Write("epProgress", new List<EscortPassSaveData> { new() { Stage = 1, IsPassCollected = true } });
Write("lastLevelData", new LevelSaveData { LocationId = "desert", MadnessMode = true, RobotTypeIndex = 1, RobotLevel = 4 });
Write("lastMatchResult", new GameResultsSaver.ResultData
{
    LocationID = "desert",
    GameExitType = GameResultsSaver.GameExitType.LeaveLocation,
    Loot = [new() { LootType = TypeReward.Coins, Count = 500 }],
});
// Only the outer type's namespace differs from "lands"; the elements are the same Land type.
Write("foreign-lands", new Stranger.LandsSaveData { Lands = [new() { Completed = true }, new()] });
// An empty list, not a null one: the list object is in the file, with size 0.
Write("no-lands", new LandsSaveData { Lands = [] });

// Walks all that the root reaches, and throws if a class or struct on the way lacks
// [Serializable]. Each file gets its own formatter, so no object is shared between files. The
// folder "files" must exist already; an old file is overwritten.
static void Write(string name, object graph)
{
    using var file = File.Create($"files/{name}.dat");
    new BinaryFormatter().Serialize(file, graph);
}

/// <summary>
/// The formatter stores type and field names as text. Renaming a field here or moving a type to
/// another namespace therefore changes the files, odd spellings included.
/// </summary>
[Serializable] class LandChestSaveData { public string LocationId; public DateTime LastOpenTime; }

[Serializable]
struct MissionSaveData
{
    public int Progress;
    public string RewardId, MissionId;
    public bool IsCollected;
    public DateTime StartTime;
    public UpdateMissionType UpdateType;
}

/// <summary>
/// Never written itself, so it needs no attribute, but its name is part of the nested type's:
/// GameResultsSaver+ResultData.
/// </summary>
class GameResultsSaver
{
    public enum GameExitType { Win, Lose, LeaveLocation }

    [Serializable] public class ResultData { public string LocationID, Data; public GameExitType GameExitType; public LootSaveData[] Loot; }
}

namespace ZelvoGames.Missions { enum UpdateMissionType { Day, Week } }

namespace ZElvoGames.Level.SaveSystem
{
    [Serializable] class LevelSaveData { public string LocationId, LevelDataJson; public bool MadnessMode; public int RobotTypeIndex, RobotLevel; }
}

namespace _Corvalt.Scripts.Lands.LandsSaveData
{
    [Serializable] class Land { public bool Completed, MadnessCompleted; }
    [Serializable] class LandsSaveData { public List<Land> Lands; }
}

namespace _Corvalt.Scripts.Managers
{
    [Serializable] class EquipmentIdTypePair { public string Id; public EquipmentType EquipmentType; public bool IsReviewed; }
    /// <summary>
    /// The inherited fields are public, so they are written under their plain names beside Index.
    /// </summary>
    [Serializable] class EquippedData : EquipmentIdTypePair { public int Index; }
    [Serializable] class EquipmentData { public List<EquippedData> EquipedItems; public List<EquipmentIdTypePair> AllEquipmentItems; }
    [Serializable] struct EquipmentSaveData { public RobotNameType RobotType; public EquipmentData EquipmentData; }
}

namespace Elsewhere
{
    /// <summary>
    /// Enums are stored as their numbers and need no attribute. Here 0 has no name, so a default
    /// value in a spare array slot matches no member.
    /// </summary>
    enum EquipmentType { Body = 2, Motion = 3 }
    enum RobotNameType { Rocky = 1, Jackie = 2 }
    enum TypeReward { Coins = 1 }
    [Serializable] struct LootSaveData { public TypeReward LootType; public int Count; }
    [Serializable] struct EscortPassSaveData { public int Stage; public bool IsFreeCollected, IsPassCollected; }
    [Serializable] class IslandPassSaveData { public int Level; public bool IsFreeCollected, IsGoldenCollected, IsEpicCollected; }
}

namespace Stranger
{
    [Serializable] class LandsSaveData { public List<Land> Lands; }
}
