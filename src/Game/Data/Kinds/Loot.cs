namespace Game;

/// <summary>So many of one kind of reward.</summary>
public sealed class Loot(EarnedReward lootType, int count)
{
    public EarnedReward LootType { get; } = lootType;
    public int Count { get; set; } = count;
}
