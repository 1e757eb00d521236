namespace Game;

/// <summary>What each level of the island pass gives on its three tracks.</summary>
[Shared]
public sealed class IslandPassConfig
{
    public List<IslandPassEntryData> PassRewards = [];
}

/// <summary>One level. What has been collected is marked on working copies only.</summary>
public sealed class IslandPassEntryData(int level, PassReward freeReward, PassReward goldenReward, PassReward epicReward)
{
    public int Level = level;
    public PassReward FreeReward = freeReward, GoldenReward = goldenReward, EpicReward = epicReward;
    public bool IsFreeCollected, IsGoldenCollected, IsEpicCollected;

    public IslandPassEntryData(IslandPassEntryData other) : this(other.Level, other.FreeReward, other.GoldenReward, other.EpicReward) =>
        (IsFreeCollected, IsGoldenCollected, IsEpicCollected) = (other.IsFreeCollected, other.IsGoldenCollected, other.IsEpicCollected);
}

public readonly record struct PassReward(EarnedReward Type, int Amount);
