namespace Game;

/// <summary>The pools from which each period's missions are drawn.</summary>
[Shared]
public sealed class MissionsConfig
{
    public List<MissionContainer> MissionContainers = [];
}

[Shared]
public sealed class MissionContainer
{
    public UpdateMissionType UpdateType;

    /// <summary>How many missions a period holds.</summary>
    public int PickAmount = 1;

    public List<MissionData> Missions = [];
    public List<MissionReward> PossibleRewards = [];
}
