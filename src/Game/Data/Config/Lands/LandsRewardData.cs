namespace Game;

/// <summary>One reward of a land or a wave. Whoever wants to change the count changes a clone.</summary>
public sealed class LandsRewardData(EarnedReward typeReward, int count)
{
    public EarnedReward TypeReward = typeReward;
    public int Count = count;

    public LandsRewardData Clone() => new(TypeReward, Count);
}

[Shared]
public sealed class WaveReward
{
    public List<LandsRewardData> Rewards = [];
}
