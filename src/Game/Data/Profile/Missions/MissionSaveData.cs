namespace Game;

/// <summary>One drawn mission. It is a value: a changed one must be written back into its list.</summary>
public record struct MissionSaveData()
{
    public int Progress;
    public string RewardId = "";
    public string MissionId = "";
    public bool IsCollected;

    /// <summary>The start of the period in which it was drawn.</summary>
    public DateTime StartTime;

    public UpdateMissionType UpdateType;
}
