namespace Game;

/// <summary>What each stage of the escort event gives, with and without the pass.</summary>
[Shared]
public sealed class EscortPassConfig
{
    public List<EscortPassEntryData> PassRewards = [];
}

/// <summary>One stage. What has been collected is marked on working copies only.</summary>
public sealed class EscortPassEntryData(int stage, EarnedReward type, int freeAmount, int passAmount)
{
    public int Stage = stage;
    public EarnedReward Type = type;
    public int FreeAmount = freeAmount, PassAmount = passAmount;
    public bool IsFreeCollected, IsPassCollected;

    public EscortPassEntryData(EscortPassEntryData other) : this(other.Stage, other.Type, other.FreeAmount, other.PassAmount) =>
        (IsFreeCollected, IsPassCollected) = (other.IsFreeCollected, other.IsPassCollected);
}
