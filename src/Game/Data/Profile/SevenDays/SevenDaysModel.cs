namespace ZElvoGames.PlayerProfile.Models;

/// <summary>The seven-day event.</summary>
public sealed class SevenDaysModel : Model
{
    public SevenDaysStatusData StatusData = new();

    /// <summary>The progress rewards taken, by index.</summary>
    public List<bool> CollectedRewards = [];

    /// <summary>The rewards taken for reaching a day, by its number less one.</summary>
    public List<bool> CollectedUnlockRewards = [];

    public List<SevenDaysTaskSaveData> SaveData = [];
    public List<SevenDaysProgressData> TasksProgressData = [];
}
