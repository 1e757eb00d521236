namespace Game;

/// <summary>A mission as authored. Whoever scales its target takes a copy: <c>mission with { Target = ... }</c>.</summary>
[Shared]
public sealed record MissionData
{
    /// <summary>Unique over all periods; profiles store it.</summary>
    public string MissionId = "";

    public MissionType MissionType;

    /// <summary>The progress that completes it; coins to collect are counted in coin units.</summary>
    public int Target;

    public AssetRef<Sprite> IconReference;
    [Dormant] public string NameKey = "";
    [Term(1)] public string DescriptionKey = "";

    /// <summary>Rewards of its own container.</summary>
    public IReadOnlyList<string> PossibleRewardIds = [];
}

public enum MissionType
{
    None = 0, AdViewCount = 1, UpgradeRobot = 2, CollectGolds = 3, ClimbTheRanks = 4, LevelUp = 5, CompleteMadness = 6, DoPatrol = 7,
    OpenChests = 8, CompleteLands = 9,
}
