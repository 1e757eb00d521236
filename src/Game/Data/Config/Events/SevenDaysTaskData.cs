namespace Game;

/// <summary>A task of the seven-day event.</summary>
[Shared]
public sealed record SevenDaysTaskData
{
    /// <summary>Unique over all days; profiles store it.</summary>
    public string TaskId = "";

    public SevenDaysTaskType TaskType;

    /// <summary>The goal, counted from the start of the event.</summary>
    public int RequiredCount;

    /// <summary>Only for <see cref="SevenDaysTaskType.EquipEquipment"/>.</summary>
    public WantedRarity EquipmentRarity;

    /// <summary>None for a land, which is called by its name.</summary>
    public string DescriptionKey = "";

    /// <summary>The event points that it gives.</summary>
    public int Target;

    public SevenDaysRewardType RewardType;
    public int RewardAmount;

    /// <summary>The picture of the reward.</summary>
    public AssetRef<Sprite> IconReference;
}
