namespace ZElvoGames.PlayerProfile.Models;

/// <summary>The missions of the running day, week and month.</summary>
public sealed class MissionsModel : Model
{
    public bool IsMissionsUnlocked;
    public DateTime DailyMissionChestCollectDate;

    /// <summary>Unused; part of the file.</summary>
    public DateTime WeeklyMissionChestCollectDate;

    /// <summary>The progress rewards taken in each period, by index.</summary>
    public Dictionary<UpdateMissionType, List<bool>?> CollectedRewards =
        Enum.GetValues<UpdateMissionType>().ToDictionary(period => period, List<bool>? (_) => []);

    public Dictionary<UpdateMissionType, MissionsMetadata> MissionsMetadata = [];
    public List<MissionSaveData> MissionsProgress = [];
}
