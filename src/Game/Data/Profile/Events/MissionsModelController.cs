namespace Game;

/// <summary>The missions of the running day, week and month.</summary>
public sealed class MissionsModel : Model
{
    public bool IsMissionsUnlocked;
    public DateTime DailyMissionChestCollectDate;

    [Dormant] public DateTime WeeklyMissionChestCollectDate;

    /// <summary>The progress rewards taken in each period, by index.</summary>
    public Dictionary<UpdateMissionType, List<bool>?> CollectedRewards =
        Enum.GetValues<UpdateMissionType>().ToDictionary(period => period, List<bool>? (_) => []);

    public Dictionary<UpdateMissionType, MissionsMetadata> MissionsMetadata = [];
    public List<MissionSaveData> MissionsProgress = [];
}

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

/// <summary>What is fixed when a period's missions are drawn, so that its rewards do not change as the player advances.</summary>
public record struct MissionsMetadata(int CoinUnit);

/// <summary>Keeps the missions, the rewards taken and the coin unit of each period apart from those of the others.</summary>
public sealed class MissionsModelController : ModelController<MissionsModel>
{
    /// <summary>How many days ago a new player counts as having taken the chests: before the running day and week.</summary>
    const int DailyChestAge = 2, WeeklyChestAge = 8;

    public Signal OnMissionsUpdated { get; } = new();
    [Dormant] public Signal OnMissionsUnlocked { get; } = new();

    public bool IsMissionsUnlocked
    {
        get => Model.IsMissionsUnlocked;
        set
        {
            bool unlocks = value && !IsMissionsUnlocked;
            Set(ref Model.IsMissionsUnlocked, value);
            if (unlocks) OnMissionsUnlocked.Raise();
        }
    }

    [Dormant]
    public DateTime DailyMissionChestCollectTime
    {
        get => Model.DailyMissionChestCollectDate;
        set => Set(ref Model.DailyMissionChestCollectDate, value);
    }

    public List<MissionSaveData> GetMissionsProgress() => Model.MissionsProgress;

    /// <summary>Replaces the missions of the periods that occur among these. The list handed out before is left as it was.</summary>
    public void SetMissionsProgress(List<MissionSaveData> missions)
    {
        var periods = missions.Select(mission => mission.UpdateType).ToHashSet();
        Model.MissionsProgress = [.. Model.MissionsProgress.Where(old => !periods.Contains(old.UpdateType)), .. missions];
        MarkAsDirty();
        OnMissionsUpdated.Raise();
    }

    public bool IsRewardCollected(int rewardIndex, UpdateMissionType period) => Collected(period).IsSet(rewardIndex);

    public void SetRewardCollected(int rewardIndex, UpdateMissionType period)
    {
        Collected(period).Raise(rewardIndex);
        MarkAsDirty();
    }

    /// <summary>Offers the period's rewards anew and forgets its coin unit.</summary>
    public void ResetRewardsCollected(UpdateMissionType period)
    {
        Collected(period).Clear();
        Model.MissionsMetadata.Remove(period);
        MarkAsDirty();
    }

    public bool HasMetadata(UpdateMissionType period) => Model.MissionsMetadata.ContainsKey(period);

    /// <summary>The period's coin unit.</summary>
    /// <exception cref="KeyNotFoundException">None is fixed yet.</exception>
    public int GetMetadata(UpdateMissionType period) => Model.MissionsMetadata[period].CoinUnit;

    public void SetMetadata(UpdateMissionType period, MissionsMetadata metadata)
    {
        Model.MissionsMetadata[period] = metadata;
        MarkAsDirty();
    }

    /// <summary>The period's coin unit. The first to ask fixes it at that of the player's land.</summary>
    public int GetCurrentMetadata(UpdateMissionType period)
    {
        if (!HasMetadata(period)) SetMetadata(period, new(ServiceLocator.GetManager<CoinUnitManager>().GetCurrentCoinUnit()));
        return GetMetadata(period);
    }

    protected override MissionsModel CreateModel() => new()
    {
        DailyMissionChestCollectDate = Clock.Utc.AddDays(-DailyChestAge),
        WeeklyMissionChestCollectDate = Clock.Utc.AddDays(-WeeklyChestAge),
    };

    List<bool> Collected(UpdateMissionType period) => Model.CollectedRewards[period] ??= [];
}
