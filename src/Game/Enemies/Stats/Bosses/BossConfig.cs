namespace Game;

/// <summary>What is authored for one kind of boss.</summary>
[Shared]
public sealed class BossConfig
{
    /// <summary>Names it in the log.</summary>
    public string Name = "";

    [Stepwise] public List<BossTierStats> TierStatsList = [];
    public FullResistance FullResistance = new();

    /// <summary>The first tier stands in for one that is not listed.</summary>
    public BossTierStats GetBossTierStats(TierType tier) => Tiers.Find(TierStatsList, tier, Name);
}
