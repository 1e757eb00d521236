namespace Game;

/// <summary>So many of one kind of reward.</summary>
public sealed class Loot(TypeReward lootType, int count)
{
    public TypeReward LootType { get; } = lootType;
    public int Count { get; set; } = count;
}
