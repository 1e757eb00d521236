namespace Game;

/// <summary>What a drop chest may leave behind.</summary>
[Shared]
public sealed class LootDropConfig
{
    public IReadOnlyList<CharacterDropData> Drops = [];

    /// <summary>A copy for the caller to keep.</summary>
    public CharacterDropData[] PossibleDrops => [.. Drops];
}

/// <summary>One thing that may be dropped. Its fields are keys in the JSON of a loot window.</summary>
[Shared]
public sealed record CharacterDropData(PickableItemType PickableType, float DropChance)
{
    public PickableItemType PickableType = PickableType;

    /// <summary>Per cent.</summary>
    public float DropChance = DropChance;
}
