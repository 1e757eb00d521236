using ActionKit;

namespace Game;

/// <summary>What a boss's initialiser needs of its tier.</summary>
public interface IBossTierStats
{
    void InvokeAdditionalInitialization(Character character);
}

/// <summary>One tier of a boss.</summary>
[Shared]
public sealed class BossTierStats : IBossTierStats, ITierEntry
{
    public BossStatsConfig StatsConfig = new();
    public string BossNameKey = "", BossDescriptionKey = "";
    public AssetRef<Sprite> EnemySpriteReference;
    public IAdditionalInitializer? Initializer;

    public TierType Tier { get; set; }

    public void InvokeAdditionalInitialization(Character character) => Initializer?.Initialize(character);
}
