namespace Game;

/// <summary>The missions of the escort event, in the order in which they open.</summary>
[Shared]
public sealed class EscortModeConfig
{
    /// <summary>How many attempts a player can have in store.</summary>
    public int MaxAttemptsCount = 2;

    public List<EscortMission> Missions = [];
}

/// <summary>One way to bring the cargo home.</summary>
[Shared]
public sealed class EscortMission
{
    public float InitialCargoHealth = 350;
    public string LocationId = "";

    /// <summary>Factors on the numbers of every enemy.</summary>
    public EnemyMultipliers EnemyMultipliers = new(1, 1, 1);

    /// <summary>Paid when the mission is lost or given up.</summary>
    public List<RewardData> LoseRewards = [];

    /// <summary>One star each.</summary>
    public List<IEscortMissionGoal> Goals = [];

    /// <summary>What lies beside the cargo before each of its legs.</summary>
    public List<StagePickablesData> Pickables = [];

    public StagePickablesData GetPickables(int stageIndex) => Pickables.ElementAtOrDefault(stageIndex) ?? new();
}

public sealed class StagePickablesData
{
    public List<PickableItemData> Items = [];
}
